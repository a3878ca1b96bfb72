// Pictures for all quizzes: the stage with its curtains, the sign on which the cat shows numbers, arithmetic signs.

import { art, svg } from '../art/define.ts';
import { across, down, gleam, glow, line, oval, path, put, rect } from '../art/paint.ts';

const CURTAIN = { width: 920, height: 1000 };
const FOLD = 115;

/** Half of a stage curtain, to be tinted. Its inner edge is on the right. */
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

/**
 * Half of the stage: floor boards, and the front with its lamps. Its inner edge is on the right, and it is tall enough
 * for tablets.
 */
const stage = svg(
  CURTAIN.width,
  460,
  [
    rect(0, 0, CURTAIN.width, 76, 0, down('#F0B27C', '#D98F58')),
    line('M150 76L300 0M420 76L520 0M690 76L740 0M920 76V0', 4, '#A9592C', 'opacity=".35"'),
    rect(0, 0, CURTAIN.width, 5, 0, '#FFE2BC', 'opacity=".7"'),
    rect(0, 70, CURTAIN.width, 390, 0, down('#A9592C', '#8A4726', '#6B351D')),
    rect(0, 68, CURTAIN.width, 9, 0, '#FFD39B'),
    ...Array.from({ length: 6 }, (_, i) => {
      const x = 74 + i * 154;
      return (
        oval(x, 66, 70, 46, glow('#FFF3B0CC', '#FFE08A00')) +
        path(`M${x - 24} 74a24 22 0 0 1 48 0z`, down('#FFFBE0', '#FFD65C')) +
        rect(x - 29, 72, 58, 10, 5, '#7A4526')
      );
    }),
  ].join(''),
  { density: 0.75 },
);

/** The spotlight. */
const spot = svg(600, 600, oval(300, 300, 300, 300, glow('#FFFFFF', '#FFFFFFC0', '#FFFFFF00')), { density: 0.3 });

/** Darkness around the middle of the stage. */
const dark = svg(
  900,
  500,
  `<radialGradient id="dark" cx=".5" cy=".46" r=".62"><stop offset=".34" stop-color="#4A1F3E" stop-opacity="0"/><stop offset="1" stop-color="#3A1636" stop-opacity=".78"/></radialGradient><rect width="900" height="500" fill="url(#dark)"/>`,
  { density: 0.3 },
);

/** A spectator in the first row, seen from behind against the light. The shoulders are visible only on tablets. */
const viewer = svg(
  230,
  400,
  path(
    'M34 70L40 14c1-9 10-12 17-6L92 36q23-5 46 0l35-28c7-6 16-3 17 6l6 56c10 14 14 30 12 46-3 26-18 40-38 49 34 16 56 52 56 105V400H4V270c0-53 22-89 56-105C40 156 25 142 22 116c-2-16 2-32 12-46z',
    down('#8A4E6E', '#4A2344', '#35183A'),
  ) + line('M96 44q19-4 38 0', 5, '#FFD9A8', 'opacity=".5"'),
  { density: 0.75 },
);

/** A card that hangs from above. It explains the quiz with a picture and a few words. */
const card = svg(
  320,
  300,
  [
    rect(0, 6, 320, 294, 34, '#C98748'),
    rect(0, 0, 320, 292, 34, down('#FBD3A3', '#E8A968')),
    rect(13, 13, 294, 264, 25, down('#FFFDF6', '#FFF3DE')),
    ...[60, 260].map((x) => oval(x, 14, 11, 11, '#8A5230') + oval(x, 12, 7, 7, '#FFE2BC')),
  ].join(''),
  { shadow: 'rest', density: 1 },
);

/** A board with round corners, like the ones that are carried through a boxing ring. */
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
  'quiz/dark': dark,
  'quiz/viewer': viewer,
  'quiz/card': card,
  'quiz/sign/0': mark(line('M-20 0H20', 10, '#fff')),
  'quiz/sign/1': mark(line('M-20 0H20M0-20V20', 10, '#fff')),
  'quiz/sign/2': mark(line('M-15-15L15 15M15-15L-15 15', 10, '#fff')),
  'quiz/sign/3': mark(line('M-20-9H20M-20 9H20', 10, '#fff')),
  /** A teacher's red tick. */
  'quiz/right': svg(66, 62, line('M8 32c7 5 12 12 16 22C32 32 42 18 58 8', 10, '#FF5F4E')),
  /** A marker stroke, to be stretched and tinted. */
  'quiz/marker': svg(
    120,
    80,
    path('M14 8C50 2 80 6 108 4c8 10 8 22 6 34s4 24-4 38C74 80 44 76 10 78 2 64 8 50 6 38S4 18 14 8z', '#fff'),
    { slice: [30, 20, 30, 20] },
  ),
  /** A heart for each life that is left. */
  'quiz/life': svg(
    64,
    60,
    `${path('M32 57C-4 34-2 6 16 3c9-1 14 5 16 10C34 8 39 2 48 3c18 3 20 31-16 54z', down('#FF9482', '#F4523F'))}${put(18, 17, oval(0, 0, 8, 5, '#fff', 'opacity=".7"'), 35)}`,
    { shadow: 'lift' },
  ),
  /** The dark shape that replaces the heart of a lost life. */
  'quiz/life/lost': svg(
    64,
    60,
    path('M32 57C-4 34-2 6 16 3c9-1 14 5 16 10C34 8 39 2 48 3c18 3 20 31-16 54z', '#6B3F2A', 'opacity=".28"'),
  ),
});
