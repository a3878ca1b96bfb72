// A chopping board in a bright kitchen, a fish, and the weapons of a hungry cat.

import { fish } from '../../art/animals.ts';
import { fromAbove } from '../../art/cameras.ts';
import { catArm } from '../../art/catArm.ts';
import { art, icon, svg } from '../../art/define.ts';
import { button } from '../../art/kit.ts';
import { filled } from '../../art/materials.ts';
import {
  across,
  at,
  down,
  gleam,
  glow,
  line,
  oval,
  path,
  put,
  ROOM,
  rect,
  round,
  shadowed,
  soft,
  thing,
  words,
} from '../../art/rooms.ts';
import { cloth, dish } from '../../art/things.ts';
import { BOARD, EDGE, FISH, LANES } from './lanes.ts';

const lift = { shadow: 'lift' } as const;

const [left, right] = [BOARD.x - BOARD.width / 2, BOARD.x + BOARD.width / 2];

const groove = (y: number) =>
  at(0, y, line(`M${left + 60} 0H${right - 60}`, 5, '#8A4A24', 'opacity=".28" stroke-dasharray="46 20"'));

/** Marks of the knife on the board. */
const cuts = [
  [-330, 150, 70, 12],
  [-80, 60, 90, -8],
  [140, -110, 80, 16],
  [-300, -230, 80, -14],
  [260, 170, 60, 6],
  [-370, -70, 60, 20],
]
  .map(([x, y, far, turn]) => at(x!, y!, line(`M${-far!} 0H${far}`, 4, '#8A4A24', 'opacity=".2"'), turn))
  .join('');

const board = at(
  BOARD.x,
  BOARD.y,
  shadowed(put(-BOARD.width / 2, -BOARD.height / 2, filled('board', BOARD.width, BOARD.height))),
);

const swimmer = (look: Parameters<typeof fish>[0], more = '') => svg(290, 216, put(126, 108, fish(look) + more), lift);

/** The torch points to the left. Its nozzle is at the left edge of the picture. */
const torch = svg(
  210,
  110,
  [
    rect(0, 40, 74, 26, 8, down('#E9EEF3', '#98A6B5')),
    rect(0, 36, 18, 34, 7, down('#7E8B9A', '#4C5966')),
    path('M66 32h36l20 10v24l-20 10H66z', down('#C3CED9', '#7F8E9D')),
    rect(108, 12, 100, 86, 30, soft('#5FB0E8')),
    rect(126, 40, 66, 30, 10, '#FFF6E6'),
    path('M160 42c8 10 12 12 12 18a11 10 0 0 1-22 0c0-4 3-8 10-18z', '#FF7A45'),
    gleam(124, 20, 66, 8, 0.6),
  ].join(''),
  lift,
);

/** One long flame, which comes from the right. */
const flame = svg(
  900,
  150,
  [
    path(
      'M900 62C820 40 760 20 690 34C640 8 590 22 540 14C480 2 430 26 370 12C300 0 250 30 190 16C120 8 60 40 0 74C60 100 110 140 180 128C250 150 300 118 370 138C430 150 480 122 540 136C590 146 640 118 690 122C760 130 820 108 900 88z',
      across('#FF5A3C00', '#FF5A3C', '#FF7A35', '#FFA13A'),
    ),
    path(
      'M900 66C820 52 740 40 660 50C580 34 500 46 420 38C320 30 220 50 110 76C220 100 320 118 420 110C500 116 580 108 660 104C740 108 820 96 900 84z',
      across('#FFB03B00', '#FFB03B', '#FFD45A', '#FFE68A'),
    ),
    path(
      'M900 68C800 60 680 60 560 66C470 66 380 72 300 76C380 82 470 86 560 88C680 92 800 88 900 82z',
      across('#FFF6D000', '#FFF3C0', '#FFFFFF'),
    ),
  ].join(''),
);

/** A cleaver. Its blade is as long as the board is deep, and its edge points to the left. */
const cleaver = svg(
  210,
  700,
  [
    rect(82, 0, 56, 190, 24, soft('#A9592C')),
    [40, 96, 150].map((y) => oval(110, y, 7, 7, '#FFE0A8')).join(''),
    rect(70, 168, 80, 34, 10, down('#B9C4CF', '#7E8B9A')),
    path(
      'M24 196H176c14 0 22 8 22 22V672c0 14-10 24-24 24H40C14 560 10 330 24 196z',
      across('#F7FBFF', '#D5DEE8', '#AEBBC8'),
    ),
    path('M24 196C10 330 14 560 40 696H62C38 560 34 330 46 196z', '#FFFFFF', 'opacity=".85"'),
    oval(156, 246, 15, 15, '#6E7C8A'),
    line('M110 300V640', 10, '#fff', 'opacity=".35"'),
  ].join(''),
  lift,
);

