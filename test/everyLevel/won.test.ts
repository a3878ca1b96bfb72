// Every level can be won by touches, leaves time to think, refuses moves that come too early, and is lost in its
// typical way.
// `npm run shares` lists how much of each level's time a careful player needs.

import { existsSync, readFileSync } from 'node:fs';
import { afterAll, describe, expect, test } from 'vitest';
import { type Node, world } from '../../src/engine';
import type { levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { LOWEST } from '../../src/gameform/script/level/sight';
import { EarlyHand } from '../../src/play/early';
import { Hand, type Play, type Spot } from '../../src/play/hand';
import { reachOf } from '../../src/play/reach';
import { changedSince } from '../../src/play/recipe';
import { halfWiped, strangers } from '../../src/play/slips';
import { ENOUGH, stepOf } from '../../src/play/steps';
import { Lite } from '../../src/script/framework/Lite';
import { LEVELS } from '../../src/sheets/source/levels';
import { levelRow } from '../../src/sheets/vo/LevelCfg';
import { told as toldBy } from '../../tools/told';
import { ends, levels, playsOf } from '../support/levels';

/** Counts the steps that the hint should show, and measures how far beside its place each item could be dropped. */
class CountingHand extends EarlyHand {
  steps = 0;
  /** Steps without a picture in the hint, because their item is not visible. */
  readonly blank: string[] = [];
  readonly reaches = new Map<string, number>();
  /**
   * The items that still had to wait when `mark` was called. The value is the name of the item that had to come first.
   */
  readonly waited = new Map<string, string>();
  /** Items that were touched after the win. */
  readonly late: string[] = [];
  /** Items that are touched so close to the lower edge that a phone may take a swipe for its own gesture. */
  readonly low = new Set<string>();
  private isTold = false;
  override marksAll = true;

  override mark(name: string) {
    for (const [thing, first] of this.waiting()) if (!this.waited.has(thing)) this.waited.set(thing, first);
    this.isTold ||= name === ENOUGH;
    const step = this.isTold ? null : stepOf(name);
    if (!step) return;
    if (this.findAll(step.thing).length) this.steps++;
    else this.blank.push(name);
  }

  override press(spot: Spot) {
    const name = typeof spot === 'string' ? spot : 'name' in spot ? spot.name : 'a position';
    if (this.map?.isWon && this.map.isOver) this.late.push(name);
    if (Math.round(this.point(spot).y) < LOWEST) this.low.add(name);
    return super.press(spot);
  }

  override hold(tool: Node) {
    if (Math.round(this.point(tool).y) < LOWEST) this.low.add(tool.name);
    return super.hold(tool);
  }

  override drag(from: Spot, ...way: Spot[]) {
    const { state } = typeof from === 'string' ? this.find(from) : 'state' in from ? from : {};
    const item = state?.tss as levelPutItem | undefined;
    if (item?.hits && !item.isPutOver && !this.reaches.has(item.node.name))
      this.reaches.set(item.node.name, Math.round(reachOf(item)));
    super.drag(from, ...way);
  }
}

/** The game never offers these levels, so they have no row in the level table. */
const UNLISTED = [95, 97, 98];

/** The largest distance in units between an item and its place at which the item may still count. */
const NEAR = 210;
/** Replaces `NEAR` in levels in which a whole suitcase, drawer, rack or bathtub accepts items. */
const SPACIOUS: Record<number, number> = { 31: 240, 33: 260, 40: 260, 41: 350 };

/** The largest share of a level's time that a careful player may need, in percent. */
const MOST = 50;
/** Level 24 has 33 items to sort, and may take longer. */
const LONG: Record<number, number> = { 24: 73 };

/** By level: the share of the level's time that a careful player needs, in percent. */
const shares = new Map<number, number>();
afterAll(() => {
  const list = [...shares].sort(([, one], [, other]) => other - one);
  if (process.env.SHARES) console.log(list.map(([level, share]) => `${share} % in level ${level}`).join('\n'));
});

/** Does nothing until the time is up, and declines the offer of more time. */
const idle =
  (seconds: number): Play =>
  (hand) => {
    hand.wait(seconds + 1);
    hand.tap('addTimeWindow/view/btnClose');
  };

describe.each(levels)('level %i', (level) => {
  test('has a row in the level table', () => {
    if (![...UNLISTED, ...LEVELS.map(({ ID }) => ID)].includes(level))
      expect.fail(`level ${level} has no row in src/sheets/source/levels.ts, so the game never offers it`);
  });

  test('is won', async () => {
    const plays = await playsOf(level);
    const hand = new CountingHand();
    // Only games of skill have `newcomer`. They leave no time to think.
    if (plays.newcomer) hand.thinks = 0;
    const hint = `src/levels/level${level}/hint.webp`;
    const { steps, recipe } = existsSync(hint) ? toldBy(readFileSync(hint)) : { steps: 0, recipe: [] };
    let end: Record<string, boolean> = {};
    let odd: string[] = [];
    const { gone = [], seen = [] } = plays;
    const win: Play = async (story) => {
      // Compare now: level 37 changes the order of its steps during the game.
      const changed = recipe.length ? changedSince(recipe, Lite.myGame.map!) : undefined;
      // Report an outdated hint first, but play the level anyway.
      expect
        .soft(
          changed,
          `the hint is outdated, since this has changed: ${changed}. If that is intended: npm run hint -- ${level}`,
        )
        .toBeUndefined();
      hand.mark('the start');
      const { map } = story;
      const strange = strangers(map).map(({ name }) => name);
      expect.soft(halfWiped(map), 'layers that count as clean although much may be `left`').toEqual([]);
      await plays.win(story);
      odd = strange.filter((name) => hand.sees(name));
      end = Object.fromEntries([...gone, ...seen].map((name) => [name, hand.sees(name)]));
    };
    await ends(true, level, hand, win);
    expect(hand.late, 'items that the playthrough touches after the win. Is the level won too early?').toEqual([]);
    expect([...hand.low], `items that lie lower than ${LOWEST}, where phones have gestures of their own`).toEqual([]);
    expect(odd, 'things that stay, although they look like those that a step removes. Are their names wrong?').toEqual(
      [],
    );
    const wanted = [...gone.map((name) => [name, false]), ...seen.map((name) => [name, true])];
    expect(end, 'what is visible at the end').toEqual(Object.fromEntries(wanted));
    expect(existsSync(hint), `the level has no hint: npm run hint -- ${level}`).toBe(true);
    const blank = hand.blank.length ? ` (these marks have no visible item: ${hand.blank.join(', ')})` : '';
    const told = `steps that the playthrough marks. The hint shows another number${blank}. If that is intended: npm run hint -- ${level}`;
    expect(hand.steps, told).toBe(steps);
    const wide = [...hand.reaches].filter(([, reach]) => reach > (SPACIOUS[level] ?? NEAR));
    expect(wide, 'items that count too far from their places, with the distance. Check their `hits` rule').toEqual([]);
    const untried = hand.untried(hand.waited).map(([thing, first]) => `hand.inVain('${thing}') before "${first}"`);
    expect(untried, 'items that have to wait. The playthrough has to try each of them too early').toEqual([]);
    const { countdownTime, isShowCountdownTime } = levelRow(level);
    if (!isShowCountdownTime) return;
    const share = Math.round((1 - Lite.myGame.starCountdownTime / countdownTime) * 100);
    shares.set(level, share);
    expect(share, 'share of the time that a careful player needs, in percent').toBeLessThanOrEqual(LONG[level] ?? MOST);
  });

  test('is lost in its typical way, or when the time runs out', async ({ skip }) => {
    const { lose = idle(levelRow(level).countdownTime) } = await playsOf(level);
    if (lose === null) return skip();
    await ends(false, level, new Hand(), lose);
    expect(world.scene.find('addTimeWindow')).toBe(null);
  });
});
