// More than thirty pieces of rubbish.

import { fish } from '../../art/animals.ts';
import { type Art, icon, iconBody, svg } from '../../art/define.ts';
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
  round,
  scatter,
  soft,
} from '../../art/rooms.ts';
import { bottle } from '../../art/things.ts';

/** A reduced density, since there are many small pictures. */
const lift = { shadow: 'lift', density: 1.1 } as const;
const drawn = (width: number, height: number, ...body: string[]): Art => svg(width, height, body.join(''), lift);

const can = drawn(
  58,
  86,
  path('M6 10C6 2 52 2 52 10v64c0 12-46 12-46 0z', soft('#FF6B5C')),
  path('M6 34C20 46 40 26 52 38v18C40 44 22 66 6 52z', '#FFF6E6'),
  oval(29, 10, 23, 7, down('#F4F8FC', '#B4C0CD')) + oval(29, 10, 17, 4.5, '#8795A6') + oval(33, 10, 6, 2, '#F4F8FC'),
  line('M14 20v48', 5, '#fff', 'opacity=".55"'),
  line('M44 62l-10 4 8 4', 3, '#B8403A', 'opacity=".5"'),
);

const cable = drawn(
  98,
  76,
  line('M30 60C4 58 2 16 34 12s52 30 24 40-44-22-18-30 40 12 34 24', 8, '#5F7089'),
  line('M30 56C10 54 10 22 34 16', 2.5, '#fff', 'opacity=".5"'),
  put(
    76,
    54,
    rect(-13, -10, 26, 28, 8, soft(COLOURS.coral)) +
      rect(-8, 16, 5, 10, 2, '#B4C0CD') +
      rect(4, 16, 5, 10, 2, '#B4C0CD'),
    20,
  ),
  put(38, 62, rect(-12, -4, 14, 8, 3, '#E3A15A') + line('M2-2l8-5M2 0h10M2 2l8 5', 2.5, '#E08A3A'), 0),
);

const shirt = drawn(
  98,
  88,
  path('M30 4C38 12 60 12 68 4L96 20 86 44 76 38V82c0 5-54 5-54 0V38L12 44 2 20z', soft('#8FB7E8')),
  path('M34 5c6 9 24 9 30 0l4 2C60 20 38 20 30 7z', '#FFF6E6'),
  rect(50, 48, 20, 20, 5, '#FFC457') +
    rect(52, 50, 16, 16, 3, 'none', 'stroke="#A9643A" stroke-width="2" stroke-dasharray="3 3"'),
  oval(36, 60, 9, 7, '#8A6A4A', 'opacity=".35"'),
  path('M72 84l-6-10-6 10z', '#5F86B8'),
  line('M24 30c4 14 2 32 2 44', 4, '#fff', 'opacity=".4"'),
);

const eggshell = drawn(
  88,
  62,
  path('M4 30l9-9 8 9 9-11 9 10 8-8 3 12c0 18-10 28-22 28S4 52 4 30z', soft('#FFE6C8')),
  path('M4 30l9-9 8 9 9-11 9 10 8-8 3 12c-10 8-36 8-46-3z', '#FFFAF0', 'opacity=".9"'),
  put(
    68,
    38,
    path('M-16-2l7-7 6 8 7-9 6 8 6-4c2 16-6 26-16 26S-18 12-16-2z', soft('#FFDDB8')) +
      path('M-16-2l7-7 6 8 7-9 6 8 6-4c0 6-26 10-32 4z', '#FFFAF0'),
    -24,
  ),
  gleam(14, 40, 6, 12, 0.7),
);

const peel = '#FFD24A';
const bananaPeel = drawn(
  102,
  72,
  path(
    'M50 6C54 2 60 2 62 8C66 26 82 44 100 48C92 60 70 56 58 40C60 56 54 68 44 70C36 62 42 46 44 36C34 52 14 60 2 52C22 44 42 26 50 6z',
    soft(peel),
  ),
  path('M56 30C64 44 82 52 100 48C94 58 72 56 58 40z', '#FFF3C4'),
  path('M46 30C36 46 18 54 2 52C14 60 36 52 45 36z', '#FFF3C4'),
  rect(50, 0, 11, 11, 4, '#8A6A3A'),
  oval(50, 50, 3, 4, '#A9773A') + oval(28, 45, 4, 2.5, '#A9773A') + oval(76, 46, 4, 2, '#A9773A'),
);

