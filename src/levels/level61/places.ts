// Where things are on the ear, from its middle, y upwards. The art draws there, the scene puts things there.

/** So large is the ear beside the one of the kit. */
export const EAR_SIZE = 0.74;

/** Once there was an earring in each of them. */
export const HOLES = [
  { x: 124, y: 82 },
  { x: 122, y: -8 },
  { x: 40, y: -124 },
  { x: -44, y: -172 },
] as const;

/** The jewellery, by its middle. */
export const JEWELS = {
  链子: { x: 142, y: 37 },
  星钉: { x: 40, y: -124 },
  金环: { x: -44, y: -222 },
} as const;

/** Where it grows out of the ear, and how far it leans. */
export const HAIRS = [
  { x: -64, y: 62, angle: 24 },
  { x: -20, y: 34, angle: -22 },
  { x: -78, y: -40, angle: 62 },
  { x: -26, y: -62, angle: -48 },
  { x: 4, y: 206, angle: -6 },
] as const;

/** The bed in there. Nobody must wake who lies in it; what works on the honey passes below. */
export const BED = { x: 0, y: 100, width: 140, height: 44 } as const;
