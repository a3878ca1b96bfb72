// Where nodes are, how they are found, and what can be seen of them.

import { type Component, cubic, distance, isInside, look, type Node, type Point, world } from '../../../engine';

/** A node's anchor point in the space of another: its position there, should it move in without a visible step. */
export const toNodeSpaceAR = (node: Node, target: Node): Point => node.inSpaceOf(target);

/** The square of a distance: enough to tell which of two is nearer. */
export const dist2DSqr = (a: Point, b: Point) => (a.x - b.x) ** 2 + (a.y - b.y) ** 2;

export const threeOrderBezier = cubic;

/** A polygon around a node, moved by `offset`. */
export interface PolygonCollider {
  node: Node;
  points: readonly Point[];
  offset: Point;
}

const cornersOf = ({ points, offset }: PolygonCollider) =>
  points.map(({ x, y }) => ({ x: x + offset.x, y: y + offset.y }));

export const pointInPolygonCollider = (collider: PolygonCollider, worldPoint: Point) =>
  isInside(cornersOf(collider), collider.node.toLocal(worldPoint));

/** The way from a point to the nearest edge, in the node's own units. */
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

/** The first component of that class on a node or below it. */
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
 * The pixels of a node as it can be seen now, four bytes each, the top row first; null while it is hidden.
 * Only whether something shows is told, not its colour.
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
