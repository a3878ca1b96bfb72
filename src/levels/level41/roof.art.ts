// A roof over the old town at sunset: washing on the line, a tank of water, and a tub.

import { svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  mix,
  oval,
  path,
  put,
  ROOM,
  rect,
  scatter,
  scene,
  shadowed,
  shining,
  skyAbove,
  soft,
} from '../../art/rooms.ts';
import { TAP, TUB } from './places.ts';

const WALL_TOP = 2;
const FLOOR = -176;

/** A distant roof with its ridge, its slope, and windows below. */
const house = (x: number, y: number, wide: number, colour: string, isLit = false) =>
  at(
    x,
    y,
    rect(-wide / 2 + 14, -8, wide - 28, 260, 0, down(lighter(colour, 0.35), colour)) +
      path(
        `M${-wide / 2} 0C${-wide / 2 + 30}-14${-wide / 4}-52${-wide / 4 + 10}-74H${wide / 4 - 10}C${wide / 4}-52 ${wide / 2 - 30}-14 ${wide / 2} 0z`,
        down(mix(colour, '#7A3F5C', 0.35), mix(colour, '#7A3F5C', 0.62)),
      ) +
      rect(-wide / 4 + 2, -82, wide / 2 - 4, 12, 6, mix(colour, '#7A3F5C', 0.7)) +
      [-1, 1]
        .map((side) =>
          rect(side * wide * 0.2 - 17, 34, 34, 42, 6, isLit ? '#FFE08A' : mix(colour, '#5B3A6A', 0.5), 'opacity=".9"'),
        )
        .join(''),
  );

/** A sock on the washing line. Like all washing, it is drawn from the middle of its upper edge. */
const sock = (colour: string) =>
  path('M-16 0h32v52c0 8 4 12 14 16 16 6 16 28-4 28-26 0-42-12-42-34z', soft(colour)) +
  rect(-18, -2, 36, 14, 5, lighter(colour, 0.5));
const shirt = (colour: string) =>
  path('M-34 0c10 12 58 12 68 0l44 24-16 36-20-8v76h-84V52l-20 8-16-36z', soft(colour)) +
  put(0, 68, oval(0, 0, 20, 12, lighter(colour, 0.6)) + path('M16 0l18-12v24z', lighter(colour, 0.6)));
const cloth = (colour: string) =>
  path('M-50 0H50c-4 40 6 60 0 104-30-10-70 8-100-2 6-40-4-64 0-102z', soft(colour)) +
  [22, 48, 74].map((y) => line(`M-46 ${y}q46 8 92 0`, 6, lighter(colour, 0.5), 'opacity=".8"')).join('');

const HUNG: [x: number, y: number, body: string, turn: number][] = [
  [-300, 268, cloth(COLOURS.sky), 3],
  [-196, 254, sock(COLOURS.coral), -4],
  [-132, 248, sock(COLOURS.coral), 5],
  [196, 250, shirt(COLOURS.honey), -2],
  [318, 266, cloth(COLOURS.rose), 4],
];

/** A wooden tank on legs. */
const tank = at(
  -590,
  FLOOR + 6,
  oval(10, 6, 170, 18, '#5B2F3C', 'opacity=".28"') +
    [-96, 84].map((x) => rect(x, -176, 22, 180, 6, soft('#8E5A3F'))).join('') +
    line('M-86-20L88-140', 12, '#7A4A34') +
    shadowed(
      path('M-128-420H128L116-168H-116z', soft('#C98755')) +
        [-78, -28, 22, 72].map((x) => line(`M${x}-416l${x * -0.08} 244`, 4, '#8F5636', 'opacity=".5"')).join('') +
        path('M-130-392H130l-2 22H-128zM-122-226H122l-2 22H-120z', down('#9FB0C2', '#6E7F93')) +
        path('M-146-418C-110-462-60-484 0-486C60-484 110-462 146-418z', soft('#D96E58')) +
        gleam(-104, -360, 12, 120, 0.35),
    ),
);

/** The tap of the tank. It reaches over the tub. */
const pipe = at(
  TAP.x,
  TAP.y,
  rect(-104, -34, 118, 26, 10, down('#E9F0F6', '#93A5B8')) +
    path('M0-34h18c16 0 20 12 20 24v8H8c0-8-2-8-8-8z', down('#E9F0F6', '#8398AE')) +
    rect(2, -4, 42, 12, 5, down('#D9E4EC', '#7F93A8')) +
    rect(-34, -56, 14, 26, 5, '#93A5B8'),
);

