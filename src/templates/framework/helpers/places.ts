// Positions, searching for components, and visible pixels.

import { type Component, cubic, distance, isInside, look, type Node, type Point, world } from '../../../engine';

/** Returns the position that a node needs as a child of `target` to stay at the same place on the screen. */
export const toNodeSpaceAR = (node: Node, target: Node): Point => node.inSpaceOf(target);

/** The square of a distance, which is enough to compare distances. */
export const dist2DSqr = (a: Point, b: Point) => (a.x - b.x) ** 2 + (a.y - b.y) ** 2;

export const threeOrderBezier = cubic;

/** A polygon in the space of a node, moved by `offset`. */
export interface PolygonCollider {
  node: Node;
  points: readonly Point[];
  offset: Point;
}

const cornersOf = ({ points, offset }: PolygonCollider) =>
  points.map(({ x, y }) => ({ x: x + offset.x, y: y + offset.y }));

export const pointInPolygonCollider = (collider: PolygonCollider, worldPoint: Point) =>
  isInside(cornersOf(collider), collider.node.toLocal(worldPoint));

/** The distance from a point to the nearest edge, in the node's own units. */
export function pointMinDistancePolygon(collider: PolygonCollider, worldPoint: Point) {
  const corners = cornersOf(collider);
  const point = collider.node.toLocal(worldPoint);
  return Math.min(...corners.map((corner, i) => distanceToEdge(point, corner, corners[(i + 1) % corners.length]!)));
}

function distanceToEdge(point: Point, from: Point, to: Point) {
  const [x, y] = [to.x - from.x, to.y - from.y];
  const along = ((point.x - from.x) * x + (point.y - from.y) * y) / (x * x + y * y || 1);
  const share = Math.min(1, Math.max(0, along));
  return distance(point, { x: from.x + x * share, y: from.y + y * share });
}

/** Returns the first component of that class on a node or its descendants. */
export function FindComponent<T extends Component>(
  type: abstract new (...args: never[]) => T,
  root: Node = world.scene,
): T | null {
  const found = root.components.find((component) => component instanceof type) as T | undefined;
  if (found) return found;
  for (const child of root.children) {
    const below = FindComponent(type, child);
    if (below) return below;
  }
  return null;
}

/**
 * Returns which pixels of a node are visible. Each pixel has four equal bytes: 255 if the pixel is visible, or else 0.
 * The first row is the top row, or the bottom row if `flipY` is false. Returns null if the node or its parent is
 * inactive.
 */
export function getPixelsData(node: Node, flipY = true): Uint8Array | null {
  if (!node.isValid || !node.active || !node.parent?.active) return null;
  const { columns, rows, seen } = look(node, 1);
  const pixels = new Uint8Array(columns * rows * 4);
  for (let row = 0; row < rows; row++) {
    const from = (flipY ? row : rows - 1 - row) * columns;
    for (let column = 0; column < columns; column++) {
      if (seen[from + column]) pixels.fill(255, (row * columns + column) * 4, (row * columns + column + 1) * 4);
    }
  }
  return pixels;
}
