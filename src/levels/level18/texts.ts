// The texts on the stall.

export const SIGN = '专业贴膜';
export const PROOF = '十年老猫 手稳心细';
/** The labels of the tools and the film, in the order in which they are used. */
export const PACKETS = ['1 湿', '2 干', '3 尘', '4 膜', '5 刮'] as const;
