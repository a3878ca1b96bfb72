// Where things are in his face. It is drawn around the middle between the eyes, that much larger than in the kit.

export const SIZE = 1.35;

/** The round end of his nose; the box of what lies on it. */
export const NOSE = { x: 0, y: -76, width: 236, height: 130 };

/** Who lives there, each in a pore of its own. */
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
