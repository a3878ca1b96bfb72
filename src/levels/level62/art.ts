// A stall in the bazaar at sunset, with the most precious nut cake in town.

import { curledBody, curledHead } from '../../art/animals/curled.ts';
import { cuttery } from '../../art/cutting.ts';
import { art, svg } from '../../art/define.ts';
import { shoppers } from '../../art/people.ts';
import {
  at,
  awningAt,
  basketAt,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  lanternAt,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  repeated,
  round,
  scatter,
  shadowed,
  shining,
  soft,
  standsAt,
  street,
  words,
  worktopAt,
} from '../../art/rooms.ts';
import { jar } from '../../art/things.ts';
import { SLAB } from './slab.ts';

const { width, height } = SLAB;

// ---- the cake

/** Nuts and fruit in the cake. The origin is the middle of each. */
const NUTS = [
  // A walnut half.
  `${oval(0, 0, 24, 18, round('#E0AC6C'))}${line('M-17-3q6-7 11-1t11 0 10-2M-14 7q6-5 10 0t10 0 8-2', 3, '#B37A42', 'opacity=".6"')}`,
  // An almond.
  `${path('M-20 0C-12-16 8-15 22 0C8 15-12 16-20 0z', soft('#C98446'))}${line('M-12-2C-4-7 6-7 14-2M-11 3C-3 7 6 6 13 3', 2.5, '#8F552A', 'opacity=".6"')}`,
  // A red date.
  `${oval(0, 0, 21, 14, round('#C6463C'))}${line('M-12-3q6 5 12 0t12 1', 2.5, '#8E2A2A', 'opacity=".6"')}`,
  // A green raisin.
  oval(0, 0, 12, 9, round('#A9C65A')),
  // A pistachio.
  `${oval(0, 0, 14, 9, round('#8DBB58'))}${line('M-9-1q9 5 18 0', 2.5, '#5F8A38')}`,
  // A dark raisin.
  oval(0, 0, 11, 8, round('#7A4A6A')),
  // A cashew.
  `<path d="M-14 6C-14-10 10-14 15 2" fill="none" stroke="#F3D6A0" stroke-width="12" stroke-linecap="round"/><path d="M-12 2C-10-8 6-10 11-2" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".5"/>`,
];

const cake = svg(
  width,
  height,
  [
    rect(0, 0, width, height, 22, down('#E8AC62', '#CF8440')),
    scatter(260, width, height, (x, y, i) => oval(x, y, 2.6, 1.8, i % 3 ? '#FFF0C8' : '#A8622C', 'opacity=".7"')),
    ...Array.from({ length: 13 * 8 }, (_, i) => {
      // Shifted rows with small irregularities.
      const [column, row] = [i % 13, Math.floor(i / 13)];
      const x = (column + (row % 2) / 2 + 0.25 + (((i * 37) % 11) - 5) / 40) * (width / 13);
      const y = (row + 0.5 + (((i * 53) % 13) - 6) / 40) * (height / 8);
      const nut = NUTS[(i * 3 + row * 5 + ((i * i) % 4)) % NUTS.length]!;
      return put(
        x,
        y,
        oval(2, 5, 18, 12, '#8A4A1E', 'opacity=".25"') + nut,
        (i * 67) % 360,
        0.9 + ((i * 7) % 5) * 0.05,
      );
    }),
    oval(width * 0.32, height * 0.2, width * 0.4, height * 0.4, glow('#FFF6D870', '#FFF6D800')),
  ].join(''),
  { density: 1.1 },
);

/** The side of the cake, with cut nuts and fruit in it. */
const side = svg(
  width,
  30,
  [
    rect(0, 0, width, 30, 0, down('#C67B39', '#A8602A', '#7E431C')),
    scatter(64, width, 26, (x, y, i) =>
      oval(x, y + 2, 7 + (i % 4) * 2, 4 + (i % 3), ['#E9C48A', '#C6463C', '#9DBB58', '#D99A5A', '#F3D6A0'][i % 5]!),
    ),
    rect(0, 0, width, 5, 0, '#F3C283', 'opacity=".6"'),
    rect(0, 24, width, 6, 0, '#5E2F14', 'opacity=".45"'),
  ].join(''),
);

// ---- the stall

/** A woven cloth with a diamond pattern. */
const weave = repeated(
  1800,
  460,
  [120, 120],
  `${path('M60 6L114 60 60 114 6 60z', '#D9574A')}${path('M60 26L94 60 60 94 26 60z', '#FFD27A')}${path('M60 44L76 60 60 76 44 60z', '#3F8F86')}${path('M0-14L14 0 0 14-14 0zM120-14L134 0 120 14 106 0zM0 106L14 120 0 134-14 120zM120 106L134 120 120 134 106 120z', '#FFF1DA')}`,
);

const board = at(
  -214,
  -158,
  shadowed(
    `${rect(-352, -178, 704, 372, 46, darker('#D9A066', 0.24))}${rect(-352, -190, 704, 372, 46, down('#F3CB94', '#DFAA6C'))}${[-130, -76, -20, 36, 92, 146].map((y, i) => line(`M-320 ${y}q160 ${i % 2 ? 10 : -9} 320 0t320 0`, 3, '#B97A40', 'opacity=".28"')).join('')}${gleam(-310, -181, 620, 7, 0.5)}`,
  ),
);

