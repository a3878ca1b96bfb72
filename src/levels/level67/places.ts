// Where everything sits on the bicycle, from its middle, and what hangs in the tree around it.

export const WHEEL = 120;

export const PARTS = {
  前轮: { x: 190, y: -60, width: 244, height: 244 },
  后轮: { x: -190, y: -60, width: 244, height: 244 },
  齿轮2: { x: -190, y: -60, width: 92, height: 92 },
  齿轮1: { x: -20, y: -72, width: 112, height: 112 },
  链条: { x: -101, y: -68, width: 274, height: 124 },
  挡板: { x: -84, y: -56, width: 250, height: 96 },
  踏板: { x: 12, y: -100, width: 124, height: 104 },
};

export const FRAME = { width: 680, height: 380 };
/** In front, on its bracket; somebody fits in. */
export const BASKET = { x: 236, y: 116, width: 146, height: 94 };

/** It hangs on the branch as long as it has no wheels, and stands on the lane when it has. */
export const HUNG = { x: 0, y: 34 };
export const STANDS = { x: 0, y: -36 };
export const BRANCH = 246;

export const SWING = { x: -536, y: 28 };
/** Where the pump waits, and how far from a wheel's axle it works. */
export const PUMP = { x: 512, y: -170, reach: 196 };
/** Its handle at rest, from its middle. */
export const HANDLE = { x: 13, y: 104 };
