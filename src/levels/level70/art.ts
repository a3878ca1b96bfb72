// A school morning: a lunch box on a checked cloth, and food in small trays that just fit into it.

import { catArm } from '../../art/catArm.ts';
import { type Art, art, icon, iconBody, svg } from '../../art/define.ts';
import {
  at,
  down,
  fromAbove,
  gleam,
  heart,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { BOWL, CELL, CRACKED, CRUMBS, GRID, SHAPES, sizeOf } from './places.ts';

const lift = { shadow: 'lift' } as const;
const CHOCOLATE = '#8A5232';

type Cells = readonly (readonly [column: number, row: number])[];

/** Draws a silicone tray that covers `cells` of the lunch box. */
function mould(cells: Cells, colour: string) {
  const has = (column: number, row: number) => cells.some(([x, y]) => x === column && y === row);
  const layer = (inset: number, fill: string) =>
    cells
      .map(([column, row]) => {
        const [x, y] = [column * CELL, row * CELL];
        const wide = has(column + 1, row) ? CELL * 2 : CELL;
        const high = has(column, row + 1) ? CELL * 2 : CELL;
        return (
          rect(x + inset, y + inset, wide - 2 * inset, CELL - 2 * inset, 20, fill) +
          rect(x + inset, y + inset, CELL - 2 * inset, high - 2 * inset, 20, fill) +
          (has(column + 1, row) && has(column, row + 1) && has(column + 1, row + 1)
            ? rect(x + CELL - 26, y + CELL - 26, 52, 52, 0, fill)
            : '')
        );
      })
      .join('');
  return layer(3, colour) + layer(9, lighter(colour, 0.45)) + layer(14, lighter(colour, 0.2));
}

const packed = (cells: Cells, colour: string, food: string): Art => {
  const { width, height } = sizeOf(cells);
  return svg(width, height, mould(cells, colour) + food, lift);
};

/** An egg boiled in tea, with a sleeping face. */
const teaEgg = (turn: number) =>
  put(
    40,
    40,
    path('M0-29C17-29 24-6 24 6 24 21 13 29 0 29S-24 21-24 6C-24-6-17-29 0-29z', round('#B9794A')) +
      // The egg is marbled, but its shell is smooth, so that the player does not try to crack it.
      line('M-21-3c9-9 15 3 23-6s12-2 17-3M-20 15c9-6 14 4 21-1s13 1 19-3', 3, '#E9BE8E', 'opacity=".5"') +
      line('M-12 3q4 4 8 0M5 3q4 4 8 0', 3.5, '#4A2A18') +
      oval(-10, -17, 5, 4, '#fff', 'opacity=".6"'),
    turn,
  );

/** Arranges the pieces of a broken cookie. `piece` draws each of them. */
const pieces = (piece: (outline: string) => string) =>
  [
    [24, 28, 15],
    [54, 20, 12],
    [70, 44, 14],
    [42, 48, 17],
    [22, 62, 12],
    [58, 70, 13],
  ]
    .map(([x, y, r], i) =>
      put(
        x!,
        y!,
        piece(`M${-r!} 2L${-r! / 2} ${-r!} ${r! / 2} ${-r! * 0.8} ${r!} 0 ${r! / 3} ${r!} ${-r! / 2} ${r! * 0.8}z`),
        i * 50,
      ),
    )
    .join('');

const { width: DW, height: DH } = sizeOf(SHAPES.toastDish.cells);
const dish = packed(
  SHAPES.toastDish.cells,
  '#FF9C8A',
  oval(DW / 2 + BOWL.x, DH / 2, BOWL.width / 2, BOWL.width / 2 - 4, '#FFFFFF') +
    oval(DW / 2 + BOWL.x, DH / 2 + 3, BOWL.width / 2 - 9, BOWL.width / 2 - 14, down('#D9E3EA', '#F4F8FA')) +
    put(DW / 2 + BOWL.x, DH / 2 + 4, paw('#C3D2DC'), 0, 1) +
    put(
      DW / 2 + CRUMBS.x,
      DH / 2,
      `<g opacity=".26">${put(
        -46,
        -46,
        pieces((outline) => path(outline, '#8C3B33')),
      )}</g>`,
      0,
      0.84,
    ),
);

// ---- a bar of chocolate

const PW = 2 * CELL;
const squares = (x: number, y: number, columns: number, rows: number, size: number) =>
  Array.from({ length: columns * rows }, (_, i) => {
    const [left, top] = [x + (i % columns) * size, y + Math.floor(i / columns) * size];
    return (
      rect(left + 2, top + 2, size - 4, size - 4, 6, soft(lighter(CHOCOLATE, 0.1))) +
      gleam(left + 8, top + 6, size - 18, 4, 0.4)
    );
  }).join('');
/** The bar is half unwrapped, so that players recognise the chocolate. */
const bar = svg(
  PW,
  3 * CELL,
  rect(8, 6, PW - 16, 3 * CELL - 12, 12, soft(CHOCOLATE)) +
    squares(11, 9, 3, 3, 46) +
    path('M3 132l14-13 15 12 16-14 16 14 16-14 16 14 16-14 16 14 15-12 14 13V170H3z', down('#FFFFFF', '#C9CFDA')) +
    rect(3, 146, PW - 6, 3 * CELL - 150, 10, down('#F4604F', '#D8453B')) +
    rect(3, 154, PW - 6, 5, 0, '#FFD65C') +
    words('巧克力', PW / 2, 184, 34, '#FFF8E8') +
    put(PW / 2, 216, heart('#FFD65C'), 0, 0.5),
  lift,
);
const { width: CW, height: CH } = sizeOf(CRACKED);
const folded = svg(
  CW,
  CH,
  mould(CRACKED, '#FFC44D') +
    put(4, 10, squares(16, 12, 3, 2, 40)) +
    put(150, 150, squares(0, 0, 2, 1, 38), 172) +
    put(34, 96, squares(0, 0, 1, 1, 42), -14) +
    [
      [92, 106],
      [24, 140],
      [140, 60],
    ]
      .map(([x, y]) => rect(x!, y!, 12, 9, 3, CHOCOLATE))
      .join(''),
  lift,
);
const shards = svg(
  220,
  260,
  [
    [60, 60, 20],
    [150, 40, -30],
    [40, 150, -12],
    [120, 130, 8],
    [180, 170, 40],
    [90, 210, -24],
  ]
    .map(([x, y, turn]) => put(x!, y!, rect(-32, -26, 64, 52, 7, soft(CHOCOLATE)) + gleam(-22, -20, 40, 5, 0.5), turn))
    .join('') + Array.from({ length: 10 }, (_, i) => put(110, 130, line('M0-96V-124', 7, '#FFB03B'), i * 36)).join(''),
);

// ---- the cookie, the ham and the yogurt

const cookieBody = (chips: [number, number][]) =>
  oval(46, 48, 42, 41, '#B9773C') +
  oval(46, 45, 42, 41, round('#E3A35E')) +
  chips.map(([x, y]) => oval(x, y, 6, 5, '#6B3F26')).join('') +
  oval(30, 25, 10, 5, '#fff', 'opacity=".5"');
const cookie = svg(
  92,
  92,
  cookieBody([
    [28, 38],
    [54, 26],
    [64, 54],
    [38, 62],
    [48, 44],
  ]),
  lift,
);
const crumbs = svg(
  92,
  92,
  pieces((outline) => path(outline, soft('#E3A35E')) + oval(0, 0, 4, 3.5, '#6B3F26')),
  lift,
);

const ham = svg(
  246,
  120,
  line('M150 60H224', 24, '#FFF3E2') +
    oval(226, 48, 15, 14, '#FFF3E2') +
    oval(226, 72, 15, 14, '#FFF3E2') +
    path('M8 60C8 20 52 4 96 10 140 16 172 40 172 60S140 104 96 110C52 116 8 100 8 60z', soft('#E8705F')) +
    path('M8 60C8 26 34 10 58 10 40 30 40 90 58 110 34 110 8 94 8 60z', '#F9C4B0') +
    oval(34, 60, 13, 22, '#FFF3E2') +
    line('M78 30l24 60M108 26l22 64M138 36l12 44', 5, '#B94A3C', 'opacity=".5"') +
    gleam(70, 18, 60, 8, 0.5),
  lift,
);

const yogurt = svg(
  86,
  126,
  path('M10 22H76L70 114C69 122 64 126 56 126H30C22 126 17 122 16 114z', soft('#FFFFFF')) +
    path('M13 50H73L70 92H16z', soft('#7FB6E8')) +
    words('酸奶', 43, 80, 28, '#fff') +
    rect(4, 10, 78, 18, 8, soft('#FF8FB0')) +
    oval(43, 10, 30, 6, '#FFD3E0') +
    line('M22 34v10', 5, '#fff'),
  lift,
);

// ---- the box

const [GW, GH] = [GRID.columns * CELL, GRID.rows * CELL];
/** The cat's face on the bottom of the box. It is visible until food covers it. */
const print = put(
  GW / 2 - CELL / 2 + 38,
  GH / 2 + 44,
  path(
    'M-150-20C-158-96-152-140-132-146-108-142-84-118-66-104-30-114 30-114 66-104 84-118 108-142 132-146 152-140 158-96 150-20 150 70 80 112 0 112S-150 70-150-20z',
    '#6CC7A8',
  ) +
    oval(-66, 0, 17, 21, '#2F8F74') +
    oval(66, 0, 17, 21, '#2F8F74') +
    oval(-72, -8, 6, 7, '#fff') +
    oval(60, -8, 6, 7, '#fff') +
    line('M-20 44q10 16 20 0q10 16 20 0', 8, '#2F8F74') +
    path('M-10 32h20l-10 10z', '#FF9C8A') +
    line('M-112 30l-66-8M-112 48l-64 12M112 30l66-8M112 48l64 12', 6, '#2F8F74', 'opacity=".7"') +
    oval(-104, 36, 20, 12, '#FF9C8A', 'opacity=".7"') +
    oval(104, 36, 20, 12, '#FF9C8A', 'opacity=".7"'),
);
/** The shape of the spoon, pressed into the bottom of the box. It shows where the spoon goes. */
const spoonPlace = put(
  38 + 6.5 * CELL,
  38,
  rect(-30, 10, 60, GH - 20, 26, '#A9DEC9') +
    oval(0, 74, 24, 40, '#52AE90') +
    rect(-8, 106, 16, GH - 136, 8, '#52AE90'),
);
const lunchBox = svg(
  GW + 76,
  GH + 76,
  rect(0, 0, GW + 76, GH + 76, 58, soft('#58BE9C')) +
    rect(10, 8, GW + 56, GH + 56, 50, 'none', 'stroke="#BFF2E0" stroke-width="5" opacity=".8"') +
    rect(24, 24, GW + 28, GH + 28, 34, down('#2F8F74', '#4CAF90')) +
    rect(32, 32, GW + 12, GH + 12, 26, '#D3F1E4') +
    print +
    spoonPlace,
  { shadow: 'rest' },
);

/** The lid lies beside the box. */
const lid = at(
  640,
  -40,
  shadowed(rect(-120, -210, 240, 420, 58, soft('#FFC44D')) + put(0, 0, paw('#FFF3E2'), 0, 3.4), 'rest'),
  14,
);

export default art({
  room: fromAbove('cloth', { light: 'morning', colour: '#7FB6E8' }, lid),
  饭盒: lunchBox,
  格: svg(
    CELL,
    CELL,
    rect(2, 2, CELL - 4, CELL - 4, 14, '#FFFFFF', 'opacity=".42"') +
      rect(2, 2, CELL - 4, CELL - 4, 14, 'none', 'stroke="#FFFFFF" stroke-width="4" opacity=".9"'),
  ),
  ...lit('morning', {
    toastDish: dish,
    spoon: packed(
      SHAPES.spoon.cells,
      '#9B8AE0',
      put(
        40,
        0,
        rect(-8, 110, 16, 186, 8, down('#F6FAFC', '#B6C3CF')) +
          oval(0, 74, 26, 42, down('#F6FAFC', '#B6C3CF')) +
          oval(0, 76, 18, 32, down('#C3CED8', '#EEF3F6')) +
          put(0, 272, heart('#FF9C8A'), 0, 0.4),
      ),
    ),
    三明治: packed(SHAPES.三明治.cells, '#6DB85C', iconBody('sandwich', 62, 96, 116)),
    香蕉: packed(SHAPES.香蕉.cells, '#7FB6E8', iconBody('banana', 96, 64, 118)),
    饭团: packed(SHAPES.饭团.cells, '#F47FA0', iconBody('rice-ball', 80, 80, 118)),
    番茄: packed(SHAPES.番茄.cells, '#6DB85C', iconBody('tomato', 40, 40, 54)),
    茶叶蛋1: packed(SHAPES.茶叶蛋1.cells, '#FFC44D', teaEgg(-8)),
    茶叶蛋2: packed(SHAPES.茶叶蛋2.cells, '#FFC44D', teaEgg(10)),
    手机: bar,
    手机碎: shards,
    手机折: folded,
    饼干: cookie,
    饼干碎: crumbs,
    火腿: ham,
    酸奶: yogurt,
  }),
  酸奶面: svg(
    BOWL.width,
    BOWL.width,
    oval(BOWL.width / 2, BOWL.width / 2 + 2, BOWL.width / 2 - 11, BOWL.width / 2 - 15, down('#FFD9E6', '#FFB9D0')) +
      line(`M40 66C40 44 92 44 92 66S54 90 54 70 78 60 78 68`, 7, '#FFF3F7') +
      oval(46, 44, 10, 5, '#FFF5F8'),
  ),
  鱼: icon('fish', 66, { shadow: 'lift' }),
  猫手: catArm(430),
});
