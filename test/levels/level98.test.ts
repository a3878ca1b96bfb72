// Grandma backstage: the curtain behind her, and the colours for her make-up.

import { expect, onTestFinished, test } from 'vitest';
import { DESIGN, type Sprite, world } from '../../src/engine';
import { layersOf } from '../../src/gameform/script/bench/steps';
import type { levelMap98 } from '../../src/levels/level98/rules';
import { linesLeft } from '../../src/play/grip';
import { from, hand } from '../support/bench';
import { coverEdges } from '../support/covering';
import { enterWithHand } from '../support/levels';

test.each([1, 1.1, 2.2])('the curtain covers a window that is %d times as wide as high', async (aspect) => {
  // The size of the world is shared by all tests in this file. The reset is registered before the
  // change, so it also happens when the test fails.
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(aspect);
  const { map } = await enterWithHand<levelMap98>(98);
  expect(coverEdges(map.curtains.children as Sprite[])).toBe(true);
});

test.each([
  [98, '眼影'],
  [86, '笔_5'],
])('in level %d, the brush takes each colour on which the finger is, one after the other', async (level, name) => {
  const map = await from(level, 0);
  while (!map.jobsOf(name).length) map.finish(map.jobs[0]!);
  hand.wait(1.5);
  const layers = layersOf(map.jobs[0]!.work).flatMap((layer) => map.named(layer));
  const brush = map.thing(name)!;
  for (const layer of layers) {
    // Finds the pot by its colour name, which is part of the name of the layer to be painted.
    const pot = map.boxNode!.child(name)!.children.find((colour) => layer.name.includes(colour.name))!;
    const grip = hand.hold(brush);
    const [tip, middle, goal] = [brush.child('trigger')!, brush, pot].map((node) => node.toWorld());
    // Shifts the pot's position by the way from the brush's middle to its tip. With the pot at x
    // 100 and the tip 40 to the left of the middle, the target is 60. When the tip is there, the
    // middle lies on the pot.
    grip.go({ x: goal!.x + tip!.x - middle!.x, y: goal!.y + tip!.y - middle!.y });
    for (const point of linesLeft(layer, 60)) grip.go(point);
    grip.release();
    hand.wait(0.5);
  }
  // Compares all layers at once, so a failure shows which colour was not taken or not fully
  // painted.
  expect(layers.map(({ state }) => state.isOver)).toEqual(layers.map(() => true));
});