export const roof = scene(
  'sunset',
  skyAbove('sunset', 620),
  at(210, 190, oval(0, 0, 190, 190, glow('#FFF3B8CC', '#FFD98A66', '#FFD98A00')) + oval(0, 0, 66, 66, '#FFF0B0')),
  house(-420, 60, 380, '#E9A08C'),
  house(60, 34, 420, '#E8A797', true),
  house(470, 74, 360, '#DE937F'),
  house(790, 50, 340, '#E9A08C', true),
  house(-790, 44, 360, '#DE937F'),
  house(-170, -18, 300, '#D98878', true),
  house(320, -14, 300, '#CF7F74'),
  // The wall around the roof with its coping, and the tiled floor.
  at(
    0,
    WALL_TOP,
    rect(-900, 0, 1800, 190, 0, down('#F6C7A4', '#DE9C82')) +
      scatter(34, 1800, 150, (x, y, i) =>
        rect(x - 900, 26 + y, 46 + (i % 3) * 12, 16, 5, i % 2 ? '#C9806C' : '#FBDCC0', 'opacity=".4"'),
      ) +
      rect(-900, -12, 1800, 28, 8, down('#FFE6CC', '#E5AE92')),
  ),
  rect(0, ROOM.height / 2 - FLOOR, ROOM.width, 500, 0, down('#D98C6C', '#B5644F')) +
    [0, 1, 2, 3, 4]
      .map((i) => {
        const y = ROOM.height / 2 - FLOOR + 22 + i * (30 + i * 12);
        return line(`M0 ${y}H1800`, 3 + i * 0.6, '#8F4A3E', 'opacity=".4"');
      })
      .join('') +
    Array.from({ length: 21 }, (_, i) =>
      line(
        `M${900 + (i - 10) * 104} ${ROOM.height / 2 - FLOOR}L${900 + (i - 10) * 210} 1000`,
        3.5,
        '#8F4A3E',
        'opacity=".35"',
      ),
    ).join(''),
  // The washing line between two poles.
  at(-372, WALL_TOP, rect(-6, -330, 12, 340, 6, soft('#A9643A'))),
  at(402, WALL_TOP, rect(-6, -330, 12, 340, 6, soft('#A9643A'))),
  at(0, 0, line('M-372-300Q0-200 402-300', 4, '#FFF3E0')),
  ...HUNG.map(([x, y, body, turn]) =>
    at(x, y, shadowed(body, 'lift') + [-12, 12].map((way) => rect(way - 4, -12, 8, 22, 3, '#E9B072')).join(''), turn),
  ),
  tank,
  pipe,
  at(
    700,
    FLOOR - 20,
    shadowed(path('M-60-90H60L46 0H-46z', soft('#D96E58')) + rect(-68, -104, 136, 24, 8, soft('#E88870'))) +
      [-40, -14, 14, 40]
        .map((x, i) => line(`M0-100C${x}-150 ${x}-170 ${x * 1.7} ${-190 - (i % 2) * 30}`, 12, '#6FA86E'))
        .join(''),
  ),
  shining(at(60, 40, [-84, 84].map((x) => oval(x, 55, 40, 46, glow('#FFE79A88', '#FFE79A00'))).join(''))),
);

// ---- the tub: the part behind the cat, and the part in front of it

const WIDE = TUB.rx * 2 + 64;
const ZINC = ['#F4F8FB', '#BFD0DD'] as const;

/** The back of the tub's rim, and the dark inside of the tub. */
export const back = svg(
  WIDE,
  TUB.ry * 2 + 30,
  put(
    WIDE / 2,
    TUB.ry + 15,
    oval(0, 0, TUB.rx + 24, TUB.ry + 13, down('#FFFFFF', '#C7D6E2')) +
      oval(0, 2, TUB.rx, TUB.ry, down('#5F8FA3', '#9CC4CF')),
  ),
);

const FRONT = { height: 268 };

/** The front of the tub, with paws for feet and the front half of the rim. */
export const front = svg(
  WIDE,
  FRONT.height,
  put(
    WIDE / 2,
    8,
    [-196, 196]
      .map((x) =>
        put(
          x,
          226,
          oval(0, 0, 46, 26, down('#FFC778', '#E08F3F')) +
            [-17, 0, 17].map((toe) => line(`M${toe} 4v14`, 4, '#B56A2C')).join(''),
        ),
      )
      .join('') +
      path(
        `M${-TUB.rx - 22} 0C${-TUB.rx - 10} 130${-TUB.rx + 40} 222${-TUB.rx + 110} 226H${TUB.rx - 110}C${TUB.rx - 40} 222 ${TUB.rx + 10} 130 ${TUB.rx + 22} 0C${TUB.rx * 0.7} ${TUB.ry * 1.6}${-TUB.rx * 0.7} ${TUB.ry * 1.6}${-TUB.rx - 22} 0z`,
        down('#7FD6D0', '#4C9FB0', '#3A7F98'),
      ) +
      path(
        `M${-TUB.rx - 24}-6C${-TUB.rx - 20} ${TUB.ry * 0.9}${-TUB.rx * 0.6} ${TUB.ry * 1.36} 0 ${TUB.ry * 1.38}S${TUB.rx + 20} ${TUB.ry * 0.9} ${TUB.rx + 24}-6L${TUB.rx}-4C${TUB.rx - 10} ${TUB.ry * 0.6} ${TUB.rx * 0.5} ${TUB.ry} 0 ${TUB.ry}S${-TUB.rx + 10} ${TUB.ry * 0.6}${-TUB.rx}-4z`,
        down(...ZINC),
      ) +
      line(`M${-TUB.rx + 30} 70Q${-TUB.rx + 50} 140${-TUB.rx + 96} 178`, 12, '#FFFFFF', 'opacity=".4"') +
      put(
        0,
        138,
        oval(0, 0, 62, 50, '#FFFFFF', 'opacity=".9"') +
          put(
            0,
            4,
            path('M-34 0C-16-22 10-20 22-4L40-18V18L22 4C10 20-16 22-34 0z', '#FF8474') +
              oval(-18, -4, 4, 4, '#7A4526'),
          ),
      ) +
      line(`M${-TUB.rx + 110} 214H${TUB.rx - 110}`, 6, darker('#3A7F98', 0.3), 'opacity=".35"'),
  ),
  { shadow: 'rest', cover: true },
);

