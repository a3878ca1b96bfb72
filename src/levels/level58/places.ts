// Where things are on the desk, from the middle of the screen, y upwards. What belongs to the compact counts from its middle.

export const ROLE = { x: -84, y: -14 };

/** Shut it is a cat's head, open a mirror over two wells. */
export const CASE = { width: 560, height: 380 };
export const LID_Y = 134;
export const BASE = { y: -136, width: 540, height: 290 };
export const GLASS = { y: 118, width: 430, height: 216 };
export const WELLS = [
  { x: -122, y: -140 },
  { x: 122, y: -140 },
];
export const WELL = 200;

/** The pans by themselves, larger. */
export const PANS = [
  { x: -150, y: 0 },
  { x: 150, y: 0 },
];
export const PAN = 272;

export const DISHES = [
  { x: -540, y: 92 },
  { x: -540, y: -128 },
];
export const DISH = 184;

export const TRAY = { x: 460, y: -50 };

/** Somebody has walked round the mat, with powder on the paws: from the compact to the upper edge. */
export const PRINTS = [
  { x: 226, y: -322, angle: 82 },
  { x: 130, y: -350, angle: 100 },
  { x: 30, y: -322, angle: 82 },
  { x: -70, y: -350, angle: 100 },
  { x: -170, y: -322, angle: 82 },
  { x: -270, y: -350, angle: 96 },
  { x: -366, y: -318, angle: 60 },
  { x: -428, y: -254, angle: 24 },
  { x: -416, y: -16, angle: 6 },
  { x: -440, y: 222, angle: -6 },
  { x: -396, y: 304, angle: -20 },
];

/** Where a round cake of powder has broken: degrees from the right, counter-clockwise, around a spot beside its middle. */
export const CRACKS = [14, 84, 160, 226, 300];
export const CAKE = 96;
/** From the middle of the cake to that of each shard. */
export const SHARDS = CRACKS.map((from, i) => {
  const to = CRACKS[i + 1] ?? CRACKS[0]! + 360;
  const angle = (((from + to) / 2) * Math.PI) / 180;
  return { x: Math.round(Math.cos(angle) * 54), y: Math.round(Math.sin(angle) * 54) };
});
