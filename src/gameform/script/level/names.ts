// A level's table names things, places and keys of their records. Whoever misspells one is told at once.

import { log } from '../../../engine';
import type { levelPutItem } from '../item/levelPutItem';
import type { LevelItemData } from '../records';
import type { levelMap } from './levelMap';

const KEYS: Record<keyof LevelItemData, true> = {
  uuid: true,
  targetNodeArr: true,
  areaNode: true,
  isPutOverCanMove: true,
  missGoes: true,
  initParent: true,
  bindNode: true,
  bindAddPos: true,
  bookNode: true,
  canPutNode: true,
};

export function checkItems(map: levelMap) {
  const { items, things, hideItemNode } = map;
  const wrong = (name: string, where: string) => log.error(`${map.node.name}: there is no "${name}" ${where}`);
  for (const row of items) {
    const { named, places, data } = row;
    const its = things.filter((thing) => map.rowOf(thing) === row);
    if (named && !its.length) wrong(named, 'among the things, or lines above have them all');
    if (places && !hideItemNode.children.some(({ name }) => name.includes(places))) wrong(places, 'among the places');
    for (const thing of its.slice(0, 1))
      for (const key of Object.keys((typeof data === 'function' ? data(thing) : data) ?? {}))
        if (!(key in KEYS)) wrong(key, `in the \`data\` of "${thing.name}"`);
  }
  for (const { name, state } of things) {
    const { missing, stuck } = (state.tss ?? {}) as Partial<levelPutItem>;
    for (const needed of [missing, stuck].flatMap((rule) => rule?.names ?? []))
      if (!map.thing(needed)) wrong(needed, `for which "${name}" could wait`);
  }
}
