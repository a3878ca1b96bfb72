// Where things are on the workbench, for its pictures and its scene.

/** The bag's middle, and the box in which it and its layers are drawn. */
export const BAG = { x: 10, y: -18, width: 560, height: 440 };
/** Its upper edge, from its middle: whoever is in it looks over that. */
export const RIM = 132;
/** The plate on its flap. */
export const PLATE = { x: 0, y: -14, width: 132, height: 116 };

/** An open roll of leather on the wall: it holds the tool that is due. */
export const ROLL = { x: 492, y: 62, width: 236, height: 330 };
/** Where pots are put, on the bench under it. */
export const POT = { x: 492, y: -176 };

/** The line with photographs; the second clip is still free. */
export const PHOTOS = [
  { x: -552, y: 128, angle: 3 },
  { x: -396, y: 122, angle: -3 },
] as const;

export const LAMP = { x: -476, y: -196, bulb: 172 };

/** What the years have done, from the bag's middle. */
export const CRACKS = [
  { x: -158, y: 26, angle: 8 },
  { x: 162, y: 52, angle: -16 },
  { x: 0, y: -152, angle: -4 },
  { x: 208, y: -74, angle: 82 },
];
export const STAINS = [
  { x: -206, y: -62 },
  { x: -34, y: 84 },
  { x: 66, y: 86 },
  { x: -204, y: -150 },
] as const;
