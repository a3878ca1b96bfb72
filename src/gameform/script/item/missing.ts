// "What is missing?" One rule of an item answers it, for things, lids, doors, bins and counts alike: it decides whether
// a drop holds, and it tells who hops as "me first". As soon as nothing is missing any more, what lies there counts.

import type { Node } from '../../../engine';
import { type Level, levelNow } from '../level/Level';
import { hop } from '../motions';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';

declare module '../../../engine/node' {
  interface NodeState {
    /** A lid, door, drawer or box stands open. */
    isOpen?: boolean;
  }
}

type AnyItem = levelItem<Level, Partial<LevelItemData>>;

/**
 * Answers what has to be seen to before an item may lie in a place; nothing: it may. An item that answers itself may not
 * lie there either, but there is nothing to point at.
 */
export interface Missing {
  (item: AnyItem, place: Node | null): Node | null | undefined;
  /** The names that it looks for; they are checked when the level starts. */
  names?: string[];
}

/** A thing by name, wherever it hangs at the moment, or any other node: looked up when it is needed. */
type Look = string | (() => Node | null | undefined);

const find = (look: Look) => (typeof look === 'string' ? levelNow().thing(look) : look());

/** Remembers what a rule looks for, so that no name is misspelt in silence. */
const naming = (looks: Look[], rule: Missing): Missing =>
  Object.assign(rule, { names: looks.filter((look) => typeof look === 'string') });

const itemOf = (node: Node) => node.getComponent(levelItem);

/** These must lie in their places first. */
export const needs = (...things: Look[]): Missing =>
  naming(things, () => {
    for (const look of things) {
      const thing = find(look);
      if (thing && itemOf(thing)?.isPutOver === false) return thing;
    }
    return null;
  });

/** Something must lie in these places: of things that look alike any will do. */
export const needsFilled =
  (...places: string[]): Missing =>
  () => {
    const { hideItemNode, things } = levelNow();
    const free = hideItemNode.children.find(({ name, state }) => places.includes(name) && !state.lock);
    return (
      free && things.find(({ state: { tss } }) => tss?.isPutOver === false && tss.data.targetNodeArr?.includes(free))
    );
  };

/** These lids, doors or boxes must stand open. */
export const needsOpen = (...lids: Look[]): Missing =>
  naming(lids, () => lids.map(find).find((lid) => lid && !lid.state.isOpen));

/** The level's count must stand there; without a number all else must be done. */
export const needsCount =
  (count?: number): Missing =>
  (item) => {
    const map = levelNow();
    if (map.itemNumCur === (count ?? map.itemNumTotal - 1)) return null;
    return map.things.find((other) => other !== item.node && itemOf(other)?.isRight === false) ?? item.node;
  };

/** Waits until this is true; nothing hops meanwhile. */
export const needsThat =
  (isSo: () => boolean): Missing =>
  ({ node }) =>
    isSo() ? null : node;

/** The first that any of these rules names. */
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
 * Follows what is missing from one thing to the next, and answers the one to begin with; null if nothing else is
 * missing.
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

/** Lets the missing thing hop ("me first!") until the player does something. */
export function meFirst(item: AnyItem, missing: Node) {
  const first = firstOf(item, missing);
  if (!first) return;
  hop(first, true);
  levelNow().guide.pointAt(first);
}
