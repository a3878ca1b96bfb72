// Levels for special guests: a rosy parlour, and its treats.

import { art } from '../../../art/define.ts';
import { COLOURS, mirrorAt, paw, plantAt, room, sofaAt, thing } from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

const toes = `<g transform="scale(1.600)">${paw('#FF9CB0')}</g>`;

export default art({
  bg: room(
    { wall: COLOURS.rose, pattern: 'hearts', floor: COLOURS.rose, ground: 'carpet' },
    mirrorAt(-520, 150),
    sofaAt(560, -170, COLOURS.rose),
    plantAt(-720, -180, 'leafy', COLOURS.honey),
    thing('crown', 560, 150, 120, 6),
  ),
  ...levelPictures(5, {
    8: [toes, 'scissors'],
    9: ['soft-ice-cream', 'ice', 'shaved-ice'],
    10: ['desktop-computer', 'package'],
    11: ['polar-bear', 'soap'],
    12: ['cow-face', 'hammer'],
    13: ['memo', 'sun'],
    18: ['mobile-phone', 'sparkles'],
    30: ['woman-blonde-hair', 'artist-palette'],
    32: ['soft-ice-cream', 'strawberry', 'glass-of-milk'],
    39: ['mobile-phone', 'screwdriver', 'battery'],
    53: ['foot', 'nail-polish'],
    60: ['t-shirt', 'bubbles', 'basket'],
  }),
});
