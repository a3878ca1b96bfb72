// A rainy afternoon in the corner shop: the till is as old as the street, and the cat brings luck.

import { type Art, art, iconBody, svg } from '../../art/define.ts';
import { shoppers } from '../../art/people.ts';
import {
  across,
  at,
  COLOURS,
  darker,
  down,
  fivePoints,
  gleam,
  glow,
  heart,
  inside,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  rowAt,
  shadowed,
  shining,
  soft,
  windowAt,
  words,
  worktopAt,
} from '../../art/rooms.ts';
import { bottle, sprayBottle } from '../../art/things.ts';
import { shampoo, tube } from '../../art/tools.ts';
import type { Cargo, Money } from './goods.ts';
import { COUNTER, DISH, DISPLAY, DRAWER, REGISTER, SCANNER, SLOTS, STREET } from './places.ts';

const lift = { shadow: 'lift' } as const;

// ---- goods, most of them about 110 units high

const SIZE = 112;
const small = { density: 1.05, ...lift };

const drawn = (width: number, height: number, body: string): Art => svg(width, height, body, small);
const icon = (name: string, size = SIZE) => drawn(size, size, iconBody(name, size / 2, size / 2, size));

/** Scales a shared drawing to the height of the other goods. */
function fitted(thing: Art, height = SIZE): Art {
  if (thing.kind !== 'svg') return thing;
  const size = height / thing.height;
  return drawn(thing.width * size, height, inside(thing, (thing.width * size) / 2, height / 2, size));
}

const popsicle = (colour: string, coat = '') =>
  drawn(
    62,
    SIZE,
    [
      rect(24, 78, 14, 34, 7, soft('#F0C48C')),
      path('M4 32C4 10 16 0 31 0S58 10 58 32V78c0 6-3 9-9 9H13c-6 0-9-3-9-9z', soft(colour)),
      coat,
      line('M20 22V66M42 22V66', 6, darker(colour, 0.1), 'opacity=".45"'),
      gleam(12, 14, 6, 44, 0.6),
    ].join(''),
  );

/** A rubber chicken that has just been squeezed. */
const squeaker = drawn(
  92,
  124,
  [
    line('M36 104v14h-12M56 104v14h12', 6, '#F28A2E'),
    path('M22 44C10 70 8 108 46 108S84 72 70 44z', soft('#FFD24A')),
    path('M16 66C0 70-2 90 8 96C16 92 22 82 24 72zM76 66c16 4 18 24 8 30-8-4-14-14-16-24z', soft('#FFBE2E')),
    path('M30 12C26-4 40-2 42 6 46-4 60 0 58 12z', soft('#F0503F')),
    oval(46, 32, 28, 27, soft('#FFD95C')),
    path('M24 36C34 26 58 26 68 36 66 66 56 74 46 74S26 66 24 36z', soft('#F58A2E')),
    path('M32 40c8-5 20-5 28 0-1 18-7 25-14 25s-13-7-14-25z', '#8A2F22'),
    path('M38 56c4-4 12-4 16 0-2 6-5 9-8 9s-6-3-8-9z', '#FF8E7E'),
    ...[33, 59].map((x) => oval(x, 20, 9, 10, '#fff') + oval(x + (x < 46 ? 2 : -2), 21, 4, 5, '#3A2418')),
  ].join(''),
);

const tub = drawn(
  104,
  SIZE - 10,
  [
    path('M8 26H96L86 96c-1 4-4 6-8 6H26c-4 0-7-2-8-6z', soft('#8E3B58')),
    path('M12 50H92L89 74H15z', '#FFE9B8'),
    words('奢', 52, 70, 24, '#8E3B58'),
    rect(0, 8, 104, 22, 9, soft('#F2C45A')),
    gleam(10, 12, 84, 5, 0.6),
    line('M24 36l6 58', 6, '#fff', 'opacity=".25"'),
  ].join(''),
);

const gum = drawn(
  104,
  62,
  [
    ...[0, 1, 2].map((i) => rect(66, 10 + i * 15, 38, 12, 3, soft(i % 2 ? '#DDE6EC' : '#F2F6F8'))),
    rect(0, 4, 80, 54, 9, soft('#5CC79B')),
    path('M0 38L80 14V30L0 54z', '#fff', 'opacity=".85"'),
    words('劲凉', 40, 44, 26, '#2F8F6A'),
    gleam(8, 9, 62, 5, 0.5),
  ].join(''),
);

