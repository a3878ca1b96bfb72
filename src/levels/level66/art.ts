// A small bar at night, with dice, cups, two green drinks, and the white glove with which the cat shows numbers.

import { type Art, art, iconBody, svg } from '../../art/define.ts';
import { pill } from '../../art/kit.ts';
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
  paw,
  put,
  ROOM,
  rect,
  room,
  round,
  rowAt,
  shadowed,
  shelfAt,
  shining,
  soft,
  words,
} from '../../art/rooms.ts';
import { bottle } from '../../art/things.ts';
import { EDGE } from './places.ts';

const lift = { shadow: 'lift' } as const;

// ---- the bar

const tube = (d: string, colour: string, width = 8) =>
  line(d, width * 3.4, colour, 'opacity=".16"') +
  line(d, width * 1.9, colour, 'opacity=".3"') +
  line(d, width, lighter(colour, 0.55));

/** A paw and a glass as neon signs. */
const neon = at(
  -330,
  288,
  `${oval(0, 0, 190, 120, glow('#FF6BAE55', '#FF6BAE00'))}${tube('M-96 26C-104-2-60-12-50 14-40 40-88 52-96 26zM-104-18v1M-86-36v1M-62-36v1M-44-18v1', '#FF6BAE', 9)}${tube('M10-38H76L44 4V40M22 42H66', '#5FE0FF', 7)}${tube('M58-38L74-60', '#FFE27A', 5)}`,
);

const top = 500 - EDGE;

/** A dark wooden table with a round cloth for the dice. */
const table = [
  rect(0, top, ROOM.width, 520, 0, down('#B56B45', '#7A3F2C')),
  rect(0, top, ROOM.width, 30, 0, down('#E9A877', '#B9714A')),
  gleam(0, top + 4, ROOM.width, 6, 0.45),
  Array.from({ length: 7 }, (_, i) =>
    line(`M0 ${top + 70 + i * 62}H${ROOM.width}`, 3, '#4A2018', 'opacity=".16"'),
  ).join(''),
  shadowed(oval(900, top + 196, 690, 190, '#2E6F66')),
  oval(900, top + 190, 690, 188, soft('#3D9688')),
  oval(900, top + 190, 660, 172, 'none', 'stroke="#FFD978" stroke-width="4" stroke-dasharray="16 12" opacity=".6"'),
  oval(900, top + 120, 560, 120, glow('#D9FFE455', '#D9FFE400')),
];

const back = room(
  {
    light: 'lamp',
    wall: ['#A887C9', '#E7A0B8'],
    pattern: 'planks',
    ink: ['#5A3A78', 0.2],
    horizon: EDGE,
    floor: ['#8A4A34', '#6B3424'],
    ground: 'plain',
    skirting: '#8A4A34',
  },
  shelfAt(420, 96, 420, COLOURS.cocoa),
  rowAt(
    420,
    96,
    400,
    [
      bottle(COLOURS.leaf, 44, 112),
      bottle(COLOURS.honey, 40, 96, COLOURS.coral),
      'cocktail-glass',
      bottle(COLOURS.rose, 46, 118),
      bottle(COLOURS.sky, 40, 92, COLOURS.honey),
      'tropical-drink',
    ],
    84,
  ),
  ...table,
  shining(neon),
);

// ---- dice

const PIPS: Record<number, [x: number, y: number][]> = {
  1: [[0, 0]],
  2: [
    [-1, -1],
    [1, 1],
  ],
  3: [
    [-1, -1],
    [0, 0],
    [1, 1],
  ],
  4: [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ],
  5: [
    [-1, -1],
    [1, -1],
    [0, 0],
    [-1, 1],
    [1, 1],
  ],
  6: [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
    [-1, 1],
    [1, 1],
  ],
};

const pips = (number: number, size: number) =>
  PIPS[number]!.map(([x, y]) =>
    number === 1
      ? put(0, size * 0.02, paw('#F4523F'), 0, size / 105)
      : oval(x * size * 0.25, y * size * 0.25, size * 0.085, size * 0.085, number === 4 ? '#F4523F' : '#4A2A18'),
  ).join('');

const die = (number: number) =>
  svg(
    80,
    84,
    [
      rect(2, 8, 76, 76, 19, '#C9AE97'),
      rect(2, 0, 76, 76, 19, down('#FFFFFF', '#F3E6DA')),
      rect(7, 5, 66, 66, 15, 'none', 'stroke="#fff" stroke-width="3"'),
      put(40, 38, pips(number, 78)),
    ].join(''),
    lift,
  );