const orangePeel = drawn(
  92,
  66,
  path(
    'M8 40C6 12 40-4 62 10C84 24 82 54 58 58C42 60 32 48 40 38C46 30 58 34 56 42C66 38 62 24 48 22C30 20 26 40 30 54C18 54 9 50 8 40z',
    soft('#FF9F3E'),
  ),
  path(
    'M30 54C26 40 30 20 48 22C62 24 66 38 56 42',
    'none',
    'stroke="#FFE9C8" stroke-width="5" stroke-linecap="round"',
  ),
  ...[
    [18, 30],
    [28, 16],
    [46, 10],
    [64, 18],
    [72, 34],
  ].map(([x, y]) => oval(x!, y!, 1.8, 1.8, '#E0761E')),
  line('M15 36C16 22 28 12 42 9', 4, '#fff', 'opacity=".5"'),
);

const melon = drawn(
  104,
  62,
  path(
    'M2 8C8 42 32 60 52 60S96 42 102 8L92 4C84 12 80 26 70 24C62 22 60 34 50 34S36 20 28 24C20 26 18 12 12 4z',
    soft('#57B865'),
  ),
  path(
    'M12 4C18 12 20 26 28 24C36 20 40 34 50 34S62 22 70 24C80 26 84 12 92 4L96 7C88 24 82 34 70 34C62 34 60 44 50 44S36 34 28 34C18 34 12 20 8 7z',
    '#F4FFE6',
  ),
  path(
    'M14 8c6 10 10 20 16 18 6-4 12 8 20 8s10-10 18-8c10 2 14-10 20-18',
    'none',
    'stroke="#FF7A7A" stroke-width="5" stroke-linecap="round" opacity=".8"',
  ),
  line('M26 44l6 8M50 50v7M76 42l-5 8', 5, '#2F8A4A'),
);

const bag = (colour: string) =>
  drawn(
    86,
    88,
    line('M24 30C18 2 34 0 36 26M52 26C54 0 70 2 64 30', 7, lighter(colour, 0.3)),
    path(
      'M18 26C30 34 58 34 70 26C84 40 86 66 78 80C60 90 26 90 10 80C2 66 4 40 18 26z',
      soft(colour),
      'opacity=".92"',
    ),
    line('M24 42c-6 10-6 22-3 32M44 44c3 12-2 22 2 34M64 42c7 10 5 24 2 32', 4, '#fff', 'opacity=".55"'),
    put(44, 62, paw(darker(colour, 0.24), 'opacity=".5"'), -8, 0.6),
  );

const binBag = drawn(
  96,
  98,
  path('M34 22C24 8 36 2 46 12C54 0 70 6 60 22z', soft('#6A7086')),
  path('M30 26C42 20 54 20 66 26C88 38 98 66 90 86C74 100 22 100 6 86C-2 66 8 38 30 26z', soft('#5A6078')),
  rect(30, 20, 36, 9, 4, '#FFC457'),
  line('M22 46c-8 12-10 22-8 34M48 40c2 14-4 28 2 44M74 46c8 10 8 22 6 32', 5, '#fff', 'opacity=".22"'),
  line('M18 50c3-6 7-11 12-14', 6, '#fff', 'opacity=".4"'),
);

const swab = (x: number, y: number, turn: number, stain = '') =>
  put(
    x,
    y,
    rect(-3, -26, 6, 52, 3, soft(COLOURS.sky)) +
      [-30, 30].map((end) => oval(0, end, 7, 11, round('#FFFFFF'))).join('') +
      (stain && oval(0, -33, 5, 6, stain, 'opacity=".7"')),
    turn,
  );

const shards = drawn(
  100,
  66,
  path('M4 20L14 14 22 22 34 12 44 20C44 44 34 58 20 58C8 54 4 36 4 20z', soft('#F4FBFF')),
  path('M6 34c10 6 24 4 36-2', 'none', 'stroke="#5F8FD8" stroke-width="4"'),
  put(70, 26, path('M-18-12L8-18 20 4 2 18-14 8z', soft('#E9F4FB')) + line('M-14 0L14-6', 4, '#5F8FD8'), 14),
  put(66, 54, path('M-12-6L6-9 12 4-6 8z', soft('#F4FBFF')), -10),
  put(90, 50, path('M-6-5L6-3 2 7z', soft('#DCEAF4'))),
);

