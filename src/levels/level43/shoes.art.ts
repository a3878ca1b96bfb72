// The shoes, with their toes to the right. Coordinates start at the upper left corner.

import { type Art, svg } from '../../art/define.ts';
import {
  COLOURS,
  cut,
  darker,
  fivePoints,
  gleam,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  soft,
} from '../../art/paint.ts';

interface Cut {
  size: [width: number, height: number];
  upper: string;
  /** Thickness of the sole. */
  sole: number;
  /** Positions of the laces, from the collar down to the toes. */
  laces: [x: number, y: number][];
  mark: [x: number, y: number, size: number];
  /** The toe cap. */
  cap: string;
  collar: string;
}

const CUTS = {
  low: {
    size: [98, 62],
    upper: 'M7 16c0-6 8-7 12-2 7 8 16 8 23 0l7-8c3-3 8-2 10 3 5 12 14 19 27 22 9 2 12 9 12 20H5C3 38 7 28 7 16z',
    sole: 15,
    laces: [
      [54, 18],
      [61, 25],
      [69, 31],
    ],
    mark: [30, 34, 0.5],
    cap: 'M78 28c12 3 20 8 20 24H72c0-10 2-18 6-24z',
    collar: 'M9 13c8 13 28 13 40-4',
  },
  high: {
    size: [96, 88],
    upper: 'M9 12c10 5 26 4 37-7 4-3 7-1 8 3 2 20 6 36 18 44 16 4 24 8 24 26H5C3 56 10 36 9 12z',
    sole: 15,
    laces: [
      [55, 22],
      [58, 33],
      [63, 43],
      [70, 51],
    ],
    mark: [28, 38, 0.72],
    cap: 'M76 53c13 3 20 9 20 25H68c0-11 3-19 8-25z',
    collar: 'M10 12c12 6 28 4 40-7',
  },
  runner: {
    size: [102, 66],
    upper: 'M6 14c2-7 10-7 14-1 7 8 15 7 22-1l7-8c4-4 9-2 11 3 6 12 15 18 28 21 10 3 14 9 14 22H4C1 38 4 26 6 14z',
    sole: 22,
    laces: [
      [55, 17],
      [62, 24],
      [71, 29],
    ],
    mark: [31, 29, 0.46],
    cap: 'M82 25c13 3 20 10 20 22H76c0-9 2-16 6-22z',
    collar: 'M9 12c8 12 26 12 39-5',
  },
} satisfies Record<string, Cut>;

const bolt = (fill: string) => path('M4-20L-14 4h10l-6 18L14-6H3z', fill);
const moon = (fill: string) => path('M6-18a18 18 0 1 0 12 26 15 15 0 0 1-12-26z', fill);
const flame = (fill: string) =>
  path('M2-20c10 10 14 16 14 24a15 15 0 0 1-30 0c0-7 4-10 6-16 3 3 4 5 5 8 5-4 6-10 5-16z', fill);

const MARKS = { paw, star: fivePoints, heart, bolt, moon, flame } as const;

/** Draws a sneaker in these colours, with this mark on it. */
function kick(
  name: keyof typeof CUTS,
  colour: string,
  second: string,
  mark: keyof typeof MARKS,
  sole = '#FFFDF6',
): Art {
  const { size, upper, sole: thick, laces, mark: at, cap, collar }: Cut = CUTS[name];
  const [width, height] = size;
  const top = height - thick;
  const ink = colour === '#FFFFFF' ? second : '#FFFFFF';
  const waves =
    name === 'runner' ? path(`M0 ${top + 9}${'q6-7 12 0t12 0'.repeat(4)}v5H0z`, second, 'opacity=".7"') : '';
  return svg(
    width,
    height,
    [
      cut(
        upper,
        rect(0, 0, width, height, 0, soft(colour)) +
          path(cap, soft(lighter(second, 0.1))) +
          path(`M0 ${top - 26}c16-2 22 8 22 40H0z`, soft(second)) +
          rect(0, top - 6, width, 8, 0, darker(colour, 0.4), 'opacity=".22"'),
      ),
      line(collar, 5, darker(colour, 0.35)),
      put(at[0], at[1] + 2, MARKS[mark](darker(colour, 0.4), 'opacity=".5"'), 0, at[2]),
      put(at[0], at[1], MARKS[mark](ink), 0, at[2]),
      ...laces.map(([x, y]) => line(`M${x - 9} ${y + 7}l11-7`, 4.5, ink)),
      rect(1, top - 2, width - 1, thick + 2, 9, soft(sole)),
      waves,
      rect(3, height - 6, width - 5, 6, 3, darker(sole, 0.28), 'opacity=".6"'),
      gleam(10, top + 1, width - 24, 3, 0.8),
      oval(width - 14, top - 12, 5, 3, '#fff', 'opacity=".6"'),
    ].join(''),
    { shadow: 'lift' },
  );
}

