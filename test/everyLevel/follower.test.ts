// A player who only repeats what the guiding hand shows wins every level except quizzes, shops and games of skill.

import { expect, test } from 'vitest';
import { clock } from '../../src/engine';
import { Follower } from '../../src/play/follower';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { levelRow } from '../../src/sheets/vo/LevelCfg';
import { calmly, levels, play, playsOf } from '../support/levels';

/**
 * SEED=7 changes everything that is random in a level, such as the positions of its items. With DRAGS=8, the follower
 * moves eight items about at the start, and again now and then.
 */
const SEED = Number(process.env.SEED ?? 1);
const DRAGS = Number(process.env.DRAGS ?? 0);

/** Levels that the follower has finished within their time. */
const inTime: number[] = [];

test.for(levels)('a player who only follows the guiding hand wins level %i', async (level, { skip }) => {
  skip((await playsOf(level)).isGame === true);
  const follower = new Follower();
  let end = '';
  const isWon = await play(
    level,
    new Hand(),
    calmly(() => {
      const begun = clock.play;
      const why = follower.play(DRAGS);
      if (clock.play - begun < levelRow(level).countdownTime) inTime.push(level);
      process.stderr.write(`TIME ${level} ${Math.round(clock.play - begun)} ${levelRow(level).countdownTime}\n`);
      end = `${why || 'the level is decided'}; due: ${Lite.myGame.map?.dueThings.map(({ name }) => name).join(' ')}`;
    }),
    SEED,
  );
  skip(follower.hasSpoilt, 'the follower has lost by moving items about');
  expect(isWon, `${end}; last gestures: ${follower.done.slice(-8).join(', ')}`).toBe(true);
  expect(follower.mostHands, 'number of hands at once').toBe(1);
});
