// Positions of the freezer and its compartments.

export const FREEZER = { x: -80, y: 42, width: 960, height: 436 };

const [EDGE, BORDER] = [12, 16];

/** Returns a row of equal compartments. `top` is its distance from the upper edge of the freezer. */
const row = (top: number, height: number, count: number) => {
  const width = (FREEZER.width - 2 * EDGE - BORDER * (count + 1)) / count;
  const left = FREEZER.x - FREEZER.width / 2 + EDGE + BORDER + width / 2;
  return Array.from({ length: count }, (_, i) => ({
    x: Math.round(left + i * (width + BORDER)),
    y: FREEZER.y + FREEZER.height / 2 - top - height / 2,
    width,
    height,
  }));
};

export const ABOVE = row(34, 188, 6);
export const BELOW = row(240, 166, 7);
