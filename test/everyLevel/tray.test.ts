// Picking up a tool and putting it back at its place on the tray is never a mistake.

import { test } from 'vitest';
import { isMoving } from '../../src/engine';
import { levelScratchToolItem } from '../../src/gameform/script/bench/levelScratchToolItem';
import { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { Finger, pass } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { calmly, ends, enter, levels, playsOf } from '../support/levels';

/** How far the tool is moved before it is put back. A shorter drag would count as a slip. */
const ASIDE = 40;
/** How long the tool is held over its place, in seconds. If a place is wrong, staying there for so long is a mistake. */
const STAYS = 0.7;

/** Picks up every tool on the tray and puts it back, each time the work that is due changes. */
class TidyHand extends Hand {
  /** How often a tool was put back. */
  returns = 0;
  private due = '';

  override ready() {
    const { map } = Lite.myGame;
    if (!(map instanceof levelStepMap) || !map.isPlaying || isMoving(map.showItemNode)) return;
    const due = map.jobs.map(({ work }) => JSON.stringify(work)).join();
    const items = map.things.flatMap(({ state: { tss } }) => tss ?? []);
    if (due === this.due || items.some(({ isHeld }) => isHeld)) return;
    this.due = due;
    for (const item of items) if (item instanceof levelScratchToolItem && map.isPlaying) this.putBack(map, item);
  }

  private putBack(map: levelStepMap, { node }: levelScratchToolItem) {
    if (!node.activeInHierarchy || map.jobsOf(node.name).length) return;
    this.returns++;
    const { errorStep } = map;
    const home = node.toWorld();
    const finger = new Finger(home);
    finger.glide({ x: home.x + ASIDE, y: home.y });
    finger.glide(home);
    pass(STAYS);
    finger.lift();
    if (map.errorStep > errorStep)
      throw new Error(`step ${map.itemNumCur}: putting "${node.name}" back on the tray was a mistake`);
  }
}

test.for(levels)('putting a tool back is no mistake in level %i', { timeout: 60_000 }, async (level, { skip }) => {
  await enter(level);
  skip(!(Lite.myGame.map instanceof levelStepMap));
  const hand = new TidyHand();
  await ends(true, level, hand, calmly((await playsOf(level)).win));
  skip(!hand.returns, 'no tool is available before or after its work');
});