/** A beach slipper. */
const slide = (colour: string, second: string): Art =>
  svg(
    98,
    50,
    [
      path('M2 34c0-6 6-9 14-8 26 4 50 2 74-2 6-1 8 4 8 10v8c0 6-4 8-10 8H12C4 50 2 46 2 40z', soft(second)),
      line('M10 33c26 5 54 3 80-2', 4, lighter(second, 0.5)),
      path('M34 32C34 10 46 2 60 2c18 0 30 12 32 28-18 6-40 8-58 2z', soft(colour)),
      put(62, 18, paw('#fff'), 0, 0.42),
      line('M42 16c3-5 8-8 13-9', 4, '#fff', 'opacity=".7"'),
      rect(4, 44, 92, 6, 3, darker(second, 0.3), 'opacity=".6"'),
    ].join(''),
    { shadow: 'lift' },
  );

/** A high heel with a bow. */
export const pump = (colour: string, second: string): Art =>
  svg(
    96,
    78,
    [
      path('M8 30h12l-4 44c0 5-8 5-8 0z', soft(darker(colour, 0.3))),
      path(
        'M6 8c2-8 12-8 14 0 4 20 20 30 40 36 16 3 32 8 34 22 1 8-4 10-10 10H62C40 76 34 50 18 40 8 34 4 20 6 8z',
        soft(colour),
      ),
      path('M18 12c6 20 22 30 44 34-14 2-36-2-44-20z', darker(colour, 0.45)),
      line('M66 68h22', 5, darker(colour, 0.4)),
      path('M70 50c-8-10-16-8-15 0s8 9 15 0zm0 0c8-10 16-8 15 0s-8 9-15 0z', soft(second)),
      oval(70, 50, 4, 4, lighter(second, 0.4)),
      line('M10 14c0 8 2 14 6 18', 4, '#fff', 'opacity=".6"'),
    ].join(''),
    { shadow: 'lift' },
  );

export const SHOES = {
  鞋子599: kick('low', COLOURS.coral, '#FFE2A8', 'paw'),
  鞋子1299: kick('high', '#5A6BD0', COLOURS.honey, 'star'),
  鞋子899: kick('runner', COLOURS.mint, '#FF8FB8', 'bolt'),
  鞋子366: slide('#FF8FB8', '#FFFFFF'),
  鞋子999: kick('high', COLOURS.honey, '#6E5AB0', 'bolt'),
  鞋子482: kick('low', '#4E4668', '#8DF0E0', 'moon', '#8DF0E0'),
  鞋子1688: kick('runner', '#B58BF0', '#FFD257', 'star'),
  鞋子699: kick('low', '#FFFFFF', '#FF6B5C', 'heart'),
  鞋子1099: kick('high', '#FF8FB8', '#FFFFFF', 'heart'),
  鞋子520: kick('low', COLOURS.leaf, '#FFF0C4', 'moon'),
  鞋子288: slide('#4FA9E8', '#3D4B7C'),
  鞋子1988: kick('runner', '#FF7A4C', '#4E4668', 'flame', '#FFE9C9'),
};
