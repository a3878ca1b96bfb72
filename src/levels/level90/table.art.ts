// A table for the night of the full moon: blue lacquer with golden clouds, and a round board that looks like the moon.

import { type Art, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  down,
  glow,
  inside,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  scene,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { CHROME, grip, lift } from '../../art/tools/parts.ts';
import { bowlAbove } from '../../art/tools.ts';
import { wavy } from './cakes.art.ts';
import { BOARD, CLOTH, GIFT, RADIUS, SLOT, SLOTS, TIN } from './places.ts';

const GOLD = '#F3C266';

/** A cloud as on painted porcelain. */
const cloud = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    line(
      'M-120 30H90C130 30 140-10 104-16C106-52 56-64 40-34C26-66-30-58-26-22C-60-36-86 0-58 14M40-34C30-20 40-6 54-10M-26-22C-14-16-12 0-26 2',
      7,
      GOLD,
      'opacity=".5"',
    ),
    0,
    size,
  );

export const room: Art = scene(
  'noon',
  rect(0, 0, 1800, 1000, 0, down('#3F57A6', '#28386F')),
  oval(836, 512, 900, 640, glow('#7F9BE8B0', '#7F9BE800')),
  scatter(36, 1800, 1000, (x, y, i) => oval(x, y, 2 + (i % 3), 2 + (i % 3), '#FFE9B0', 'opacity=".6"')),
  cloud(-560, 290, 0.9),
  cloud(-600, -330, 1.1),
  cloud(300, -340, 0.8),
  cloud(600, 300, 1),
  cloud(-240, 350, 0.7),
  at(
    BOARD.x,
    BOARD.y,
    [
      shadowed(oval(0, 0, RADIUS + 10, RADIUS + 10, down('#F8DFA4', '#D9A556'))),
      oval(0, 0, RADIUS, RADIUS, down('#FFFBEA', '#F6E3B4')),
      ...(
        [
          [-150, -140, 52],
          [176, -120, 38],
          [-190, 90, 34],
          [120, 190, 56],
          [-40, 220, 26],
          [40, -220, 30],
        ] as const
      ).map(
        ([x, y, r]) =>
          oval(x, y, r, r * 0.9, '#EBD299', 'opacity=".6"') + oval(x + 3, y + 5, r * 0.84, r * 0.74, '#F6E6BE'),
      ),
      line(
        `M${-RADIUS * 0.86} ${-RADIUS * 0.3}C${-RADIUS * 0.72} ${-RADIUS * 0.66} ${-RADIUS * 0.4} ${-RADIUS * 0.86} 0 ${-RADIUS * 0.92}`,
        12,
        '#fff',
      ),
    ].join(''),
  ),
);

/** A blue carp, painted on the bottom of the bowl. */
const carp = [
  path('M-96 6C-70-44 10-50 52-10L92-38C84-14 84 14 94 40L52 16C12 54-66 50-96 6z', '#6F8FD8', 'opacity=".75"'),
  oval(-64, -4, 7, 7, '#FFFFFF'),
  line('M-42-22C-30-6-30 12-42 28M-10-28C4-10 4 16-10 34M22-20C32-6 32 12 22 24', 5, '#FFFFFF', 'opacity=".8"'),
  line('M-120 70C-90 54-70 86-40 70S10 86 40 70 90 54 120 70', 7, '#6F8FD8', 'opacity=".45"'),
].join('');

export const mixingBowl: Art = svg(
  470,
  470,
  inside(bowlAbove('#6F8FD8', 470, carp), 235, 235) +
    oval(
      235,
      235,
      221,
      221,
      'none',
      'stroke="#fff" stroke-width="5" stroke-dasharray="4 22" stroke-linecap="round" opacity=".8"',
    ),
  { shadow: 'lift', density: 0.65 },
);

export const smallBowl: Art = svg(150, 150, inside(bowlAbove('#6F8FD8', 150), 75, 75), {
  shadow: 'lift',
  density: 1.1,
});

