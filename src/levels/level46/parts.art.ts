// The parts of the rocket: bottles, caps, screws, paper and a lot of tape.

import { type Art, svg } from '../../art/define.ts';
import {
  across,
  COLOURS,
  cut,
  darker,
  down,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  soft,
} from '../../art/rooms.ts';
import { BOTTLE, CAP, LONG, SHORT } from './places.ts';

const lift = { shadow: 'lift' } as const;
const RED = '#F4604F';
const DASHES = 'stroke-dasharray="9 8"';

/** A bottle of soda, drawn in greys, since the scene gives each bottle its own colour. */
export const bottle = svg(
  BOTTLE.width,
  BOTTLE.height,
  [
    path(
      'M30 4h32v22C62 42 92 44 92 74v68c0 12-6 18-16 18H16C6 160 0 154 0 142V74C0 44 30 42 30 26z',
      across('#EFEFEF', '#FFFFFF', '#DEDEDE'),
    ),
    rect(27, 16, 38, 8, 4, '#DCDCDC'),
    path(
      'M8 78C10 62 30 54 40 40h12C62 54 82 62 84 78v62c0 8-4 12-10 12H18c-6 0-10-4-10-12z',
      down('#DADADA', '#C4C4C4'),
      'opacity=".8"',
    ),
    [28, 60].map((x) => path(`M${x} 160v-8q2-9 8-9t8 9v8z`, '#B4B4B4', 'opacity=".7"')).join(''),
    scatter(9, 62, 74, (x, y, i) =>
      oval(x + 15, y + 66, 2.5 + (i % 3) * 1.3, 2.5 + (i % 3) * 1.3, '#fff', 'opacity=".9"'),
    ),
    line('M15 80C17 68 26 60 32 52', 8, '#fff', 'opacity=".95"'),
    line('M14 92v42', 7, '#fff', 'opacity=".8"'),
    line('M80 84v54', 4, '#fff', 'opacity=".5"'),
  ].join(''),
  lift,
);

export const cap = svg(
  CAP.width,
  CAP.height,
  [
    rect(1, 3, 44, 23, 7, down('#FFFFFF', '#D2D2D2')),
    Array.from({ length: 7 }, (_, i) => line(`M${8 + i * 5} 11v11`, 2, '#9A9A9A', 'opacity=".55"')).join(''),
    rect(3, 1, 40, 8, 4, '#FFFFFF'),
  ].join(''),
  lift,
);

/** Marks a missing cap. */
export const noCap = svg(
  CAP.width,
  CAP.height,
  rect(2, 2, 42, 23, 7, '#FFF8E0', 'opacity=".45"') +
    rect(2, 2, 42, 23, 7, 'none', 'stroke="#D9622B" stroke-width="3.5" stroke-dasharray="7 5"'),
);

/** A screw that stands on its point. It has no head: a cap serves as one. */
const screw = (height: number, colour: string) =>
  svg(
    44,
    height,
    [
      rect(13, 2, 18, height - 8, 5, across(lighter(colour, 0.5), colour, darker(colour, 0.3))),
      ...Array.from({ length: Math.floor((height - 20) / 8) }, (_, i) =>
        line(`M12 ${15 + i * 8}l20-5`, 3.5, darker(colour, 0.34), 'opacity=".65"'),
      ),
      path(`M13 ${height - 10}h18l-6 10h-6z`, darker(colour, 0.3)),
    ].join(''),
    lift,
  );

export const short = screw(SHORT.height, '#F0B23E');
export const long = screw(LONG.height, '#7FA6CE');

// ---- paper

const STRIP = { width: 98, height: 32 };
/** A white paper strip with paws. Four strips make a sheet. */
export const strip = svg(
  STRIP.width,
  STRIP.height,
  rect(0, 1, 98, 30, 4, down('#FFFFFF', '#F0E9E2')) +
    [18, 49, 80].map((x, i) => put(x, 17, paw(['#FFB0A4', '#8FD8C0', '#9CC8F2'][i]!), i % 2 ? 12 : -12, 0.36)).join(''),
  lift,
);

/** The line along which the strips are cut apart. */
export const dashes = svg(98, 6, line('M4 3H94', 4, '#F0705E', DASHES));

const FIN = 'M2 6C30 10 60 46 62 104C62 116 54 118 46 114L2 92z';

export const fin = svg(
  66,
  120,
  path(FIN, down(lighter(RED, 0.2), darker(RED, 0.12))) +
    line('M12 22C30 32 48 60 51 98', 5, '#fff', 'opacity=".4"') +
    put(24, 72, heart('#FFE3A8'), -14, 0.62),
  lift,
);

