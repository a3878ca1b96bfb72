// The dust behind and below the fridge: a grey film on the wall, and fluff on the floor.

import { type Art, svg } from '../../art/define.ts';
import { blob, cut, line, oval, put, scatter } from '../../art/paint.ts';
import { dirt } from '../../art/rooms.ts';
import { DUST } from './places.ts';

const { width, height, floor } = DUST;
/** The left and right edge of the film. It is narrower than the fridge, because the wall is farther away. */
const [LEFT, RIGHT] = [66, 466];
/** Height of a circle on the floor, as a share of its width. */
const FLAT = 0.42;

/** The film on the wall. Its upper edge is uneven, and the floor cuts off the lower one. */
const film = blob([
  [LEFT, floor + 200],
  [LEFT, floor],
  [LEFT + 5, 300],
  [LEFT - 4, 160],
  [LEFT + 4, 20],
  [140, 2],
  [200, 34],
  [262, 4],
  [330, 30],
  [400, 0],
  [RIGHT - 2, 24],
  [RIGHT + 5, 170],
  [RIGHT - 5, 310],
  [RIGHT, floor],
  [RIGHT, floor + 200],
]);

/** The dust on the floor, drawn as if seen from above. */
const patch = blob([
  [LEFT, 0],
  [LEFT + 20, -200],
  [RIGHT - 20, -200],
  [RIGHT, 0],
  [RIGHT + 16, 120],
  [RIGHT + 34, 232],
  [410, 214],
  [340, 252],
  [262, 220],
  [190, 250],
  [110, 216],
  [LEFT - 52, 240],
  [LEFT - 16, 120],
]);

const bodyOf = (art: Art) => (art.kind === 'svg' ? art.body : '');

/** Streaks of damp on the tiles. */
const streaks = scatter(16, RIGHT - LEFT - 50, 210, (x, y, i) =>
  line(
    `M${LEFT + 25 + x} ${50 + y}v${90 + (i % 5) * 34}`,
    8 + (i % 3) * 5,
    i % 2 ? '#857A70' : '#F4ECE1',
    'opacity=".32"',
  ),
);

/** A ball of fluff with its shadow. */
const fluff = (x: number, y: number, size: number) => {
  const ring = (count: number, reach: number, radius: number, colour: string) =>
    Array.from({ length: count }, (_, i) => {
      const angle = (i / count) * 2 * Math.PI;
      return oval(Math.cos(angle) * reach, Math.sin(angle) * reach * 0.6, radius, radius * 0.8, colour);
    }).join('');
  return put(
    x,
    y,
    oval(2, 20, 40, 9, '#3F3658', 'opacity=".35"') +
      ring(9, 22, 12, '#8C8077') +
      put(0, -3, ring(7, 14, 11, '#A3978B') + oval(0, 0, 14, 10, '#A3978B')) +
      put(-3, -8, ring(5, 7, 8, '#BDB1A4')) +
      line('M-24 2q8-12 20-5t22-5M-10 12q12 5 26-4', 2.5, '#6F645C', 'opacity=".6"'),
    0,
    size,
  );
};

export const dust = svg(
  width,
  height,
  [
    cut(`M0 0H${width}V${floor}H0z`, bodyOf(dirt('dust', width, floor + 60, { outline: film })) + cut(film, streaks)),
    cut(
      `M0 ${floor}H${width}V${height}H0z`,
      put(0, floor, `<g transform="scale(1 ${FLAT})">${bodyOf(dirt('dust', width, 260, { outline: patch }))}</g>`),
    ),
    fluff(128, floor + 30, 0.8),
    fluff(398, floor + 36, 0.9),
    fluff(262, floor + 58, 1.05),
    fluff(84, floor + 74, 1.1),
  ].join(''),
  { cover: true, density: 0.75 },
);
