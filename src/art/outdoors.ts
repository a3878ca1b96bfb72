// Outdoor places and what stands there.

import { type Art, svg } from './define.ts';
import {
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  mix,
  oval,
  path,
  put,
  rect,
  round,
  shadowed,
  soft,
} from './paint.ts';
import { at, ROOM } from './places.ts';

/** Sky at the top, sky at the horizon, colour of the sun or moon. */
const SKIES = {
  day: ['#8FD8FB', '#E6F8FF', '#FFE27A'],
  morning: ['#BFE3FA', '#FFF0D0', '#FFD36B'],
  evening: ['#FF9F85', '#FFE3AE', '#FF7F55'],
  night: ['#2F3D7A', '#7B86C4', '#FFE9A8'],
} as const;

export interface OutsideLook {
  sky?: keyof typeof SKIES;
  ground?: string;
  /** Where the ground begins, in units above the centre of the screen. */
  horizon?: number;
}

/** Sky, hills and `things` on the ground. The colour of the ground makes it a meadow, sand, snow or a street. */
export function outside(look: OutsideLook, ...things: string[]): Art {
  const { sky = 'day', ground = COLOURS.leaf, horizon = -60 } = look;
  const [high, low, light] = SKIES[sky];
  const { width, height } = ROOM;
  const top = height / 2 - horizon;
  // Distant hills take on the colour of the sky.
  const hill = (x: number, rx: number, ry: number, far: number) =>
    oval(x, top + 20, rx, ry, down(mix(lighter(ground, 0.1), low, far + 0.12), mix(ground, low, far)));
  const stars = Array.from({ length: 40 }, (_, i) =>
    oval(((i * 0.618034) % 1) * width, ((i * 0.754878) % 1) * (top - 200), 1.5 + (i % 3), 1.5 + (i % 3), '#FFF6D8'),
  );
  const tufts = Array.from({ length: 26 }, (_, i) => {
    const [x, y] = [((i * 0.618034) % 1) * width, top + 50 + ((i * 0.754878) % 1) * (height - top - 60)];
    return line(
      `M${x - 9} ${y - 9}l5 9M${x} ${y - 14}v14M${x + 9} ${y - 9}l-5 9`,
      4,
      darker(ground, 0.25),
      'opacity=".35"',
    );
  });
  return svg(
    width,
    height,
    [
      rect(0, 0, width, top + 10, 0, down(high, low)),
      sky === 'night' ? stars.join('') : '',
      oval(1290, 230, 190, 190, glow(`${light}99`, `${light}00`)),
      oval(1290, 230, 56, 56, light),
      hill(260, 420, 170, 0.5),
      hill(1420, 520, 210, 0.5),
      hill(820, 460, 110, 0.3),
      rect(0, top, width, height - top, 0, down(lighter(ground, 0.2), darker(ground, 0.08))),
      tufts.join(''),
      ...things,
    ].join(''),
  );
}

export const cloudAt = (x: number, y: number, size = 1, colour = '#FFFFFF') =>
  at(
    x,
    y,
    path(
      'M-76 34a34 34 0 0 1-2-68 50 50 0 0 1 92-18 44 44 0 0 1 66 38 25 25 0 0 1 4 48z',
      down(colour, lighter('#CDE9F6', 0.3)),
      'opacity=".95"',
    ),
    0,
    size,
  );

/** A bush, positioned by the middle of its base. */
export const bushAt = (x: number, y: number, size = 1, colour = COLOURS.leaf) =>
  at(
    x,
    y,
    `${oval(0, 0, 124, 12, '#2F5A3A', 'opacity=".18"')}${path('M-120 0c-22-38 4-80 42-78 6-44 78-56 100-18 44-14 84 16 74 54 26 4 34 28 22 42z', soft(colour))}${[
      [-70, -50],
      [-10, -84],
      [56, -60],
    ]
      .map(([dx, dy]) => oval(dx!, dy!, 24, 12, '#fff', 'opacity=".22"'))
      .join('')}`,
    0,
    size,
  );

/** A tree with a round crown, about 330 high, positioned by the middle of its base. */
export const treeAt = (x: number, y: number, size = 1, colour = COLOURS.leaf, fruit?: string) =>
  at(
    x,
    y,
    `${oval(0, 0, 90, 12, '#2F5A3A', 'opacity=".2"')}${shadowed(
      path('M-20-140h40l8 132c8 4 14 6 18 8h-92c6-2 12-4 18-8z', soft(COLOURS.cocoa)) +
        oval(0, -176, 70, 40, darker(colour, 0.2)) +
        oval(-64, -190, 66, 62, round(colour)) +
        oval(66, -186, 68, 62, round(colour)) +
        oval(0, -244, 86, 80, round(colour)),
    )}${
      fruit
        ? [
            [-70, -176],
            [-20, -210],
            [40, -250],
            [72, -180],
            [8, -166],
          ]
            .map(([dx, dy]) => oval(dx!, dy!, 14, 14, round(fruit)))
            .join('')
        : ''
    }`,
    0,
    size,
  );

/** A palm tree, about 390 high, positioned by the middle of its base. */
export const palmAt = (x: number, y: number, size = 1) => {
  const frond = (turn: number, i: number) =>
    put(0, 0, path('M0 0C30-34 92-40 138 0 96-14 44-6 0 12z', soft(i % 2 ? '#57B27A' : '#74C98A')), turn);
  return at(
    x,
    y,
    `${oval(0, 0, 60, 9, '#6B3F2A', 'opacity=".18"')}${line('M0 0C-6-90 4-180 40-262', 24, '#B97F4E')}${line('M-4-8C-10-90 0-180 34-256', 7, '#E5B27E', 'opacity=".8"')}${put(42, -266, [176, 214, -30, 8, 140, 60].map(frond).join('') + oval(-4, 14, 11, 11, COLOURS.cocoa) + oval(14, 16, 11, 11, COLOURS.cocoa))}`,
    0,
    size,
  );
};

/** A picket fence across the whole width. `y`: its base. */
export function fenceAt(y: number, colour = '#FFF6E6', height = 150) {
  const foot = ROOM.height / 2 - y;
  const rail = (top: number) =>
    rect(0, foot - height + top, ROOM.width, 18, 0, darker(colour, 0.1)) +
    gleam(0, foot - height + top + 2, ROOM.width, 4, 0.5);
  const pickets = Array.from({ length: 25 }, (_, i) => {
    const x = i * 74 + 10;
    return path(
      `M${x} ${foot}v${-height + 26}c0-8 14-26 24-26s24 18 24 26V${foot}z`,
      down(colour, darker(colour, 0.08)),
    );
  });
  return `${rect(0, foot - 4, ROOM.width, 14, 0, down('#2F5A3A33', '#2F5A3A00'))}${rail(40)}${rail(height - 48)}${pickets.join('')}`;
}