type Pip = 1 | 2 | 3 | 4 | 5 | 6;

/** Draws a picture for each number of pips: "die1" and so on. */
const each = <Name extends string>(name: Name, draw: (number: number) => Art) =>
  Object.fromEntries([1, 2, 3, 4, 5, 6].map((number) => [`${name}${number}`, draw(number)])) as Record<
    `${Name}${Pip}`,
    Art
  >;

// ---- cups and glasses

const LEATHER = across('#D98A5C', '#B5613C', '#7F3D26');

const cup = svg(
  200,
  190,
  [
    path('M36 14C60 0 140 0 164 14L192 168C170 190 30 190 8 168z', LEATHER),
    oval(100, 16, 64, 14, '#E9A877'),
    path('M20 128C60 146 140 146 180 128L184 148C140 166 60 166 16 148z', '#FFD978'),
    line('M52 28L36 118M148 28L164 118', 3, '#FFE0B8', 'opacity=".5" stroke-dasharray="9 8"'),
    put(100, 78, paw('#FFE0B8', 'opacity=".85"'), 0, 1),
    path('M50 26L34 120 52 124 64 24z', '#fff', 'opacity=".22"'),
  ].join(''),
  { ...lift, density: 1.1 },
);

/** A cup that lies on its side, with its opening visible. */
const lying = svg(
  190,
  170,
  put(
    95,
    85,
    [
      path('M-78-44C-92-20-92 20-78 44L62 74C92 50 92-50 62-74z', down('#D98A5C', '#8A4329')),
      path('M-72-42L58-70 52-56-74-30z', '#fff', 'opacity=".25"'),
      oval(62, 0, 27, 74, '#FFD978'),
      oval(66, 0, 21, 64, across('#4A2018', '#7A3F2C')),
    ].join(''),
    10,
  ),
  { ...lift, density: 1.1 },
);

const GLASS = 'M12 8H108L96 142C94 152 26 152 24 142z';

const glass = svg(
  120,
  170,
  [
    path(GLASS, '#FFFFFF', 'opacity=".14"'),
    path('M12 8H108L107 20H13z', '#fff', 'opacity=".5"'),
    line('M24 24L34 130', 7, '#fff', 'opacity=".75"'),
    line('M12 8H108', 5, '#fff', 'opacity=".9"'),
    path('M24 140C26 152 94 152 96 140L94 154C80 164 40 164 26 154z', '#E9FBFF', 'opacity=".8"'),
  ].join(''),
  lift,
);

/** A drink that fills this share of the glass. */
const drink = (share: number, leaf = '') => {
  const y = 146 - 112 * share;
  const inset = 12 + ((y - 8) / 134) * 12;
  return svg(
    120,
    170,
    `${path(`M${inset + 3} ${y}H${117 - inset}L93 141C91 150 29 150 27 141z`, down('#B9EE6E', '#4FB254'))}${oval(60, y, 57 - inset, 6, '#E6FFC0')}${oval(48, 124, 4, 4, '#fff', 'opacity=".6"')}${oval(70, 112, 3, 3, '#fff', 'opacity=".6"')}${leaf}`,
  );
};

const mint = put(78, 30, iconBody('herb', 0, 0, 52, -18));

// ---- the glove that shows numbers

/** 0 is the thumb, 1 to 4 are the fingers, beginning with the index finger. */
type Finger = 0 | 1 | 2 | 3 | 4;
const HANDS: Finger[][] = [[], [1], [1, 2], [1, 2, 3], [1, 2, 3, 4], [0, 1, 2, 3, 4], [0, 4], [], [0, 1]];

const FINGERS: Record<Finger, string> = {
  0: 'M44 104L14 74',
  1: 'M52 82L40 22',
  2: 'M68 78L67 12',
  3: 'M84 80L94 20',
  4: 'M98 88L120 40',
};

const CUFF = `${path('M46 128H104L110 158H40z', soft('#FF8FA6'))}${rect(36, 150, 78, 16, 8, '#FFB3C4')}`;

