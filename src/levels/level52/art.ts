// A washstand on a bright morning, with a steamed-up mirror.

import { type Art, art, svg, targets } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  hangingPlantAt,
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
  round,
  scatter,
  shadowed,
  shelfAt,
  soft,
  surface,
  tapAt,
  worktopAt,
} from '../../art/rooms.ts';
import { bottle, jar } from '../../art/things.ts';
import { comb, hairDryer, makeupBrush, razor, shampoo, soap, toothbrush, tube, wipe } from '../../art/tools.ts';
import { CABINET, DISH, GLASS, SHELF, TOP } from './places.ts';

const lift = { shadow: 'lift' } as const;

/** Returns the picture, scaled by `size`. */
function sized(of: Art, size: number): Art {
  if (of.kind !== 'svg') throw new Error('sized() only works with SVG drawings');
  const [width, height] = [Math.round(of.width * size), Math.round(of.height * size)];
  return svg(width, height, inside(of, width / 2, height / 2, size), lift);
}

const candle = svg(
  72,
  92,
  [
    line('M36 38V24', 4, '#7A4526'),
    path('M36 0c8 9 10 14 10 19a10 10 0 0 1-20 0c0-6 4-10 10-19z', down('#FFF3B0', '#FFB03B')),
    rect(4, 34, 64, 58, 14, soft('#FFE9D2')),
    oval(36, 38, 28, 7, '#FFF8EE'),
    put(36, 66, heart(COLOURS.coral), 0, 0.7),
    line('M13 50v24', 5, '#fff', 'opacity=".8"'),
  ].join(''),
  lift,
);

const perfume = svg(
  78,
  104,
  [
    rect(28, 16, 22, 20, 4, down('#FFE9AE', '#E2A94C')),
    oval(39, 13, 17, 13, round('#FFD257')),
    path(
      'M14 34h50c9 6 14 16 14 30 0 26-10 40-20 40H20C10 104 0 90 0 64c0-14 5-24 14-30z',
      down('#E3FBF3E6', '#A6E9D2F0'),
    ),
    path('M4 66c14-8 26 6 40 2 12-4 22-4 30 0-1 22-10 34-18 34H22C14 102 5 88 4 66z', soft('#57C9A0')),
    put(39, 78, paw('#fff', 'opacity=".85"'), 0, 0.55),
    line('M13 54c1-5 3-8 6-10', 5, '#fff'),
  ].join(''),
  lift,
);

/** A towel for the hook, with its loop at the top. */
const towel = svg(
  108,
  172,
  [
    line('M54 22V8', 5, '#FFF8EE'),
    path(
      'M46 16h16c14 10 34 16 40 30 4 40 6 80 4 118-18 8-86 8-104 0-2-38 0-78 4-118 6-14 26-20 40-30z',
      soft('#FF9C8A'),
    ),
    rect(4, 118, 100, 8, 0, '#FFF3E6', 'opacity=".9"'),
    rect(4, 132, 100, 8, 0, '#FFF3E6', 'opacity=".9"'),
    path(
      'M34 42c-6 30-6 70-4 120M74 42c6 30 6 70 4 120M54 26c-2 40-2 90 0 138',
      'none',
      'stroke="#A9483A" stroke-width="5" opacity=".18"',
    ),
    put(54, 84, paw('#FFF3E6', 'opacity=".9"'), 0, 0.8),
    line('M16 52c2-6 6-9 11-11', 5, '#fff', 'opacity=".6"'),
  ].join(''),
  lift,
);

const loose = {
  香水: perfume,
  面霜: jar('#FFF6EA', 84, 78, 0.8, COLOURS.rose),
  蜡烛: candle,
  洗发水: sized(shampoo(COLOURS.honey), 0.78),
  爽肤水: bottle(COLOURS.blue, 58, 128),
  香皂: sized(soap(COLOURS.rose), 0.84),
  牙刷红: sized(toothbrush(COLOURS.coral), 0.74),
  牙刷蓝: sized(toothbrush(COLOURS.blue), 0.74),
  牙膏: sized(tube(COLOURS.mint), 0.7),
  梳子: sized(comb(COLOURS.honey), 0.72),
  剃刀: sized(razor(COLOURS.blue), 0.7),
  粉刷: sized(makeupBrush(COLOURS.lilac), 0.74),
  毛巾: towel,
  吹风机: sized(hairDryer(COLOURS.mint), 0.9),
};

