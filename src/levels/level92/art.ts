// A canteen at noon: steam over nine pans, a tray with five hollows, and a poster against leftovers.

import { type Art, art, iconBody, svg } from '../../art/define.ts';
import { shoppers } from '../../art/people.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  frameAt,
  gleam,
  glow,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  round,
  scatter,
  shadowed,
  soft,
  windowAt,
  words,
} from '../../art/rooms.ts';
import { COUNTER, DISHES, type Dish, HOLLOWS, PAN, SLIP, TRAY } from './places.ts';

const lift = { shadow: 'lift' } as const;
const STEEL = down('#F6FAFC', '#C3CED8');

// ---- food: the origin is the middle of each piece; about 40 units high

const cube = (turn: number) =>
  put(
    0,
    0,
    rect(-18, -15, 36, 32, 8, soft('#A5452B')) +
      rect(-18, -5, 36, 7, 2, '#F7CDA8') +
      rect(-18, 5, 36, 4, 2, '#E9A57E') +
      gleam(-11, -12, 18, 4, 0.6),
    turn,
  );
const slice = (turn: number) =>
  put(
    0,
    0,
    oval(0, 2, 19, 16, '#3F8C4A') +
      oval(0, 0, 19, 16, '#6DB85C') +
      oval(0, 0, 14, 11, '#E6F6C8') +
      [0, 72, 144, 216, 288].map((at) => put(0, 0, oval(0, -6, 1.8, 3, '#A9CF8A'), at)).join(''),
    turn,
  );
const leaf = (turn: number) =>
  put(
    0,
    0,
    path('M-4 20C-8 4-22-4-16-16-8-26 8-26 16-16 22-4 8 4 4 20z', soft('#5DB554')) +
      path('M-4 20C-5 8-3-4 0-12 3-4 5 8 4 20z', '#F1FBE4') +
      line('M0-6L-9-12M0-2L9-9', 2.5, '#DDF3C6'),
    turn,
  );
const rice = (turn: number) =>
  put(
    0,
    0,
    oval(0, 2, 17, 13, '#E6DCCB') +
      oval(0, 0, 17, 13, '#FFFFFF') +
      line('M-9-3l6-3M1-6l6 2M-5 4l7 1M7 3l4-4', 4, '#F0E7D8'),
    turn,
  );
const icon = (name: string, size: number) => (turn: number) => put(0, 0, iconBody(name, 0, 0, size), turn);

/** For each pan, two functions that draw a piece of its food. They take an angle. */
const FOODS: Record<Dish, [(turn: number) => string, (turn: number) => string]> = {
  hongshaorou: [cube, cube],
  xiaoji: [icon('poultry-leg', 44), icon('brown-mushroom', 40)],
  xiazi: [icon('shrimp', 44), icon('shrimp', 44)],
  jitui: [icon('meat-on-bone', 46), icon('meat-on-bone', 46)],
  fan: [rice, rice],
  xilanhua: [icon('broccoli', 44), icon('broccoli', 40)],
  huotui: [slice, slice],
  xiaoqingcai: [leaf, leaf],
  qingcai: [icon('leafy-green', 46), icon('leafy-green', 42)],
};

const piece = (body: string) => svg(52, 52, put(26, 26, body), { density: 1.1 });
const pieces = Object.fromEntries(
  DISHES.flatMap((dish) => [
    [dish, piece(FOODS[dish][0](0))],
    [`${dish}1`, piece(FOODS[dish][1](64))],
  ]),
) as Record<Dish | `${Dish}1`, Art>;

// ---- the pans

const SORTS = [
  { colour: '#F0705F', sign: '荤' },
  { colour: '#FFC44D', sign: '饭' },
  { colour: '#58BE7C', sign: '素' },
] as const;

const pan = (dish: Dish, i: number) => {
  const { width: w, height: h } = PAN;
  const { colour, sign } = SORTS[dish === 'fan' ? 1 : i < 4 ? 0 : 2]!;
  const heap = scatter(20, w - 62, h - 86, (x, y, n) => put(x + 31, y + 34, FOODS[dish][n % 2]!((n * 47) % 90), 0, 1));
  return svg(
    w,
    h,
    [
      rect(0, 0, w, h, 22, soft(colour)),
      rect(9, 9, w - 18, h - 44, 16, down('#8A97A5', '#D5DEE6')),
      oval(w / 2, h / 2 - 10, w / 2 - 14, h / 2 - 30, darker(colour, 0.1), 'opacity=".35"'),
      heap,
      gleam(14, 4, w - 28, 5, 0.6),
      oval(w / 2, h - 18, 17, 15, '#FFF8EC'),
      words(sign, w / 2, h - 9, 25, darker(colour, 0.25)),
    ].join(''),
    { density: 1.2, ...lift },
  );
};

const pans = Object.fromEntries(DISHES.map((dish, i) => [`盘${dish}`, pan(dish, i)])) as Record<`盘${Dish}`, Art>;

/** The mark for one portion on the order slip. Pans with this kind of food have the same colour and the same word. */
const portion = (sort: 0 | 2) => {
  const { colour, sign } = SORTS[sort];
  return svg(52, 52, oval(26, 26, 25, 25, soft(colour)) + words(sign, 26, 37, 30, '#fff'));
};

const slip = svg(
  SLIP.width,
  SLIP.height,
  [
    path(`M0 8H${SLIP.width}V${SLIP.height - 6}l-17-8-17 8-17-8-17 8-17-8-17 8-17-8-17 8z`, down('#FFFFFF', '#FFF3DF')),
    words('点单', SLIP.width / 2, 32, 27, COLOURS.ink),
  ].join(''),
  lift,
);