const noodles = drawn(
  104,
  SIZE - 6,
  [
    path('M8 24H96L84 98c-1 5-4 8-9 8H29c-5 0-8-3-9-8z', soft('#E8503A')),
    path('M11 42H93L90 62H14z', '#FFF1D2'),
    words('泡面', 52, 62, 22, '#C23A26'),
    line('M30 84c8-8 12 8 20 0s12 8 22 0', 5, '#FFD978'),
    oval(52, 24, 50, 13, '#FFF6E6'),
    oval(52, 22, 50, 12, soft('#F9DDB0')),
    path('M84 18l18-10 2 12z', soft('#FFF6E6')),
  ].join(''),
);

const crisps = drawn(
  92,
  SIZE,
  [
    path(
      'M6 6c28 5 52 5 80 0C80 40 82 74 88 106c-28-5-56-5-84 0C10 74 12 40 6 6z',
      across('#E89A1E', '#FFD04A', '#F5A92A'),
    ),
    line('M8 14c26 4 50 4 76 0M8 98c26-4 50-4 76 0', 3, '#fff', 'opacity=".6"'),
    oval(46, 54, 30, 26, '#FFF6DC'),
    words('薯片', 46, 50, 22, '#C9461F'),
    path('M28 64c8-9 28-9 36 0-6 11-28 12-36 0z', soft('#FFCB4F')),
    line('M20 24c-3 20-3 40 0 62', 6, '#fff', 'opacity=".4"'),
  ].join(''),
);

const goods: Record<Cargo, Art> = {
  尖叫鸡: squeaker,
  五毛冰棍: popsicle('#8FDDF2', words('5毛', 31, 74, 18, '#2E86B0')),
  篮球: icon('basketball', 100),
  菜刀: icon('kitchen-knife', 122),
  软糖: icon('candy', 96),
  饼干: icon('cookie', 92),
  番茄酱: fitted(bottle('#E8432E', 62, 130, '#FFFFFF', iconBody('tomato', 0, 0, 34)), 118),
  果汁: icon('beverage-box'),
  冰淇淋: tub,
  口香糖: gum,
  面包: icon('bread', 104),
  沐浴露: fitted(shampoo(COLOURS.rose, heart(COLOURS.coral)), 126),
  牛奶: icon('glass-of-milk', 104),
  泡面: noodles,
  汽水: icon('cup-with-straw', 120),
  雪糕: popsicle(
    '#7A4326',
    path('M4 54V32C4 10 16 0 31 0S58 10 58 32V50c-8 8-14-4-20 4s-14-4-20 3-10 0-14-3z', '#5A2E1A'),
  ),
  清洁剂: fitted(sprayBottle(COLOURS.sky), 124),
  薯片: crisps,
  洗发水: fitted(shampoo(COLOURS.leaf), 126),
  牙膏: fitted(tube('#6FB6F0', fivePoints('#fff')), 118),
  牙刷: icon('toothbrush', 112),
  盐焗鸡腿: icon('poultry-leg', 108),
};

// ---- notes with cats on them, and coins

const NOTES: Partial<Record<Money, string>> = {
  '100': '#F2706A',
  '50': '#5CBF8A',
  '20': '#E8A04A',
  '10': '#6AA8E8',
  '5': '#B58AE0',
};

const catFace = (colour: string) =>
  [
    path('M-22-6L-24-28-8-18H8L24-28 22-6C24 14 12 22 0 22S-24 14-22-6z', colour),
    oval(-9, -2, 3.2, 4.4, '#fff'),
    oval(9, -2, 3.2, 4.4, '#fff'),
    line('M-5 8q2.500 4 5 0q2.500 4 5 0', 2.6, '#fff'),
  ].join('');

const note = (text: string, colour: string) =>
  svg(
    76,
    148,
    [
      rect(0, 0, 76, 148, 8, lighter(colour, 0.72)),
      rect(4, 4, 68, 140, 6, soft(colour)),
      rect(9, 42, 58, 70, 29, lighter(colour, 0.62)),
      put(38, 78, catFace(darker(colour, 0.12)), 0, 1.05),
      words(text, 38, 34, text.length > 2 ? 32 : 36, '#4A2A18'),
      put(38, 128, paw('#fff', 'opacity=".75"'), 0, 0.36),
    ].join(''),
    lift,
  );

