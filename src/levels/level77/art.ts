// A desk on a quiet evening: an incense burner, its tools, and a sleeping cat.

import { curledBody, curledHead } from '../../art/animals.ts';
import { art, svg } from '../../art/define.ts';
import { inkLetter } from '../../art/letters.ts';
import {
  ball,
  COLOURS,
  darker,
  down,
  fromAbove,
  glow,
  lamplight,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  shining,
  soft,
  thing,
} from '../../art/rooms.ts';
import { bowlAbove, tray } from '../../art/tools.ts';
import * as its from './burner.art.ts';
import { BLOCK, BURNER, CUSHION, TRAY } from './places.ts';
import { VERSE } from './texts.ts';
import * as tools from './tools.art.ts';

const at = (x: number, y: number, body: string, turn = 0) => put(900 + x, 500 - y, body, turn);

/** The desk from above: a bamboo mat for the burner, a cushion for the cat, a book, and a cup of tea. */
const room = fromAbove(
  'wood',
  { light: 'lamp', colour: '#A8623C' },
  lamplight(BURNER.x + 60, 40, 760, 520),
  at(
    BURNER.x,
    BURNER.y,
    rect(-330, -262, 660, 524, 18, soft('#D9B97C')) +
      Array.from({ length: 26 }, (_, i) => rect(-330, -258 + i * 20, 660, 3, 0, '#9C7B45', 'opacity=".5"')).join('') +
      [-300, 288].map((x) => rect(x, -262, 12, 524, 0, soft(COLOURS.coral))).join(''),
  ),
  at(
    CUSHION.x,
    CUSHION.y,
    oval(0, 0, 158, 150, ball(lighter('#7FB8A8', 0.3), '#5E9C8E', darker('#5E9C8E', 0.24))) +
      oval(0, 0, 134, 126, 'none', 'stroke="#FFE9B8" stroke-width="4" stroke-dasharray="12 9" opacity=".8"'),
  ),
  at(
    -528,
    150,
    rect(-92, -70, 184, 140, 8, soft('#3F6FA0')) +
      rect(-84, -64, 168, 128, 5, '#FFF8E8') +
      rect(-2, -64, 4, 128, 0, '#E0D2B8') +
      [-40, -22, -4, 14, 32].map((y) => line(`M-70 ${y}h56M14 ${y}h56`, 3, '#B9A68C', 'opacity=".6"')).join(''),
    -9,
  ),
  thing(bowlAbove(COLOURS.sky, 104, oval(0, 0, 38, 37, '#C98B3E', 'opacity=".85"')), -330, 290, 1, 0, 'lift'),
  shining(at(250, 318, oval(0, 0, 90, 90, glow('#FFE9A8', '#FFD97A66', '#FFD97A00')))),
);

const block = svg(
  BLOCK.width,
  BLOCK.height,
  path(
    'M20 70C40 20 110 30 150 12C220-4 300 24 350 16C404 24 414 80 402 120C390 176 320 164 270 178C200 190 130 172 80 176C20 170 4 116 20 70z',
    down('#A8703F', '#5E3820'),
  ) +
    [
      'M50 70C120 40 240 70 380 48',
      'M40 100C130 78 260 106 392 84',
      'M52 132C150 112 250 140 384 118',
      'M130 158C200 148 280 160 340 148',
    ]
      .map((d) => line(d, 7, '#3E2214', 'opacity=".5"'))
      .join('') +
    line('M70 52C140 30 220 44 300 34', 7, '#E0AE74', 'opacity=".7"') +
    oval(292, 96, 26, 16, '#3E2214', 'opacity=".6"'),
  { shadow: 'rest', density: 0.9 },
);

/** A cut in the block, which shows the fresh wood. */
const cut = svg(
  150,
  40,
  path('M4 22C30 2 116 0 146 16C124 36 34 42 4 22z', down('#F2CB96', '#C98D56')) +
    line('M24 21C56 12 96 11 126 17M40 28C64 23 92 22 112 25', 3, '#A9713F', 'opacity=".7"'),
  { density: 0.9, shadow: undefined },
);

const dish = svg(
  250,
  170,
  oval(125, 85, 122, 80, soft('#BFE0D2')) +
    oval(125, 82, 104, 64, down('#8FBFAE', '#D6EEE4')) +
    oval(125, 88, 90, 50, '#E6F5EE', 'opacity=".6"'),
  { shadow: 'rest' },
);

/** The powder in the dish. It grows with each scrape. */
const pile = (size: number) =>
  svg(
    150,
    80,
    put(
      75,
      70,
      path('M-62 0C-40-16-20-46 0-52C22-46 44-16 62 0C40 10-40 10-62 0z', down('#C08A58', '#7E4E2C')) +
        scatter(14, 90, 30, (x, y, i) => oval(x - 45, y - 26, 3, 2, i % 2 ? '#D9A878' : '#6B4024')),
      0,
      size,
    ),
  );

const cat = (mood: 'asleep' | 'happy') =>
  svg(300, 280, put(150, 140, curledBody() + curledHead(mood)), { shadow: 'lift' });

/** The fish of smoke, about which the cat dreams. */
const fish = svg(
  230,
  120,
  path(
    'M10 60C40 14 120 10 160 50L216 18C206 46 206 74 216 102L160 70C120 110 40 106 10 60z',
    glow('#FFFFFFE8', '#FFFFFF99', '#FFFFFF22'),
  ) +
    oval(52, 52, 6, 8, '#8A7A9C', 'opacity=".7"') +
    line('M92 36c14 14 14 34 0 48', 5, '#FFFFFF', 'opacity=".6"'),
  { density: 0.8 },
);

const verse = (text: string) =>
  svg(110, 90 * text.length, [...text].map((letter, i) => inkLetter(letter, 55, 66 + i * 88, 74, '#FFF3DC')).join(''));

export default art({
  room,
  盘: { ...tray(TRAY.width, TRAY.height, 'wood'), density: 0.7 },
  猫睡: cat('asleep'),
  猫笑: cat('happy'),

  沉香: block,
  刀痕: cut,
  碟: dish,
  粉1: pile(0.55),
  粉2: pile(0.8),
  粉3: pile(1),
  木花: tools.curl,

  香炉: its.vessel,
  平灰: its.pressed,
  硬灰: its.crust,
  松灰: its.loose,
  浮灰: its.dust,
  香篆: its.mould,
  粉线: its.filled,
  余粉: its.heap,
  香: its.incense,
  火: its.ember,
  炉盖: its.lid,

  香刀: tools.knife,
  灰铲: tools.shovel,
  灰压: tools.press,
  羽扫: tools.feather,
  香勺: tools.spoon,
  勺粉: tools.load,
  香铲: tools.blade,
  线香: tools.stick,
  火苗: tools.flame,

  烟鱼: fish,
  诗1: verse(VERSE[0]),
  诗2: verse(VERSE[1]),
});
