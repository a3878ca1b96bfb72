// Whoever stops is shown how it goes on. What can be done now hops: rubbish is thrown away first, then what has a free
// place. If there is nothing of the kind, something lies in somebody else's place, is still in its bag, or was left open.

import { distance, type Node } from '../../../engine';
import { LevelDoor } from '../item/LevelDoor';
import { levelPutItem } from '../item/levelPutItem';
import { firstOf } from '../item/missing';
import type { Level } from '../level/Level';
import { seenOf } from '../level/sight';
import type { Move } from './pointing';

/** It lies in somebody else's place. */
const isMisplaced = ({ state: { tss } }: Node) => tss?.isPutOver === true && !tss.isRight;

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
  return !(item instanceof levelPutItem) || !item.data.targetNodeArr.length || item.freePlace !== undefined;
}

/** How a thing is moved: to its place, or out of the picture; what stays where it is, is tapped. Null: nobody knows. */
export function moveOf(thing: Node): Move | null {
  const item = thing.state.tss;
  if (!item) return { thing };
  const { destination, gesture, heldAngle } = item;
  if (!destination) return null;
  const goal = thing.parent!.toWorld(destination);
  return distance(goal, thing.toWorld()) < 1 ? { thing } : { thing, to: goal, does: gesture, angle: heldAngle };
}

/** Of things that are to be put away, those that can be done now. */
export function thingsDue({ things, view, dropItemNode }: Level): Node[] {
  const loose = things.filter(({ state: { tss } }) => tss?.data && !tss.isPutOver);
  const ready = loose.filter(isReady);
  const rubbish = ready.filter(({ parent }) => parent === dropItemNode);
  if (rubbish.length) return rubbish;
  if (ready.length) return ready;
  const misplaced = things.filter(isMisplaced);
  if (misplaced.length) return misplaced;
  if (!loose.length) return openOnes(view);
  // What is still in its bag asks for nothing else yet.
  const awaited = loose.flatMap(({ state }) => state.hiddenBy ?? firstOf(state.tss!) ?? []);
  return [...new Set((awaited.length ? awaited : loose).map(seenOf))];
}
