// A table in the orchard at sunset, with a bottle for the fruit.

import { type Art, art, svg } from '../../art/define.ts';
import {
  at,
  basketAt,
  buntingAt,
  bushAt,
  darker,
  down,
  fenceAt,
  gleam,
  glow,
  lighter,
  line,
  outside,
  oval,
  path,
  put,
  rect,
  shadowed,
  soft,
  thing,
  title,
  treeAt,
  words,
} from '../../art/rooms.ts';
import { BODY, FRUITS, type Fruit, MOUTH, NECK, OUTLINE, THROAT } from './bottle.ts';

const lift = { shadow: 'lift' } as const;

// ---- fruit, drawn around its own middle; the highlight is a separate picture

const turned = (count: number, body: string) =>
  Array.from({ length: count }, (_, i) => put(0, 0, body, (i * 360) / count)).join('');

/**
 * Each function draws a fruit around (0, 0). Most measures are shares of `r`, so that the drawing
 * follows the radius in `FRUITS`, but small details such as seeds and line widths keep a fixed
 * size.
 */
const BODIES: Record<Fruit, (r: number) => string> = {
  // The five points start at 0.2 r, inside the dark middle of 0.26 r, so that no gap shows between
  // them and it.
  蓝莓: (r) =>
    `${oval(0, 0, r, r, '#5A6FD0')}${oval(0, 0, r * 0.92, r * 0.92, glow('#8FA2F0', '#6479DA', '#5A6FD0'))}${turned(5, path(`M-4 ${-r * 0.2}L0 ${-r * 0.56}L4 ${-r * 0.2}z`, '#37459A'))}${oval(0, 0, r * 0.26, r * 0.26, '#37459A')}`,
  // The rays and the seeds are both repeated every 360 / 14, or about 25.7, degrees, so each seed
  // lies on a ray. The 13 only tilts a seed around its own middle.
  猕猴桃: (r) =>
    `${oval(0, 0, r, r, '#9A6B3F')}${oval(0, 0, r * 0.9, r * 0.9, glow('#D9F08A', '#A6D651', '#7CBF3A'))}${turned(14, line(`M0 ${-r * 0.34}V${-r * 0.8}`, 2.5, '#E2F5A6', 'opacity=".6"'))}${turned(14, put(0, -r * 0.47, oval(0, 0, 1.9, 3.6, '#3B3320'), 13))}${oval(0, 0, r * 0.24, r * 0.28, '#F4FADB')}`,
  // Four leaves, 90 degrees apart, meet just short of the middle, and the small oval drawn last
  // covers the point where they meet.
  山竹: (r) =>
    `${oval(0, 0, r, r, glow('#A9568F', '#8A3E77', '#6E2C62'))}${turned(4, path(`M0 ${-r * 0.06}C${r * 0.36} ${-r * 0.2} ${r * 0.3} ${-r * 0.62} 0 ${-r * 0.66}C${-r * 0.3} ${-r * 0.62}${-r * 0.36} ${-r * 0.2} 0 ${-r * 0.06}z`, '#8CCB5E', 'stroke="#5F9E3E" stroke-width="2"'))}${oval(0, 0, r * 0.13, r * 0.13, '#7A5A36')}`,
  // The dots form three rings of 5, 9 and 13 at 0.35 r, 0.58 r and 0.81 r. Each ring is turned 20
  // degrees further than the one inside it, which keeps the dots from lining up.
  橙子: (r) =>
    `${oval(0, 0, r, r, glow('#FFC15A', '#FFA53A', '#F58A22'))}${[0, 1, 2].flatMap((ring) => Array.from({ length: 5 + ring * 4 }, (_, i) => put(0, 0, oval(0, -r * (0.35 + ring * 0.23), 1.8, 1.8, '#E0761A', 'opacity=".55"'), (i * 360) / (5 + ring * 4) + ring * 20))).join('')}${path(`M0 0C4 ${-r * 0.3} ${r * 0.42} ${-r * 0.42} ${r * 0.6} ${-r * 0.3}C${r * 0.5} ${-r * 0.02} ${r * 0.2} ${r * 0.08} 0 0z`, '#6FBF57')}${oval(0, 0, 5, 5, '#6E8A3A')}`,
};

