// Small pictures that effects consist of. White ones can be tinted.

import { art, svg } from '../art/define.ts';
import { ball, down, fivePoints, glow, heart, line, oval, path, paw, put, rect } from '../art/paint.ts';

const PALE = down('#FFFFFF', '#E9DDD8');

/** A soap bubble: mostly its rim and highlights. */
const bubble = (radius: number) =>
  put(
    radius + 1,
    radius + 1,
    `${oval(0, 0, radius, radius, glow('#FFFFFF22', '#E6F6FF33', '#BFE6FFCC', '#FFFFFFEE'))}${path(`M${-radius * 0.62} ${-radius * 0.1}a${radius * 0.64} ${radius * 0.64} 0 0 1 ${radius * 0.42}${-radius * 0.5}c${radius * 0.1} ${radius * 0.1}${-radius * 0.2} ${radius * 0.5}${-radius * 0.42} ${radius * 0.5}z`, '#fff')}${oval(radius * 0.44, radius * 0.46, radius * 0.13, radius * 0.13, '#fff', 'opacity=".85"')}`,
  );

const FOAM = ball('#FFFFFF', '#F4FBFF', '#C9E8F8');

/** A heap of foam. Its bubbles are listed from back to front. */
const heap = (width: number, height: number, ...bubbles: [x: number, y: number, radius: number][]) =>
  svg(
    width,
    height,
    bubbles
      .map(
        ([x, y, r]) =>
          `${oval(x, y, r, r, FOAM)}${put(x - r * 0.36, y - r * 0.44, oval(0, 0, r * 0.22, r * 0.12, '#fff'), 35)}`,
      )
      .join(''),
  );

/** A ring with a badge that explains its meaning. */
const mark = (colour: string, sign: string) =>
  svg(
    140,
    140,
    oval(70, 70, 58, 58, 'none', 'stroke="#fff" stroke-width="13"') +
      oval(70, 70, 58, 58, 'none', `stroke="${colour}" stroke-width="7"`) +
      put(112, 28, oval(0, 0, 23, 23, '#fff') + oval(0, 0, 19, 19, colour) + line(sign, 6, '#fff')),
  );

export const effectPictures = art({
  sparkle: svg(
    40,
    40,
    path(
      'M20 0c1.500 13 7 18.500 20 20-13 1.500-18.500 7-20 20-1.500-13-7-18.500-20-20C13 18.500 18.500 13 20 0z',
      '#fff',
    ),
  ),
  /** A ring around an item that was put in its place. */
  ring: svg(
    120,
    120,
    oval(60, 60, 50, 50, 'none', 'stroke="#FFE27A" stroke-width="9"') +
      oval(60, 60, 50, 50, 'none', 'stroke="#fff" stroke-width="4"'),
  ),
  /** A ring around a spot that still has to be wiped or painted. Visible on light, dark and green ground. */
  rest: svg(
    120,
    120,
    oval(60, 60, 50, 50, 'none', 'stroke="#fff" stroke-width="17"') +
      oval(60, 60, 50, 50, 'none', 'stroke="#35B37E" stroke-width="7"'),
  ),
  /** A ring around the item with which the player has lost the level. */
  wrong: mark('#FF5A4F', 'M-9-9L9 9M9-9L-9 9'),
  /** A ring around the item that would have been right. */
  right: mark('#35B37E', 'M-10 1L-3 8L10-7'),
  /** The disc under the item that the player should take next. */
  disc: svg(
    120,
    120,
    oval(60, 60, 55, 55, '#fff', 'opacity=".55"') +
      oval(60, 60, 51, 51, 'none', 'stroke="#fff" stroke-width="17"') +
      oval(60, 60, 51, 51, 'none', 'stroke="#35B37E" stroke-width="7"'),
  ),
  dot: svg(24, 24, oval(12, 12, 12, 12, '#fff')),
  star: svg(44, 44, put(22, 23, fivePoints(PALE))),
  'heart-bit': svg(42, 40, put(21, 20, heart(PALE))),
  paw: svg(44, 42, put(22, 21, paw('#fff'), 0, 0.72)),
  ribbon: svg(28, 18, rect(0, 0, 28, 18, 5, PALE)),
  /** A paper streamer. */
  streamer: svg(44, 22, line('M5 16C11-2 15-2 21 11s11 12 18-6', 7, '#fff')),
  puff: svg(64, 64, oval(32, 32, 32, 32, glow('#FFFFFF', '#FFFFFFB0', '#FFFFFF00'))),
  smoke: svg(
    84,
    70,
    [
      [30, 40, 28],
      [54, 42, 26],
      [44, 26, 24],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r!, glow('#FFFFFFE6', '#FFFFFFB8', '#FFFFFF00')))
      .join(''),
  ),
  drop: svg(
    26,
    30,
    `${path('M13 0c8 11 12 15 12 19a12 11 0 0 1-24 0c0-4 4-8 12-19z', down('#D6F2FF', '#83CBF0'))}${oval(8, 19, 3, 4.5, '#fff', 'opacity=".9"')}`,
  ),
  /** A flying drop with its tail. */
  streak: svg(64, 14, path('M0 7C30 5 46 0 56 0c12 0 12 14 0 14C46 14 30 9 0 7z', '#fff')),
  bubble: svg(46, 46, bubble(22)),

  'foam/1': heap(92, 92, [46, 46, 45]),
  'foam/2': heap(160, 120, [52, 42, 30], [96, 40, 34], [48, 78, 40], [122, 80, 36], [86, 86, 34]),
  'foam/3': heap(160, 116, [78, 44, 42], [36, 76, 34], [124, 76, 36], [80, 84, 30]),
  'foam/4': heap(62, 62, [31, 31, 30]),
  'foam/5': heap(160, 110, [60, 52, 48], [112, 66, 42], [78, 86, 22]),
  'foam/6': heap(40, 40, [20, 20, 19]),
});
