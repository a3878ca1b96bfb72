// Whoever stops is shown how it goes on. What can be done now hops: rubbish is thrown away first, then what has a free
// place. If there is nothing of the kind, something lies in somebody else's place, is still in its bag, or was left open.

import { type Action, by, clock, inTurn, type Node, sineInOut, wait, world } from '../../../engine';
import { pointAt, TAPS } from '../bench/pointing';
import { LevelDoor } from '../item/LevelDoor';
import { inOwnPlace, levelPutItem } from '../item/levelPutItem';
import { firstOf, hop, seenOf } from '../item/missing';
import type { levelMap } from './levelMap';

/** Seconds without a touch until the way is shown: at the start, and later. */
const WONDERS = { first: 2.5, later: 8 };
/** Seconds from one hop to the next. */
const AGAIN = 3;
/** Seconds until a hand shows the last thing: it looks as if all were done. */
const SOON = 2;

const isAstray = ({ state: { tss } }: Node) => tss?.isPutOver === true && !tss.isRight;

/** Doors, drawers and lids that have to be shut. */
function openOnes(node: Node): Node[] {
  if (!node.active) return [];
  const door = node.getComponent(LevelDoor);
  return door?.counts && door.isOpen ? [node] : node.children.flatMap(openOnes);
}

/** Whether the thing can be put away now. */
function isReady(node: Node): boolean {
  const item = node.state.tss!;
  if (node.state.hiddenBy || !node.activeInHierarchy || item.firstMissing()) return false;
  if (!(item instanceof levelPutItem)) return true;
  const places = item.data.targetNodeArr;
  const isFree = (place: Node) => !place.state.lock && (item.counts !== inOwnPlace || place.name === node.name);
  return !places.length || places.some(isFree);
}

/** What a hand does with the thing: it takes it to its place, or out of the picture, or taps it. */
function handling(thing: Node): Action {
  const item = thing.state.tss;
  const place = item instanceof levelPutItem && item.data.targetNodeArr.find((one: Node) => !one.state.lock);
  const { x, y } = thing;
  const goal = place ? place.inSpaceOf(thing.parent!) : { x: x + 2 * (item?.wayAside ?? 0), y };
  const way = { x: goal.x - x, y: goal.y - y };
  if (Math.hypot(way.x, way.y) < 1) return TAPS;
  return inTurn(wait(0.2), by(1, way, sineInOut), wait(0.4), by(0.01, { x: -way.x, y: -way.y }));
}

/** Of things that are to be put away, those that can be done now. */
export function thingsDue({ things, view, dropItemNode }: levelMap): Node[] {
  const loose = things.filter(({ state: { tss } }) => tss?.data && !tss.isPutOver);
  const ready = loose.filter(isReady);
  const rubbish = ready.filter(({ parent }) => parent === dropItemNode);
  if (rubbish.length) return rubbish;
  if (ready.length) return ready;
  const astray = things.filter(isAstray);
  if (astray.length) return astray;
  if (!loose.length) return openOnes(view);
  const awaited = loose.flatMap(({ state }) => firstOf(state.tss!) ?? []);
  return [...new Set((awaited.length ? awaited : loose).map(seenOf))];
}

/** Watches whether anything is done, and points at what is due until the next touch. */
export class Guide {
  private readonly begun = clock.play;
  private shown = 0;
  private turn = 0;
  /** The thing that has to come first: the player has just tried something that waits for it. */
  private awaited: { node: Node; since: number } | null = null;
  /** The last thing, and the hand that shows it. */
  private led: Node | null = null;
  private hand: Node | null = null;

  constructor(private readonly map: levelMap) {}

  /** Lets that thing hop until the next touch. */
  pointAt(node: Node) {
    this.awaited = { node, since: world.fingers.last };
    this.shown = clock.play;
  }

  watch() {
    const { map } = this;
    const { count, last } = world.fingers;
    const isIdle = !count && clock.play >= Math.max(last, this.begun) + SOON;
    // Whoever is busy needs no hand, and nobody has to look for what is due.
    if (isIdle || this.hand?.isValid) this.lead(map.lastThing, isIdle);
    if (this.awaited && last > this.awaited.since) this.awaited = null;
    const patience = this.awaited ? AGAIN : map.isBegun ? WONDERS.later : WONDERS.first;
    const now = clock.play;
    if (count || now < Math.max(last, this.begun) + patience || now < this.shown + AGAIN) return;
    this.shown = now;
    if (this.awaited) hop(this.awaited.node);
    else map.showDue(++this.turn);
  }

  /** The hand stays until the thing is touched, and comes back if that was not enough. */
  private lead(thing: Node | null, isIdle: boolean) {
    if (thing !== this.led && this.hand?.isValid) this.hand.destroy();
    this.led = thing;
    if (isIdle && thing?.activeInHierarchy && !this.hand?.isValid) this.hand = pointAt(thing, handling(thing));
  }
}
