// In these levels, one stroke with a tool is not enough to finish a layer.

import { expect, test } from 'vitest';
import { from, hand, hold } from '../support/bench';

test.each([
  { level: 12, steps: 0, tool: '水枪', layer: '泥' },
  { level: 72, steps: 3, tool: '剃毛刀_6', layer: '腿毛' },
  { level: 93, steps: 3, tool: '芦荟胶', layer: '芦荟层' },
])('in level $level, one stroke of $tool does not finish the layer $layer', async ({ level, steps, tool, layer }) => {
  const map = await from(level, steps);
  hand.wait(1);
  const [area] = map.named(layer);
  const [job] = map.jobsOf(tool);
  const grip = hold(map, tool, area!);
  grip.go(area!.toWorld({ x: area!.box().left / 2, y: 0 }));
  grip.release();
  hand.wait(1);
  expect(map.jobsOf(tool)).toContain(job);
});
