// Keeps loose items where the player can see and touch them: inside the window, and not under a button.

import { type Box, boxesOverlap, type Node, type Point, world, worldBox } from '../../../engine';

declare module '../../../engine/node' {
  interface NodeState {
    /** What hides the item, such as a bag or a door. */
    hiddenBy?: Node | null;
  }
}

/** Maximum width and height of the part of an item that has to be visible. This part is in the middle of the item. */
const LARGEST = 240;

/**
 * Minimum height of an item's middle above the lower edge. On many phones, a swipe up from below this height leaves the
 * game.
 */
export const LOWEST = 60;

function core(thing: Node): Box {
  const { left, right, bottom, top } = worldBox(thing);
  const [x, y] = [(left + right) / 2, (bottom + top) / 2];
  const [w, h] = [Math.min(right - left, LARGEST) / 2, Math.min(top - bottom, LARGEST) / 2];
  return { left: x - w, right: x + w, bottom: y - h, top: y + h };
}

export const moved = ({ left, right, bottom, top }: Box, { x, y }: Point): Box => ({
  left: left + x,
  right: right + x,
  bottom: bottom + y,
  top: top + y,
});

/** Returns how far a box has to move to be inside the window. */
const inside = ({ left, right, bottom, top }: Box): Point => ({
  x: Math.max(0, -left) + Math.min(0, world.view.width - right),
  y: Math.max(0, -bottom, LOWEST - (bottom + top) / 2) + Math.min(0, world.view.height - top),
});

/**
 * Returns the shortest way to a position where the player can see and touch the item. The way is in world space. Null
 * if the item is already at such a position.
 */
export function wayIntoSight(thing: Node, buttons: readonly Node[]): Point | null {
  const way = inside(core(thing));
  const box = moved(core(thing), way);
  const covers = buttons.map(worldBox);
  const isClear = (step: Point) => {
    const there = moved(box, step);
    const { x, y } = inside(there);
    return !x && !y && !covers.some((cover) => boxesOverlap(there, cover));
  };
  // Ways past each button: beside, above or below it.
  const across = [0, ...covers.flatMap(({ left, right }) => [left - box.right, right - box.left])];
  const upright = [0, ...covers.flatMap(({ bottom, top }) => [bottom - box.top, top - box.bottom])];
  const steps = across.flatMap((x) => upright.map((y) => ({ x, y }))).filter(isClear);
  const [step = { x: 0, y: 0 }] = steps.sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y));
  way.x += step.x;
  way.y += step.y;
  return way.x || way.y ? way : null;
}

/** Whether any part of a node is inside the window. */
export const isInWindow = (node: Node) =>
  boxesOverlap(worldBox(node), { left: 0, bottom: 0, right: world.view.width, top: world.view.height });

/** Returns the node that hides this one, or else the node itself. */
export function seenOf(node: Node): Node {
  return node.state.hiddenBy ? seenOf(node.state.hiddenBy) : node;
}
