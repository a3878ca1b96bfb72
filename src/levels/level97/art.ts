// A village wall at noon: old sayings in old paint, and the fresh strokes that the cat has added.

import { type Art, art, svg } from '../../art/define.ts';
import { wallLetter } from '../../art/letters.ts';
import {
  at,
  bushAt,
  COLOURS,
  cloudAt,
  cut,
  darker,
  down,
  gleam,
  line,
  outside,
  oval,
  path,
  put,
  rect,
  scatter,
  shadowed,
  soft,
  treeAt,
} from '../../art/rooms.ts';
import { sponge } from '../../art/tools.ts';
import { PITCH, placeOf, SAYINGS, SIZE, SNAKE } from './texts.ts';

const PAINT = '#D9483B';
const TOP = 172;
const FOOT = -268;

/** Bricks where the plaster has come off. */
const bricks = (x: number, y: number, size: number, turn: number) =>
  put(
    x,
    y,
    path('M-80-20C-60-60 0-50 40-56S96-20 76 12 20 46-24 40-96 20-80-20z', '#C98562') +
      line(
        'M-74-18H80M-80 6H78M-50 28H50M-30-42V-18M24-44V-18M-54-16V6M0-16V6M50-16V6M-26 8V28M26 8V28',
        4,
        '#F3D9C4',
        'opacity=".8"',
      ) +
      line('M-80-20C-60-60 0-50 40-56S96-20 76 12', 5, '#E3CDB8'),
    turn,
    size,
  );

const wall = [
  shadowed(rect(-920, -TOP, 1840, TOP - FOOT, 0, down('#FFFBF2', '#F3E4D0'))),
  cut(
    `M-920-${TOP}H920V${-FOOT}H-920z`,
    scatter(30, 1840, TOP - FOOT, (x, y, i) =>
      put(
        x - 920,
        y - TOP,
        line('M-40 0q30-8 80 0', 14 + (i % 3) * 8, i % 2 ? '#FFFFFF' : '#E9D6BF', 'opacity=".35"'),
        i * 27,
      ),
    ),
  ),
  bricks(-668, -FOOT - 44, 0.9, 0),
  bricks(664, 44, 0.7, 20),
  bricks(-760, -90, 1.1, -10),
  bricks(780, -FOOT - 70, 1.1, 8),
  // The roof tiles on top of the wall, and their shadow.
  rect(-920, -TOP - 8, 1840, 22, 0, down('#6B3F2A44', '#6B3F2A00')),
  ...Array.from({ length: 33 }, (_, i) =>
    shadowed(path(`M${i * 56 - 920}-${TOP + 26}h54v26q0 12-27 12t-27-12z`, down('#8FA3B0', '#5F7482')), 'lift'),
  ),
  rect(-920, -TOP - 34, 1840, 14, 7, down('#B4C4CE', '#7F93A0')),
].join('');

const sayings = SAYINGS.flatMap((saying, row) =>
  Array.from(saying.text, (letter, i) => {
    const { x, y } = placeOf(saying, i);
    return at(x, y, wallLetter(letter, 0, 0, SIZE, PAINT, row + i + 2));
  }),
).join('');

const SNAKE_BODY = 'M-232-8C-200-52-150-48-110-6S-30 34 10 0 60-36 104-4 180 26 214-8';
const snake = [
  line(SNAKE_BODY, 44, darker(COLOURS.leaf, 0.3), 'opacity=".35" transform="translate(0 5)"'),
  line(SNAKE_BODY, 40, COLOURS.leaf),
  line(SNAKE_BODY, 12, '#FFE58A', 'stroke-dasharray="2 34"'),
  oval(-226, -16, 36, 30, soft(COLOURS.leaf)),
  oval(-240, -26, 8, 9, '#fff') + oval(-242, -25, 4, 5, '#33272B'),
  oval(-214, -28, 8, 9, '#fff') + oval(-216, -27, 4, 5, '#33272B'),
  line('M-258-8l-22 2m0 0l-10-7m10 7l-9 8', 4, PAINT),
].join('');

/** Draws a stroke of wet paint that shines and drips. */
const fresh = (stroke: string, width: number, drip: string) =>
  line(stroke, width, darker(PAINT, 0.12), 'transform="translate(0 3)"') +
  line(`${stroke}${drip}`, width * 0.36, PAINT) +
  line(stroke, width, '#E8503F') +
  line(stroke, width * 0.14, '#fff', `opacity=".55" transform="translate(-2 ${-width * 0.22})"`);

const strokes = SAYINGS.flatMap(({ text, wrong }) => {
  if (!wrong) return [];
  const [, x = 0, y = 0] = /L(\d+) (\d+)/.exec(wrong.stroke)!.map(Number);
  const body = fresh(wrong.stroke, 40, `M${x - 8} ${y}V${y + 44}`);
  const scale = SIZE / 300;
  return [
    [
      `多${text[wrong.at]}`,
      svg(PITCH, PITCH, put(PITCH / 2, PITCH / 2, put(-SIZE / 2, -SIZE / 2, body, 0, scale)), { cover: true }),
    ] as const,
  ];
});

const shoe = (x: number) =>
  put(
    x,
    0,
    line('M0 0V26', 12, '#E8503F') +
      path('M-10 24H10c2 8 18 8 20 20H-10z', '#E8503F') +
      rect(-12, 42, 44, 8, 4, '#FFF6E6') +
      line('M4 28l8 6', 3, '#fff'),
  );

const bucket = [
  line('M14 30C14-14 86-14 86 30', 5, '#8A98A6'),
  path('M8 28H92L84 104q-1 8-10 8H26q-9 0-10-8z', soft('#AFC0CE')),
  oval(50, 28, 42, 11, PAINT),
  path('M12 32q10 6 14 4v30q0 8-6 8t-6-8z', PAINT),
].join('');

export default art({
  room: outside(
    { sky: 'day', horizon: FOOT + 20 },
    cloudAt(-560, 330, 1),
    cloudAt(420, 380, 0.8),
    treeAt(-780, 120, 1.1),
    treeAt(740, 120, 1.2, undefined, COLOURS.coral),
    at(0, 0, wall),
    sayings,
    at(SNAKE.x, SNAKE.y, snake),
    bushAt(-620, -300, 0.8),
    bushAt(640, -310, 0.9),
    at(0, -272, gleam(-900, 0, 1800, 3, 0.2)),
  ),
  ...(Object.fromEntries(strokes) as Record<`多${string}`, Art>),
  feet: svg(130, 56, shoe(24) + shoe(82), { cover: true }),
  sponge: sponge(),
  bucket: svg(100, 116, bucket, { shadow: 'lift' }),
});
