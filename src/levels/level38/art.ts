// A tea bar like a teahouse. An order comes out of the printer, and the customer looks in through a round window.

import { type Art, art, svg, targets } from '../../art/define.ts';
import { saying } from '../../art/kit.ts';
import {
  across,
  at,
  COLOURS,
  cut,
  darker,
  down,
  fivePoints,
  gleam,
  inside,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  round,
  shadowed,
  shelfAt,
  soft,
  words,
  worktopAt,
} from '../../art/rooms.ts';
import { stream } from '../../art/streams.ts';
import { BACK, CARD, COUNTER, MAT, RACK, SHELF, STEPS, stepAt, TAPS, WINDOW } from './places.ts';

const lift = { shadow: 'lift' } as const;
/** The colour of the shop's woodwork. */
const LACQUER = '#D9604C';

const SYRUP = '#A078D8';
const CUBE = '#BFE8F8';
const GLASS = down('#F4FCFFE6', '#CFEAF5E6');

const cube = (x: number, y: number, size: number, turn = 0) =>
  put(
    x,
    y,
    rect(-size / 2, -size / 2, size, size, size * 0.24, down('#F2FCFF', CUBE)) +
      rect(-size * 0.34, -size * 0.34, size * 0.42, size * 0.2, size * 0.1, '#fff') +
      rect(-size / 2, size * 0.2, size, size * 0.3, size * 0.2, '#6FB9DC', 'opacity=".35"'),
    turn,
  );

const pecan = (x: number, y: number, turn = 0, size = 1) =>
  put(
    x,
    y,
    oval(0, 0, 19, 12, round('#B8703C')) +
      line('M-14 0H14', 2.5, '#7A4526') +
      line('M-9-6q4 3 0 5M0-8q4 3 0 7M9-6q4 3 0 5M-9 6q4-3 0-5M0 8q4-3 0-7M9 6q4-3 0-5', 2, '#8A5230'),
    turn,
    size,
  );

const drop = (x: number, y: number, size = 1) =>
  put(
    x,
    y,
    path('M0-20C12-4 16 2 16 8A16 16 0 0 1-16 8C-16 2-12-4 0-20z', soft(SYRUP)) +
      oval(-6, 6, 4, 6, '#fff', 'opacity=".6"'),
    0,
    size,
  );

// ---- the shaker and the cup: glass behind the drink, a gleam in front of it

const SHAKER = 'M4 12H106L94 148a12 12 0 0 1-12 11H28a12 12 0 0 1-12-11z';
const CUP = 'M6 10H98L86 142a10 10 0 0 1-10 9H28a10 10 0 0 1-10-9z';

const glass = (width: number, height: number, shape: string, more = '') =>
  svg(
    width,
    height,
    path(shape, GLASS) + path(shape, 'none', 'stroke="#8FBBD0" stroke-width="3" opacity=".7"') + more,
    lift,
  );

const gloss = (width: number, height: number, shape: string, rim: string, more: string) =>
  svg(
    width,
    height,
    more +
      path(shape, across('#3F7F9F44', '#FFFFFF00', '#FFFFFF00', '#3F7F9F3A')) +
      line(`M${width * 0.2} ${height * 0.2}L${width * 0.27} ${height * 0.82}`, 7, '#fff', 'opacity=".75"') +
      line(`M${width * 0.8} ${height * 0.2}L${width * 0.76} ${height * 0.5}`, 4, '#fff', 'opacity=".5"') +
      rect(0, 5, width, 14, 7, rim) +
      gleam(8, 7, width - 16, 4, 0.7),
  );

const marks = [60, 84, 108, 132].map((y) => line(`M84 ${y}h-12`, 3, '#fff', 'opacity=".85"')).join('');
const pawPrint = put(
  52,
  88,
  oval(0, 10, 13, 10, '#fff') + [-15, -5, 6, 16].map((x, i) => oval(x, i % 3 ? -9 : -2, 5, 6.5, '#fff')).join(''),
);

