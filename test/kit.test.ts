// Tests the drawing kit. Scenes use the stored position of a tool's tip. This position must match the tool's picture.

import { expect, test } from 'vitest';
import kit from '../src/art/art';
import type { Art } from '../src/art/define';
import * as tools from '../src/art/tools';
import { TIPS, type Tool, tipOf } from '../src/art/tools/tips';
import { planOf } from '../tools/art/draw';

/**
 * Maps the name of each tool to its drawing function, so that the names in TIPS can be looked up
 * as strings.
 */
const drawings = new Map<string, unknown>(Object.entries(tools));

test.each(Object.keys(TIPS) as Tool[])('the tip of %s is on its picture', async (name) => {
  const draw = drawings.get(name) as () => Art;
  const [width, height] = (await planOf(draw())).size;
  const { x, y } = tipOf(name);
  // The first two numbers of an entry repeat the size of the picture and must change together with
  // the drawing.
  expect(TIPS[name].slice(0, 2)).toEqual([width, height]);
  // Tips are measured from the centre of the picture, so half the size is the limit on either
  // side.
  expect(Math.abs(x)).toBeLessThanOrEqual(width / 2);
  expect(Math.abs(y)).toBeLessThanOrEqual(height / 2);
});

test('a tip is rotated and scaled with its tool', () => {
  expect(tipOf('screwdriver')).toEqual({ x: 0, y: 82 });
  // Turning (0, 82) by 90 degrees gives (-82, 0), and half of that is (-41, 0). The comparison is
  // exact, so no rounding error may remain.
  expect(tipOf('screwdriver', 90, 0.5)).toEqual({ x: -41, y: 0 });
});

test.each(Object.entries<Art>(kit))('%s refers only to existing colours, filters and icons', async (_, art) => {
  expect((await planOf(art)).key).toBeTruthy();
});
