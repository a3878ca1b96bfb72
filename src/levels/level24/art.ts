// A street corner on the morning after the market: four hungry bins, and a wall with a cat behind it.

import { type Art, art, icon, iconBody, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  heart,
  lighter,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  repeated,
  shadowed,
  soft,
  street,
  treeAt,
  words,
} from '../../art/rooms.ts';
import { carton, leftovers, openCarton, peeping, rubbish } from './rubbish.art.ts';
import { BINS, WALL } from './sorts.ts';

const lift = { shadow: 'lift', density: 1.2 } as const;

/** Scale of the rubbish. Few pieces are visible at a time, so they can be large. */
const LARGE = 1.25;
const large = <Things extends Record<string, Art>>(things: Things) =>
  Object.fromEntries(
    Object.entries(things).map(([name, thing]) => {
      if (thing.kind === 'icon') return [name, { ...thing, size: thing.size * LARGE }];
      if (thing.kind === 'target') return [name, thing];
      const { width, height, body } = thing;
      return [name, { ...thing, width: width * LARGE, height: height * LARGE, body: put(0, 0, body, 0, LARGE) }];
    }),
  ) as Things;

// ---- the bins: white, since the scene tints them

const { width: W, height: H } = BINS;
const BODY = `M8 16H${W - 8}L${W - 18} ${H - 18}Q${W - 20} ${H - 6} ${W - 32} ${H - 6}H32Q20 ${H - 6} 18 ${H - 18}z`;

const body = svg(
  W,
  H,
  [
    oval(42, H - 8, 15, 8, '#5A5A6A') + oval(W - 42, H - 8, 15, 8, '#5A5A6A'),
    path(BODY, down('#FFFFFF', '#F0F0F4', '#C9C9D6')),
    cut(BODY, rect(0, 0, 26, H, 0, '#fff', 'opacity=".7"') + rect(W - 30, 0, 30, H, 0, '#8A8AA0', 'opacity=".22"')),
    rect(0, 4, W, 22, 11, down('#FFFFFF', '#D3D3DE')),
    gleam(12, 7, W - 24, 5, 0.9),
  ].join(''),
  lift,
);

const lid = svg(
  W + 8,
  44,
  [
    rect(W / 2 - 22, 0, 52, 16, 8, '#B9B9C8'),
    path(`M4 36C4 14 40 8 ${W / 2 + 4} 8s${W / 2} 6 ${W / 2} 28z`, down('#FFFFFF', '#DCDCE6')),
    rect(0, 30, W + 8, 14, 7, down('#F4F4F8', '#BFBFCD')),
    line(`M26 24C40 17 60 14 ${W / 2} 14`, 5, '#fff'),
  ].join(''),
  lift,
);

/** The label of a bin: its name, and two examples of what belongs inside. */
const label = (text: string, colour: string, first: string, second: string) =>
  svg(
    132,
    84,
    [
      rect(0, 0, 132, 84, 18, '#FFFDF6'),
      words(text, 66, 33, 29, darker(colour, 0.3)),
      iconBody(first, 42, 59, 36),
      iconBody(second, 90, 59, 36),
    ].join(''),
  );

const eyes = svg(
  80,
  34,
  [14, 66]
    .map((x) => oval(x, 17, 13, 16, '#3F3040') + oval(x - 4, 10, 5, 6, '#fff') + oval(x + 5, 24, 3, 3, '#fff'))
    .join(''),
);

// ---- the wall

