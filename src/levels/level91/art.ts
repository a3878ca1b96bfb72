// A stall on a cloud, at night: whoever wants the moon can have a slice of it. It is cake.

import { cake, lace, layers, skin } from '../../art/cakes.ts';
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

// ---- what is sold, each around its own middle, y downwards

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

// ---- the stall

/** Where the moon was until a moment ago. */
const gap = at(
  -150,
  212,
  `<path d="M18-62A66 66 0 1 0 62 32A52 52 0 1 1 18-62z" fill="#FFFFFF" fill-opacity=".08" stroke="#FFF6D8" stroke-width="4" stroke-dasharray="4 11" stroke-linecap="round"/>${words('售', -14, 26, 34, '#FFF6D8')}`,
);

const cloudTop = [-820, -600, -380, -160, 60, 280, 500, 720]
  .map((x, i) => oval(x, 8 + (i % 2) * 8, 160, 44, '#E9E4FF'))
  .join('');

export default art({
  room: outside(
    { sky: 'night', ground: '#8F88CC', horizon: -60 },
    cloudAt(-470, 250, 0.9, '#8F9AD2'),
    cloudAt(350, 262, 1.5, '#7B86C4'),
    cloudAt(450, 244, 1.2, '#8F9AD2'),
    gap,
    bulbsAt(-260, 350, 760, ['#FFE59A', '#FFB0C8', '#A8E6FF'], 22),
    bulbsAt(480, 350, 720, ['#A8E6FF', '#FFE59A', '#FFB0C8'], 22),
    at(0, 40, cloudTop + rect(-900, 0, 1800, 560, 0, down('#E9E4FF', '#C9C0F0', '#A79BDC'))),
    scatter(26, 1800, 420, (x, y) => oval(x, y + 520, 54, 12, '#FFFFFF', 'opacity=".28"')),
    at(170, -138, shadowed(lace(560, 276))),
  ),
  f: guitar,
  e: diamond,
  c: moon,
  'f/side': skin('#C9662A'),
  'e/side': skin('#6FC6E6'),
  'c/side': skin('#EDB434'),
  inside: layers(540, '#9B7BE0', '#FFE3A0'),
  ...cuttery({ knife: '#B794EC', scale: '#8E7BD6', rim: '#FFFDF0', long: 330 }),
  ...shoppers('gentleman', 'girl', 'granny'),
  ...priceCards('#9B8AE0'),
});
