// The car from below, where a mouse sleeps unnoticed.

import { centred } from '../../art/circuits.ts';
import { svg } from '../../art/define.ts';
import {
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  scatter,
  soft,
} from '../../art/paint.ts';
import { PAINT, puddle, splat } from './car.art.ts';
import { BELLY } from './places.ts';

const PLATE = '#93A6C8';
const AXLES = [-206, 206];

const tyre = (x: number, y: number) =>
  rect(x - 70, y - 34, 140, 68, 22, down('#5A5474', '#38324E')) +
  [-48, -24, 0, 24, 48].map((step) => line(`M${x + step - 6} ${y - 28}l12 28-12 28`, 4, '#7A7396')).join('');

const spring = (x: number, y: number) =>
  rect(x - 22, y - 34, 44, 68, 12, '#6E7C98') +
  [-24, -10, 4, 18]
    .map((step) => line(`M${x - 22} ${y + step + 6}L${x + 22} ${y + step - 4}`, 9, COLOURS.coral))
    .join('');

const SHAPE = boxPath(-366, -136, 732, 272, 76);
const UNDER = [SHAPE, ...AXLES.flatMap((x) => [-154, 154].map((y) => boxPath(x - 70, y - 34, 140, 68, 22)))].join('');

export const belly = centred(
  BELLY,
  [
    ...AXLES.flatMap((x) => [-154, 154].map((y) => tyre(x, y))),
    path(SHAPE, soft(PAINT)),
    rect(-344, -118, 688, 236, 58, down(lighter(PLATE, 0.2), darker(PLATE, 0.12))),
    rect(-326, -100, 652, 200, 44, 'none', 'stroke="#fff" stroke-width="4" opacity=".3"'),
    // The bumpers.
    rect(-368, -70, 20, 140, 10, down('#FFFFFF', '#C3CEDC')),
    rect(348, -70, 20, 140, 10, down('#FFFFFF', '#C3CEDC')),
    ...AXLES.map((x) => rect(x - 11, -134, 22, 268, 10, down('#E6ECF4', '#9AA8BE'))),
    ...AXLES.flatMap((x) => [-96, 96].map((y) => spring(x, y))),
    // The drive shaft and the gearbox.
    rect(-200, -14, 410, 28, 14, down('#EFF3F8', '#A9B6C8')),
    oval(206, 0, 44, 42, round('#B9C6DA')) + oval(206, 0, 18, 18, '#7E8CA6'),
    rect(-300, -62, 124, 124, 26, soft('#6E80A6')),
    [-276, -252, -228, -204].map((x) => rect(x, -46, 12, 92, 6, '#8FA2C6')).join(''),
    // The exhaust.
    line('M-180 62H-90C-60 62-60 84-30 84H130C160 84 160 62 190 62H262', 22, '#8C9AB2'),
    line('M-180 58H-90C-60 58-60 80-30 80H130C160 80 160 58 190 58H262', 7, '#E9EFF7'),
    rect(-10, 62, 130, 46, 22, down('#F3F6FA', '#9AA8BE')),
    rect(256, 46, 92, 32, 14, down('#F3F6FA', '#8E9CB4')),
    rect(-70, -94, 170, 62, 20, soft(COLOURS.mint)),
    gleam(-54, -86, 130, 8, 0.6),
    [
      [-320, -92],
      [320, -92],
      [-320, 92],
      [320, 92],
      [-110, 0],
      [120, 0],
    ]
      .map(([x, y]) => oval(x!, y!, 9, 9, round('#E6ECF4')) + line(`M${x! - 5} ${y}h10`, 3, '#7E8CA6'))
      .join(''),
  ].join(''),
  { density: 0.75 },
);

/** A strap that hangs from the roof of the car wash and lifts the car. */
export const strap = svg(
  40,
  340,
  rect(0, 0, 40, 340, 4, down('#FFB347', '#FFD98A')) + line('M8 0V340M32 0V340', 3, '#B9692A', 'opacity=".5"'),
  { density: 0.6 },
);

const onBelly = (things: string, density = 0.42) =>
  centred(BELLY, cut(UNDER, things), { cover: true, density, shadow: undefined });

export const clods = onBelly(
  [
    splat(-280, -30, 92, 76, 2),
    splat(-110, 80, 104, 54, 4),
    splat(30, -50, 112, 64, 1),
    splat(190, 60, 110, 64, 6),
    splat(290, -60, 76, 60, 3),
    splat(-206, -150, 80, 36, 5),
    splat(206, -152, 78, 34, 8),
    splat(-206, 152, 78, 34, 7),
    splat(206, 152, 80, 36, 9),
    [-150, 60, 250]
      .map((x, i) => put(x, -110 + i * 90, line('M0 0q10-30 4-50M0 0q-14-24-24-34M0 0q20-16 30-20', 7, '#6FA05A')))
      .join(''),
  ].join(''),
);

/** Oil and rust. */
export const oil = onBelly(
  `<g opacity=".82">${[
    rect(-380, -210, 760, 420, 0, down('#8A5F46', '#5E4338')),
    scatter(34, 740, 400, (x, y, i) =>
      path(
        puddle(x - 370, y - 200, 30 + (i % 4) * 10, 18 + (i % 3) * 8, i),
        i % 2 ? '#C77B45' : '#3F3036',
        'opacity=".5"',
      ),
    ),
  ].join('')}</g>`,
  0.34,
);

/** The mouse in its hammock. It wakes up when the underside of the car is clean. */
export const mouse = (isAwake: boolean) =>
  svg(
    150,
    96,
    [
      line('M4 8Q75 70 146 8', 7, '#F3D9B0'),
      path('M10 14Q75 74 140 14Q132 84 75 90T10 14z', soft(COLOURS.sky)),
      oval(48, 26, 15, 15, '#A39AAE') +
        oval(48, 26, 9, 9, '#F3B9C4') +
        oval(102, 26, 15, 15, '#A39AAE') +
        oval(102, 26, 9, 9, '#F3B9C4'),
      oval(75, 42, 32, 26, round('#C3BACD')),
      isAwake
        ? oval(64, 38, 6, 7, '#3F3046') +
          oval(86, 38, 6, 7, '#3F3046') +
          oval(62, 36, 2, 2, '#fff') +
          oval(84, 36, 2, 2, '#fff') +
          oval(75, 56, 5, 6, '#8C3F55')
        : line('M57 40q7 6 13 0M80 40q7 6 13 0', 4, '#3F3046'),
      oval(75, 48, 5, 4, '#FF8FA4'),
      path('M20 44Q75 84 130 44Q118 84 75 88T20 44z', soft(lighter(COLOURS.sky, 0.2))),
    ].join(''),
    { shadow: 'lift' },
  );
