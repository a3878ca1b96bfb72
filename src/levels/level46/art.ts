// A hill in the early morning, on the day of the neighbourhood's rocket festival.

import { art, targets } from '../../art/define.ts';
import {
  at,
  buntingAt,
  bushAt,
  COLOURS,
  cloudAt,
  darker,
  down,
  gleam,
  glow,
  line,
  outside,
  oval,
  path,
  put,
  rect,
  shadowed,
  soft,
  title,
  treeAt,
} from '../../art/rooms.ts';
import { tape } from '../../art/tools.ts';
import * as parts from './parts.art.ts';
import { BENCH, BOARD, PAD } from './places.ts';
import { show } from './show.art.ts';

/**
 * Shared by the baskets, the bench and the board. The legs take darker shades of it, so that they
 * stand back from what they carry.
 */
const WOOD = COLOURS.wood;

/** A distant rocket with its trail. */
const trail = (x: number, y: number, way: number, colour: string) =>
  at(
    x,
    y,
    path(
      `M0 0C${10 * way}-50 ${-14 * way}-90 ${18 * way}-150q8-2 12 4C${2 * way}-90 ${26 * way}-50 16 0z`,
      '#FFFFFF',
      'opacity=".7"',
    ) +
      put(
        18 * way + 8,
        -170,
        path('M0-24C10-12 11 4 9 20H-9C-11 4-10-12 0-24zM-9 6l-9 16h9zM9 6l9 16H9z', soft(colour)),
        -8 * way,
      ),
  );

/**
 * The ropes come first, so that the balloon covers their upper ends and the basket their lower
 * ones. Inside the drawing y grows downwards: the balloon reaches from -70 to 62 and the basket
 * from 90 to 110. `size` scales all of it, so at 0.7 the 180 units become 126.
 */
const balloon = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    [
      line('M-26 52L-10 92M26 52L10 92', 3, '#A9744A'),
      path('M0 62C-50 40-62 10-58-16C-52-56-24-70 0-70S52-56 58-16C62 10 50 40 0 62z', soft(colour)),
      path('M0 62C-20 40-26 10-24-16C-22-50-10-68 0-70S22-50 24-16C26 10 20 40 0 62z', '#FFF6E6', 'opacity=".85"'),
      rect(-14, 90, 28, 20, 6, soft(WOOD)),
    ].join(''),
    0,
    size,
  );

/** Mist between the hills. */
const mist = [
  [-500, -34, 360],
  [90, -22, 420],
  [620, -40, 300],
]
  .map(([x, y, wide]) => at(x!, y!, oval(0, 0, wide!, 20, '#FFFFFF', 'opacity=".42"')))
  .join('');

/**
 * The origin is the middle of the upper side, so the slab reaches down from 0 to 32 and hides the
 * tops of the legs, which start at 20. The 13 slanted stripes fill the height of the yellow band,
 * 13 to 24. They start at -190 and are 30 apart, so the last one spans 170 to 190 and the row is
 * symmetric. Stripes, legs and gleam are set for a width of 400 and do not follow `PAD.width`.
 */
const pad = at(
  PAD.x,
  PAD.y,
  [
    oval(0, 56, 236, 26, '#2F5A3A', 'opacity=".22"'),
    ...[-150, 0, 150].map((x) => rect(x - 15, 20, 30, 40, 6, soft(darker(WOOD, 0.3)))),
    shadowed(rect(-PAD.width / 2, 0, PAD.width, 32, 12, soft('#E9EEF4'))),
    rect(-PAD.width / 2, 13, PAD.width, 11, 0, '#FFD04A'),
    ...Array.from({ length: 13 }, (_, i) => path(`M${-190 + i * 30} 24l8-11h12l-8 11z`, '#5C6C86')),
    gleam(-184, 4, 368, 4, 0.9),
  ].join(''),
);

/**
 * The hem of the cloth runs back from 186 to -186 in steps of 31. Each `t` step mirrors the curve
 * before it, so the hem waves down and up by turns. The top is drawn after the cloth and the legs,
 * because it has to cover their upper ends.
 */
