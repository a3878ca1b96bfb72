// Liquids and powders that pour into a vessel. They are white; `flowInto` tints and shows them.

import { type Art, svg } from './define.ts';
import { across, oval, rect, scatter } from './paint.ts';

/** Milk, tea or syrup. */
export const stream = (): Art => svg(16, 60, rect(0, 0, 16, 60, 8, across('#FFFFFF', '#F2F2F2', '#D9D9D9')));

/** Flour, cocoa or sugar: wider and crumbly. */
export const crumbs = (): Art =>
  svg(
    44,
    120,
    `<g opacity=".55">${rect(12, 0, 20, 120, 10, across('#FFFFFF', '#FFFFFF', '#E4DCD4'))}</g>${scatter(
      44,
      40,
      112,
      (x, y, i) => oval(x + 2, y + 4, 2.4 + (i % 3), 2.2 + (i % 3), i % 4 ? '#FFFFFF' : '#D9CFC6'),
    )}`,
    { density: 1 },
  );