/** The surface of the water. It fills the opening of the tub. */
export const water = svg(
  TUB.rx * 2,
  TUB.ry * 2,
  put(
    TUB.rx,
    TUB.ry,
    oval(0, 0, TUB.rx, TUB.ry, down('#8FE0EE', '#4FB6D6')) +
      [0.86, 0.62]
        .map((size) => oval(0, 4, TUB.rx * size, TUB.ry * size, 'none', 'stroke="#fff" stroke-width="4" opacity=".4"'))
        .join('') +
      oval(-150, -14, 60, 8, '#fff', 'opacity=".55"'),
  ),
);

/** The part of the water in front of the cat. */
export const near = svg(
  TUB.rx * 2,
  TUB.ry + 6,
  path(
    `M0 0C60 12 140 6 200 12S340 2 420 12S540 6 ${TUB.rx * 2} 0C${TUB.rx * 2 - 10} ${TUB.ry * 0.6} ${TUB.rx * 1.5} ${TUB.ry} ${TUB.rx} ${TUB.ry}S10 ${TUB.ry * 0.6} 0 0z`,
    down('#A9ECF5', '#4FB6D6'),
    'opacity=".9"',
  ) + line(`M40 14q70 10 150 6M320 18q80 2 160-8`, 4, '#fff', 'opacity=".7"'),
  { cover: true },
);

/** The stream of water from the tap down into the tub. */
export const stream = svg(
  34,
  190,
  rect(0, 0, 34, 190, 14, down('#D9F7FF', '#8FDBF0'), 'opacity=".92"') +
    line('M10 8v160M22 20v150', 4, '#fff', 'opacity=".8"'),
);

/** The wheel that opens the tap. */
export const wheel = svg(
  86,
  86,
  put(
    43,
    43,
    [0, 45, 90, 135].map((turn) => put(0, 0, rect(-37, -6, 74, 12, 6, soft(COLOURS.coral)), turn)).join('') +
      oval(0, 0, 30, 30, 'none', `stroke="${COLOURS.coral}" stroke-width="11"`) +
      oval(0, 0, 13, 13, soft(COLOURS.honey)),
  ),
  { shadow: 'lift' },
);

/** The mat on which the cat sits after the bath. */
export const mat = svg(
  620,
  130,
  put(
    310,
    65,
    Array.from({ length: 31 }, (_, i) =>
      line(`M${-296 + i * 19.7} 20v${30 - Math.abs(i - 15) * 0.8}`, 7, '#F7E3C6'),
    ).join('') +
      oval(0, 0, 304, 50, down('#F79C8E', '#DB6F66')) +
      oval(0, 0, 270, 41, 'none', 'stroke="#FFE9C8" stroke-width="7"') +
      oval(0, 0, 190, 28, 'none', 'stroke="#FFC457" stroke-width="6" stroke-dasharray="16 12"'),
  ),
  { shadow: 'rest' },
);

/** A rubber duck that looks to the left. */
export const duck = svg(
  130,
  116,
  path(
    'M34 62C14 84 22 112 66 114C110 114 130 92 126 58C112 66 104 68 92 62C84 50 70 50 60 56z',
    down('#FFE36B', '#F7B32B'),
  ) +
    oval(46, 38, 34, 33, down('#FFEB8A', '#FFCB45')) +
    path('M16 38C4 36-2 46 4 52C14 56 24 54 28 46z', down('#FF9A5C', '#EF6C3F')) +
    oval(36, 30, 5.5, 7, '#4A2A18') +
    oval(34, 27, 2, 2.4, '#fff') +
    path('M70 76C86 66 106 70 110 82C100 98 76 96 70 76z', '#F2A521', 'opacity=".7"') +
    oval(50, 16, 16, 6, '#fff', 'opacity=".6"'),
  { shadow: 'lift' },
);

// ---- the labels of the two bottles

export const suds = [
  [-7, 5, 10],
  [9, 7, 7],
  [5, -9, 8],
]
  .map(
    ([x, y, r]) => oval(x!, y!, r!, r!, '#7FC8EE') + oval(x! - r! * 0.3, y! - r! * 0.35, r! * 0.3, r! * 0.25, '#fff'),
  )
  .join('');

export const combed =
  rect(-17, -12, 34, 10, 4, '#E0709A') + [-14, -7, 0, 7, 14].map((x) => line(`M${x}-4V11`, 3.6, '#E0709A')).join('');
