// How level 1 is played.

import type { Plays } from '../../play/hand';

export default {
  async win(hand) {
    for (const thing of ['眼影盘', '指甲油红', '指甲油蓝', '口红', '香水']) hand.put(thing);
    await hand.mark('still asleep');
    hand.tap('首饰盒');
    hand.wait(0.5);
    for (const jewel of ['戒指', '项链']) hand.put(jewel);
    await hand.mark('music');
    hand.tap('首饰盒');
    for (const thing of ['粉刷', '梳子', '粉扑', '面霜', '指甲油紫', '蝴蝶结']) hand.put(thing);
    hand.wait(1);
  },
} satisfies Plays;
