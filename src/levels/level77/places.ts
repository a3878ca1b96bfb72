// Where things are on the desk, for its pictures and its scene.

/** The burner, from above, and how far its ash and its rim reach. */
export const BURNER = { x: -96, y: -22, ash: 176, rim: 232 };

/** The block of wood, from the middle of the first page. */
export const BLOCK = { x: -70, y: 60, width: 420, height: 190 };

/** Where its cuts can be, from its middle: each one lower than the last. */
export const CUTS = { x: 110, y: [34, 0, -34] };

/** The dish that catches the powder. */
export const DISH = { x: -70, y: -150 };

export const TRAY = { x: 464, y: -34, width: 356, height: 566 };

/** The cushion on which the cat sleeps. */
export const CUSHION = { x: -516, y: -196 };

/** The size of all tools, and where their tips are from the middle. */
export const TOOL = { width: 76, height: 196, tip: 78 };
