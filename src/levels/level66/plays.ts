// How level 66 is played: by somebody who sees through leather, and knows the cat.

import { draw } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { notices, sway, think } from '../../play/newcomer';
import { Lite } from '../../script/framework/Lite';
import { type Call, callsAfter, countOf, Person, winOrLoseLogic } from './logic';
import { Opponent } from './opponent';
import type { levelMap66 } from './rules';

const table = () => Lite.myGame.map as levelMap66;

const copyOf = (opponent: Opponent): Opponent =>
  Object.assign(Object.create(Opponent.prototype) as Opponent, opponent, {
    person: Object.assign(new Person(0), opponent.person),
  });

/** The next call on the way to a win, or null where the cups are to be opened. Undefined: nothing helps. */
function winning(opponent: Opponent, hand: readonly number[], standing: Call | null): Call | null | undefined {
  const holds = (call: Call) => winOrLoseLogic.isWin(opponent.person.dices, hand, call);
  if (standing && !holds(standing)) return null;
  return callsAfter(standing).find((call) => {
    const next = copyOf(opponent);
    const answer = next.aiFollowCallDice(call);
    return answer ? winning(next, hand, answer) !== undefined : holds(call);
  });
}

/** With the fingers: the number, the die, and out with it. */
async function say(hand: Hand, { face, count }: Call, isTold: boolean) {
  const tell = (what: string) => isTold && hand.mark(`1 ${what}`);
  const dial = hand.find('callTime');
  for (let push = 0; push < 9 && table().list.currentIndex !== (count === 3 ? 0 : 11 - count); push++) {
    hand.tap(dial.toWorld({ x: 92, y: 0 }));
    hand.wait(0.4);
  }
  await tell('board (callTime)');
  hand.tap(`callBtn/${face + 1}`);
  await tell(`playerDices (callBtn/${face + 1})`);
  await tell(`moods (callDice) "加起来够${count}个：叫"`);
  hand.tap('callDice');
}

const untilMyTurn = (hand: Hand) => {
  for (let seconds = 0; seconds < 20 && table()?.isWait && !Lite.myGame.isGameOver; seconds += 0.2) hand.wait(0.2);
};

/** Three games are enough. */
async function playOn(hand: Hand, move: () => Call | null | undefined) {
  let [calls, opens] = [0, 0];
  for (let turn = 0; turn < 60 && !Lite.myGame.isGameOver; turn++) {
    untilMyTurn(hand);
    if (Lite.myGame.isGameOver) return;
    hand.wait(0.2);
    if (turn === 0) await hand.mark('card 0,40,600');
    const call = move();
    if (call) {
      await say(hand, call, calls++ === 0);
      hand.wait(0.7);
    } else {
      if (opens === 0) await hand.mark(`2 moods (kaiShai) "加起来不够${table().opponent.person.call.count}个：开"`);
      hand.tap('kaiShai');
      hand.wait(0.7);
      opens++;
    }
  }
}

// ---- somebody who sits there for the first time

/** So many dice of a face people expect in the other's hand. */
const EXPECTED = 1.7;

/** What they make of her face, if they look at it. */
function seen(hand: Hand) {
  if (!notices(75)) return EXPECTED;
  return 2 - hand.findAll('drop').length + hand.findAll('note').length;
}

/** Adds up what lies before them and what she might have; sometimes one too many. */
function guess(hand: Hand): Call | null {
  const { opponent, _player } = table();
  const own = (face: number) => countOf(_player.dices, face);
  const [best] = [1, 2, 3, 4, 5].sort((a, b) => own(b) - own(a));
  const standing = hand.find('kaiShai').opacity === 255 ? opponent.person.call : null;
  const next = (face: number) => callsAfter(standing).find((call) => call.face === face)!;
  if (!standing) return next(best!);
  const hers = seen(hand) + sway(0.5);
  if (own(standing.face) + hers < standing.count) return null;
  const options = [next(best!), next(standing.face)].map((call) => {
    const expected = own(call.face) + (call.face === standing.face ? hers : EXPECTED);
    return { call, slack: expected - call.count };
  });
  const { call, slack } = options[0]!.slack > options[1]!.slack ? options[0]! : options[1]!;
  return slack < -0.8 ? null : call;
}

export default {
  isGame: true,
  tapsCount: true,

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
  newcomer: (hand) =>
    playOn(hand, () => {
      think(hand, 5);
      return guess(hand);
    }),

  thoughtless: (hand) => playOn(hand, () => (draw(2) ? callsAfter(null)[draw(48)] : null)),

  lose: (hand) => playOn(hand, () => ({ face: 5, count: 10 })),
} satisfies Plays;
