import type { Hand, Plays } from '../../play/hand';

/** Throws an item over the nearer edge of the screen. */
const fling = (hand: Hand, thing: string) =>
  hand.drag(thing, hand.edge(hand.find(thing).x < 0 ? 'left' : 'right', -300));

const WASHING = ['口红', '洗面奶', '粉扑', '梳子', '牙刷'];

export default {
  async win(hand) {
    hand.inVain('洗漱包', '钱包');
    // Both bags are still closed.
    for (const thing of WASHING) hand.inVain(() => hand.drag(thing, '洗漱包'));
    for (const card of ['车票', '银行卡']) hand.inVain(() => hand.drag(card, '钱包'));
    for (const thing of ['花衬衫', '牛仔裤', '相机', '凉鞋', '小熊', '护照']) hand.put(thing);
    await hand.mark('1 洗漱包 (tap) "点开"');
    hand.tap('洗漱包');
    hand.wait(0.4);
    for (const thing of WASHING) hand.drag(thing, '洗漱包');
    hand.wait(0.3);
    await hand.mark('2 拉链头 (→520,30) "装好5样，拉上拉链"');
    hand.drag(hand.find('拉链头'), hand.find('洗漱包').toWorld({ x: 38, y: -80 }));
    hand.wait(1);
    hand.tap('钱包');
    hand.wait(0.4);
    hand.drag('车票', '钱包');
    hand.wait(0.3);
    await hand.mark('3 银行卡 (→钱包) "钱包点开，装卡和票"');
    hand.drag('银行卡', '钱包');
    hand.wait(1);
    for (const bag of ['洗漱包', '钱包']) hand.put(bag);
    fling(hand, '菜刀');
    fling(hand, '鞭炮');
    hand.wait(0.5);
    await hand.mark('card 0,40,760');
    await hand.mark('4 炸弹 (→-640,-300) "危险品都扔出去"');
    fling(hand, '炸弹');
    await hand.mark('hint "其余装进箱子"');
    hand.wait(3);
  },

  gone: ['拉链头', '膜', '链', '齿'],
  seen: ['尾巴', '箱面'],
} satisfies Plays;
