// The pictures of the cat house.

import { type Art, art, icon, svg } from '../art/define.ts';
import { barFill, barGroove, halo } from '../art/kit.ts';
import {
  across,
  COLOURS,
  darker,
  down,
  fivePoints,
  gleam,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  soft,
  title,
} from '../art/paint.ts';
import { scissors } from '../art/tools/salon.ts';
import { furnishings } from './furnishings/all.art.ts';

/** A present with a cat inside: its ears, a paw or the tail stick out. */
const box = (colour: string, ribbon: string, mark: string, peeps: string): Art =>
  svg(
    122,
    128,
    put(
      61,
      128,
      [
        oval(0, -2, 56, 9, '#6B3F2A', 'opacity=".2"'),
        peeps,
        rect(-46, -78, 92, 76, 12, soft(colour)),
        rect(-46, -78, 92, 16, 6, down('#6B3F2A44', '#6B3F2A00')),
        rect(-10, -78, 20, 76, 0, soft(ribbon)),
        rect(-54, -98, 108, 28, 10, soft(lighter(colour, 0.12))),
        rect(-10, -98, 20, 28, 0, soft(ribbon)),
        gleam(-44, -93, 28, 5, 0.5),
        path('M-4-98C-40-94-44-128-22-126-8-124-2-108-4-98zM4-98C40-94 44-128 22-126 8-124 2-108 4-98z', soft(ribbon)),
        oval(0, -100, 10, 8, darker(ribbon, 0.12)),
        put(-28, -36, mark, -8, 0.5) + put(28, -36, mark, 8, 0.5),
      ].join(''),
    ),
  );

const ears = (fur: string, x: number, turn: number) =>
  put(x, -94, path('M-14 6L-10-24C-9-30-3-30 1-26L18 6z', soft(fur)) + path('M-7 2l2-17 12 17z', '#FFB0A0'), turn);

/** A squeaky hammer. */
const hammer = svg(
  150,
  150,
  put(
    86,
    80,
    [
      rect(-8, -10, 16, 96, 8, across('#FFE59A', '#FFC457', '#E09A2C')),
      rect(-11, 50, 22, 34, 10, soft(COLOURS.coral)),
      rect(-52, -46, 104, 50, 18, soft('#FF7A6B')),
      ...[-22, -8, 6, 20].map((x) => rect(x - 3, -46, 6, 50, 0, '#C9473A', 'opacity=".35"')),
      rect(-68, -52, 26, 62, 12, soft('#FFD35F')),
      rect(42, -52, 26, 62, 12, soft('#FFD35F')),
      put(0, -21, paw('#fff'), 0, 0.5),
      gleam(-44, -41, 88, 7, 0.5),
    ].join(''),
    24,
  ),
);

/** The sign that hangs at the top of the screen. It has room for the cat's portrait and a gauge of its mood. */
const sign = svg(
  430,
  132,
  [
    line('M70 0V30M360 0V30', 7, '#A9643A'),
    path('M34 46l10-34c2-8 9-8 14-3l26 28zM396 46l-10-34c-2-8-9-8-14-3l-26 28z', soft('#F5B070')),
    path('M46 38l6-17 14 15zM384 38l-6-17-14 15z', '#FFB0A0'),
    rect(0, 28, 430, 104, 34, '#B9703C'),
    rect(0, 24, 430, 101, 34, down('#FBD3A3', '#E8A968')),
    line('M30 52q90-8 170 0M236 108q80 6 160-3', 4, '#B9703C', 'opacity=".25"'),
    rect(5, 28, 420, 92, 30, 'none', 'stroke="#fff" stroke-width="3" stroke-opacity=".5"'),
    title('喵喵小屋', 252, 72, 38),
  ].join(''),
);

export default art({
  ...furnishings(false),

  'texture/blindBox1': box(
    COLOURS.coral,
    COLOURS.honey,
    paw('#fff', 'opacity=".9"'),
    ears('#F5A552', -30, 8) + ears('#F5A552', 26, -8),
  ),
  'texture/blindBox2': box(
    COLOURS.mint,
    COLOURS.rose,
    heart('#fff', 'opacity=".9"'),
    line('M34-90c18-10 6-24 18-34', 13, '#8C98AA') + line('M50-118l3-8', 13, '#fff'),
  ),
  'texture/blindBox3': box(
    COLOURS.lilac,
    COLOURS.sky,
    fivePoints('#fff', 'opacity=".9"'),
    line('M-38-86v-20', 20, '#6F6672') + oval(-38, -110, 13, 11, '#fff') + ears('#6F6672', 24, -6),
  ),

  'texture/catTools1': hammer,
  'texture/catTools2': { ...scissors(COLOURS.mint), shadow: undefined, turn: 62 },

  sign,
  style: icon('artist-palette', 50),
  'gauge/groove': barGroove(22),
  'gauge/full': barFill('coral', 22),

  /** The dried fish that the cat holds when it is happy. */
  treat: svg(
    92,
    50,
    path(
      'M62 25C50 6 26 2 6 22c-3 3-3 5 0 8 20 18 44 12 56-5zM58 25l28-18c4-2 6 0 5 4l-5 14 5 14c1 4-1 6-5 4z',
      down('#F2C58E', '#C98A4E'),
    ) +
      line('M34 14q8 11 0 23M46 14q6 11 0 22', 4, '#A9643A', 'opacity=".5"') +
      oval(18, 22, 3.5, 4, '#7A4526') +
      gleam(22, 11, 16, 4, 0.5),
  ),
  z: svg(40, 40, line('M9 8H31L9 32H31', 8, '#fff') + line('M9 8H31L9 32H31', 4, '#8C7BD0')),
  heart: svg(44, 42, put(22, 21, heart(down('#FF9CB0', '#FF5F78')))),
  star: svg(48, 48, put(24, 25, fivePoints('#E8891C'), 0, 1.05) + put(24, 24, fivePoints(soft('#FFD04A')), 0, 0.95)),
  /** A white dot for particles, which can tint it. */
  mote: svg(24, 24, oval(12, 12, 12, 12, glow('#FFFFFF', '#FFFFFFAA', '#FFFFFF00'))),
  petal: svg(26, 20, path('M0 12C4 0 18-2 26 6 22 18 8 24 0 12z', down('#FFFFFF', '#F3DCE6'))),
  halo: halo(),
});
