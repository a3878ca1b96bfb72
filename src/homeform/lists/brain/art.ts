// Pictures for the list of puzzle levels.

import { art, iconBody } from '../../../art/define.ts';
import { COLOURS, clockAt, frameAt, plantAt, room, shelfAt, thing } from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

export default art({
  bg: room(
    { wall: COLOURS.lilac, pattern: 'stars', floor: COLOURS.lilac, ground: 'carpet' },
    clockAt(-470, 210),
    frameAt(-670, 190, 130, 100, iconBody('puzzle-piece', 0, 0, 84, 10)),
    shelfAt(520, 130, 380),
    thing('books', 420, 176, 92),
    thing('globe-showing-asia-australia', 530, 178, 90),
    thing('telescope', 650, 178, 96),
    plantAt(-700, -180, 'leafy', COLOURS.honey),
    thing('game-die', 690, -190, 110, 12),
  ),
  ...levelPictures(3),
});
