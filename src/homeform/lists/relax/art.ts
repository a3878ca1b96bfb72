// Levels to unwind with: a bathroom, and what is washed and cared for.

import { art } from '../../../art/define.ts';
import {
  bathtubAt,
  COLOURS,
  line,
  oval,
  path,
  plantAt,
  portholeAt,
  rect,
  room,
  soft,
  thing,
} from '../../../art/rooms.ts';
import { levelPictures } from '../picture.art.ts';

const fan =
  oval(0, -8, 42, 42, '#FFFFFF') +
  [0, 120, 240]
    .map(
      (turn) =>
        `<g transform="translate(0 -8) rotate(${turn})">${path('M0 0C-22-10-18-36 4-36 18-30 10-10 0 0z', soft(COLOURS.blue))}</g>`,
    )
    .join('') +
  oval(0, -8, 8, 8, COLOURS.coral) +
  rect(-6, 34, 12, 10, 2, COLOURS.stone) +
  rect(-26, 42, 52, 10, 5, soft(COLOURS.blue));

const vacuum =
  line('M18 10C40-10 30-50-4-44l-22 60', 9, '#8F6ACB') +
  rect(-48, 24, 42, 16, 8, COLOURS.ink) +
  rect(-4, 0, 54, 40, 20, soft(COLOURS.lilac)) +
  oval(36, 38, 11, 11, COLOURS.ink) +
  oval(8, 38, 9, 9, COLOURS.ink);

const washingMachine =
  rect(-42, -50, 84, 100, 14, soft('#F4F7FA')) +
  rect(-30, -42, 30, 9, 4, COLOURS.sky) +
  oval(26, -37, 6, 6, COLOURS.coral) +
  oval(0, 10, 31, 31, '#B9C8D6') +
  oval(0, 10, 25, 25, soft(COLOURS.blue)) +
  line('M-20 14q10-8 20 0t20 0', 5, '#fff');

const belly = oval(0, 0, 52, 48, soft('#FFD3B0')) + oval(0, 6, 8, 10, '#D98A66') + line('M-8-6q8-7 16 0', 4, '#D98A66');

const carpet =
  rect(-50, -30, 100, 62, 10, soft(COLOURS.coral)) +
  rect(-38, -18, 76, 38, 7, soft(COLOURS.honey)) +
  oval(0, 1, 18, 12, '#FFF6E6') +
  oval(-22, 10, 13, 8, COLOURS.cocoa, 'opacity=".55"');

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
  ...levelPictures(1, {
    3: ['framed-picture', 'bubbles'],
    16: ['nose', 'magnifying-glass-tilted-left'],
    23: ['man-beard', 'razor'],
    25: [carpet, 'soap'],
    29: ['black-cat', 'package', 'fish'],
    35: ['ring-buoy', 'water-wave'],
    41: ['cat-face', 'bathtub', 'bubbles'],
    48: ['tooth', 'toothbrush'],
    49: ['ice', 'sponge'],
    54: ['automobile', 'bubbles'],
    55: ['shallow-pan-of-food', 'sponge'],
    59: [fan, 'dashing-away'],
    61: ['ear', 'feather'],
    63: ['television', 'wrench'],
    67: ['bicycle', 'sponge'],
    68: [vacuum, 'sparkles'],
    72: ['foot', 'bucket'],
    74: ['dagger', 'sparkles'],
    75: ['scissors', 'hair-pick'],
    76: ['lipstick', 'mirror'],
    79: [washingMachine, 'socks'],
    82: ['couch-and-lamp', 'broom'],
    83: ['window', 'sponge'],
    85: [belly, 'sparkles'],
    88: ['cat-face', 'shopping-cart'],
    93: ['mouth', 'razor'],
  }),
});
