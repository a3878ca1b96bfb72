// Tea by moonlight: a low table, a peach tree, and a round gate with the moon in it.

import { art, svg } from '../../art/define.ts';
import {
  at,
  darker,
  down,
  ghosts,
  gleam,
  glow,
  lanternAt,
  lighter,
  line,
  lit,
  matAt,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  round,
  scatter,
  shadowed,
  shining,
  soft,
} from '../../art/rooms.ts';
import { COLUMNS, DISH, GUEST, TABLE } from './places.ts';

const lift = { shadow: 'lift' } as const;
const GOLD = down('#FFE9AE', '#E2A94C');
const TEA = '#D98A3A';

const petals = (size: number, colour: string) =>
  [0, 72, 144, 216, 288]
    .map((turn) =>
      put(
        0,
        0,
        path(
          `M0 0C${-size * 0.9} ${-size * 0.5} ${-size * 0.7} ${-size * 1.5} ${-size * 0.16} ${-size * 1.5}Q0 ${-size * 1.3} ${size * 0.16} ${-size * 1.5}C${size * 0.7} ${-size * 1.5} ${size * 0.9} ${-size * 0.5} 0 0z`,
          colour,
        ),
        turn,
      ),
    )
    .join('');

const blossom = (size: number, colour = '#FFC2D0') =>
  petals(size, soft(colour)) +
  oval(0, 0, size * 0.42, size * 0.42, '#F4738F', 'opacity=".55"') +
  [0, 72, 144, 216, 288]
    .map((turn) =>
      put(
        0,
        0,
        line(`M0 0V${-size * 0.62}`, size * 0.07, '#FFE9A8') + oval(0, -size * 0.66, size * 0.1, size * 0.1, '#FFD04A'),
        turn + 36,
      ),
    )
    .join('');

// ---- pastries and dishes

/** A peach-blossom puff, seen slightly from above. */
const puff = svg(
  90,
  64,
  [
    path(
      'M45 62C16 64 2 52 3 38 4 26 12 18 20 18 24 6 36 2 45 8 54 2 66 6 70 18c8 0 16 8 17 20 1 14-13 26-42 24z',
      soft('#FF9FB4'),
    ),
    put(45, 30, `<g transform="scale(1 .62)">${petals(22, '#FFC9D6')}${oval(0, 0, 10, 10, '#F7C35C')}</g>`),
    ...[-5, 0, 5].map((x) => oval(45 + x, 29 + Math.abs(x) * 0.3, 1.8, 1.5, '#8A4A24')),
    line('M10 42c2 8 10 13 20 14', 5, '#E8748E', 'opacity=".4"'),
    line('M12 32c1-4 4-7 8-8', 5, '#fff', 'opacity=".75"'),
  ].join(''),
  lift,
);

/** A green-bean cake from a mould. */
const bean = svg(
  90,
  64,
  [
    path('M4 26c0-6 4-9 9-9h64c5 0 9 3 9 9v24c0 8-5 12-12 12H16C9 62 4 58 4 50z', soft('#8FC98A')),
    path('M14 2h62c6 0 8 3 10 9l4 17c1 6-3 9-9 9H9c-6 0-10-3-9-9l4-17C6 5 8 2 14 2z', soft('#C5E8AE')),
    put(45, 20, `<g transform="scale(1.3 .62)">${petals(9, '#8FC98A')}${oval(0, 0, 4, 4, '#C5E8AE')}</g>`),
    line('M14 10l-4 16', 4, '#fff', 'opacity=".8"'),
    line('M16 50h58', 3, '#5FA06A', 'opacity=".35"'),
  ].join(''),
  lift,
);

const cake = (colour: string, cream: string) =>
  svg(
    112,
    82,
    [
      path('M4 28h104v34c0 12-24 20-52 20S4 74 4 62z', soft(colour)),
      path('M4 44c18 12 86 12 104 0v10c-18 12-86 12-104 0z', '#FFF8EE', 'opacity=".75"'),
      oval(56, 28, 52, 25, soft(cream)),
      path('M4 28c4 22 10 6 17 14 6 8 12 20 19 8 6-8 10 0 16 4 8 4 10-10 18-8 8 4 12 4 16-6 6-6 12 2 18-12z', cream),
      oval(56, 25, 42, 17, lighter(cream, 0.5), 'opacity=".6"'),
      line('M16 22c6-6 14-9 22-10', 5, '#fff', 'opacity=".8"'),
    ].join(''),
    lift,
  );

