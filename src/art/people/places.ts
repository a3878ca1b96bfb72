// Positions on the close-ups of people, measured from the centre of each, with y upwards, like positions of nodes. This
// file draws nothing, so scenes can import it.

/**
 * The part of a customer's face that changes with the mood. `x`, `y`: its centre, measured from the middle of the feet.
 */
export const CUSTOMER_FACE = { x: 0, y: 172, width: 92, height: 92 } as const;

/** Positions on the face of `beauty.ts`, which is larger than all others. */
export const BEAUTY = {
  eyeLeft: { x: -106, y: 0 },
  eyeRight: { x: 106, y: 0 },
  mouth: { x: 0, y: -176 },
  lobeLeft: { x: -248, y: -92 },
  lobeRight: { x: 248, y: -92 },
} as const;

/** A position on a finger, toe or tooth. `turn`: degrees, counter-clockwise. */
export interface Spot {
  x: number;
  y: number;
  turn: number;
  /** Width of the finger, toe or tooth. */
  width: number;
}

/** A finger or toe. `root`: the point at which it joins the hand or foot. */
interface Limb {
  root: [x: number, y: number];
  length: number;
  width: number;
  turn: number;
}

/** From left to right, beginning with the thumb. */
export const FINGERS: Limb[] = [
  { root: [-92, -96], length: 180, width: 82, turn: 46 },
  { root: [-92, 44], length: 176, width: 76, turn: 9 },
  { root: [-28, 62], length: 200, width: 77, turn: 2 },
  { root: [39, 54], length: 182, width: 74, turn: -5 },
  { root: [100, 24], length: 146, width: 66, turn: -13 },
];

/** From left to right, beginning with the big toe. */
export const TOES: Limb[] = [
  { root: [-66, 128], length: 104, width: 90, turn: 5 },
  { root: [-4, 142], length: 90, width: 60, turn: 0 },
  { root: [42, 130], length: 82, width: 54, turn: -5 },
  { root: [82, 110], length: 70, width: 49, turn: -10 },
  { root: [116, 82], length: 58, width: 45, turn: -18 },
];

const nailOf = ({ root: [x, y], length, width, turn }: Limb): Spot => {
  const angle = (turn * Math.PI) / 180;
  const way = length - width * 0.52;
  return { x: Math.round(x - Math.sin(angle) * way), y: Math.round(y + Math.cos(angle) * way), turn, width };
};

/** Centres of the fingernails on the back of a hand. */
export const FINGERNAILS = FINGERS.map(nailOf);

/** Toes of the plump foot in `bigFoot.ts`, from left to right, beginning with the big toe. The toes point up. */
export const BIG_TOES: Spot[] = [
  { x: -124, y: 176, turn: 9, width: 148 },
  { x: -18, y: 206, turn: 2, width: 96 },
  { x: 66, y: 190, turn: -7, width: 86 },
  { x: 134, y: 154, turn: -16, width: 78 },
  { x: 184, y: 102, turn: -28, width: 70 },
];

/**
 * Nails of the plump foot from above, as shares of the toe's width. `down`: distance of the nail from the toe's centre,
 * towards the tip. `width`: width of the nail.
 */
export const BIG_NAILS = { down: 0.2, width: 0.6 };

/** The teeth of an open mouth: eight upper ones from left to right, then eight lower ones. */
export const TEETH: Spot[] = [
  ...[-188, -145, -93, -33, 33, 93, 145, 188].map((x, i) => ({
    x,
    y: Math.round(148 - (x / 188) ** 2 * 66),
    turn: Math.round(-x / 9),
    width: [46, 52, 56, 62, 62, 56, 52, 46][i]!,
  })),
  ...[-168, -126, -80, -27, 27, 80, 126, 168].map((x, i) => ({
    x,
    y: Math.round(-158 + (x / 168) ** 2 * 62),
    turn: Math.round(180 + x / 9),
    width: [42, 47, 50, 53, 53, 50, 47, 42][i]!,
  })),
];

export const EAR_HOLE = { x: -52, y: -28 };
