import type { Plays } from '../../play/hand';

export default {
  async win(hand) {
    hand.inVain('桃花酥', '绿豆糕');
    for (const plate of ['红盘', '白盘']) hand.put(plate);
    for (const pastry of ['桃花酥', '绿豆糕']) for (let i = 0; i < 3; i++) hand.put(pastry);
    hand.put('花糕1');
    await hand.mark('half');
    hand.put('花糕2');
    hand.drag('桃花1', '花糕1');
    hand.drag('桃花2', '花糕2');
    hand.put('茶壶');
    hand.inVain(() => hand.tap('茶壶'));
    for (let i = 0; i < 2; i++) hand.put('茶杯');
    hand.wait(0.5);
    hand.tap('茶壶');
    hand.wait(0.8);
    await hand.mark('card 客人');
    hand.wait(1.2);
    await hand.mark('1 茶壶 (tap)');
    await hand.mark('hint "点两次茶壶，每杯一次"');
    hand.tap('茶壶');
    hand.wait(2);
  },

  gone: ['茶水'],
  seen: ['茶'],
} satisfies Plays;
