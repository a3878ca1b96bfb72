// What single care levels have besides the bench: a nail that sits tight, tools that are feared, and lodgers who may
// leave one by one.

import { beforeEach, expect, test, vi } from 'vitest';
import type { Node } from '../src/engine';
import type { levelStepMap } from '../src/gameform/script/bench/levelStepMap';
import { Grip } from '../src/play/grip';
import { Hand } from '../src/play/hand';
import { Lite } from '../src/script/framework/Lite';
import { enter } from './support/levels';

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

const hand = new Hand();

/** Starts a level and takes so many steps of it as done. */
async function from(level: number, steps: number) {
  await enter(level);
  hand.wait(1.5);
  const map = Lite.myGame.map as levelStepMap;
  for (let i = 0; i < steps; i++) map.finish(map.jobs[0]!);
  hand.wait(0.5);
  return map;
}

/** Brings the tip of a tool there. */
function hold(map: levelStepMap, name: string, goal: Node) {
  const tool = map.showItemNode.child(name)!;
  const grip = new Grip(tool, tool.toWorld());
  grip.go(goal.toWorld());
  return grip;
}

test('pliers that are held still pull twice, a second apart', async () => {
  const map = await from(12, 3);
  const grip = hold(map, '钳子', map.named('钉子')[0]!);
  hand.wait(0.6);
  expect(map.itemNumCur).toBe(3);
  hand.wait(0.6);
  expect(map.itemNumCur).toBe(4);
  grip.release();
});

test('the cow wants to see no tool twice, wherever it is', async () => {
  const map = await from(12, 1);
  hand.drag('磨砂刀', hand.at(-500, 0));
  expect(map.errorStep).toBe(0);
  hand.drag('水枪', hand.at(-500, 0));
  expect(map.errorStep).toBe(1);
});

test('a lodger that is awake may leave while the others sleep', async () => {
  const map = await from(16, 2);
  hand.tap('role');
  hand.wait(1.2);
  const [first, second] = map.named('黑头');
  hold(map, '挤痘针', first!).release();
  hold(map, '挤痘器', first!).release();
  hold(map, '挤痘器', second!).release();
  expect([first!.state.isOver, second!.state.isOver, map.errorStep]).toEqual([true, undefined, 0]);
});
