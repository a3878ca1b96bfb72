// A player who only repeats what the guiding hand shows wins every level except quizzes, shops and games of skill. Many
// of these levels are won within their time.

import { expect, test } from 'vitest';
import { Follower } from '../../src/play/follower';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { declineOffers, levels, play, playsOf } from '../support/levels';

/**
 * SEED=7 changes everything that is random in a level, such as the positions of its items. With DRAGS=8, the follower
 * moves eight items about at the start, and again now and then.
 */
const SEED = Number(process.env.SEED ?? 1);
const DRAGS = Number(process.env.DRAGS ?? 0);

/** The follower gets this many additional seconds, and so can finish every level. */
const MORE_SECONDS = 10_000;
/** How many levels the follower finishes without the additional time, at least. */
const IN_TIME = 35;
const inTime: number[] = [];
let played = 0;

test.for(levels)('a player who only follows the guiding hand wins level %i', async (level, { skip }) => {
  skip((await playsOf(level)).isGame === true);
  const follower = new Follower();
  let end = '';
  const isWon = await play(
    level,
    new Hand(),
    (hand) => {
      Lite.myGame.map!.onAddCountdownTime(MORE_SECONDS);
      const why = follower.play(DRAGS);
      end = `${why || 'the level is decided'}; due: ${Lite.myGame.map?.dueThings.map(({ name }) => name).join(' ')}`;
      declineOffers(hand);
    },
    SEED,
  );
  skip(follower.hasSpoilt, 'the follower has lost by moving items about');
  expect(isWon, `${end}; last gestures: ${follower.done.slice(-8).join(', ')}`).toBe(true);
  expect(follower.mostHands, 'number of hands at once').toBe(1);
  played++;
  if (Lite.myGame.starCountdownTime > MORE_SECONDS) inTime.push(level);
});

test('the guiding hand comes soon enough for a player who needs it at every step', ({ skip }) => {
  skip(played < 2 * IN_TIME, 'needs all levels');
  expect(inTime.length, `levels finished within their time: ${inTime.join(' ')}`).toBeGreaterThanOrEqual(IN_TIME);
});
