// Levels to make things in: a workshop, and what comes out of it.

import { art } from '../../../art/define.ts';
import { boxAt, COLOURS, pendantAt, plantAt, room, shelfAt, thing, windowAt } from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

export default art({
  bg: room(
    { wall: COLOURS.mint, pattern: 'checks', ground: 'parquet' },
    windowAt(-510, 170, COLOURS.honey),
    pendantAt(-210, 250, COLOURS.coral),
    shelfAt(520, 130, 380),
    thing('toolbox', 420, 174, 92),
    thing('paintbrush', 530, 174, 86, 20),
    thing('thread', 630, 174, 84),
    plantAt(-700, -180, 'leafy', COLOURS.coral),
    boxAt(690, -210, 190, 120),
  ),
  ...levelPictures(4, {
    20: ['motorcycle', 'wrench'],
    28: ['sushi', 'bento-box', 'chopsticks'],
    31: ['nail-polish', 'ring'],
    37: ['desktop-computer', 'gear'],
    38: ['bubble-tea', 'teapot'],
    46: ['rocket', 'star'],
    50: ['lobster', 'hot-pepper'],
    51: ['automobile', 'taxi'],
    58: ['artist-palette', 'paintbrush'],
    65: ['bowl-with-spoon', 'strawberry'],
    71: ['door', 'money-bag'],
    77: ['lotus', 'candle'],
    78: ['lipstick', 'fire'],
    86: ['folding-hand-fan', 'droplet'],
    89: ['crab', 'steaming-bowl'],
    90: ['moon-cake', 'full-moon'],
  }),
});
