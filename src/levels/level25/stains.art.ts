// Dirt that tells where the carpet has been: the desert, the road, breakfast, tea, and years in an attic. One corner
// has stayed clean, and each wash shows more of the pattern.

import { type Art, iconBody, svg } from '../../art/define.ts';
import { leaf, pawPrints, stone } from '../../art/finds.ts';
import {
  blob,
  COLOURS,
  cut,
  type Dirt,
  dirt,
  down,
  fivePoints,
  inside,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  soft,
  surface,
} from '../../art/rooms.ts';
import { OUTLINE, SIZE } from './carpets.art.ts';

type Corners = [x: number, y: number][];

const look = { cover: true, density: 0.8 };

const stain = (kind: Dirt, corners: Corners, colour: string | undefined, ...story: string[]): Art =>
  svg(
    ...SIZE,
    cut(
      OUTLINE,
      inside(dirt(kind, ...SIZE, { outline: blob(corners), colour }), SIZE[0] / 2, SIZE[1] / 2) + story.join(''),
    ),
    look,
  );

const starfish = (x: number, y: number, turn: number, colour: string, size: number) =>
  put(
    x,
    y,
    put(3, 4, fivePoints('#8A5A30', 'opacity=".3"')) +
      fivePoints(colour) +
      [0, 72, 144, 216, 288].map((angle) => put(0, 0, oval(0, -9, 2, 2, '#fff', 'opacity=".7"'), angle)).join('') +
      oval(0, 0, 2.5, 2.5, '#fff', 'opacity=".7"'),
    turn,
    size,
  );

/** The outline of the sand. A snake and a camel have left their tracks in it. */
const DUNES: Corners = [
  [410, -40],
  [392, 60],
  [430, 130],
  [500, 170],
  [560, 250],
  [690, 290],
  [700, 500],
  [320, 500],
  [-50, 510],
  [-50, 220],
  [-40, -50],
];

const hoofPrint = (x: number, y: number) =>
  put(x, y, oval(-8, 0, 8, 13, '#A9793F') + oval(8, 0, 8, 13, '#A9793F'), -58);

const sand = svg(
  ...SIZE,
  cut(
    OUTLINE,
    cut(blob(DUNES), surface('sand', ...SIZE, '#F0CB86')) +
      path(blob(DUNES), 'none', 'stroke="#C9974F" stroke-width="16" opacity=".35"') +
      line('M20 70C80 20 120 130 180 80S280 40 330 100', 12, '#C9974F', 'opacity=".55"') +
      `<g opacity=".5">${[0, 1, 2, 3, 4, 5, 6].map((i) => hoofPrint(60 + i * 76, 380 - i * 22 + (i % 2) * 34)).join('')}</g>` +
      iconBody('spiral-shell', 118, 214, 84, 20) +
      iconBody('spiral-shell', 420, 392, 56, -50) +
      starfish(270, 190, 12, COLOURS.coral, 1.7) +
      starfish(540, 400, 40, '#FF9F43', 1.3) +
      starfish(200, 420, -20, '#B794EC', 1.1) +
      stone(360, 250, 17) +
      stone(50, 330, 14),
  ),
  look,
);

/** A tyre track. */
const tyre = (d: string) =>
  line(d, 46, '#5A3822', 'opacity=".5"') +
  `<path d="${d}" fill="none" stroke="#8E5F3C" stroke-width="40" stroke-dasharray="9 9"/>` +
  line(d, 5, '#5A3822', 'opacity=".7"');

const slice = (x: number, y: number, r: number, turn: number) =>
  put(
    x,
    y,
    oval(3, 5, r, r, '#7A4A12', 'opacity=".3"') +
      oval(0, 0, r, r, '#FF9F2E') +
      oval(0, 0, r * 0.88, r * 0.88, '#FFE9B8') +
      [0, 60, 120, 180, 240, 300]
        .map((angle) =>
          put(0, 0, path(`M0-5L${r * 0.36} ${-r * 0.72}Q0 ${-r * 0.92} ${-r * 0.36} ${-r * 0.72}z`, '#FFB347'), angle),
        )
        .join(''),
    turn,
  );

const toast = (x: number, y: number, turn: number) =>
  put(
    x,
    y,
    path('M-44-30C-58-60 58-60 44-30V44q0 8-8 8H-36q-8 0-8-8z', '#B9763A') +
      path('M-36-28C-46-50 46-50 36-28V38q0 6-6 6H-30q-6 0-6-6z', '#F0C98E') +
      line('M-20-14l8 6M10-22l9 5M-8 16l10 4M20 12l6 8', 4, '#D6A364'),
    turn,
  );