const TOWARDS = { x: WALL.width - 78, y: 122 };
const wall = svg(
  WALL.width,
  WALL.height + 46,
  [
    oval(WALL.width / 2, WALL.height + 40, WALL.width / 2, 7, '#6B3F2A', 'opacity=".25"'),
    rect(0, 56, WALL.width - 6, WALL.height - 16, 0, soft('#E39A78')),
    put(
      0,
      62,
      repeated(
        WALL.width - 6,
        WALL.height - 22,
        [76, 64],
        rect(3, 3, 70, 27, 6, '#F0B596') + rect(-35, 35, 70, 27, 6, '#EDAA88') + rect(41, 35, 70, 27, 6, '#F5C1A4'),
      ),
    ),
    rect(WALL.width - 30, 56, 24, WALL.height - 16, 0, '#9A4F36', 'opacity=".22"'),
    ...Array.from({ length: 8 }, (_, i) =>
      oval(18 + i * 46, 34 - (i % 3) * 6, 36, 28, soft(i % 2 ? COLOURS.leaf : '#95D69B')),
    ),
    ...Array.from({ length: 6 }, (_, i) =>
      oval(30 + i * 60, 20 + (i % 2) * 14, 6, 6, i % 2 ? '#FFF6E6' : COLOURS.rose),
    ),
    shadowed(rect(-10, 44, WALL.width + 10, 26, 10, soft('#FFF1E0')), 'lift'),
    gleam(10, 48, WALL.width - 30, 5, 0.8),
    // A poster: "Looking for a fish".
    put(
      TOWARDS.x,
      TOWARDS.y + 20,
      shadowed(rect(-44, -54, 88, 108, 6, '#FFFDF6'), 'lift') +
        words('寻鱼', 0, -22, 30, '#E5584A') +
        iconBody('fish', 0, 6, 56) +
        put(0, 38, heart('#FF8474'), 0, 0.5) +
        oval(0, -48, 5, 5, '#E5584A'),
      4,
    ),
  ].join(''),
  { density: 0.8 },
);

/** The root of the tail is at the lower left. */
const tail = svg(
  112,
  132,
  [
    line('M10 116C58 124 84 104 76 64C72 44 78 30 88 22', 32, '#F3A04F'),
    line('M10 108C46 112 66 98 66 72', 7, '#fff', 'opacity=".35"'),
    line('M46 102l12 18M62 84l22 8M60 58l24 0', 9, '#E07B2C', 'opacity=".85"'),
    line('M79 40C80 32 84 26 90 20', 32, '#FFF8EC'),
  ].join(''),
  lift,
);

export default art({
  room: street(
    { light: 'morning', colour: COLOURS.apricot },
    treeAt(614, -28, 0.78, COLOURS.leaf),
    at(
      146,
      -60,
      oval(0, 0, 470, 20, '#6B3F2A', 'opacity=".12"') +
        [-344, -144, 56, 256].map((x) => oval(x, -2, 92, 11, '#6B3F2A', 'opacity=".22"')).join(''),
    ),
  ),
  ...lit('morning', large({ ...rubbish, 纸箱: carton, 纸箱开: openCarton, 露出: peeping, 饭: leftovers })),
  桶: body,
  桶盖: lid,
  桶口: svg(W - 16, 26, oval((W - 16) / 2, 13, (W - 16) / 2, 12, down('#4B4454', '#6A6273')), { density: 1 }),
  可回收物: label('可回收物', '#4F8FE0', 'newspaper', 'closed-book'),
  有害垃圾: label('有害垃圾', '#F0554A', 'battery', 'pill'),
  厨余垃圾: label('厨余垃圾', '#3FA55A', 'bone', 'leafy-green'),
  其他垃圾: label('其他垃圾', '#6A7086', 'cigarette', 'roll-of-paper'),
  眼: eyes,
  笑: svg(36, 20, path('M4 4C8 22 28 22 32 4z', '#8F3A44') + oval(18, 14, 7, 4, '#FF8474')),
  怒: svg(84, 62, line('M6 4L32 14M78 4L52 14', 8, '#3F3040') + line('M26 56C32 44 52 44 58 56', 7, '#3F3040')),
  墙: wall,
  尾巴: tail,
  闪光: icon('sparkles', 40),
  叶: svg(22, 14, path('M0 8C4 0 16-2 22 4C18 14 6 16 0 8z', soft(lighter(COLOURS.leaf, 0.1))), { density: 1 }),
});
