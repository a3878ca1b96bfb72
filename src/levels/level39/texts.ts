// Texts that only appear in pictures.

export const PLAN = { title: '组装图', first: '先装', next: '再装', last: '最后' };
export const LOCK = '键盘已锁';
export const KEYS_FIRST = '先按';
export const KEYS_THEN = '再按';
export const NEWS = '新消息';
export const LOOK = '看';
export const MESSAGE = ['我的小鱼干', '你扔哪儿了？！', '——猫'];
export const THANKS = ['小鱼干真香！', '你最好啦！', '——猫'];
export const PEEL = '揭我';
