// The pictures of all goods, named by their IDs.

import { type Art, svg } from '../../art/define.ts';
import { put } from '../../art/paint.ts';
import { food } from './food.art.ts';
import { nest } from './nest.art.ts';
import { table } from './table.art.ts';
import { toy } from './toy.art.ts';
import { tree } from './tree.art.ts';
import type { Furnishing } from './worn.art.ts';

const ALL = {
  1001: [food, 270, 210],
  1002: [toy, 290, 170],
  1003: [table, 300, 220],
  1004: [nest, 340, 270],
  1005: [tree, 310, 430],
} satisfies Record<number, [Furnishing, width: number, height: number]>;

/** Draws all goods, new or worn out. Each stands on the lower edge of its picture. */
export const furnishings = (isWorn: boolean) =>
  Object.fromEntries(
    Object.entries(ALL).map(([id, [draw, width, height]]) => [
      `texture/build${id}${isWorn ? '_1' : ''}`,
      svg(width, height, put(width / 2, height, draw(isWorn)), { density: isWorn ? 0.8 : 1.4 }),
    ]),
  ) as Record<`texture/build${keyof typeof ALL}`, Art>;
