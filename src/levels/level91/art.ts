// A shop on a sledge in the polar night, with a block of ice as its counter. It sells a guitar, a diamond and the moon,
// all made of cake.

import { fish } from '../../art/animals.ts';
import { cake, layers, skin } from '../../art/cakes.ts';
import { cuttery, priceCards } from '../../art/cutting.ts';
import { art } from '../../art/define.ts';
import { shoppers } from '../../art/people.ts';
import {
  at,
  bulbsAt,
  cloudAt,
  down,
  glow,
  line,
  outside,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  scatter,
  shadowed,
  words,
} from '../../art/rooms.ts';
import { GOODS } from './goods.ts';

// ---- goods: the origin is the middle of each, with y downwards

const guitar = cake(
  GOODS.f,
  glow('#FFC070', '#F09A45', '#C9662A'),
  [
    rect(14, -40, 280, 80, 0, down('#A9673A', '#7A4322')),
    ...[40, 70, 100, 130, 160].map((x) => rect(x, -30, 4, 60, 0, '#FFE3AE')),
    oval(-96, 0, 44, 44, '#FFE3AE'),
    oval(-96, 0, 36, 36, '#5E3018'),
    rect(-222, -34, 20, 68, 7, '#7A4322'),
    ...[-9, -3, 3, 9].map((y) => line(`M-212 ${y * 1.6}L256 ${y}`, 2, '#FFF8EA', 'opacity=".9"')),
    ...[206, 228, 250].flatMap((x) => [-24, 24].map((y) => oval(x, y, 6, 6, round('#FFE9A8')))),
    oval(-170, -92, 60, 12, '#fff', 'opacity=".35"'),
    put(-150, 84, paw('#FFE3AE'), 0, 0.7),
  ].join(''),
);

const diamond = cake(
  GOODS.e,
  down('#C9F3FF', '#7FD3F2'),
  [
    path('M-220-42L-142-130-70-42z', '#E6FBFF'),
    path('M-142-130L0-130-70-42z', '#B4EBFB'),
    path('M0-130L142-130 70-42-70-42z', '#F4FEFF'),
    path('M142-130L220-42H70z', '#A3E2F7'),
    path('M-220-42H-70L0 146z', '#8FDCF4'),
    path('M-70-42H70L0 146z', '#C2F1FD'),
    path('M70-42H220L0 146z', '#66C3E6'),
    line('M-220-42H220M-142-130L-70-42 0-130 70-42 142-130M-70-42L0 146 70-42', 3, '#FFFFFF', 'opacity=".85"'),
    put(-40, 20, `${oval(-26, 0, 9, 11, '#3A5A78')}${oval(106, 0, 9, 11, '#3A5A78')}`),
    path('M-10 42q10 12 20 0', 'none', 'stroke="#3A5A78" stroke-width="5" stroke-linecap="round"'),
    oval(-62, 42, 15, 9, '#FF9FB4', 'opacity=".6"'),
    oval(62, 42, 15, 9, '#FF9FB4', 'opacity=".6"'),
  ].join(''),
);

const moon = cake(
  GOODS.c,
  glow('#FFF6C8', '#FFE48A', '#F7C23D'),
  [
    ...[
      [-66, -86, 19],
      [-114, 44, 13],
      [-58, 92, 21],
      [14, 120, 11],
      [20, -118, 13],
      [-96, -52, 9],
    ].map(
      ([x, y, r]) =>
        oval(x!, y!, r!, r! * 0.86, '#EDB93A', 'opacity=".65"') +
        oval(x! + 2, y! + 3, r! * 0.8, r! * 0.66, '#FFEFA8', 'opacity=".7"'),
    ),
    path('M-100-16q13-11 26 0', 'none', 'stroke="#8A5A1E" stroke-width="7" stroke-linecap="round"'),
    path('M-76 22q12 13 26 4', 'none', 'stroke="#8A5A1E" stroke-width="6" stroke-linecap="round"'),
    oval(-106, 10, 15, 10, '#FF8B7A', 'opacity=".55"'),
  ].join(''),
);

// ---- the sledge

/** The empty spot in the sky where the moon was. */
const gap = at(
  -470,
  196,
  `<path d="M18-62A66 66 0 1 0 62 32A52 52 0 1 1 18-62z" fill="#FFFFFF" fill-opacity=".08" stroke="#FFF6D8" stroke-width="4" stroke-dasharray="4 11" stroke-linecap="round"/>${words('已售', 62, 6, 34, '#FFF6D8')}`,
);

/** Green and violet northern lights. */
const aurora = [
  [
    'M-40 250C260 60 520 330 860 150C1180 0 1460 240 1860 90V300C1460 420 1180 190 860 330C520 480 260 250-40 420z',
    '#7CF0C8',
    0.3,
  ],
  [
    'M-40 170C300 20 600 220 900 90C1240-40 1500 150 1860 20V170C1500 280 1240 90 900 210C600 330 300 140-40 300z',
    '#B79BFF',
    0.26,
  ],
]
  .map(([d, colour, strength]) =>
    path(`${d}`, down(`${colour}00`, `${colour}`, `${colour}00`), `opacity="${strength}"`),
  )
  .join('');