/**
 * The inside of the shaker. Pictures of drinks fill it completely. The `fill` of their sprites sets the visible part.
 */
const IN_SHAKER = 'M0 0H90L80 121a8 8 0 0 1-8 7H18a8 8 0 0 1-8-7z';
/** The inside of the cup. */
const IN_CUP = 'M0 0H82L72 118a8 8 0 0 1-8 7H18a8 8 0 0 1-8-7z';
const drink = (shape: string, top: string, deep: string, width: number, height: number, more = '') =>
  svg(width, height, path(shape, down(top, deep)) + more);

const whole = (width: number, height: number, shape: string, rim: string) =>
  svg(width, height, path(shape, GLASS) + rect(0, 5, width, 14, 7, rim));

// ---- bottles

const pump = svg(
  84,
  56,
  rect(50, 18, 14, 38, 4, '#E8E4EE') +
    path('M6 12c0-6 4-10 12-10H62c10 0 16 5 16 12s-5 10-12 10H26l-4 14H8z', soft(COLOURS.white)) +
    gleam(18, 5, 46, 5, 0.8),
  lift,
);

const syrup = svg(
  70,
  170,
  [
    rect(22, 44, 26, 20, 5, '#E3DDEB'),
    path('M10 78c0-12 8-20 25-20s25 8 25 20v78c0 9-5 14-14 14H24c-9 0-14-5-14-14z', soft(SYRUP)),
    rect(10, 94, 50, 50, 4, '#FFF8EC'),
    words('糖', 35, 131, 34, '#7A52B8'),
    line('M17 78v80', 5, '#fff', 'opacity=".45"'),
  ].join(''),
  lift,
);

const milk = svg(
  80,
  150,
  [
    path('M8 48L24 18H56L72 48z', soft('#9BD3F5')),
    rect(20, 4, 40, 18, 5, soft('#6FB6EA')),
    rect(6, 46, 68, 104, 8, down('#FFFFFF', '#E9F3FA')),
    path('M6 96q17-14 34 0t34 0V142a8 8 0 0 1-8 8H14a8 8 0 0 1-8-8z', soft('#6FB6EA')),
    words('牛奶', 40, 86, 31, '#3F86BD'),
    put(40, 124, oval(0, 0, 15, 12, '#fff') + oval(-5, -2, 2.5, 3.5, COLOURS.ink) + oval(5, -2, 2.5, 3.5, COLOURS.ink)),
    gleam(24, 8, 30, 4, 0.6),
  ].join(''),
  lift,
);

const cream = svg(
  70,
  158,
  [
    path('M28 0h14l3 30H25z', soft(COLOURS.white)),
    rect(16, 26, 38, 22, 8, soft(COLOURS.coral)),
    path('M8 66c0-12 8-20 27-20s27 8 27 20v78c0 9-5 14-14 14H22c-9 0-14-5-14-14z', soft(COLOURS.rose)),
    rect(8, 76, 54, 58, 4, '#FFF8EC'),
    words('奶油', 35, 114, 25, '#E0607A'),
    line('M15 66v82', 5, '#fff', 'opacity=".5"'),
    gleam(22, 30, 26, 4, 0.6),
  ].join(''),
  lift,
);

// ---- bowls, which have a lid until they are in their place

const bowl = (colour: string, heap: string) =>
  svg(
    80,
    63,
    put(
      0,
      0,
      oval(46, 28, 44, 15, darker(colour, 0.25)) +
        heap +
        path('M2 28q44 22 88 0c0 26-14 44-30 44H32C16 72 2 54 2 28z', soft(colour)) +
        gleam(16, 44, 34, 5, 0.5),
      0,
      0.87,
    ),
    lift,
  );

