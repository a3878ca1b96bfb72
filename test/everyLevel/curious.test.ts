// A curious player tries all kinds of things between the right touches. The level can still be won afterwards, or is
// lost by its own rules.
// `SEED=7` tries other things, `ROUNDS=50` plays 50 seeds. `npm test -- level9` plays a few rounds of that level.

import { expect, test } from 'vitest';
import { CuriousHand, kindOf, type Poke } from '../../src/play/curious';
import { Hand } from '../../src/play/hand';
import { lacking } from '../../src/play/standing';
import { Lite } from '../../src/script/framework/Lite';
import { takeFaults } from '../support/game';
import { calmly, levels, play, playsOf } from '../support/levels';

const SEED = Number(process.env.SEED ?? 1);
const ROUNDS = Number(process.env.ROUNDS ?? (process.env.LEVELS ? 3 : 1));
/** Maximum number of tries per seed. If a mistake loses the level, the next try avoids that touch. */
const MISTAKES = 4;
/** Maximum number of replays to find out which touches cause a fault. */
const MOST_RUNS = 25;

interface Outcome {
  end: 'won' | 'lost' | 'stuck';
  why: string;
  hand: CuriousHand;
}

async function explore(level: number, seed: number, shunned: Set<string>, again?: Poke[]): Promise<Outcome> {
  const plays = await playsOf(level);
  const kinds: Poke['kind'][] = plays.isPuzzle ? ['tap'] : ['tap', 'tap', 'nudge', 'fling', 'edge', 'hold', 'lay'];
  const hand = new CuriousHand(seed * 100 + level, kinds, shunned, again);
  let left = '';
  const isWon = await play(
    level,
    new Hand(),
    calmly(async () => {
      await hand.play(plays.win);
      const { map } = Lite.myGame;
      left = map ? lacking(map) : '';
    }),
    seed,
  );
  const [fault] = takeFaults();
  if (fault) return { end: 'stuck', why: fault, hand };
  if (isWon === undefined)
    return { end: 'stuck', why: `not won: ${hand.fault || 'the playthrough is finished'}; ${left}`, hand };
  return { end: isWon ? 'won' : 'lost', why: '', hand };
}

/** Removes touches as long as the level still gets stuck. Returns the shortest run found. */
async function fewest(level: number, seed: number, outcome: Outcome): Promise<Outcome> {
  let best = outcome;
  let runs = 0;
  for (let size = best.hand.pokes.length; size >= 1; size = size > 1 ? Math.ceil(size / 2) : 0) {
    for (let at = 0; at < best.hand.pokes.length && runs < MOST_RUNS; runs++) {
      const { pokes } = best.hand;
      const fewer = await explore(level, seed, new Set(), [...pokes.slice(0, at), ...pokes.slice(at + size)]);
      if (fewer.end === 'stuck') best = fewer;
      else at += size;
    }
  }
  return best;
}

const at = ({ x, y }: { x: number; y: number }) => `${Math.round(x)},${Math.round(y)}`;
const tell = (poke: Poke) => `${poke.at}: ${kindOf(poke)} from ${at(poke.from)} to ${at(poke.to)}`;

test.each(levels)('additional touches never leave level %i stuck', { timeout: 100_000 * ROUNDS }, async (level) => {
  const shunned = new Set((await playsOf(level)).leaveAlone);
  for (let seed = SEED; seed < SEED + ROUNDS; seed++) {
    for (let mistakes = 0; mistakes < MISTAKES; mistakes++) {
      const outcome = await explore(level, seed, shunned);
      if (outcome.end === 'stuck') {
        const { why, hand } = await fewest(level, seed, outcome);
        expect.fail(`seed ${seed}: ${why}\nafter ${hand.pokes.map(tell).join('\n')}`);
      }
      const { blamed } = outcome.hand;
      if (outcome.end === 'won' || !blamed) break;
      shunned.add(kindOf(blamed));
    }
  }
});
