// How level 33 is played.

import type { Plays } from '../../play/hand';
import { IN_DRAWERS, ON_BOARDS } from './places';

/** Eggs and butter come out together. */
const TAPS = 27;

export default {
  async win(hand) {
    await hand.mark('1 篮子 (tap)');
    for (let i = 0; i < TAPS; i++) {
      hand.tap('篮子');
      hand.wait(0.75);
      if (i === 12) await hand.mark('unpacking');
    }
    hand.wait(0.6);
    await hand.mark('all out');
    for (const [name] of ON_BOARDS.flat()) hand.put(name);
    for (const [drawer, contents] of Object.entries(IN_DRAWERS)) {
      if (drawer === '右抽屉') await hand.mark('2 右抽屉 (tap)');
      hand.tap(drawer);
      hand.wait(0.4);
      for (const [name] of contents) hand.put(name);
      hand.wait(0.4);
      if (drawer === '右抽屉') await hand.mark('card 0,-28,810');
      if (drawer === '右抽屉') await hand.mark('3 右抽屉 (tap)');
      hand.tap(drawer);
      hand.wait(0.4);
    }
    await hand.mark('4 插头 (tap)');
    hand.tap('插头');
    hand.wait(0.5);
    await hand.mark('5 插头 (→插头2)');
    hand.drag('插头', '插头2');
    hand.wait(0.8);
    await hand.mark('hint');
  },
} satisfies Plays;
