// Where things are in the car park, from the middle of the screen. Cars are drawn with their noses up.

export const CAR = { width: 88, height: 176 };
/** How large cars are on the ground, against their pictures. */
export const SIZE = 0.8;
/** The own one is larger than all others. */
export const OWN = SIZE * (4 / 3);
/** A bay across, as it is painted. */
export const BAY = { width: 178, height: 88 };
export const OWN_BAY = { width: 208, height: 108 };

type Lying = readonly [x: number, y: number, angle: number];

/** Noses to the right; the cat has its own way. */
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

/** How large each is drawn: there are small ones and vans. */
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

/** How they have been left: there is just one way through. Straight ahead of the own one nobody stands. */
export const STRAYS: Record<CarName, Lying> = {
  mycar: [-290, -212, -90],
  car1: [-318, -12, -70],
  car2: [-136, 48, -112],
  car3: [84, 118, -64],
  car4: [-254, 186, -98],
  car5: [-20, 226, -82],
  car6: [268, 214, -118],
  car7: [158, -318, -66],
  car8: [-60, -318, 78],
};

/** Cones on the road, and a stop of old tyres behind the own bay. */
export const CONES = [
  [-176, -66],
  [232, -96],
  [396, 190],
  [10, 62],
] as const;

export const STOP = { x: 650, y: BAYS.mycar[1], width: 18, height: 74 };

/** And another one straight ahead: whoever forgets to steer stops there, and gets on backwards. */
export const HALT = { x: 236, y: STRAYS.mycar[1], width: 34, height: 82 };

/** The row of tyres before the lawn. */
export const KERB = { y: 292, height: 30 };