const plate = (colour: string) =>
  svg(
    200,
    40,
    [
      rect(62, 28, 76, 12, 5, darker(colour, 0.25)),
      path('M2 10c20 22 46 24 98 24s78-2 98-24z', soft(colour)),
      oval(100, 10, 98, 9, lighter(colour, 0.35)),
      oval(100, 11, 82, 6, darker(colour, 0.16)),
      ...[46, 100, 154].map((x) => put(x, 24, `<g transform="scale(1 .8)">${petals(5, '#FFE08A')}</g>`)),
    ].join(''),
    lift,
  );

const CLAY = '#C4694A';

/** The spout is on the right. */
const pot = svg(
  138,
  112,
  [
    path(
      'M36 40C8 28-4 52 6 72c6 12 20 18 32 14',
      'none',
      `stroke="${darker(CLAY, 0.12)}" stroke-width="11" stroke-linecap="round"`,
    ),
    path('M98 74c16-2 20-22 24-36 1-5 12-5 14 0-2 26-12 54-36 58z', soft(CLAY)),
    path('M66 30c34 0 46 20 46 42 0 26-20 40-46 40S20 98 20 72c0-22 12-42 46-42z', soft(CLAY)),
    oval(66, 33, 30, 8, darker(CLAY, 0.3)),
    path('M38 31c4-14 16-18 28-18s24 4 28 18c-12 8-44 8-56 0z', soft(lighter(CLAY, 0.14))),
    oval(66, 11, 9, 8, round('#F7C35C')),
    put(66, 74, paw('#F3B79C', 'opacity=".8"'), 0, 0.62),
    line('M32 60c2-8 6-13 12-16', 6, '#fff', 'opacity=".6"'),
  ].join(''),
  lift,
);

const cup = svg(
  72,
  62,
  [
    rect(22, 52, 28, 10, 4, darker('#9FD3E0', 0.2)),
    path('M2 12h68c0 26-12 44-34 44S2 38 2 12z', soft('#BFE6EE')),
    oval(36, 12, 34, 10, '#F4FCFF'),
    oval(36, 13, 29, 7, darker('#BFE6EE', 0.22)),
    put(36, 36, petals(7, '#FFFFFF'), 0, 1),
    line('M9 22c2 8 5 14 10 19', 5, '#fff', 'opacity=".8"'),
  ].join(''),
  lift,
);

const things = {
  红盘: plate('#D9564A'),
  白盘: plate('#F4EBDD'),
  桃花酥: puff,
  绿豆糕: bean,
  花糕1: cake('#F2B56B', '#FFE3EA'),
  花糕2: cake('#9A6242', '#E6F6E0'),
  茶壶: pot,
};

const flower = svg(76, 72, put(38, 39, blossom(24)), lift);

// ---- the scenery

const moonGate = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    [
      shadowed(oval(0, 0, r + 24, r + 24, soft('#8A4A38'))),
      oval(0, 0, r + 13, r + 13, 'none', 'stroke="#E2A94C" stroke-width="4" opacity=".8"'),
      oval(0, 0, r, r, down('#27346E', '#5C6FB4', '#A9A4D8')),
      `<clipPath id="gate"><circle r="${r}"/></clipPath><g clip-path="url(#gate)">`,
      scatter(26, 2 * r, r * 1.2, (sx, sy, i) =>
        oval(sx - r, sy - r, 1.3 + (i % 3) * 0.7, 1.3 + (i % 3) * 0.7, '#FFF6D8'),
      ),
      path(`M${-r} ${r * 0.5}q${r * 0.4}-70 ${r * 0.8}-16t${r * 0.6}-26 ${r * 0.7} 30V${r}H${-r}z`, '#4A5A9C'),
      path(`M${-r} ${r * 0.72}q${r * 0.5}-40 ${r}-6t${r}-10V${r}H${-r}z`, '#37467F'),
      '</g>',
    ].join(''),
  );

