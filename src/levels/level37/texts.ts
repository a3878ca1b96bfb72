// The texts in the dust, on the parts and on the screen.

export const GRAFFITI = '喵到此一游';
export const CHIP = '喵核';
export const POWER = '金鱼认证';
export const BOOTED = '本次开机 3 秒';
export const BEATEN = '击败了全国 99% 的猫！';
export const ICONS = ['小鱼干', '我的猫', '回收罐'];