/** Red paper, with the outline of a fin to be cut out. */
export const redPaper = svg(
  84,
  126,
  rect(0, 0, 84, 126, 5, down(lighter(RED, 0.2), darker(RED, 0.06))) +
    path('M62 0h17q5 0 5 5v17z', lighter(RED, 0.55)) +
    put(9, 3, line(FIN, 3.5, '#fff', DASHES)),
  lift,
);

// ---- two more bottles, of which only a part is needed

const BLUE = '#5FB4EC';
const glassy = across(lighter(BLUE, 0.45), lighter(BLUE, 0.1), darker(BLUE, 0.1));

const cabinBody = (top: number) =>
  rect(4, top, 92, 78, 15, glassy) +
  rect(4, top + 60, 92, 11, 5, darker(BLUE, 0.14), 'opacity=".5"') +
  oval(50, top + 36, 31, 31, darker(BLUE, 0.2)) +
  oval(50, top + 36, 26, 26, down('#2F6C9E', '#4A94C8')) +
  line(`M32 ${top + 30}c2-9 8-14 16-15`, 5, '#fff', 'opacity=".75"') +
  line(`M14 ${top + 16}v44`, 6, '#fff', 'opacity=".65"');

export const cabin = svg(100, 80, cabinBody(1), lift);

export const blueBottle = svg(
  100,
  164,
  [
    rect(35, 0, 30, 16, 5, soft(COLOURS.honey)),
    path('M37 14h26v10c0 14 33 18 33 42v14H4V66c0-24 33-28 33-42z', glassy, 'opacity=".62"'),
    path('M4 140h92v10q0 13-13 13H17q-13 0-13-13z', glassy, 'opacity=".62"'),
    cabinBody(66),
    line('M2 66H98M2 144H98', 3.5, '#fff', DASHES),
  ].join(''),
  lift,
);

const NOSE = 'M50 4C64 10 86 36 92 66Q50 78 8 66C14 36 36 10 50 4z';
/** The nose has two ears, because the rocket is for cats. */
const noseBody =
  [-1, 1]
    .map((side) =>
      put(
        50 + side * 27,
        26,
        path('M-14 16C-13-4-7-18 0-22C7-18 13-4 14 16z', soft(COLOURS.coral)) +
          path('M-7 12C-6 0-3-8 0-11C3-8 6 0 7 12z', '#FFD0C6'),
        side * -24,
      ),
    )
    .join('') +
  path(NOSE, across('#FFFFFF', '#FBF4EC', '#DACDC2')) +
  cut(NOSE, rect(0, 0, 100, 25, 0, soft(COLOURS.coral)) + rect(0, 50, 100, 7, 0, COLOURS.coral, 'opacity=".8"')) +
  line('M27 46C30 36 34 28 40 22', 5, '#fff', 'opacity=".85"');

export const nose = svg(100, 76, noseBody, lift);

export const whiteBottle = svg(
  100,
  150,
  [
    path('M8 74Q50 86 92 74V134q0 14-14 14H22Q8 148 8 134z', across('#FFFFFF', '#F6EFE8', '#D8CBC0'), 'opacity=".8"'),
    put(50, 114, paw('#F0B4A8'), 0, 0.62),
    put(0, 6, noseBody),
    line('M5 74Q50 88 95 74', 3.5, '#E8705E', DASHES),
  ].join(''),
  lift,
);

// ---- tools

/** One blade of the scissors. The other one is its mirror image. */
export const blade = svg(
  58,
  170,
  [
    path('M30 4C42 30 44 66 36 96L23 92C22 58 22 30 30 4z', across('#FFFFFF', '#DDE5EC', '#9FACBB')),
    line('M30 88L17 122', 13, darker(COLOURS.mint, 0.06)),
    `<g transform="translate(16 140) rotate(8)"><ellipse rx="13" ry="19" fill="none" stroke="${soft(COLOURS.mint)}" stroke-width="11"/></g>`,
    oval(29, 91, 7, 7, '#5B6470'),
  ].join(''),
  lift,
);

export const piece = svg(
  54,
  24,
  path('M1 3l3 3-3 3 3 3-3 3 3 3-3 3H53l-3-3 3-3-3-3 3-3-3-3 3-3z', down('#FFE58F', '#FFC548'), 'opacity=".93"') +
    [15, 27, 39].map((x) => oval(x, 12, 3.4, 3.4, '#FF8474')).join(''),
);

/** Marks a place for a piece of tape. */
export const mark: Art = svg(
  58,
  28,
  rect(2, 2, 54, 24, 7, '#FFF8E0', 'opacity=".55"') +
    rect(2, 2, 54, 24, 7, 'none', 'stroke="#F08A3C" stroke-width="3.5" stroke-dasharray="7 5"'),
  { density: 1 },
);