const coin = (text: string, colour: string, size: number) => {
  const r = size / 2;
  return svg(
    size,
    size,
    [
      oval(r, r, r, r, darker(colour, 0.28)),
      oval(r, r - 2, r - 1, r - 2, soft(colour)),
      oval(r, r - 2, r - 8, r - 9, darker(colour, 0.1)),
      words(text, r, r + 10, 32, '#6B4423'),
      put(r * 0.62, r * 0.44, oval(0, 0, r * 0.28, r * 0.12, '#fff', 'opacity=".8"'), 30),
    ].join(''),
    lift,
  );
};

const money = {
  ...(Object.fromEntries(Object.entries(NOTES).map(([name, colour]) => [name, note(name, colour)])) as Record<
    Money,
    Art
  >),
  '1': coin('1元', '#FFCF4A', 84),
  '15': coin('5角', '#D5DEE8', 76),
};

// ---- the till

const slot = (name: string) => {
  const { x, y, width, height } = SLOTS[name as Money];
  const [left, top] = [DRAWER.width / 2 + x - width / 2, DRAWER.height / 2 - y - height / 2];
  const colour = NOTES[name as Money];
  const heap = [-64, -34, 36, 66].map((dx, i) =>
    oval(left + width / 2 + dx, top + 52 + (i % 2) * 8, 30, 27, soft(name === '1' ? '#F0B93A' : '#B9C5D2')),
  );
  return [
    rect(left, top, width, height, 10, down('#5A3520', '#7C4A2C')),
    colour ? rect(left + 4, top + 8, width - 8, height - 12, 6, darker(colour, 0.22)) : heap.join(''),
    rect(left, top, width, 14, 8, down('#3A1E1066', '#3A1E1000')),
  ].join('');
};

const drawer = svg(
  DRAWER.width,
  DRAWER.height + 16,
  [
    rect(0, 0, DRAWER.width, DRAWER.height + 16, 22, soft('#C98250')),
    rect(8, 8, DRAWER.width - 16, DRAWER.height - 16, 16, '#8A5433'),
    ...Object.keys(SLOTS).map(slot),
    rect(0, DRAWER.height - 10, DRAWER.width, 26, 13, soft('#E59A62')),
    rect(DRAWER.width / 2 - 50, DRAWER.height - 3, 100, 11, 5, soft(COLOURS.honey)),
  ].join(''),
  { shadow: 'rest', density: 1 },
);

const register = () => {
  const { width, height } = REGISTER;
  const left = DISPLAY.x - REGISTER.x + width / 2 - DISPLAY.width / 2;
  const top = REGISTER.y - DISPLAY.y + height / 2 - DISPLAY.height / 2;
  const keys = Array.from({ length: 10 }, (_, i) => {
    const [x, y] = [28 + (i % 5) * 50, 132 + Math.floor(i / 5) * 38];
    return rect(x, y + 4, 42, 28, 8, '#B8452F') + rect(x, y, 42, 28, 8, soft(i === 9 ? COLOURS.honey : '#FFF6E8'));
  });
  return svg(
    width,
    height,
    [
      path(
        `M26 0H${width - 26}C${width - 8} 0 ${width - 6} 12 ${width - 4} 26L${width} ${height - 30}c0 18-10 30-26 30H26C10 ${height} 0 ${height - 12} 0 ${height - 30}L4 26C6 12 8 0 26 0z`,
        soft('#F27A5E'),
      ),
      gleam(30, 7, width - 60, 7, 0.5),
      rect(left - 12, top - 10, DISPLAY.width + 24, DISPLAY.height + 20, 20, '#C24E38'),
      rect(left, top, DISPLAY.width, DISPLAY.height, 12, down('#1F4A40', '#2F6E5C')),
      path(`M${left + 14} ${top + 4}h70l-40 ${DISPLAY.height - 8}h-30z`, '#fff', 'opacity=".08"'),
      // The display shows the price of a single product, never the sum.
      words('单价', left + 38, top + DISPLAY.height / 2 + 10, 28, '#7FCBB0'),
      ...keys,
      rect(0, height - 24, width, 24, 12, darker('#F27A5E', 0.25)),
      rect(width / 2 - 60, height - 17, 120, 9, 4, '#8E3423'),
    ].join(''),
    { shadow: 'rest', density: 1 },
  );
};

