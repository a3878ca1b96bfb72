// Finds the nodes that are due, in this order:
// 1. rubbish
// 2. items with a free place
// 3. items that lie in a place where they do not count
// 4. nodes that keep items from being put away, such as the bag that contains an item
// 5. open doors, drawers and lids

import { distance, type Node } from '../../../engine';
import { LevelDoor } from '../item/LevelDoor';
import { levelPutItem } from '../item/levelPutItem';
import { firstOf } from '../item/missing';
import type { Level } from '../level/Level';
import { seenOf } from '../level/sight';
import type { Move } from './pointing';

/** Whether an item lies in a place where it does not count, for example in the place of another item. */
const isMisplaced = ({ state: { tss } }: Node) => tss?.isPutOver === true && !tss.isRight;

/** Returns the open doors, drawers and lids that have to be closed. */
function openOnes(node: Node): Node[] {
  if (!node.active) return [];
  const door = node.getComponent(LevelDoor);
  return door?.counts && door.isOpen ? [node] : node.children.flatMap(openOnes);
}

/** Whether an item can be put away now. */
function isReady(node: Node): boolean {
  const item = node.state.tss!;
  if (node.state.hiddenBy || !node.activeInHierarchy || item.firstMissing()) return false;
  return !(item instanceof levelPutItem) || !item.data.targetNodeArr.length || item.freePlace !== undefined;
}

/**
 * Returns the move to an item's destination, or a tap if the item has to stay where it is. Null if it has no
 * destination.
 */
export function moveOf(thing: Node): Move | null {
  const item = thing.state.tss;
  if (!item) return { thing };
  const { destination, gesture, heldAngle } = item;
  if (!destination) return null;
  const goal = thing.parent!.toWorld(destination);
  return distance(goal, thing.toWorld()) < 1 ? { thing } : { thing, to: goal, does: gesture, angle: heldAngle };
}

/** Returns the nodes that are due: the first group in the order above that is not empty. */
export function thingsDue({ things, view, dropItemNode }: Level): Node[] {
  const loose = things.filter(({ state: { tss } }) => tss?.data && !tss.isPutOver);
  const ready = loose.filter(isReady);
  const rubbish = ready.filter(({ parent }) => parent === dropItemNode);
  if (rubbish.length) return rubbish;
  if (ready.length) return ready;
  const misplaced = things.filter(isMisplaced);
  if (misplaced.length) return misplaced;
  if (!loose.length) return openOnes(view);
  // For an item that is still in a bag, the bag is due, not what the item waits for.
  const awaited = loose.flatMap(({ state }) => state.hiddenBy ?? firstOf(state.tss!) ?? []);
  return [...new Set((awaited.length ? awaited : loose).map(seenOf))];
}
