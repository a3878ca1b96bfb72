// Positions by the fire, for the pictures and the scene. Everything on Father Winter is relative to his navel.

export const FIRE = { x: -478, y: -250 };

/** Father Winter in his chair, seen from afar: at the start, and in the last photo, which ends the level. */
export const FAR = { x: -40, y: -18, scale: 0.5 };
/** Father Winter, seen from close up while the player cares for his navel. */
export const NEAR = { x: -140, y: -86, scale: 1 };

export const FIGURE = { x: 0, y: -30, width: 1040, height: 1240 };
export const BELLY = { x: 0, y: -8, width: 600, height: 480 };
export const FACE = { x: 0, y: 322, size: 0.66 };
export const NAVEL = { width: 226, height: 184 };

/** The size of the layers of iodine and spray around the navel. */
export const AROUND = { width: 400, height: 330 };
export const SOOT = { x: 0, y: -18, width: 520, height: 380 };

/** The basket. It holds one tool at a time. */
export const BASKET = { x: 428, y: -250 };
export const CAT = { x: 574, y: -344 };
/** The jar of cream, on the cat's head. */
export const JAR = { x: 576, y: -84 };

/** Where the cat sits in the last photo: on the arm of the chair. */
export const SEAT = { x: 168, y: -14 };

export const PRESENT = { x: 322, y: -312 };

/** The guests in the last photo, in front of the fire. */
export const GUESTS = [
  { name: '驯鹿', x: -404, y: -190 },
  { name: '企鹅', x: -270, y: -276 },
] as const;

/** The area that the last photo shows. */
export const SIGHT = { from: { x: -520, y: -352 }, to: { x: 578, y: 264 } };
