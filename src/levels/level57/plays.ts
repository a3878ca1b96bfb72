import type { Hand, Plays } from '../../play/hand';
import type { levelMap57 } from './rules';
import { ANSWERS, SENTENCES } from './texts';

/** Returns the name of the topmost punctuation mark that is still in the dish. */
const loose = (hand: Hand) =>
  hand.map.showItemNode.children.findLast(({ active, state }) => active && !state.tss!.isPutOver)!.name;

const filled = (hand: Hand<levelMap57>, sentence: number) =>
  hand.map.gaps[sentence]!.flatMap(({ state }, i) => (state.lock ? [i + 1] : []));

const TRIES = 5;

/** Puts marks into these gaps. If one lands in a wrong gap, starts again. The last try stays on the paper. */
function mark(hand: Hand<levelMap57>, sentence: number, gaps: number[]) {
  for (let tries = 0; tries < TRIES; tries++) {
    for (const gap of gaps) {
      if (filled(hand, sentence).includes(gap)) continue;
      const { x, y } = SENTENCES[sentence]!.gaps[gap - 1]!;
      hand.drag(loose(hand), hand.at(x, y));
    }
    if (filled(hand, sentence).join() === gaps.join()) return;
    if (tries < TRIES - 1) hand.tap('btnRest');
  }
}

export default {
  isGame: true,

  async win(hand) {
    hand.inOrder();
    for (const [sentence, gaps] of ANSWERS.entries()) {
      mark(hand, sentence, gaps);
      await hand.mark('hint');
      hand.tap('btnPapers');
      hand.wait(0.8);
      if (!sentence) await hand.mark('card -16,40,840');
      hand.wait(0.4);
    }
  },

  async lose(hand) {
    hand.drag(loose(hand), hand.at(SENTENCES[0]!.gaps[2]!.x, SENTENCES[0]!.gaps[2]!.y));
    hand.tap('btnPapers');
    hand.wait(0.3);
    await hand.mark('refused');
    hand.wait(1.2);
  },
} satisfies Plays<levelMap57>;
