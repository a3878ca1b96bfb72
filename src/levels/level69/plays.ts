import type { Plays } from '../../play/hand';

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    await hand.mark('card -395,-35,392');
    hand.tap('C');
    hand.wait(0.5);
    await hand.mark('wrong');
    hand.wait(2.5);
    const finger = hand.press(hand.find('D'));
    hand.wait(1.2);
    await hand.mark('1 D (tap) "按住两秒"');
    hand.wait(0.9);
    finger.lift(0);
    await hand.mark('swept');
    hand.wait(1.2);
    await hand.mark('2 D (tap) "再点一下"');
    hand.tap('D');
    hand.wait(0.7);
    await hand.mark('hint large');
    hand.wait(1.2);
  },

  /** Tries every answer once, and declines the offer to continue. */
  async lose(hand) {
    for (const card of ['A', 'B', 'C', 'D']) {
      hand.tap(card);
      hand.wait(2.4);
    }
    hand.wait(0.6);
    hand.tap('respawnWindow/view/btnClose');
  },
} satisfies Plays;
