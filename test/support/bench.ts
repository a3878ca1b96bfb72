// For tests that start in the middle of a level with tools.

import type { Node } from '../../src/engine';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { Grip } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { enter } from './levels';

export const hand = new Hand();

/** Starts a level and finishes its first tasks. `steps` counts tasks: a step of the level can have several. */
export async function from(level: number, steps: number) {
  await enter(level);
  hand.wait(1.5);
  const map = Lite.myGame.map as levelStepMap;
  for (let i = 0; i < steps; i++) map.finish(map.jobs[0]!);
  hand.wait(0.5);
  return map;
}

/** Picks up a tool and moves its tip to the middle of `goal`. */
export function hold(map: levelStepMap, name: string, goal: Node) {
  const tool = map.showItemNode.child(name)!;
  const grip = new Grip(tool, tool.toWorld());
  grip.go(goal.toWorld());
  return grip;
}
