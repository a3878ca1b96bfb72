// Rules for what has to be done before an item can be placed. For example, other items must be in their places, lids
// must be open, or a number of items must be placed. A rule returns the node that has to come first, and that node hops
// ("me first!"). If that node has to wait for another one, the other one hops instead. An item may have been dropped on
// its place too early. If it still lies there when its rule returns nothing, the item counts.

import type { Node } from '../../../engine';
import { type Level, levelNow } from '../level/Level';
import { hop } from '../motions';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';

declare module '../../../engine/node' {
  interface NodeState {
    /** Whether a lid, door, drawer or box is open. */
    isOpen?: boolean;
  }
}

type AnyItem = levelItem<Level, Partial<LevelItemData>>;

/**
 * Returns the node that the player has to deal with before the item can be placed. Returns nothing if the item can be
 * placed now. Returns the item's own node if the item has to wait, but there is nothing to point at.
 */
export interface Missing {
  (item: AnyItem, place: Node | null): Node | null | undefined;
  /** Names of the nodes that the rule looks up. Misspelt names are reported when the level starts. */
  names?: string[];
}

/** The name of a node in the level, or a function that returns a node. Looked up each time it is needed. */
type Look = string | (() => Node | null | undefined);

const find = (look: Look) => (typeof look === 'string' ? levelNow().thing(look) : look());

/** Stores the names that a rule looks up, so that misspelt ones are reported. */
const naming = (looks: Look[], rule: Missing): Missing =>
  Object.assign(rule, { names: looks.filter((look) => typeof look === 'string') });

const itemOf = (node: Node) => node.getComponent(levelItem);

/** These items must be in their places. */
export const needs = (...things: Look[]): Missing =>
  naming(things, () => {
    for (const look of things) {
      const thing = find(look);
      if (thing && itemOf(thing)?.isPutOver === false) return thing;
    }
    return null;
  });

/** These places must be occupied. Any of several items that look alike will do. */
export const needsFilled =
  (...places: string[]): Missing =>
  () => {
    const { hideItemNode, things } = levelNow();
    const free = hideItemNode.children.find(({ name, state }) => places.includes(name) && !state.lock);
    return (
      free && things.find(({ state: { tss } }) => tss?.isPutOver === false && tss.data.targetNodeArr?.includes(free))
    );
  };

/** These lids, doors or boxes must be open. */
export const needsOpen = (...lids: Look[]): Missing =>
  naming(lids, () => lids.map(find).find((lid) => lid && !lid.state.isOpen));

/** Exactly `count` items must be in place. By default, all items except this one. */
export const needsCount =
  (count?: number): Missing =>
  (item) => {
    const map = levelNow();
    if (map.itemNumCur === (count ?? map.itemNumTotal - 1)) return null;
    return map.things.find((other) => other !== item.node && itemOf(other)?.isRight === false) ?? item.node;
  };

/** This condition must be true. Otherwise the item cannot be placed, and no other item hops as a hint. */
export const needsThat =
  (isSo: () => boolean): Missing =>
  ({ node }) =>
    isSo() ? null : node;

/** All these rules must be fulfilled. */
export const needsAll = (...rules: Missing[]): Missing =>
  naming(
    rules.flatMap(({ names = [] }) => names),
    (item, place) => {
      for (const rule of rules) {
        const missing = rule(item, place);
        if (missing) return missing;
      }
      return null;
    },
  );

/**
 * Returns the node that has to come first of all. This is `missing`, or a node that has to come even before `missing`.
 * Null if the item itself can come first.
 */
export function firstOf(item: AnyItem, missing = item.firstMissing()): Node | null {
  const asked = new Set([item.node]);
  let first = missing ?? item.node;
  while (!asked.has(first)) {
    asked.add(first);
    first = itemOf(first)?.firstMissing() ?? first;
  }
  return first === item.node ? null : first;
}

/** Lets the node that has to come first hop ("me first!") until the next touch. */
export function meFirst(item: AnyItem, missing: Node) {
  const first = firstOf(item, missing);
  if (!first) return;
  hop(first, true);
  levelNow().guide.remindOf(first);
}
