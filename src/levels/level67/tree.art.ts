// An old tree by the lane. A swing, a shelf with tools, and everything that is being cleaned hang on its branch.

import { svg } from '../../art/define.ts';
import {
  at,
  bushAt,
  COLOURS,
  cloudAt,
  darker,
  down,
  gleam,
  lighter,
  line,
  outside,
  oval,
  path,
  put,
  rect,
  scatter,
  shadowed,
  soft,
  thing,
} from '../../art/rooms.ts';
import { rustyNut } from '../../art/tools/parts.ts';

const BARK = '#B57A4A';
const ROPE = '#E8C48C';

const leaves = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    path(
      'M-120 10c-40-30-16-84 30-78 4-40 70-54 96-22 40-22 90 4 84 46 34 18 22 62-14 62-14 26-58 28-76 6-22 22-66 18-78-4-20 8-38 2-42-10z',
      soft(colour),
    ) +
      [
        [-60, -30],
        [10, -58],
        [62, -26],
        [-10, -8],
      ]
        .map(([dx, dy]) => oval(dx!, dy!, 20, 10, '#fff', 'opacity=".18"'))
        .join(''),
    0,
    size,
  );

const lane = at(
  0,
  0,
  [
    path('M-900 168C-500 130 300 150 900 120V330C500 372-300 350-900 366z', down('#F6DFB6', '#E3BE8C')),
    line('M-900 172C-500 134 300 154 900 124', 9, '#FFF0D2', 'opacity=".8"'),
    line('M-900 262C-400 232 300 256 900 222', 5, '#C99E6C', 'stroke-dasharray="60 46" opacity=".5"'),
    scatter(22, 1700, 150, (x, y, i) =>
      oval(x - 850, 182 + y, 7 + (i % 3) * 4, 4 + (i % 3) * 2, i % 2 ? '#CFA574' : '#FBEBCB', 'opacity=".7"'),
    ),
    line('M312 250C480 232 640 244 900 224', 15, '#A97B50', 'stroke-dasharray="16 12" opacity=".6"'),
  ].join(''),
);

const tree = at(
  0,
  0,
  [
    shadowed(
      path(
        'M-900-520H-612C-640-400-640-300-560-278-300-262 200-276 640-292L650-262C300-232-100-226-420-222-560-214-618-170-622-60-626 60-600 120-560 180-640 214-800 214-900 210z',
        down(lighter(BARK, 0.16), BARK, darker(BARK, 0.3)),
      ),
    ),
    line(
      'M-700-400C-690-200-700 0-680 160M-780-460C-760-200-790 0-760 170M-650-160C-660-60-650 60-620 140',
      7,
      darker(BARK, 0.4),
      'opacity=".35"',
    ),
    line('M-520-268C-200-252 200-262 600-280', 7, '#fff', 'opacity=".25"'),
  ].join(''),
);

export const meadow = outside(
  { horizon: -40, ground: '#8FD07F' },
  cloudAt(120, 120, 0.8),
  cloudAt(-330, 90, 0.5),
  bushAt(470, -60, 0.8, '#7CC47A'),
  bushAt(-330, -52, 0.55, '#8ACB7E'),
  thing('house-with-garden', 610, -20, 84),
  lane,
  tree,
  leaves(-640, 330, 1.5, '#5FB06A'),
  leaves(-330, 400, 1.5, '#6DBD72'),
  leaves(-30, 440, 1.5, '#5FB06A'),
  leaves(280, 410, 1.5, '#6DBD72'),
  leaves(600, 380, 1.7, '#5FB06A'),
  leaves(-480, 290, 0.8, '#7CC97C'),
  leaves(660, 270, 0.7, '#7CC97C'),
);

// ---- the things on the branch

const twisted = (x: number, y: number, long: number) =>
  rect(x - 5, y, 10, long, 4, ROPE) +
  Array.from({ length: Math.floor(long / 12) }, (_, i) =>
    line(`M${x - 4} ${y + 5 + i * 12}l8 6`, 2.5, '#B98A50', 'opacity=".7"'),
  ).join('');
/** A loop of rope around the branch. */
const loop = (x: number, y: number) =>
  rect(x - 9, y, 18, 46, 9, soft(ROPE)) + line(`M${x - 6} ${y + 14}l12 6M${x - 6} ${y + 26}l12 6`, 3, '#B98A50');

/** A rope that is stretched between the branch and a hook. */
export const rope = svg(
  30,
  160,
  [loop(15, 0), twisted(15, 36, 100), line('M15 134v8a8 8 0 1 0 8 8', 5, '#8C98A6')].join(''),
  { density: 1, slice: [0, 48, 0, 30] },
);

/** The puddle through which the bicycle was ridden. */
export const puddle = svg(
  640,
  76,
  [
    oval(320, 40, 318, 34, darker('#C69059', 0.15), 'opacity=".75"'),
    oval(320, 37, 292, 27, down('#9C744E', '#B98D62')),
    // A reflection of the sky.
    path('M90 34C170 18 420 16 520 26 470 34 330 30 240 40 180 46 60 46 90 34z', '#D5E6EC', 'opacity=".55"'),
    line('M330 50q60 8 150-2M150 50q30 4 60 2', 4, '#fff', 'opacity=".4"'),
  ].join(''),
  { density: 0.7 },
);

