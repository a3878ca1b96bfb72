// Whoever knows nothing, and only does what the hand on the screen shows, wins every level that is no game of skill.
// `npm test -- level9` tells what he did last where he gets stuck.

import { expect, test } from 'vitest';
import { isDecided } from '../../src/play/careless';
import { Follower } from '../../src/play/follower';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { calmly, levels, play, playsOf } from '../support/levels';

/** SEED=7 deals other things. With DRAGS=8 he first moves so many things about. */
const SEED = Number(process.env.SEED ?? 1);
const DRAGS = Number(process.env.DRAGS ?? 0);

test.for(levels)('level %i', async (level, { skip }) => {
  skip((await playsOf(level)).isGame === true);
  const follower = new Follower();
  let end = '';
  let isSpoilt = false;
  const isWon = await play(
    level,
    new Hand(),
    calmly(() => {
      follower.meddle(DRAGS);
      isSpoilt = isDecided();
      const why = follower.play();
      end = `${why}; due: ${Lite.myGame.map?.dueThings.map(({ name }) => name).join(' ')}`;
    }),
    SEED,
  );
  const last = `${end}; he did at last: ${follower.done.slice(-8).join(', ')}`;
  skip(isSpoilt, 'he has lost it before he looked for a hand');
  expect(isWon, last).toBe(true);
  expect(follower.mostHands, 'hands at once').toBe(1);
});