/**
 * One shine serves all fruits, drawn for a radius of 50. The shade is clear in the middle and dark
 * only at the edge, so the fruit's colours stay visible.
 */
const LIT = put(
  50,
  50,
  `${oval(0, 0, 50, 50, glow('#5A234400', '#5A234400', '#5A234430'))}${put(-18, -24, oval(0, 0, 15, 9, '#fff', 'opacity=".65"'), 38)}`,
);

/**
 * Each picture is a square that the fruit fills to its edges: a radius of 40 would give 80 by 80
 * with the middle at (40, 40). The casts are needed because `Object.entries` and
 * `Object.fromEntries` lose the exact key type.
 */
const fruits = Object.fromEntries(
  Object.entries(BODIES).map(([name, body]) => {
    const { radius } = FRUITS[name as Fruit];
    return [name, svg(radius * 2, radius * 2, put(radius, radius, body(radius)))];
  }),
) as Record<Fruit, Art>;

// ---- the bottle

const WIDE = BODY * 2 + 60;
/**
 * Leaves 20 units below the bottle's foot and 20 above its mouth. The rim in `before` rises 8
 * units over the mouth, plus half its stroke of 6, so 9 units remain free.
 */
const TALL = MOUTH + 40;
/**
 * Puts the origin at the middle of the bottle's foot, with negative y going up. Both halves of the
 * bottle go through here and get the same size and origin, so they match when laid over each
 * other.
 */
const glass = (body: string, look = {}) => svg(WIDE, TALL, put(WIDE / 2, TALL - 20, body), look);

/**
 * The back of the bottle, filled solidly, with the floor and the opening seen through the glass.
 */
const behind = glass(
  `${shadowed(path(OUTLINE, '#D9F4EE'), 'rest')}${path(OUTLINE, down('#F4FFFB', '#BFE9E2'))}${oval(0, -14, BODY - 14, 14, '#8CCFC6', 'opacity=".4"')}${oval(0, -MOUTH, NECK + 8, 10, '#9BD6CE', 'opacity=".7"')}`,
);

/**
 * The front is filled at an opacity of only .1, so whatever is drawn between it and `behind` shows
 * through. The outline is drawn twice, and the thin white line must come second to lie on the wide
 * one.
 */
const before = glass(
  [
    `<path d="${OUTLINE}" fill="#E9FFFA" fill-opacity=".1" stroke="#7CC7BD" stroke-width="7" stroke-linejoin="round"/>`,
    `<path d="${OUTLINE}" fill="none" stroke="#fff" stroke-width="2.500" opacity=".8"/>`,
    line(`M${-BODY + 12} -200V-80`, 15, '#fff', 'opacity=".6"'),
    line(`M${-BODY + 12} -42v6`, 15, '#fff', 'opacity=".6"'),
    line(`M${BODY - 10} -190V-116`, 8, '#fff', 'opacity=".45"'),
    rect(
      -NECK - 22,
      -MOUTH - 8,
      NECK * 2 + 44,
      24,
      12,
      '#E9FFFA',
      'fill-opacity=".55" stroke="#7CC7BD" stroke-width="6"',
    ),
    gleam(-NECK - 10, -MOUTH - 2, NECK * 1.3, 6, 0.9),
    line(`M${-NECK - 14} ${-THROAT - 14}Q0 ${-THROAT + 4} ${NECK + 14} ${-THROAT - 14}`, 7, '#D98A52'),
  ].join(''),
);

/**
 * A label that asks to shake the bottle. Its knot is at the upper left, so that it hangs beside the neck and hides no
 * fruit.
 */
const tag = svg(
  92,
  104,
  [
    line('M3 3L24 28', 5, '#D98A52'),
    rect(4, 24, 84, 78, 18, '#E0A25E'),
    rect(4, 22, 84, 76, 18, soft('#FFE9BE')),
    words('摇我', 46, 72, 34, '#D0592A'),
    line('M13 46Q6 60 13 76M79 46Q86 60 79 76', 4, '#F0A04B'),
  ].join(''),
  lift,
);

