import type { Sprite } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { ringsAt } from '../../play/steps';
import { hasNoZero, write } from '../../play/write';
import { view_main16 } from './rules';

const quiz = (hand: Hand) => hand.find('view_main').getComponent(view_main16)!;

/** Returns the number of sums that have been solved. */
const done = (hand: Hand) => hand.find('examinLayout').children.filter((row) => row.child('gou')!.active).length;

/** Returns the row of the current sum. */
const rowOf = (hand: Hand) => hand.find('examinLayout').children[done(hand)]!;

/** Whether the cat has changed the sign of the current sum. Changed signs have another colour. */
const isChanged = (hand: Hand) =>
  (rowOf(hand).child('operator') as Sprite).color !== (rowOf(hand).child('equals') as Sprite).color;

/**
 * Waits until the cat changes the sign of the sum. Returns false if it has done so before, or does not do so in time.
 */
function awaitPaw(hand: Hand) {
  if (isChanged(hand)) return false;
  for (let seconds = 0; seconds < 2.2 && !isChanged(hand); seconds += 0.05) hand.wait(0.05);
  // The paw is still on its way up to the sign. Wait until it is on its way down.
  hand.wait(0.34);
  return isChanged(hand);
}

async function solve(hand: Hand) {
  let told = 0;
  for (let answers = 0; answers < 90 && quiz(hand).calValue() !== undefined; answers++) {
    if (told === 1 && hasNoZero(hand, done(hand)) && awaitPaw(hand)) {
      told++;
      const sign = rowOf(hand).child('operator')!;
      await hand.mark(`2 arm${ringsAt([sign.toWorld()])} "小心！猫会换符号"`);
    }
    const answer = String(quiz(hand).calValue());
    await write(hand, answer, async () => {
      // The sign may have changed while the answer was written.
      if (done(hand) < 3 || String(quiz(hand).calValue()) !== answer || !hasNoZero(hand, done(hand))) return;
      if (told === 0) {
        told++;
        await hand.mark('1 bg "把答案写在右边"');
      } else if (told === 2) {
        told++;
        await hand.mark('3 bg "符号变了，按新的算"');
      }
    });
    if (told !== 3) continue;
    told++;
    await hand.mark('hint "一分钟答对三十题"');
  }
  hand.wait(2);
}

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    await hand.mark('card 0,206,432');
    hand.wait(2.5);
    await solve(hand);
  },

  async hard(hand) {
    quiz(hand).chooseLevel();
    hand.wait(0.5);
    await hand.mark('choice');
    hand.tap('diffcultBtn');
    hand.wait(4);
    await solve(hand);
  },

  async lose(hand) {
    hand.wait(64);
    await hand.mark('offer');
    hand.tap('addTime/view/btnClose');
  },
} satisfies Plays;
