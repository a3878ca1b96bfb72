// Tools that only this level has.

import { svg } from '../../art/define.ts';
import { across, COLOURS, darker, down, gleam, line, oval, path, rect, scatter, soft } from '../../art/rooms.ts';

const lift = { shadow: 'lift' } as const;

/** Sandpaper around a block of cork. */
export const sander = svg(
  124,
  84,
  [
    rect(4, 24, 116, 52, 12, across('#E2B478', '#C98F52')),
    path('M0 44H124V70Q124 82 112 82H12Q0 82 0 70z', down('#C26A4A', '#8F4630')),
    scatter(26, 116, 32, (x, y, i) => oval(x + 4, y + 47, 2, 2, i % 2 ? '#E9A078' : '#6E3222')),
    path('M18 26C18 6 34 2 62 2S106 6 106 26z', soft(COLOURS.sky)),
    gleam(34, 8, 50, 5, 0.6),
  ].join(''),
  lift,
);

/** A polishing brush of soft horsehair. */
export const polisher = svg(
  130,
  92,
  [
    path('M8 44H122L116 84q-3 8-10 4l-9-5-9 7-10-7-10 7-9-7-10 7-9-7-10 7-9-5q-8 4-10-4z', down('#5E4638', '#3E2C24')),
    ...[24, 44, 64, 84, 104].map((x) => line(`M${x} 50l-2 28`, 3, '#8A6A54', 'opacity=".7"')),
    rect(0, 10, 130, 40, 18, soft(darker(COLOURS.wood, 0.12))),
    gleam(16, 16, 90, 6, 0.5),
    oval(65, 31, 10, 6, darker(COLOURS.wood, 0.4), 'opacity=".5"'),
  ].join(''),
  lift,
);

/** The filler on the spatula. */
export const dab = svg(
  62,
  46,
  path('M4 26C0 8 20 0 32 4C50 0 64 14 58 28C54 46 10 48 4 26z', down('#FFF9EC', '#EAD3B4')) +
    line('M16 18q12-8 26-3', 5, '#fff'),
);
/** The paint on the brush. */
export const paint = svg(
  62,
  46,
  path(
    'M4 38C6 20 2 12 8 4c6 6 8-4 16-4 6 0 8 6 14 2s10 0 16 4c6 8 2 20 4 32-8 8-14-2-22 2s-16 4-32-2z',
    down('#E08A48', '#B4571F'),
  ) + line('M14 12c-3 5-3 9-2 14', 4, '#fff', 'opacity=".6"'),
);
/** The dirt on an end of the swab. */
export const smudge = svg(30, 34, path('M6 30C-4 12 4 0 15 0S34 12 24 30c-3 5-15 5-18 0z', down('#8A6A58', '#5E4438')));
