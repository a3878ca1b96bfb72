// Names of the first and the last step.

export const DOWN = '拆窗帘';
export const BACK = '装窗帘';