/**
 * The stopper narrows from 134 units to about 110, and the cap, drawn after it, hides its upper
 * edge.
 */
const cork = svg(
  150,
  84,
  `${path('M8 8h134l-12 70c-1 4-4 6-8 6H28c-4 0-7-2-8-6z', soft('#D9A066'))}${rect(4, 0, 142, 20, 9, soft('#E8B57E'))}${[
    [40, 40],
    [80, 56],
    [104, 34],
    [60, 66],
  ]
    .map(([x, y]) => oval(x!, y!, 6, 3, '#A9703F', 'opacity=".5"'))
    .join('')}`,
  lift,
);

// ---- the orchard

const FOOT = -284;

/**
 * `x` is the middle of the plank but `y` is its upper edge, since the rectangle grows downwards
 * from there.
 */
const plank = (x: number, y: number, width: number, height: number, colour: string) =>
  at(x, y, rect(-width / 2, 0, width, height, 10, down(lighter(colour, 0.12), darker(colour, 0.14))));

/**
 * The boards are 294 wide and 300 apart, so the dark rectangle at the back shows through as gaps
 * of 6 units. It therefore has to come first.
 */
const table = [
  at(0, FOOT - 40, rect(-900, 0, 1800, 300, 0, '#8A4F2C')),
  plank(0, FOOT + 20, 1800, 64, '#E0A068'),
  at(0, FOOT + 20, rect(-900, 2, 1800, 7, 3, '#fff', 'opacity=".35"')),
  at(0, FOOT - 44, rect(-900, 0, 1800, 12, 0, '#6B3F2A', 'opacity=".22"')),
  ...[-750, -450, -150, 150, 450, 750].map((x) => plank(x, FOOT - 46, 294, 240, '#C67F4C')),
].join('');

/**
 * The darker copy lies 10 units lower and shows as the crate's thickness. The pale front is inset
 * by 9 units on each side of the coloured box.
 */
const crate = (colour: string) =>
  svg(
    196,
    128,
    `${rect(0, 10, 196, 118, 26, darker(colour, 0.3))}${rect(0, 0, 196, 118, 26, down(lighter(colour, 0.35), colour))}${rect(9, 9, 178, 100, 19, '#FFF8EA')}${gleam(26, 5, 144, 5, 0.6)}`,
    lift,
  );

/**
 * The keys are the names of the pictures. `fruits` adds one for each fruit under its plain name,
 * and the crates use that name followed by /筐. In the room the table covers the feet of the
 * scenery, and the basket and the loose fruit come after it because they stand on it.
 */
export default art({
  room: outside(
    { sky: 'evening', ground: '#A9C765', horizon: -70 },
    treeAt(-690, -80, 1.15, '#8DBB58', '#FFA53A'),
    treeAt(700, -60, 1.25, '#93B956', '#F4604F'),
    treeAt(-300, -72, 0.62, '#9CC565'),
    fenceAt(-150, '#FFF1DC', 120),
    bushAt(-420, -210, 0.9, '#86B356'),
    bushAt(300, -205, 0.8, '#8DBB58'),
    buntingAt(0, 290, 1700),
    table,
    basketAt(640, FOOT + 18, 190, 110),
    thing('tangerine', 600, FOOT + 150, 76, 10),
    thing('tangerine', 676, FOOT + 146, 76, -14),
    thing('grapes', -650, FOOT + 40, 92, -20),
  ),
  ...fruits,
  light: svg(100, 100, LIT),
  behind,
  before,
  cork,
  tag,
  '蓝莓/筐': crate('#8FA2F0'),
  '猕猴桃/筐': crate('#A6D651'),
  '山竹/筐': crate('#C98ABB'),
  '橙子/筐': crate('#FFB94F'),
  banner: svg(560, 74, title('把所有水果装进瓶子', 280, 54, 48, '#F0602F'), { ...lift, density: 1.15 }),
});
