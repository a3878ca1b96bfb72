// How level 66 is played. The player who wins can see through the cups, and knows how the cat decides.

import { draw, type Node } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { notices, sway, think } from '../../play/newcomer';
import { ringsAt } from '../../play/steps';
import { type Call, callsAfter, countOf, Person, winOrLoseLogic } from './logic';
import { Opponent } from './opponent';
import type { levelMap66 } from './rules';

const copyOf = (opponent: Opponent): Opponent =>
  Object.assign(Object.create(Opponent.prototype) as Opponent, opponent, {
    person: Object.assign(new Person(0), opponent.person),
  });

/**
 * Returns the next call on the way to a win. Returns null if the player should open the cups now, and undefined if no
 * call leads to a win.
 *
 * Prefers true calls. Among these, prefers the face that the cat has called. The reason: her mood shows how many of
 * those dice she has.
 */
function winning(opponent: Opponent, hand: readonly number[], standing: Call | null): Call | null | undefined {
  const holds = (call: Call) => winOrLoseLogic.isWin(opponent.person.dices, hand, call);
  if (standing && !holds(standing)) return null;
  const worth = (call: Call) => (holds(call) ? 2 : 0) + (call.face === standing?.face ? 1 : 0);
  return callsAfter(standing)
    .sort((one, other) => worth(other) - worth(one))
    .find((call) => {
      const next = copyOf(opponent);
      const answer = next.aiFollowCallDice(call);
      return answer ? winning(next, hand, answer) !== undefined : holds(call);
    });
}

/** Makes a call: sets the count, chooses the die, and presses the button. `sum` is the explanation for the hint. */
async function say(hand: Hand<levelMap66>, { face, count }: Call, sum: string) {
  const dial = hand.find('callTime');
  for (let push = 0; push < 9 && hand.map.list.currentIndex !== (count === 3 ? 0 : 11 - count); push++) {
    hand.tap(dial.toWorld({ x: 92, y: 0 }));
    hand.wait(0.4);
  }
  const die = hand.find(`callBtn/${face + 1}`);
  hand.tap(die);
  hand.wait(0.5);
  const rings = ringsAt([die, dial, hand.find('callDice')].map((button) => button.toWorld()));
  if (sum) await hand.mark(`8 callDice${rings} "${sum}：叫${count}个${nameOf(face)}"`);
  hand.tap('callDice');
}

// ---- the hint: how to estimate the number of dice

const nameOf = (face: number) => (face ? `${face + 1}点` : '爪印');

/**
 * The words in the hint that explain the cat's face. The index is the number of called dice that she seems to have,
 * from 0 to 4.
 */
const HER_FACE = [
  ...Array(2).fill('2滴汗0个，1滴汗1个'),
  '没汗没音符：2个',
  ...Array(2).fill('1音符3个，2音符4个'),
] as string[];

/** Returns the positions of the dice in these rows that count for a face. */
const countingIn = (rows: Node[], face: number) =>
  rows
    .flatMap((row) => row.children)
    .filter((die) => [`${face + 1}`, '1'].includes(die.children.find(({ active }) => active)!.name))
    .map((die) => die.toWorld());

/**
 * Takes the pictures for the hint that explain how to count the called dice of both players. The cat's face shows how
 * many she has. Returns the sum as text.
 */
async function tellSum(hand: Hand<levelMap66>, standing: Call) {
  const { opponent, _player, playerDices } = hand.map;
  const { face } = standing;
  const signs = ['drop', 'note'].flatMap((sign) => hand.findAll(sign));
  // Wait until the signs are fully visible. They come and go.
  for (let tries = 0; tries < 30 && signs.some(({ opacity, scale }) => opacity < 255 || scale < 1); tries++)
    hand.wait(0.1);
  await hand.mark(`2 board${ringsAt(signs.slice(0, 1).map((sign) => sign.toWorld()))} "${HER_FACE[opponent.seems]}"`);
  const own = countOf(_player.dices, face);
  await hand.mark(`3 playerDices${ringsAt(countingIn([playerDices], face))} "我有${own}个，爪印也算"`);
  return `${opponent.seems}+${own}=${opponent.seems + own}`;
}

const untilMyTurn = (hand: Hand<levelMap66>) => {
  for (let seconds = 0; seconds < 20 && hand.isPlaying && hand.map.isWait; seconds += 0.2) hand.wait(0.2);
};