const ring = (x: number, y: number, r: number) =>
  oval(x, y, r, r, 'none', 'stroke="#7A5A2E" stroke-width="10" opacity=".6"');

/** The colour of the teapot, which has leaked. */
const CHINA = down('#FFFFFF', '#D6E6F5');
const teapot = [
  oval(4, 44, 62, 12, '#5A3A1E', 'opacity=".35"'),
  line('M50-14C92-30 92 34 46 26', 12, '#BFD6EC'),
  path('M-46 22C-70 18-72-14-92-22L-80-34C-58-28-54-8-40-6z', CHINA),
  path('M-54 4C-54-34 54-34 54 4C54 32 36 46 0 46S-54 32-54 4z', CHINA),
  path('M-34-22C-26-42 26-42 34-22z', soft('#5C9BE0')),
  oval(0, -42, 9, 8, '#5C9BE0'),
  put(0, 12, paw('#5C9BE0'), 0, 0.9),
  path('M-90-14C-82-2-80 4-80 10A10 10 0 0 1-100 10C-100 4-98-2-90-14z', '#8A5A24'),
].join('');

/** The shape of a cat that lay here while the dust came down. It is cut out of the dust. */
const sleeper = put(
  322,
  236,
  [
    oval(0, -58, 62, 50, '#000'),
    path(
      'M-60-70L-62-134-14-104zM60-70L62-134 14-104z',
      '#000',
      'stroke="#000" stroke-width="8" stroke-linejoin="round"',
    ),
    oval(0, 40, 50, 66, '#000'),
    line('M-30 0L-96-6M30 0L96-6M-28 84L-70 128M28 84L70 128', 30, '#000'),
    line('M0 100C10 150 70 150 110 118', 20, '#000'),
  ].join(''),
  8,
);

const dust = inside(
  dirt('dust', ...SIZE, {
    outline: blob([
      [470, -50],
      [462, 60],
      [520, 120],
      [580, 180],
      [700, 200],
      [700, 510],
      [320, 520],
      [-50, 510],
      [-50, 220],
      [-40, -50],
    ]),
  }),
  SIZE[0] / 2,
  SIZE[1] / 2,
);

export const STAINS = {
  沙: sand,
  泥: stain(
    'mud',
    [
      [250, -40],
      [262, 60],
      [330, 120],
      [344, 200],
      [430, 240],
      [470, 320],
      [560, 340],
      [690, 390],
      [690, 510],
      [-50, 510],
      [-50, -40],
    ],
    undefined,
    tyre('M-20 150C120 170 260 260 300 480'),
    leaf(150, 90, 30, '#E9A23B'),
    leaf(420, 380, -30, '#D96B4A', 0.9),
    leaf(80, 320, 80, '#8CCB6A', 0.8),
    stone(200, 150, 20),
    stone(380, 290, 16),
    pawPrints(370, 440, 8, 4, '#4F2F1C', 0.55, 0.7),
    iconBody('feather', 150, 390, 92, 30),
  ),
  果酱: stain(
    'grease',
    [
      [170, 270],
      [260, 230],
      [330, 262],
      [420, 240],
      [480, 300],
      [470, 380],
      [520, 430],
      [440, 500],
      [330, 440],
      [230, 500],
      [120, 440],
      [140, 360],
    ],
    '#EE8F2C',
    toast(240, 340, 18),
    slice(370, 330, 38, 10),
    slice(430, 400, 30, 40),
    iconBody('honeybee', 330, 410, 54, -20),
  ),
  茶渍: stain(
    'rust',
    [
      [40, 60],
      [130, 20],
      [230, 60],
      [300, 130],
      [260, 210],
      [190, 230],
      [170, 310],
      [80, 300],
      [30, 190],
    ],
    '#A9824A',
    ring(120, 120, 52),
    ring(200, 140, 52),
    ring(110, 240, 44),
    put(176, 108, teapot, 14, 0.9),
    rect(86, 196, 28, 28, 5, '#FFFFFF'),
    rect(122, 214, 26, 26, 5, '#F5EFE6'),
  ),
  灰: svg(
    ...SIZE,
    `<mask id="sleeper">${rect(0, 0, ...SIZE, 0, '#fff')}${sleeper}</mask><g mask="url(#sleeper)" opacity=".86">${cut(OUTLINE, dust)}</g>`,
    look,
  ),
};
