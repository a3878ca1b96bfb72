// Positions of the launch pad, of the rocket's parts on it, and of the parts before they are used.

/** The launch pad: the middle of its upper side. */
export const PAD = { x: 0, y: -205, width: 400 };
/** The bench with the bottles. */
export const BENCH = { x: -436, y: -100, width: 400 };
/** The board to which the paper is pinned. */
export const BOARD = { x: 438, y: 34, width: 404, height: 300 };
/**
 * The sheet of paper strips. `x` and `y` are the middle of the uppermost strip. `pitch` is the distance from one strip
 * to the next. `slide` is how far a strip slides up when it is cut off.
 */
export const SHEET = { x: 298, y: 10, pitch: 31, slide: 138 };

/** A bottle with its neck up. `cap` is the height of its cap above its middle. */
export const BOTTLE = { width: 92, height: 160, cap: 73 };
export const CAP = { width: 46, height: 27 };
/** y of the cap in the picture that marks a part's place, relative to the middle of the picture. */
export const DRAWN_CAP: Partial<Record<Part, number>> = { 雪碧瓶子: BOTTLE.cap, 链接螺丝: 33, 固定螺丝: 46 };
export const SHORT = { width: 44, height: 56 };
export const LONG = { width: 44, height: 82 };

export type Part = '雪碧瓶子' | '链接螺丝' | '固定螺丝' | '白纸' | '红纸' | '蓝瓶子' | '小白瓶子' | '胶带';

export interface Slot {
  part: Part;
  x: number;
  y: number;
  angle?: number;
  scale?: number;
  /** Whether the part is mirrored. */
  flip?: boolean;
  /** zIndex among the other parts. */
  depth: number;
  /** Whether the part belongs to the lower stage. */
  isLow?: boolean;
  /** Whether the bottle needs its cap. Only the upper bottle does: the lower ones are engines and must be open. */
  isCapped?: boolean;
  /** The places that have to be filled first. */
  after?: (keyof typeof ROCKET)[];
}

const low = { isLow: true };
const bottle = { part: '雪碧瓶子', angle: 180, depth: 0 } as const;
const tape = { part: '胶带', depth: 6 } as const;

/** The places of all parts of the rocket. */
export const ROCKET = {
  瓶左: { ...bottle, ...low, x: -92, y: -125 },
  瓶中: { ...bottle, ...low, x: 0, y: -125 },
  瓶右: { ...bottle, ...low, x: 92, y: -125 },
  链左: { part: '链接螺丝', ...low, x: -46, y: -172, depth: 2, after: ['瓶左', '瓶中'] },
  链右: { part: '链接螺丝', ...low, x: 46, y: -172, depth: 2, after: ['瓶中', '瓶右'] },
  固定: { part: '固定螺丝', ...low, x: 0, y: -48, angle: 90, depth: 4, after: ['瓶左', '瓶中', '瓶右'] },
  瓶上: { ...bottle, x: 0, y: 41, isCapped: true, after: ['固定'] },

  纸左: { part: '白纸', ...low, x: -92, y: -106, depth: 1, after: ['瓶左'] },
  纸中: { part: '白纸', ...low, x: 0, y: -106, depth: 1, after: ['瓶中'] },
  纸右: { part: '白纸', ...low, x: 92, y: -106, depth: 1, after: ['瓶右'] },
  纸上: { part: '白纸', x: 0, y: 58, depth: 1, after: ['瓶上'] },

  翼左: { part: '红纸', ...low, x: -164, y: -146, flip: true, depth: -1, after: ['瓶左'] },
  翼右: { part: '红纸', ...low, x: 164, y: -146, depth: -1, after: ['瓶右'] },
  翼左上: { part: '红纸', x: -66, y: 22, flip: true, scale: 0.74, depth: -1, after: ['瓶上'] },
  翼右上: { part: '红纸', x: 66, y: 22, scale: 0.74, depth: -1, after: ['瓶上'] },

  舱: { part: '蓝瓶子', x: 0, y: 154, depth: 2, after: ['瓶上'] },
  头: { part: '小白瓶子', x: 0, y: 224, depth: 3, after: ['舱'] },

  贴纸左: { ...tape, ...low, x: -92, y: -106, angle: 12, after: ['纸左'] },
  贴纸中: { ...tape, ...low, x: 0, y: -106, angle: -10, after: ['纸中'] },
  贴纸右: { ...tape, ...low, x: 92, y: -106, angle: 14, after: ['纸右'] },
  贴纸上: { ...tape, x: 0, y: 58, angle: -12, after: ['纸上'] },
  贴翼左: { ...tape, ...low, x: -138, y: -134, angle: 4, after: ['翼左'] },
  贴翼右: { ...tape, ...low, x: 138, y: -134, angle: -4, after: ['翼右'] },
  贴翼左上: { ...tape, x: -50, y: 14, angle: 8, after: ['翼左上'] },
  贴翼右上: { ...tape, x: 50, y: 14, angle: -8, after: ['翼右上'] },
  贴舱左: { ...tape, x: -38, y: 119, angle: 62, after: ['舱'] },
  贴舱右: { ...tape, x: 38, y: 119, angle: -62, after: ['舱'] },
  贴头左: { ...tape, x: -36, y: 196, angle: 66, after: ['头'] },
  贴头右: { ...tape, x: 36, y: 196, angle: -66, after: ['头'] },
} satisfies Record<string, Omit<Slot, 'after'> & { after?: string[] }>;

/** The window through which the cat looks out. */
export const PORTHOLE = { x: 0, y: 156 };

/** The height of the flight. The painted sky is a little higher. */
export const CLIMB = 9000;
