// The joints of the cat's parts, in the square of 420 units in which all parts are drawn. y points down.

export const SIZE = 420;

export const JOINTS = {
  /** Possible origins: the feet or the top of the head for the whole cat, and the face for the head alone. */
  feet: [210, 388],
  top: [210, 86],
  face: [210, 158],
  body: [210, 388],
  tail: [282, 354],
  tail2: [324, 350],
  tail3: [350, 318],
  tail4: [352, 284],
  armLeft: [170, 316],
  armRight: [250, 316],
  head: [210, 250],
  earLeft: [122, 108],
  earRight: [298, 108],
  eyes: [210, 168],
  mouth: [210, 212],
  trunk: [210, 360],
  leg: [210, 302],
  tears: [210, 196],
  shadow: [210, 392],
} as const satisfies Record<string, readonly [number, number]>;
