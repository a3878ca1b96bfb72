// Where things are on the chopping board.

/** The middle of each lane, the lowest first. */
export const LANES = [-192, -32, 128] as const;

export const BOARD = { x: 40, y: -32, width: 1000, height: 500 };

/** Where the worktop ends; somebody looks over it. */
export const EDGE = 236;

/** Where the fish lies, and from where the knife sets out: it is over the fish when it has gone so far. */
export const FISH = -150;
export const REACH = 600;

/** How high the knife shows behind the cat, from the middle of what is seen of her. */
export const RAISED = -96;

/** The nozzles of the torches; the flames reach to the other end of the board. */
export const NOZZLE = 360;
export const FLAME = 900;
