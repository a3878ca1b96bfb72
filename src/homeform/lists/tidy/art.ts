// Levels to put away: a store room with shelves, and what belongs on them.

import { art } from '../../../art/define.ts';
import {
  basketAt,
  COLOURS,
  plantAt,
  put,
  rect,
  room,
  shelfAt,
  soft,
  thing,
  windowAt,
  words,
} from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

const characters = [
  ['汉', -26, 0, 6],
  ['字', 26, 4, -6],
] as const;
const tiles = characters
  .map(([letter, x, y, turn]) =>
    put(
      x,
      y,
      rect(-24, -24, 48, 52, 10, '#D98A52') + rect(-24, -26, 48, 48, 10, soft('#FFF1DA')) + words(letter, 0, 13, 40),
      turn,
    ),
  )
  .join('');

export default art({
  bg: room(
    { wall: COLOURS.honey, pattern: 'stripes' },
    windowAt(-510, 170, COLOURS.mint),
    shelfAt(520, 120, 380),
    thing('books', 420, 166, 92),
    thing('teddy-bear', 530, 170, 100),
    plantAt(640, 120, 'snake', COLOURS.coral, 0.7),
    basketAt(-690, -200, 190, 120),
    thing('package', 680, -160, 170),
  ),
  ...levelPictures(2, {
    1: ['lipstick', 'lotion-bottle', 'mirror'],
    2: ['alarm-clock', 'books', 'crayon'],
    4: ['shallow-pan-of-food', 'kitchen-knife'],
    6: ['hammer', 'scissors', 'wrench'],
    7: ['dress', 't-shirt', 'high-heeled-shoe'],
    15: ['shortcake', 'doughnut', 'cupcake'],
    22: ['file-cabinet', 'droplet'],
    27: ['bed', 'teddy-bear'],
    33: ['glass-of-milk', 'broccoli', 'egg'],
    36: [tiles],
    40: ['luggage', 'camera', 'sunglasses'],
    42: ['toolbox', 'screwdriver'],
    43: ['running-shoe', 'hiking-boot'],
    45: ['meat-on-bone', 'ear-of-corn', 'shrimp'],
    52: ['mirror', 'nail-polish', 'ribbon'],
    70: ['pot-of-food', 'egg'],
    80: ['wine-glass', 'bottle-with-popping-cork'],
  }),
});
