// The guests in the photo at the end of the level.

import { bear, figure, penguin } from '../../art/animals.ts';
import { COLOURS, glow, line, oval, put, soft } from '../../art/rooms.ts';

const ANTLER = 'M40 92C60 60 66 30 58-12M62 48C84 44 100 28 104 4M62 18C46 12 38-2 36-18';
const antlers = [-1, 1]
  .map((side) => `<g transform="translate(210 0) scale(${side} 1)">${line(ANTLER, 18, '#9A6A45')}</g>`)
  .join('');

/** The reindeer, with its glowing nose. */
export const reindeer = figure(
  put(0, 44, antlers, 0, 0.9) +
    put(
      21,
      42,
      bear({ colour: '#B98256', mood: 'happy' }) +
        oval(210, 194, 62, 54, glow('#FF6B5CAA', '#FF6B5C00')) +
        oval(210, 194, 25, 22, soft('#F0503F')) +
        oval(201, 186, 8, 5, '#fff', 'opacity=".8"'),
      0,
      0.9,
    ),
  230,
);
export const neighbour = figure(penguin({ colour: COLOURS.leaf, mood: 'happy' }), 150);
