// A sledge with a block of ice as its counter.

import { pictures } from '../../engine';
import { priceShop } from '../../gameform/script/cut/priceScene';
import type art from './art';
import sheet from './art?sheet';
import { GOODS } from './goods';
import hint from './hint.webp';
import { levelMap91 } from './rules';
import sounds from './sounds';

export default priceShop(91, levelMap91, {
  pic: pictures<typeof art>(sheet),
  sheet,
  hint,
  sounds,
  people: ['gentleman', 'girl', 'granny'],
  goods: [
    ['f', GOODS.f],
    ['e', GOODS.e],
    ['c', GOODS.c],
  ],
  standing: { bubble: -60, card: { x: 300, y: 134 }, cat: 540 },
  crumbs: [0xffe3a0, 0xffffff, 0x9b7be0, 0xe3c05c],
});