const jelly = (colour: string) => {
  const piece = (x: number, y: number, turn: number) =>
    put(
      x,
      y,
      rect(-11, -11, 22, 22, 6, soft(colour), 'opacity=".94"') + rect(-7, -8, 10, 5, 2, '#fff', 'opacity=".7"'),
      turn,
    );
  return piece(24, 24, 12) + piece(68, 24, -14) + piece(46, 28, 4) + piece(36, 12, 30) + piece(58, 12, -24);
};

const ice = svg(66, 58, cube(20, 38, 32, 8) + cube(47, 38, 30, -10) + cube(33, 17, 30, 20), lift);

const iceMachine = svg(
  154,
  160,
  [
    rect(0, 0, 154, 160, 20, 'url(#across-F8FBFD-DDE5EC-A9B6C4)'),
    rect(0, 0, 154, 36, 16, soft(COLOURS.sky)),
    words('制冰机', 77, 30, 25, '#2F6F96'),
    rect(14, 46, 126, 92, 12, down('#3F6E88', '#6FA3BD')),
    ...[0, 1, 2, 3].map((i) => cube(33 + i * 29, 118, 30, (i % 2 ? -1 : 1) * 9)),
    ...[0, 1, 2].map((i) => cube(47 + i * 30, 91, 30, (i % 2 ? 1 : -1) * 14)),
    cube(62, 66, 26, 10),
    path('M20 132L70 50h24L44 132z', '#fff', 'opacity=".16"'),
    rect(10, 134, 134, 14, 7, soft(COLOURS.white)),
    gleam(14, 3, 126, 4, 0.6),
  ].join(''),
  lift,
);

const lid = svg(
  118,
  46,
  rect(40, 0, 38, 22, 8, soft(COLOURS.honey)) +
    path('M14 30c0-12 12-16 45-16s45 4 45 16z', soft(COLOURS.honey)) +
    rect(0, 26, 118, 20, 9, soft(darker(COLOURS.honey, 0.06))) +
    gleam(14, 29, 90, 4, 0.6),
  lift,
);

const swirl = [
  oval(50, 70, 44, 17, soft('#FFFDF7')),
  oval(50, 52, 36, 15, soft('#FFFBF2')),
  oval(50, 35, 26, 12, soft('#FFFDF7')),
  path('M34 28C40 12 52 12 56 0c10 12 12 20 8 28z', soft('#FFFBF2')),
  line('M14 74q36 12 70-2M22 56q28 9 54-2M32 38q18 6 34-1', 3, '#EBD3B4', 'opacity=".7"'),
].join('');

// ---- the order

const row = (word: string, signs: string) =>
  svg(156, 62, words(word, 42, 41, word.length > 2 ? 28 : 32) + signs, { density: 1.5 });
const drops = (count: number) =>
  Array.from({ length: count }, (_, i) => drop(106 + i * 38 - (count - 1) * 10, 32, 0.95)).join('');
const cubes = (count: number) =>
  Array.from({ length: count }, (_, i) => cube(110 + i * 34 - (count - 1) * 9, 31, 29, i * 8 - 4)).join('');

const slip = svg(
  172,
  214,
  path(
    `M0 0H172V204${Array.from({ length: 9 }, (_, i) => `l-9.600 ${i % 2 ? 10 : -0}l-9.600 ${i % 2 ? -10 : 0}`).join('')}V204z`,
    down('#FFFFFF', '#FFF7EA'),
  ) +
    words('外卖单', 86, 47, 32, COLOURS.coral) +
    line('M14 60H158', 3, '#E3CDB4', 'stroke-dasharray="2 9"') +
    line('M14 186H158', 3, '#E3CDB4', 'stroke-dasharray="2 9"'),
  lift,
);

// ---- the bar