const moonAt = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    oval(0, 0, r * 2.1, r * 2.1, glow('#FFF3C0A0', '#FFF3C030', '#FFF3C000')) +
      oval(0, 0, r, r, round('#FFEFB8')) +
      oval(-r * 0.3, -r * 0.2, r * 0.16, r * 0.14, '#E9C77E', 'opacity=".5"') +
      oval(r * 0.34, r * 0.24, r * 0.22, r * 0.18, '#E9C77E', 'opacity=".45"'),
  );

const LACQUER = '#B8463C';
const half = TABLE.width / 2;
/** x of the middle between the pot and the farther cup. */
const MIDDLE = (COLUMNS.pot + COLUMNS.cups[1]) / 2;

const table = at(
  0,
  TABLE.y,
  [
    oval(0, 186, half + 10, 18, '#3A2018', 'opacity=".35"'),
    ...[-1, 1].map((side) =>
      path(
        `M${side * (half - 18)} 30h${-side * 62}c${side * 4} 60 ${side * 28} 90 ${side * 10} 148 0 10 ${side * 34} 10 ${side * 40} 0 ${side * 6}-60 ${side * 12}-100 ${side * 12}-148z`,
        soft(darker(LACQUER, 0.2)),
      ),
    ),
    path(
      `M${-half + 70} 30H${half - 70}c-20 40-60 26-90 44-40 20-80-14-130-8H${-half + 290}c-50-6-90 28-130 8-30-18-70-4-90-44z`,
      soft(darker(LACQUER, 0.1)),
    ),
    ...[-300, 0, 300].map((x) => put(x, 46, `<g transform="scale(1 .8)">${petals(9, '#E2A94C')}</g>`)),
    shadowed(rect(-half, -16, TABLE.width, 50, 16, soft(LACQUER))),
    rect(-half + 4, -15, TABLE.width - 8, 26, 12, down('#E0786A', '#C9564A')),
    rect(-half, 24, TABLE.width, 5, 0, GOLD),
    gleam(-half + 20, -12, TABLE.width - 40, 5, 0.5),
    // A silk runner under the tea set.
    put(MIDDLE, 0, path('M-196-15H196l12 26H-208z', down('#9AD0C4', '#7DBBAE'))),
    put(
      MIDDLE,
      0,
      path('M-208 11H208V58L0 104L-208 58z', soft('#5FA698')) +
        line('M-204 54L0 98 204 54', 6, '#F7D27A') +
        put(0, 52, petals(13, '#F7D27A')) +
        [-120, 120].map((x) => put(x, 36, petals(7, '#F7D27A'))).join('') +
        gleam(-196, 13, 392, 4, 0.5),
    ),
    // Saucers for the cups.
    ...COLUMNS.cups.map(
      (x) =>
        oval(x, 1, 50, 11, '#4E8C80', 'opacity=".5"') +
        oval(x, -3, 50, 11, soft('#F4FCFF')) +
        oval(x, -3, 33, 6.5, darker('#BFE6EE', 0.16)),
    ),
  ].join(''),
);

const dish = at(
  DISH.x,
  DISH.y,
  [
    oval(0, 10, 92, 30, '#3A2018', 'opacity=".25"'),
    oval(0, 0, 90, 34, soft('#DFF1EC')),
    oval(0, -2, 74, 24, soft('#A9D3C8')),
    gleam(-50, -28, 90, 5, 0.6),
  ].join(''),
);

const CLUSTERS: [number, number, number][] = [
  [58, 140, 50],
  [104, 92, 56],
  [166, 62, 58],
  [232, 58, 56],
  [292, 84, 52],
  [346, 124, 44],
  [130, 152, 54],
  [206, 126, 62],
  [276, 150, 50],
  [84, 196, 36],
  [188, 184, 38],
  [392, 160, 30],
];

