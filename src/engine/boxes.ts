// Box tests that the levels use all the time.

import { apply, type Box, type Point, type Size } from './math';
import type { Node } from './node';

/** Returns the upright box of this size around a point. */
export const around = ({ x, y }: Point, { width, height }: Size, factor = 1): Box => ({
  left: x - (width * factor) / 2,
  right: x + (width * factor) / 2,
  bottom: y - (height * factor) / 2,
  top: y + (height * factor) / 2,
});

export const boxesOverlap = (a: Box, b: Box) =>
  a.left < b.right && b.left < a.right && a.bottom < b.top && b.bottom < a.top;

/**
 * Whether two upright boxes with these centres and sizes overlap. Touching edges do not count. If nodes are passed,
 * their scale and rotation are ignored.
 */
export const overlap = (a: Point, aSize: Size, b: Point, bSize: Size, factor = 1) =>
  boxesOverlap(around(a, aSize, factor), around(b, bSize, factor));

/** Whether a point lies inside a box of this size around `middle`. The edges do not count. */
export const within = (point: Point, middle: Point, size: Size) => {
  const box = around(middle, size);
  return point.x > box.left && point.x < box.right && point.y > box.bottom && point.y < box.top;
};

/** Returns the upright box, in world space, around a node and its active descendants. */
export function worldBox(node: Node): Box {
  const matrix = node.worldMatrix();
  const { left, bottom, right, top } = node.box();
  const corners = [
    { x: left, y: bottom },
    { x: right, y: bottom },
    { x: left, y: top },
    { x: right, y: top },
  ].map((corner) => apply(matrix, corner));
  const box = {
    left: Math.min(...corners.map((corner) => corner.x)),
    right: Math.max(...corners.map((corner) => corner.x)),
    bottom: Math.min(...corners.map((corner) => corner.y)),
    top: Math.max(...corners.map((corner) => corner.y)),
  };
  for (const child of node.children) {
    if (!child.active || (!(child.width && child.height) && !child.children.length)) continue;
    const inner = worldBox(child);
    box.left = Math.min(box.left, inner.left);
    box.right = Math.max(box.right, inner.right);
    box.bottom = Math.min(box.bottom, inner.bottom);
    box.top = Math.max(box.top, inner.top);
  }
  return box;
}

/** Whether the world boxes of two nodes overlap. Touching edges count. */
export const meet = (a: Node, b: Node) => {
  const first = worldBox(a);
  const second = worldBox(b);
  return (
    first.left <= second.right && second.left <= first.right && first.bottom <= second.top && second.bottom <= first.top
  );
};
