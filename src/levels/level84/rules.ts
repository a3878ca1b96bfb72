// The player cuts goods to a price: a handbag, a sports car and a lobster, all made of cake.

import { LevelPriceMap, type Sale } from '../../gameform/script/cut/LevelPriceMap';

export class levelMap84 extends LevelPriceMap {
  protected override readonly sales: readonly Sale[] = [
    { taskName: 'a', called: '包包', money: 1314, graty: 20_000, tolerance: 0.05, card: 1.7 },
    { taskName: 'b', called: '跑车', money: 1_500_000, graty: 2_300_000, tolerance: 0.005, card: 1.8 },
    { taskName: 'd', called: '龙虾', money: 2022, graty: 5200, tolerance: 0.01, card: 1.8 },
  ];

  protected override readonly chatter = [
    '真的全是蛋糕？',
    '好想先舔一口',
    '哪块奶油最多？',
    '我只有这么多钱',
    '多一刀，少一刀？',
    '奶油给我留点',
    '那只猫多少钱？',
    '看着就好甜',
    '带叉子了吗？',
    '我可以等，肚子不行',
  ];
}
