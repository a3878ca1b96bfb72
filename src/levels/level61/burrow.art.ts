// The inside of the ear, seen through a brass magnifying glass. A worm lives there, with everything that it needs for a
// good life.

import { iconBody, svg } from '../../art/define.ts';
import { layer } from '../../art/people.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  repeated,
  round,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { BED } from './places.ts';

const R = 278;
const LENS = `M${-R} 0a${R} ${R} 0 0 1 ${2 * R} 0a${R} ${R} 0 0 1 ${-2 * R} 0z`;
const PINK = '#F7B49C';
const WORM = '#86D9B4';

/** A quaver, 40 high, drawn around its middle. */
export const quaver = (colour: string) =>
  line('M2 12V-18C6-8 16-8 16 2', 5.5, colour) + put(-4, 14, oval(0, 0, 10, 7.5, colour), 20);

const poster = put(
  -188,
  4,
  [
    rect(-52, -66, 104, 132, 8, '#FFF8EE'),
    rect(-45, -59, 90, 118, 5, down('#A884E6', '#F58AAE')),
    put(0, -10, path('M6-34L-20 8H-2L-8 36L22-8H4z', soft(COLOURS.honey)), 0, 1),
    rect(-30, 34, 60, 8, 4, '#fff', 'opacity=".8"'),
    rect(-20, 47, 40, 6, 3, '#fff', 'opacity=".6"'),
    oval(0, -62, 6, 6, round(COLOURS.coral)),
  ].join(''),
  5,
);

const record = (x: number, y: number, colour: string) =>
  put(
    x,
    y,
    oval(0, 0, 27, 27, soft('#4B4054')) +
      oval(0, 0, 18, 18, 'none', 'stroke="#fff" stroke-width="2" opacity=".3"') +
      oval(0, 0, 10, 10, colour),
  );

const shelf = put(
  188,
  6,
  [
    record(-26, -50, COLOURS.coral),
    record(26, -50, COLOURS.sky),
    rect(-60, -22, 120, 12, 6, soft(COLOURS.wood)),
    record(-24, 20, COLOURS.honey),
    iconBody('radio', 28, 18, 56),
    rect(-60, 48, 120, 12, 6, soft(COLOURS.wood)),
  ].join(''),
  -5,
);

const rug = put(
  0,
  172,
  [
    oval(0, 6, 168, 48, '#8A3F45', 'opacity=".25"'),
    oval(0, 0, 166, 46, soft(COLOURS.mint)),
    oval(0, 0, 132, 34, soft('#FFF3DF')),
    oval(0, 0, 98, 23, soft(COLOURS.coral)),
    shadowed(iconBody('guitar', -70, -24, 92, 10), 'lift'),
    shadowed(iconBody('drum', 70, -16, 72), 'lift'),
  ].join(''),
);

/** The bed in its alcove. */
const alcove = put(
  BED.x,
  -BED.y,
  [
    path('M-104 66C-116-30-70-92 0-92S116-30 104 66z', darker(PINK, 0.3)),
    path('M-90 62C-100-24-60-78 0-78S100-24 90 62z', down('#7A3542', '#A8525A')),
    rect(-84, 8, 168, 54, 18, soft(COLOURS.white)),
    oval(-40, 4, 46, 24, soft('#FFFFFF')),
    path('M-20 60C-26 18-4-2 36-2C72-2 86 20 84 60z', soft(COLOURS.sky)),
    [
      [14, 30],
      [48, 20],
      [44, 48],
    ]
      .map(([x, y]) => put(x!, y!, quaver('#fff'), 0, 0.5))
      .join(''),
    line('M-18 44C-12 12 10 2 36 4', 8, '#fff', 'opacity=".7"'),
    rect(-98, 56, 196, 14, 7, soft(COLOURS.wood)),
  ].join(''),
);

export const burrow = {
  ...layer(
    [
      oval(0, 0, R + 24, R + 24, soft('#C98F3E')),
      oval(0, 0, R + 16, R + 16, soft('#FFD87A')),
      oval(0, 0, R + 4, R + 4, darker('#C98F3E', 0.3)),
      cut(
        LENS,
        [
          oval(0, 0, R, R, down(lighter(PINK, 0.35), PINK)),
          oval(0, 210, 330, 130, down(darker(PINK, 0.12), darker(PINK, 0.26))),
          line('M-280-60C-210-200-110-262 0-262S210-200 280-60', 20, '#fff', 'opacity=".22"'),
          line('M-290 20C-240-130-130-214 0-214S240-130 290 20', 14, darker(PINK, 0.3), 'opacity=".28"'),
          line('M-300 96C-276 20-262-20-232-60M300 96C276 20 262-20 232-60', 12, darker(PINK, 0.3), 'opacity=".25"'),
          alcove,
          poster,
          shelf,
          rug,
          oval(0, 0, R, R, glow('#6B3F2A00', '#6B3F2A00', '#6B3F2A00', '#6B3F2A10', '#6B3F2A66')),
        ].join(''),
      ),
      line('M-262-130C-230-200-180-244-120-268', 12, '#fff', 'opacity=".7"'),
      line('M-286-66l-3 12', 12, '#fff', 'opacity=".6"'),
    ].join(''),
    620,
  ),
  density: 1,
};

export const handle = svg(
  84,
  250,
  rect(20, 0, 44, 60, 8, soft('#FFD87A')) +
    rect(8, 44, 68, 206, 26, soft(COLOURS.cocoa)) +
    gleam(20, 62, 12, 170, 0.35),
);

// ---- the worm

