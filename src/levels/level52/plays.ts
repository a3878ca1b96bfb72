import type { Plays } from '../../play/hand';

/** The items that belong in each holder, or on it. */
const HOLDERS = {
  玻璃杯: ['牙刷红', '牙刷蓝', '牙膏'],
  洗漱杯: ['梳子', '剃刀', '粉刷'],
  挂钩: ['毛巾', '吹风机'],
};

export default {
  async win(hand) {
    for (const [holder, things] of Object.entries(HOLDERS))
      for (const thing of things) hand.inVain(() => hand.drag(thing, holder));
    for (const thing of ['香水', '面霜', '蜡烛', '洗发水', '爽肤水', '香皂', ...Object.keys(HOLDERS)]) hand.put(thing);
    hand.wait(0.4);
    await hand.mark('holders');
    hand.inVain(() => hand.drag('梳子', '玻璃杯'));
    for (const [holder, things] of Object.entries(HOLDERS)) for (const thing of things) hand.drag(thing, holder);
    hand.wait(0.4);
    hand.tap('镜门');
    hand.wait(0.6);
    await hand.mark('the cabinet');
    hand.tap('镜门');
    hand.wait(0.4);
    await hand.mark('1 抹布_1 (→ticket6)');
    await hand.mark('hint "最后用布擦干净镜子"');
    await hand.rub('抹布_1', 'ticket6');
    hand.wait(0.8);
    await hand.mark('card 镜面');
    hand.wait(0.7);
  },

  gone: ['抹布_1'],
} satisfies Plays;
