// Outlines of objects that the player cuts. Both `art.ts` and the game use them. Their corners are measured from the
// centre, with y upwards, and run counter-clockwise. This file draws nothing, so scenes can import it too.

interface Corner {
  x: number;
  y: number;
}

/** Number of points for a rounded corner. */
const STEPS = 5;

/** Connects the corners. `round`: how far the rounding of a corner reaches along both edges. */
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

/** Creates a symmetrical outline from its lower half, given from left to right. */
export const mirrored = (...half: [x: number, y: number, round?: number][]) =>
  outlineOf(
    ...half,
    ...half
      .filter(([, y]) => y !== 0)
      .reverse()
      .map(([x, y, round]): [number, number, number?] => [x, -y, round]),
  );

/** Returns the outline as an SVG path, with y downwards. */
export const pathOf = (outline: Corner[]) =>
  `M${outline.map(({ x, y }) => `${+x.toFixed(1)} ${+(-y).toFixed(1)}`).join('L')}z`;
