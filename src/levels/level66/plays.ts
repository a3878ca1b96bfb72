// How level 66 is played: by somebody who sees through leather, and knows the cat.

import type { Hand, Plays } from '../../play/hand';
import { Lite } from '../../script/framework/Lite';
import { type Call, isHigher, Person, winOrLoseLogic } from './logic';
import { Opponent } from './opponent';
import type { levelMap66 } from './rules';

const table = () => Lite.myGame.map as levelMap66;

const copyOf = (opponent: Opponent): Opponent =>
  Object.assign(Object.create(Opponent.prototype) as Opponent, opponent, {
    person: Object.assign(new Person(0), opponent.person),
  });

const CALLS = [3, 4, 5, 6, 7, 8, 9, 10].flatMap((count) => [0, 1, 2, 3, 4, 5].map((face): Call => ({ face, count })));

/** The next call on the way to a win, or null where the cups are to be opened. Undefined: nothing helps. */
function winning(opponent: Opponent, hand: readonly number[], standing: Call | null): Call | null | undefined {
  const holds = (call: Call) => winOrLoseLogic.isWin(opponent.person.dices, hand, call);
  if (standing && !holds(standing)) return null;
  return CALLS.find((call) => {
    if (standing && !isHigher(call, standing)) return false;
    const next = copyOf(opponent);
    const answer = next.aiFollowCallDice(call);
    return answer ? winning(next, hand, answer) !== undefined : holds(call);
  });
}

/** With the fingers: the die, the number, and out with it. */
function say(hand: Hand, { face, count }: Call) {
  const dial = hand.find('callTime');
  for (let push = 0; push < 9 && table().list.currentIndex !== (count === 3 ? 0 : 11 - count); push++) {
    hand.tap(dial.toWorld({ x: 92, y: 0 }));
    hand.wait(0.4);
  }
  hand.tap(`callBtn/${face + 1}`);
  hand.tap('callDice');
}

const untilMyTurn = (hand: Hand) => {
  for (let seconds = 0; seconds < 20 && table()?.isWait && !Lite.myGame.isGameOver; seconds += 0.2) hand.wait(0.2);
};

/** Three games are enough. */
async function playOn(hand: Hand, move: () => Call | null | undefined) {
  for (let turn = 0; turn < 60 && !Lite.myGame.isGameOver; turn++) {
    untilMyTurn(hand);
    if (Lite.myGame.isGameOver) return;
    if (turn === 0) await hand.mark('card');
    const call = move();
    if (call) say(hand, call);
    else hand.tap('kaiShai');
    if (turn === 1) await hand.mark('calls');
    hand.wait(0.7);
    if (turn === 0) await hand.mark('hint');
  }
}

export default {
  async win(hand) {
    hand.wait(2.4);
    await hand.mark('shakes');
    hand.wait(1.4);
    await hand.mark('counts');
    await playOn(hand, () => {
      const { opponent, _player } = table();
      const standing = hand.find('kaiShai').opacity === 255 ? opponent.person.call : null;
      return winning(opponent, _player.dices, standing);
    });
    hand.wait(1);
  },

  /** Whatever the cat says, ten sixes are more. */
  lose: (hand) => playOn(hand, () => ({ face: 5, count: 10 })),
} satisfies Plays;
