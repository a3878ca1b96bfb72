// Positions on the desk, for the pictures and the scene.

/** The burner from above, and the radii of its ash and its rim. */
export const BURNER = { x: -96, y: -22, ash: 176, rim: 232 };

/** The block of wood for the first step. */
export const BLOCK = { x: -70, y: 60, width: 420, height: 190 };

/**
 * Positions of the cuts, relative to the middle of the block. `y` has one value for each cut. `x` is the largest
 * distance of a cut to the left or right.
 */
export const CUTS = { x: 110, y: [34, 0, -34] };

/** The dish that catches the powder. */
export const DISH = { x: -70, y: -150 };

export const TRAY = { x: 464, y: -34, width: 356, height: 566 };

/** The cushion on which the cat sleeps. */
export const CUSHION = { x: -516, y: -196 };

/** The size of all tools except the mould and the lid, and the height of their tips above the middle. */
export const TOOL = { width: 76, height: 196, tip: 78 };