const holders = {
  玻璃杯: svg(
    116,
    100,
    [
      path('M2 4h112l-10 84c-1 8-6 12-14 12H26c-8 0-13-4-14-12z', down('#F4FCFFA0', '#B9E3F2B8')),
      path('M8 62h100l-4 26c-1 6-6 9-12 9H24c-6 0-11-3-12-9z', '#8FD3EA', 'opacity=".35"'),
      rect(0, 0, 116, 9, 4.5, '#FFFFFF', 'opacity=".95"'),
      line('M16 18l7 56', 7, '#fff', 'opacity=".85"'),
      line('M100 20l-5 38', 4, '#fff', 'opacity=".6"'),
    ].join(''),
    lift,
  ),
  洗漱杯: svg(
    122,
    94,
    [
      path('M4 6h114l-6 68c-1 14-12 20-26 20H36c-14 0-25-6-26-20z', soft('#FFF3E2')),
      path('M4 6h114l-2 20H6z', '#6B3F2A', 'opacity=".07"'),
      rect(0, 0, 122, 13, 6.5, '#FFFFFF'),
      put(61, 55, paw('#FF9C8A'), 0, 0.95),
      line('M18 26l4 36', 6, '#fff', 'opacity=".9"'),
    ].join(''),
    lift,
  ),
  挂钩: svg(
    268,
    62,
    [
      rect(0, 0, 268, 40, 20, soft('#B49BEA')),
      gleam(18, 6, 232, 5, 0.6),
      put(134, 20, paw('#FFF3E2', 'opacity=".9"'), 0, 0.42),
      ...[66, 202].map(
        (x) =>
          line(`M${x} 26v16c0 14 16 14 16 2`, 9, '#B0BCC9') +
          line(`M${x - 2} 28v14`, 3, '#fff') +
          oval(x, 22, 9, 9, round('#D5DEE6')),
      ),
    ].join(''),
    lift,
  ),
};

const [GW, GH] = [GLASS.width, GLASS.height];
const FRAME = '#F1C393';

/** The door of the cabinet: a frame around the mirror. */
const door = svg(
  CABINET.width,
  CABINET.height,
  [
    `<mask id="door"><rect width="${CABINET.width}" height="${CABINET.height}" fill="#fff"/><rect x="24" y="24" width="${GW}" height="${GH}" rx="14" fill="#000"/></mask>`,
    `<g mask="url(#door)">${rect(0, 0, CABINET.width, CABINET.height, 26, soft(FRAME))}${gleam(22, 6, CABINET.width - 44, 6, 0.6)}</g>`,
    rect(24, 24, GW, GH, 14, 'none', `stroke="${darker(FRAME, 0.35)}" stroke-width="5" opacity=".5"`),
    path(`M40 ${GH}L150 27h44L52 ${GH + 18}zM300 27h18L190 ${GH + 20}h-16z`, '#fff', 'opacity=".22"'),
    rect(CABINET.width - 19, CABINET.height / 2 - 28, 12, 56, 6, soft('#FFF3E2')),
  ].join(''),
);

const insideCabinet = [
  shadowed(rect(-CABINET.width / 2, -CABINET.height / 2, CABINET.width, CABINET.height, 26, soft(FRAME))),
  rect(-GW / 2, -GH / 2, GW, GH, 14, down('#B98455', '#D9A878')),
  rect(-GW / 2, -4, GW, 14, 4, soft('#F3D2AC')),
  rect(-GW / 2, 10, GW, 14, 0, down('#6B3F2A44', '#6B3F2A00')),
  ...['fish', 'duck', 'fish'].map(
    (what, i) => `<icon name="${what}" x="${-110 + i * 110}" y="-6" size="76" stands="1"/>`,
  ),
  ...['canned-food', 'canned-food', 'lobster', 'canned-food'].map(
    (what, i) => `<icon name="${what}" x="${-126 + i * 84}" y="${GH / 2}" size="72" stands="1"/>`,
  ),
].join('');

const drop = (x: number, y: number, size: number) =>
  oval(x, y, size * 0.7, size, '#fff', 'opacity=".9"') +
  oval(x + 1, y + size * 0.3, size * 0.4, size * 0.5, '#A9D3E6', 'opacity=".6"');

const basin = [
  oval(0, 56, 176, 20, '#6B3F2A', 'opacity=".2"'),
  shadowed(path('M-172-8C-168 40-120 62-60 64H60C120 62 168 40 172-8z', down('#FFFFFF', '#DDE9EE'))),
  oval(0, -8, 172, 30, '#FFFFFF'),
  oval(0, -5, 154, 23, down('#BBD3DF', '#EAF6FB')),
  path('M-150 4C-110 26 110 26 150 4 120 14-120 14-150 4z', '#8FD8F2', 'opacity=".6"'),
  line('M-140 22c10 14 30 24 52 28', 7, '#fff'),
].join('');

