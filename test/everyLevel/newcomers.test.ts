// Games of skill are neither hopeless nor won by accident: most newcomers win within three tries, and random taps
// rarely win. `PEOPLE=100` prints how many of a hundred players win.

import { describe, expect, test } from 'vitest';
import { Hand, type Play } from '../../src/play/hand';
import { levels, play, playsOf } from '../support/levels';

const TRIES = 3;
const PEOPLE = Number(process.env.PEOPLE ?? 6);

/** Lets each player try up to `most` times. Returns the share of players who win. */
async function tries(level: number, playthrough: Play, most: number) {
  const wins = Array.from({ length: most + 1 }, () => 0);
  for (let person = 0; person < PEOPLE; person++) {
    let at = 0;
    while (at < most && !(await play(level, new Hand(), playthrough, person * most + at + 1))) at++;
    wins[at]!++;
  }
  if (process.env.PEOPLE)
    console.log(`level ${level}: players who won at each try: ${wins.slice(0, -1)}; never: ${wins.at(-1)}`);
  return 1 - wins.at(-1)! / PEOPLE;
}

describe.each(levels)('level %i', { timeout: 60_000 * PEOPLE }, (level) => {
  test('most newcomers win within three tries', async ({ skip }) => {
    const { newcomer } = await playsOf(level);
    if (!newcomer) return skip();
    expect(await tries(level, newcomer, TRIES)).toBeGreaterThan(0.65);
  });

  test('random taps rarely win', async ({ skip }) => {
    const { thoughtless } = await playsOf(level);
    if (!thoughtless) return skip();
    expect(await tries(level, thoughtless, 1)).toBeLessThan(0.35);
  });
});
