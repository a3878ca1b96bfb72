// The carpet for testing the clean vacuum cleaner, the dirt on it, and the buttons for the cleaner's three gears.

import { type Art, svg } from '../../art/define.ts';
import {
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  soft,
} from '../../art/paint.ts';
import { dirt, filled } from '../../art/rooms.ts';
import { hair } from './cleaner.art.ts';
import { CARPET } from './places.ts';

const { width: W, height: H } = CARPET;
const FRINGE = 26;

export const carpet = svg(
  W + 2 * FRINGE,
  H,
  [
    Array.from({ length: 30 }, (_, i) => {
      const y = 12 + (i * (H - 24)) / 29;
      return line(`M4 ${y}H${W + 2 * FRINGE - 4}`, 7, i % 2 ? '#FFF6E6' : '#F3DFC2');
    }).join(''),
    put(FRINGE, 0, filled('plush', W, H, { colour: '#6FB6C9' })),
    rect(FRINGE + 26, 26, W - 52, H - 52, 34, 'none', 'stroke="#FFF1DA" stroke-width="14" opacity=".9"'),
    rect(FRINGE + 50, 50, W - 100, H - 100, 24, 'none', `stroke="${COLOURS.coral}" stroke-width="8" opacity=".85"`),
    [
      [110, 110],
      [W - 110, 110],
      [110, H - 110],
      [W - 110, H - 110],
    ]
      .map(([x, y]) => put(FRINGE + x!, y!, paw('#FFF1DA', 'opacity=".85"'), 0, 1.1))
      .join(''),
    oval(FRINGE + W / 2, H / 2, 176, 168, '#FFF1DA'),
    oval(
      FRINGE + W / 2,
      H / 2,
      160,
      152,
      'none',
      `stroke="${COLOURS.coral}" stroke-width="6" stroke-dasharray="18 12"`,
    ),
  ].join(''),
  { shadow: 'rest', density: 0.8 },
);
export const logo = svg(240, 220, put(120, 112, paw(soft(COLOURS.coral)), 0, 3.6), { density: 1 });

export const fineDust = dirt('dust', W, H, { outline: boxPath(14, 14, W - 28, H - 28, 70), density: 0.35 });

/** The places where the cat has slept. */
const naps = [
  [150, 120, 130, 92],
  [500, 150, 150, 100],
  [250, 320, 170, 96],
  [560, 350, 110, 84],
] as const;
const FUR = { width: 680, height: 450 };
export const fur = svg(
  FUR.width,
  FUR.height,
  naps
    .map(
      ([x, y, a, b]) =>
        oval(x, y, a, b, glow('#E9A662', '#E9A662E8', '#E9A66200')) +
        put(x - a * 0.85, y - b * 0.8, hair(22, a * 1.7, b * 1.6, 1.1)),
    )
    .join(''),
  { cover: true, density: 0.7 },
);

export const seed = svg(
  44,
  30,
  path('M3 15C12-2 34 0 41 15 34 30 12 32 3 15z', soft('#4A4048')) +
    line('M11 13q10-7 22 0M12 19q10 5 20 0', 3, '#F3E6D6'),
  { shadow: 'lift' },
);

// ---- the cleaner from above, and its gears

export const sucker = svg(
  190,
  300,
  [
    rect(84, 50, 22, 130, 8, down('#F4F8FB', '#AAB7C4')),
    path('M18 12h154c12 0 18 10 18 22v10c0 12-8 20-20 20H20C8 64 0 56 0 44V34c0-12 6-22 18-22z', soft(COLOURS.mint)),
    rect(24, 24, 142, 20, 10, down('#3F6670', '#2C4650')),
    rect(6, 4, 178, 14, 7, soft(COLOURS.coral)),
    rect(64, 150, 62, 64, 26, '#DDF4FF'),
    rect(64, 150, 62, 64, 26, 'none', `stroke="${COLOURS.coral}" stroke-width="6"`),
    rect(54, 196, 82, 84, 34, soft(COLOURS.mint)),
    oval(95, 236, 26, 26, '#2C4650'),
    [86, 104].map((x) => oval(x, 232, 4, 6, '#CFFBEA')).join(''),
    line('M86 246q9 8 18 0', 4, '#CFFBEA'),
    rect(76, 276, 38, 24, 10, soft('#5E6B80')),
    gleam(28, 15, 120, 5, 0.6),
  ].join(''),
  { shadow: 'lift' },
);

/** A button for a gear, with its number as strokes and a picture of the dirt that it removes. */
const gear = (strokes: number, colour: string, sample: string): Art =>
  svg(
    104,
    126,
    [
      rect(2, 8, 100, 116, 30, darker(colour, 0.35)),
      rect(2, 2, 100, 114, 30, soft(colour)),
      gleam(18, 8, 68, 8, 0.55),
      Array.from({ length: strokes }, (_, i) => rect(52 - strokes * 8 + i * 16 + 3, 22, 10, 30, 5, '#fff')).join(''),
      oval(52, 84, 34, 24, '#FFF6E6'),
      put(52, 84, sample),
    ].join(''),
    { shadow: 'lift' },
  );

export const gears = {
  档1: gear(
    1,
    COLOURS.leaf,
    cut(
      'M-30 0a30 20 0 1 0 60 0a30 20 0 1 0-60 0z',
      scatter(14, 56, 34, (x, y, i) => oval(x - 28, y - 17, 2 + (i % 3), 2 + (i % 2), '#A08D7A')),
    ),
  ),
  档2: gear(2, COLOURS.honey, put(-13, -6, hair(3, 26, 12, 0.7))),
  档3: gear(
    3,
    COLOURS.coral,
    [-14, 4, 16]
      .map((x, i) => put(x, i % 2 ? -6 : 5, put(-22, -15, seed.kind === 'svg' ? seed.body : ''), i * 50, 0.6))
      .join(''),
  ),
};
/** The frame around the current gear. */
export const ring = svg(
  132,
  152,
  rect(7, 7, 118, 138, 38, 'none', 'stroke="#FFFFFF" stroke-width="9"') +
    rect(3, 3, 126, 146, 42, 'none', `stroke="${COLOURS.honey}" stroke-width="4"`),
);
