// Positions on the chopping board.

/** y of the middle of each lane, from the lowest to the topmost. */
export const LANES = [-192, -32, 128] as const;

export const BOARD = { x: 40, y: -32, width: 1000, height: 500 };

/** y of the far edge of the worktop. The cat looks over this edge. */
export const EDGE = 236;

/** x of the fish. */
export const FISH = -150;
/** Distance from the fish to the knife, before the knife strikes. */
export const REACH = 600;

/** y of the raised knife, relative to the middle of the opening. The cat with the knife is visible through it. */
export const RAISED = -96;

/** x of the nozzles of the torches. */
export const NOZZLE = 360;
/** The length of the flames, which reach the other end of the board. */
export const FLAME = 900;
