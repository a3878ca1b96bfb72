// Positions in the hall, for the pictures and the scene.

/** The size of the blade with its tang. The tip points to the left. */
export const BLADE = { width: 720, height: 150 };

/** The velvet board on which the sword hangs. */
export const BOARD = { x: -50, y: -36, width: 800, height: 290 };

/** The place of the hilt, relative to the middle of the blade. */
export const HILT = { x: 276, y: 0 };

/** The soldiers of the front row, who look over the board: their scale, the y of their feet, and their x positions. */
export const SOLDIERS = { size: 0.56, y: 44, x: [-420, -236, -50, 136, 322, 508] };

/** Height of the eyes above the feet, in a cat of full size. */
export const EYES = 220;
