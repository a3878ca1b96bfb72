// Positions in the car park, relative to the middle of the screen. At angle 0, a car points to the top of the screen.

export const CAR = { width: 88, height: 176 };
/** Scale of the cars on the ground. */
export const SIZE = 0.8;
/** Scale of the player's car, which is larger than the others. */
export const OWN = SIZE * (4 / 3);
/** Size of a painted bay. It is wider than high, because parked cars point to the left or to the right. */
export const BAY = { width: 178, height: 88 };
export const OWN_BAY = { width: 208, height: 108 };

type Lying = readonly [x: number, y: number, angle: number];

/** Parked cars point to the right. Only `car8`, a cat in a cardboard box, points to the left. */
export const BAYS = {
  mycar: [540, 78, -90],
  car1: [552, 196, -90],
  car2: [552, -40, -90],
  car3: [-552, 196, -90],
  car4: [-552, 104, -90],
  car5: [-552, 12, -90],
  car6: [-552, -80, -90],
  car7: [-150, -316, -90],
  car8: [62, -316, 90],
} as const satisfies Record<string, Lying>;

export type CarName = keyof typeof BAYS;

/** The scale at which each car is drawn: some are small, and some are vans. */
export const DRAWN: Record<CarName, number> = {
  mycar: 1,
  car1: 0.9,
  car2: 0.86,
  car3: 1.04,
  car4: 1,
  car5: 0.96,
  car6: 0.88,
  car7: 0.8,
  car8: 0.94,
};

/**
 * Where the cars stand at first. The path from the player's car to its bay is free, and a quarter turn of the wheel is
 * enough to follow it.
 */
export const STRAYS: Record<CarName, Lying> = {
  mycar: [-300, 28, -90],
  car1: [-262, -142, -70],
  car2: [-52, -158, -112],
  car3: [158, 214, -72],
  car4: [-262, 206, -98],
  car5: [-52, 222, -82],
  car6: [136, -156, -108],
  car7: [158, -318, -66],
  car8: [-60, -318, 78],
};

/** The cones on the road. */
export const CONES = [
  [-160, -92],
  [232, -74],
  [408, 206],
  [52, 172],
] as const;

/** The stop of old tyres behind the bay of the player's car. */
export const STOP = { x: 650, y: BAYS.mycar[1], width: 18, height: 74 };

/** The row of tyres in front of the lawn. */
export const KERB = { y: 292, height: 30 };
