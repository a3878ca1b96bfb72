import type { Plays } from '../../play/hand';

const CLOTHES = ['连衣裙', '毛衣', '猫猫衫', '短裙'];
const OTHERS = ['皇冠', '草帽', '折扇', '舞鞋', '爱心耳环', '水滴耳环', '盒子1', '盒子2'];

export default {
  async win(hand) {
    for (let i = 0; i < 14; i++) {
      hand.tap('袋子');
      hand.wait(0.3);
    }
    hand.wait(0.6);
    await hand.mark('full bag');
    hand.inVain('首饰箱', () => hand.drag('日记', '首饰箱'));
    for (const thing of [...CLOTHES, ...OTHERS]) hand.put(thing);
    hand.tap('盒子2');
    hand.wait(0.4);
    await hand.mark('card 盒子2');
    hand.tap('盒子2');
    hand.tap('移门');
    hand.wait(0.4);
    hand.inOrder();
    hand.put('首饰箱');
    hand.wait(0.4);
    await hand.mark('1 首饰箱 (tap) "开门，放箱子，点开"');
    hand.tap('首饰箱');
    hand.wait(0.4);
    await hand.mark('2 日记 (→首饰箱) "日记放进箱子"');
    hand.drag('日记', '首饰箱');
    hand.wait(0.5);
    await hand.mark('3 首饰箱 (tap) "关上箱子"');
    hand.tap('首饰箱');
    hand.wait(0.4);
    // Everything is in its place, but the door is still open.
    hand.inVain(() => hand.wait(0.5));
    await hand.mark('4 移门 (tap) "最后关上门"');
    hand.tap('移门');
    hand.wait(0.5);
    await hand.mark('hint');
    hand.wait(1);
  },

  gone: ['袋子'],
} satisfies Plays;
