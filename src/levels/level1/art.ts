// A dressing table at night: a mirror whose bulbs are still dark, and a jewel box with a dancer inside.

import { cat, catBehindUs, tailBehind } from '../../art/animals.ts';
import { type Art, art, icon, svg, targets } from '../../art/define.ts';
import {
  at,
  COLOURS,
  cupboardAt,
  darker,
  deskAt,
  down,
  ghosts,
  gleam,
  glow,
  heart,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  round,
  shadowed,
  soft,
  windowAt,
} from '../../art/rooms.ts';
import { comb, makeupBrush, palette, polishBottle, polishCap, puff } from '../../art/tools.ts';
import { BULBS, GLASS } from './mirror.ts';

const lift = { shadow: 'lift' } as const;
const GOLD = down('#FFE9AE', '#E2A94C');

const POLISH = ['#FF7686', '#A98AE8', '#57B7E6'] as const;
/** A bottle of nail polish. With a low `strength`, it is a pale copy that shows where the bottle belongs. */
const polish = (colour: string, strength = 1): Art =>
  svg(60, 94, `<g opacity="${strength}">${polishCap()}${polishBottle(colour)}</g>`, strength < 1 ? {} : lift);

const perfume = svg(
  88,
  98,
  [
    rect(33, 12, 22, 20, 4, GOLD),
    oval(44, 12, 16, 12, round(COLOURS.rose)),
    path('M16 30h56c10 4 16 14 16 26 0 24-18 42-44 42S0 80 0 56c0-12 6-22 16-26z', down('#FFF4F7DD', '#FFD3DCEE')),
    path('M5 58c16-8 28 8 44 2 14-6 24-4 34 0-2 20-18 34-39 34S7 80 5 58z', soft('#FF9FB4')),
    put(44, 66, heart('#fff', 'opacity=".85"'), 0, 0.7),
    line('M12 50c1-6 4-10 8-12', 6, '#fff', 'opacity=".9"'),
  ].join(''),
  lift,
);

const cream = svg(
  96,
  68,
  [
    rect(4, 20, 88, 48, 18, soft('#FFF8F0')),
    rect(14, 34, 68, 18, 9, COLOURS.mint),
    put(48, 43, heart('#fff'), 0, 0.36),
    rect(0, 0, 96, 28, 11, soft(COLOURS.mint)),
    gleam(12, 5, 66, 6, 0.6),
  ].join(''),
  lift,
);

const pearls = svg(
  86,
  74,
  Array.from({ length: 13 }, (_, i) => {
    const turn = Math.PI * (0.02 + (i / 12) * 0.96);
    const size = 7 + 3 * Math.sin(turn);
    return oval(43 - 34 * Math.cos(turn), 10 + 44 * Math.sin(turn), size, size, round('#FFE9EE'));
  }).join('') + put(43, 62, heart(soft(COLOURS.coral)), 0, 0.56),
  lift,
);

const bow = svg(
  116,
  78,
  [
    path('M50 44L30 78l16-4 8 4 6-30zM66 44l20 34-16-4-8 4-6-30z', soft(darker(COLOURS.coral, 0.12))),
    path('M58 36C40 8 14-4 5 4-4 14 0 58 8 68c10 8 36-8 50-26z', soft(COLOURS.coral)),
    path('M58 36C76 8 102-4 111 4c9 10 5 54-3 64-10 8-36-8-50-26z', soft(COLOURS.coral)),
    ...[
      [22, 22],
      [24, 48],
      [94, 22],
      [92, 48],
      [40, 34],
      [76, 34],
    ].map(([x, y]) => oval(x!, y!, 4.5, 4.5, '#FFF3DC')),
    rect(44, 22, 28, 32, 12, soft(lighter(COLOURS.coral, 0.12))),
    gleam(50, 27, 16, 5, 0.6),
  ].join(''),
  lift,
);

/** Items for the dark cupboard. Pale copies mark their places, since silhouettes would not be visible there. */
const shelved = { 眼影盘: palette(), 粉扑: puff(), 口红: icon('lipstick', 92, lift) };

const things = {
  香水: perfume,
  面霜: cream,
  戒指: icon('ring', 66, lift),
  项链: pearls,
  粉刷: makeupBrush(),
  梳子: comb(),
  蝴蝶结: bow,
};

const polishes = {
  指甲油红: polish(POLISH[0]),
  指甲油紫: polish(POLISH[1]),
  指甲油蓝: polish(POLISH[2]),
};

const BORDER = 36;
const [W, H] = [GLASS.width + 2 * BORDER, GLASS.height + 2 * BORDER];

/** The frame of the mirror, without the glass. */
const frame = svg(
  W,
  H + 46,
  [
    oval(W / 2, H + 34, 116, 12, '#6B3F2A', 'opacity=".22"'),
    shadowed(
      path(`M${W / 2 - 40} ${H - 10}h80l26 38c4 8 0 14-8 14H${W / 2 - 58}c-8 0-12-6-8-14z`, soft(COLOURS.rose)),
      'lift',
    ),
    `<mask id="frame"><rect width="${W}" height="${H}" fill="#fff"/><rect x="${BORDER}" y="${BORDER}" width="${GLASS.width}" height="${GLASS.height}" rx="26" fill="#000"/></mask>`,
    `<g mask="url(#frame)">${rect(0, 0, W, H, 50, soft(COLOURS.rose))}${gleam(40, 5, W - 80, 6, 0.6)}</g>`,
    rect(
      BORDER,
      BORDER,
      GLASS.width,
      GLASS.height,
      26,
      'none',
      `stroke="${darker(COLOURS.rose, 0.3)}" stroke-width="5" opacity=".5"`,
    ),
    path(
      `M${BORDER + 16} ${H * 0.66}L${W * 0.52} ${BORDER + 5}h46L${BORDER + 16} ${H * 0.84}zM${W * 0.7} ${BORDER + 5}h18L${BORDER + 40} ${H - BORDER - 5}h-16z`,
      '#fff',
      'opacity=".16"',
    ),
    ...BULBS.map(
      ({ x, y }) =>
        oval(W / 2 + x, H / 2 - y, 14, 14, round('#C9B3BC')) +
        oval(W / 2 + x - 4, H / 2 - y - 5, 4, 3, '#fff', 'opacity=".7"'),
    ),
  ].join(''),
);

