import type { Plays } from '../../play/hand';

export default {
  /** The jewel box has to be shut at the end. */
  async win(hand) {
    hand.inVain('戒指', '项链', '蝴蝶结');
    for (const thing of ['眼影盘', '指甲油红', '指甲油蓝', '口红', '香水']) hand.put(thing);
    await hand.mark('still asleep');
    // The bow is for the cat, which is still asleep. The next bulb will wake the cat.
    hand.inVain('蝴蝶结');
    hand.inOrder();
    await hand.mark('1 首饰盒 (tap) "先点开首饰盒"');
    hand.tap('首饰盒');
    hand.wait(0.5);
    await hand.mark('2 戒指 (→首饰盒) "首饰放进去"');
    for (const thing of ['戒指', '项链', '粉刷', '梳子', '粉扑', '面霜', '指甲油紫', '蝴蝶结']) hand.put(thing);
    hand.wait(0.5);
    await hand.mark('card 镜子');
    await hand.mark('3 首饰盒 (tap) "最后关上首饰盒"');
    hand.tap('首饰盒');
    hand.wait(0.6);
    await hand.mark('hint');
    hand.wait(0.4);
  },

  gone: ['舞者'],
} satisfies Plays;
