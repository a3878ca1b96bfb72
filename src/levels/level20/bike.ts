// Measures of the motorbike and the garage, from the middle of the screen.
//
// In `BIKE` and the constants above it, y points down, as in drawings. Most parts are drawn in these coordinates, so
// that they fit together. In the constants below `BIKE`, y points up, as in scenes.

type Box = readonly [left: number, top: number, right: number, bottom: number];

export const WHEEL = 84;
/** y of the ground below the bike. */
export const GROUND = 118;
export const AXLES = { rear: -180, front: 188, y: GROUND - WHEEL };

const wheel = (x: number): Box => [x - WHEEL, AXLES.y - WHEEL, x + WHEEL, GROUND];

export const BIKE = {
  后轮: wheel(AXLES.rear),
  前轮: wheel(AXLES.front),
  车架: [-294, -122, 222, 76],
  发动机: [-82, -56, 96, 96],
  排气管: [-268, 54, -44, 108],
  车座: [-172, -98, -14, -42],
  油箱: [-24, -128, 120, -42],
  车把: [24, -184, 124, -98],
  仪表: [96, -206, 192, -126],
  车灯: [132, -126, 218, -50],
  后视镜: [28, -258, 92, -152],
  挡泥板: [88, -72, 284, 20],
  边箱: [-254, -36, -134, 54],
  睡袋: [-288, -128, -166, -54],
  绑带1: [-245, -142, -209, -42],
  绑带2: [-212, -42, -176, 58],
  /** The key in the ignition lock. Its blade is behind the instruments. */
  钥匙: [172, -186, 260, -142],
} as const satisfies Record<string, Box>;

export type Part = keyof typeof BIKE;

/** Returns the middle of a part in the scene, where y points upwards. */
export function middleOf(part: Part): { x: number; y: number } {
  const [left, top, right, bottom] = BIKE[part];
  return { x: (left + right) / 2, y: -(top + bottom) / 2 };
}

/** Positions of the cap of the tank, relative to the middle of the tank: shut, and folded back onto the rim. */
export const CAP = { shut: { x: -2, y: 45 }, open: { x: -31, y: 50 } };

/** The gate of the garage. */
export const GATE = { x: 0, y: 50, width: 640, height: 360 };
/** The neon sign with the name of the garage. */
export const SIGN = { x: -474, y: 200 };

/** Position and scale of the rider on the bike. */
export const SEAT = { x: -88, y: 62, size: 0.48 };
