// Positions of the bicycle's parts, relative to its middle, and of other things, relative to the middle of the screen.

/** The radius of a wheel. */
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
/** The basket on its bracket at the front. The cat fits in. */
export const BASKET = { x: 236, y: 116, width: 146, height: 94 };

/** The bicycle while it hangs on the branch, until it is complete again. */
export const HUNG = { x: 0, y: 34 };
/** The bicycle on the lane, when both tyres are full. */
export const STANDS = { x: 0, y: -36 };
/** y of the branch. */
export const BRANCH = 246;

export const SWING = { x: -536, y: 28 };
/** The place of the pump. `reach` is its horizontal distance from the wheel that it fills. */
export const PUMP = { x: 512, y: -170, reach: 196 };
/** The handle at rest, relative to the middle of the pump. */
export const HANDLE = { x: 13, y: 104 };
