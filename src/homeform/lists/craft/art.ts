// Pictures for the list of craft levels. The background is a workshop.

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
  ...levelPictures(4),
});
