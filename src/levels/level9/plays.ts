import type { Plays } from '../../play/hand';

const BARS = ['草莓棒冰', '巧克力棒冰', '猫猫棒冰', '西瓜棒冰', '彩虹棒冰', '薄荷棒冰'];
const OTHERS = ['草莓冰杯', '甜筒', '圣代', '刨冰', '夹心', '星星桶', '海盐冰杯'];

export default {
  tapsCount: true,

  async win(hand) {
    hand.inVain(() => hand.drag('刺客', hand.edge('left', -200)));
    hand.inVain(() => hand.put('草莓棒冰', '猫猫棒冰'));
    await hand.mark('card 14,-210,420');
    for (const ice of BARS) hand.put(ice);
    await hand.mark('half');
    for (const ice of OTHERS) hand.put(ice);
    hand.inOrder();
    await hand.mark('1 刺客 (→-640,-200)');
    await hand.mark('hint "最后扔出屏幕"');
    hand.drag('刺客', hand.edge('left', -200));
    hand.wait(0.5);
  },

  /** Opening the expensive ice cream loses the level. */
  async lose(hand) {
    hand.tap('刺客');
    hand.wait(1);
    await hand.mark('warned');
    hand.tap('刺客');
    hand.wait(0.6);
    await hand.mark('opened');
    hand.wait(2);
  },

  gone: ['盖子'],
} satisfies Plays;