const paperBall = (colour: string, mark: string) =>
  drawn(
    74,
    68,
    path('M12 16L28 4 46 8 62 14 72 32 66 52 48 64 26 64 8 54 2 34z', soft(colour), 'stroke-linejoin="round"'),
    path(
      'M12 16L30 26 28 4M30 26L46 8M30 26L52 34 62 14M52 34L72 32M52 34L44 50 66 52M44 50L26 64M44 50L20 42 30 26M20 42L2 34M20 42L8 54',
      'none',
      `stroke="${darker(colour, 0.22)}" stroke-width="2.500" stroke-linejoin="round" opacity=".55"`,
    ),
    path('M30 26L52 34 44 50 20 42z', '#fff', 'opacity=".45"'),
    mark,
  );

const napkin = drawn(
  92,
  70,
  path('M6 24L30 4 52 14 84 8 90 34 74 62 44 56 18 66 2 46z', soft('#FFF8F0')),
  path(
    'M30 4L38 30 6 24M38 30L52 14M38 30L66 36 84 8M66 36L74 62M66 36L44 56 38 30M44 56L2 46',
    'none',
    'stroke="#CDB8A8" stroke-width="2.500" opacity=".6"',
  ),
  oval(58, 28, 13, 9, '#E8503A', 'opacity=".7"') + oval(30, 44, 8, 6, '#E8903A', 'opacity=".6"'),
);

const stub = drawn(
  84,
  46,
  put(
    42,
    22,
    rect(-36, -9, 40, 18, 5, soft('#F3B068')) +
      rect(2, -9, 22, 18, 2, soft('#FFFDF6')) +
      path('M24-9l8 3-4 5 8 3-6 4 2 3h-8z', '#6A6273') +
      line('M-30-4h28', 3, '#fff', 'opacity=".5"'),
    -14,
  ),
  oval(74, 40, 8, 4, '#8A8494', 'opacity=".6"'),
);

const paint = drawn(
  78,
  90,
  line('M10 28C10-2 68-2 68 28', 4, '#97A5B5'),
  rect(6, 24, 66, 62, 8, down('#F4F8FC', '#B9C5D2')),
  rect(6, 42, 66, 32, 0, soft('#B07CF0')),
  path(
    'M4 22h70v8c-4 4-4 26-10 26s-4-14-9-14-3 8-8 8-4-16-10-16-4 26-10 26-4-20-9-20-4 4-8 4-6-8-10-14z',
    soft('#FF6FA8'),
  ),
  oval(39, 22, 35, 7, '#FF8FBC') + oval(39, 22, 28, 4.5, '#E8508E'),
  put(58, 64, path('M0-9L10 8H-10z', '#FFD24A') + rect(-1.5, -3, 3, 6, 1, '#4B2F38'), 0),
);

const bowlOfRice = drawn(
  96,
  52,
  path('M4 44C6 26 22 22 30 12C44-2 62 8 66 16C82 18 92 32 92 44C80 54 16 54 4 44z', soft('#FFFDF4')),
  scatter(26, 74, 26, (x, y, i) => put(12 + x, 16 + y, oval(0, 0, 4.5, 2.2, i % 2 ? '#FFFFFF' : '#E9DCC4'), i * 47)),
  oval(40, 22, 5, 4, '#FF8474') + oval(60, 30, 4, 4, '#7CC98A') + oval(30, 36, 4, 3, '#FFC457'),
);

const vegetables = drawn(
  96,
  56,
  path('M4 44C2 28 20 14 44 16C72 10 94 28 92 44C76 58 18 58 4 44z', soft('#C9803F')),
  path('M18 34c2-16 16-22 24-14 6-8 18-2 14 8 8 4 2 14-6 12-4 8-16 6-18 0-8 2-14-2-14-6z', soft('#6FBF62')),
  put(66, 28, oval(0, 0, 12, 8, soft('#FF9F3E')) + oval(0, -1, 7, 4, '#FFC57A'), 16),
  put(76, 42, oval(0, 0, 10, 6, soft('#FF9F3E')), -14),
  line('M26 24c4-4 8-5 12-4', 3, '#fff', 'opacity=".6"'),
);

/** A lunch box made of foam, with its lid open. */
const lunchBox = drawn(
  132,
  88,
  path('M14 6H118l8 36H6z', down('#FFFFFF', '#E9E4DC')),
  path('M24 13H108l5 22H19z', '#D8CFC2', 'opacity=".6"'),
  path('M2 42H130L118 82c-2 5-5 6-9 6H23c-4 0-7-1-9-6z', down('#FFFFFF', '#D9D2C8')),
  path('M2 42H130l-4 12H6z', '#C9BFB2'),
  oval(46, 72, 16, 6, '#F0A04A', 'opacity=".45"') + oval(88, 68, 10, 4, '#E8703A', 'opacity=".4"'),
  gleam(20, 60, 40, 5, 0.8),
);

