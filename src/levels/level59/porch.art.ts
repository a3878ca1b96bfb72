// A porch on the hottest day of the year, and the things on it.

import { centred } from '../../art/circuits.ts';
import {
  at,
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
  ROOM,
  rect,
  round,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { floor } from '../../art/walls.ts';
import { CRATE } from './places.ts';

const WOOD = '#C98D5C';
const EDGE = 690;

const sunflower = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    line('M0 0V-130', 13, '#5FA860') +
      path('M0-50C30-84 60-80 66-60 50-40 20-36 0-50zM0-30C-30-64-60-60-66-40-50-20-20-16 0-30z', soft('#74BF72')) +
      put(
        0,
        -150,
        Array.from({ length: 14 }, (_, i) => put(0, 0, oval(0, -38, 11, 22, soft(COLOURS.honey)), i * 25.7)).join('') +
          oval(0, 0, 30, 30, round('#8A5230')),
      ),
    0,
    size,
  );

const post = (x: number) =>
  at(
    x,
    0,
    shadowed(rect(-38, -520, 76, EDGE - 480, 6, soft(WOOD)) + rect(-38, -520, 76, 712, 6, soft(WOOD))) +
      line('M-20-500V180M14-500V180', 4, darker(WOOD, 0.3), 'opacity=".3"') +
      rect(-30, -500, 8, 680, 4, '#fff', 'opacity=".25"'),
  );

export const porch = outside(
  { sky: 'day', ground: '#8FCB6E', horizon: -30 },
  cloudAt(-250, 210, 1.5),
  cloudAt(330, 250, 1.9),
  cloudAt(60, 120, 0.8),
  ...[-520, -400, -300, 250, 350, 470, 560].map((x, i) => sunflower(x, -120, [1.1, 0.9, 0.75, 0.8, 1, 0.85, 1.1][i]!)),
  put(0, 0, floor('boards', ['#E9B886', '#C98D5C'], 655)),
  rect(0, 642, ROOM.width, 18, 0, soft(lighter(WOOD, 0.3))),
  post(-598),
  post(640),
  // The eaves, and the sunlight on the boards.
  shadowed(rect(0, 0, ROOM.width, 152, 0, soft(darker(WOOD, 0.1)))),
  rect(0, 138, ROOM.width, 16, 0, lighter(WOOD, 0.25)),
  path('M0 1000L420 655H1800V1000z', '#FFF3C8', 'opacity=".16"'),
);

export const chime = centred(
  { width: 90, height: 190 },
  [
    line('M0-94V-50', 3, '#7A5A48'),
    path('M-38-14C-38-66 38-66 38-14-20-6 20-6-38-14z', down('#E6FAFF', '#9FDDF5'), 'opacity=".9"'),
    path('M-38-16C-20-8 20-8 38-16L36-8C20 0-20 0-36-8z', '#6FB6EA'),
    oval(-14, -34, 6, 12, '#fff', 'opacity=".9"'),
    put(10, -32, oval(0, 0, 9, 6, COLOURS.coral) + path('M8 0l9-6v12z', COLOURS.coral)),
    line('M0-10V26', 3, '#7A5A48'),
    oval(0, 0, 6, 6, COLOURS.honey),
  ].join(''),
);
/** The slip of paper below the wind chime. */
export const slip = centred(
  { width: 40, height: 92 },
  [
    rect(-16, -42, 32, 84, 4, soft('#FFF6E6')),
    rect(-16, -42, 32, 14, 4, COLOURS.coral),
    line('M0-18V24M-8-6H8M-8 8H8', 4, COLOURS.coral),
  ].join(''),
);

export const thermometer = centred(
  { width: 64, height: 190 },
  [
    rect(-26, -92, 52, 184, 24, soft('#FFF8EC')),
    rect(-8, -76, 16, 128, 8, '#E6D4C0'),
    [-60, -40, -20, 0, 20, 40].map((y) => line(`M12 ${y}h8`, 3, '#A9643A')).join(''),
    oval(0, 62, 16, 16, round('#FF5B4F')),
  ].join(''),
);
export const mercury = centred({ width: 8, height: 116 }, rect(-4, -58, 8, 116, 4, '#FF5B4F'), { shadow: undefined });

export const crate = centred(
  { width: 430, height: CRATE.height },
  [
    oval(0, 96, 206, 9, '#4F3323', 'opacity=".3"'),
    [-94, -30, 34]
      .map((y) => rect(-206, y, 412, 56, 8, soft(lighter(WOOD, 0.2))) + gleam(-190, y + 5, 330, 5, 0.4))
      .join(''),
    [-206, 174].map((x) => rect(x, -100, 32, 194, 6, soft(WOOD))).join(''),
    [-190, 190].flatMap((x) => [-66, -2, 62].map((y) => oval(x, y, 5, 5, '#7A5A48'))).join(''),
    put(
      0,
      -2,
      path('M-60 26A60 60 0 0 1 60 26z', soft('#57B268')) +
        path('M-48 22A48 48 0 0 1 48 22z', '#FF6F68') +
        [-20, 0, 20].map((x) => oval(x, 6, 3, 5, '#4A2A2A')).join(''),
    ),
  ].join(''),
  { shadow: 'rest', density: 0.9 },
);

/** Slices of melon on a plate. */
export const melon = centred(
  { width: 290, height: 170 },
  [
    oval(0, 56, 138, 24, soft('#FFFFFF')),
    oval(0, 50, 116, 16, '#D5EAF5'),
    [-74, 0, 74]
      .map((x, i) =>
        put(
          x,
          36 - (i === 1 ? 6 : 0),
          path('M-62 8C-50 30 50 30 62 8L0-96z', soft('#2F8452')) +
            path('M-55 4C-44 20 44 20 55 4L0-92z', '#EAF7C8') +
            path('M-49-2C-38 10 38 10 49-2L0-88z', soft('#FF6F68')) +
            [
              [-18, -14],
              [18, -14],
              [0, -34],
              [-4, -60],
            ]
              .map(([dx, dy]) => oval(dx!, dy!, 4, 7, '#4A2A2A'))
              .join(''),
          (i - 1) * -10,
        ),
      )
      .join(''),
  ].join(''),
  { density: 1.1 },
);

/** A petal of a sunflower, blown off by the wind. */
export const petal = centred(
  { width: 30, height: 46 },
  path('M0-20C14-8 12 12 0 20-12 12-14-8 0-20z', soft(COLOURS.honey)) + line('M0-12V12', 3, '#fff', 'opacity=".6"'),
  { shadow: undefined },
);

export const sweat = centred(
  { width: 34, height: 46 },
  path('M0-20C12-4 14 4 14 8A14 14 0 0 1-14 8C-14 4-12-4 0-20z', down('#D9F3FF', '#6FB6EA')) +
    oval(-5, 8, 3, 6, '#fff'),
  { shadow: undefined },
);