export default art({
  room: room(
    {
      light: 'morning',
      wall: ['#D3F1F2', '#B5E3E6'],
      pattern: 'squares',
      ink: ['#FFFFFF', 0.75],
      horizon: TOP,
    },
    hangingPlantAt(-286, 432, COLOURS.white),
    hangingPlantAt(286, 436, COLOURS.white),
    shelfAt(SHELF.x, SHELF.y, SHELF.width, '#EBC08F'),
    at(CABINET.x, CABINET.y, insideCabinet),
    worktopAt(TOP, -345, 'board', '#79C9C4', '#F3CFA0'),
    tapAt(-14, -70, 1.05),
    at(0, -112, basin),
    at(
      DISH.x,
      DISH.y,
      oval(0, 2, 66, 9, '#6B3F2A', 'opacity=".2"') +
        shadowed(path('M-62-18H62c-4 16-14 20-26 20h-72c-12 0-22-4-26-20z', soft('#FFFFFF')), 'lift') +
        oval(0, -18, 62, 7, '#E3EEF2'),
    ),
  ),
  ...lit('morning', { ...loose, ...holders }),
  ...targets({ ...loose, ...holders }),
  镜门: door,
  镜面: svg(GW, GH, rect(0, 0, GW, GH, 14, down('#E2F7FB', '#B9E2EC')), { density: 0.75 }),
  /** Steam, in which a cat and a heart are drawn. */
  水汽: svg(
    GW,
    GH,
    [
      rect(0, 0, GW, GH, 14, down('#F6FBFD', '#DCEBF1')),
      put(0, 0, surface('ceramic', 1, 1)),
      ...[
        [60, 60, 90],
        [200, 40, 120],
        [320, 90, 100],
        [120, 160, 120],
        [270, 170, 110],
      ].map(([x, y, r]) => oval(x!, y!, r!, r! * 0.7, glow('#FFFFFF', '#FFFFFF00'))),
      put(
        GW / 2 - 70,
        GH / 2,
        `<g fill="none" stroke="#A9CFDD" stroke-width="9" stroke-linecap="round" opacity=".8"><path d="M-38-22l-6-34 26 18h36l26-18-6 34c8 44-12 62-38 62s-46-18-38-62zM-16-4v8M16-4v8M-8 20q8 8 16 0"/></g>`,
      ),
      put(GW / 2 + 74, GH / 2 + 6, heart('none', 'stroke="#A9CFDD" stroke-width="4" opacity=".85"'), 8, 2.3),
      scatter(34, GW - 20, GH - 20, (x, y, i) => drop(x + 10, y + 10, 3 + (i % 4) * 1.4)),
    ].join(''),
    { cover: true },
  ),
  水滴: svg(
    14,
    20,
    path('M7 0c5 8 7 10 7 13A7 7 0 0 1 0 13C0 10 2 8 7 0z', down('#E6F8FF', '#7CC9EA')) +
      oval(4.5, 13, 1.8, 2.6, '#fff'),
  ),
  抹布: sized(wipe(COLOURS.honey), 1),
  头巾: svg(
    230,
    150,
    [
      path('M18 132C4 70 50 16 112 14c66-2 114 50 100 116-30 22-160 24-194 2z', soft('#FF9C8A')),
      path('M70 44C60 4 96-6 116 12c24-22 62-8 48 26-20 26-74 26-94 6z', soft(lighter('#FF9C8A', 0.2))),
      path(
        'M88 40C92 22 104 16 116 14M146 40c2-14-8-24-26-26',
        'none',
        'stroke="#A9483A" stroke-width="5" stroke-linecap="round" opacity=".25"',
      ),
      path(
        'M40 122C48 76 78 40 122 26M84 134C92 92 112 54 136 28M138 136c6-44 6-76 2-106M186 126c-4-42-18-74-44-98',
        'none',
        'stroke="#A9483A" stroke-width="6" stroke-linecap="round" opacity=".2"',
      ),
      path(
        'M14 128c40 18 160 18 202 0 4 10 4 16 0 20-44 12-160 12-202 0-4-6-4-12 0-20z',
        soft(lighter('#FF9C8A', 0.25)),
      ),
      line('M46 70c8-18 20-28 34-34', 8, '#fff', 'opacity=".5"'),
    ].join(''),
  ),
  黄瓜: svg(
    58,
    58,
    [
      oval(29, 29, 29, 29, soft('#5DAE62')),
      oval(29, 29, 24.5, 24.5, down('#EAF8C4', '#C8E89A')),
      oval(29, 29, 14, 14, '#F6FCE0', 'opacity=".8"'),
      ...[0, 60, 120, 180, 240, 300].map((turn) => put(29, 29, oval(0, -14, 2.6, 5, '#FFFFFF'), turn)),
    ].join(''),
  ),
});
