// Measures how far beside its place an item can be dropped and still count.

import { distance, type Node, world, worldBox } from '../engine';
import type { levelPutItem } from '../gameform/script/item/levelPutItem';

/** The grid of positions in the window at which the item is tried. */
const [COLUMNS, ROWS] = [24, 16];

/** Returns half the diagonal of a node's box. */
function halfOf(node: Node) {
  const { left, right, bottom, top } = worldBox(node);
  return Math.hypot(right - left, top - bottom) / 2;
}

/**
 * Returns how far beside a free place the item can lie and still be accepted by its `hits` rule. Places larger than the
 * item are measured as if they had the item's size. The reason: the player only sees where the item will lie.
 */
export function reachOf({ node, data, hits, inHand }: levelPutItem): number {
  const { x, y, scaleX, scaleY } = node;
  const { width, height } = world.view;
  // Measure the item as large as it is in the hand. On its tray it may be smaller.
  if (inHand.scale) node.scale = inHand.scale;
  const half = halfOf(node);
  const places = data.targetNodeArr.filter(({ state }) => !state.lock);
  let widest = 0;
  for (let at = 0; at < COLUMNS * ROWS; at++) {
    const spot = {
      x: (((at % COLUMNS) + 0.5) / COLUMNS) * width,
      y: ((Math.floor(at / COLUMNS) + 0.5) / ROWS) * height,
    };
    node.position = node.parent!.toLocal(spot);
    for (const place of places.filter((one) => hits(node, one)))
      widest = Math.max(widest, distance(spot, place.toWorld()) - half - Math.min(half, halfOf(place)));
  }
  node.set({ x, y, scaleX, scaleY });
  return widest;
}
