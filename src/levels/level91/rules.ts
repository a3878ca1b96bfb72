// The player sells a guitar, a diamond and the moon in the polar night. They are made of cake. Each customer wants a
// piece for a certain amount of money, and the player cuts it off.

import { LevelPriceMap, type Sale } from '../../gameform/script/cut/LevelPriceMap';

export class levelMap91 extends LevelPriceMap {
  protected override readonly sales: readonly Sale[] = [
    { taskName: 'f', called: '吉他', money: 666, graty: 3000, tolerance: 0.05, card: 1.7 },
    { taskName: 'e', called: '钻石', money: 6_666_666, graty: 8_888_888, tolerance: 0.005, card: 1.25 },
    { taskName: 'c', called: '月亮', money: 20_000_000, graty: 87_000_000, tolerance: 0.01, card: 1.25 },
  ];

  protected override readonly counterX = 40;
  protected override readonly party: readonly number[] = [-270, 180, 350];

  protected override readonly chatter = [
    '风好大，快点呀',
    '鼻子都冻红啦',
    '别切到冰里的鱼！',
    '我攒了好久的钱',
    '冰上吃蛋糕，真香',
    '今晚没有月亮了？',
    '那只猫打折吗？',
    '这刀不会冻住吧？',
    '太阳什么时候到货？',
    '我的企鹅还在等',
  ];
}
