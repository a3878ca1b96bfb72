// Positions in the picture of the cat. `depth` is the zIndex of a piece of paper.

export const PAGE = { x: 0, y: -20, width: 740, height: 700 };

interface Piece {
  x: number;
  y: number;
  width: number;
  height: number;
  depth: number;
}

const piece = (x: number, y: number, width: number, height: number, depth: number): Piece => ({
  x,
  y,
  width,
  height,
  depth,
});

/** Pieces of paper, from the bottom layer to the top one. */
export const PIECES = {
  尾巴: piece(-234, -168, 190, 270, -9),
  身体: piece(-50, -150, 296, 306, -8),
  左耳: piece(-152, 178, 130, 156, -7),
  右耳: piece(52, 178, 130, 156, -7),
  左爪: piece(-104, -202, 92, 206, -6),
  围巾: piece(-50, -50, 216, 104, -5),
  头: piece(-50, 74, 330, 242, -4),
  口鼻: piece(-50, 20, 154, 106, -3),
  毛线球: piece(222, -232, 146, 146, -2),
  右爪: piece(98, -128, 222, 124, -1),
} as const;

/** Ink strokes, positioned by their middles. */
export const STROKES = {
  额纹: { x: -50, y: 154 },
  左眼: { x: -118, y: 84 },
  右眼: { x: 18, y: 84 },
  嘴: { x: -50, y: 2 },
  左胡须: { x: -222, y: 32 },
  右胡须: { x: 122, y: 32 },
  毛线: { x: 304, y: -282 },
} as const;

/** The joint around which the cat's paw turns after the win. */
export const SHOULDER = { x: 12, y: -104 };
/** The joint around which the cat's tail turns after the win. */
export const TAIL_END = { x: -160, y: -276 };

export const INKSTONE = { x: 520, y: -226 };

/** The tip of the brush, relative to its middle. */
export const TIP = { x: -58, y: -90 };