const headphones = (y: number) =>
  line(`M-40 ${y}C-44 ${y - 56} 44 ${y - 56} 40 ${y}`, 9, soft('#5D4B68')) +
  rect(-54, y - 14, 22, 34, 10, soft(COLOURS.coral)) +
  rect(32, y - 14, 22, 34, 10, soft(COLOURS.coral));

const cheeks = (y: number) =>
  oval(-22, y, 9, 6, '#FF8F8F', 'opacity=".55"') + oval(22, y, 9, 6, '#FF8F8F', 'opacity=".55"');

const skull = oval(0, 0, 40, 36, round(WORM)) + oval(-14, -18, 12, 7, '#fff', 'opacity=".5"');

export const asleep = layer(
  [
    skull,
    line('M-24 2c5 7 12 7 17 0M7 2c5 7 12 7 17 0', 5, '#2F5A4A'),
    oval(0, 16, 5, 5, '#2F5A4A'),
    cheeks(12),
    headphones(0),
  ].join(''),
  120,
  96,
  { x: 0, y: 6 },
);

/** The worm when a tool has disturbed it. */
export const woken = layer(
  [
    skull,
    oval(-15, 0, 11, 13, '#fff') +
      oval(15, 0, 11, 13, '#fff') +
      oval(-13, 2, 6, 7, '#2F2A3A') +
      oval(13, 2, 6, 7, '#2F2A3A'),
    line('M-30-18L-8-10M30-18L8-10', 6, '#2F5A4A'),
    line('M-11 22c6-8 16-8 22 0', 5, '#2F5A4A'),
    headphones(0),
  ].join(''),
  120,
  96,
  { x: 0, y: 6 },
);

/** The worm that sings outside the clean ear. Its lower end is at the lower edge of the picture. */
export const singing = svg(
  170,
  190,
  [
    path('M55 156C50 130 60 112 62 90H108C110 112 120 130 115 156C112 196 58 196 55 156z', soft(WORM)),
    line('M57 156C74 164 96 164 113 156M60 128C76 136 94 136 110 128', 6, darker(WORM, 0.3), 'opacity=".5"'),
    put(
      85,
      64,
      [
        oval(0, 0, 44, 40, round(WORM)),
        oval(-14, -22, 13, 7, '#fff', 'opacity=".5"'),
        line('M-27-2C-22-14-12-14-7-2M7-2C12-14 22-14 27-2', 6, '#2F5A4A'),
        path('M-14 8C-6 10 6 10 14 8C16 28 8 34 0 34S-16 28-14 8z', '#8E2F3A') + oval(0, 28, 8, 5, '#FF8A80'),
        cheeks(8),
        line('M-44-2C-48-64 48-64 44-2', 10, soft('#5D4B68')),
        rect(-59, -18, 24, 38, 11, soft(COLOURS.coral)),
        rect(35, -18, 24, 38, 11, soft(COLOURS.coral)),
      ].join(''),
    ),
    line('M112 146C132 146 140 132 136 118', 12, soft(WORM)),
    put(138, 100, rect(-6, 0, 12, 40, 5, '#5D4B68') + oval(0, -6, 15, 15, round('#C9C3D2')), 18),
  ].join(''),
);

// ---- the dirt inside the ear

/** Sticky golden wax in the pattern of a honeycomb. */
const honeycomb = (width: number, height: number, outline: string) => ({
  ...svg(
    width,
    height,
    cut(
      outline,
      rect(0, 0, width, height, 0, down('#FFD36E', '#EFA23A')) +
        repeated(
          width,
          height,
          [48, 84],
          `<path d="M24 2L46 15V41L24 54L2 41V15zM0 44L22 57V84M48 44L26 57V84M0 0V12M48 0V12" fill="none" stroke="#C97A1E" stroke-width="5" opacity=".55"/><path d="M12 20L24 13" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".7"/>`,
        ) +
        path(outline, 'none', 'stroke="#B86A18" stroke-width="12" opacity=".35"') +
        put(2, 4, path(outline, 'none', 'stroke="#fff" stroke-width="5" opacity=".5"')),
    ),
  ),
  cover: true,
  density: 0.9,
});

export const combLeft = honeycomb(
  140,
  196,
  'M30 8C60-2 108 2 128 24C144 60 132 90 136 120C140 160 120 192 84 192C50 200 20 186 8 156C-2 120 6 90 4 60C6 34 14 14 30 8z',
);
export const combRight = honeycomb(
  140,
  196,
  'M104 6C126 14 138 40 136 70C134 110 142 140 128 168C110 196 70 198 44 190C12 180 2 150 6 116C10 90-2 60 12 32C32 2 74-2 104 6z',
);

/** A lump of wax with a sleeping face. */
export const wax = svg(
  92,
  88,
  [
    path(
      'M46 4C60 4 62 16 70 26C84 38 90 50 86 64C80 82 62 86 46 86S12 82 6 64C2 50 8 38 22 26C30 16 32 4 46 4z',
      down('#FFDF85', '#F2A23A'),
    ),
    path('M20 40C24 28 34 24 40 14', 'none', 'stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".8"'),
    line('M26 54c5 6 11 6 16 0M50 54c5 6 11 6 16 0', 5, '#8A4A14'),
    oval(46, 68, 5, 4, '#8A4A14'),
    oval(22, 66, 7, 5, '#FF7F5A', 'opacity=".5"') + oval(70, 66, 7, 5, '#FF7F5A', 'opacity=".5"'),
  ].join(''),
  { shadow: 'lift' },
);
