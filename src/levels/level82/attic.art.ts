// The attic, full of old things, on a rainy day.

import { centred } from '../../art/circuits.ts';
import { svg } from '../../art/define.ts';
import {
  at,
  boxAt,
  bulbsAt,
  COLOURS,
  darker,
  frameAt,
  glow,
  heart,
  line,
  oval,
  path,
  portholeAt,
  put,
  ROOM,
  rect,
  room,
  rugAt,
  shadowed,
  shelfAt,
  soft,
  standsAt,
  thing,
} from '../../art/rooms.ts';
import { SHELF } from './places.ts';

const BEAM = '#B98A68';

/** One side of the roof, with a beam along its edge. */
const slope = (side: -1 | 1) => {
  const plank = (i: number) =>
    line(`M${-900 - 20} ${-30 + i * 74}L${-420 + i * 92} -520`, 4, '#7A5240', 'opacity=".22"');
  return at(
    0,
    0,
    `<g transform="scale(${-side} 1)">${[
      path('M-900-500H-330L-900 40z', soft('#D9B796')),
      Array.from({ length: 9 }, (_, i) => plank(i - 7)).join(''),
      shadowed(path('M-900 40V-6L-352-520H-300z', soft(BEAM))),
      line('M-896 18L-330-508', 5, '#fff', 'opacity=".3"'),
    ].join('')}</g>`,
  );
};

export const attic = room(
  {
    light: 'rain',
    wall: ['#F3DCD4', '#E3BFB8'],
    pattern: 'planks',
    ink: ['#8A5244', 0.16],
    horizon: -172,
    floor: ['#C99A78', '#9E6E52'],
    ground: 'boards',
    skirting: '#C9967A',
  },
  portholeAt(-232, 226, 74, undefined, BEAM),
  frameAt(150, 196, 120, 84, put(0, 2, heart(COLOURS.rose), 0, 1.5), BEAM),
  slope(-1),
  slope(1),
  boxAt(-610, -178, 190, 130),
  standsAt('teddy-bear', -610, -44, 96),
  shelfAt(SHELF.x, SHELF.y, SHELF.width, BEAM),
  rugAt(-85, -306, 1010, 150, ['#C98A8A', '#E9BDB0', '#F3D7C8']),
  thing('yarn', 470, -214, 64, 0, 'lift'),
);

/** The lamp beside the sofa. Its light is a separate picture. */
export const lamp = centred(
  { width: 170, height: 420 },
  [
    oval(0, 200, 56, 10, '#6B3F2A', 'opacity=".25"'),
    oval(0, 192, 50, 14, soft(BEAM)),
    rect(-6, -100, 12, 290, 6, darker(BEAM, 0.2)),
    path(
      'M-40-200H40C52-160 66-120 80-90 82-82 78-78 72-78H-72C-78-78-82-82-80-90-66-120-52-160-40-200z',
      soft('#F6C77E'),
    ),
    line('M-34-186C-44-150-54-124-64-98', 10, '#fff', 'opacity=".5"'),
    rect(-74, -90, 148, 10, 5, COLOURS.coral),
  ].join(''),
  { shadow: 'lift', density: 0.8 },
);
export const lampDirt = centred(
  { width: 170, height: 130 },
  path(
    'M-40-60H40C52-20 66 20 80 50 82 58 78 62 72 62H-72C-78 62-82 58-80 50-66 20-52-20-40-60z',
    '#7D6A58',
    'opacity=".8"',
  ) + [-40, 0, 36].map((x, i) => oval(x, i * 14 - 8, 20, 16, '#4F4038', 'opacity=".7"')).join(''),
  { cover: true, density: 0.6, shadow: undefined },
);

/** The evening light: warm in the middle, and dim in the corners. */
export const glowing = svg(
  ROOM.width,
  ROOM.height,
  rect(0, 0, ROOM.width, ROOM.height, 0, glow('#FFD98A66', '#FFC87A5C', '#E98A6A58', '#6A3F7A90')),
  { density: 0.12 },
);
export const bulbs = svg(
  760,
  120,
  put(-ROOM.width / 2 + 380, -ROOM.height / 2 + 20, bulbsAt(0, 0, 740, ['#FFE59A', '#FFB0A0', '#BFF0D8'], 34)),
  { density: 0.8 },
);
export const halo = svg(420, 420, oval(210, 210, 210, 210, glow('#FFF3BEF0', '#FFE08A80', '#FFD06A00')), {
  density: 0.25,
});
