// The layers of a bench level: whole to be wiped, bare to be painted, and judged one by one.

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

/** Cells are as large as the brush is wide, so that one stroke reaches them. */
function clean(layer: Node, brush: Brush) {
  const width = typeof brush === 'number' ? brush : Math.min(brush.width, brush.height);
  ticketOf(layer).onInit(width, width, typeof brush === 'number' ? null : brush);
}

/** Shows a layer's whole picture, ready to be wiped away. */
export function makeWhole(layer: Node, brush: Brush) {
  ticketOf(layer).maskNode.inverted = true;
  clean(layer, brush);
}

/**
 * Gets a layer ready for a work, shown or not. What was wiped of it before stays wiped; what was painted covers
 * everything once it is to be wiped.
 */
export function prepare(layer: Node, isWiped: boolean, brush: Brush) {
  const { maskNode } = ticketOf(layer);
  const isNew = layer.state.isOver === undefined;
  layer.state.isOver = false;
  if (!isWiped) {
    maskNode.inverted = false;
    clean(layer, brush);
  } else if (isNew || !maskNode.inverted) makeWhole(layer, brush);
  // Foam that was left in it counts with it.
  if (maskNode.children.some(({ name }) => name === 'bubbleNode')) layer.state.pixelsLen = 0;
}

/** What is drawn on a layer, if anything is: foam lies there as well. */
const drawingOf = (layer: Node) => ticketOf(layer).maskNode.child('画') as Sprite | null;

/** Gives a layer's picture another colour; foam that lies in it keeps its own. */
export const dye = (layer: Node, color: number) => void drawingOf(layer)?.set({ color });

/** Whether a place, in the layer's space, is within the outline of what is drawn there. */
export function isDrawnAt(layer: Node, { x, y }: Point) {
  const drawing = drawingOf(layer);
  if (!drawing?.picture) return true;
  const { picture, width, height } = drawing;
  const { left, top } = drawing.box();
  const across = picture.width / width;
  const down = picture.height / height;
  return picture.covers((x - drawing.x - left) * across, (top - y + drawing.y) * down);
}

/** Foam that was left in a layer is washed away with it, and the next finds a clean one. */
export function rinse(layer: Node, brush: Brush) {
  const bubbles = ticketOf(layer).maskNode.children.flatMap((child) => child.getComponent(bubbleNode) ?? []);
  for (const bubble of bubbles) Lite.entity.hideEntity(bubble);
  if (bubbles.length) makeWhole(layer, brush);
}

/** Roughly how much of a layer is left to be done, in percent. */
export function leftOf(layer: Node): number {
  if (layer.state.isOver) return 0;
  return ticketOf(layer).maskNode.inverted ? glanceAt(layer) : 100 - glanceAt(layer);
}

/** Judges a layer by what one sees of it, at the end of a stroke. What fades by itself is helped by being touched. */
export function isFinished(layer: Node, { work, leeway }: Job, limits: { left: number; seen: number }) {
  const { left = limits.left, seen = limits.seen, touched } = work;
  const ticket = ticketOf(layer);
  if (touched !== undefined && ticket.calcProgress() >= touched - leeway) return true;
  return isComplete(layer, ticket.maskNode.inverted ? left + leeway : seen - leeway);
}
