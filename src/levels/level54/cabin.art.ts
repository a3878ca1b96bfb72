// The inside of the car, seen from the side without its doors: two seats, the windows behind them, and a dirty floor.

import { centred } from '../../art/circuits.ts';
import { svg } from '../../art/define.ts';
import { lather } from '../../art/lather.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  scatter,
  shadowed,
  soft,
} from '../../art/paint.ts';
import { PAINT, puddle } from './car.art.ts';
import { CABIN, PAWS, SEAT, SOILED, STAINS } from './places.ts';

const DOOR =
  'M-386 222V-30L-276-206Q-264-228-236-228H296Q326-228 338-202L392-70V222Q392 238 376 238H-370Q-386 238-386 222z';
const FAR = ['M-270-36V-84L-208-180H-90V-36z', 'M-58-36V-180H284L330-84V-36z'];

/** The body of the car, with an opening in place of the doors. */
export const frame = centred(
  CABIN,
  [
    path(
      `M-440 60C-440-60-400-120-330-230-300-276-270-280-230-280H300C350-280 376-262 396-220L440-90V200C440 250 410 276 370 276H-370C-420 276-440 240-440 190z${DOOR}`,
      down('#FFFBF0', lighter(PAINT, 0.3), PAINT, darker(PAINT, 0.16)),
      'fill-rule="evenodd"',
    ),
    path(DOOR, 'none', `stroke="${darker(PAINT, 0.34)}" stroke-width="12" stroke-linejoin="round"`),
    path(DOOR, 'none', 'stroke="#FFF3D0" stroke-width="4" stroke-linejoin="round"'),
    line('M-210-258H260', 9, '#fff', 'opacity=".9"'),
    line('M-418 40C-414-30-396-80-372-122', 9, '#fff', 'opacity=".7"'),
    [-60, 20].map((y) => rect(392, y, 30, 16, 6, darker(PAINT, 0.4))).join(''),
  ].join(''),
  { density: 0.6 },
);

const CREAM = '#F7E2C9';

export const inner = centred(
  CABIN,
  cut(
    DOOR,
    [
      path(
        `M-440-280H440V280H-440z${FAR.join('')}`,
        down('#FFF6E6', CREAM, darker(CREAM, 0.12)),
        'fill-rule="evenodd"',
      ),
      FAR.map((one) => path(one, 'none', 'stroke="#C79F7C" stroke-width="10" stroke-linejoin="round"')).join(''),
      rect(-270, -30, 600, 14, 6, '#D9B08A'),
      shadowed(rect(14, 72, 140, 18, 9, soft('#D9B08A'))),
      rect(-200, 16, 190, 92, 26, darker(CREAM, 0.07)),
      rect(176, 16, 150, 92, 26, darker(CREAM, 0.07)),
      // The floor with its mat.
      rect(-440, 138, 880, 140, 0, down('#8E6FB8', '#6A4F98')),
      rect(-440, 138, 880, 12, 0, '#4B3576', 'opacity=".4"'),
      rect(-250, 168, 590, 44, 18, '#A98BD0', 'opacity=".7"'),
      // The dashboard.
      path('M-440-70C-360-70-318-50-312-14L-300 130C-298 170-330 180-440 180z', soft('#8C6BB4')),
      gleam(-396, -56, 66, 9, 0.5),
      oval(-344, 4, 22, 22, '#FFF8EC') + line('M-344 4l10-12', 5, COLOURS.coral),
      line('M-306 34L-268 18', 16, '#5B4588'),
    ].join(''),
  ),
  { density: 0.6, shadow: undefined },
);

/** The steering wheel. Touching it makes the car honk. */
export const wheel = svg(
  70,
  150,
  put(
    35,
    75,
    oval(0, 0, 15, 64, 'none', 'stroke="#3F3168" stroke-width="16"') +
      line('M-12-30Q-16 0-12 30', 4, '#8C7CC0') +
      oval(-2, 0, 12, 20, round(COLOURS.coral)),
    16,
  ),
);

const FABRIC = COLOURS.coral;

export const seat = centred(
  SEAT,
  [
    rect(-84, 92, 176, 56, 16, down('#6F5A9C', '#4B3A78')),
    line('M-60 120H70', 6, '#9A86C8'),
    rect(56, -104, 14, 30, 5, '#B9C6D8'),
    rect(22, -148, 74, 58, 26, soft(lighter(FABRIC, 0.12))),
    path('M12-62Q14-92 46-92H78Q108-92 110-60L104 78Q102 100 80 100H30Q8 100 10 76z', soft(FABRIC)),
    line('M34-66Q26 0 34 56M84-66Q88 0 80 56', 5, '#FFF1DC', 'opacity=".8"'),
    rect(-112, 36, 206, 68, 32, down(lighter(FABRIC, 0.34), FABRIC)),
    line('M-86 88H66', 5, darker(FABRIC, 0.25), 'opacity=".5"'),
    gleam(-88, 43, 130, 9, 0.55),
    gleam(34, -141, 42, 8, 0.6),
    put(58, 4, paw('#FFF1DC'), 0, 0.7),
  ].join(''),
  { density: 0.85 },
);

