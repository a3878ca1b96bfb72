// Every level is won by touches, leaves time to think, refuses what comes too early, and is lost in its typical way.
// `npm run shares` lists how much of its time a careful player needs for each.

import { existsSync, readFileSync } from 'node:fs';
import { afterAll, describe, expect, test } from 'vitest';
import { world } from '../../src/engine';
import { EarlyHand } from '../../src/play/early';
import { Hand, type Play } from '../../src/play/hand';
import { changedSince } from '../../src/play/recipe';
import { ENOUGH, stepOf } from '../../src/play/steps';
import { Lite } from '../../src/script/framework/Lite';
import { levelRow } from '../../src/sheets/vo/LevelCfg';
import { told } from '../../tools/told';
import { levels, play, playsOf } from '../support/levels';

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

/** So many percent of the time a careful player may need. */
const MOST = 60;
/** Of level 24, with its 57 things, more. */
const LONG: Record<number, number> = { 24: 73 };

/** What they need, in percent, by the number of the level. */
const shares = new Map<number, number>();
afterAll(() => {
  const list = [...shares].sort(([, one], [, other]) => other - one);
  if (process.env.SHARES) console.log(list.map(([level, share]) => `${share} % in level ${level}`).join('\n'));
});

/** Does nothing until the time is up, and turns down the offer of more. */
const idle =
  (seconds: number): Play =>
  (hand) => {
    hand.wait(seconds + 1);
    hand.tap('addTimeWindow/view/btnClose');
  };

describe.each(levels)('level %i', (level) => {
  test('is won', async () => {
    const plays = await playsOf(level);
    const hand = new CountingHand();
    // In a game of skill thinking means losing.
    if (plays.newcomer) hand.thinks = 0;
    const hint = `src/levels/level${level}/hint.webp`;
    const { steps, recipe } = existsSync(hint) ? told(readFileSync(hint)) : { steps: 0, recipe: [] };
    let changed: string | undefined;
    let end: Record<string, boolean> = {};
    const { gone = [], seen = [] } = plays;
    const win: Play = async (story) => {
      // Now: level 37 puts its steps into the order in which one plays them.
      changed = changedSince(recipe, Lite.myGame.map!);
      await plays.win(story);
      end = Object.fromEntries([...gone, ...seen].map((name) => [name, hand.sees(name)]));
    };
    expect(await play(level, hand, win)).toBe(true);
    const wanted = [...gone.map((name) => [name, false]), ...seen.map((name) => [name, true])];
    expect(end, 'what one sees in the end').toEqual(Object.fromEntries(wanted));
    expect(existsSync(hint), `there is no hint: npm run hint -- ${level}`).toBe(true);
    const renewed = `the hint is old: npm run hint -- ${level}`;
    expect(hand.steps, renewed).toBe(steps);
    expect(changed, `another step than in the hint. If that is meant, ${renewed}`).toBeUndefined();
    const { countdownTime, isShowCountdownTime } = levelRow(level);
    if (!isShowCountdownTime) return;
    const share = Math.round((1 - Lite.myGame.starCountdownTime / countdownTime) * 100);
    shares.set(level, share);
    expect(share, 'percent of the time').toBeLessThanOrEqual(LONG[level] ?? MOST);
  });

  test('is lost in its own way, or when the time runs out', async ({ skip }) => {
    const { lose = idle(levelRow(level).countdownTime) } = await playsOf(level);
    if (lose === null) return skip();
    expect(await play(level, new Hand(), lose)).toBe(false);
    expect(world.scene.find('addTimeWindow')).toBe(null);
  });
});
