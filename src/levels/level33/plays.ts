import type { Hand, Plays } from '../../play/hand';
import { IN_DRAWERS, ON_BOARDS } from './places';

/** The number of taps that empty the basket. All eggs come out together, and so do both pieces of butter. */
const TAPS = 27;

/** Pulls the plug out from behind the fridge and puts it into the socket. */
function plugIn(hand: Hand) {
  hand.tap('插头');
  hand.wait(0.5);
  hand.drag('插头', '插头2');
}

export default {
  async win(hand) {
    await hand.mark('1 篮子 (tap) "点到篮子空"');
    for (let i = 0; i < TAPS; i++) {
      hand.tap('篮子');
      hand.wait(0.75);
      if (i === 12) await hand.mark('unpacking');
    }
    hand.wait(0.6);
    await hand.mark('all out');
    for (const [name] of ON_BOARDS.flat()) hand.put(name);
    for (const [drawer, contents] of Object.entries(IN_DRAWERS)) {
      hand.inVain(...contents.map(([name]) => name));
      if (drawer === '右抽屉') await hand.mark('2 右抽屉 (tap) "点开抽屉"');
      hand.tap(drawer);
      hand.wait(0.4);
      for (const [name] of contents) {
        if (name === '青椒') await hand.mark('3 青椒 (→右抽屉) "鱼虾放左边，蔬菜放右边"');
        hand.put(name);
      }
      hand.wait(0.4);
      hand.inVain(() => plugIn(hand));
      if (drawer === '右抽屉') await hand.mark('card 0,-28,810');
      if (drawer === '右抽屉') await hand.mark('4 右抽屉 (tap) "放满，关上"');
      hand.tap(drawer);
      hand.wait(0.4);
    }
    hand.tap('插头');
    hand.wait(0.5);
    await hand.mark('5 插头 (→插头2) "最后插电"');
    hand.drag('插头', '插头2');
    hand.wait(0.8);
    await hand.mark('hint');
  },

  gone: ['篮子'],
} satisfies Plays;
