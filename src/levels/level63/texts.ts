// The texts on the shop's sign, on the plug's tag and on the screen.

export const SHOP = '喵喵修理铺';
export const TAG = ['修好', '再插'];
export const NEWS = '喵喵快报';
export const HEADLINE = '特大喜讯';
export const TICKER = '小鱼干今天打折！全城的猫都在排队……本台记者已经吃饱了……';
export const DRAMA = '鱼干情缘';
