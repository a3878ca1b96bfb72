// A cow's hoof from below, hanging down from a loft: the leg at the top, two claws side by side. The hoof and the
// layers that cover it are drawn around a point between the claws. The layers of mud and old horn lie on top of each
// other, and each hides the next one.

import { svg } from '../../art/define.ts';
import { daisy, snail, stone, straw } from '../../art/finds.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  glow,
  inside,
  line,
  oval,
  path,
  put,
  round,
  scatter,
  soft,
} from '../../art/paint.ts';
import { dirt } from '../../art/rooms.ts';
import { SIZE } from './places.ts';

/** Mirrors an outline to the right side. The outline must consist of pairs of numbers. */
const mirror = (d: string) => d.replace(/(-?\d+) ?(-?\d+)/g, (_, x, y) => `${-x} ${y} `);
const both = (d: string) => d + mirror(d);

const CLAWS = both(
  'M-12-62C-40-102-118-106-152-68C-198-16-196 66-160 122C-132 168-84 198-44 191C-20 186-13 168-12 148C-9 80-12 10-12-62z',
);
const SOLES = both(
  'M-32-40C-50-74-108-76-132-48C-168-8-166 62-138 106C-114 142-80 168-54 163C-38 159-32 146-31 130C-28 76-32 20-32-40z',
);

const large = (body: string) => put(0, 0, body, 0, SIZE);
const picture = (body: string, width: number, height: number, x = 0, y = 0) =>
  svg(width, height, put(width / 2 - x, height / 2 + y, large(body)));
/** A layer that covers the whole hoof. All of these layers have the same size and position. */
const covering = (body: string, density = 0.75) => ({ ...picture(body, 470, 446, 0, -30), cover: true, density });

const FUR = '#FFF9F0';
const SPOT = '#7A6058';

/** Tufts of fur that grow out of the leg. */
const tufts = Array.from({ length: 12 }, (_, i) => {
  const x = -115 + i * 21;
  const root = -92 - Math.sqrt(1 - (x / 132) ** 2) * 26;
  const tip = -46 + ((i * 3) % 4) * 7;
  return path(
    `M${x - 19} ${root + 16}C${x - 16} ${root - 4} ${x + 16} ${root - 4} ${x + 19} ${root + 16}C${x + 14} ${tip - 30} ${x + 8} ${tip - 14} ${x + (i % 2) * 4} ${tip}C${x - 8} ${tip - 14} ${x - 14} ${tip - 30} ${x - 19} ${root + 16}z`,
    down('#F5E8DB', '#FFFBF5', i % 3 === 1 ? '#EBDCCC' : '#FFFBF5'),
  );
}).join('');

/** The healthy hoof, with the leg above it. */
export const hoof = {
  ...picture(
    [
      path(
        'M-80-500C-82-300-74-240-92-190C-116-150-134-116-126-84H126C134-116 116-150 92-190C74-240 82-300 80-500z',
        down(FUR, '#F3E4D6'),
      ),
      path('M80-420C20-400-10-330 12-290C36-256 66-262 78-270C80-320 80-370 80-420z', soft(SPOT)),
      path('M-120-120C-96-132-70-120-70-100C-74-84-104-80-128-88z', soft(SPOT)),
      // The two small claws above the large ones, as every cow has them.
      ...[-1, 1].map((side) =>
        put(
          side * 66,
          -128,
          path('M-15-12C-10-22 10-22 15-12C17 8 8 22 0 22S-17 8-15-12z', soft('#6E574D')),
          side * 10,
        ),
      ),
      ...[-78, 78].map((x) => oval(x, -66, 64, 44, soft('#D9B49C'))),
      path(CLAWS, soft('#9A7D6C')),
      line('M-160-40C-172 0-168 50-150 92M30-70C60-92 100-90 122-76', 9, '#fff', 'opacity=".35"'),
      path(SOLES, down('#FBEEDA', '#E6CFB0')),
      line('M-116-20C-126 20-118 70-98 104M118-20C128 20 120 70 100 104', 7, '#CDB08E', 'opacity=".45"'),
      line('M-60-36C-46-36-44-20-46 0M60-36C46-36 44-20 46 0', 7, '#CDB08E', 'opacity=".4"'),
      tufts,
    ].join(''),
    400,
    680,
    0,
    118,
  ),
  density: 1.1,
};

/** The sore spot around the nail. */
export const sore = {
  ...picture(
    oval(0, 0, 64, 70, glow('#FF5F5AEE', '#FF7A6ECC', '#FF8A7A88', '#FF8A7A00')) +
      line('M-46-44l-12-12M48-44l12-12M-52 36l-14 8M52 38l14 8', 6, '#FF7A6E', 'opacity=".8"') +
      oval(4, 4, 9, 10, '#A8403C'),
    170,
    180,
  ),
  cover: true,
};

/** A germ with a face. */
const germ = (x: number, y: number, size: number, colour: string, isCross = false) => {
  const arms = Array.from({ length: 9 }, (_, i) =>
    put(0, 0, line('M0-20V-29', 7, darker(colour, 0.12)) + oval(0, -30, 5, 5, darker(colour, 0.12)), i * 40),
  );
  const eye = (side: number) =>
    oval(side * 8, -3, 6, 7, '#fff') +
    oval(side * 8 + 1, -2, 3, 4, '#4A2A35') +
    (isCross ? line(`M${side * 15}-14L${side * 3}-9`, 3.5, '#4A2A35') : '');
  return put(
    x,
    y,
    arms.join('') +
      oval(0, 0, 23, 22, round(colour)) +
      eye(-1) +
      eye(1) +
      line(isCross ? 'M-6 13q6-6 12 0' : 'M-6 9q6 7 12 0', 3.5, '#4A2A35'),
    0,
    size,
  );
};