/** A label with the name of an ingredient. */
export const label = (name: string): Art =>
  svg(
    36 * name.length + 12,
    38,
    rect(0, 0, 36 * name.length + 12, 38, 12, soft('#D9543F')) + words(name, 18 * name.length + 6, 29, 30, '#FFF1DA'),
  );

export const oil: Art = svg(
  300,
  290,
  path(
    'M60 60C110 6 210 4 256 62C308 124 296 216 236 256C170 298 80 290 38 232C-4 176 14 108 60 60z',
    down('#FFE27A', '#EFAF2E'),
  ) +
    line('M62 104C82 62 122 40 166 38', 15, '#FFFBE0') +
    oval(206, 216, 28, 13, '#FFF3B0', 'opacity=".8"'),
  { density: 0.75 },
);

export const yolks: Art = svg(
  250,
  220,
  [
    [78, 76],
    [172, 82],
    [120, 150],
  ]
    .map(
      ([x, y]) =>
        oval(x!, y! + 3, 56, 52, '#D9741C') +
        oval(x!, y!, 56, 52, down('#FFC04A', '#F58A22')) +
        line(`M${x! - 34} ${y! - 16}C${x! - 26} ${y! - 34} ${x! - 8} ${y! - 38} ${x! + 4} ${y! - 38}`, 8, '#FFF3C8'),
    )
    .join(''),
  { density: 0.75 },
);

export const flour: Art = svg(
  290,
  270,
  path(
    'M40 110C50 40 120 10 160 22C230 12 280 74 270 136C284 204 220 262 150 252C80 268 12 212 26 160z',
    down('#FFFFFF', '#EADFD2'),
  ) +
    path('M90 120C110 70 170 60 200 100C236 130 210 190 160 186C110 196 70 160 90 120z', down('#FFFFFF', '#F3EADF')) +
    line('M70 190C110 226 180 226 222 186', 8, '#D3C2B0', 'opacity=".5"'),
  { density: 0.75 },
);

/** The beaten mixture of oil and egg yolk. */
export const batter: Art = svg(
  340,
  330,
  oval(170, 165, 166, 160, down('#FFD978', '#F6B648')) +
    line(
      'M170 165C196 140 226 178 196 206C150 244 84 204 92 148C102 76 196 46 256 92C326 150 296 262 200 290',
      15,
      '#FFF0B8',
      'opacity=".9"',
    ) +
    line(
      'M176 172C198 152 216 178 194 198C156 228 102 196 108 152C118 92 194 66 246 108',
      5,
      '#C97F1C',
      'opacity=".35"',
    ),
  { density: 0.75 },
);

/** The mould with the pattern inside. */
export const mould: Art = svg(
  172,
  250,
  [
    grip(62, 130, 48, 120, '#C9824A', 20),
    oval(86, 86, 86, 86, down('#EDB17A', '#A9663A')),
    oval(86, 84, 78, 78, down('#F6C793', '#D2925A')),
    put(86, 86, path(wavy(60), '#8A4A24')),
    put(86, 90, path(wavy(56), down('#A9663A', '#C98A56'))),
    put(86, 88, [0, 90, 180, 270].map((turn) => put(0, 0, oval(0, -21, 12, 16, '#8A4A24'), turn + 45)).join('')),
    line('M22 62C34 34 56 18 84 14', 7, '#fff', 'opacity=".7"'),
  ].join(''),
  { shadow: 'lift', density: 0.95 },
);

/** The blade that cuts the dough. */
export const cleaver: Art = svg(
  58,
  210,
  [rect(20, 0, 18, 140, 5, CHROME), rect(20, 0, 5, 140, 2, '#fff'), grip(14, 130, 30, 80, COLOURS.coral)].join(''),
  lift,
);

export const bakingTray: Art = svg(
  570,
  410,
  [
    rect(0, 0, 570, 410, 40, down('#7D8796', '#4D5664')),
    rect(12, 10, 546, 388, 32, down('#3F4753', '#59626F')),
    rect(26, 22, 518, 362, 22, down('#FFF6E4', '#F1DFC2')),
    rect(30, 5, 510, 5, 3, '#fff', 'opacity=".5"'),
  ].join(''),
  { shadow: 'rest', density: 0.7 },
);

