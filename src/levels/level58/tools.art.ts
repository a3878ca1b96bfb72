// The grinder, the stamp, the dishes, the glue, and what covers the pad and the glue on the tray.

import { type Art, svg } from '../../art/define.ts';
import { COLOURS, down, gleam, line, oval, path, paw, put, rect, round, soft } from '../../art/rooms.ts';
import { CHROME, lift } from '../../art/tools/parts.ts';

/** The grinder: a hand blender. The player holds its blades over a dish. */
export const grinder: Art = svg(
  124,
  176,
  [
    rect(53, 40, 18, 70, 5, CHROME),
    path('M20 22C20 2 104 2 104 22C104 46 88 56 74 60H50C36 56 20 46 20 22z', CHROME),
    oval(62, 20, 37, 14, down('#4A5462', '#7F8C9B')),
    line('M36 24L62 18 88 24M50 11L62 18 74 11', 6, '#FFFFFF'),
    path('M46 98H78L86 112V158C86 170 78 176 62 176S38 170 38 158V112z', soft(COLOURS.coral)),
    gleam(45, 114, 6, 44, 0.5),
    oval(64, 124, 10, 10, '#FFF6E6'),
    put(64, 152, paw('#FFF6E6'), 0, 0.34),
  ].join(''),
  lift,
);

/** The stamp with its knob, seen from above. */
export const stamp: Art = svg(
  172,
  172,
  [
    oval(86, 86, 86, 86, down('#FFE7A6', '#D99A3E')),
    oval(86, 86, 76, 76, soft(COLOURS.rose)),
    oval(
      86,
      86,
      64,
      64,
      'none',
      'stroke="#fff" stroke-width="4" stroke-dasharray="2 12" stroke-linecap="round" opacity=".8"',
    ),
    oval(88, 96, 42, 40, '#8A4A52', 'opacity=".35"'),
    oval(86, 84, 41, 41, round('#FFD27A')),
    put(86, 87, paw('#B9772F', 'opacity=".75"'), 0, 0.8),
    gleam(58, 56, 34, 9, 0.8),
  ].join(''),
  lift,
);

/** A glass dish. */
export const dish = (size: number): Art => {
  const r = size / 2;
  return svg(
    size,
    size,
    [
      `<g opacity=".6">${oval(r, r, r, r, down('#FFFFFF', '#BFD9F2'))}</g>`,
      oval(r, r, r - 5, r - 5, 'none', 'stroke="#FFFFFF" stroke-width="9"'),
      oval(r, r + 3, r - 17, r - 18, 'none', 'stroke="#7FA3CC" stroke-width="3" opacity=".6"'),
      line(
        `M${r * 0.36} ${r * 0.84}C${r * 0.44} ${r * 0.58} ${r * 0.62} ${r * 0.42} ${r * 0.86} ${r * 0.36}`,
        8,
        '#fff',
      ),
    ].join(''),
    lift,
  );
};

/** A line of glue. */
export const glueLine: Art = svg(
  130,
  100,
  line('M14 26C40 6 60 44 84 24S122 34 108 52 40 46 24 64 66 90 112 78', 19, '#D9CBB8') +
    line('M14 23C40 3 60 41 84 21S122 31 108 49 40 43 24 61 66 87 112 75', 17, '#FFFDF6') +
    line('M18 18C38 4 58 34 80 17', 5, '#fff'),
);

/** The wrapper of the pad. It is torn open at the top, where the pad looks out. */
export const wrapper: Art = svg(
  122,
  104,
  [
    path(
      'M2 9L12 4 23 11 35 3 48 10 61 4 75 12 88 5 100 11 111 4 120 10V98c0 4-2 6-6 6H8c-4 0-6-2-6-6z',
      soft(COLOURS.sky),
    ),
    line('M10 94H113', 10, '#fff', 'stroke-dasharray="1 12.900" opacity=".6"'),
    oval(61, 49, 30, 30, '#fff'),
    line('M61 33V65M45 49H77', 13, COLOURS.coral),
    line('M12 22V78', 5, '#fff', 'opacity=".5"'),
  ].join(''),
  lift,
);

/** The cap on the tip of the glue. */
export const glueCap: Art = svg(
  34,
  50,
  [
    path('M10 0h14c4 0 7 3 8 7l2 43H0L2 7c1-4 4-7 8-7z', soft(COLOURS.honey)),
    line('M11 10l-2 34M17 10v34M23 10l2 34', 3, '#fff', 'opacity=".55"'),
  ].join(''),
  lift,
);
