// A hair salon in the savanna, and a giraffe that waits for her turn.

import { svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  down,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { LION, POLE } from './places.ts';

const GRASS = 620;

/** An acacia with a flat crown. `far` makes it paler, from 0 to 1. */
const acacia = (x: number, y: number, size: number, far: number) =>
  put(
    x,
    y,
    line(
      'M0 0C-6-60 4-100-14-150M-4-90C14-120 40-130 62-152M-2-70C-24-104-60-116-84-140',
      17,
      lighter('#7A5236', far),
    ) +
      path(
        'M-190-150C-176-196-96-214-20-206C60-220 170-200 186-154C150-136 90-146 40-140C-20-130-80-148-120-138C-160-130-196-136-190-150z',
        down(lighter('#8FBF4F', far), lighter('#5F9440', far)),
      ) +
      path(
        'M-110-196C-80-238 70-240 104-198C60-180-70-180-110-196z',
        down(lighter('#A5CF5F', far), lighter('#74A848', far)),
      ),
    0,
    size,
  );

const tufts = scatter(26, 1800, 330, (x, y, i) =>
  put(
    x,
    GRASS + 50 + y,
    line(
      'M-16 0Q-14-20-24-34M-5 0Q-6-26-2-44M6 0Q8-22 18-34M15 0Q20-14 30-20',
      5,
      i % 2 ? '#B98A2E' : '#F6DE8A',
      'opacity=".7"',
    ),
    0,
    0.7 + y / 420,
  ),
);

const CURLERS = [
  [-30, -66, '#FF8FB0'],
  [-4, -76, '#8FD8F0'],
  [22, -72, '#FFD25F'],
] as const;

/** The next customer: a giraffe with curlers in her hair. */
const giraffe = at(
  -514,
  60,
  [
    path('M-34 30C-44 160-62 330-66 560H64C50 330 40 160 30 24z', down('#FFD98A', '#EDB356')),
    Array.from({ length: 15 }, (_, i) =>
      put(
        [-22, 24, 0][i % 3]! + (i % 2) * 5,
        74 + i * 30,
        path('M-14-8C-6-18 10-16 15-6C18 8 6 16-6 13C-16 10-18 0-14-8z', '#C27A3C'),
        i * 50,
        0.9 + (i % 4) * 0.12,
      ),
    ).join(''),
    line('M-20-44V-78M12-48V-82', 10, '#E0A24A') + oval(-20, -82, 9, 9, '#8A5230') + oval(12, -86, 9, 9, '#8A5230'),
    put(-48, -20, oval(0, 0, 30, 14, soft('#F2BC60')), 20),
    path('M-40 20C-52-30-30-62 4-60C40-58 56-30 74-6C94 20 92 52 60 56C24 60-30 60-40 20z', down('#FFE09A', '#F0B85C')),
    oval(64, 26, 32, 26, down('#FFF0CC', '#F6CF8C')),
    oval(74, 16, 4, 5, '#8A5230') + oval(58, 14, 4, 5, '#8A5230'),
    line('M48 40q14 10 30 0', 5, '#8A5230'),
    // Her eyelids are low, since she has been waiting for a long time.
    oval(12, -12, 13, 16, '#3E261A') +
      oval(8, -18, 5, 5, '#fff') +
      path('M-4-14C-2-34 26-34 28-12C18-18 6-20-4-14z', '#F0B85C') +
      line('M-4-14C6-21 18-19 28-12', 5, '#6B3F2A'),
    CURLERS.map(([x, y, colour]) =>
      put(
        x,
        y,
        rect(-19, -11, 38, 22, 10, soft(colour)) + line('M-10-9v18M0-9v18M10-9v18', 3, '#fff', 'opacity=".7"'),
        12,
      ),
    ).join(''),
  ].join(''),
);

/** A barber's pole, with the stripes of a zebra. */
const pole = at(
  POLE.x,
  POLE.y,
  [
    shadowed(rect(-21, -130, 42, 250, 14, '#FFFDF5')),
    `<clipPath id="pole"><rect x="-21" y="-130" width="42" height="250" rx="14"/></clipPath><g clip-path="url(#pole)">${Array.from({ length: 9 }, (_, i) => path(`M-30 ${-150 + i * 36}C-8 ${-140 + i * 36} 8 ${-166 + i * 36} 30 ${-160 + i * 36}V${-144 + i * 36}C8 ${-148 + i * 36}-8 ${-122 + i * 36}-30 ${-130 + i * 36}z`, '#4A3E42')).join('')}</g>`,
    rect(-13, -126, 7, 240, 3, '#fff', 'opacity=".7"'),
    oval(0, -146, 27, 27, down('#FFE27A', '#F0A030')) + oval(-8, -154, 7, 6, '#fff', 'opacity=".8"'),
    rect(-32, 114, 64, 20, 9, soft(COLOURS.coral)),
    line('M0 134V250', 18, '#8A5A3C'),
  ].join(''),
);

export const savanna = svg(
  1800,
  1000,
  [
    rect(0, 0, 1800, GRASS + 10, 0, down('#3FBFD6', '#B9ECDD', '#FFF3C2')),
    oval(1230, 210, 250, 250, glow('#FFFBD8', '#FFF3B088', '#FFF3B000')),
    oval(1230, 210, 62, 62, '#FFF3B0'),
    path(
      `M0 ${GRASS - 30}C180 ${GRASS - 120} 330 ${GRASS - 110} 480 ${GRASS - 40}C640 ${GRASS - 220} 760 ${GRASS - 230} 900 ${GRASS - 50}C1160 ${GRASS - 130} 1420 ${GRASS - 120} 1800 ${GRASS - 30}V${GRASS + 20}H0z`,
      down('#9CCFC4', '#C9DDB0'),
    ),
    path(
      `M660 ${GRASS - 178}C700 ${GRASS - 206} 740 ${GRASS - 214} 778 ${GRASS - 188}C752 ${GRASS - 176} 742 ${GRASS - 196} 722 ${GRASS - 172}C700 ${GRASS - 190} 690 ${GRASS - 168} 660 ${GRASS - 178}z`,
      '#FFFFFF',
      'opacity=".9"',
    ),
    rect(0, GRASS, 1800, 400, 0, down('#F6D878', '#D9A444')),
    acacia(1130, GRASS + 20, 0.62, 0.3),
    acacia(700, GRASS + 14, 0.42, 0.4),
    acacia(1560, GRASS + 50, 1.5, 0),
    acacia(190, GRASS + 40, 1.2, 0.08),
    tufts,
    oval(LION.x + 900, 940, 460, 90, '#8A5A1E', 'opacity=".22"'),
    giraffe,
    pole,
  ].join(''),
);
