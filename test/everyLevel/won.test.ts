// Every level is won by touches, in half of its time, refuses what comes too early, and is lost in its typical way.

import { existsSync, readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { world } from '../../src/engine';
import { EarlyHand } from '../../src/play/early';
import { Hand, type Play } from '../../src/play/hand';
import { ENOUGH, stepOf } from '../../src/play/steps';
import { Lite } from '../../src/script/framework/Lite';
import { levelRow } from '../../src/sheets/vo/LevelCfg';
import { told } from '../../tools/told';
import { levels, play } from '../support/levels';

/** Counts what its hint should tell. */
class CountingHand extends EarlyHand {
  steps = 0;
  private isTold = false;
  override marksAll = true;

  override mark(name: string) {
    this.isTold ||= name === ENOUGH;
    const step = this.isTold ? null : stepOf(name);
    if (step && this.findAll(step.thing).length) this.steps++;
  }
}

/** Does nothing until the time is up, and turns down the offer of more. */
const idle =
  (seconds: number): Play =>
  (hand) => {
    hand.wait(seconds + 1);
    hand.tap('addTimeWindow/view/btnClose');
  };

describe.each(levels)('level $level', ({ level, plays }) => {
  test('is won', async () => {
    const hand = new CountingHand();
    expect(await play(level, hand, plays.win)).toBe(true);
    const hint = `src/levels/level${level}/hint.webp`;
    expect(existsSync(hint), `there is no hint: npm run hint -- ${level}`).toBe(true);
    expect(hand.steps, `the hint is old: npm run hint -- ${level}`).toBe(told(readFileSync(hint)));
    const { countdownTime, isShowCountdownTime } = levelRow(level);
    if (isShowCountdownTime) expect(Lite.myGame.starCountdownTime).toBeGreaterThan(countdownTime / 2);
  });

  test.skipIf(plays.lose === null)(
    plays.lose ? 'is lost in its own way' : 'is lost when the time runs out',
    async () => {
      const lose = plays.lose ?? idle(levelRow(level).countdownTime);
      expect(await play(level, new Hand(), lose)).toBe(false);
      expect(world.scene.find('addTimeWindow')).toBe(null);
    },
  );
});