const ROPE_UP = 132;
export const swing = svg(
  216,
  216 + ROPE_UP,
  [
    loop(108, 0),
    twisted(108, 40, ROPE_UP - 18),
    put(
      108,
      108 + ROPE_UP,
      [
        oval(0, 0, 91, 91, 'none', 'stroke="#4A4656" stroke-width="32"'),
        oval(0, 0, 88, 88, 'none', 'stroke="#6A6578" stroke-width="8"'),
        Array.from({ length: 24 }, (_, i) => put(0, 0, rect(-4, -107, 8, 11, 2, '#35323F'), i * 15)).join(''),
        line('M-70-58A91 91 0 0 1-20-89', 7, '#fff', 'opacity=".4"'),
        rect(-12, -110, 24, 40, 8, ROPE),
        line('M-10-100l20 8M-10-88l20 8', 3, '#B98A50'),
      ].join(''),
    ),
  ].join(''),
  { shadow: 'lift', density: 0.85 },
);

const SHELF = { width: 268, height: 520 };
/** The shelf's three boards, between two ropes. The numbers are y of their tops, upwards from the shelf's middle. */
const BOARDS = [66, -82, -230];
export const shelf = svg(
  SHELF.width,
  SHELF.height,
  [
    [22, SHELF.width - 22].map((x) => loop(x, 0) + twisted(x, 38, SHELF.height - 62)).join(''),
    BOARDS.map((y) => {
      const top = SHELF.height / 2 - y;
      return (
        rect(2, top, SHELF.width - 4, 20, 8, soft(COLOURS.wood)) +
        gleam(12, top + 3, SHELF.width - 24, 4, 0.5) +
        rect(14, top + 20, SHELF.width - 28, 8, 3, '#6B3F2A', 'opacity=".14"')
      );
    }).join(''),
  ].join(''),
  { shadow: 'lift', density: 0.75 },
);

// ---- the pump

export const pump = {
  打气筒: svg(
    150,
    190,
    [
      line('M60 150C20 160-2 130 18 96', 9, '#3F4450'),
      rect(46, 168, 84, 20, 9, soft('#5E6B80')),
      rect(66, 34, 44, 140, 14, soft(COLOURS.blue)),
      line('M77 48v112', 7, '#fff', 'opacity=".5"'),
      rect(60, 26, 56, 18, 8, soft('#E6EDF3')),
      oval(88, 122, 25, 25, '#FFF6E6') + oval(88, 122, 25, 25, 'none', 'stroke="#C3CDD7" stroke-width="4"'),
      line('M74 130A18 18 0 0 1 102 130', 3, COLOURS.ink, 'opacity=".5"'),
      line('M88 124l9-12', 4, COLOURS.coral),
      oval(88, 124, 4, 4, COLOURS.ink),
    ].join(''),
    { shadow: 'lift', density: 1.3 },
  ),
  把手: svg(
    104,
    126,
    [
      rect(46, 14, 12, 112, 5, down('#F7FAFC', '#AAB7C4')),
      rect(0, 2, 104, 24, 12, soft(COLOURS.coral)),
      gleam(12, 6, 70, 5, 0.6),
    ].join(''),
    { density: 1.3 },
  ),
  气嘴: svg(
    34,
    44,
    rect(8, 12, 18, 32, 7, soft('#3F4450')) + rect(4, 0, 26, 18, 7, soft(COLOURS.honey)) + gleam(8, 3, 14, 4, 0.7),
    { density: 1.3 },
  ),
};

// ---- two of the tools

/** An oil can, with its long spout to the left. */
export const oilCan = svg(
  140,
  128,
  [
    line('M84 44C56 40 40 26 6 12', 9, '#AAB7C4'),
    line('M84 42C58 38 42 24 8 10', 3.5, '#fff', 'opacity=".7"'),
    path('M62 60C62 34 84 26 98 26s36 8 36 34z', soft('#D8E0E8')),
    rect(56, 56, 84, 70, 16, soft(COLOURS.honey)),
    gleam(66, 62, 56, 6, 0.6),
    oval(98, 94, 24, 24, '#FFF8EC'),
    path('M98 74C106 86 111 92 111 99A13 13 0 0 1 85 99C85 92 90 86 98 74z', '#E39A2E'),
    rect(92, 14, 12, 16, 5, '#8C98A6'),
  ].join(''),
  { shadow: 'lift' },
);

/** Rust remover, with a thin tube for narrow places. */
export const rustSpray = svg(
  96,
  158,
  [
    line('M46 17H4', 6, COLOURS.coral),
    rect(40, 6, 32, 24, 8, soft('#FFF8EE')),
    path('M30 44C30 30 40 28 56 28s26 2 26 16z', down('#F7FAFC', '#AAB7C4')),
    rect(24, 40, 64, 116, 14, soft('#E8663E')),
    gleam(34, 48, 9, 90, 0.4),
    rect(24, 70, 64, 58, 0, '#FFF3DC'),
    put(56, 99, rustyNut),
  ].join(''),
  { shadow: 'lift' },
);
