// How level 9 is played.

import { Grip } from '../../play/grip';
import type { Plays } from '../../play/hand';

const BARS = ['草莓棒冰', '巧克力棒冰', '猫猫棒冰', '西瓜棒冰', '彩虹棒冰', '薄荷棒冰'];
const OTHERS = ['草莓冰杯', '甜筒', '圣代', '刨冰', '夹心', '星星桶', '海盐冰杯'];

export default {
  tapsCount: true,

  async win(hand) {
    for (const ice of BARS) hand.put(ice);
    await hand.mark('half');
    for (const ice of OTHERS) hand.put(ice);
    hand.inOrder();
    const ice = hand.find('刺客');
    const grip = new Grip(ice, ice.toWorld());
    grip.go(hand.at(-610, -200));
    await hand.mark('hint');
    grip.go(hand.edge('left', -200));
    grip.release();
    hand.wait(0.5);
  },

  /** Who opens it pays. */
  async lose(hand) {
    hand.tap('刺客');
    hand.wait(1);
    await hand.mark('warned');
    hand.tap('刺客');
    hand.wait(0.6);
    await hand.mark('opened');
    hand.wait(2);
  },
} satisfies Plays;
