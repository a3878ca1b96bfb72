// Positions on the desk, relative to the middle of the screen. Positions of the compact's parts are relative to the
// middle of the compact.

export const ROLE = { x: -84, y: -14 };

/** The closed case. */
export const CASE = { width: 560, height: 380 };
export const LID_Y = 134;
export const BASE = { y: -136, width: 540, height: 290 };
export const GLASS = { y: 118, width: 430, height: 216 };
export const WELLS = [
  { x: -122, y: -140 },
  { x: 122, y: -140 },
] as const;
export const WELL = 200;

/** The positions of the pans while they are cleaned and filled. */
export const PANS = [
  { x: -150, y: 0 },
  { x: 150, y: 0 },
];
/** The diameter of the pans while they are cleaned and filled. In the case, they are smaller. */
export const PAN = 272;

export const DISHES = [
  { x: -468, y: -185 },
  { x: -468, y: 17 },
];
export const DISH = 184;

export const TRAY = { x: 362, y: -50 };

/** The powdery paw prints of the cat, along the lower and the left edge of the mat. */
export const PRINTS = [
  { x: 226, y: -322, angle: 82 },
  { x: 130, y: -350, angle: 100 },
  { x: 30, y: -322, angle: 82 },
  { x: -70, y: -350, angle: 100 },
  { x: -170, y: -322, angle: 82 },
  { x: -270, y: -350, angle: 96 },
  { x: -356, y: -322, angle: 70 },
  { x: -428, y: -294, angle: 40 },
  { x: -402, y: -84, angle: 6 },
  { x: -440, y: 222, angle: -6 },
  { x: -396, y: 304, angle: -20 },
];

/** The cracks in a round cake of powder: angles in degrees. 0 points to the right, 90 up. */
export const CRACKS = [14, 84, 160, 226, 300];
export const CAKE = 96;
/** The middle of each shard, relative to the middle of the cake. */
export const SHARDS = CRACKS.map((from, i) => {
  const to = CRACKS[i + 1] ?? CRACKS[0]! + 360;
  const angle = (((from + to) / 2) * Math.PI) / 180;
  return { x: Math.round(Math.cos(angle) * 54), y: Math.round(Math.sin(angle) * 54) };
});