/** One cloud of blossoms, lighter at the top. */
const crown = (
  [
    ['#EE88A6', 0, 0, 1],
    ['#FFA6BC', -3, -9, 0.9],
    ['#FFC3D2', -7, -20, 0.6],
  ] as const
)
  .map(([colour, dx, dy, size]) =>
    CLUSTERS.map(([x, y, r]) => oval(x + dx, y + dy, r * size, r * size * 0.86, colour)).join(''),
  )
  .join('');

const tree = svg(
  430,
  500,
  [
    path(
      'M72 500C92 420 78 360 96 300 112 250 150 220 196 176l16 14C176 236 152 268 146 310 138 372 136 440 150 500z',
      soft('#7A4A3C'),
    ),
    line('M122 300C150 250 240 230 330 176M112 320C96 270 84 220 76 160', 17, '#7A4A3C'),
    line('M104 470C112 410 104 360 116 316', 7, '#B07A5E', 'opacity=".7"'),
    shadowed(crown),
    ...CLUSTERS.flatMap(([x, y, r], i) =>
      [0, 1, 2].map((at) => {
        const turn = at * 2.1 + i;
        const place = [x + Math.cos(turn) * r * 0.6, y - 6 + Math.sin(turn) * r * 0.5] as const;
        return put(...place, blossom(8 + ((i + at) % 3) * 2, '#FFEDF1'), i * 40);
      }),
    ),
  ].join(''),
  { density: 1.05 },
);

/** The tub in which the tree grows. */
const tub = svg(
  190,
  112,
  [
    oval(95, 106, 84, 8, '#3A2018', 'opacity=".3"'),
    path('M10 22h170l-16 70c-3 10-10 14-22 14H48c-12 0-19-4-22-14z', soft('#5E86B8')),
    oval(95, 20, 84, 13, '#5C3A2C'),
    path('M2 8h186c4 16-4 24-12 24H14C6 32-2 24 2 8z', soft('#7FA6D2')),
    oval(95, 9, 93, 9, '#9CC0E4'),
    oval(95, 10, 80, 6, '#5C3A2C'),
    put(95, 66, petals(13, '#E6F0FA')),
    ...[44, 146].map((x) => put(x, 62, petals(8, '#E6F0FA'))),
    line('M24 44c2 18 6 32 12 42', 6, '#fff', 'opacity=".4"'),
  ].join(''),
  lift,
);

export default art({
  room: room(
    {
      light: 'lamp',
      wall: ['#D9A98C', '#C08468'],
      pattern: 'planks',
      ink: ['#7A3E2C', 0.12],
      horizon: -130,
      floor: ['#B9785A', '#8E5238'],
      skirting: '#8A4A38',
    },
    moonGate(GUEST, 92, 168),
    matAt(0, -298, 1330, 158, ['#D9B67C', '#EBD09C', '#E3C48C', '#EBD09C', '#E3C48C', '#EBD09C', '#D9B67C']),
    table,
    dish,
    shining(
      moonAt(GUEST + 84, 176, 34),
      lanternAt(352, 196, '#FF6B55', 0.86, '糕'),
      lanternAt(486, 150, '#FF6B55', 0.86, '点'),
    ),
  ),
  ...lit('lamp', { ...things, 茶杯: cup, 桃花: flower }),
  ...ghosts(things, 0.45),
  ...ghosts({ 桃花: flower }, 0.5),
  树: tree,
  花盆: tub,
  茶: svg(
    58,
    14,
    oval(29, 7, 29, 7, down(darker(TEA, 0.1), lighter(TEA, 0.3))) + oval(20, 5, 8, 2, '#fff', 'opacity=".7"'),
  ),
  茶水: svg(
    14,
    80,
    path('M3 0h8c2 26 1 50 0 80H4C3 50 1 26 3 0z', down(lighter(TEA, 0.35), TEA)) +
      line('M5 6v60', 2, '#fff', 'opacity=".6"'),
  ),
  花瓣: svg(30, 24, path('M2 12C6 0 20-2 28 6c-2 4-2 6 0 10-10 8-22 6-26-4z', soft('#FFC2D0'))),
});
