// Every level is won by touches, in half of its time, and lost in its typical way.

import { beforeEach, describe, expect, test, vi } from 'vitest';
import { world } from '../src/engine';
import { Hand, type Play } from '../src/play/hand';
import { Lite } from '../src/script/framework/Lite';
import { levelRow } from '../src/sheets/vo/LevelCfg';
import { levels, play } from './support/levels';

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

/** Does nothing until the time is up, and turns down the offer of more. */
const idle =
  (seconds: number): Play =>
  (hand) => {
    hand.wait(seconds + 1);
    hand.tap('addTimeWindow/view/btnClose');
  };

describe.each(levels)('level $level', ({ level, plays }) => {
  test('is won', async () => {
    expect(await play(level, new Hand(), plays.win)).toBe(true);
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
