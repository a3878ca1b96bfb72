// Pale pictures that show where items belong. They replace silhouettes if several items have the same outline.

import { type Art, svg } from './define.ts';
import { inside } from './paint.ts';

/** Returns a pale copy of each picture. The copy of "闹钟" is named "影闹钟". */
export const ghosts = <Things extends Record<string, Art>>(things: Things, strength = 0.4) =>
  Object.fromEntries(
    Object.entries(things).map(([name, thing]) => {
      if (thing.kind === 'target') throw new Error('ghosts() needs the original pictures, not their silhouettes');
      const [width, height] = thing.kind === 'icon' ? [thing.size, thing.size] : [thing.width, thing.height];
      const body = `<g opacity="${strength}">${inside(thing, width / 2, height / 2)}</g>`;
      return [`影${name}`, svg(width, height, body, { density: 1 })];
    }),
  ) as { [Name in keyof Things & string as `影${Name}`]: Art };
