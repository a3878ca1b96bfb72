// Every level is won by touches, in half of its time, and lost in its typical way.

import { beforeEach, describe, expect, test, vi } from 'vitest';
import { world } from '../src/engine';
import { bus } from '../src/host';
import { Hand, type Play, type Plays } from '../src/play/hand';
import { Lite } from '../src/script/framework/Lite';
import { FrameworkEvent } from '../src/script/framework/utils/FrameworkEvent';
import { LevelCfg } from '../src/sheets/vo/LevelCfg';
import { AGREED, settle, start, testHost, until } from './support/game';

const levels = import.meta.glob<{ default: Plays }>('../src/levels/level*/plays.ts', { eager: true });

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

/** Plays a level from its start; answers whether it was won. */
async function play(level: number, playthrough: Play) {
  await start(testHost(AGREED));
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, level);
  await until(() => Lite.myGame.map, `level ${level}`);
  let result: boolean | undefined;
  bus.addListener(FrameworkEvent.GAME_STATE_OVER, {}, (data) => {
    result = data?.isWin;
  });
  const hand = new Hand();
  hand.wait(1.5);
  await playthrough(hand);
  for (let seconds = 0; seconds < 12 && result === undefined && Lite.myGame.gameStarted; seconds++) {
    hand.wait(1);
    await settle();
  }
  // Some levels end themselves and show their own result.
  return result ?? Boolean(Lite.data.getLevelStar(level));
}

/** Does nothing until the time is up, and turns down the offer of more. */
const idle =
  (seconds: number): Play =>
  (hand) => {
    hand.wait(seconds + 1);
    hand.tap('addTimeWindow/view/btnClose');
  };

describe.each(
  Object.entries(levels).map(([path, { default: plays }]) => [Number(/\d+/.exec(path)![0]), plays] as const),
)('level %i', (level, plays) => {
  test('is won', async () => {
    expect(await play(level, plays.win)).toBe(true);
    const { countdownTime, isShowCountdownTime } = LevelCfg.get(level)!;
    if (isShowCountdownTime) expect(Lite.myGame.starCountdownTime).toBeGreaterThan(countdownTime / 2);
  });

  test(plays.lose ? 'is lost in its own way' : 'is lost when the time runs out', async () => {
    const lose = plays.lose ?? idle(LevelCfg.get(level)!.countdownTime);
    expect(await play(level, lose)).toBe(false);
    expect(world.scene.find('addTimeWindow')).toBe(null);
  });
});
