// The pâtisserie.

import { pictures } from '../../engine';
import { priceShop } from '../../gameform/script/cut/priceScene';
import type art from './art';
import sheet from './art?sheet';
import { GOODS } from './goods';
import hint from './hint.webp';
import { levelMap84 } from './rules';
import sounds from './sounds';

/**
 * The letters in `goods` must match each `taskName` in rules.ts and the picture names in art.ts.
 * The shapes come from the same GOODS that art.ts draws with, and `people` repeats the names given
 * to `shoppers`.
 */
export default priceShop(84, levelMap84, {
  pic: pictures<typeof art>(sheet),
  sheet,
  hint,
  sounds,
  people: ['star', 'builder', 'rocker'],
  goods: [
    ['a', GOODS.a],
    ['b', GOODS.b],
    ['d', GOODS.d],
  ],
  crumbs: [0xf7ce86, 0xffffff, 0xf0617a, 0xe3a95c],
});