/** The piggy bank in the shape of a cat. */
export const bank = svg(
  112,
  106,
  [
    path('M14 44L18 6q2-6 8-2l24 18zM98 44L94 6q-2-6-8-2L62 22z', soft(COLOURS.rose)),
    oval(56, 62, 52, 44, round(COLOURS.rose)),
    rect(36, 24, 40, 8, 4, '#8C3F55'),
    oval(38, 60, 6, 8, '#6B2F42') +
      oval(74, 60, 6, 8, '#6B2F42') +
      oval(36, 57, 2, 2.5, '#fff') +
      oval(72, 57, 2, 2.5, '#fff'),
    line('M48 74q4 6 8 0q4 6 8 0', 4, '#8C3F55'),
    oval(24, 74, 9, 5, '#FF7F94', 'opacity=".6"') + oval(88, 74, 9, 5, '#FF7F94', 'opacity=".6"'),
  ].join(''),
  { shadow: 'lift' },
);

// ---- dirt

const { width: W, height: H } = SOILED;

/** A dried stain of juice or chocolate. */
const crust = ([x, y, w, h, seed, colour]: (typeof STAINS)[number]) =>
  path(
    puddle(x, y, w, h, seed),
    down(lighter(colour, 0.34), lighter(colour, 0.16)),
    `stroke="${darker(colour, 0.14)}" stroke-width="5"`,
  ) +
  line(
    `M${x - w * 0.62} ${y - h * 0.1}l${w * 0.34} ${h * 0.2} ${w * 0.3}${-h * 0.3} ${w * 0.5} ${h * 0.24}M${x - w * 0.28} ${y + h * 0.1}l${w * 0.1} ${h * 0.5}M${x + w * 0.02} ${y - h * 0.2}l${-w * 0.06}${-h * 0.46}M${x + w * 0.3} ${y - h * 0.08}l${w * 0.08} ${h * 0.5}`,
    3.5,
    darker(colour, 0.3),
  ) +
  [
    [w + 14, 8, 7],
    [w + 2, -h * 0.6, 4],
    [-w - 8, h * 0.5, 5],
  ]
    .map(([right, low, r]) => oval(x + right!, y + low!, r!, r! * 0.8, darker(colour, 0.1)))
    .join('');

export const stains = svg(
  W,
  H,
  put(
    W / 2,
    H / 2,
    STAINS.map(crust).join('') + PAWS.map(([x, y], i) => put(x, y, paw('#6B4630'), i * 24 - 20, 0.7)).join(''),
  ),
  { cover: true, density: 0.55 },
);

/** How far the foam reaches over the edges of each stain. */
const SWELLS = 24;
const CLOUDS = [...STAINS, ...PAWS.map(([x, y]) => [x, y, 16, 16] as const)].map(
  ([x, y, w, h]) => [x, y, w + SWELLS, h + SWELLS] as const,
);
export const suds = lather(W + 60, H, {
  outline: CLOUDS.map(([x, y, w, h]) => `M${x - w} ${y}a${w} ${h} 0 0 1 ${2 * w} 0a${w} ${h} 0 0 1 ${-2 * w} 0z`).join(
    '',
  ),
  isOn: (x, y) => CLOUDS.some(([left, top, w, h]) => ((x - left) / w) ** 2 + ((y - top) / h) ** 2 < 1),
  size: 0.8,
});

/** Crumbs on the floor. */
export const crumbs = svg(
  W,
  110,
  [
    `<g opacity=".85">${path('M10 60Q40 10 160 24T400 16T640 26T750 58Q740 104 560 98T200 102T10 60z', down('#D8C4A8', '#A88F76'))}</g>`,
    scatter(70, 690, 70, (x, y, i) =>
      i % 4
        ? oval(x + 34, y + 20, 5 + (i % 3) * 2, 4 + (i % 2) * 2, i % 2 ? '#F0C27C' : '#8C6A4C')
        : put(x + 34, y + 20, line('M-12 3q6-13 12-4t12-4M-8 8q8 5 17-3', 3, '#6F5A4C'), i * 40),
    ),
  ].join(''),
  { cover: true, density: 0.6 },
);
