// The soldiers of the clay army, all of them cats.

import {
  arm,
  body as bodyOf,
  type Coat,
  catEyes,
  earLeft,
  earRight,
  head as headOf,
  mouthFor,
  NOSE,
} from '../../art/animals.ts';
import { darker, down, lighter, line, oval, path, rect, soft } from '../../art/rooms.ts';

const CLAY: Coat = {
  fur: ['#DB9F6C', '#BC7846'],
  stripe: '',
  paws: ['#CE9668', '#9C6643'],
  belly: ['#DBAA7E', '#D5A074', '#C58C60'],
  whiskers: '#A06C48',
};
const PLATE = '#A9745A';

/** Armour of small plates, from the shoulders to the knees. Like the cat, it is drawn in a square of 420 units. */
export const armour = (colour = PLATE) => {
  const rows = [262, 286, 310, 334];
  return [
    path('M146 250C180 264 240 264 274 250L300 352C250 368 170 368 120 352z', soft(colour)),
    ...rows.map((y, row) =>
      [0, 1, 2, 3, 4]
        .map((i) => {
          const wide = 22 + row * 3;
          const x = 210 + (i - 2) * (wide + 3) - wide / 2;
          return (
            rect(x, y, wide, 21, 5, down(lighter(colour, 0.22), darker(colour, 0.12))) +
            oval(x + wide / 2, y + 6, 2.6, 2.6, '#F3DDBB')
          );
        })
        .join(''),
    ),
    path('M150 246C186 262 234 262 270 246L262 268C232 278 188 278 158 268z', soft('#C8553F')),
  ].join('');
};

/** A knot of hair, with a ribbon. */
export const knot = (colour = '#8A5A42') =>
  [
    path('M190 70C176 40 196 18 216 22C240 24 244 52 230 70z', soft(colour)),
    line('M196 44C208 36 222 36 234 46', 4, lighter(colour, 0.3), 'opacity=".7"'),
    rect(186, 62, 48, 14, 7, soft('#C8553F')),
    path('M232 66l28-8-6 12 8 10-30-4z', '#B8452F'),
  ].join('');

export const shutEyes = () => catEyes(CLAY, 'asleep');
export const openEyes = () => catEyes(CLAY, 'calm');

export const soldier = (eyes = '') =>
  [
    bodyOf(CLAY),
    armour(),
    earLeft(CLAY),
    earRight(CLAY),
    headOf(CLAY),
    knot(),
    mouthFor('calm'),
    NOSE.replace(/fill="[^"]*"/, 'fill="#9C6041"'),
    eyes,
    arm(150, CLAY),
    arm(270, CLAY),
  ].join('');
