// Finds out whether other items cover an item completely, and at which point a finger can take the item.

import { clamp, distance, type Node, type Point, polar, world } from '../../../engine';
import { LOWEST, wayIntoSight } from '../level/sight';

/** Points of an item, as shares of its width and height. */
type Shares = readonly (readonly [x: number, y: number])[];

/** An item counts as covered if other nodes lie on all these points. */
const SAMPLES: Shares = [
  [0.5, 0.5],
  [0.2, 0.2],
  [0.8, 0.2],
  [0.2, 0.8],
  [0.8, 0.8],
];

/** Points where the guiding hand can take an item. */
const GRID: Shares = Array.from({ length: 81 }, (_, i) => [((i % 9) + 1) / 10, (Math.floor(i / 9) + 1) / 10]);

/** The guiding hand keeps this distance from whatever covers a part of the item, if possible. */
const FINGERTIP = 22;
/** Points on the edge of the fingertip, from its middle. */
const AROUND = Array.from({ length: 8 }, (_, i) => polar(FINGERTIP, i * 45));

/** The guiding hand keeps this distance from the edges of the window. From the lower edge, it keeps `LOWEST`. */
const MARGIN = 40;

/**
 * Offsets from an item, the shortest first. Among offsets of the same length, those to the side come first, and
 * straight up comes last.
 */
const ASIDE: Point[] = Array.from({ length: 16 }, (_, i) => (i + 1) * 40).flatMap((way) =>
  [0, 180, -30, 210, 30, 150, -90, 90].map((angle) => polar(way, angle)),
);

/** Returns the item that contains this node, or the node itself if it is no part of an item. */
function ownerOf(node: Node): Node {
  for (let owner: Node | null = node; owner; owner = owner.parent) if (owner.state.tss) return owner;
  return node;
}

/** Returns what receives a touch at this point in world space: an item, or any other node. */
export function thingAt(spot: Point): Node | null {
  const node = world.fingers.reach(spot);
  return node && ownerOf(node);
}

/** Returns what receives a touch at this point instead of the item. Null if the item is free there. */
function coverAt(thing: Node, spot: Point): Node | null {
  const above = thingAt(spot);
  return above === ownerOf(thing) ? null : above;
}

/** Converts points of an item to world space. Leaves out points of its rectangle that are not part of its shape. */
function pointsOf(thing: Node, shares: Shares): Point[] {
  const { left, right, bottom, top } = thing.box();
  return shares
    .map(([x, y]) => thing.toWorld({ x: left + (right - left) * x, y: bottom + (top - bottom) * y }))
    .filter((spot) => thing.contains(spot));
}

/** Returns the nodes that cover an item. Empty if at least one of its `SAMPLES` is free. */
export function coversOf(thing: Node): Node[] {
  const found: Node[] = [];
  for (const spot of pointsOf(thing, SAMPLES)) {
    const cover = coverAt(thing, spot);
    if (!cover) return [];
    found.push(cover);
  }
  return found;
}

/** Returns the closest point in world space that is far enough from the edges of the window for a finger. */
export const withinReach = ({ x, y }: Point): Point => ({
  x: clamp(x, MARGIN, world.view.width - MARGIN),
  y: clamp(y, LOWEST, world.view.height - MARGIN),
});

/**
 * Returns the point in world space where a finger can take an item. This is the closest point to `wanted` with enough
 * room for the fingertip. If no point has enough room, it is the one with the most room. Null if other nodes cover the
 * whole item.
 */
export function gripOf(thing: Node, wanted: Point): Point | null {
  const first = withinReach(wanted);
  const touched = [first, ...AROUND.map(({ x, y }) => ({ x: first.x + x, y: first.y + y }))];
  // Usually this point is free. The search below needs about ten times as many hit tests.
  if (thing.contains(first) && touched.every((spot) => !coverAt(thing, spot))) return first;
  const spots = [first, ...pointsOf(thing, GRID).map(withinReach)].filter((spot) => thing.contains(spot));
  const free = spots.filter((spot) => !coverAt(thing, spot));
  const covered = spots.filter((spot) => !free.includes(spot));
  const grips = free.map((spot) => ({
    spot,
    room: Math.min(FINGERTIP, ...covered.map((other) => distance(spot, other))),
    way: distance(spot, wanted),
  }));
  return grips.sort((one, other) => other.room - one.room || one.way - other.way)[0]?.spot ?? null;
}

/** Whether other nodes cover an item so that no finger can take it. */
export const isBuried = (thing: Node) => coversOf(thing).length > 0 && !gripOf(thing, thing.toWorld());

/**
 * Returns the nearest position at which no other node would cover the item. The position is in the space of the item's
 * parent.
 */
export function freeBeside(thing: Node, buttons: Node[]): Point | undefined {
  const { position } = thing;
  const isFree = (spot: Point) => {
    thing.position = spot;
    return !wayIntoSight(thing, buttons) && pointsOf(thing, SAMPLES).every((at) => world.fingers.reach(at) === thing);
  };
  const beside = ASIDE.map(({ x, y }) => ({ x: position.x + x, y: position.y + y })).find(isFree);
  thing.position = position;
  return beside;
}