const CARD = '#E8B67C';
const cartonFront =
  rect(10, 44, 130, 72, 8, soft(CARD)) +
  put(42, 84, paw('#A9643A', 'opacity=".7"'), 0, 0.7) +
  line('M104 100V74M95 83l9-9 9 9', 5, '#A9643A', 'opacity=".7"');

export const carton = drawn(
  150,
  118,
  path('M26 12H124L142 48H8z', down(lighter(CARD, 0.35), lighter(CARD, 0.1))),
  cartonFront,
  rect(62, 12, 26, 48, 0, '#FFF3D6', 'opacity=".85"'),
);

export const openCarton = drawn(
  150,
  118,
  path('M22 22H128L142 48H8z', down('#8A5632', '#A66C40')),
  path('M22 22L8 48 0 26 14 4zM128 22l14 26 8-22L136 4z', soft(lighter(CARD, 0.2))),
  cartonFront,
  path('M8 44H142l-6 18H14z', soft(lighter(CARD, 0.22))),
);

/** Contents that look out of the carton. */
export const peeping = svg(
  96,
  36,
  put(26, 20, rect(-16, -18, 34, 44, 4, soft(COLOURS.leaf)) + rect(-12, -12, 24, 5, 2, '#fff'), 12) +
    put(62, 20, rect(-22, -14, 46, 40, 4, '#F3EFE6') + line('M-14-6h30M-14 2h30M-14 10h20', 3, '#A9A098'), -10),
);

export const leftovers = svg(
  112,
  40,
  [
    path('M4 40C6 18 20 10 34 14C46 2 58 10 58 40z', soft('#FFFDF4')),
    path('M54 40C52 20 70 8 84 14C100 12 110 26 108 40z', soft('#C9803F')),
    oval(78, 22, 12, 8, '#6FBF62') + oval(92, 30, 9, 6, '#FF9F3E') + oval(34, 22, 5, 4, '#FF8474'),
    scatter(10, 46, 20, (x, y, i) => put(8 + x, 16 + y, oval(0, 0, 4, 2, '#E9DCC4'), i * 50)),
  ].join(''),
);

export const rubbish = {
  书: icon('closed-book', 78, lift),
  报纸: icon('newspaper', 84, lift),
  电线: cable,
  酒瓶: bottle('#4FA574', 40, 104, '#8A4A3A', put(0, 0, oval(0, 0, 9, 9, '#8E3A5A'))),
  旧衣服: shirt,
  水瓶: bottle(
    '#A9E0F7',
    42,
    96,
    COLOURS.blue,
    put(0, 0, path('M0-9c5 7 8 10 8 13a8 7 0 0 1-16 0c0-3 3-6 8-13z', COLOURS.blue)),
  ),
  易拉罐: can,
  纸盒: icon('beverage-box', 84, lift),
  电池: icon('battery', 76, lift),
  药: icon('pill', 74, lift),
  垃圾食品: icon('hamburger', 78, lift),
  剩饭1: bowlOfRice,
  剩饭2: vegetables,
  树叶: icon('fallen-leaf', 78, lift),
  树叶2: icon('maple-leaf', 78, lift),
  鸡蛋壳: eggshell,
  鸡骨头: icon('bone', 80, lift),
  香蕉皮: bananaPeel,
  橘子皮: orangePeel,
  西瓜皮: melon,
  塑料袋1: bag('#FFB3C4'),
  塑料袋2: bag('#B8E3D2'),
  垃圾袋: binBag,
  棉签: drawn(78, 84, swab(26, 42, 18, '#E8B04A'), swab(52, 42, -26)),
  陶瓷碎片: shards,
  餐巾纸: napkin,
  烟头: stub,
  颜料: paint,
  纸团: paperBall('#FFFDF6', line('M26 36l14 5M24 44l10 4', 3, '#6FA8E0', 'opacity=".8"')),
  纸团2: paperBall('#FFE9A8', put(50, 22, iconBody('red-heart', 0, 0, 14))),
  饭盒: lunchBox,
  鱼: svg(128, 90, put(56, 46, fish({ colour: '#6FB6EA', mood: 'happy' }), 0, 0.42), lift),
};
