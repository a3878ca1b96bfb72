// Thirty stickers for nails: six patterns in five colours.

import { type Art, svg } from '../../art/define.ts';
import { cut, darker, fivePoints, heart, lighter, line, oval, path, paw, put, rect, soft } from '../../art/paint.ts';
import { NAIL } from './places.ts';

export function nailPath({ width: w, height: h }: { width: number; height: number }) {
  const [x, y] = [w / 2, h / 2];
  return `M0 ${y - h * 0.2}C0 ${y - h * 0.62} ${w} ${y - h * 0.62} ${w} ${y - h * 0.2}V${y + h * 0.24}C${w} ${y + h * 0.58} 0 ${y + h * 0.58} 0 ${y + h * 0.24}zM${x} ${y}z`;
}

const COLOURS = ['#FF8FA8', '#FFC257', '#62CFAE', '#6FB6EA', '#B58BF0'];

type Pattern = (ink: string, second: string) => string;

const PATTERNS: Pattern[] = [
  (ink) => put(26, 29, heart(ink), 0, 0.72),
  (ink) => put(26, 29, paw(ink), 0, 0.62),
  (ink, second) => [8, 24, 40].map((y, i) => rect(-4, y, 60, 8, 0, i % 2 ? second : ink)).join(''),
  (ink, second) =>
    [
      [13, 16],
      [37, 12],
      [26, 29],
      [11, 41],
      [41, 43],
    ]
      .map(([x, y], i) => oval(x!, y!, 5.5, 5.5, i % 2 ? second : ink))
      .join(''),
  (ink) => path('M-2-2H54V14C40 26 12 26-2 14z', ink),
  (ink, second) => put(26, 30, fivePoints(ink), 8, 0.8) + oval(42, 12, 3, 3, second) + oval(10, 46, 3, 3, second),
];

const sticker = (i: number): Art => {
  const [row, column] = [Math.floor(i / 5), i % 5];
  const colour = COLOURS[(column + row) % 5]!;
  const pattern = PATTERNS[row]!('#FFFFFF', lighter(COLOURS[(column + row + 2) % 5]!, 0.3));
  return svg(
    NAIL.width,
    NAIL.height,
    cut(nailPath(NAIL), rect(0, 0, NAIL.width, NAIL.height, 0, soft(colour)) + pattern) +
      path(nailPath(NAIL), 'none', `stroke="${darker(colour, 0.3)}" stroke-width="1.500" opacity=".5"`) +
      line('M8 19c1-6 4-9 8-11', 3.5, '#fff', 'opacity=".8"'),
  );
};

type Sticker = `nail${number}`;

export const STICKERS = Object.fromEntries(
  Array.from({ length: 30 }, (_, i) => [`nail${i + 1}`, sticker(i)]),
) as Record<Sticker, Art>;
