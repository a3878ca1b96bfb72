// Positions of the open toolbox and the cat flap, and sizes of the small parts.

export const BOX = { x: -150, y: 58, width: 800, height: 396 };
/** The y positions of the workbench's far and near edge. */
export const BENCH = { far: -136, near: -392 };

export const DOOR = { x: 474, y: 58, width: 268, height: 268, opening: 84 };
/** The screw holes, measured from the middle of the door. */
export const HOLES = [
  [-101, 101],
  [101, 101],
  [-101, -101],
  [101, -101],
] as const;

/** Diameters of the sockets, the largest first: five in the upper row, four in the lower row. */
export const SOCKETS = [74, 70, 66, 62, 58, 54, 50, 46, 42];
export const SOCKET_BOX = { width: 400, height: 164 };
export const BIT = { width: 30, height: 84 };

/** Returns the position of a socket, measured from the middle of its box. */
export const socketAt = (i: number) => (i < 5 ? { x: -148 + i * 74, y: 36 } : { x: -120 + (i - 5) * 68, y: -40 });
