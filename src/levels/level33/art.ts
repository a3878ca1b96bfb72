// The hottest day of the year: a fridge that is not plugged in, and a basket full of groceries with a cat in it.

import { cable } from '../../art/cable.ts';
import { type Art, art, icon, iconBody, svg } from '../../art/define.ts';
import {
  at,
  basketAt,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  paw,
  piece,
  put,
  rect,
  room,
  round,
  rugAt,
  shadowed,
  soft,
  windowAt,
} from '../../art/rooms.ts';
import { jar } from '../../art/things.ts';
import { BASKET, BOARDS, DEPTH, DRAWERS, FRIDGE, INSIDE, SOCKET, START } from './places.ts';

const lift = { shadow: 'lift' } as const;
const COAT = '#FFC94F';
const COLD = '#D9EEF5';

const things = {
  西瓜: icon('watermelon', 104, lift),
  蛋糕: icon('birthday-cake', 96, lift),
  汤锅: icon('pot-of-food', 108, lift),
  牛奶: svg(
    72,
    104,
    [
      path('M4 36L18 12H54L68 36z', soft('#EAF5FB')),
      rect(14, 2, 44, 16, 5, soft('#7CC0E8')),
      path('M36 14L68 36H4z', '#BFDDEE', 'opacity=".7"'),
      rect(4, 34, 64, 70, 7, soft('#FFFFFF')),
      path('M4 74c12-12 20 8 32-2s20 6 32-4v29a7 7 0 0 1-7 7H11a7 7 0 0 1-7-7z', soft('#7CC0E8')),
      put(36, 56, paw('#7CC0E8'), 0, 0.5),
      line('M12 42v44', 5, '#fff', 'opacity=".8"'),
    ].join(''),
    lift,
  ),
  奶茶: icon('bubble-tea', 104, lift),
  奶酪: icon('cheese-wedge', 88, lift),
  果酱: jar('#E8506A', 74, 86, 0.8, COLOURS.leaf),
  蜂蜜: icon('honey-pot', 88, lift),
  罐头: icon('canned-food', 86, lift),
  布丁: icon('custard', 104, lift),
  鸡蛋: svg(
    54,
    66,
    path('M27 2C40 2 52 26 52 42 52 56 42 64 27 64S2 56 2 42C2 26 14 2 27 2z', round('#F7CFA4')) +
      put(18, 22, oval(0, 0, 5, 9, '#fff', 'opacity=".7"'), -18),
    lift,
  ),
  黄油: icon('butter', 94, lift),
  冰淇淋: icon('ice-cream', 80, lift),
  鱼: icon('fish', 100, { ...lift, flip: true }),
  虾: icon('shrimp', 88, lift),
  西兰花: icon('broccoli', 76, lift),
  玉米: icon('ear-of-corn', 78, lift),
  青椒: icon('bell-pepper', 74, lift),
  黄瓜: icon('cucumber', 78, lift),
  番茄: icon('tomato', 72, lift),
  胡萝卜: icon('carrot', 78, lift),
};

// ---- the fridge. Its parts are positioned relative to the middle of the screen.

const centre = (x: number, y: number, body: string) =>
  put(x + FRIDGE.width / 2 + 60 - FRIDGE.x, FRIDGE.height / 2 + 30 - (y - FRIDGE.y), body);

const boxed = ({ x, y, width: w, height: h }: typeof INSIDE, fill: string, radius = 20) =>
  centre(x, y, rect(-w / 2, -h / 2, w, h, radius, fill));

const board = (y: number) =>
  centre(
    0,
    y,
    rect(-INSIDE.width / 2, 10, INSIDE.width, 22, 0, down('#3F7C9C38', '#3F7C9C00')) +
      rect(-INSIDE.width / 2, -2, INSIDE.width, 13, 4, down('#FFFFFF', '#A9D3E6')),
  );

const eggBox = centre(
  -196,
  BOARDS[2],
  rect(-126, -44, 252, 44, 12, soft('#B9C9E8')) +
    rect(-126, -16, 252, 16, 8, darker('#B9C9E8', 0.2)) +
    gleam(-114, -40, 228, 5, 0.6),
);

const dishOf = (x: number, width: number, colour: string) =>
  centre(
    x,
    BOARDS[2],
    rect(-width / 2, -14, width, 14, 7, soft(colour)) + gleam(-width / 2 + 8, -12, width - 16, 4, 0.6),
  );

const { width: W, height: H } = FRIDGE;

