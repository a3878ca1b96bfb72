// The balcony after the rain: the tap with its hose, a basket with laundry and a cat, and a basin for the parts of the
// washing machine.

import { curledBody, curledHead, fish } from '../../art/animals.ts';
import { svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  fromAbove,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  scatter,
  shadowed,
  soft,
  thing,
} from '../../art/rooms.ts';
import { TAP } from './places.ts';

const HOSE = '#6CC48A';

/** The hose. It leads from the tap, under the machine, to the hook for the water gun. */
const hose = at(
  0,
  0,
  shadowed(
    ['M-548-20C-548 60-470 40-420 10S-300 0-200 10', 'M200-170C280-250 330-214 366-214S470-240 492-200 484-150 476-140']
      .map((way) => line(way, 20, darker(HOSE, 0.2)) + put(-2, -3, line(way, 6, lighter(HOSE, 0.5), 'opacity=".8"')))
      .join('') +
      oval(476, -140, 30, 30, round('#E0A35C')) +
      oval(476, -140, 13, 13, '#8A5A2E') +
      gleam(460, -162, 22, 5, 0.6),
    'lift',
  ),
);

const pipe = at(
  TAP.x,
  TAP.y,
  shadowed(
    [
      rect(-15, -460, 30, 520, 8, '#C58A4A'),
      rect(-9, -460, 8, 520, 4, '#FFE2B0', 'opacity=".8"'),
      [-130, 34].map((y) => rect(-22, y, 44, 26, 8, '#E0A35C') + gleam(-16, y + 4, 30, 5, 0.6)).join(''),
      oval(0, 0, 34, 34, round('#E0A35C')),
    ].join(''),
    'lift',
  ),
);

export const balcony = fromAbove(
  'tiles',
  { light: 'noon', colour: '#9CCBE6' },
  // A drain, and leaves on the wet floor.
  at(
    -250,
    -322,
    oval(0, 0, 40, 40, '#7C9CB0') + [-20, -7, 6, 19].map((y) => rect(-28, y, 56, 6, 3, '#4F6B7D')).join(''),
  ),
  thing('herb', -330, 312, 60, 30, 'lift'),
  thing('fallen-leaf', 300, 300, 62, -20, 'lift'),
  hose,
  pipe,
);

/** The lever of the tap. The tap is closed if the lever lies across the pipe, and open if it lies along the pipe. */
export const lever = svg(
  132,
  60,
  [
    rect(2, 12, 128, 36, 18, darker(COLOURS.coral, 0.35)),
    rect(2, 8, 128, 36, 18, soft(COLOURS.coral)),
    gleam(18, 13, 88, 6, 0.6),
    oval(66, 27, 22, 22, round('#F4F7FA')),
    line('M56 27h20M66 17v20', 5, '#8795A5'),
  ].join(''),
  { shadow: 'lift' },
);

export const basket = svg(
  272,
  272,
  put(
    136,
    136,
    [
      oval(0, 0, 134, 130, soft('#D99A5A')),
      Array.from({ length: 30 }, (_, i) =>
        put(0, 0, rect(-9, -133, 18, 26, 8, i % 2 ? '#F2C48C' : '#C98546'), i * 12),
      ).join(''),
      oval(0, 0, 108, 104, down('#8A4F2A', '#B0733F')),
      // Clean laundry.
      path('M-98-10C-90-70-30-100 20-90 70-84 100-40 98 6 60-20 10-30-98-10z', soft(COLOURS.rose)),
      path('M-98 0C-40-20 60-40 100 10 92 70 40 102-10 100-60 98-96 60-98 0z', soft(COLOURS.sky)),
      path('M-60 60C-20 30 50 40 86 54 60 96 0 110-40 92z', soft('#FFF6E6')),
      line('M-70 20q40-16 90 2M-30 80q40-14 80-4', 4, '#fff', 'opacity=".6"'),
    ].join(''),
  ),
  { shadow: 'rest', density: 0.8 },
);

const cat = (mood: 'sad' | 'happy') =>
  svg(260, 250, put(130, 125, put(0, 0, curledBody() + curledHead(mood), 0, 0.86)), { shadow: 'lift', density: 1 });
export const cats = { 猫愁: cat('sad'), 猫笑: cat('happy') };

/** The cat's toy fish: dirty at the start, and clean after the win. */
const toy = (colour: string, more: string) =>
  svg(150, 100, put(66, 50, put(0, 0, fish({ colour, mood: 'happy' }) + more, 0, 0.46)), { shadow: 'lift' });
export const fishes = {
  臭鱼: toy(
    '#9A8A5E',
    scatter(12, 190, 110, (x, y, i) =>
      oval(x - 95, y - 55, 9 + (i % 3) * 5, 7 + (i % 3) * 4, i % 2 ? '#5E5432' : '#7A6A3C', 'opacity=".7"'),
    ) + line('M-60-70q-10-16 0-30t0-30M10-84q-10-16 0-30t0-26', 8, '#8FA05A', 'opacity=".9"'),
  ),
  香鱼: toy(COLOURS.coral, ''),
};

/** The basin in which the parts are cleaned. */
export const basin = svg(
  700,
  500,
  [
    rect(0, 0, 700, 500, 96, soft(COLOURS.mint)),
    gleam(90, 8, 500, 9, 0.7),
    rect(26, 24, 648, 448, 76, darker(COLOURS.mint, 0.3)),
    rect(26, 34, 648, 440, 76, down('#C9EEFA', '#9FDDF5')),
    [
      [90, 110, 100],
      [470, 90, 120],
      [130, 390, 130],
      [440, 410, 110],
    ]
      .map(([x, y, long]) =>
        line(`M${x} ${y}q${long! / 4}-14 ${long! / 2} 0t${long! / 2} 0`, 7, '#fff', 'opacity=".7"'),
      )
      .join(''),
    scatter(14, 600, 400, (x, y, i) => oval(x + 50, y + 50, 8 + (i % 3) * 5, 8 + (i % 3) * 5, '#fff', 'opacity=".4"')),
  ].join(''),
  { shadow: 'rest', density: 0.5 },
);

/** The foam for the lids and the square plate. Brushing makes its bubbles smaller. */
const bubbles = (light: string, deep: string, ground: string, small: number) =>
  svg(
    600,
    360,
    rect(16, 16, 568, 328, 80, ground) +
      scatter(104, 530, 290, (x, y, i) => {
        const r = (24 + ((i * 7) % 5) * 5) * small;
        return oval(x + 35, y + 35, r, r, glow('#FFFFFF', light, deep));
      }),
    { cover: true, density: 0.45 },
  );
export const foams = {
  泡沫: bubbles('#F6FCFF', '#CFEAF8', '#EAF7FD', 1),
  细沫: bubbles('#FFF6FB', '#F6C9DC', '#FFE6F0', 0.7),
};