const tank = (x: number, hue: string, sign: string) =>
  at(
    x,
    RACK,
    shadowed(
      rect(-50, -146, 100, 144, 20, across('#FFFDF6', '#FFF3DF', '#E3C8A4')) +
        rect(-56, -156, 112, 22, 11, soft(LACQUER)) +
        rect(-38, -126, 76, 96, 14, down(lighter(hue, 0.25), hue)) +
        gleam(-28, -118, 8, 76, 0.5) +
        rect(-35, -92, 70, 42, 10, '#FFF8EC') +
        words(sign, 0, -61, 29, darker(hue, 0.55)),
    ),
  );

/** A tap, in front of the rack. */
const spigot = (x: number, hue: string) =>
  at(
    x,
    RACK,
    shadowed(
      rect(-11, -8, 22, 38, 6, 'url(#across-F8FBFD-DDE5EC-A9B6C4)') + rect(-24, -14, 48, 15, 7, soft(hue)),
      'lift',
    ),
  );

const TEAS = { 红茶: '#C4683C', 绿茶: '#8FC46A', 乌龙茶: '#DDA748' };
const taps = Object.entries(TEAS).map(([name, hue]) => [name, TAPS[name as keyof typeof TAPS], hue] as const);

const shaken = inside(
  svg(110, 160, path(SHAKER, down('#F3D2AC', '#D9A06C')) + rect(0, 5, 110, 14, 7, '#FFF8EE')),
  0,
  2,
  0.36,
  18,
);
/** The pictures of the steps on the recipe. */
const SIGNS: Record<(typeof STEPS)[number], string> = {
  糖: drop(0, 2, 1.25),
  冰: cube(-11, 8, 28, 8) + cube(14, 8, 27, -9) + cube(1, -14, 26, 18),
  茶:
    rect(-22, -28, 44, 44, 9, soft(TEAS.红茶)) + rect(-6, 14, 12, 14, 4, '#E3EAF0') + words('红', 0, 3, 28, '#FFF1DA'),
  奶: inside(milk, 0, 0, 0.42),
  摇: shaken + line('M-36-16q-8 14 0 28M36-16q8 14 0 28', 5, '#FFF8EE'),
  倒: inside(svg(104, 152, path(CUP, down('#F3D2AC', '#D9A06C')) + rect(0, 5, 104, 14, 7, '#FFF8EE')), 0, 0, 0.4),
  奶油: put(-28, -26, swirl, 0, 0.58),
  果: pecan(-8, -8, 25, 1.15) + pecan(8, 12, -15, 1.15),
};

const steps = STEPS.map((step, i) => {
  const { x, y } = stepAt(i);
  const arrow = i % 4 < 3 ? line('M47-7l7 7-7 7', 5, '#E8A45C') : '';
  return put(
    CARD.width / 2 + x,
    CARD.height / 2 - y,
    oval(0, 0, 43, 43, '#FFE9C4') + put(0, 0, SIGNS[step], 0, 1.08) + arrow,
  );
}).join('');

/** The recipe on its card. */
const recipe = svg(
  CARD.width,
  CARD.height,
  [
    rect(0, 0, CARD.width, CARD.height, 26, soft(LACQUER)),
    rect(10, 10, CARD.width - 20, CARD.height - 20, 18, down('#FFFDF6', '#FFF1D8')),
    ...[26, CARD.width - 26].map((x) => put(x, 26, oval(0, 0, 7, 7, round(COLOURS.honey)))),
    words('配方', CARD.width / 2, 56, 38, LACQUER),
    line(`M60 44h96M${CARD.width - 156} 44h96`, 4, '#F0C48C', 'stroke-dasharray="2 10"'),
    steps,
  ].join(''),
  { ...lift, density: 1.3 },
);

const recipeButton = svg(
  96,
  118,
  [
    rect(0, 0, 96, 118, 16, soft(LACQUER)),
    rect(6, 6, 84, 106, 11, down('#FFFDF6', '#FFF1D8')),
    words('配方', 48, 42, 32, LACQUER),
    put(
      48,
      80,
      inside(svg(104, 152, path(CUP, down('#F3D2AC', '#D9A06C')) + rect(0, 5, 104, 14, 7, LACQUER)), 0, 0, 0.36),
    ),
    line('M20 66v26M76 66v26', 5, '#F0C48C'),
  ].join(''),
  lift,
);

