// Pictures for the list of tidying levels. The background is a store room with shelves.

import { art } from '../../../art/define.ts';
import { basketAt, COLOURS, plantAt, room, shelfAt, thing, windowAt } from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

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
  ...levelPictures(2),
});