function hand(number: number) {
  // Seven is shown with three finger tips that meet.
  const pinch = 'M46 104L34 52M56 84L38 46M72 80L46 44';
  const up = number === 7 ? [pinch] : HANDS[number]!.map((finger) => FINGERS[finger]);
  const folded = ([1, 2, 3, 4] as const).filter(
    (finger) => !HANDS[number]!.includes(finger) && !(number === 7 && finger < 3),
  );
  const knuckles = folded.map((finger) =>
    oval(36 + finger * 17, 84 + (finger === 4 ? 6 : 0), 12, 13, '#FFFFFF', 'stroke="#D9C8BE" stroke-width="3"'),
  );
  const thumb =
    HANDS[number]!.includes(0) || number === 7
      ? ''
      : line('M46 110L72 104', 20, '#D9C8BE') + line('M46 110L72 104', 15, '#FFFFFF');
  return svg(
    140,
    170,
    [
      CUFF,
      up.map((finger) => line(finger, 27, '#D9C8BE')).join(''),
      oval(74, 108, 40, 34, '#FFFFFF', 'stroke="#D9C8BE" stroke-width="4"'),
      up.map((finger) => line(finger, 21, '#FFFFFF')).join(''),
      knuckles.join(''),
      thumb,
    ].join(''),
    { ...lift, density: 1.1 },
  );
}

const gloves = Object.fromEntries(HANDS.map((_, number) => [`shou${number}`, hand(number)])) as Record<
  `shou${0 | 7 | 8 | Pip}`,
  Art
>;

const face = (colour: 'white' | 'honey', number: number) =>
  svg(92, 92, pill(colour, 92, 92, 24) + put(46, 42, pips(number, 76)), { ...lift, density: 1.2 });

export default art({
  room: back,
  ...each('die', die),
  ...each('face', (number) => face('white', number)),
  ...each('chosen', (number) => face('honey', number)),
  cup,
  lying,
  glass,
  man: drink(0.9, mint),
  ban: drink(0.6),
  ban1: drink(0.3),
  ...gloves,
  bow: svg(
    110,
    80,
    path('M55 40L8 6C-2 20-2 60 8 74zM55 40L102 6C112 20 112 60 102 74z', soft('#FF6B8A')) +
      oval(55, 40, 15, 16, round('#FF9FB4')),
    lift,
  ),
  blush: svg(
    230,
    54,
    oval(30, 27, 30, 22, glow('#FF5A7A', '#FF5A7A88', '#FF5A7A00')) +
      oval(200, 27, 30, 22, glow('#FF5A7A', '#FF5A7A88', '#FF5A7A00')),
    { density: 0.6 },
  ),
  sweat: svg(
    34,
    48,
    path('M17 2C22 16 32 22 32 33A15 14 0 0 1 2 33C2 22 12 16 17 2z', down('#E4F8FF', '#6CC8F5')) +
      oval(11, 33, 4, 7, '#fff', 'opacity=".8"'),
    lift,
  ),
  note: svg(
    56,
    62,
    path('M18 6L52 0V44A11 9 0 1 1 44 36V16L26 19V52A11 9 0 1 1 18 44z', down('#FFE27A', '#FF9C5A')),
    lift,
  ),
  board: svg(
    292,
    196,
    [
      rect(0, 6, 292, 190, 24, '#5A3424'),
      rect(0, 0, 292, 188, 24, soft('#C98748')),
      rect(14, 14, 264, 158, 14, down('#3F5B52', '#2F463F')),
      line('M30 158q40-8 84-2', 5, '#fff', 'opacity=".14"'),
      rect(228, 164, 34, 9, 4, '#FFFDF6'),
    ].join(''),
    { ...lift, density: 1 },
  ),
  wild: svg(
    210,
    74,
    rect(0, 3, 210, 71, 14, '#E7C9A8') +
      rect(0, 0, 210, 70, 14, '#FFF9EC') +
      put(36, 35, paw('#F4523F'), 0, 0.72) +
      words('能当任何点', 132, 45, 27, darker('#D98A52', 0.4)),
    { ...lift, density: 1, turn: -3 },
  ),
  dial: svg(
    270,
    112,
    rect(0, 6, 270, 106, 40, '#5A3424') +
      rect(0, 0, 270, 104, 40, soft('#FFF1DA')) +
      rect(84, 8, 102, 88, 26, '#FFD978', 'opacity=".75"'),
    { ...lift, density: 1 },
  ),
});