const pin = svg(34, 34, oval(17, 18, 15, 15, round('#E8584A')) + oval(12, 12, 5, 4, '#fff', 'opacity=".8"'), lift);

// ---- the shop

/** A round window with a view of a garden. */
const moonWindow = at(
  WINDOW.x,
  WINDOW.y,
  shadowed(oval(0, 0, WINDOW.r + 20, WINDOW.r + 20, soft(LACQUER))) +
    oval(0, 0, WINDOW.r + 10, WINDOW.r + 10, 'none', 'stroke="#FFD27A" stroke-width="4"') +
    cut(
      `M${-WINDOW.r} 0a${WINDOW.r} ${WINDOW.r} 0 1 1 ${2 * WINDOW.r} 0a${WINDOW.r} ${WINDOW.r} 0 1 1 ${-2 * WINDOW.r} 0z`,
      rect(-120, -120, 240, 240, 0, down('#8FD8FB', '#E6F8FF')) +
        oval(-60, 60, 90, 50, '#A9DDA0') +
        oval(60, 70, 90, 54, '#8FCF8F') +
        // A pavilion in the distance.
        path('M34-6L62-34 90-6 96 0H28zM42 0h6v26h-6zM76 0h6v26h-6z', '#D9705C') +
        ['M-78 90V-110M-58 90V-110', 'M-88 90V-110']
          .map((d, i) => line(d, 8 - i * 2, i ? '#7CC98A' : '#5FB07A'))
          .join('') +
        [-80, -46, -10]
          .map((y) => path(`M-78 ${y}q26-16 44-2-22 10-44 2zM-58 ${y + 20}q24 0 34 16-24 0-34-16z`, '#6CBF86'))
          .join(''),
    ),
);

/** A rubber mat for drips. */
const mat = at(
  0,
  MAT.y,
  shadowed(path('M-216-40H216L244 38c2 8-2 12-10 12H-234c-8 0-12-4-10-12z', down('#3F8F7C', '#2F6F66')), 'lift') +
    path('M-206-32H206L228 34H-228z', down('#4FA68F', '#3A8474')) +
    [-24, -2, 22]
      .map((y, row) =>
        Array.from({ length: 15 }, (_, i) =>
          oval((i - 7) * (27 + row * 1.5), y, 5.5, 4, '#2F6F66', 'opacity=".55"'),
        ).join(''),
      )
      .join(''),
);

const sign = at(
  418,
  256,
  shadowed(rect(-142, -40, 284, 76, 18, soft(LACQUER))) +
    rect(-133, -31, 266, 58, 12, 'none', 'stroke="#FFD27A" stroke-width="3.5"') +
    words('喵颜悦色', 0, 17, 50, '#FFE3A0'),
);

const sill = svg(236, 28, rect(0, 0, 236, 28, 12, soft(darker(LACQUER, 0.1))) + gleam(14, 4, 208, 5, 0.4), lift);

// ---- before the shop opens

