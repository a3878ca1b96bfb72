// The second style: a fireplace, and snow outside.

import { art, iconBody } from '../../../art/define.ts';
import {
  at,
  buntingAt,
  COLOURS,
  darker,
  down,
  frameAt,
  gleam,
  glow,
  heart,
  lamplight,
  lighter,
  line,
  oval,
  path,
  paw,
  pendantAt,
  plantAt,
  put,
  rect,
  room,
  rugAt,
  shadowed,
  shining,
  sofaAt,
  soft,
  windowAt,
} from '../../../art/rooms.ts';
import { HORIZON, LEDGE } from '../../places.ts';

/**
 * Picked by (i * 3 + row) % 4, which never gives the same shade to neighbours in a row or in a
 * column: row 0 begins 0, 3, 2, 1 and row 1 begins 3, 2, 1, 0.
 */
const STONES = ['#E9B79C', '#F2C9AE', '#DFA88E', '#F6D6BE'];

/** The mantelpiece is at the position of `LEDGE`. */
const fireplace = () => {
  // Height from the hearth's base up to the ledge: 44 + 60 + 22 = 126. The base is at HORIZON - 22
  // = -82, and -82 + 126 is LEDGE.y again, so moving either constant keeps the mantelpiece in
  // place.
  const high = LEDGE.y - HORIZON + 22;
  const half = 128;
  // Four rows of six, with gaps of 4 and odd rows shifted by 20 like brickwork. Row 0 ends at -128
  // + 220 + 40 = 132, beyond the half width of 128, which is why the stones are clipped.
  const stones = Array.from({ length: 24 }, (_, i) => {
    const [row, column] = [Math.floor(i / 6), i % 6];
    return rect(-half + column * 44 - (row % 2) * 20, -high + 8 + row * 30, 40, 26, 8, STONES[(i * 3 + row) % 4]!);
  });
  return at(
    LEDGE.x,
    HORIZON - 22,
    [
      shadowed(rect(-half - 6, -high, half * 2 + 12, high, 10, soft('#D89F86'))),
      `<clipPath id="stones">${rect(-half, -high, half * 2, high, 8, '#fff')}</clipPath><g clip-path="url(#stones)">${stones.join('')}</g>`,
      path('M-74 0v-64c0-44 148-44 148 0v64z', down('#4A2A24', '#8A3F24')),
      rect(-half - 20, -10, half * 2 + 40, 18, 8, soft('#C98E76')),
      shadowed(rect(-half - 26, -high - 8, half * 2 + 52, 26, 10, soft(COLOURS.cocoa))),
      gleam(-half - 10, -high - 4, half * 2 + 20, 5, 0.4),
    ].join(''),
  );
};

/**
 * Uses the same origin as the fireplace, so both must move together. The highest tongue reaches 84
 * and stays under the arch, which is about 97 high in the middle. The flames are separate because
 * they are drawn with the lamplight, after the furniture.
 */
const flames = at(
  LEDGE.x,
  HORIZON - 22,
  [
    oval(0, -40, 190, 130, glow('#FFB15C88', '#FFB15C00')),
    path('M-44-6C-62-40-30-54-34-84-8-70-12-50-4-40-2-60 8-74 22-80 16-56 54-44 40-6z', down('#FFC457', '#FF7A4A')),
    path('M-22-6c-10-20 8-28 8-46 14 8 12 20 16 26 4-8 8-12 14-14-2 12 16 18 6 34z', down('#FFF3B0', '#FFC457')),
    line('M-50-6H50M-36-14L40-2', 13, '#8A5230'),
  ].join(''),
);

/**
 * The key must equal roomOf(10002), since the room is looked up by that path. The second lamplight
 * shares its x of -700 with the pendant lamp.
 */
export default art({
  'bg/bg2': {
    density: 1,
    ...room(
      {
        light: 'lamp',
        wall: ['#FFDCC4', '#F7B79C'],
        pattern: 'hearts',
        ink: ['#FFFFFF', 0.42],
        horizon: HORIZON,
        ground: 'parquet',
        wainscot: { look: 'panels', height: 128, colours: ['#FFF3E2', '#F3D5B4'] },
        skirting: '#FFE7C7',
      },
      windowAt(-12, 196, COLOURS.coral, 'snow', { width: 220, height: 170 }),
      frameAt(-300, 226, 96, 96, put(0, 3, paw(COLOURS.coral), 0, 1), COLOURS.wood),
      frameAt(-214, 130, 62, 62, put(0, 0, heart(COLOURS.rose), 0, 0.9), COLOURS.cocoa),
      frameAt(318, 214, 118, 88, iconBody('fish', 0, 0, 70, 8), COLOURS.honey),
      sofaAt(-800, -100, COLOURS.leaf, 300),
      plantAt(806, -110, 'ball', COLOURS.coral, 1.4),
      fireplace(),
      rugAt(10, -248, 700, 184, [COLOURS.coral, '#FFE1C9', '#FFF4E4']),
      buntingAt(-420, 366, 640, [COLOURS.coral, COLOURS.honey, COLOURS.leaf, lighter(COLOURS.coral, 0.5)]),
      buntingAt(430, 366, 640, [COLOURS.honey, COLOURS.coral, lighter(COLOURS.coral, 0.5), COLOURS.leaf]),
      pendantAt(-700, 190, darker(COLOURS.honey, 0.05), 130),
      shining(flames, lamplight(LEDGE.x, -110, 330, 210), lamplight(-700, 130, 230, 200)),
    ),
  },
});
