// The yoghurt in all its states, and the sauce and drink on it. All are drawn in white, so that the game can tint them.

import { type Art, svg } from '../../art/define.ts';
import { cut, down, glow, line, oval, path, put, rect, scatter } from '../../art/rooms.ts';
import { PITCH, SHEET } from './places.ts';

const lift = { shadow: 'lift' } as const;
const SHADE = '#C9AFA2';

const PUDDLE =
  'M96 26C170-10 262 14 330 8C404 6 444 62 430 128C452 196 426 268 356 286C290 316 226 292 166 304C88 314 18 282 14 210C-12 150 20 58 96 26z';

/** Freshly poured yoghurt, thick and glossy. */
export const puddle: Art = svg(
  446,
  312,
  [
    path(PUDDLE, down('#FFFFFF', '#EFE4DC')),
    cut(
      PUDDLE,
      [
        line('M70 236C150 286 306 282 384 214', 26, SHADE, 'opacity=".16"'),
        line(
          'M118 170C120 96 250 70 300 120C338 162 272 214 218 190C184 172 206 134 238 144',
          13,
          SHADE,
          'opacity=".22"',
        ),
        line('M118 162C120 88 250 62 300 112C338 154 272 206 218 182C184 164 206 126 238 136', 9, '#fff'),
        line('M52 120C60 74 96 48 142 40', 15, '#fff', 'opacity=".95"'),
      ].join(''),
    ),
  ].join(''),
  lift,
);

const SPREAD =
  'M70 30C130 4 180 30 226 14C280-4 350 10 378 50C420 76 404 130 414 166C424 222 380 260 326 256C280 282 236 252 186 270C130 286 60 272 36 226C-4 200 10 150 6 116C0 70 30 40 70 30z';

/** Sauce, drawn on with a spoon: glossy ribbons side by side. */
export const sauce: Art = svg(
  420,
  280,
  cut(
    SPREAD,
    [
      rect(0, 0, 420, 280, 0, down('#FFFFFF', '#E9D6D0')),
      ...Array.from({ length: 8 }, (_, i) => {
        const ribbon = `M-10 ${18 + i * 36}c60-26 90 22 150 0s90-22 150 0 90 22 150 0`;
        return line(ribbon, 11, '#B58D84', 'opacity=".3"') + put(0, -8, line(ribbon, 6, '#fff', 'opacity=".85"'));
      }),
    ].join(''),
  ),
  { cover: true },
);

/** A drink, splashed over the yoghurt. */
export const splash: Art = svg(
  360,
  240,
  [
    path(
      'M110 70C150 40 220 50 256 74C300 88 300 140 262 160C220 190 140 190 104 166C60 150 66 96 110 70z',
      down('#FFFFFFE8', '#F0E6E0D0'),
    ),
    scatter(15, 340, 220, (x, y, i) => oval(x + 10, y + 10, 7 + (i % 4) * 4, 6 + (i % 4) * 4, '#FFFFFFE0')),
    scatter(9, 170, 90, (x, y, i) =>
      oval(x + 96, y + 76, 6 + (i % 3) * 4, 6 + (i % 3) * 4, 'none', 'stroke="#8A6A5E" stroke-width="3" opacity=".3"'),
    ),
    line('M112 92C130 74 160 68 190 70', 8, '#fff'),
  ].join(''),
);

/** The marks of a scraper that was moved to and fro. */
const scraped = (width: number, height: number) =>
  rect(0, 0, width, height, 0, down('#FFFFFF', '#F1E6DF')) +
  Array.from({ length: Math.ceil(height / 44) }, (_, i) =>
    line(
      `M-8 ${24 + i * 44}q${width * 0.25}-22 ${width * 0.5} 0t${width * 0.55} 0`,
      7,
      i % 2 ? '#fff' : SHADE,
      `opacity="${i % 2 ? 0.9 : 0.24}"`,
    ),
  ).join('') +
  scatter(Math.ceil((width * height) / 3000), width, height, (x, y, i) =>
    oval(x, y, 3 + (i % 3), 2.5 + (i % 3), i % 2 ? '#A88074' : '#fff', 'opacity=".5"'),
  );

const box = (width: number, height: number, round: number) =>
  `M${round} 0H${width - round}q${round} 0 ${round} ${round}V${height - round}q0 ${round}-${round} ${round}H${round}q-${round} 0-${round}-${round}V${round}q0-${round} ${round}-${round}z`;

/** The yoghurt, stirred and spread thin, ready to be cut. */
export const sheet: Art = svg(
  SHEET.width,
  SHEET.height,
  cut(box(SHEET.width, SHEET.height, 22), scraped(SHEET.width, SHEET.height)),
  {
    cover: true,
  },
);

const WIDE = PITCH - 6;

export const strip: Art = svg(
  WIDE,
  SHEET.height,
  cut(box(WIDE, SHEET.height, 9), scraped(WIDE, SHEET.height)) +
    rect(3, 6, 6, SHEET.height - 12, 3, '#fff', 'opacity=".8"') +
    rect(WIDE - 6, 6, 5, SHEET.height - 12, 2, SHADE, 'opacity=".35"'),
);

/** The roll on a strip that is being rolled up. */
export const rolling: Art = svg(
  WIDE + 6,
  46,
  [
    rect(0, 0, WIDE + 6, 46, 20, down('#FFFFFF', '#F4E9E3', '#CDB4A8')),
    line(`M10 15H${WIDE - 6}`, 6, '#fff'),
    line(`M8 30H${WIDE - 2}`, 3, SHADE, 'opacity=".5"'),
  ].join(''),
  lift,
);

/** An upright roll, seen from above. */
export const roll: Art = svg(
  64,
  64,
  [
    oval(32, 32, 32, 32, down('#FFFFFF', '#E3CFC5')),
    oval(32, 31, 28, 28, glow('#FFFFFF', '#F9F0EB', '#F0E2DA')),
    line(
      'M33 32C36 28 41 33 37 38C31 44 21 38 22 29C24 17 40 14 47 24C55 38 43 53 29 51C13 48 8 31 16 19',
      4.5,
      '#B08A7C',
      'opacity=".62"',
    ),
    line('M13 20C18 11 26 7 34 7', 4, '#fff'),
  ].join(''),
  lift,
);
