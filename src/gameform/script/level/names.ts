// Checks the names in the item table of a level, so that misspelt ones are reported when the level starts.

import { log, type Node } from '../../../engine';
import type { levelPutItem } from '../item/levelPutItem';
import type { Level } from './Level';

interface Table extends Level {
  readonly items: readonly { named?: string; places?: unknown }[];
  rowOf(thing: Node): unknown;
}

export function checkItems(map: Table) {
  const { items, things, hideItemNode } = map;
  const wrong = (name: string, where: string) => log.error(`${map.node.name}: there is no "${name}" ${where}`);
  for (const row of items) {
    const { named, places } = row;
    if (named && !things.some((thing) => map.rowOf(thing) === row))
      wrong(named, 'among the items, or earlier rows match all of them');
    if (typeof places === 'string' && !hideItemNode.children.some(({ name }) => name.includes(places)))
      wrong(places, 'among the places');
  }
  for (const { name, state } of things) {
    const { missing, stuck } = (state.tss ?? {}) as Partial<levelPutItem>;
    for (const needed of [missing, stuck].flatMap((rule) => rule?.names ?? []))
      if (!map.thing(needed)) wrong(needed, `although "${name}" waits for it`);
  }
}
