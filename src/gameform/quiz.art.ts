// What all quizzes need: curtains, the board on which the cat holds up its numbers, signs of arithmetic.

import { art, svg } from '../art/define.ts';
import { across, down, gleam, glow, line, oval, path, put, rect } from '../art/paint.ts';

const CURTAIN = { width: 920, height: 1000 };
const FOLD = 115;

/** Half of a stage's curtain, to be tinted; its inner edge is on the right. */
const curtain = svg(
  CURTAIN.width,
  CURTAIN.height,
  [
    rect(0, 0, CURTAIN.width, CURTAIN.height, 0, '#fff'),
    ...Array.from({ length: 8 }, (_, i) =>
      path(
        `M${i * FOLD} 0h${FOLD}c10 330-14 670 0 1000h${-FOLD}c14-330-10-670 0-1000z`,
        across('#C9B6BC', '#FFFFFF', '#F1E6E8', '#B49AA4'),
      ),
    ),
    rect(0, 0, CURTAIN.width, 210, 0, down('#8A647299', '#8A647200')),
    rect(0, 820, CURTAIN.width, 180, 0, down('#8A647200', '#8A647288')),
    rect(CURTAIN.width - 20, 0, 20, CURTAIN.height, 0, across('#FFFFFF', '#E6D6DA')),
  ].join(''),
  { density: 0.75 },
);

/** Half of the stage before it, its inner edge on the right: boards, and the front on which the task is written, as deep as a tablet sees. */
const stage = svg(
  CURTAIN.width,
  460,
  [
    rect(0, 0, CURTAIN.width, 76, 0, down('#F0B27C', '#D98F58')),
    line('M150 76L300 0M420 76L520 0M690 76L740 0M920 76V0', 4, '#A9592C', 'opacity=".35"'),
    rect(0, 0, CURTAIN.width, 5, 0, '#FFE2BC', 'opacity=".7"'),
    rect(0, 70, CURTAIN.width, 390, 0, down('#A9592C', '#8A4726', '#6B351D')),
    rect(0, 68, CURTAIN.width, 9, 0, '#FFD39B'),
  ].join(''),
  { density: 0.75 },
);

/** The light that finds the star. */
const spot = svg(600, 600, oval(300, 300, 300, 300, glow('#FFFFFF', '#FFFFFFC0', '#FFFFFF00')), { density: 0.3 });

/** A round board like those that are carried through a boxing ring. */
const sign = svg(
  300,
  270,
  `${rect(0, 6, 300, 264, 70, '#C98748')}${rect(0, 0, 300, 262, 70, down('#FBD3A3', '#E8A968'))}${gleam(46, 8, 208, 7, 0.6)}${rect(18, 18, 264, 226, 54, '#C98748', 'opacity=".5"')}${rect(18, 22, 264, 222, 54, down('#FFFDF6', '#FFF0D8'))}`,
  { shadow: 'rest' },
);

const mark = (body: string) => svg(64, 64, put(32, 32, body));

export const quizPictures = art({
  'quiz/curtain': curtain,
  'quiz/sign': sign,
  'quiz/stage': stage,
  'quiz/spot': spot,
  'quiz/sign/0': mark(line('M-20 0H20', 10, '#fff')),
  'quiz/sign/1': mark(line('M-20 0H20M0-20V20', 10, '#fff')),
  'quiz/sign/2': mark(line('M-15-15L15 15M15-15L-15 15', 10, '#fff')),
  'quiz/sign/3': mark(line('M-20-9H20M-20 9H20', 10, '#fff')),
  /** The tick of a teacher who is pleased. */
  'quiz/right': svg(66, 62, line('M8 32c7 5 12 12 16 22C32 32 42 18 58 8', 10, '#FF5F4E')),
  /** A stroke of a marker, to be stretched and tinted. */
  'quiz/marker': svg(
    120,
    80,
    path('M14 8C50 2 80 6 108 4c8 10 8 22 6 34s4 24-4 38C74 80 44 76 10 78 2 64 8 50 6 38S4 18 14 8z', '#fff'),
    { slice: [30, 20, 30, 20] },
  ),
  /** A life, and where it was. */
  'quiz/life': svg(
    64,
    60,
    `${path('M32 57C-4 34-2 6 16 3c9-1 14 5 16 10C34 8 39 2 48 3c18 3 20 31-16 54z', down('#FF9482', '#F4523F'))}${put(18, 17, oval(0, 0, 8, 5, '#fff', 'opacity=".7"'), 35)}`,
    { shadow: 'lift' },
  ),
  'quiz/life/lost': svg(
    64,
    60,
    path('M32 57C-4 34-2 6 16 3c9-1 14 5 16 10C34 8 39 2 48 3c18 3 20 31-16 54z', '#6B3F2A', 'opacity=".28"'),
  ),
});
