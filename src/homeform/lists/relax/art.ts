// Pictures for the list of relaxing levels. The background is a bathroom.

import { art } from '../../../art/define.ts';
import { bathtubAt, COLOURS, plantAt, portholeAt, room, thing } from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

export default art({
  bg: room(
    {
      wall: COLOURS.sky,
      pattern: 'dots',
      wainscot: { look: 'tiles', height: 210, colours: ['#F4FCFF', '#D3EFFB'] },
      floor: COLOURS.sky,
      ground: 'tiles',
    },
    portholeAt(-480, 210, 84),
    bathtubAt(430, -190),
    plantAt(-700, -170, 'leafy', COLOURS.coral),
    thing('lotion-bottle', 700, -130, 90),
  ),
  ...levelPictures(1),
});