/**
 * Plays until the level is won or lost. `move` returns the next call, or null to open the cups. With `teaches`, also
 * takes the pictures for the hint.
 */
async function playOn(hand: Hand<levelMap66>, move: () => Call | null | undefined, teaches = false) {
  const told = new Set<'call' | 'open'>();
  for (let turn = 0; turn < 60 && hand.isPlaying; turn++) {
    untilMyTurn(hand);
    if (!hand.isPlaying) return;
    hand.wait(0.2);
    if (turn === 0) await hand.mark('card -60,58,420');
    const call = move();
    const isTold = teaches && !told.has(call ? 'call' : 'open');
    told.add(call ? 'call' : 'open');
    const { opponent, aiDices, playerDices } = hand.map;
    const { face, count } = opponent.person.call;
    if (isTold && told.size === 1) {
      const called = ['call', 'dian'].map((part) => hand.find(`aiLayout/${part}`).toWorld());
      await hand.mark(`1 board${ringsAt(called)} "例如她叫${count}个${nameOf(face)}"`);
    }
    const sum = isTold ? await tellSum(hand, { face, count }) : '';
    if (call) {
      await say(hand, call, sum);
      hand.wait(0.7);
    } else {
      if (isTold) await hand.mark(`4 moods (kaiShai) "${sum}，不够${count}个：开"`);
      hand.tap('kaiShai');
      hand.wait(1.7);
      if (!isTold) continue;
      await hand.mark(`5 aiDices${ringsAt(countingIn([aiDices, playerDices], face))} "真的不够：你赢了"`);
      // Wait until the dice are shaken again, when the cat shows neither sweat drops nor musical notes.
      for (let seconds = 0; seconds < 8 && hand.map.aiDices.active; seconds += 0.2) hand.wait(0.2);
      await hand.mark(`6 board${ringsAt([hand.find('moods').toWorld({ x: -140, y: 80 })])} "${HER_FACE[2]}"`);
    }
  }
}

// ---- a player who plays for the first time

/** How many dice of each face newcomers expect the cat to have. */
const EXPECTED_DICE = 1.7;

/** Returns how many of the called dice the player expects the cat to have. The player may overlook her signs. */
function seen(hand: Hand) {
  if (!notices(75)) return EXPECTED_DICE;
  return 2 - hand.findAll('drop').length + hand.findAll('note').length;
}

/**
 * Returns a newcomer's next call, or null if the newcomer opens the cups. Newcomers add up their own dice and those
 * that the cat probably has. Their sum may be a little off.
 */
function guess(hand: Hand<levelMap66>): Call | null {
  const { opponent, _player } = hand.map;
  const own = (face: number) => countOf(_player.dices, face);
  const [best] = [1, 2, 3, 4, 5].sort((a, b) => own(b) - own(a));
  const standing = hand.find('kaiShai').opacity === 255 ? opponent.person.call : null;
  const next = (face: number) => callsAfter(standing).find((call) => call.face === face)!;
  if (!standing) return next(best!);
  const hers = seen(hand) + sway(0.5);
  if (own(standing.face) + hers < standing.count) return null;
  const options = [next(best!), next(standing.face)].map((call) => {
    const expected = own(call.face) + (call.face === standing.face ? hers : EXPECTED_DICE);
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
    await playOn(
      hand,
      () => {
        const { opponent, _player } = hand.map;
        const standing = hand.find('kaiShai').opacity === 255 ? opponent.person.call : null;
        return winning(opponent, _player.dices, standing);
      },
      true,
    );
    // Wait until the board shows who has won.
    hand.until(() => hand.map.ruleNode.active);
    hand.wait(0.4);
    await hand.mark('hint "刚好够：个数不变，叫更大的点"');
  },

  /** Thinks for about five seconds before each move, and guesses. */
  newcomer: (hand) =>
    playOn(hand, () => {
      think(hand, 5);
      return guess(hand);
    }),

  thoughtless: (hand) => playOn(hand, () => (draw(2) ? callsAfter(null)[draw(48)] : null)),

  /** Always calls ten sixes, whatever the dice are. */
  lose: (hand) => playOn(hand, () => ({ face: 5, count: 10 })),
} satisfies Plays<levelMap66>;
