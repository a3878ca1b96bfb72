// The layers of a bench level: prepares them for wiping or painting, and measures how much is done.

import type { Brush, Node, Point, Sprite } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { bubbleNode } from '../effects';
import { glanceAt, isComplete, Scratch_ticket } from '../scratch/Scratch_ticket';
import type { Job } from './steps';

declare module '../../../engine/node' {
  interface NodeState {
    /** True for a layer or thing that is finished: cleaned, used up or swept away, for example. */
    isOver?: boolean;
  }
}

export const ticketOf = (layer: Node) => layer.getComponent(Scratch_ticket)!;

/** Removes all strokes, and divides the layer into cells as wide as the brush, so that one stroke covers a cell. */
function clean(layer: Node, brush: Brush) {
  const width = typeof brush === 'number' ? brush : Math.min(brush.width, brush.height);
  ticketOf(layer).onInit(width, width, typeof brush === 'number' ? null : brush);
}

/** Shows the whole picture of a layer, ready to be wiped away. */
export function makeWhole(layer: Node, brush: Brush) {
  ticketOf(layer).maskNode.inverted = true;
  clean(layer, brush);
}

/**
 * Prepares a layer for a task: empties it for painting, or shows all of it for wiping. A layer that an
 * earlier task has wiped keeps its strokes when it is wiped again.
 */
export function prepare(layer: Node, isWiped: boolean, brush: Brush) {
  const { maskNode } = ticketOf(layer);
  const isNew = layer.state.isOver === undefined;
  layer.state.isOver = false;
  if (!isWiped) {
    maskNode.inverted = false;
    clean(layer, brush);
  } else if (isNew || !maskNode.inverted) makeWhole(layer, brush);
  // Foam that was left in the layer is now part of the layer. So the layer's visible samples must be counted again.
  if (maskNode.children.some(({ name }) => name === 'bubbleNode')) layer.state.pixelsLen = 0;
}

/** Returns the picture of a layer, if it has one. The layer may contain foam as well. */
const drawingOf = (layer: Node) => ticketOf(layer).maskNode.child('画') as Sprite | null;

/** Tints the picture of a layer. Foam in the layer keeps its colour. */
export const dye = (layer: Node, color: number) => void drawingOf(layer)?.set({ color });

/** Whether a point in the layer's space is inside the outline of the layer's picture. True if there is no picture. */
export function isDrawnAt(layer: Node, { x, y }: Point) {
  const drawing = drawingOf(layer);
  if (!drawing?.picture) return true;
  const { picture, width, height } = drawing;
  const { left, top } = drawing.box();
  const across = picture.width / width;
  const down = picture.height / height;
  return picture.covers((x - drawing.x - left) * across, (top - y + drawing.y) * down);
}

/** Removes the foam from a layer, and makes the layer whole for its next use. Does nothing if there is no foam. */
export function rinse(layer: Node, brush: Brush) {
  const bubbles = ticketOf(layer).maskNode.children.flatMap((child) => child.getComponent(bubbleNode) ?? []);
  for (const bubble of bubbles) Lite.entity.hideEntity(bubble);
  if (bubbles.length) makeWhole(layer, brush);
}

/** Returns roughly how much of a layer is left to do, in percent. */
export function leftOf(layer: Node): number {
  if (layer.state.isOver) return 0;
  return ticketOf(layer).maskNode.inverted ? glanceAt(layer) : 100 - glanceAt(layer);
}

/**
 * Whether a layer is finished, judged by how much of it is visible. With `touched`, it is also finished when strokes
 * have touched this share of it.
 */
export function isFinished(layer: Node, { work, leeway }: Job, limits: { left: number; seen: number }) {
  const { left = limits.left, seen = limits.seen, touched } = work;
  const ticket = ticketOf(layer);
  if (touched !== undefined && ticket.calcProgress() >= touched - leeway) return true;
  return isComplete(layer, ticket.maskNode.inverted ? left + leeway : seen - leeway);
}
