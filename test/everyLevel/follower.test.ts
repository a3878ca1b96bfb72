// Whoever knows nothing, and only does what the hand on the screen shows, wins every level that is no game of skill.
// `npm test -- level9` tells what he did last where he gets stuck.

import { expect, test } from 'vitest';
import { Follower } from '../../src/play/follower';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { calmly, levels, play, playsOf } from '../support/levels';

/** Where he gets stuck for now, and why. Nothing new comes in here. */
const STUCK: Record<number, string> = {
  36: 'a puzzle that never tells its next step',
  70: 'a puzzle that never tells its next step',
};

test.for(levels)('level %i', async (level, { skip }) => {
  skip((await playsOf(level)).isGame === true);
  skip(level in STUCK && !process.env.LEVELS);
  const follower = new Follower();
  let end = '';
  const isWon = await play(
    level,
    new Hand(),
    calmly(() => {
      const why = follower.play();
      end = `${why}; due: ${Lite.myGame.map?.dueThings.map(({ name }) => name).join(' ')}`;
    }),
  );
  const last = `${end}; he did at last: ${follower.done.slice(-8).join(', ')}`;
  if (level in STUCK) expect(isWon, `he wins by now: take level ${level} from the list`).not.toBe(true);
  else expect(isWon, last).toBe(true);
});
