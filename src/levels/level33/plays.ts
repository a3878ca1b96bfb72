// How level 33 is played.

import type { Plays } from '../../play/hand';
import { IN_DRAWERS, ON_BOARDS } from './places';

/** Eggs and butter come out together. */
const TAPS = 27;

export default {
  async win(hand) {
    for (let i = 0; i < TAPS; i++) {
      hand.tap('篮子');
      hand.wait(0.75);
      if (i === 12) await hand.mark('unpacking');
    }
    hand.wait(0.6);
    await hand.mark('all out');
    for (const [name] of ON_BOARDS.flat()) hand.put(name);
    for (const [drawer, contents] of Object.entries(IN_DRAWERS)) {
      hand.tap(drawer);
      hand.wait(0.4);
      for (const [name] of contents) hand.put(name);
      hand.wait(0.4);
      if (drawer === '右抽屉') await hand.mark('card 0,-28,810');
      await hand.mark(drawer === '右抽屉' ? 'hint' : drawer);
      hand.tap(drawer);
      hand.wait(0.4);
    }
    hand.tap('插头');
    hand.wait(0.5);
    hand.drag('插头', '插头2');
    hand.wait(1.5);
    await hand.mark('cold');
  },
} satisfies Plays;
