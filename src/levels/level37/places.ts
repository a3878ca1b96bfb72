// Positions in and around the computer. Those of the parts and screws are relative to the middle of the case.

export const CASE = { x: -110, y: -58, width: 600, height: 424 };
export const LID = { width: 572, height: 396 };

/**
 * The parts of the computer. `near` is the scale of a part while the player cleans it on the washing line. `bare` is
 * the height of the empty space at the top of the scaled picture.
 */
export const PARTS = {
  主板: { x: -108, y: 42, width: 284, height: 276, near: 1.12 },
  CPU: { x: -176, y: 96, width: 76, height: 76, near: 3 },
  散热器: { x: -176, y: 96, width: 100, height: 130, near: 2.1 },
  内存: { x: -84, y: 96, width: 46, height: 152, near: 1.9 },
  显卡: { x: -92, y: -46, width: 250, height: 84, near: 1.6 },
  水冷: { x: 98, y: 52, width: 86, height: 260, near: 1.1 },
  电源: { x: -166, y: -146, width: 200, height: 86, near: 1.9 },
  装饰: { x: 12, y: -140, width: 92, height: 96, near: 2.7, bare: 26 },
} as const;

export const FAN = { width: 122, height: 122, near: 2.2 };
export const FANS = [
  { x: 210, y: 114 },
  { x: 210, y: -22 },
];

/** The screws on the rim of the lid. */
export const SCREWS = [-1, 1].flatMap((up) => [
  ...[-262, -88, 88, 262].map((x) => ({ x, y: up * 176 })),
  { x: up * 262, y: 0 },
]);

/**
 * The washing line on which the parts hang: the current part in the middle, the next one on the right, and the clean
 * one on the left.
 */
export const LINE = {
  y: 214,
  /** The distance from the washing line down to the middle of a part. */
  drop: 204,
  here: { x: -96, scale: 1 },
  next: { x: 274, scale: 0.46 },
  done: { x: -476, scale: 0.46 },
};

/** Where the cable leaves the case, where the plug lies at first, and the socket on the wall. */
export const CABLE = { start: { x: 186, y: -218 }, rest: { x: 330, y: -276 }, socket: { x: 560, y: 20 } };
