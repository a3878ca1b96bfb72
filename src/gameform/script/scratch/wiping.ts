// Layers that are wiped in passing, by a cloth or whatever else is dragged over them.

import type { Node, Point } from '../../../engine';
import { Scratch_ticket } from './Scratch_ticket';

declare module '../../../engine/node' {
  interface NodeState {
    /** True when the layer has been answered as clean. */
    isClean?: boolean;
  }
}

const ticketOf = (layer: Node) => layer.getComponent(Scratch_ticket)!;

/** Wipes at a point of the world. Answers whether there was anything to wipe. */
export function wipe(layers: readonly Node[], point: Point): boolean {
  let isFresh = false;
  for (const layer of layers) isFresh = ticketOf(layer).setClearMask(point) || isFresh;
  return isFresh;
}

/** Ends the stroke. Answers the layers that have become clean with it: so many percent of them have been reached. */
export function cleanedBy(layers: readonly Node[], enough: number): Node[] {
  return layers.filter((layer) => {
    const isClean = ticketOf(layer).touchEndEvent() >= enough;
    const isNews = isClean && !layer.state.isClean;
    layer.state.isClean ||= isClean;
    return isNews;
  });
}
