// A pavilion over the lake, early in the morning, seen from above.

import {
  at,
  darker,
  down,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  ROOM,
  rect,
  scatter,
  scene,
  shadowed,
  soft,
  surface,
  thing,
} from '../../art/rooms.ts';
import { bowlAbove } from '../../art/tools.ts';
import { FAN, RING, SHORE } from './places.ts';
import { GREENS, pad } from './pond.art.ts';

const { width, height } = ROOM;
/**
 * The sizes in `places.ts` are measured from the middle of the screen, but `rect` and `put` below
 * count from the left edge. This turns the shore into that second system, so the water ends 394
 * units left of the middle whatever the room's width is. Code inside `at` keeps using the middle.
 */
const LEFT = width / 2 + SHORE;
const WATER = '#8FCFC4';

/**
 * Draws two circles around one point, the inner one smaller and fainter. With r = 60 they have
 * radii 60 and 39.6, and opacities 0.4 and 0.264.
 */
const ring = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    [1, 0.66]
      .map((share) =>
        oval(0, 0, r * share, r * share, 'none', `stroke="#fff" stroke-width="4" opacity="${share * 0.4}"`),
      )
      .join(''),
  );

/** The rail at the edge of the wooden floor, with round posts. */
const rail =
  rect(LEFT - 20, -10, 34, height + 20, 0, down('#D9694F', '#C2523E')) +
  rect(LEFT - 14, -10, 6, height + 20, 0, '#FFB39C', 'opacity=".7"') +
  [90, 370, 650, 930]
    .map((y) =>
      put(
        LEFT - 3,
        y,
        oval(4, 7, 26, 25, '#5A2E28', 'opacity=".25"') +
          oval(0, 0, 25, 24, soft('#D9694F')) +
          oval(0, -1, 14, 13, soft('#FFD26B')),
      ),
    )
    .join('');

/** A cloud that is woven into the carpet below the fan, or into the cushion. */
const cloud = (x: number, y: number, size: number) =>
  put(
    x,
    y,
    line(
      'M-40 12C-54 12-54-8-38-8C-36-26-10-26-8-10C4-20 20-10 14 4M-40 12H30C44 12 44-6 30-6',
      5,
      '#FFFFFF',
      'opacity=".8"',
    ),
    0,
    size,
  );

/**
 * With its middle at x = -84 and a width of 564, the carpet reaches from -366 to 198. The shore is
 * at -394, so the left edge just clears the rail and its posts. Moving `FAN` moves the carpet too.
 */
const runner = at(
  FAN.x,
  0,
  shadowed(rect(-282, -520, 564, 1040, 0, down('#FBD3DA', '#F3B7C6'))) +
    [-262, 250].map((x) => rect(x, -520, 12, 1040, 0, '#E9C46A')).join('') +
    [
      [-206, -300, 0.9],
      [196, -270, 0.8],
      [-200, 250, 0.8],
      [200, 280, 0.9],
      [-214, 20, 0.6],
      [212, 20, 0.6],
    ]
      .map(([x, y, size]) => cloud(x!, y!, size!))
      .join(''),
);

/** Petals that the wind has blown over from the trees on the shore. */
const petals = scatter(22, width - LEFT - 60, height, (x, y, i) =>
  put(
    LEFT + 50 + x,
    y,
    path('M0 12C-13 6-11-12-3-13L0-8L3-13C11-12 13 6 0 12z', i % 3 ? '#FFDCE4' : '#FFB9CA'),
    i * 67,
    0.8 + (i % 3) * 0.25,
  ),
);

/**
 * The handle and the spout come first, so that the round body covers the ends where they join it.
 */
const pot = at(
  410,
  84,
  shadowed(
    line('M44-20C84-34 92 20 50 26', 13, '#3F8F86') +
      path('M-40-16L-82-34L-78-10L-42 14z', soft('#57AFA4')) +
      oval(0, 0, 58, 56, soft('#57AFA4')) +
      oval(0, -2, 34, 32, soft('#7CCFC3')) +
      oval(0, -3, 11, 11, soft('#FFD26B')) +
      line('M-42-14C-38-30-26-40-12-44', 6, '#fff', 'opacity=".6"'),
    'lift',
  ),
);

/** A cushion, a cup of tea and a teapot for a guest. */
const guest =
  at(
    470,
    -130,
    shadowed(rect(-112, -112, 224, 224, 40, soft('#F2A98F'))) +
      rect(-92, -92, 184, 184, 28, 'none', 'stroke="#FFE9D6" stroke-width="5" stroke-dasharray="14 11"') +
      cloud(0, 4, 1.5),
    7,
  ) +
  thing(bowlAbove('#F4FBF8', 108, oval(0, 0, 38, 37, '#B9C46A')), 540, 74, 0.9, 0, 'lift') +
  pot;

/**
 * Later layers cover earlier ones. A wave is 56 units long and may start close to the shore, so
 * the floor has to come after the waves to hide what crosses it. The dark strip must lie over the
 * water and under the floor, which covers its last 6 units. The final glow fades to nothing at its
 * edge and brightens the carpet where the fan will lie.
 */
export const lake = scene(
  'morning',
  rect(0, 0, width, height, 0, down(lighter(WATER, 0.4), WATER, darker(WATER, 0.12))),
  scatter(26, LEFT, height, (x, y, i) =>
    line(`M${x} ${y}q14-9 28 0t28 0`, 4, '#fff', `opacity="${0.25 + (i % 3) * 0.12}"`),
  ),
  ring(-560, 20, 60),
  ring(-450, -330, 44),
  at(-760, -80, pad(90, GREENS[0]), 40),
  at(-470, -352, pad(50, GREENS[2]), 130),
  put(LEFT, 0, rect(-34, 0, 40, height, 0, '#2F6A60', 'opacity=".22"')),
  put(LEFT, 0, surface('board', width - LEFT, height, '#EBC79B')),
  runner,
  guest,
  petals,
  rail,
  at(FAN.x, FAN.y, oval(0, 10, RING + 60, RING + 52, glow('#FFFFFFD0', '#FFFFFF66', '#FFFFFF00'))),
);