/** A price tag at the left end of the stall. */
const priceTag = at(
  -560,
  120,
  `${line('M-40-64L0-100L40-64', 4, COLOURS.cocoa)}${shadowed(rect(-82, -64, 164, 118, 18, soft('#FFF3DA')), 'lift')}${rect(-74, -56, 148, 102, 12, 'none', 'stroke="#D9574A" stroke-width="4"')}${words('切糕', 0, -14, 40, '#D9574A')}${words('50克15元', 0, 28, 27)}`,
);

export default art({
  room: street(
    { light: 'sunset', colour: '#F2B279' },
    at(-640, 0, rect(-16, -420, 32, 520, 10, soft('#A9592C'))),
    at(640, 0, rect(-16, -420, 32, 520, 10, soft('#A9592C'))),
    awningAt(0, 420, 1800, '#D9574A', 74),
    worktopAt(50, -420, 'wood', '#A9592C', '#C98A55', false),
    at(
      0,
      38,
      rect(-900, 0, 1800, 460, 0, '#F2B279') +
        put(-900, 0, weave) +
        rect(-900, 0, 1800, 460, 0, down('#FFE2B855', '#FFD9A826', '#8A3A2A40')),
    ),
    at(0, 50, rect(-900, 0, 1800, 16, 0, down('#E9B27E', '#B56E3A'))),
    standsAt(jar('#8DBB58', 74, 92), -330, 34),
    standsAt(jar('#C6463C', 74, 92), -246, 34),
    basketAt(-424, 34, 110, 66),
    board,
    priceTag,
    shining(lanternAt(-250, 262, '#FF8A55', 0.72), lanternAt(250, 262, '#FFB03B', 0.72)),
  ),
  cake,
  side,
  ...cuttery({ knife: '#D9574A', scale: '#3F9F92', rim: '#FFE3AE', long: height + 90 }),
  ...shoppers('granny', 'woodcutter', 'boy'),
  receipt: svg(
    400,
    500,
    `${path('M0 14a14 14 0 0 1 14-14h372a14 14 0 0 1 14 14v470l-25-16-25 16-25-16-25 16-25-16-25 16-25-16-25 16-25-16-25 16-25-16-25 16-25-16-25 16-25-16-25 16z', down('#FFFFFF', '#FFF3DC'))}${rect(40, 104, 320, 4, 2, lighter(COLOURS.ink, 0.5))}${rect(40, 300, 320, 4, 2, lighter(COLOURS.ink, 0.5))}`,
    { shadow: 'lift', density: 1 },
  ),
  /** An embroidered cap for the cat. */
  cap: svg(
    150,
    76,
    `${path('M10 60C6 20 40 2 75 2s69 18 65 58C100 74 50 74 10 60z', soft('#3F8F86'))}${path('M8 50C50 66 100 66 142 50v16C100 80 50 80 8 66z', soft('#D9574A'))}${[-44, 0, 44].map((x) => put(75 + x, 32, path('M0-16C12-8 12 4 0 12C-12 4-12-8 0-16z', '#FFD27A'))).join('')}${[20, 48, 75, 102, 130].map((x, i) => oval(x, 62 + [0, 4, 6, 4, 0][i]!, 5, 4, '#FFF1DA')).join('')}`,
    { density: 1 },
  ),
  sleeper: svg(310, 300, put(155, 150, curledBody() + curledHead()), { shadow: 'lift', density: 1 }),
  /** The picture of the button that moves the pieces of cake apart. */
  apart: svg(
    84,
    80,
    `${oval(42, 43, 38, 35, '#B5762A')}${oval(42, 38, 38, 35, soft(COLOURS.honey))}${rect(24, 22, 14, 32, 4, '#A9602C')}${rect(46, 22, 14, 32, 4, '#A9602C')}${path('M20 28v20L8 38zM64 28v20l12-10z', '#FFFDF6')}`,
    { shadow: 'rest' },
  ),
  /** The banner that is the stall's sign. */
  banner: svg(
    118,
    230,
    `${line('M16 88L59 70V0M102 88L59 70', 3, '#8A4A24')}${put(0, 80, `${line('M4 8H114', 8, '#8A4A24')}${path('M12 8H106V146L59 122 12 146z', soft('#FFF1DA'))}${path('M20 16H98V132L59 112 20 132z', 'none', 'stroke="#D9574A" stroke-width="4"')}`)}`,
    { shadow: 'lift', density: 1 },
  ),
  /** The badge with a knife. It is sewn onto the banner. */
  badge: svg(
    104,
    104,
    `${oval(52, 52, 50, 50, '#FFFDF6')}${oval(52, 52, 43, 43, round('#3F9F92'))}${put(52, 52, `${path('M-9 12V-26C-9-38 9-34 9-20V12z', '#F4F8FB')}${rect(-7, 12, 14, 22, 6, '#D9574A')}`, 40)}`,
    { density: 1 },
  ),
  nail: svg(
    30,
    34,
    `${line('M15 14L11 32', 5, '#8A97A6')}${oval(15, 11, 12, 11, round('#D9574A'))}${oval(11, 7, 4, 3, '#fff', 'opacity=".7"')}`,
  ),
});
