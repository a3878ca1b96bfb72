// An ice cart in the middle of the desert, and the things on it.

import { type Art, svg } from '../../art/define.ts';
import {
  across,
  at,
  boxPath,
  COLOURS,
  cactusAt,
  cut,
  darker,
  desert,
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
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { CHROME } from '../../art/tools/parts.ts';
import { COUNTER, dosesOf, ICE, markAt, NAMES, standsIn, TAG, TUB } from './places.ts';

const lift = { shadow: 'lift' } as const;
const half = COUNTER.width / 2;

const parasol = at(
  0,
  COUNTER.far,
  [
    rect(-8, -460, 16, 462, 6, across('#FFFFFF', '#F0DCC0', '#CFAE86')),
    shadowed(
      [0, 1, 2, 3, 4, 5, 6]
        .map((i) => {
          const [from, to] = [-420 + i * 120, -300 + i * 120];
          const top = (x: number) => x * 0.16;
          return path(
            `M${top(from)}-486C${from * 0.6}-470 ${from * 0.96}-420 ${from}-334q60 26 120 0C${to * 0.96}-420 ${to * 0.6}-470 ${top(to)}-486z`,
            soft(i % 2 ? '#FFF8EE' : COLOURS.mint),
          );
        })
        .join(''),
    ),
  ].join(''),
);

const cubes = (width: number, height: number) =>
  scatter(Math.round(width / 15), width, height, (x, y, i) =>
    put(
      x,
      y,
      rect(-17, -15, 34, 30, 9, down('#FFFFFF', i % 3 ? '#C6EAF8' : '#A9DCF2')) +
        rect(-11, -11, 15, 7, 3, '#fff') +
        line('M-12 12H12', 2, '#7FBEDC', 'opacity=".4"'),
      (i * 47) % 90,
      0.9 + (i % 3) * 0.14,
    ),
  );

const tag = (i: number) => {
  const name = NAMES[i]!;
  const doses = Array.from({ length: dosesOf(name) }, (_, dose) => markAt(name, dose));
  return at(
    standsIn(i),
    TAG.y,
    shadowed(
      rect(-TAG.width / 2, -TAG.height / 2, TAG.width, TAG.height, 16, soft('#FFF8EC')) +
        rect(
          -TAG.width / 2 + 5,
          -TAG.height / 2 + 5,
          TAG.width - 10,
          TAG.height - 10,
          12,
          'none',
          `stroke="${COLOURS.honey}" stroke-width="2.5" stroke-dasharray="5 6"`,
        ),
      'lift',
    ) +
      words(name, 0, 5, name.length > 3 ? 24 : 28) +
      doses.map(({ x, y }) => oval(x, -y, 7.5, 7.5, '#E6CFAF') + oval(x, -y + 1, 5.5, 5, '#CFB08A')).join(''),
  );
};

const cart = [
  // The top of the cart, in perspective.
  at(
    0,
    0,
    path(
      `M${-half + 40} ${-COUNTER.far}H${half - 40}L${half} ${-COUNTER.near}H${-half}z`,
      down('#FFF3E0', '#FFFBF4', '#F7E2C6'),
    ) + rect(-half + 40, -COUNTER.far, COUNTER.width - 80, 8, 0, '#C99A68', 'opacity=".25"'),
  ),
  // The trough with ice, in which the ingredients stand. Its front edge is a separate picture in front of them.
  at(
    0,
    0,
    cut(
      boxPath(-half + 14, -ICE.top, COUNTER.width - 28, 84, 10),
      rect(-half, -ICE.top, COUNTER.width, 90, 0, down('#7FBEDC', '#D6F1FB')) +
        put(-half, -ICE.top + 14, cubes(COUNTER.width, 70)),
    ),
  ),
  at(0, 0, rect(-half, -ICE.top - 8, COUNTER.width, 12, 6, CHROME)),
].join('');

/** The front edge of the ice. It covers the lower ends of the ingredients. */
export const rim = svg(
  COUNTER.width + 20,
  68,
  [
    put(10, 26, cut(boxPath(8, -26, COUNTER.width - 16, 60, 8), cubes(COUNTER.width, 22))),
    rect(0, 42, COUNTER.width + 20, 24, 12, CHROME),
    gleam(20, 46, COUNTER.width - 20, 5, 0.8),
  ].join(''),
  { density: 1 },
);

/** The front of the cart. It reaches below the lower edge of the screen, even on tablets. */
export const front = svg(
  COUNTER.width + 20,
  280,
  rect(0, 0, COUNTER.width + 20, 280, 0, soft(COLOURS.mint)) +
    Array.from({ length: 10 }, (_, i) =>
      rect(34 + i * 118, 0, 59, 280, 0, lighter(COLOURS.mint, 0.5), 'opacity=".45"'),
    ).join('') +
    rect(0, 0, COUNTER.width + 20, 40, 0, down('#2F7F6A55', '#2F7F6A00')),
  { density: 0.5 },
);

export const tags = svg(
  NAMES.length * 118,
  TAG.height + 10,
  NAMES.map((_, i) => put(-900 + NAMES.length * 59, -500 + (TAG.height + 10) / 2 + TAG.y, tag(i))).join(''),
);

/** The till. The game writes the cost on it. */
export const till = svg(
  192,
  130,
  put(
    96,
    60,
    [
      rect(-86, -58, 172, 118, 20, soft(COLOURS.coral)),
      rect(-74, -20, 148, 62, 12, down('#2F5A4A', '#4A7F66')),
      words('成本', 0, -28, 28, '#4A2A18'),
      rect(-96, 52, 192, 16, 8, soft(darker(COLOURS.coral, 0.2))),
    ].join(''),
  ),
  lift,
);

/** The jar for the stirring stick. */
export const jar = svg(
  104,
  112,
  put(
    52,
    56,
    [
      rect(-46, -44, 92, 100, 20, soft(COLOURS.sky)),
      rect(-52, -56, 104, 20, 9, soft('#FFF8EC')),
      put(0, 12, paw('#FFF8EC', 'opacity=".9"'), 0, 0.86),
      rect(-36, -26, 9, 66, 4.5, '#fff', 'opacity=".4"'),
    ].join(''),
  ),
  lift,
);

export const room = desert({ light: 'noon' }, cactusAt(600, -70, 1.3, COLOURS.honey), parasol, cart);

// ---- on the cart

export const scale = svg(
  300,
  86,
  [
    path('M50 20H250L272 78a8 8 0 0 1-8 8H36a8 8 0 0 1-8-8z', soft('#FFF8EC')),
    rect(12, 0, 276, 20, 10, CHROME),
    rect(88, 30, 124, 46, 10, down('#2F5A4A', '#4A7F66')),
    oval(60, 54, 10, 10, round(COLOURS.coral)),
    oval(240, 54, 10, 10, round(COLOURS.mint)),
    gleam(22, 4, 240, 5, 0.8),
  ].join(''),
  lift,
);

const { width, height } = TUB;
const TUB_SHAPE = `M8 0H${width - 8}L${width - 24} ${height - 26}a26 26 0 0 1-26 26H50a26 26 0 0 1-26-26z`;
export const tubBack = svg(width, height, path(TUB_SHAPE, down('#CDEBF7AA', '#93C9E2CC')), { density: 0.6 });
export const tubFront = svg(
  width,
  height,
  [
    path(TUB_SHAPE, across('#3F7F9F50', '#FFFFFF00', '#FFFFFF00', '#FFFFFF00', '#3F7F9F44')),
    line(`M34 30L46 ${height - 44}`, 10, '#fff', 'opacity=".75"'),
    line(`M58 30L64 ${height - 80}`, 5, '#fff', 'opacity=".5"'),
    line(`M${width - 36} 36L${width - 44} ${height - 70}`, 7, '#fff', 'opacity=".45"'),
    ...[44, 74, 104, 134].map((y, i) => line(`M${width - 70} ${y}h${i % 2 ? -18 : -30}`, 4, '#fff', 'opacity=".8"')),
    rect(0, 0, width, 16, 8, soft('#F4FCFF')),
    gleam(12, 3, width - 24, 5, 0.9),
  ].join(''),
  { density: 1 },
);
/** The mixture in a full tub. It is white, so that it can be tinted. The game shows only as much as is in the tub. */
export const mixture = svg(
  width - 34,
  height - 14,
  path(
    `M0 0H${width - 34}L${width - 48} ${height - 38}a24 24 0 0 1-24 24H38a24 24 0 0 1-24-24z`,
    down('#FFFFFF', '#FFFBF4', '#EFE3DA'),
  ),
  { density: 1 },
);
/** The surface of the mixture, which always moves a little. */
export const ripple = svg(
  width - 46,
  18,
  path(
    `M0 9q${(width - 46) / 8}-14 ${(width - 46) / 4} 0t${(width - 46) / 4} 0 ${(width - 46) / 4} 0 ${(width - 46) / 4} 0q-20 9-60 9H60Q20 18 0 9z`,
    '#FFFFFF',
  ),
);
/** An ingredient that is not stirred in yet. */
export const lump = svg(
  92,
  40,
  path(
    'M4 24C0 8 20 10 28 6 42-4 56 2 62 8c16-4 30 4 26 18-2 12-20 10-30 12-16 4-24 0-34-2C12 36 6 34 4 24z',
    down('#FFFFFF', '#E9DFD8'),
  ) + oval(34, 14, 12, 5, '#fff'),
);
export const whirl = svg(
  240,
  70,
  [
    line('M10 36C30 4 210 4 226 32S60 70 52 42 176 24 176 38 104 50 104 42', 9, '#fff', 'opacity=".85"'),
    ...[
      [30, 16, 7],
      [200, 12, 9],
      [150, 60, 6],
      [84, 10, 5],
    ].map(([x, y, r]) => oval(x!, y!, r!, r!, '#fff', 'opacity=".7"')),
  ].join(''),
  { density: 1 },
);
export const light = svg(20, 20, oval(10, 10, 10, 10, round('#FF8474')) + oval(7, 6, 3, 2.4, '#fff'));

export const stick: Art = svg(
  88,
  250,
  [
    rect(36, 0, 16, 190, 8, soft('#E9B072')),
    rect(39, 10, 4, 160, 2, '#fff', 'opacity=".4"'),
    path('M22 180C22 166 66 166 66 180L62 236a14 14 0 0 1-14 14H40a14 14 0 0 1-14-14z', soft('#E9B072')),
    oval(44, 208, 10, 15, darker('#E9B072', 0.4), 'opacity=".45"'),
    oval(44, 6, 15, 12, soft(COLOURS.coral)),
  ].join(''),
  lift,
);

/** A gas torch. Its nozzle points to the left. */
export const torch: Art = svg(
  150,
  176,
  [
    rect(76, 74, 60, 102, 20, soft(COLOURS.blue)),
    rect(76, 104, 60, 40, 0, '#FFF8EC'),
    put(106, 126, path('M0-16C10-4 13 2 10 9 7 17-7 17-10 9-13 2-4-2 0-16z', COLOURS.coral)),
    gleam(84, 84, 8, 80, 0.5),
    rect(84, 50, 44, 30, 8, CHROME),
    rect(30, 26, 104, 30, 12, soft(COLOURS.coral)),
    rect(0, 28, 40, 24, 7, CHROME),
    rect(0, 24, 12, 32, 6, across('#8D9BAB', '#5B6B80')),
    path('M60 54h26l-10 30c-4 6-12 4-12-2z', soft(COLOURS.honey)),
    gleam(44, 30, 80, 5, 0.5),
  ].join(''),
  lift,
);
export const flame = svg(
  130,
  62,
  path('M130 31C112 4 60-6 0 30 60 70 112 58 130 31z', across('#FF7A3D00', '#FF9A4D', '#5FB4F2')) +
    path('M130 31C116 16 84 12 46 31 84 50 116 46 130 31z', across('#FFE27A', '#FFFFFF', '#9FD8FF')),
);