const bench = at(
  BENCH.x,
  BENCH.y,
  [
    oval(0, 124, 214, 18, '#2F5A3A', 'opacity=".2"'),
    ...[-178, 178].map((x) => rect(x - 13, 20, 26, 104, 6, soft(darker(WOOD, 0.24)))),
    path(
      'M-186 14H186V74q-15.500 20-31 0t-31 0-31 0-31 0-31 0-31 0-31 0-31 0-31 0-31 0-31 0-31 0z',
      down('#FFF6E6', '#F6DFC2'),
    ),
    title('火箭节', 0, 68, 46),
    shadowed(rect(-BENCH.width / 2, -4, BENCH.width, 26, 11, soft(WOOD))),
    gleam(-190, -1, 380, 5, 0.45),
  ].join(''),
);

/** The plan of the rocket, drawn on the board. */
const plan = [
  line(
    'M-60 96V-30C-60-70-30-96 0-110C30-96 60-70 60-30V96zM-60 40L-100 96H-60M60 40L100 96H60M-60 20H60',
    5,
    '#DDAE78',
  ),
  line(
    'M-26-14a26 26 0 1 0 52 0a26 26 0 1 0-52 0M-22-28l-2-16 14 6M22-28l2-16-14 6M-10-14v2M10-14v2M-6 0q6 5 12 0',
    4,
    '#DDAE78',
  ),
  line(
    'M-150-60l16 10 22-30M110-70c18-16 40-14 50 2-10 14-32 16-50-2l-14-10v22zM-36 112l-8 16M0 112v20M36 112l8 16',
    5,
    '#DDAE78',
  ),
].join('');

/**
 * The origin is the middle of the board, which the plan shares. The lighter panel is inset by 13
 * on each side, which leaves 378 by 274 of the 404 by 300. The legs start at 100, behind the
 * board, and show only below its lower side at 150.
 */
const board = at(
  BOARD.x,
  BOARD.y,
  [
    oval(0, 216, 190, 16, '#2F5A3A', 'opacity=".2"'),
    ...[-150, 150].map((x) => rect(x - 12, 100, 24, 116, 6, soft(darker(WOOD, 0.24)))),
    shadowed(rect(-BOARD.width / 2, -BOARD.height / 2, BOARD.width, BOARD.height, 22, soft(WOOD))),
    rect(
      -BOARD.width / 2 + 13,
      -BOARD.height / 2 + 13,
      BOARD.width - 26,
      BOARD.height - 26,
      13,
      down('#F2CE9C', '#FBE3BE'),
    ),
    gleam(-180, -144, 360, 5, 0.45),
    plan,
  ].join(''),
);

/**
 * The scenery of the room is listed from back to front, with the bench, the board and the pad
 * last. The sun is a disc over a glow whose outer colour is fully transparent, so the glow has no
 * visible rim. `targets` gets the shapes as they look on the rocket, such as the fin and not the
 * red paper it is cut from.
 */
export default art({
  room: outside(
    { sky: 'evening', ground: '#A6D078', horizon: -56 },
    // The morning sun.
    at(390, 270, oval(0, 0, 170, 170, glow('#FFF3B8CC', '#FFE9A800')) + oval(0, 0, 58, 58, '#FFF1B0')),
    cloudAt(-470, 250, 0.9),
    cloudAt(-160, 262, 0.5),
    trail(-190, 30, 1, COLOURS.sky),
    trail(176, 4, -1, COLOURS.honey),
    balloon(-300, 226, 0.7, COLOURS.coral),
    balloon(262, 250, 0.46, COLOURS.lilac),
    mist,
    treeAt(-820, -60, 1.1),
    treeAt(800, -60, 1.2, undefined, COLOURS.rose),
    bushAt(-690, -100, 0.7),
    bushAt(700, -110, 0.8),
    buntingAt(-640, 330, 620),
    buntingAt(640, 330, 620),
    bench,
    board,
    pad,
  ),

  雪碧瓶子: parts.bottle,
  盖子: parts.cap,
  缺盖: parts.noCap,
  链接螺丝: parts.short,
  固定螺丝: parts.long,
  白纸: parts.strip,
  裁线: parts.dashes,
  红纸: parts.redPaper,
  翼: parts.fin,
  蓝瓶子: parts.blueBottle,
  舱: parts.cabin,
  小白瓶子: parts.whiteBottle,
  头: parts.nose,
  ...targets({ 雪碧瓶子: parts.bottle, 翼: parts.fin, 舱: parts.cabin, 头: parts.nose }),
  刃: parts.blade,
  胶带: tape(COLOURS.honey),
  胶条: parts.piece,
  记号: parts.mark,
  ...show,
});
