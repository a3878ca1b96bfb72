// Outlines that are drawn by `art.ts` and cut in the game: from the middle, y upwards, counter-clockwise. Nothing is drawn
// here, so that scenes may read it too.

interface Corner {
  x: number;
  y: number;
}

/** How many points round off a corner. */
const STEPS = 5;

/** Through these corners, each rounded off over so much of its edges. */
export function outlineOf(...corners: [x: number, y: number, round?: number][]): Corner[] {
  return corners.flatMap(([x, y, round = 0], i) => {
    const towards = ([toX, toY]: [number, number, number?]) => {
      const length = Math.hypot(toX - x, toY - y);
      const share = Math.min(round, length / 2) / length;
      return { x: x + (toX - x) * share, y: y + (toY - y) * share };
    };
    if (!round) return [{ x, y }];
    const [from, end] = [towards(corners.at(i - 1)!), towards(corners[(i + 1) % corners.length]!)];
    return Array.from({ length: STEPS }, (_, step) => {
      const t = step / (STEPS - 1);
      const bend = (a: number, middle: number, b: number) => (1 - t) ** 2 * a + 2 * t * (1 - t) * middle + t * t * b;
      return { x: bend(from.x, x, end.x), y: bend(from.y, y, end.y) };
    });
  });
}

/** The lower half, from left to right, and the same above it. */
export const mirrored = (...half: [x: number, y: number, round?: number][]) =>
  outlineOf(
    ...half,
    ...half
      .filter(([, y]) => y !== 0)
      .reverse()
      .map(([x, y, round]): [number, number, number?] => [x, -y, round]),
  );

/** As a path, y downwards. */
export const pathOf = (outline: Corner[]) =>
  `M${outline.map(({ x, y }) => `${+x.toFixed(1)} ${+(-y).toFixed(1)}`).join('L')}z`;