/** The cloth for the presents, with its corners spread out. */
export const cloth: Art = svg(
  CLOTH.width,
  CLOTH.height,
  [
    path(
      `M16 10Q${CLOTH.width / 2} 30 ${CLOTH.width - 16} 10Q${CLOTH.width - 30} ${CLOTH.height / 2} ${CLOTH.width - 14} ${CLOTH.height - 10}Q${CLOTH.width / 2} ${CLOTH.height - 28} 14 ${CLOTH.height - 12}Q30 ${CLOTH.height / 2} 16 10z`,
      down('#F0604E', '#C93F38'),
    ),
    ...Array.from({ length: 15 }, (_, i) =>
      put(
        60 + (i % 5) * 120,
        70 + Math.floor(i / 5) * 130,
        [0, 90, 180, 270].map((turn) => put(0, 0, oval(0, -9, 6, 8, GOLD), turn + 45)).join(''),
        0,
        1,
      ),
    ),
    rect(38, 40, CLOTH.width - 76, CLOTH.height - 80, 14, 'none', `stroke="${GOLD}" stroke-width="4" opacity=".7"`),
  ].join(''),
  { shadow: 'lift', density: 0.75 },
);

const boxed = (body: string) =>
  rect(0, 0, GIFT.width, GIFT.height, 26, down('#FFD88A', '#D99A3E')) +
  rect(9, 8, GIFT.width - 18, GIFT.height - 18, 20, body);

export const openBox: Art = svg(
  GIFT.width,
  GIFT.height,
  boxed(down('#A83A38', '#C9504A')) +
    SLOTS.map(({ x, y }) =>
      put(
        GIFT.width / 2 + x,
        GIFT.height / 2 - y,
        oval(0, 0, SLOT / 2, SLOT / 2, '#7E2428') + oval(0, 3, SLOT / 2 - 4, SLOT / 2 - 5, '#FFE7B0'),
      ),
    ).join(''),
  { shadow: 'lift', density: 1.1 },
);

export const lid: Art = svg(
  GIFT.width,
  GIFT.height,
  boxed(down('#F0604E', '#C93F38')) +
    oval(GIFT.width / 2, GIFT.height / 2, 82, 82, down('#FFF3C4', '#F6CE6E')) +
    words('中秋', GIFT.width / 2, GIFT.height / 2 + 22, 62, '#C93F38') +
    rect(26, 16, GIFT.width - 52, 9, 4, '#fff', 'opacity=".4"'),
  { density: 1.1 },
);

export const tin: Art = svg(
  TIN,
  TIN,
  [
    oval(TIN / 2, TIN / 2, TIN / 2, TIN / 2, down('#FFD88A', '#C98632')),
    oval(TIN / 2, TIN / 2, TIN / 2 - 9, TIN / 2 - 9, down('#4E6BC4', '#2F4590')),
    oval(TIN / 2 - 8, TIN / 2 - 4, 46, 46, down('#FFF6CF', '#F8D47C')),
    put(
      TIN / 2 - 6,
      TIN / 2 + 6,
      oval(-8, -22, 6, 16, '#fff') +
        oval(8, -22, 6, 16, '#fff') +
        oval(0, 4, 19, 17, '#fff') +
        oval(-6, 2, 2.5, 3, COLOURS.ink) +
        oval(7, 2, 2.5, 3, COLOURS.ink),
      0,
      1,
    ),
    line(`M26 56C36 36 50 26 68 20`, 6, '#fff', 'opacity=".7"'),
  ].join(''),
  { shadow: 'lift', density: 0.95 },
);

export const oilBowl: Art = svg(
  124,
  124,
  inside(bowlAbove(COLOURS.honey, 124), 62, 62) +
    oval(62, 66, 47, 45, down('#FFE27A', '#EFAF2E')) +
    line('M34 54C40 40 52 32 66 32', 7, '#FFFBE0'),
  { shadow: 'lift', density: 1.2 },
);