const fridge = svg(
  W + 120,
  H + 60,
  [
    centre(
      FRIDGE.x,
      FRIDGE.y,
      [
        // The open door, seen from its edge.
        shadowed(
          path(
            `M${W / 2 - 20}${-H / 2 + 14}L${W / 2 + 52}${-H / 2 - 2}V${H / 2 + 12}L${W / 2 - 20} ${H / 2 - 8}z`,
            soft(darker(COAT, 0.1)),
          ),
        ),
        path(
          `M${W / 2 - 16}${-H / 2 + 26}L${W / 2 + 40}${-H / 2 + 14}V${H / 2 - 6}L${W / 2 - 16} ${H / 2 - 22}z`,
          down('#FFFFFF', '#DCEBF2'),
        ),
        [-290, 290].map((x) => rect(x - 34, H / 2 - 8, 68, 24, 8, '#7A5A3A')).join(''),
        shadowed(rect(-W / 2, -H / 2, W, H, 50, soft(COAT))),
        gleam(-W / 2 + 50, -H / 2 + 6, W - 100, 7, 0.7),
        rect(-W / 2 + 22, -H / 2 + 20, W - 44, 490, 34, soft('#F6FBFD')),
        put(
          0,
          250,
          [-1, 1].map((side) => rect(side * 150 - 90, -5, 180, 10, 5, darker(COAT, 0.3), 'opacity=".55"')).join('') +
            paw('#FFF8E8'),
        ),
      ].join(''),
    ),
    boxed(INSIDE, down(lighter(COLD, 0.1), darker(COLD, 0.06))),
    boxed({ ...INSIDE, height: 30, y: INSIDE.y + INSIDE.height / 2 - 15 }, down('#3F7C9C44', '#3F7C9C00')),
    centre(0, 236, rect(-70, -8, 140, 18, 9, soft('#E3E8EC'))),
    board(BOARDS[0]),
    board(BOARDS[1]),
    board(BOARDS[2]),
    eggBox,
    dishOf(46, 206, '#F7C9D2'),
    dishOf(242, 172, '#C5E6BE'),
    centre(0, -166, rect(-INSIDE.width / 2, -66, INSIDE.width, 132, 14, down('#7FA9BC', '#A9CBDA'))),
  ].join(''),
  { density: 0.9 },
);

/** The front of a drawer: frosted glass, through which the contents shimmer. */
const front = ({ width: w, height: h }: { width: number; height: number }, inside: string) =>
  svg(
    w,
    h,
    rect(0, 0, w, h, 20, down('#F4FCFF', '#BFE0EE')) +
      gleam(16, 7, w - 32, 7, 0.95) +
      put(w / 2, h / 2 + 16, inside) +
      rect(w / 2 - 52, 22, 104, 17, 8, '#FFFFFF') +
      rect(w / 2 - 52, 36, 104, 6, 3, '#7FB4CC', 'opacity=".45"'),
    { ...lift, density: 1 },
  );

const depth = (w: number) =>
  svg(
    w - 16,
    DEPTH.height + 16,
    rect(0, 0, w - 16, DEPTH.height + 16, 14, down('#8FB9CB', '#D3E9F2')) +
      rect(0, 0, 10, DEPTH.height + 16, 5, '#fff', 'opacity=".5"') +
      rect(w - 26, 0, 10, DEPTH.height + 16, 5, '#fff', 'opacity=".5"'),
    { density: 1 },
  );

const pale = (...icons: string[]) =>
  `<g opacity=".4">${icons.map((name, i) => iconBody(name, (i - (icons.length - 1) / 2) * 62, 14, 48)).join('')}</g>`;

export default art({
  room: room(
    {
      light: 'noon',
      wall: ['#C4EAF2', '#9AD3E4'],
      pattern: 'tiles',
      ink: ['#FFFFFF', 0.55],
      horizon: -116,
      floor: ['#FFF3DC', '#F2D6A8'],
      ground: 'tiles',
    },
    windowAt(540, 108, COLOURS.coral, undefined, { width: 180, height: 170 }),
    rugAt(540, -318, 300, 70, [COLOURS.coral, '#FFE3D2', '#FFC9B4']),
    at(SOCKET.x, SOCKET.y, oval(0, 0, 90, 90, glow('#FFFFFF88', '#FFFFFF00'))),
  ),
  ...things,
  冰箱: fridge,
  左抽屉: front(DRAWERS.左抽屉, pale('fish')),
  右抽屉: front(DRAWERS.右抽屉, pale('carrot', 'tomato', 'broccoli')),
  左抽屉里: depth(DRAWERS.左抽屉.width),
  右抽屉里: depth(DRAWERS.右抽屉.width),
  /** Light inside the fridge, once it is plugged in. */
  灯光: svg(
    INSIDE.width,
    INSIDE.height,
    cut(
      `M20 0H${INSIDE.width - 20}a20 20 0 0 1 20 20V${INSIDE.height}H0V20A20 20 0 0 1 20 0z`,
      oval(INSIDE.width / 2, 0, INSIDE.width * 0.62, INSIDE.height, glow('#FFFFFF', '#FFF6B8CC', '#FFF6B800')),
    ),
    { density: 0.4 },
  ),
  篮子: piece(BASKET.width + 24, BASKET.height + 16, basketAt(0, -BASKET.height / 2, BASKET.width, BASKET.height - 16)),
  线1: cable([START.x, START.y], [SOCKET.x, SOCKET.y - 40], 90),
} satisfies Record<string, Art>);
