// How far beside its places a thing may be let go, and counts all the same.

import { distance, type Node, world, worldBox } from '../engine';
import type { levelPutItem } from '../gameform/script/item/levelPutItem';

/** Spots of the window that are tried. */
const [COLUMNS, ROWS] = [24, 16];

/** From the middle to a corner. */
function halfOf(node: Node) {
  const { left, right, bottom, top } = worldBox(node);
  return Math.hypot(right - left, top - bottom) / 2;
}

/**
 * The widest gap between the thing and a free place that hits it there, asked of its rule: nothing is touched. However wide
 * the place is, one sees only where the thing will lie.
 */
export function reachOf({ node, data, hits, inHand }: levelPutItem): number {
  const { x, y, scaleX, scaleY } = node;
  const { width, height } = world.view;
  // Small on its tray, it may be large in the hand.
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
