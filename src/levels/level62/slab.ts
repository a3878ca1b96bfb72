// The slab of nut cake: its size, and how it lies on the board.

export const SLAB = { width: 540, height: 262 };

const CORNER = 22;

/** Its outline with rounded corners, from the middle, y upwards, counter-clockwise. */
export const OUTLINE = [
  [1, -1, 0],
  [1, 1, 90],
  [-1, 1, 180],
  [-1, -1, 270],
].flatMap(([right, up, from]) =>
  [0, 30, 60, 90].map((turn) => {
    const angle = ((from! + turn - 90) * Math.PI) / 180;
    return {
      x: right! * (SLAB.width / 2 - CORNER) + CORNER * Math.cos(angle),
      y: up! * (SLAB.height / 2 - CORNER) + CORNER * Math.sin(angle),
    };
  }),
);
