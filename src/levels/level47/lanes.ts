// Positions on the chopping board.

/** The middle of each lane, from the lowest to the topmost. */
export const LANES = [-192, -32, 128] as const;

export const BOARD = { x: 40, y: -32, width: 1000, height: 500 };

/** The far edge of the worktop. The cat looks over it. */
export const EDGE = 236;

/** Where the fish lies, and how far away from it the knife starts. */
export const FISH = -150;
export const REACH = 600;

/** Height of the raised knife behind the cat, measured from the middle of the opening that shows them. */
export const RAISED = -96;

/** Where the nozzles of the torches are, and the length of the flames, which reach the other end of the board. */
export const NOZZLE = 360;
export const FLAME = 900;