// ---- tray and ladles

const tray = svg(
  TRAY.width,
  TRAY.height,
  [
    rect(0, 0, TRAY.width, TRAY.height, 34, soft('#FFB45A')),
    rect(7, 6, TRAY.width - 14, TRAY.height - 16, 28, 'none', 'stroke="#FFE3B0" stroke-width="4" opacity=".8"'),
    ...HOLLOWS.map(({ x, y, width: w, height: h }) =>
      put(
        TRAY.width / 2 + x,
        TRAY.height / 2 - y,
        rect(-w / 2 + 4, -h / 2 + 4, w - 8, h - 8, 20, down('#D9812E', '#F7B766')) +
          rect(-w / 2 + 4, -h / 2 + 9, w - 8, h - 14, 18, soft('#FFCB84')),
      ),
    ),
    gleam(40, 4, TRAY.width - 80, 5, 0.6),
  ].join(''),
  lift,
);

const scoop = (metal: string, handle: string, deep: boolean) =>
  svg(
    270,
    210,
    [
      line('M160 118C200 90 220 60 246 18', 17, metal === 'steel' ? '#AEBBC8' : '#D9A066'),
      line('M222 58L250 12', 22, handle),
      deep
        ? path('M14 110C14 168 52 190 92 190S170 168 170 110z', STEEL)
        : path('M8 112C8 150 46 166 92 166S176 150 176 112z', soft('#F0C48C')),
      oval(92, 110, deep ? 78 : 84, deep ? 34 : 36, deep ? '#8F9DAB' : '#D9A066'),
      oval(92, 113, deep ? 70 : 76, deep ? 28 : 29, deep ? '#C9D4DE' : '#FFE0B4'),
      line('M30 136c8 20 20 32 34 38', 7, '#fff', 'opacity=".7"'),
    ].join(''),
    lift,
  );

// ---- the canteen

const steel = [
  rect(0, 500 - COUNTER.y - 14, 1800, 16, 0, down('#6B3F2A00', '#6B3F2A2E')),
  rect(0, 500 - COUNTER.y, 1800, 700, 0, down('#F4F8FA', '#D3DDE4', '#B9C6D0')),
  rect(0, 500 - COUNTER.y, 1800, 7, 0, '#fff', 'opacity=".9"'),
  put(
    0,
    500 - COUNTER.y,
    scatter(16, 1800, 190, (x, y) => line(`M${x} ${y}h${60 + (x % 50)}`, 3, '#fff', 'opacity=".55"')),
  ),
  // The hot water in which the pans stand.
  rect(0, 500 + 196, 1800, 310, 0, down('#7F8D9B', '#A9B6C4')),
  rect(0, 500 + 196, 1800, 14, 0, '#5A6774', 'opacity=".4"'),
].join('');

const poster =
  rect(-96, -72, 192, 144, 8, down('#FFF8E6', '#FFE7B8')) +
  oval(0, 4, 52, 40, '#FFFFFF') +
  oval(0, 4, 38, 28, '#EEF3F6') +
  put(0, 4, paw('#FFB466'), 0, 0.9) +
  words('吃光光！', 0, -41, 34, '#E2543F') +
  words('喵监督', 0, 65, 26, COLOURS.ink);

const pot = at(
  -470,
  -62,
  shadowed(path('M-84-62H84L76 52C74 66 64 70 54 70H-54C-64 70-74 66-76 52z', STEEL)) +
    oval(0, -62, 86, 18, '#8F9DAB') +
    oval(0, -60, 76, 13, round('#FFC66B')) +
    put(-20, -62, slice(0), 0, 0.5) +
    put(26, -58, slice(40), 0, 0.45) +
    line('M-78-34h-26v24h28M78-34h26v24H76', 9, '#97A5B4') +
    words('免费汤', 0, 16, 34, '#5A6774'),
);

export default art({
  room: room(
    {
      light: 'noon',
      wall: ['#E9F7E4', '#CBE9C9'],
      pattern: 'squares',
      ink: ['#FFFFFF', 0.7],
      horizon: COUNTER.y - 40,
    },
    windowAt(-470, 176, COLOURS.honey, 'day'),
    // The poster hangs next to the full ladle.
    frameAt(574, 170, 144, 108, put(0, 0, poster, 0, 0.75), '#58BE7C'),
    steel,
    pot,
  ),
  餐盘: tray,
  点单: slip,
  荤: portion(0),
  素: portion(2),
  勾: svg(64, 54, [13, 8].map((wide, i) => line('M10 26L26 42 54 10', wide, i ? '#FFFFFF' : COLOURS.ink)).join('')),
  菜勺: scoop('steel', '#5A6774', true),
  饭勺: scoop('wood', '#C9784A', false),
  热气: svg(
    70,
    120,
    path(
      'M30 118C2 90 58 70 30 40 14 22 26 8 36 2 34 20 62 34 48 62 40 80 24 92 30 118z',
      glow('#FFFFFFD0', '#FFFFFF30'),
    ),
    {
      density: 0.6,
    },
  ),
  猫饭: svg(
    150,
    84,
    oval(75, 56, 74, 26, '#E07F28') +
      oval(75, 50, 74, 26, soft('#FFB45A')) +
      oval(75, 48, 60, 19, '#FFE3B0') +
      iconBody('fish', 75, 34, 74) +
      put(28, 46, slice(0), 0, 0.6) +
      put(122, 48, cube(10), 0, 0.6),
    lift,
  ),
  ...lit('noon', { ...pieces, ...pans }),
  ...shoppers('boy', 'builder', 'woodcutter'),
});
