// Using a tool too early is a mistake, unless the level marks the tool as `excused`.

import { expect, test } from 'vitest';
import { from, hand, hold } from '../support/bench';

test.each([
  { level: 23, steps: 3, tool: '剃须刀_4', over: '脸部', mistakes: 1 },
  { level: 29, steps: 1, tool: '剃毛刀', over: '伤口心', mistakes: 1 },
  { level: 29, steps: 0, tool: '食物', over: '嘴部', mistakes: 0 },
  { level: 48, steps: 0, tool: '磨牙器', over: '补', mistakes: 1 },
  { level: 61, steps: 7, tool: '鹅毛棒', over: '床', mistakes: 1 },
  { level: 65, steps: 0, tool: '彩虹豆', over: '碗', mistakes: 1 },
  { level: 78, steps: 2, tool: '透明溶液_6', over: '管口', mistakes: 0 },
])(
  'mistakes when $tool is held over $over in level $level: $mistakes',
  async ({ level, steps, tool, over, mistakes }) => {
    const map = await from(level, steps);
    const place = map.named(over)[0]!;
    const grip = hold(map, tool, place);
    // Stay there, because merely passing over a place is never a mistake.
    hand.wait(1);
    grip.go(place.toWorld({ x: 2, y: 0 }));
    grip.release();
    expect(map.errorStep).toBe(mistakes);
  },
);