const bulb = svg(
  130,
  130,
  oval(65, 65, 65, 65, glow('#FFF3B8C8', '#FFE28A48', '#FFE28A00')) +
    oval(65, 65, 15, 15, glow('#FFFFFF', '#FFF6CF', '#FFDE7A')),
  { density: 1 },
);

const BOX = darker(COLOURS.lilac, 0.04);

/** The shut jewel box. */
const box = svg(
  220,
  142,
  [
    oval(110, 136, 112, 9, '#6B3F2A', 'opacity=".25"'),
    shadowed(rect(6, 28, 208, 108, 18, soft(BOX)), 'lift'),
    rect(6, 104, 208, 9, 0, GOLD),
    ...[34, 66, 154, 186].map((x) => put(x, 76, heart('#fff', 'opacity=".45"'), 0, 0.5)),
    shadowed(rect(0, 0, 220, 44, 18, soft(lighter(BOX, 0.2))), 'lift'),
    rect(0, 34, 220, 8, 4, GOLD),
    gleam(18, 6, 184, 7, 0.6),
    shadowed(path('M94 30h32v24c0 22-32 22-32 0z', GOLD), 'lift'),
    put(110, 48, heart('#C9822E'), 0, 0.42),
  ].join(''),
);

/** The open lid. It is drawn over the shut one. */
const opened = svg(
  220,
  176,
  [
    shadowed(rect(4, 0, 212, 150, 26, soft(lighter(BOX, 0.2))), 'lift'),
    rect(18, 14, 184, 130, 16, down('#F9C3CF', '#E58FA6')),
    ...Array.from({ length: 15 }, (_, i) =>
      oval(38 + (i % 5) * 36, 34 + Math.floor(i / 5) * 34, 4, 4, '#fff', 'opacity=".5"'),
    ),
    rect(6, 132, 208, 44, 10, soft(darker(BOX, 0.14))),
    rect(14, 134, 192, 24, 10, down('#8E3F5C', '#C4647F')),
    rect(6, 158, 208, 18, 8, soft(BOX)),
    gleam(16, 161, 188, 4, 0.6),
  ].join(''),
);

/** The dancer on her spring. `figure` is her front or her back. */
const dancer = (figure: string) =>
  svg(
    96,
    130,
    [
      line('M48 128l-9-5 18-6-18-6 18-6-9-5', 4, '#B97F2C'),
      put(48, 104, put(-210, -392, figure), 0, 0.25),
      path(
        'M14 92c4-18 18-26 34-26s30 8 34 26c-6 6-11 0-17 4-6 5-11 0-17 4-6-4-11 1-17-4-6-4-11 2-17-4z',
        soft('#FFF1F5'),
        'opacity=".96"',
      ),
      rect(30, 64, 36, 7, 3.5, COLOURS.coral),
    ].join(''),
  );

const cup = svg(
  112,
  98,
  [
    oval(56, 92, 54, 7, '#6B3F2A', 'opacity=".25"'),
    shadowed(path('M4 6c30 9 74 9 104 0l-8 74c-1 10-8 14-18 14H30c-10 0-17-4-18-14z', soft(COLOURS.mint)), 'lift'),
    line('M8 9c30 8 66 8 96 0', 6, '#fff', 'opacity=".75"'),
    put(56, 54, paw('#fff', 'opacity=".85"'), 0, 0.9),
    line('M18 26l4 40', 6, '#fff', 'opacity=".5"'),
  ].join(''),
);

export default art({
  room: room(
    { light: 'lamp', wall: COLOURS.lilac, pattern: 'hearts', ink: ['#FFFFFF', 0.4], horizon: -95 },
    windowAt(440, 208, COLOURS.honey, undefined, { width: 200, height: 116 }),
    deskAt(-95, ['#FFDCE3', '#F3A9BA'], '#CF7F98'),
    at(0, -108, oval(0, 0, 190, 15, '#fff', 'opacity=".4"')),
    cupboardAt(
      -440,
      30,
      330,
      250,
      [
        [16, 16, 160, 100],
        [192, 16, 122, 100],
        [16, 132, 298, 102],
      ],
      '#FFD9E0',
    ),
  ),
  ...lit('lamp', { ...shelved, ...things, ...polishes }),
  ...ghosts(shelved, 0.36),
  ...targets(things),
  影指甲油红: polish(POLISH[0], 0.4),
  影指甲油紫: polish(POLISH[1], 0.4),
  影指甲油蓝: polish(POLISH[2], 0.4),
  镜面: svg(GLASS.width, GLASS.height, rect(0, 0, GLASS.width, GLASS.height, 0, down('#B9A7DE', '#E9C9DE')), {
    density: 0.5,
  }),
  镜框: frame,
  灯: bulb,
  /** The darkness of the room. It fades as the bulbs light up. */
  夜: svg(18, 10, rect(0, 0, 18, 10, 0, '#2E2358')),
  首饰盒: box,
  打开: opened,
  舞者: dancer(cat({ mood: 'happy' })),
  舞者背: dancer(catBehindUs() + tailBehind()),
  杯子: cup,
});