/** The cleaver as the cat raises it in the distance. */
const raised = svg(
  120,
  170,
  [
    rect(46, 112, 28, 58, 10, soft('#A9592C')),
    path('M14 8H106V112C106 118 102 120 96 120H24C18 120 14 118 14 112z', across('#F7FBFF', '#D5DEE8', '#AEBBC8')),
    oval(92, 26, 8, 8, '#6E7C8A'),
    path('M14 8H28V120H24C18 120 14 118 14 112z', '#FFFFFF'),
  ].join(''),
  lift,
);

const arrow = (turn: number) => put(0, 0, line('M0 20V-20M-18-4L0-22 18-4', 11, '#fff'), turn);

const life = (colour: string, more = '') =>
  svg(64, 50, put(28, 25, put(0, 0, fish({ colour, mood: 'happy' }), 0, 0.2)) + more);

/** A stamp with an age, for the report at the end. */
const stamp = (age: number, colour: string) =>
  svg(
    96,
    96,
    `${oval(48, 48, 43, 43, '#FFF8EA', `stroke="${colour}" stroke-width="6"`)}${oval(48, 48, 34, 34, 'none', `stroke="${colour}" stroke-width="2.500"`)}${words(`${age}`, 48, 55, 36, colour)}${words('岁', 48, 75, 18, colour)}`,
    { turn: 10 },
  );

const bones = svg(
  290,
  216,
  put(
    126,
    108,
    [
      line('M-40 0H96', 10, '#FFF8EA'),
      [-14, 12, 38, 62]
        .map((x, i) => line(`M${x}-${40 - i * 6}q10 ${40 - i * 6} 0 ${80 - i * 12}`, 9, '#FFF8EA'))
        .join(''),
      path('M92 0C104-34 132-52 148-44C142-20 142 20 148 44C132 52 104 34 92 0z', soft('#FFF3DF')),
      path('M-116 6C-104-46-60-60-30-48C-14-20-14 24-32 48C-64 58-104 44-116 6z', soft('#FFF3DF')),
      line('M-82-22l20 20M-62-22l-20 20', 7, '#7A4526'),
      line('M-104 24c10-8 20-6 26 2', 6, '#7A4526'),
    ].join(''),
  ),
  lift,
);

// ---- around the fish

/** A slice of red onion. */
const ring = (x: number, y: number, size: number, turn = 0) => {
  const band = (share: number, width: number, colour: string) =>
    oval(0, 0, size * share, size * share * 0.88, 'none', `stroke="${colour}" stroke-width="${size * width}"`);
  const rings = [
    band(1, 0.34, '#A94E92'),
    band(0.94, 0.24, '#F7DDF0'),
    band(0.56, 0.24, '#DDA0CB'),
    band(0.54, 0.14, '#FCEFF8'),
  ];
  return at(x, y, shadowed(rings.slice(0, size > 26 ? 4 : 2).join('')), turn);
};

const WET = '#BFE9FA';

const drops = (...all: [x: number, y: number, size: number][]) =>
  all
    .map(([x, y, size]) =>
      at(x, y, oval(0, 0, size, size * 0.8, WET) + oval(-size * 0.3, -size * 0.3, size * 0.3, size * 0.2, '#fff')),
    )
    .join('');

/** The puddle below the fish. */
const puddle = at(
  FISH + 10,
  LANES[0] - 14,
  path(
    'M-176 6C-190-36-120-58-66-50C-20-74 52-70 84-52C146-58 190-28 172 8C184 44 108 62 60 50C10 70-60 66-92 48C-140 54-176 40-176 6z',
    down('#D8F3FD', '#A6DDF4'),
    'opacity=".75"',
  ) + line('M-128-18C-100-36-70-36-44-34M70 34C100 36 126 30 140 18', 6, '#fff', 'opacity=".8"'),
);

