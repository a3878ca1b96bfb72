// The ingredients of a popsicle. They stand in crushed ice, which hides their lower ends.

import { type Art, svg } from '../../art/define.ts';
import {
  across,
  COLOURS,
  darker,
  down,
  gleam,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  soft,
} from '../../art/rooms.ts';

const lift = { shadow: 'lift' } as const;

const milk = svg(
  92,
  148,
  [
    path(
      'M30 24H62C62 44 84 48 84 72V134a14 14 0 0 1-14 14H22a14 14 0 0 1-14-14V72C8 48 30 44 30 24z',
      across('#FFFFFF', '#FFFFFF', '#E3EDF5'),
    ),
    path(
      'M8 88c14-14 30-8 32 4s-16 24-32 20zM84 70c-16-4-26 4-22 14s16 10 22 8zM52 148c-6-14 4-26 16-24s16 14 14 20',
      '#6E5A66',
      'opacity=".85"',
    ),
    rect(24, 2, 44, 26, 9, soft(COLOURS.blue)),
    gleam(32, 6, 28, 5, 0.6),
    line('M18 66v66', 6, '#fff', 'opacity=".9"'),
  ].join(''),
  lift,
);

const cream = svg(
  88,
  152,
  [
    path('M38 0h12l5 28H33z', soft('#FFF8EC')),
    rect(26, 24, 36, 18, 7, soft(COLOURS.coral)),
    path('M10 58c0-12 10-18 34-18s34 6 34 18v80c0 9-5 14-14 14H24c-9 0-14-5-14-14z', soft(COLOURS.rose)),
    path('M10 92q17-16 34 0t34 0v34q-17 14-34 0t-34 0z', '#FFFDF6'),
    put(44, 110, path('M-16 12C-26 2-12-4-12-6-10-16 4-18 4-26 16-18 12-8 12-6 24-2 22 10 14 12z', soft('#FFE9CF'))),
    line('M19 60v80', 6, '#fff', 'opacity=".5"'),
  ].join(''),
  lift,
);

/** A tube that stands on its lid. */
const condensed = svg(
  92,
  150,
  [
    path('M4 0H88L72 122H20z', across('#FFF3CF', '#FFD978', '#F2B64A')),
    rect(2, 0, 88, 12, 4, soft('#FFF8EC')),
    put(
      46,
      58,
      oval(0, 0, 27, 27, '#FFFDF6') + path('M0-18C12-4 16 3 12 11 8 19-8 19-12 11-16 3-12-4 0-18z', soft('#FFC94F')),
    ),
    rect(30, 118, 32, 12, 4, '#E6DCCB'),
    line('M16 20L28 108', 6, '#fff', 'opacity=".6"'),
  ].join(''),
  lift,
);
export const cap = svg(52, 30, rect(0, 0, 52, 30, 9, soft(COLOURS.coral)) + gleam(8, 4, 36, 5, 0.5), lift);

const tin = (colour: string, mark: string, cover: string): Art =>
  svg(
    92,
    134,
    [
      path('M4 22H88V122a14 12 0 0 1-14 12H18a14 12 0 0 1-14-12z', across(colour, colour, darker(colour, 0.25))),
      oval(46, 78, 31, 31, '#FFF8EC'),
      put(46, 78, mark),
      rect(0, 2, 92, 24, 10, soft(cover)),
      gleam(10, 6, 72, 5, 0.6),
      line('M13 38v80', 6, '#fff', 'opacity=".4"'),
    ].join(''),
    lift,
  );

const coconut = svg(
  104,
  126,
  [
    line('M62 44L82 4H98', 9, COLOURS.coral) + line('M64 40L84 5', 3, '#fff', 'opacity=".6"'),
    oval(52, 76, 50, 48, round('#A9683C')),
    ...[-30, -12, 8, 28].map((x) =>
      line(`M${52 + x} ${48 - Math.abs(x) * 0.1}q${x * 0.3} 30 0 62`, 3, '#7A4526', 'opacity=".3"'),
    ),
    oval(52, 46, 30, 12, soft('#FFFFFF')),
    oval(52, 47, 22, 8, down('#DDF0F8', '#FFFFFF')),
    // Every coconut has three dark spots. They look like a face.
    oval(36, 82, 5, 7, '#4F2C18') + oval(66, 82, 5, 7, '#4F2C18') + oval(51, 98, 6, 5, '#4F2C18'),
  ].join(''),
  lift,
);

const sack = svg(
  94,
  140,
  [
    path('M10 22H84L90 126a12 12 0 0 1-12 14H16A12 12 0 0 1 4 126z', across('#F5DDB8', '#EBC893', '#CFA46C')),
    rect(6, 4, 82, 26, 7, soft('#E2B679')),
    line('M14 17H80', 3, '#8A5A30', 'opacity=".35"'),
    oval(47, 84, 30, 28, COLOURS.white),
    put(47, 86, paw(COLOURS.apricot), 0, 0.72),
    line('M16 40L13 124', 5, '#fff', 'opacity=".4"'),
  ].join(''),
  lift,
);

const jelly = svg(
  92,
  136,
  [
    path(
      'M4 10l8-8 8 8 9-8 8 8 9-8 9 8 8-8 9 8 8-8 8 8V126l-8 8-8-8-9 8-8-8-9 8-9-8-8 8-9-8-8 8-8-8z',
      across('#FFC9D6', COLOURS.rose, '#E97F98'),
    ),
    put(
      46,
      66,
      path('M-28 22C-30-8-20-26 0-26S30-8 28 22C14 28-14 28-28 22z', down('#FF9DB0', '#E8506E')) +
        line('M-16-4c2-8 8-12 14-13', 5, '#fff', 'opacity=".8"') +
        oval(-9, 6, 3, 4, '#7A2038') +
        oval(9, 6, 3, 4, '#7A2038') +
        line('M-4 12q4 4 8 0', 3, '#7A2038'),
    ),
    line('M14 22V116', 5, '#fff', 'opacity=".5"'),
  ].join(''),
  lift,
);

const bean = put(0, 0, oval(0, 0, 19, 13, round('#8A5236')) + line('M-16 0q8-7 16 0t16 0', 3, '#5A3020'), 30);
const bottle = (colour: string) =>
  put(
    0,
    4,
    rect(-11, -12, 22, 28, 7, soft(colour)) +
      rect(-7, -22, 14, 12, 5, soft(COLOURS.coral)) +
      line('M-11-2h9M-11 6h9', 2.5, '#fff'),
  );

export const goods = {
  纯牛奶: milk,
  奶油: cream,
  炼乳: condensed,
  奶粉: tin(COLOURS.honey, bottle(COLOURS.sky), '#FFF8EC'),
  椰浆: coconut,
  全脂奶粉: sack,
  可可粉: tin('#A9643A', bean, COLOURS.honey),
  果冻粉: jelly,
};
