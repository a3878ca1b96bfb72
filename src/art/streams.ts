// What falls into a vessel, white, to be coloured: `flowInto` shows it.

import { type Art, svg } from './define.ts';
import { across, oval, rect, scatter } from './paint.ts';

/** Milk, tea, syrup. */
export const stream = (): Art => svg(16, 60, rect(0, 0, 16, 60, 8, across('#FFFFFF', '#F2F2F2', '#D9D9D9')));

/** Flour, cocoa, sugar: wider, and in crumbs. */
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
