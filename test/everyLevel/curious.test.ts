// Whatever a curious player tries between the right touches, the level is won, or lost by its rules. And things are taken
// on the pictures that show their places, also a third of their size beside.
// SEED=7 is curious about other things, ROUNDS=50 goes on with the seeds after it; `npm test -- level9` plays a level some rounds.

import { expect, test } from 'vitest';
import { world } from '../../src/engine';
import { OFFERS } from '../../src/play/careless';
import { CuriousHand, kindOf, type Poke } from '../../src/play/curious';
import { ExactHand } from '../../src/play/exact';
import { Hand, type Play, type Plays } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { takeFaults } from '../support/game';
import { levels, play } from '../support/levels';

/** These are known to fail, and played only when they are asked for. Whoever mends one takes it out. */
const BROKEN: Record<'curious' | 'exact', number[]> = { curious: [], exact: [] };

const SEED = Number(process.env.SEED ?? 1);
const ROUNDS = Number(process.env.ROUNDS ?? (process.env.LEVELS ? 3 : 1));
/** So many mistakes of a level are found out and left alone. */
const MISTAKES = 4;
/** So often a fault is played again to find out what it takes. */
const MOST_RUNS = 25;

const isPlayed = (broken: number[]) => levels.filter(({ level }) => process.env.LEVELS || !broken.includes(level));

/** Nobody is hurried, and offers are declined. */
const calmly =
  (playthrough: Play): Play =>
  async (hand) => {
    Lite.myGame.map!.onCloseCountdown();
    await playthrough(hand);
    for (const offer of OFFERS) if (world.scene.find(offer)) hand.tap(`${offer}/view/btnClose`);
  };

interface Outcome {
  end: 'won' | 'lost' | 'stuck';
  why: string;
  hand: CuriousHand;
}

async function explore(
  { level, plays }: { level: number; plays: Plays },
  seed: number,
  shunned: Set<string>,
  again?: Poke[],
): Promise<Outcome> {
  const kinds: Poke['kind'][] = plays.isPuzzle ? ['tap'] : ['tap', 'tap', 'nudge', 'fling', 'edge', 'hold', 'lay'];
  const hand = new CuriousHand(seed * 100 + level, kinds, shunned, again);
  let due = '';
  const isWon = await play(
    level,
    new Hand(),
    calmly(async () => {
      await hand.play(plays.win);
      due = (Lite.myGame.map?.dueThings ?? []).map((thing) => thing?.name).join(' ');
    }),
    seed,
  );
  const [fault] = takeFaults();
  if (fault) return { end: 'stuck', why: fault, hand };
  if (isWon === undefined) return { end: 'stuck', why: `${hand.fault || 'all was done'}; due: ${due}`, hand };
  return { end: isWon ? 'won' : 'lost', why: '', hand };
}

/** The fewest touches after which it is stuck, too. */
async function fewest(one: (typeof levels)[number], seed: number, outcome: Outcome): Promise<Outcome> {
  let best = outcome;
  let runs = 0;
  for (let size = best.hand.pokes.length; size >= 1; size = size > 1 ? Math.ceil(size / 2) : 0) {
    for (let at = 0; at < best.hand.pokes.length && runs < MOST_RUNS; runs++) {
      const { pokes } = best.hand;
      const fewer = await explore(one, seed, new Set(), [...pokes.slice(0, at), ...pokes.slice(at + size)]);
      if (fewer.end === 'stuck') best = fewer;
      else at += size;
    }
  }
  return best;
}

const at = ({ x, y }: { x: number; y: number }) => `${Math.round(x)},${Math.round(y)}`;
const tell = (poke: Poke) => `${poke.at}: ${kindOf(poke)} from ${at(poke.from)} to ${at(poke.to)}`;

test.each(isPlayed(BROKEN.curious))(
  'a curious player gets on in level $level',
  { timeout: 100_000 * ROUNDS },
  async (one) => {
    const shunned = new Set(one.plays.leaveAlone);
    for (let seed = SEED; seed < SEED + ROUNDS; seed++) {
      for (let mistakes = 0; mistakes < MISTAKES; mistakes++) {
        const outcome = await explore(one, seed, shunned);
        if (outcome.end === 'stuck') {
          const { why, hand } = await fewest(one, seed, outcome);
          expect.fail(`seed ${seed}: ${why}\nafter ${hand.pokes.map(tell).join('\n')}`);
        }
        const { blamed } = outcome.hand;
        if (outcome.end === 'won' || !blamed) break;
        shunned.add(kindOf(blamed));
      }
    }
  },
);

/** In its middle, and a third of its size towards each corner. */
const SIDES = [1 / 3, -1 / 3];
const BESIDE = [{ x: 0, y: 0 }, ...SIDES.flatMap((x) => SIDES.map((y) => ({ x, y })))];

test.each(isPlayed(BROKEN.exact))('the pictures of places tell the truth in level $level', async ({ level, plays }) => {
  const refused: string[] = [];
  for (const beside of BESIDE) {
    const hand = new ExactHand(beside);
    await play(
      level,
      new Hand(),
      calmly(() => plays.win(hand)),
    );
    refused.push(...hand.refused);
  }
  expect(refused).toEqual([]);
});
