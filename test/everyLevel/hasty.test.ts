// Plays every level like a hasty player, who ignores the order, drops items off-centre, and tries wrong things. The
// level must be won, or lost by its own rules. If it is lost, a more careful player tries again.
// `SEED=7` plays differently, `ROUNDS=50` plays 50 seeds. `npm test -- level9` plays a few rounds of that level.

import { expect, test } from 'vitest';
import { CarelessHand, type Temper } from '../../src/play/careless';
import { Hand, type Play } from '../../src/play/hand';
import { lacking } from '../../src/play/standing';
import { Lite } from '../../src/script/framework/Lite';
import { declineOffers, levels, play, playsOf } from '../support/levels';

const SEED = Number(process.env.SEED ?? 1);
const ROUNDS = Number(process.env.ROUNDS ?? (process.env.LEVELS ? 6 : 1));

const TEMPERS: Temper[] = ['wild', 'hasty', 'loose'];

async function playLoosely(level: number, win: Play, temper: Temper, seed: number) {
  const hand = new CarelessHand(temper);
  const told = () => `level ${level}, seed ${seed}, ${temper}: ${hand.story.join('; ')}`;
  const careless: Play = async () => {
    // Stop the clock: the player may take as long as necessary.
    Lite.myGame.map!.onCloseCountdown();
    try {
      await win(hand);
      hand.wait(1);
    } catch (error) {
      if (!hand.isOver) throw new Error(`${(error as Error).message}\n${told()}`);
    }
    declineOffers(new Hand());
  };
  const isWon = await play(level, new Hand(), careless, seed);
  expect(hand.silent, `moves that were refused without any reaction\n${told()}`).toEqual([]);
  expect(hand.refused, `right moves that were refused\n${told()}`).toEqual([]);
  const { map } = Lite.myGame;
  expect(isWon, `neither won nor lost: ${map ? lacking(map) : 'the level was left'}\n${told()}`).toBeDefined();
  return { isWon, told };
}

test.each(levels)('a hasty player never gets stuck in level %i', { timeout: 20_000 * ROUNDS }, async (level) => {
  const { win } = await playsOf(level);
  for (let seed = SEED; seed < SEED + ROUNDS; seed++) {
    for (const temper of TEMPERS) {
      const { isWon, told } = await playLoosely(level, win, temper, seed);
      if (isWon) break;
      // The `loose` player is the most careful of these players. This player may lose only if a perfect player loses
      // with the same seed.
      if (temper === 'loose') expect(await play(level, new Hand(), win, seed), told()).not.toBe(true);
    }
  }
});
