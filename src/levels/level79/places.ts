// Positions on the washing machine, relative to its middle, and positions on the balcony, relative to the middle of the
// screen.

export const MACHINE = { x: -78, y: -16, width: 640, height: 500 };

/** The left tub washes, and the right one spins. */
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
/** The holes for the screws, in two corners of the square plate, relative to the middle of the plate. */
export const HOLES = [-100, 100].map((at) => ({ x: at, y: at }));
export const SCREWS = HOLES.map(({ x, y }) => ({ x: TUBS.右.x + x, y: TUBS.右.y + y }));

/** The face of the machine: two buttons as eyes, and a mouth. */
export const FACE = { 开机按钮: { x: -120, y: 188 }, 排水按钮: { x: 120, y: 188 }, 嘴: { x: 0, y: 180 } };

/** The tap on the pipe. */
export const TAP = { x: -548, y: 84 };
export const BASKET = { x: -527, y: -212 };
