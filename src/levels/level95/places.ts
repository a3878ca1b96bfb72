// Positions in the attic and on the bag, for the pictures and the scene.

/** The middle of the bag, and the size of the pictures that show all of it. */
export const BAG = { x: 10, y: -18, width: 560, height: 440 };
/** Height of the bag's upper edge above the middle of the bag. The cat looks over this edge. */
export const RIM = 132;
/** The brass plate on the bag's flap, relative to the middle of the bag. */
export const PLATE = { x: 0, y: -14, width: 132, height: 116 };

/** The leather tool roll on the wall. It holds the tool that is due. */
export const ROLL = { x: 492, y: 62, width: 236, height: 330 };
/** The place of the pots with filler and paint, on the bench below the tool roll. */
export const POT = { x: 492, y: -176 };

/** The old and the new photo on the clothes line. The new one is taken after a win. */
export const PHOTOS = [
  { x: -552, y: 128, angle: 3 },
  { x: -396, y: 122, angle: -3 },
] as const;

export const LAMP = { x: -476, y: -196, bulb: 172 };

/** The cracks, relative to the middle of the bag. */
export const CRACKS = [
  { x: -158, y: 26, angle: 8 },
  { x: 162, y: 52, angle: -16 },
  { x: 0, y: -152, angle: -4 },
  { x: 208, y: -74, angle: 82 },
];
/** The stains, relative to the middle of the bag. */
export const STAINS = [
  { x: -206, y: -62 },
  { x: -34, y: 84 },
  { x: 66, y: 86 },
  { x: -204, y: -150 },
] as const;
