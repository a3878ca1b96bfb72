// Positions in the boy's face. The face is drawn around the point between the eyes, and enlarged by the factor `SIZE`.

export const SIZE = 1.35;

/** The round end of the nose, and the size of the layers on it. */
export const NOSE = { x: 0, y: -76, width: 236, height: 130 };

/** The blackheads, each in its own pore. */
export const LODGERS = [
  [-84, -84],
  [-45, -54],
  [0, -38],
  [45, -54],
  [84, -84],
  [42, -106],
  [0, -82],
  [-42, -106],
] as const;

export const PIMPLE = { x: -8, y: 108 };