const scanner = (() => {
  const { width, height } = SCANNER;
  return [
    shadowed(rect(-width / 2, -height / 2, width, height, 24, soft('#5E7286')), 'lift'),
    rect(-width / 2 + 14, -height / 2 + 14, width - 28, height - 28, 16, down('#20303C', '#3B5468')),
    path(`M${-width / 2 + 30} ${-height / 2 + 18}h60l-50 ${height - 36}h-20z`, '#fff', 'opacity=".1"'),
    ...[-1, 1].flatMap((side) => [
      line(`M${side * 78}-36v-10h${-side * 16}M${side * 78} 36v10h${-side * 16}`, 5, '#9FF0E0', 'opacity=".8"'),
    ]),
    words('扫一扫', 0, 50, 22, '#9FF0E0', 'opacity=".85"'),
    ...[-40, -31, -20, -12, 0, 9, 16, 28, 38].map((x, i) =>
      rect(x, -34, 3 + (i % 3) * 2, 48, 1, '#CFE6F2', 'opacity=".28"'),
    ),
  ].join('');
})();

/** The belt on which the goods arrive. */
const belt = at(
  500,
  -116,
  [
    shadowed(rect(-430, -86, 1100, 176, 26, soft('#C3CDD6')), 'rest'),
    rect(-418, -74, 1100, 144, 18, down('#5A6C7E', '#465667')),
    ...Array.from({ length: 20 }, (_, i) => line(`M${-390 + i * 46} -74l-18 144`, 4, '#6F8294', 'opacity=".5"')),
    rect(-430, -74, 26, 144, 13, across('#E9EEF2', '#9FADB9')),
    gleam(-390, -66, 1000, 5, 0.3),
  ].join(''),
);

/** The basket for scanned goods. */
const basket = at(
  343,
  -292,
  [
    shadowed(rect(-190, -66, 380, 132, 26, soft('#D9A06A')), 'lift'),
    rect(-178, -56, 356, 108, 18, down('#A96F40', '#C58A55')),
    ...[-36, -12, 12, 36].map((y) => line(`M-176 ${y}H176`, 3, '#8F5A30', 'opacity=".35"')),
  ].join(''),
);

const tray = (x: number, y: number, width: number, colour: string, label: string, ...things: string[]) =>
  at(
    x,
    y,
    [
      rect(-width / 2, -30, width, 60, 10, darker(colour, 0.35)),
      ...things,
      shadowed(rect(-width / 2 - 4, 4, width + 8, 46, 10, soft(colour)), 'lift'),
      words(label, 0, 36, 25, '#FFFDF3'),
    ].join(''),
  );

/** Sweets for customers who wait at the till. The open drawer hides them. */
const sweets = [
  at(DRAWER.x, DRAWER.y - 4, shadowed(rect(-222, -118, 444, 250, 24, soft('#F3C891')), 'rest')),
  tray(
    -540,
    -158,
    186,
    '#F0617A',
    '棒棒糖',
    ...[-62, -22, 20, 60].map((x, i) => iconBody('lollipop', x, -24, 66, i * 14 - 20)),
  ),
  tray(
    -326,
    -158,
    186,
    '#8E6AC8',
    '巧克力',
    ...[-54, 0, 54].map((x, i) => iconBody('chocolate-bar', x, -22, 62, i * 10 - 8)),
  ),
  tray(
    -540,
    -268,
    186,
    '#3FA58C',
    '话梅糖',
    ...[-56, -18, 20, 58].map((x, i) => iconBody('candy', x, -18, 54, i * 40)),
  ),
  tray(
    -326,
    -268,
    186,
    '#E8923A',
    '小鱼干',
    ...[-56, -18, 20, 58].map((x, i) => iconBody('fish', x, -20, 56, i % 2 ? -70 : -96)),
  ),
].join('');

const fridge = [
  shadowed(rect(-250, -290, 500, 420, 26, soft('#F7FBFC'))),
  rect(-232, -236, 464, 350, 16, down('#CFF1F6', '#9FD6E2')),
  // Glass shelves under the rows of bottles.
  ...[-82, 48].map((y) => rect(-232, y, 464, 13, 0, down('#FFFFFF', '#86BFD0'))),
].join('');

