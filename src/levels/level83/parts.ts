// Its first part, and its last one.

export const DOWN = '拆窗帘';
export const BACK = '装窗帘';
