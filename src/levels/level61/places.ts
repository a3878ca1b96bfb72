// Positions on the ear, relative to its middle, with y upwards. Both the pictures and the scene use them.

/** The size of the ear, relative to the one in the drawing kit. */
export const EAR_SIZE = 0.74;

/** The holes for earrings. */
export const HOLES = [
  { x: 124, y: 82 },
  { x: 122, y: -8 },
  { x: 40, y: -124 },
  { x: -44, y: -172 },
] as const;

/** The middle of each piece of jewellery. */
export const JEWELS = {
  链子: { x: 142, y: 37 },
  星钉: { x: 40, y: -124 },
  金环: { x: -44, y: -222 },
} as const;

/** The places where the hairs grow, and how far they lean. */
export const HAIRS = [
  { x: -64, y: 62, angle: 24 },
  { x: -20, y: 34, angle: -22 },
  { x: -78, y: -40, angle: 62 },
  { x: -26, y: -62, angle: -48 },
  { x: 4, y: 206, angle: -6 },
] as const;

/**
 * The bed of the worm that lives in the ear. Some tools must not rest on the bed. All honey lies lower, so that tools
 * can reach it.
 */
export const BED = { x: 0, y: 100, width: 140, height: 44 } as const;
