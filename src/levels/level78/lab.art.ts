// The bench of an alchemist at night: potions, a round window with the moon, and a rack for the tools.

import { svg } from '../../art/define.ts';
import {
  across,
  at,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  room,
  scatter,
  shadowed,
  shelfAt,
  shining,
  soft,
  worktopAt,
} from '../../art/rooms.ts';
import { RACK } from './places.ts';

/**
 * The centre and the radius of the glass. The frame, the panes and the bars are derived from r,
 * but the hills and the tower inside are fixed paths drawn for about this size.
 */
const WINDOW = { x: -330, y: 92, r: 214 };

/** The moon, with the ears of a cat. */
const moon = put(
  36,
  -20,
  oval(0, 0, 210, 210, glow('#FFF3C4AA', '#BFD4FF55', '#BFD4FF00')) +
    path('M-84-36L-76-116L-20-84zM84-36L76-116L20-84z', '#FFE9A8') +
    oval(0, 0, 96, 94, down('#FFF8DC', '#FFDF8E')) +
    oval(-34, 26, 17, 14, '#F2C977', 'opacity=".5"') +
    oval(30, -30, 12, 10, '#F2C977', 'opacity=".5"') +
    oval(44, 32, 9, 8, '#F2C977', 'opacity=".5"'),
);

/**
 * The order of the pieces gives the depth: the frame, then the sky, which leaves a ring of 24
 * around it, then stars, moon, hills, and the bars on top. The stars are spread from 0 to 360 by
 * 340, so 180 is taken off to centre them. One bar is drawn twice, the second time turned by 90
 * degrees. In this module the name hides the global window of the browser.
 */
const window = at(
  WINDOW.x,
  WINDOW.y,
  shadowed(oval(0, 0, WINDOW.r + 24, WINDOW.r + 24, soft('#8C6A9E'))) +
    oval(0, 0, WINDOW.r, WINDOW.r, down('#1F2F78', '#5E7BD0')) +
    scatter(26, 360, 340, (x, y, i) => oval(x - 180, y - 180, 1.6 + (i % 3), 1.6 + (i % 3), '#FFF6D8')) +
    moon +
    path('M-196 86C-130 40-70 78-20 66C50 40 120 60 196 84C150 180 70 214 0 214S-150 180-196 86z', '#2B3C80') +
    path('M-150 152V84l26-42 26 42v68zM-124 42V22', '#22306C') +
    rect(-132, 92, 16, 22, 7, '#FFD97A') +
    [0, 90].map((turn) => put(0, 0, rect(-8, -WINDOW.r, 16, 2 * WINDOW.r, 0, soft('#8C6A9E')), turn)).join('') +
    oval(0, 0, 20, 20, soft('#B08AC0')),
);

/**
 * Because SHAPES is a Record over this type, a new kind of flask does not compile until it has an
 * outline.
 */
type Flask = 'round' | 'cone' | 'tall';
/**
 * The outlines start at the neck, at a negative y, and end close to y 0, so the origin is the base
 * that stands on a shelf. The lowest points are at 4, 2 and 4. The necks are 20 or 24 wide and
 * centred on x 0, so the one cork of 26 in potion covers each of them.
 */
const SHAPES: Record<Flask, string> = {
  round: 'M-10-92h20v30c26 8 34 26 34 38a44 28 0 0 1-88 0c0-12 8-30 34-38z',
  cone: 'M-10-92h20v36l34 50c2 5 0 8-6 8h-76c-6 0-8-3-6-8l34-50z',
  tall: 'M-12-104h24v14c10 4 12 10 12 18v68c0 5-3 8-8 8h-32c-5 0-8-3-8-8v-68c0-8 2-14 12-18z',
};

/** A potion that glows in its own colour, positioned by its base. */
const potion = (x: number, y: number, kind: Flask, colour: string, size = 1) =>
  at(
    x,
    y,
    oval(0, -36, 74, 74, glow(`${colour}66`, `${colour}00`)) +
      path(SHAPES[kind], down(lighter(colour, 0.6), colour)) +
      line('M-22-30q2-14 12-22', 6, '#fff', 'opacity=".75"') +
      oval(10, -20, 5, 5, '#fff', 'opacity=".6"') +
      oval(-2, -10, 3.5, 3.5, '#fff', 'opacity=".6"') +
      rect(-13, -108, 26, 18, 6, soft('#C98B52')),
    0,
    size,
  );

