// The lunch box: its grid of cells, the shapes of the items, and where they lie at first.

export const CELL = 80;
export const GRID = { x: 10, y: 52, columns: 7, rows: 4 } as const;

/** The cells that an item covers, counted from the upper left one. */
type Cells = readonly (readonly [column: number, row: number])[];

const box = (columns: number, rows: number): Cells =>
  Array.from({ length: columns * rows }, (_, i) => [i % columns, Math.floor(i / columns)] as const);

interface Shape {
  cells: Cells;
  /** Where the item lies at first. */
  from: readonly [x: number, y: number, angle?: number];
  /** The upper left cell of the item in one possible solution. */
  packed: readonly [column: number, row: number];
}

export const SHAPES = {
  toastDish: { cells: box(3, 2), from: [-492, 94], packed: [0, 0] },
  chuiPhone: { cells: box(2, 3), from: [470, 56], packed: [4, 2] },
  spoon: { cells: box(1, 4), from: [-455, -222, -90], packed: [6, 0] },
  三明治: {
    cells: [
      [0, 0],
      [0, 1],
      [1, 1],
    ],
    from: [-208, -274],
    packed: [0, 2],
  },
  香蕉: {
    cells: [
      [0, 0],
      [1, 0],
      [1, 1],
    ],
    from: [-26, -274],
    packed: [1, 2],
  },
  饭团: { cells: box(2, 2), from: [156, -274], packed: [3, 0] },
  番茄: { cells: box(1, 1), from: [-616, -318], packed: [3, 2] },
  茶叶蛋1: { cells: box(1, 1), from: [-533, -318], packed: [5, 0] },
  茶叶蛋2: { cells: box(1, 1), from: [-374, -318], packed: [5, 1] },
} satisfies Record<string, Shape>;
export type Packed = keyof typeof SHAPES;

/** The cells of the chocolate (`chuiPhone`) after the ham has cracked it. It is folded then, and needs fewer cells. */
export const CRACKED = box(2, 2);

export const sizeOf = (cells: Cells) => ({
  width: (Math.max(...cells.map(([column]) => column)) + 1) * CELL,
  height: (Math.max(...cells.map(([, row]) => row)) + 1) * CELL,
});

/** Returns the middles of the cells, measured from the middle of the item. */
export const blocksOf = (cells: Cells) => {
  const { width, height } = sizeOf(cells);
  return cells.map(([column, row]) => ({
    x: (column + 0.5) * CELL - width / 2,
    y: height / 2 - (row + 0.5) * CELL,
  }));
};

export const cellAt = (column: number, row: number) => ({
  x: GRID.x + (column - (GRID.columns - 1) / 2) * CELL,
  y: GRID.y - (row - (GRID.rows - 1) / 2) * CELL,
});

/** Returns the position of the item's middle in the solution that `packed` describes. */
export const packedAt = (name: Packed) => {
  const { cells, packed } = SHAPES[name];
  const { width, height } = sizeOf(name === 'chuiPhone' ? CRACKED : cells);
  const { x, y } = cellAt(...packed);
  return { x: x + (width - CELL) / 2, y: y - (height - CELL) / 2 };
};

/** Where the ham lies at first. */
export const HAM = { x: 440, y: -268 } as const;
/** Where the yogurt stands at first. */
export const YOGURT = { x: -600, y: -84 } as const;
/** Where the cookie lies at first. */
export const COOKIE = { x: -470, y: -88 } as const;
/** The bowl for the yogurt, measured from the middle of the dish. */
export const BOWL = { x: -40, y: 0, width: 134, height: 134 } as const;
/** Where the crumbs belong, measured from the middle of the dish. */
export const CRUMBS = { x: 76, y: 0 } as const;

/** Position of the cat's paw until the level is won. */
export const PAW = { x: 290, y: 322 } as const;
