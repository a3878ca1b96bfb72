// Where everything sits on the washing machine, from its middle, and what stands around it. All is seen from above.

export const MACHINE = { x: -78, y: -16, width: 640, height: 500 };

/** Washes, and spins. */
export const TUBS = { 左: { x: -140, y: -44, r: 146 }, 右: { x: 176, y: -44, r: 112 } };

const at = ({ x, y }: { x: number; y: number }, width: number, height = width) => ({ x, y, width, height });

export const PARTS = {
  左转大: at(TUBS.左, 216),
  左转固定: at(TUBS.左, 100),
  右转大: at(TUBS.右, 176),
  右转固定: at(TUBS.右, 92),
  固定面板: at(TUBS.右, 252),
  脱水盖: at(TUBS.右, 156),
  左盖: { x: -142, y: -44, width: 316, height: 344 },
  右盖: { x: 170, y: -44, width: 284, height: 344 },
};
export const SCREW = { width: 48, height: 48 };
/** In two corners of the plate; nobody has time for four. */
export const HOLES = [-100, 100].map((at) => ({ x: at, y: at }));
export const SCREWS = HOLES.map(({ x, y }) => ({ x: TUBS.右.x + x, y: TUBS.右.y + y }));

/** Its eyes and its mouth. */
export const FACE = { 开机按钮: { x: -120, y: 188 }, 排水按钮: { x: 120, y: 188 }, 嘴: { x: 0, y: 180 } };

/** The pipe, the tap on it, and the basket with somebody in it. */
export const TAP = { x: -548, y: 84 };
export const BASKET = { x: -527, y: -212 };