/** A pan with hot oil. */
const pan = at(
  -572,
  86,
  shadowed(
    [
      put(0, 0, rect(-20, -250, 40, 160, 18, down('#6E3F2A', '#A9592C')) + oval(0, -226, 8, 8, '#4A2A18'), 98),
      oval(0, 0, 112, 112, down('#5B6470', '#343B45')),
      oval(0, 2, 94, 94, down('#3A414B', '#4F5863')),
      oval(0, 4, 80, 80, round('#FFD66B')),
      path('M-56-24C-40-56 8-64 34-52', 'none', 'stroke="#FFF6D8" stroke-width="9" stroke-linecap="round"'),
    ].join(''),
  ) +
    [
      [-30, 20, 9],
      [14, 34, 12],
      [36, 2, 7],
      [-4, -10, 6],
      [-46, -2, 5],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r!, '#FFEFB0', 'stroke="#F2A93B" stroke-width="2.5"'))
      .join(''),
);

/** The wall behind the worktop. */
const wall = [
  rect(0, 0, ROOM.width, 500 - EDGE, 0, down('#FFE7B8', '#FFD08A')),
  Array.from({ length: 23 }, (_, i) => rect(i * 80 + 5, 0, 30, 500 - EDGE, 0, '#FFF3D6', 'opacity=".55"')).join(''),
  rect(0, 500 - EDGE - 26, ROOM.width, 26, 0, down('#E8A25E00', '#A9592C66')),
  rect(0, 500 - EDGE, ROOM.width, 14, 0, down('#FFFFFF', '#CDEBE4')),
].join('');

export default art({
  room: fromAbove(
    'tiles',
    { light: 'noon', colour: '#8FD6CB' },
    wall,
    pan,
    thing(cloth('#FF9C8A', 230, 150), -800, -40, 1, 78),
    thing(dish('#FFFFFF', 230), 790, 60),
    thing('lemon', 765, 76, 92, 20),
    thing('lemon', 826, 36, 84, -30),
    thing('leafy-green', 770, -330, 150, -24),
    thing('salt', -790, -400, 110),
    board,
    cuts,
    groove((LANES[0] + LANES[1]) / 2),
    groove((LANES[1] + LANES[2]) / 2),
    puddle,
    drops(
      [FISH - 214, LANES[0] + 30, 12],
      [FISH + 230, LANES[0] - 36, 15],
      [FISH + 268, LANES[0] + 4, 9],
      [FISH + 96, LANES[0] + 84, 8],
    ),
    ring(420, 150, 44, 12),
    ring(344, 182, 28),
    ring(470, 84, 22),
    ring(-396, -238, 34, -10),
    ring(-420, 30, 20),
    ring(452, -236, 30, 20),
  ),
  鱼: swimmer({ colour: '#6FC3F0', mood: 'calm' }),
  鱼怕: swimmer(
    { colour: '#6FC3F0', mood: 'sad' },
    path('M-70-62c-9 13-12 18-12 24a12 11 0 0 0 24 0c0-6-3-11-12-24z', '#E4F8FF', 'stroke="#3F9FD0" stroke-width="3"'),
  ),
  鱼红: swimmer(
    { colour: '#FF6B4A', mood: 'sad' },
    [-60, 0, 54].map((x) => line(`M${x}-86c8-10-8-16 0-28`, 6, '#fff', 'opacity=".8"')).join(''),
  ),
  鱼骨: bones,
  影子: svg(230, 70, oval(115, 35, 112, 32, glow('#6B3F2A66', '#6B3F2A44', '#6B3F2A00'))),
  torch,
  arm: catArm(640),
  flame,
  cleaver,
  raised,
  warning: svg(
    190,
    190,
    `${path('M95 12c8 0 12 4 16 11l68 122c8 14 0 27-16 27H27c-16 0-24-13-16-27L79 23c4-7 8-11 16-11z', soft('#FF6B5C'), 'stroke="#fff" stroke-width="9" stroke-linejoin="round"')}${put(95, 112, `${path('M-34-30H30c8 0 12 4 12 11V9H-28C-36-4-38-16-34-30z', down('#FFFFFF', '#DCE5EE'))}${rect(26, 9, 16, 36, 7, '#7A3A1E')}`, 8)}`,
    lift,
  ),
  up: button('honey', 112, 108, arrow(0)),
  down: button('honey', 112, 108, arrow(180)),
  jump: button('coral', 146, 136, put(0, 0, line('M-34 22C-22-30 22-30 34 16M18 8l17 12 11-18', 11, '#fff'))),
  life: life('#D9CFC6'),
  live: life('#6FC3F0'),
  '59': stamp(59, '#8D66CC'),
  '60': stamp(60, '#3F9FD0'),
  '90': stamp(90, '#E8663C'),
  king: icon('crown', 130, { turn: 8 }),
});
