// Where things are in the hall, for its pictures and its scene.

/** The blade with its tang, tip to the left, around its middle. */
export const BLADE = { width: 720, height: 150 };

/** The velvet board on which it hangs. */
export const BOARD = { x: -50, y: -36, width: 800, height: 290 };

/** Where its hilt sits, from the middle of the blade. */
export const HILT = { x: 276, y: 0 };

/** The clay army: those of the front row look over the board, so large each. */
export const SOLDIERS = { size: 0.56, y: 44, x: [-420, -236, -50, 136, 322, 508] };

/** Where the eyes are, from the feet, in a cat of full size. */
export const EYES = 220;
