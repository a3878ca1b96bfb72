// What lies under other things, where no finger finds it any more, and where it could lie instead.

import { type Node, type Point, polar, world } from '../../../engine';
import { wayIntoSight } from '../level/sight';

/** Spots of a thing where a finger may take it, as shares of its box. One of them must stay free. */
const SPOTS = [
  [0.5, 0.5],
  [0.2, 0.2],
  [0.8, 0.2],
  [0.2, 0.8],
  [0.8, 0.8],
] as const;

/** Where it may peep out, the middle first. */
const PEEPS = Array.from({ length: 81 }, (_, i) => [((i % 9) + 1) / 10, (Math.floor(i / 9) + 1) / 10] as const).sort(
  (one, other) => Math.hypot(one[0] - 0.5, one[1] - 0.5) - Math.hypot(other[0] - 0.5, other[1] - 0.5),
);

/** Steps to the side, the nearest first; rather along the table than up in the air. */
const ASIDE: Point[] = Array.from({ length: 16 }, (_, i) => (i + 1) * 40).flatMap((way) =>
  [0, 180, -30, 210, 30, 150, -90, 90].map((angle) => polar(way, angle)),
);

/** The thing that a finger gets there, or any node that is no part of one. */
export function thingAt(spot: Point): Node | null {
  const node = world.fingers.reach(spot);
  for (let owner = node; owner; owner = owner.parent) if (owner.state.tss) return owner;
  return node;
}

function spotsOf(thing: Node): Point[] {
  const { left, right, bottom, top } = thing.box();
  const spots = SPOTS.map(([x, y]) => thing.toWorld({ x: left + (right - left) * x, y: bottom + (top - bottom) * y }));
  return spots.filter((spot) => thing.contains(spot));
}

/** What hides a thing from every finger; nothing if one of its spots is free. */
export function coversOf(thing: Node): Node[] {
  const found: Node[] = [];
  for (const spot of spotsOf(thing)) {
    const above = thingAt(spot);
    if (!above || above === thing) return [];
    found.push(above);
  }
  return found;
}

/** Where a finger takes hold of a thing: there, or wherever it peeps out if something else lies there. */
export function gripOf(thing: Node, wanted: Point): Point {
  const { left, right, bottom, top } = thing.box();
  const peeps = PEEPS.map(([x, y]) => thing.toWorld({ x: left + (right - left) * x, y: bottom + (top - bottom) * y }));
  return [wanted, ...peeps].find((spot) => thing.contains(spot) && thingAt(spot) === thing) ?? wanted;
}

/** The nearest place beside it where all of it can be seen and taken. */
export function freeBeside(thing: Node, buttons: Node[]): Point | undefined {
  const { position } = thing;
  const isFree = (spot: Point) => {
    thing.position = spot;
    return !wayIntoSight(thing, buttons) && spotsOf(thing).every((at) => world.fingers.reach(at) === thing);
  };
  const beside = ASIDE.map(({ x, y }) => ({ x: position.x + x, y: position.y + y })).find(isFree);
  thing.position = position;
  return beside;
}