const WIDE = 1800;
const HIGH = 500;
/** The bamboo blind that covers the upper half of the screen until the shop opens. */
const blind = svg(
  WIDE,
  HIGH + 96,
  [
    ...Array.from({ length: 24 }, (_, i) => rect(0, i * 24, WIDE, 23, 8, soft(i % 2 ? '#8FC98A' : '#A5D89A'))),
    ...[300, 620, 1180, 1500].map((x) => rect(x - 5, 0, 10, HIGH + 80, 4, '#5F9F6A')),
    rect(0, HIGH + 72, WIDE, 24, 10, soft(LACQUER)),
  ].join(''),
  { density: 0.5 },
);
/** The boards that cover the lower half of the screen until the shop opens. */
const boards = svg(
  WIDE,
  HIGH,
  [
    rect(0, 0, WIDE, HIGH, 0, soft(LACQUER)),
    ...Array.from({ length: 13 }, (_, i) => rect(i * 140, 34, 4, HIGH, 2, '#7A2F28', 'opacity=".35"')),
    rect(0, 0, WIDE, 34, 10, soft('#F3C98C')),
  ].join(''),
  { density: 0.5 },
);
/** The eyes of an impatient customer, in the dark shop. */
const eyes = svg(
  118,
  46,
  [28, 90]
    .map((x) => oval(x, 23, 24, 21, '#FFE9A8') + oval(x, 23, 9, 18, '#3F1C18') + oval(x - 7, 15, 5, 4, '#fff'))
    .join(''),
);
const notice = svg(
  330,
  104,
  rect(0, 0, 330, 104, 24, soft('#FFF6E6')) +
    rect(9, 9, 312, 86, 17, 'none', `stroke="${LACQUER}" stroke-width="4"`) +
    words('来单啦！', 165, 70, 56, LACQUER),
  lift,
);

const printer = svg(
  320,
  150,
  [
    path('M22 20H298L318 134a14 14 0 0 1-14 16H16A14 14 0 0 1 2 134z', soft(COLOURS.mint)),
    rect(34, 8, 252, 22, 10, soft(lighter(COLOURS.mint, 0.4))),
    rect(52, 15, 216, 9, 4.5, '#2F6F5C'),
    put(92, 92, oval(0, 0, 28, 28, '#FFF8EC') + put(0, 2, paw(COLOURS.coral), 0, 0.66)),
    rect(156, 70, 120, 44, 12, '#2F6F5C'),
    words('NEW', 216, 104, 34, '#B9F5C8'),
    gleam(40, 40, 240, 7, 0.45),
  ].join(''),
  lift,
);

const things = {
  雪克杯: glass(110, 160, SHAKER),
  茶杯2: glass(104, 152, CUP),
  葡萄糖: syrup,
  牛奶: milk,
  奶油: cream,
  碧根果: bowl(
    COLOURS.wood,
    [22, 46, 70].map((x, i) => pecan(x, 24 - (i % 2) * 4, i * 50 - 40)).join('') +
      pecan(36, 12, 20) +
      pecan(58, 12, -30),
  ),
  红色茶冻: bowl(COLOURS.white, jelly('#E8584A')),
  黄色茶冻: bowl(COLOURS.white, jelly('#F7BE3C')),
  制冰机: iceMachine,
  /** A pudding under a lid. No order needs it. */
  奶油有盖: svg(
    80,
    84,
    [
      put(8, 12, swirl, 0, 0.64),
      path('M4 50H76L68 78a8 8 0 0 1-8 6H20a8 8 0 0 1-8-6z', soft(COLOURS.rose)),
      words('布丁', 40, 77, 21, '#FFF8EC'),
      path('M4 50C2 18 18 8 40 8s38 10 36 42z', down('#FFFFFF99', '#BFE0EE88')),
      rect(0, 46, 80, 10, 5, soft('#FFF8EC')),
      oval(40, 7, 9, 7, round(COLOURS.honey)),
      line('M16 38C16 26 20 20 28 16', 5, '#fff', 'opacity=".9"'),
    ].join(''),
    lift,
  ),
};

