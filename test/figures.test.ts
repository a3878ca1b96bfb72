// The cat's motions only use parts and pictures that exist.

import { expect, test } from 'vitest';
import type { Figure } from '../src/engine';
import { catFigure } from '../src/resources/cat/figure';
import { walkingCat } from '../src/resources/cat/walking';

const motionsOf = (title: string, cat: Figure) =>
  Object.keys(cat.data!.motions).map((motion) => [`${title}: ${motion}`, cat, motion] as const);

test.each([
  ...(['home', 'win', 'lose', 'meow'] as const).flatMap((cat) => motionsOf(cat, catFigure('cat', cat))),
  ...motionsOf('walking', walkingCat('cat')),
])('%s uses only existing parts and pictures', (_, cat, name) => {
  const { motions, looks = {} } = cat.data!;
  const { parts, seconds } = motions[name]!;
  for (const [part, { look = [], ...fields }] of Object.entries(parts)) {
    expect(cat.part(part), part).not.toBeNull();
    for (const [, worn] of look) if (worn) expect(Object.keys(looks)).toContain(worn);
    for (const keys of Object.values(fields)) {
      const times = keys.map(([time]) => time);
      expect(times, part).toEqual([...times].sort((a, b) => a - b));
      expect(times.at(-1), part).toBeLessThanOrEqual(seconds);
    }
  }
});