/**
 * The potions repeat the heights of the shelves, 106 and 74, so a shelf and its potions have to
 * move together. The small pair stands 32 to either side of the shelf's x of 236. The window and
 * the potions go through shining, apart from the shelves and the worktop.
 */
export const lab = room(
  {
    light: 'moon',
    wall: ['#8088D8', '#A39BE6'],
    pattern: 'stars',
    ink: ['#FFFFFF', 0.12],
    horizon: -170,
  },
  shelfAt(236, 106, 150, '#8A5E86'),
  shelfAt(462, 74, 236, '#8A5E86'),
  worktopAt(-190, -338, 'wood', '#6D4F8A', '#A77BA6', false),
  shining(
    window,
    potion(204, 106, 'tall', '#FFC457', 0.74),
    potion(268, 106, 'round', '#5FE0C0', 0.74),
    potion(404, 74, 'cone', '#FF86B0', 1.1),
    potion(522, 74, 'round', '#7FB8FF', 1.1),
  ),
);

/** The rack for the tools: two boards in a brass frame. */
export const rack = svg(
  RACK.width,
  RACK.height,
  rect(0, 0, RACK.width, RACK.height, 30, down('#F0BE72', '#B97A3C')) +
    rect(12, 12, RACK.width - 24, RACK.height - 24, 22, down('#4A4486', '#6A5FA8')) +
    scatter(12, 230, 460, (x, y, i) => oval(x + 20, y + 20, 2 + (i % 2), 2 + (i % 2), '#FFF6D8', 'opacity=".5"')) +
    [238, 484]
      .map((y) => rect(8, y, RACK.width - 16, 20, 8, soft('#E2A65C')) + gleam(18, y + 3, RACK.width - 36, 4, 0.5))
      .join('') +
    rect(12, 12, RACK.width - 24, 24, 22, down('#2B275766', '#2B275700')) +
    gleam(24, 4, RACK.width - 48, 4, 0.6),
  { shadow: 'rest', density: 0.8 },
);

/** A hot plate. Its knob and its glow are separate pictures. */
export const heater = (width: number, height: number) =>
  svg(
    width,
    height,
    path(`M26 34H${width - 26}L${width - 4} ${height - 10}q0 10-12 10H16q-12 0-12-10z`, soft('#5C6FB8')) +
      gleam(40, 42, width - 80, 6, 0.4) +
      rect(14, 6, width - 132, 34, 14, across('#8590A8', '#DDE5F0', '#76819A')) +
      rect(30, 0, width - 164, 16, 8, '#4A4458') +
      [60, 92, 124].map((x) => oval(x, 82, 6, 6, COLOURS.honey)).join('') +
      rect(158, 74, 88, 16, 8, darker('#5C6FB8', 0.4)),
    { shadow: 'rest' },
  );

/**
 * The dark disc lies 5 lower than the bright one, and the strip that remains visible looks like
 * the thickness of the knob. Together they fill the height of 104: 55 + 49.
 */
export const knob = svg(
  104,
  104,
  oval(52, 55, 50, 49, darker(COLOURS.coral, 0.4)) +
    oval(52, 50, 50, 49, soft(COLOURS.coral)) +
    oval(52, 50, 36, 35, soft(lighter(COLOURS.coral, 0.3))) +
    path('M52 26C64 42 70 50 68 60C66 70 60 74 52 74S38 70 36 60C34 50 46 44 52 26z', '#FFF6E0') +
    oval(52, 64, 7, 8, '#FFB03B'),
  { shadow: 'lift' },
);

/**
 * The radii of 170 and 60 are half the picture, and the glow reaches an opacity of 00 there, so no
 * hard edge shows above the hot plate.
 */
export const heat = svg(340, 120, oval(170, 60, 170, 60, glow('#FFB03BE0', '#FF6B3B88', '#FF6B3B00')), {
  density: 0.5,
});
