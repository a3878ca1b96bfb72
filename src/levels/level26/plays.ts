import type { Hand, Plays } from '../../play/hand';
import { GESTURES, type Gesture, judgeWin } from './rules';

const shown = (hand: Hand, name: string) => hand.find(name).children.find(({ active }) => active)!.name;

/** Returns a right answer to the cat's demand, or a wrong one if `isRight` is false. */
function answer(hand: Hand, isRight = true) {
  const cats = shown(hand, 'catHandNode') as Gesture;
  const demand = Number(shown(hand, 'examinNode'));
  return GESTURES.find((gesture) => (judgeWin(gesture, cats) === demand) === isRight)!;
}

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    hand.wait(2.2);
    for (let turn = 1; turn <= 20; turn++) {
      hand.wait(0.7);
      const pick = answer(hand);
      if (turn === 11) await hand.mark('card');
      hand.tap(`showItemNode/${pick}`);
      hand.wait(0.4);
      if (turn === 11) await hand.mark('hint');
      hand.wait(1.5);
    }
  },

  async lose(hand) {
    hand.wait(2.2);
    for (let turn = 1; turn <= 3; turn++) {
      hand.wait(0.7);
      hand.tap(`showItemNode/${answer(hand, false)}`);
      hand.wait(1.9);
    }
    hand.tap('addLife/view/btnClose');
  },
} satisfies Plays;
