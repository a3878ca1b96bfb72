// Pictures for the list of VIP levels. The background is a pink parlour.

import { art } from '../../../art/define.ts';
import { COLOURS, mirrorAt, plantAt, room, sofaAt, thing } from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

export default art({
  bg: room(
    { wall: COLOURS.rose, pattern: 'hearts', floor: COLOURS.rose, ground: 'carpet' },
    mirrorAt(-520, 150),
    sofaAt(560, -170, COLOURS.rose),
    plantAt(-720, -180, 'leafy', COLOURS.honey),
    thing('crown', 560, 150, 120, 6),
  ),
  ...levelPictures(5),
});
