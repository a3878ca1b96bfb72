// Whoever stops is shown how it goes on. What can be done now hops: rubbish is thrown away first, then what has a free
// place. If there is nothing of the kind, something lies in somebody else's place, is still in its bag, or was left open.

import type { Node } from '../../../engine';
import { LevelDoor } from '../item/LevelDoor';
import { levelPutItem } from '../item/levelPutItem';
import { firstOf } from '../item/missing';
import type { levelMap } from '../level/levelMap';
import { seenOf } from '../level/sight';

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
  return !(item instanceof levelPutItem) || !item.data.targetNodeArr.length || item.freePlace !== undefined;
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
