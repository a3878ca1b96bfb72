// Where things are by the fire, for the pictures and the scene. Father Winter is measured from his navel.

export const FIRE = { x: -478, y: -250 };

/** Asleep in his chair, and from close by. */
export const FAR = { x: -40, y: -18, scale: 0.5 };
export const NEAR = { x: -140, y: -86, scale: 1 };

export const FIGURE = { x: 0, y: -30, width: 1040, height: 1240 };
export const BELLY = { x: 0, y: -8, width: 600, height: 480 };
export const FACE = { x: 0, y: 322, size: 0.66 };
export const NAVEL = { width: 226, height: 184 };

/** What is rubbed in around it. */
export const AROUND = { width: 400, height: 330 };
export const SOOT = { x: 0, y: -18, width: 520, height: 380 };

/** In it the tools come, one after the other. */
export const BASKET = { x: 428, y: -250 };
export const CAT = { x: 574, y: -344 };
/** On its head. */
export const JAR = { x: 576, y: -84 };

/** On the arm of the chair, for the last photograph. */
export const SEAT = { x: 168, y: -14 };

export const PRESENT = { x: 322, y: -312 };

/** Before the fire, whoever comes for it. */
export const GUESTS = [
  { name: '驯鹿', x: -404, y: -190 },
  { name: '企鹅', x: -270, y: -276 },
] as const;

/** What the last photograph shows. */
export const SIGHT = { from: { x: -520, y: -352 }, to: { x: 578, y: 264 } };