export const germs = covering(
  cut(
    SOLES,
    path(SOLES, down('#A9CF7A', '#7FAE62'), 'opacity=".6"') +
      scatter(40, 330, 260, (x, y, i) =>
        oval(x - 165, y - 80, 5 + (i % 4) * 4, 4 + (i % 3) * 4, i % 2 ? '#6E9A55' : '#C9E29A', 'opacity=".5"'),
      ),
  ) +
    germ(-104, 82, 0.95, '#9B7BD0') +
    germ(-96, -34, 0.8, '#5FB0A0', true) +
    germ(86, -24, 1.05, '#E88AA0') +
    germ(112, 62, 0.78, '#9B7BD0', true) +
    germ(62, 112, 0.95, '#7FB84E'),
);

/** The old sole, scaly like a pine cone. */
export const oldSole = covering(
  cut(
    SOLES,
    path(SOLES, down('#CFA874', '#A87F52')) +
      Array.from({ length: 13 }, (_, row) =>
        Array.from({ length: 12 }, (_, i) => {
          const [x, y] = [-168 + i * 31 + (row % 2) * 15, -74 + row * 20];
          return path(
            `M${x - 17} ${y - 8}C${x - 16} ${y + 14} ${x + 16} ${y + 14} ${x + 17} ${y - 8}z`,
            soft(['#D9B580', '#C79D68', '#E0C090'][(i + row) % 3]!),
            'stroke="#8A6440" stroke-width="2.500" stroke-opacity=".45"',
          );
        }).join(''),
      ).join(''),
  ) + path(SOLES, 'none', 'stroke="#8A6440" stroke-width="5" opacity=".5"'),
);

const chips = (d: string) =>
  [
    [-182, -30],
    [-186, 52],
    [-150, 140],
    [-84, 196],
    [184, -20],
    [188, 60],
    [146, 144],
    [80, 198],
    [-120, -92],
    [116, -94],
  ]
    .map(([x, y], i) => put(x!, y!, path(d, soft(i % 2 ? '#8B6E58' : '#A3866C')), i * 47))
    .join('');

/** The horn before filing: too long, cracked and chipped. */
export const roughHorn = covering(
  [
    path(CLAWS, '#8B6E58', 'stroke="#8B6E58" stroke-width="34" stroke-linejoin="round"'),
    chips('M-22 10L-16-14L4-20L22-6L18 14L-4 20z'),
    path(CLAWS, down('#B3977C', '#8F735B'), 'stroke="#9C8068" stroke-width="16" stroke-linejoin="round"'),
    line(
      'M-150-30l30 10 8 22 26 6M-166 60l34-4 14 18M-110 150l10-28 20-6M-60-60l-8 30 14 16M150-30l-28 12-10 24M168 64l-36-8-12 16-20 2M100 156l-6-30-20-10M58-64l12 34-12 14',
      7,
      '#5E4636',
      'opacity=".65"',
    ),
    line(
      'M-140-10C-146 30-140 70-124 100M64-40C90-48 116-40 130-24M-70 40q20 10 36 0M50 90q24 12 44 0',
      8,
      '#D3BBA0',
      'opacity=".6"',
    ),
    ...[
      [-120, 110, 24],
      [130, 10, 20],
      [44, 146, 18],
      [-60, -30, 16],
    ].map(([x, y, r]) => oval(x!, y!, r!, r! * 0.7, '#8FAE6A', 'opacity=".55"')),
  ].join(''),
);

/** Mud with half a meadow in it, and a snail. */
export const mud = covering(
  [
    inside(dirt('mud', 388, 330), 0, 50),
    stone(-112, -10, 24),
    stone(84, 118, 28),
    stone(132, 10, 17),
    stone(-30, 142, 16),
    straw(-60, 70, 24),
    straw(60, -40, -32),
    straw(-130, 120, 70),
    straw(20, 190, 6),
    put(-4, 20, line('M0 30C-4 10 4-4 0-20M0 10C-14 0-20-4-30-4M0 4C14-6 20-8 28-8', 7, COLOURS.leaf)),
    daisy(112, 66),
    daisy(-78, -66),
    snail(-20, 96),
  ].join(''),
);

/** A bandage with a bow. */
export const bandage = svg(
  470,
  220,
  put(
    235,
    110,
    [
      path(
        'M-216-56C-120-86 120-86 216-56C224-20 224 30 214 64C110 92-110 92-214 64C-224 30-224-20-216-56z',
        down('#FFFFFF', '#E9E2EA'),
      ),
      line('M-218-24C-110 4 110 4 218-24M-218 16C-110 44 110 44 218 16', 4, '#D3C8D6', 'opacity=".8"'),
      ...[-150, -90, 96, 156].map((x, i) =>
        put(
          x,
          i % 2 ? 30 : -34,
          path('M0 12C-14 3-17-10-7-12C-3-13 0-10 0-8C0-10 3-13 7-12C17-10 14 3 0 12z', '#FF8FA6'),
        ),
      ),
      path('M0 0C-30-60-96-60-96-20C-96 30-40 40 0 0z', soft(COLOURS.coral)),
      path('M0 0C30-60 96-60 96-20C96 30 40 40 0 0z', soft(COLOURS.coral)),
      path('M-8 8L-54 84L-30 76L-20 96L8 14zM8 8L54 84L30 76L20 96L-8 14z', soft(darker(COLOURS.coral, 0.12))),
      line('M-24-14C-44-30-64-32-76-22M24-14C44-30 64-32 76-22', 6, '#fff', 'opacity=".5"'),
      oval(0, 2, 20, 19, round(COLOURS.coral)),
    ].join(''),
  ),
  { shadow: 'lift' },
);
