// Positions on the pier: the boxes below the pile of cats, and the fish above it.

/** The fish boxes. `y` is their upper edge. */
export const BOXES = { y: -196, width: 640, height: 66 };
/** y of the rear edge of the pier. */
export const PIER = -94;
/** The line between the poles. `half` is half its length, and `sag` is how far its middle hangs down. */
export const ROPE = { y: 262, half: 356, sag: 16 };
/** x of each fish that hangs on the line. */
export const CATCH = [-134, 0, 134];
