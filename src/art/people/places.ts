// Where things are on what is drawn close up, from its own middle, y upwards, as a scene takes them. Nothing is drawn
// here, so that scenes may read it too.

/** What of a customer's face changes with the mood: its middle from between the feet, and its size. */
export const CUSTOMER_FACE = { x: 0, y: 172, width: 92, height: 92 } as const;

/** In the larger face that is made up. */
export const BEAUTY = {
  eyeLeft: { x: -106, y: 0 },
  eyeRight: { x: 106, y: 0 },
  mouth: { x: 0, y: -176 },
  lobeLeft: { x: -248, y: -92 },
  lobeRight: { x: 248, y: -92 },
} as const;

/** A place, and how far what lies there is turned: degrees, counter-clockwise. */
export interface Spot {
  x: number;
  y: number;
  turn: number;
  /** How wide the finger, toe or tooth is there. */
  width: number;
}

/** A finger or a toe grows from its root: so long, so wide, so far turned. */
interface Limb {
  root: [x: number, y: number];
  length: number;
  width: number;
  turn: number;
}

/** Thumb first. The thumb is on the left. */
export const FINGERS: Limb[] = [
  { root: [-92, -96], length: 180, width: 82, turn: 46 },
  { root: [-92, 44], length: 176, width: 76, turn: 9 },
  { root: [-28, 62], length: 200, width: 77, turn: 2 },
  { root: [39, 54], length: 182, width: 74, turn: -5 },
  { root: [100, 24], length: 146, width: 66, turn: -13 },
];

/** The big one first, on the left. */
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

/** The middles of the nails of a hand seen from above. */
export const FINGERNAILS = FINGERS.map(nailOf);

/** On a foot as soft as dough, toes up, around its middle: the big one first, on the left. */
export const BIG_TOES: Spot[] = [
  { x: -124, y: 176, turn: 9, width: 148 },
  { x: -18, y: 206, turn: 2, width: 96 },
  { x: 66, y: 190, turn: -7, width: 86 },
  { x: 134, y: 154, turn: -16, width: 78 },
  { x: 184, y: 102, turn: -28, width: 70 },
];

/** So far below its toe's middle is a nail that is seen from above, and so wide is it, as shares of the toe's width. */
export const BIG_NAILS = { down: 0.2, width: 0.6 };

/** The teeth in a mouth that is wide open: eight above from the left, then eight below. */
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

/** The way into an ear. */
export const EAR_HOLE = { x: -52, y: -28 };
