// Nobody knows how to go on, so what is due hops, again and again. Nothing lies about: the rest is in a bag. Or everything
// lies somewhere, and yet the level is not won: something is in somebody else's place, or it was left open.

import type { Node } from '../../../engine';
import { levelDoor } from '../item/levelDoor';
import { levelPutItem } from '../item/levelPutItem';
import { hop } from '../item/missing';
import type { levelMap } from './levelMap';

const isAstray = ({ state: { tss } }: Node) => tss instanceof levelPutItem && tss.counts !== undefined && !tss.isAdd;

/** Doors, drawers and lids that have to be shut. */
function openOnes(node: Node): Node[] {
  if (!node.active) return [];
  const door = node.getComponent(levelDoor);
  return door?.uuid && door.isOpen ? [node] : node.children.flatMap(openOnes);
}

/** Nobody has touched anything yet: one thing after the other hops, rubbish first. */
export function invite({ things, dropItemNode }: levelMap, turn: number) {
  const ready = things.filter(({ state: { tss } }) => tss && !tss.isPutOver);
  const rubbish = ready.filter(({ parent }) => parent === dropItemNode);
  const all = rubbish.length ? rubbish : ready;
  const next = all[turn % all.length];
  if (next) hop(next);
}

export function remind({ things, view }: levelMap) {
  const items = things.flatMap(({ state }) => state.tss ?? []);
  const left = things.filter(({ state }) => state.tss && !state.tss.isPutOver);
  const [hidden] = left;
  if (hidden && left.every(({ state }) => state.hiddenBy)) return hop(hidden);
  if (!items.length || items.some(({ isPutOver, isHeld }) => !isPutOver || isHeld)) return;
  const astray = things.filter(isAstray);
  for (const node of astray.length ? astray : openOnes(view)) hop(node);
}