const SHELVES = [
  [bottle('#8FD37A', 38, 86), bottle('#FFB35C', 38, 86), bottle('#F58A7A', 38, 86), bottle('#8FC8F0', 38, 86)],
  [bottle('#FFD45C', 38, 86), bottle('#C9A6F0', 38, 86), bottle('#8FD37A', 38, 86), bottle('#F58A7A', 38, 86)],
];

const sign = at(
  -116,
  214,
  shadowed(rect(-104, -32, 208, 64, 22, soft('#3F9C86')), 'lift') + words('喵喵便利', 0, 13, 38, '#FFF8DC'),
);

/** Plastic bags, folded flat and stacked. */
const bags = [12, 6, 0]
  .map((step) =>
    put(
      step - 6,
      step - 6,
      path('M-44-62H44V62H-44z', soft(step ? '#D9A26A' : '#EDB97F')) +
        path('M-44 34H44V62H-44z', '#B5723F', 'opacity=".22"'),
      step * 0.6,
    ),
  )
  .concat(put(-6, -18, paw('#B5723F', 'opacity=".7"'), 0, 0.9))
  .join('');

const bag = svg(
  360,
  134,
  [
    path('M6 8L354 8 346 120c-1 9-6 14-14 14H28c-8 0-13-5-14-14z', soft('#EDB97F')),
    path(`M6 8${'l14 12 15-12'.repeat(12)}V20H6z`, '#D9A26A'),
    line('M60 30L68 126M300 30l-8 96', 3, '#C98B52', 'opacity=".6"'),
    put(180, 80, paw('#B5723F', 'opacity=".75"'), 0, 1),
  ].join(''),
  { shadow: 'lift', density: 1 },
);

export default art({
  room: room(
    { light: 'rain', wall: ['#F3F7EE', '#D6EADF'], pattern: 'tiles', ink: ['#FFFFFF', 0.8], horizon: COUNTER },
    windowAt(STREET.x, STREET.y, null, undefined, { width: STREET.width, height: STREET.height, open: true }),
    at(-520, 110, fridge),
    shining(
      at(-520, 110, oval(0, -60, 300, 240, glow('#DFFBFF66', '#DFFBFF00'))),
      rowAt(-520, 190, 430, SHELVES[0]!),
      rowAt(-520, 60, 430, SHELVES[1]!),
      sign,
    ),
    worktopAt(COUNTER, -520, 'marble', '#7FC8B0', '#F7F3EC'),
    belt,
    basket,
    sweets,
    at(SCANNER.x, SCANNER.y, scanner),
  ),
  ...lit('rain', goods),
  ...money,
  ...shoppers('girl', 'gentleman', 'star'),
  drawer,
  register: register(),
  scan: svg(200, 26, rect(0, 8, 200, 10, 5, '#FF4A3D') + oval(100, 13, 100, 13, glow('#FF6A5A', '#FF6A5A00'))),
  dish: svg(
    DISH.width,
    DISH.height,
    [
      rect(0, 0, DISH.width, DISH.height, 40, soft('#6FB3DE')),
      rect(14, 12, DISH.width - 28, DISH.height - 26, 30, down('#4A86B0', '#5F9CC6')),
      ...Array.from({ length: 22 }, (_, i) =>
        line(`M${36 + i * 20.4} 26V${DISH.height - 28}`, 3, '#86C0E6', 'opacity=".5"'),
      ),
      gleam(40, 4, DISH.width - 80, 5, 0.6),
    ].join(''),
    { shadow: 'lift', density: 1 },
  ),
  bags: svg(116, 150, put(58, 75, bags), { ...lift, density: 1 }),
  bag,
  drop: svg(6, 40, path('M3 0L5.500 34a2.500 3 0 0 1-5 0z', '#F2FAFF')),
  coin: svg(
    64,
    78,
    oval(32, 39, 31, 38, soft('#F2B93A')) +
      oval(32, 39, 24, 31, '#FFD86B') +
      words('招', 32, 36, 24, '#A8651E') +
      words('财', 32, 62, 24, '#A8651E'),
  ),
});