export default art({
  room: room(
    {
      light: 'noon',
      wall: ['#7FCBB0', '#A5DEC6'],
      pattern: 'clouds',
      ink: ['#FFFFFF', 0.28],
      wainscot: { look: 'panels', height: 118, colours: ['#F9CF98', '#E9A96C'] },
      horizon: COUNTER.far,
    },
    moonWindow,
    sign,
    ...taps.map(([name, x, hue]) => tank(x, hue, name.slice(0, 2))),
    shelfAt(-432, RACK, 380, LACQUER),
    shelfAt(SHELF.x, SHELF.y, SHELF.width, LACQUER),
    ...taps.map(([, x, hue]) => spigot(x, hue)),
    worktopAt(COUNTER.far, COUNTER.near, 'marble', LACQUER, '#FFF3E4', false),
    mat,
    at(
      -432,
      BACK - 4,
      shadowed(path('M-178-22H178L196 16c2 6-2 10-8 10H-188c-6 0-10-4-8-10z', down('#E9EFF4', '#B4C1CD')), 'lift') +
        path('M-168-15H168L180 11H-180z', '#8898A8') +
        [-120, 0, 120].map((x) => oval(x, -1, 46, 8, '#C9D4DD')).join(''),
    ),
  ),
  ...things,
  ...targets({ ...things, 雪克杯: whole(110, 160, SHAKER, '#fff'), 茶杯2: whole(104, 152, CUP, '#fff') }),
  杯光: gloss(110, 160, SHAKER, soft('#F2FAFD'), marks),
  杯光2: gloss(104, 152, CUP, soft('#FFFFFF'), pawPrint),
  杯盖: lid,
  葡萄茶底: drink(IN_SHAKER, lighter(SYRUP, 0.2), SYRUP, 90, 128),
  红茶茶底: drink(IN_SHAKER, '#D98A52', '#B5562C', 90, 128),
  牛奶底: drink(IN_SHAKER, '#FFFFFF', '#FFF3E2', 90, 128),
  奶茶: drink(
    IN_SHAKER,
    '#EFC79E',
    '#D29A68',
    90,
    128,
    oval(30, 24, 5, 5, '#fff', 'opacity=".5"') + oval(58, 40, 4, 4, '#fff', 'opacity=".4"'),
  ),
  杯子奶茶: drink(IN_CUP, '#EFC79E', '#D29A68', 82, 125),
  冰: ice,
  冰块底: svg(76, 44, cube(17, 24, 27, 10) + cube(41, 22, 26, -12) + cube(62, 26, 24, 20), { density: 1.5 }),
  奶油成品: svg(100, 88, swirl, lift),
  果: svg(64, 46, pecan(22, 20, 30) + pecan(42, 28, -18), lift),
  挤压盖: pump,
  盖子: svg(
    88,
    38,
    rect(34, 0, 20, 14, 6, soft(COLOURS.coral)) +
      path('M2 38C2 18 20 9 44 9s42 9 42 29z', down('#F4FCFFD0', '#BFE0EED0')) +
      gleam(18, 18, 38, 5, 0.8),
    lift,
  ),
  流: stream(),
  小票: slip,
  钉子: pin,
  配方: recipeButton,
  配方2: recipe,
  打印机: printer,
  帘: blind,
  板: boards,
  来单: notice,
  眼: eyes,
  好喝: saying('真好喝！'),
  好评: svg(
    112,
    84,
    rect(0, 0, 112, 84, 10, down('#FFFFFF', '#FFF3E0')) +
      words('好评', 56, 38, 30, COLOURS.coral) +
      [-2, -1, 0, 1, 2].map((i) => put(56 + i * 20, 62, fivePoints('#FFC23D'), 0, 0.42)).join(''),
    lift,
  ),
  吸管: svg(
    16,
    130,
    rect(2, 0, 12, 130, 5, across('#FF9C8A', '#E8584A')) +
      [14, 42, 70, 98].map((y) => rect(2, y, 12, 11, 0, '#fff', 'opacity=".75"')).join(''),
  ),
  少糖: row('少糖', drops(1)),
  半糖: row('半糖', drops(2)),
  少冰: row('少冰', cubes(1)),
  正常冰: row('正常冰', cubes(2)),
  勾: svg(40, 36, line('M6 18L16 29 34 7', 12, '#fff') + line('M6 18L16 29 34 7', 7, '#3FB58A')),
  窗台: sill,
} satisfies Record<string, Art>);
