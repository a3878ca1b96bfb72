import { linesLeft } from '../../play/grip';
import type { Hand, Plays } from '../../play/hand';
import { SPONGE } from './level97';
import { FEET, SAYINGS } from './texts';

const names = [
  ...SAYINGS.flatMap(({ text, wrong }) => (wrong ? [`多${text[wrong.at]}`] : [])),
  ...FEET.map((_, i) => `足${i + 1}`),
];

/** Rubs until nothing is left of a stroke. */
function wipe(hand: Hand, name: string) {
  for (let tries = 0; hand.findAll(name).length && tries < 9; tries++) {
    const [first, ...others] = linesLeft(hand.find(name), SPONGE);
    const finger = hand.press(first!);
    for (const point of others) finger.glide(point);
    finger.lift();
  }
}

export default {
  isGame: true,

  async win(hand) {
    await hand.mark('card -290,137,620');
    for (const [i, name] of names.entries()) {
      wipe(hand, name);
      if (i === 2) await hand.mark('half');
    }
  },
} satisfies Plays;
