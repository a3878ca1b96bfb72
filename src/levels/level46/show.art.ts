// The pictures of the flight: the launch box, the spectators, the sky, and the fireworks.

import { bear, dog, figure, penguin } from '../../art/animals.ts';
import { icon, svg } from '../../art/define.ts';
import {
  COLOURS,
  darker,
  down,
  gleam,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  soft,
  title,
} from '../../art/rooms.ts';

const RED = '#F4604F';

// ---- the box with the button

const boxBody = (body: string) =>
  [
    rect(2, 46, 156, 96, 16, soft('#5C6C86')),
    rect(2, 46, 156, 24, 12, lighter('#5C6C86', 0.2)),
    ...[0, 1, 2, 3, 4, 5].map((i) => path(`M${14 + i * 24} 134l10-18h12l-10 18z`, '#FFD04A')),
    body,
  ].join('');

const closed = svg(
  160,
  144,
  boxBody(
    [
      rect(8, 14, 144, 76, 18, soft(RED)),
      gleam(20, 22, 110, 7, 0.5),
      put(80, 54, paw('#FFE3A8'), 0, 0.9),
      rect(66, 82, 28, 18, 6, soft(COLOURS.honey)),
    ].join(''),
  ),
  { shadow: 'lift' },
);

/** The open box. Its lid stands behind it. */
const open = svg(
  160,
  144,
  [
    rect(12, 0, 136, 62, 16, down(darker(RED, 0.2), darker(RED, 0.34))),
    boxBody(oval(80, 62, 58, 20, '#3D4A60') + oval(80, 60, 52, 16, '#2E394C')),
  ].join(''),
  { shadow: 'lift' },
);

const button = svg(
  108,
  68,
  [
    path('M2 28v14c0 14 23 25 52 25s52-11 52-25V28z', darker(RED, 0.32)),
    oval(54, 28, 52, 26, soft(RED)),
    oval(46, 19, 30, 9, '#fff', 'opacity=".45"'),
    put(56, 30, `<g transform="scale(1 .55)">${paw('#FFE3A8')}</g>`, 0, 0.78),
  ].join(''),
);

// ---- the way up

/** The colours of the sky, from the stars at the top to the morning at the bottom. */
const sky = svg(
  16,
  420,
  rect(0, 0, 16, 420, 0, down('#191D4A', '#1F2558', '#28316E', '#37488C', '#4E6DB8', '#86A4E4', '#D6B4DA', '#FF9F85')),
  { density: 1 },
);

const cloud = svg(
  260,
  130,
  path('M40 124a40 40 0 0 1-4-80 58 58 0 0 1 108-20 52 52 0 0 1 78 42 29 29 0 0 1 6 58z', down('#FFFFFF', '#E6F1FB')) +
    path('M64 62a40 40 0 0 1 56-26', 'none', 'stroke="#fff" stroke-width="8" stroke-linecap="round"'),
  { density: 1 },
);

const stars = svg(
  700,
  520,
  scatter(46, 690, 510, (x, y, i) => {
    const r = 1.4 + ((i * 7) % 5) * 0.6;
    return oval(x + 5, y + 5, r, r, ['#FFF6D8', '#FFFFFF', '#CFE6FF'][i % 3]!);
  }),
  { density: 1 },
);

const umbrella = svg(
  230,
  150,
  [
    line('M12 74L115 148 218 74M76 80L115 148 154 80', 3, '#FFF3DC'),
    path(
      'M4 78C10 20 64 2 115 2S220 20 226 78q-18-14-37 0-18-14-37 0-18-14-37 0-18-14-37 0-18-14-37 0-18-14-37 0z',
      soft(RED),
    ),
    path('M78 78C78 34 96 6 115 2c19 4 37 32 37 76q-18-14-37 0-18-14-37 0z', '#FFF3DC'),
    path(
      'M41 78C42 30 78 8 100 3 74 20 64 40 78 78q-18-14-37 0zM189 78C188 30 152 8 130 3c26 17 36 37 22 75q18-14 37 0z',
      '#fff',
      'opacity=".22"',
    ),
  ].join(''),
);

// ---- fireworks that form pictures

const drawn = (d: string, colour: string, width = 9) =>
  line(d, width * 2.4, colour, 'opacity=".16"') +
  line(d, width, colour, `stroke-dasharray=".1 ${width * 1.75}"`) +
  line(d, width * 0.4, '#fff', `stroke-dasharray=".1 ${width * 1.75}"`);

const catOfLight = svg(
  420,
  380,
  [
    drawn(
      'M84 214C74 150 70 76 92 58c16-6 50 20 70 44 30-10 66-10 96 0 20-24 54-50 70-44 22 18 18 92 8 156C332 290 280 326 210 326S88 290 84 214z',
      '#FFC23D',
      11,
    ),
    drawn('M134 206c6-24 38-24 46 0M240 206c6-24 38-24 46 0', '#FFF3A8', 10),
    drawn('M210 244v12c0 18-30 20-36 4M210 256c0 18 30 20 36 4', '#FF9FB4', 9),
    drawn('M104 246l-64 8M108 272l-56 26M316 246l64 8M312 272l56 26', '#9FE3FF', 8),
  ].join(''),
  { density: 1 },
);

const fishOfLight = svg(
  220,
  130,
  drawn('M14 66C44 14 116 12 156 56L208 22c-8 28-8 60 0 88L156 76C116 120 44 118 14 66z', '#7FE3FF', 9) +
    drawn('M54 56v1M96 42c12 16 12 32 0 48', '#FFFFFF', 9),
  { density: 1 },
);

const heartOfLight = svg(
  150,
  140,
  drawn('M75 128C10 84 2 20 44 14c20-2 31 16 31 26 0-10 11-28 31-26 42 6 34 70-31 114z', '#FF8FA8', 9),
  { density: 1 },
);

const pawOfLight = svg(
  150,
  140,
  drawn('M75 128c-34 0-44-18-36-34S58 66 75 66s28 12 36 28-2 34-36 34z', '#8FF0C4', 9) +
    [
      [24, 66],
      [54, 32],
      [96, 32],
      [126, 66],
    ]
      .map(([x, y]) => put(x!, y!, drawn('M-10 0a10 13 0 1 0 20 0a10 13 0 1 0-20 0z', '#8FF0C4', 7)))
      .join(''),
  { density: 1 },
);

const big = (text: string, colour: string, width: number) => svg(width, 190, title(text, width / 2, 150, 150, colour));

export const show = {
  箱: closed,
  开箱: open,
  按钮: button,
  狗: { ...figure(dog({ mood: 'happy' }), 210), density: 1.1 },
  企鹅: { ...figure(penguin({ mood: 'amazed' }), 190), density: 1.1 },
  熊: { ...figure(bear({ mood: 'happy' }), 230), density: 1.1 },
  天: sky,
  云: cloud,
  星空: stars,
  伞: umbrella,
  猫光: catOfLight,
  鱼光: fishOfLight,
  心光: heartOfLight,
  爪光: pawOfLight,
  数3: big('3', RED, 120),
  数2: big('2', '#F79A2E', 120),
  数1: big('1', '#3FB98C', 110),
  发射: big('发射', RED, 340),
  风筝: icon('kite', 120),
  鸭: icon('duck', 100),
  飞机: icon('small-airplane', 130, { turn: 20 }),
  卫星: icon('satellite', 130),
  飞碟: icon('flying-saucer', 150),
  土星: icon('ringed-planet', 170),
  月: icon('full-moon-face', 190),
};
