// Whoever stops is shown how it goes on. What can be done now hops: rubbish is thrown away first, then what has a free
// place. If there is nothing of the kind, something lies in somebody else's place, is still in its bag, or was left open.

import { clock, type Node, world } from '../../../engine';
import { LevelDoor } from '../item/LevelDoor';
import { inOwnPlace, levelPutItem } from '../item/levelPutItem';
import { firstOf, hop, seenOf } from '../item/missing';
import type { levelMap } from './levelMap';

/** Seconds without a touch until the way is shown: at the start, and later. */
const WONDERS = { first: 2.5, later: 8 };
/** Seconds from one hop to the next. */
const AGAIN = 3;

const isAstray = ({ state: { tss } }: Node) => tss?.isPutOver === true && !tss.isRight;

/** Doors, drawers and lids that have to be shut. */
function openOnes(node: Node): Node[] {
  if (!node.active) return [];
  const door = node.getComponent(LevelDoor);
  return door?.uuid && door.isOpen ? [node] : node.children.flatMap(openOnes);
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

  constructor(private readonly map: levelMap) {}

  /** Lets that thing hop until the next touch. */
  pointAt(node: Node) {
    this.awaited = { node, since: world.fingers.last };
    this.shown = clock.play;
  }

  watch() {
    const { map } = this;
    const { count, last } = world.fingers;
    if (this.awaited && last > this.awaited.since) this.awaited = null;
    const patience = this.awaited ? AGAIN : map.isBegun ? WONDERS.later : WONDERS.first;
    const now = clock.play;
    if (count || now < Math.max(last, this.begun) + patience || now < this.shown + AGAIN) return;
    this.shown = now;
    if (this.awaited) hop(this.awaited.node);
    else map.showDue(++this.turn);
  }
}