/** An igloo with a light inside. */
const igloo = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      path('M-130 0C-130-130 130-130 130 0z', down('#EAF4FF', '#B4CBEF')),
      ...[-32, -64].map(
        (dy) =>
          `<path d="M-${126 + dy * 0.45} ${dy}Q0 ${dy + 14} ${126 + dy * 0.45} ${dy}" fill="none" stroke="#8FAEDC" stroke-width="4" opacity=".7"/>`,
      ),
      ...[-70, -10, 52].map((dx) => line(`M${dx} -6V-30M${dx + 26} -38V-62`, 4, '#8FAEDC', 'opacity=".7"')),
      path('M-38 0C-38-56 38-56 38 0z', '#FFC86B'),
      oval(0, 4, 90, 26, glow('#FFD98A99', '#FFD98A00')),
    ].join(''),
    0,
    size,
  );

/** Planks with some snow on them, and a runner below. */
const sledge = [
  rect(0, 460, 1800, 560, 0, down('#5B6FB4', '#3F4F92')),
  // The runner curves up at both ends.
  ...[
    ['#8A4A24', 34, 0],
    ['#D98A52', 20, -6],
  ].flatMap(([colour, wide, y]) =>
    [-1, 1].map((side) =>
      at(
        side * 640,
        -300,
        `<path d="M${-side * 700} ${76 + Number(y)}H${side * 40}C${side * 184} ${76 + Number(y)} ${side * 192}-106 ${side * 60}-93" fill="none" stroke="${colour}" stroke-width="${wide}" stroke-linecap="round"/>`,
      ),
    ),
  ),
  at(
    0,
    50,
    [
      rect(-720, 0, 1440, 348, 34, '#8A4A24'),
      ...[0, 1, 2, 3, 4].map((i) => rect(-712, 6 + i * 67, 1424, 60, 14, down('#EDB77C', '#C98148'))),
      ...[0, 1, 2, 3, 4].flatMap((i) =>
        [-690, -330, 330, 690].map((x) => oval(x, 36 + i * 67, 6, 6, '#8A4A24', 'opacity=".7"')),
      ),
      // Snow lies along the far edge, and in the corners.
      ...[-640, -470, -300, -110, 90, 280, 470, 640].map((x, i) => oval(x, 17 + (i % 2) * 4, 128, 19, '#F4F9FF')),
      oval(-690, 330, 120, 30, '#F4F9FF'),
      oval(700, 326, 130, 34, '#F4F9FF'),
    ].join(''),
  ),
].join('');

/** A block of clear, blue ice with a fish in it. */
const ice = at(
  170,
  -138,
  [
    shadowed(rect(-320, -160, 640, 338, 40, '#5E9FD6')),
    rect(-320, -172, 640, 322, 40, down('#DDF6FF', '#A6DDF8', '#86C6EE')),
    path('M-280-150H-60L-220 130H-300V-110z', '#fff', 'opacity=".32"'),
    path('M20-160H90L-60 140H-130z', '#fff', 'opacity=".22"'),
    line('M180-150L140-40 210 30 170 140M140-40L60-10M210 30L300 10', 4, '#fff', 'opacity=".65"'),
    rect(-306, -160, 612, 300, 32, 'none', 'stroke="#fff" stroke-width="6" opacity=".7"'),
    scatter(26, 560, 260, (x, y, i) =>
      oval(x - 280, y - 140, 4 + (i % 3) * 2, 4 + (i % 3) * 2, '#fff', 'opacity=".5"'),
    ),
    put(226, 92, `<g opacity=".5">${fish({ colour: '#5FA8E8', mood: 'amazed' })}</g>`, -12, 0.62),
  ].join(''),
);

export default art({
  room: outside(
    { sky: 'night', ground: '#C9DAF6', horizon: -10 },
    // Clouds that hide the moon of the `night` sky, because the moon is for sale.
    cloudAt(350, 262, 1.5, '#5F6CB0'),
    cloudAt(460, 244, 1.2, '#6F7CBE'),
    aurora,
    gap,
    igloo(-240, 58, 0.9),
    bulbsAt(470, 350, 720, ['#A8E6FF', '#FFE59A', '#FFB0C8'], 22),
    sledge,
    ice,
  ),
  f: guitar,
  e: diamond,
  c: moon,
  'f/side': skin('#C9662A'),
  'e/side': skin('#6FC6E6'),
  'c/side': skin('#EDB434'),
  inside: layers(540, '#9B7BE0', '#FFE3A0'),
  ...cuttery({ knife: '#F4735F', scale: '#4F7FC9', rim: '#FFFDF0', long: 330 }),
  ...shoppers('gentleman', 'girl', 'granny'),
  ...priceCards('#5F8FD6'),
});
