// Where everything is in the wash, from the middle of the screen; what is on the car, from the car's own middle.

/** It stands on the asphalt with its lower edge. */
export const CAR = { x: -76, y: -16, width: 700, height: 420 };
export const GROUND = CAR.y - CAR.height / 2;
export const WHEEL = 66;
export const AXLES = { front: -204, rear: 208, y: -(CAR.height / 2 - WHEEL) };
/** Whoever drives, behind the front window. */
export const DRIVER = { x: -32, y: 12, scale: 0.42 };

/** Whoever comes next looks out of the roof. */
export const HATCH = { x: 36, y: 250 };

/** The open side, as large as the eye comes near. */
export const CABIN = { x: -88, y: -8, width: 880, height: 560 };
/** What lies outside of this has been thrown out. */
export const INSIDE = { width: 800, height: 470 };
/** What is let go in there falls down to the floor, so far from the middle at most. */
export const DOWN = { x: 320, y: -172 };
export const SEAT = { width: 230, height: 300 };
export const SEATS = { 前座: { x: -130, y: -62 }, 后座: { x: 206, y: -62 } };
/** Whoever waits for something looks in from the other side. */
export const SILL = { x: 84, y: 26 };
export const PURSE = { x: 84, y: -22 };

/** Arrows show where rubbish goes: below the open side there is room. */
export const OUT = { x: 38, y: -294 };

/** The belly of the car, while it hangs on the lift. */
export const BELLY = { x: -76, y: -26, width: 740, height: 400 };

export const PANEL = { x: -590, y: -16, width: 128, height: 424 };
export const RACK = { x: 506, y: -26, width: 300, height: 428 };
/** Where tools hang on it. */
export const HOOKS = [
  { x: 434, y: 74 },
  { x: 578, y: 74 },
  { x: 434, y: -122 },
  { x: 578, y: -122 },
];

/** The middle of the layers in which the stains and their foam are. */
export const SOILED = { y: -30, width: 760, height: 400 };
/** Stains from there, y downwards: where, half as wide and high as they are, and their shape and colour. */
export const STAINS = [
  [-150, 46, 76, 34, 1, '#7B4A2E'],
  [-70, -40, 40, 60, 3, '#8E57A8'],
  [188, 44, 84, 36, 5, '#7E9A4A'],
  [264, -52, 40, 62, 2, '#7B4A2E'],
  [-54, -104, 36, 22, 4, '#7E9A4A'],
  [280, -112, 34, 22, 6, '#8E57A8'],
  [-318, 6, 36, 60, 7, '#7B4A2E'],
  [6, 62, 30, 22, 8, '#8E57A8'],
] as const;
/** Somebody has walked through them. */
export const PAWS = [
  [-10, 86],
  [24, 66],
  [330, 46],
] as const;

/** Rubbish on the seats, and what has slipped under them. */
export const LITTER = {
  垃圾披萨: [-190, -52, 14],
  垃圾杯子: [-60, 40, -8],
  垃圾袜子: [250, -66, 20],
  垃圾报纸: [46, -168, -12],
  垃圾薯条: [150, -62, 0],
} as const;
export const LOST = {
  垃圾糖: [-170, -174, 12],
  垃圾骨头: [-84, -174, -20],
  垃圾球: [260, -174, 0],
} as const;
export const STASH = [172, -170, 0] as const;
