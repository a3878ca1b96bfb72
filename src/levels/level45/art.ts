// An evening in the garden: a grill on the table, food everywhere, and fourteen empty plates.

import { type Art, art, icon, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  cut,
  darker,
  down,
  fromAbove,
  gleam,
  glow,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  scatter,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { surface } from '../../art/surfaces.ts';
import { EDGE, FACE, GRATE, PLATES } from './places.ts';

const lift = { shadow: 'lift' } as const;
const ENAMEL = '#E9695A';
const STEEL = down('#F4F8FB', '#A9B6C4');

// ---- the food

/** A skewer with these pieces on it. */
const skewer = (width: number, height: number, pieces: string) =>
  svg(
    width,
    height,
    line(`M4 ${height / 2}H${width - 4}`, 6, '#D9A066') +
      line(`M6 ${height / 2 - 1}H${width - 8}`, 2, '#FBE0B4') +
      pieces,
    lift,
  );

const chunk = (x: number, colour: string) =>
  rect(x, 4, 29, 36, 11, soft(colour)) +
  line(`M${x + 8} 13q7-4 13 0M${x + 8} 29q7 4 13 0`, 4, darker(colour, 0.35), 'opacity=".5"') +
  gleam(x + 7, 7, 14, 4, 0.55);

const pepper = (x: number, colour: string) =>
  rect(x, 2, 15, 40, 7, soft(colour)) + line(`M${x + 5} 9v14`, 3, '#fff', 'opacity=".6"');

const slice = (x: number, colour: string, inside: string) =>
  oval(x, 22, 17, 20, soft(colour)) + oval(x, 22, 12, 15, inside) + oval(x - 5, 14, 4, 3, '#fff', 'opacity=".7"');

const prawn = (x: number) =>
  put(
    x,
    30,
    [
      path('M-22 12C-30-14-8-30 12-24 26-20 30-4 22 8 18 0 8-6-2-2-10 2-10 10-8 18z', soft('#FF9A6B')),
      line('M-12-14l8 12M2-22l2 16M15-18l-5 13', 4, '#FFE0C8', 'opacity=".9"'),
      path('M-8 18c-2 6-12 10-18 8 0-6 2-12 6-16z', soft('#F0714A')),
      oval(-4, -18, 6, 3, '#fff', 'opacity=".6"'),
    ].join(''),
  );

/** Three rolls of thin meat. */
const rolls = (meat: string, fat: string) =>
  svg(
    100,
    88,
    (
      [
        [30, 30, 16],
        [70, 32, -12],
        [50, 60, 4],
      ] as const
    )
      .map(([x, y, turn]) =>
        put(
          x,
          y,
          [
            rect(-27, -23, 54, 46, 18, soft(meat)),
            path(
              'M-24-10c16 8 32-10 48 0M-25 6c14-8 30 10 50 0',
              'none',
              `stroke="${fat}" stroke-width="6" opacity=".85"`,
            ),
            oval(-17, 0, 10, 21, fat),
            line('M-17-12c8 2 8 20 0 22-6-2-5-12 0-12', 4, darker(meat, 0.1)),
            gleam(-4, -19, 22, 5, 0.5),
          ].join(''),
          turn,
        ),
      )
      .join(''),
    lift,
  );

/** Thin meat, arranged like a rose on a leaf. */
const rose = (meat: string, fat: string) => {
  const petal = (r: number, size: number, turn: number) =>
    put(
      50,
      45,
      oval(0, -r, size, size * 0.74, soft(meat)) +
        line(`M${-size * 0.8} ${-r}Q0 ${-r - size * 0.95} ${size * 0.8} ${-r}`, 5, fat, 'opacity=".9"'),
      turn,
    );
  return svg(
    100,
    90,
    path('M4 62C-4 40 14 30 30 40L70 38C92 28 106 48 96 64 80 92 22 94 4 62z', soft('#7CC266')) +
      line('M12 62C40 76 70 74 90 58', 4, '#D8F0B8', 'opacity=".7"') +
      [0, 60, 120, 180, 240, 300].map((turn) => petal(23, 21, turn)).join('') +
      [30, 150, 270].map((turn) => petal(10, 16, turn)).join('') +
      line('M43 46c0-9 14-9 14 0 0 7-9 8-10 1', 4, fat),
    lift,
  );
};

const SLAB = 'M10 22C16 4 44 0 66 6 86 10 100 22 96 38 92 54 70 60 46 58 20 56 4 42 10 22z';
const fillet = (colour: string, stripe: string) =>
  svg(
    102,
    62,
    path(SLAB, darker(colour, 0.25)) +
      put(
        0,
        -3,
        cut(
          SLAB,
          rect(0, 0, 102, 62, 0, soft(colour)) +
            line('M20-4q14 34 0 66M40-4q14 34 0 66M60-4q14 34 0 66M80-4q14 34 0 66', 5, stripe, 'opacity=".8"') +
            gleam(18, 8, 44, 6, 0.5),
        ),
      ),
    lift,
  );

const disc = (x: number, y: number, r: number, rim: string, flesh: string, seeds: string) =>
  put(
    x,
    y,
    oval(0, 2, r, r, darker(rim, 0.3)) +
      oval(0, 0, r, r, soft(rim)) +
      oval(0, 0, r - 4, r - 4, round(flesh)) +
      [0, 60, 120, 180, 240, 300].map((turn) => put(0, 0, oval(0, -r * 0.42, 2, r * 0.16, seeds), turn)).join(''),
  );

/** Half of a round fruit or vegetable. */
const half = (rim: string, flesh: string, inside: string) =>
  svg(
    70,
    70,
    oval(35, 37, 34, 33, darker(rim, 0.2)) + oval(35, 34, 34, 33, soft(rim)) + oval(35, 33, 28, 27, flesh) + inside,
    lift,
  );

const foods = {
  皮皮虾: svg(
    132,
    62,
    [
      line('M118 22q10-14 6-20M120 38q12 10 8 20', 4, '#C9784E'),
      ...[0, 1, 2, 3, 4, 5].map((i) =>
        line(`M${32 + i * 13} 30l-5 26M${32 + i * 13} 30l-5-26`, 4, '#D98A5E', 'opacity=".8"'),
      ),
      path('M18 30C8 12 4 14 2 6c14 0 22 8 26 16zM18 32C8 50 4 48 2 56c14 0 22-8 26-16z', soft('#B98BC9')),
      ...[0, 1, 2, 3, 4, 5, 6].map((i) =>
        rect(16 + i * 12, 15 - (i % 2), 18, 32, 9, soft(i % 2 ? '#E9B48C' : '#F2C7A0')),
      ),
      path('M98 14c16-4 28 6 28 17s-12 21-28 17z', soft('#E9A57C')),
      oval(114, 23, 5, 5, '#5A3828'),
      oval(114, 39, 5, 5, '#5A3828'),
      oval(115, 21, 1.6, 1.6, '#fff'),
      oval(115, 37, 1.6, 1.6, '#fff'),
      gleam(24, 19, 60, 4, 0.6),
    ].join(''),
    lift,
  ),
  雪花牛排: icon('cut-of-meat', 104, lift),
  黄瓜片: svg(
    92,
    56,
    disc(26, 30, 24, '#6DB85C', '#E3F4C2', '#A9CF8A') +
      disc(66, 30, 24, '#6DB85C', '#E3F4C2', '#A9CF8A') +
      disc(46, 26, 24, '#6DB85C', '#E3F4C2', '#A9CF8A'),
    lift,
  ),
  大块肉: icon('meat-on-bone', 92, lift),
  柠檬鱼片: fillet('#F7E3D8', '#E9BFAE'),
  柠檬: icon('lemon', 66, lift),
  三文鱼: fillet('#FF9A62', '#FFE3CC'),
  三文鱼菜: icon('leafy-green', 88, lift),
  羊肉卷: rolls('#F2A59C', '#FFF0E8'),
  牛肉卷: rose('#C9483F', '#FBD9CC'),
  香菜: icon('herb', 96, lift),
  五花肉: icon('bacon', 100, lift),
  紫包菜: half(
    '#8B5BB0',
    '#E9D6F4',
    line(
      'M35 56V24M35 48C22 46 17 38 17 28M35 48c13-2 18-10 18-20M35 38c-7-1-10-7-10-14M35 38c7-1 10-7 10-14',
      4,
      '#9A6BC0',
    ),
  ),
  黄瓜: icon('cucumber', 78, lift),
  猕猴桃: icon('kiwi-fruit', 66, lift),
  火龙果: half(
    '#EE5C93',
    '#FFFDF8',
    scatter(22, 40, 38, (x, y) => oval(x + 15, y + 14, 1.7, 1.7, '#4A3A44')),
  ),
  芒果: svg(
    74,
    62,
    path('M6 38C4 16 26 2 46 4 64 6 74 18 70 34 66 52 46 62 28 60 14 58 7 50 6 38z', round('#FFBE3D')) +
      path('M46 4C64 6 74 18 70 34 66 24 58 12 46 4z', '#F2734A', 'opacity=".55"') +
      line('M47 5q2-6 8-5', 5, '#8A5A34') +
      put(24, 22, oval(0, 0, 9, 5, '#fff', 'opacity=".65"'), 30),
    lift,
  ),
  西红柿: icon('tomato', 66, lift),
  苹果: icon('red-apple', 66, lift),
  橙子: icon('tangerine', 70, lift),
  蔬菜串: skewer(
    150,
    44,
    pepper(20, '#5FB46A') +
      slice(53, '#F4D9B0', '#FFF3DC') +
      pepper(72, '#FFC23D') +
      slice(105, '#F4D9B0', '#FFF3DC') +
      pepper(123, '#EE5C4A'),
  ),
  生蚝: icon('oyster', 88, lift),
  扇贝: svg(
    84,
    80,
    [
      path('M30 66h24l8 14H22z', soft('#E9A58C')),
      path(
        'M42 70C14 68 0 46 4 28 10 20 14 20 18 14 24 14 26 6 32 6c4 2 6-4 10-4s6 6 10 4c6 0 8 8 14 8 4 6 8 6 14 14 4 18-10 40-38 42z',
        soft('#F7C0A4'),
      ),
      line('M42 68L10 30M42 68L22 14M42 68V6M42 68L62 14M42 68L74 30', 4, '#E08E74', 'opacity=".7"'),
      oval(42, 42, 21, 18, soft('#FFF8EC')),
      path('M26 50c8 12 26 12 33-2 2 12-6 18-17 18s-16-6-16-16z', soft('#FF8A4A')),
      oval(36, 35, 7, 4, '#fff'),
    ].join(''),
    lift,
  ),
  肉串: skewer(
    150,
    44,
    [20, 53, 86].map((x, i) => chunk(x, ['#B9653F', '#C9744A', '#B9653F'][i]!)).join('') + pepper(118, '#5FB46A'),
  ),
  虾串: skewer(286, 60, [44, 96, 148, 200, 250].map(prawn).join('')),
};

// ---- the plates

const CLAYS = ['#FFF3E0', '#A9D8E6', '#FFC9B0', '#C3E2AE'] as const;

const plate = ({ x, y, width: w, height: h }: (typeof PLATES)[number], i: number) => {
  const clay = w > 200 ? '#F0D9A0' : CLAYS[i % CLAYS.length]!;
  return at(
    x,
    y,
    shadowed(rect(-w / 2, -h / 2, w, h, 34, soft(clay)), 'lift') +
      rect(-w / 2 + 5, -h / 2 + 4, w - 10, h - 10, 30, 'none', 'stroke="#fff" stroke-width="4" opacity=".7"') +
      rect(-w / 2 + 14, -h / 2 + 12, w - 28, h - 26, 24, down(darker(clay, 0.22), lighter(clay, 0.2))) +
      rect(-w / 2 + 15, -h / 2 + 17, w - 30, h - 32, 22, soft(clay)),
  );
};

// ---- the grill

const [W, H] = [GRATE.width, GRATE.height];

const bars = (colour: string, gleaming: string) =>
  Array.from({ length: 17 }, (_, i) => {
    const y = 18 + i * 22;
    return line(`M8 ${y}H${W - 8}`, 7, colour) + line(`M12 ${y - 1.5}H${W - 12}`, 2, gleaming);
  }).join('');

const ear = (side: -1 | 1) =>
  `<g transform="scale(${side} 1)">${path('M152-258C158-296 172-314 186-312 212-308 248-280 264-250z', soft(darker(ENAMEL, 0.1)))}${path('M174-262c3-20 8-30 14-30 14 2 34 18 44 32z', '#FFB3A4')}</g>`;

const grill = at(
  0,
  0,
  [
    shadowed(
      ear(-1) +
        ear(1) +
        rect(-304, 60, 608, 60, 30, darker(ENAMEL, 0.35)) +
        rect(-298, -258, 596, 566, 64, soft(ENAMEL)),
      'rest',
    ),
    gleam(-240, -252, 480, 7, 0.6),
    put(
      GRATE.x - W / 2,
      -GRATE.y - H / 2,
      cut(
        `M34 0H${W - 34}a34 34 0 0 1 34 34V${H - 34}a34 34 0 0 1-34 34H34a34 34 0 0 1-34-34V34A34 34 0 0 1 34 0z`,
        rect(0, 0, W, H, 0, down('#3A2E36', '#574650')) +
          scatter(60, W, H, (x, y, i) =>
            oval(x, y, 20 + (i % 3) * 6, 15 + (i % 4) * 4, i % 2 ? '#4E424A' : '#6B5A60'),
          ) +
          rect(0, 0, W, 30, 0, down('#1E161C99', '#1E161C00')),
      ) + bars('#8F9AA8', '#E3EAF0'),
    ),
    rect(-W / 2, -GRATE.y - H / 2, W, H, 34, 'none', `stroke="${darker(ENAMEL, 0.35)}" stroke-width="7"`),
    put(
      FACE.x,
      -FACE.y,
      line('M-178-8l-74-14M-178 10l-78 4M178-8l74-14M178 10l78 4', 6, '#FFF3E4', 'opacity=".9"') +
        oval(-142, 22, 26, 13, '#FFB3A4', 'opacity=".7"') +
        oval(142, 22, 26, 13, '#FFB3A4', 'opacity=".7"') +
        oval(0, 0, 50, 50, darker(ENAMEL, 0.28)),
    ),
  ].join(''),
);

// ---- the table

const table = [
  shadowed(
    put(
      200,
      500 - EDGE,
      cut(
        'M40 0H1360a40 40 0 0 1 40 40V660a40 40 0 0 1-40 40H40a40 40 0 0 1-40-40V40A40 40 0 0 1 40 0z',
        surface('wood', 1400, 700),
      ),
    ),
  ),
  gleam(240, 500 - EDGE + 4, 1320, 6, 0.5),
].join('');

const eyes = (body: string) => svg(230, 52, put(26, 26, body) + put(204, 26, body));
const lash = (d: string) => line(d, 8, '#5A2A24');

export default art({
  room: fromAbove('grass', { light: 'sunset' }, table, ...PLATES.map(plate), grill),
  ...lit('sunset', foods),
  炭火: svg(
    W,
    H,
    cut(
      `M34 0H${W - 34}a34 34 0 0 1 34 34V${H - 34}a34 34 0 0 1-34 34H34a34 34 0 0 1-34-34V34A34 34 0 0 1 34 0z`,
      rect(0, 0, W, H, 0, glow('#FFB347', '#F2703A', '#B8382A')) +
        scatter(60, W, H, (x, y, i) => oval(x, y, 26, 18, glow(i % 2 ? '#FFF0A0' : '#FFC85A', '#FF8A3C00'))),
    ) + bars('#7A3A34', '#FFD08A'),
    { density: 0.5 },
  ),
  旋钮: svg(
    84,
    84,
    oval(42, 42, 41, 41, STEEL) +
      oval(42, 42, 34, 34, soft('#FFF3E4')) +
      path('M20 30c0-10 44-10 44 0 0 14-14 26-22 26S20 44 20 30z', soft('#FF8F80')) +
      rect(38, 4, 8, 18, 4, '#5A2A24') +
      oval(33, 31, 7, 4, '#fff', 'opacity=".8"'),
    lift,
  ),
  睡: eyes(lash('M-20-2c8 14 32 14 40 0')),
  醒: eyes(oval(0, 0, 19, 23, '#5A2A24') + oval(-6, -8, 7, 8, '#fff') + oval(6, 9, 3, 4, '#fff', 'opacity=".7"')),
  乐: eyes(lash('M-20 10C-12-16 12-16 20 10')),
  旗: svg(
    46,
    62,
    line('M8 4V60', 5, '#D9A066') +
      path('M10 4H44l-8 14 8 14H10z', soft(COLOURS.mint)) +
      put(23, 18, paw('#fff'), 0, 0.34),
    lift,
  ),
} satisfies Record<string, Art>);
