// Positions of the cabinet, its compartments and its cable.

/** y of the middle of the three compartments, and their height. */
export const FIELD = { y: 58, height: 360 };
/** x of the middle of each compartment, and its width. Each compartment has its own door. */
export const FIELDS = [
  { x: -310, width: 248 },
  { x: 0, width: 340 },
  { x: 310, width: 248 },
] as const;

const FOOT = FIELD.y - FIELD.height / 2;
/** Heights of the boards on which items stand, the lowest first. */
export const BOARDS = [FOOT, FOOT + 120, FOOT + 240] as const;

/** The short board above the electric guitar. `y` is its upper edge. */
export const NOOK = { x: -261, y: 150, width: 150 };

/** y of the top of the cabinet. Items also stand there at the start. */
export const TOP = FIELD.y + FIELD.height / 2 + 18;

/** y of the plinth, which has the latches and the display. */
export const PLINTH = -147;

export const WINDOW = { x: -566, y: 150, width: 150, height: 132 };
/** The shelf on the wall. `y` is its upper edge. */
export const SHELF = { x: 566, y: 92 };

/** Where the cable leaves the cabinet. */
export const START = { x: 440, y: -134 };
/** Where the plug lies after it has come out from behind the cabinet. */
export const REST = { x: 528, y: -122 };
export const SOCKET = { x: 602, y: -18 };
/**
 * Position of the parent of plug, cable and socket while these are hidden behind the cabinet. When the player pulls them
 * out, it moves to 0,0.
 */
export const HIDDEN = { x: -212, y: 24 };

/** The puddles below dripping items. */
export const PUDDLES = [
  { x: -470, y: -286 },
  { x: 416, y: -302 },
];

/** The basket for wet things, on the floor near the edge of the screen. */
export const BASKET = { x: 590, y: -282 };
