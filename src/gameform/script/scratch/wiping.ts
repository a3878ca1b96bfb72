// Layers that a cloth or another dragged item wipes while it passes over them.

import type { Node, Point } from '../../../engine';
import { ticketOf } from '../bench/layers';

declare module '../../../engine/node' {
  interface NodeState {
    /** Whether the layer is clean. From then on, `cleanedBy` no longer returns it. */
    isClean?: boolean;
  }
}

/** Wipes at a point in world coordinates. Returns whether there was anything to wipe. */
export function wipe(layers: readonly Node[], point: Point): boolean {
  let isFresh = false;
  for (const layer of layers) isFresh = ticketOf(layer).setClearMask(point) || isFresh;
  return isFresh;
}

/**
 * Ends the stroke. Returns the layers that have just become clean: strokes have covered at least `enough` percent of
 * them.
 */
export function cleanedBy(layers: readonly Node[], enough: number): Node[] {
  return layers.filter((layer) => {
    const isClean = ticketOf(layer).touchEndEvent() >= enough;
    const isNews = isClean && !layer.state.isClean;
    layer.state.isClean ||= isClean;
    return isNews;
  });
}
