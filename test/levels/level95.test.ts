// The old bag: a swab with two ends, and a brush without paint.

import { expect, test } from 'vitest';
import { ticketOf } from '../../src/gameform/script/bench/layers';
import { Finger, Grip } from '../../src/play/grip';
import { from, hand } from '../support/bench';

test('the swab also cleans with its lower end', async () => {
  const map = await from(95, 3);
  const swab = map.showItemNode.child('棉签')!;
  const [stain] = map.named('渍');
  const { x, y } = stain!.toWorld();
  // Hold the swab by its middle, above and to the left of the stain, so that its lower end lies on the stain.
  const finger = new Finger(swab.toWorld());
  finger.glide({ x: x - 56, y: y + 80 });
  finger.lift();
  expect(swab.child('脏尾')!.active).toBe(true);
});

test.each([
  { steps: 4, tool: '修复膏', layer: '膏' },
  { steps: 7, tool: '大刷子', layer: '新色' },
])('a dry $tool paints nothing and stays in the hand', async ({ steps, tool, layer }) => {
  const map = await from(95, steps);
  const [painted] = map.named(layer);
  const brush = map.showItemNode.child(tool)!;
  const grip = new Grip(brush, brush.toWorld());
  // Approach from above: the pot of paint stands at the side.
  for (const spot of [hand.at(0, 250), painted!.toWorld()]) grip.go(spot);
  hand.wait(1.5);
  expect(brush.state.tss!.isHeld).toBe(true);
  expect([ticketOf(painted!).calcProgress(), map.errorStep]).toEqual([0, 0]);
  grip.release();
});
