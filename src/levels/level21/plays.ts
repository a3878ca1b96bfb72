import type { Node } from '../../engine';
import type { Hand, Plays } from '../../play/hand';

const squares = (hand: Hand) => hand.find('panelContent').children;
const colourOf = (square: Node) => square.child('sprNode')!.color;

/** Returns the square whose colour appears only once. */
const oddOne = (hand: Hand) =>
  squares(hand).find((square, _, all) =>
    all.every((other) => other === square || colourOf(other) !== colourOf(square)),
  )!;

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    hand.wait(0.5);
    await hand.mark('card -214,-34,770');
    hand.wait(4);
    for (let topic = 0; topic < 40; topic++) {
      hand.wait(0.9);
      if (topic === 2) {
        const odd = oddOne(hand);
        const { name } = odd;
        odd.name = '不同';
        await hand.mark('1 不同 (tap)');
        odd.name = name;
        await hand.mark('hint');
      }
      if (topic === 35) await hand.mark('panel');
      hand.tap(oddOne(hand));
    }
    hand.wait(1.5);
  },

  async lose(hand) {
    hand.wait(4.5);
    // The player looks, but never taps.
    hand.wait(14);
    await hand.mark('offer');
    hand.tap('addLife/view/btnClose');
  },
} satisfies Plays;
