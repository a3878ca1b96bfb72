// Leaving a level halfway leaves nothing behind: no sound, effect, listener or timer.

import { expect, test } from 'vitest';
import { type Node, world } from '../../src/engine';
import { bus } from '../../src/host';
import { Hand } from '../../src/play/hand';
import type { EntityLogic } from '../../src/script/framework/entity/EntityLogic';
import { Lite } from '../../src/script/framework/Lite';
import { settle, until } from '../support/game';
import { calmly, enter, levels, playsOf } from '../support/levels';

/** The player leaves after these shares of the work. */
const MOMENTS = [0.3, 0.7];
/**
 * In a level with fewer steps than this, touches measure the work instead of steps. The share of the work is then the
 * number of touches divided by `TOUCHES`.
 */
const FEW_STEPS = 4;
const TOUCHES = 10;

const LEFT = new Error('left');
const hand = new Hand();

/** Plays until this share of the work is done. The last finger stays down. */
async function playUntil(share: number, level: number) {
  const { win } = await playsOf(level);
  const { fingers } = world;
  const { end } = fingers;
  let touches = 0;
  fingers.end = (id, point) => {
    touches++;
    const { itemNumCur, itemNumTotal } = hand.map;
    const done = itemNumTotal < FEW_STEPS ? touches / TOUCHES : itemNumCur / itemNumTotal;
    if (done >= share) throw LEFT;
    end.call(fingers, id, point);
  };
  try {
    await calmly(win)(hand);
  } catch (error) {
    if (error !== LEFT) throw error;
  } finally {
    fingers.end = end;
  }
}

/** Returns to the home screen, and counts what is alive there after a while. */
async function goHome() {
  const isReady = (button: Node) => world.fingers.reach(button.toWorld()) === button;
  await until(() => hand.findAll('btnHome').some(isReady), 'the home button');
  hand.tap('btnHome');
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  world.fingers.cancelAll();
  await settle();
  // The cat moves now and then, so take the lowest count.
  let tasks = Number.POSITIVE_INFINITY;
  for (let i = 0; i < 80; i++) {
    hand.wait(0.1);
    tasks = Math.min(tasks, world.census().tasks);
  }
  const { entityLogics } = Lite.entity as unknown as { entityLogics: EntityLogic[] };
  return {
    ...world.census(),
    tasks,
    shown: entityLogics.map(({ poolName }) => poolName),
    heard: bus.count,
    playing: Lite.audio.playing,
  };
}

/** The normal result of `goHome`. Null after a failed level, so that the next level measures it again. */
let known: Awaited<ReturnType<typeof goHome>> | null = null;

test.for(levels)('leaving level %i halfway leaves nothing behind', { timeout: 60_000 }, async (level) => {
  if (!known) {
    await enter(level);
    known = await goHome();
  }
  const before = known;
  known = null;
  for (const share of MOMENTS) {
    Lite.data.setPower(3);
    bus.sendEventImmediately('GAME_STATE_START', level);
    await until(() => Lite.myGame.map, `level ${level}`);
    hand.wait(1.5);
    await playUntil(share, level);
    expect(await goHome(), `after ${share * 100} % of the work`).toEqual(before);
  }
  known = before;
});
