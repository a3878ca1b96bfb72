// Positions in the car wash, relative to the middle of the screen. Positions on the car are relative to the middle of
// the car.

/** The car. Its lower edge is on the ground. */
export const CAR = { x: -76, y: -16, width: 700, height: 420 };
export const GROUND = CAR.y - CAR.height / 2;
export const WHEEL = 66;
export const AXLES = { front: -204, rear: 208, y: -(CAR.height / 2 - WHEEL) };
/** The driver, behind the front window. */
export const DRIVER = { x: -32, y: 12, scale: 0.42 };

/** The next customer, who looks out of the roof of his own car. */
export const HATCH = { x: 36, y: 250 };

/** The inside of the car. It is shown larger than the outside. */
export const CABIN = { x: -88, y: -8, width: 880, height: 560 };
/** An area around the middle of the car. Rubbish that is dropped outside of this area counts as thrown out. */
export const INSIDE = { width: 800, height: 470 };
/** Rubbish that is dropped inside the car falls down to `y`, and lies at most `x` away from the middle. */
export const DOWN = { x: 320, y: -172 };
export const SEAT = { width: 230, height: 300 };
export const SEATS = { 前座: { x: -130, y: -62 }, 后座: { x: 206, y: -62 } };
/** The cat that looks through the window. */
export const SILL = { x: 84, y: 26 };
/** The cat's piggy bank. */
export const PURSE = { x: 84, y: -22 };

/** The arrows that show where the rubbish goes: through the open door. */
export const OUT = { x: 38, y: -294 };

/** The car from below, on the lift. */
export const BELLY = { x: -76, y: -26, width: 740, height: 400 };

export const PANEL = { x: -590, y: -16, width: 128, height: 424 };
export const RACK = { x: 506, y: -26, width: 300, height: 428 };
/** Positions of the tools on the rack. */
export const HOOKS = [
  { x: 434, y: 74 },
  { x: 578, y: 74 },
  { x: 434, y: -122 },
  { x: 578, y: -122 },
];

/** The area inside the car that has stains, and later foam on the stains. */
export const SOILED = { y: -30, width: 760, height: 400 };
/**
 * The stains: x, y, half the width, half the height, the seed of their shape, and their colour. Relative to the middle
 * of `SOILED`. y points down.
 */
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
/** Paw prints beside the stains. */
export const PAWS = [
  [-10, 86],
  [24, 66],
  [330, 46],
] as const;

/** The rubbish that is visible from the start: x, y and angle. */
export const LITTER = {
  垃圾披萨: [-190, -52, 14],
  垃圾杯子: [-60, 40, -8],
  垃圾袜子: [250, -66, 20],
  垃圾报纸: [46, -168, -12],
  垃圾薯条: [150, -62, 0],
} as const;
/** The rubbish below the seats: x, y and angle. */
export const LOST = {
  垃圾糖: [-170, -174, 12],
  垃圾骨头: [-84, -174, -20],
  垃圾球: [260, -174, 0],
} as const;
/** The cat's savings below a seat: x, y and angle. */
export const STASH = [172, -170, 0] as const;
