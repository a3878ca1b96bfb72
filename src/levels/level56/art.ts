// Granny's coffee corner in the evening: words iced on biscuits, and a cat whose name sounds like coffee.

import { catCloseUp } from '../../art/animals.ts';
import { type Art, art, svg } from '../../art/define.ts';
import { icedLetter } from '../../art/letters.ts';
import { person } from '../../art/people.ts';
import {
  across,
  at,
  COLOURS,
  cut,
  darker,
  down,
  filled,
  frameAt,
  gleam,
  inside,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  room,
  rowAt,
  scatter,
  shadowed,
  shelfAt,
  shining,
  soft,
  standsAt,
  windowAt,
  words,
  worktopAt,
} from '../../art/rooms.ts';
import { cup, jar } from '../../art/things.ts';
import { NAME, WORDS } from './texts.ts';

/** The crisp edge of a biscuit, made of half circles. */
function scallops(width: number, height: number, size: number) {
  const [columns, rows] = [Math.round(width / size), Math.round(height / size)];
  const [w, h] = [width / columns, height / rows];
  const arc = (dx: number, dy: number) => `a${Math.hypot(dx, dy) / 2} ${Math.hypot(dx, dy) / 2} 0 0 1 ${dx} ${dy}`;
  return `M0 0${arc(w, 0).repeat(columns)}${arc(0, h).repeat(rows)}${arc(-w, 0).repeat(columns)}${arc(0, -h).repeat(rows)}z`;
}

const biscuit = (text: string, dough: string, icing = '#FFFFFF'): Art => {
  const width = text.length > 1 ? 146 : 92;
  const edge = scallops(width - 16, 76, 15);
  return svg(
    width,
    96,
    [
      put(8, 14, path(edge, darker(dough, 0.5))),
      put(8, 8, path(edge, down(lighter(dough, 0.2), darker(dough, 0.12)))),
      rect(11, 12, width - 22, 68, 15, 'none', `stroke="${lighter(dough, 0.5)}" stroke-width="3" opacity=".6"`),
      put(
        14,
        14,
        scatter(text.length * 5, width - 28, 64, (x, y) => oval(x, y, 2, 2, darker(dough, 0.5), 'opacity=".35"')),
      ),
      icedLetter(text, width / 2, 46, 62, icing),
    ].join(''),
    { shadow: 'lift' },
  );
};

const DOUGHS = ['#E59F52', '#DE9244', '#E8A75E'];
const tiles = Object.fromEntries(
  WORDS.map((word, i) => [word, biscuit(word, DOUGHS[i % 3]!, word === NAME ? '#FFE3EA' : '#FFFFFF')]),
) as Record<string, Art>;

/** A small Italian coffee pot. The origin is the middle of its base. */
const pot = [
  path('M-42 0l10-64h64L42 0z', across('#F4F8FB', '#CBD5DF', '#9AA8B8')),
  path('M-34-68l-12-66h92L34-68z', across('#FFFFFF', '#D3DCE5', '#A3B0BF')),
  path('M-46-134l-22-10 10 24z', '#B4C0CD'),
  rect(-38, -72, 76, 12, 6, '#8E9DAC'),
  path('M-44-134q44-26 88 0z', down('#F4F8FB', '#B9C5D1')),
  oval(0, -152, 9, 9, COLOURS.cocoa),
  line('M44-126h26q10 0 8 12l-8 44', 13, soft(COLOURS.cocoa)),
  rect(-30, -122, 7, 44, 3, '#fff', 'opacity=".8"'),
  rect(-24, -52, 6, 40, 3, '#fff', 'opacity=".8"'),
].join('');

/** Granny behind the counter, which hides her lower part. */
const granny = cut(
  'M-400-400H400V352H-400z',
  person({ age: 'granny', cut: 'granny', mood: 'happy', wear: 'apron', colour: COLOURS.lilac, glasses: '#D9713F' }),
);

const portrait = cut('M-64-64H64V64H-64z', put(0, 14, catCloseUp({ mood: 'cheeky' }), 0, 0.24));

export default art({
  room: room(
    {
      light: 'lamp',
      wall: COLOURS.rose,
      pattern: 'stripes',
      ink: ['#FFFFFF', 0.3],
      horizon: -20,
      wainscot: { look: 'panels', height: 150, colours: ['#FFF8EE', '#F6E2CC'] },
    },
    windowAt(-352, 190, COLOURS.honey, undefined, { width: 250, height: 170 }),
    shelfAt(-640, 130, 180, COLOURS.white),
    rowAt(-640, 130, 160, [jar(COLOURS.cocoa, 60, 78), jar(COLOURS.honey, 60, 78)], 78),
    frameAt(372, 186, 150, 150, portrait, COLOURS.honey, '#FFF3E4'),
    at(372, 88, shadowed(rect(-52, -22, 104, 44, 10, soft(COLOURS.honey)), 'lift') + words(NAME, 0, 13, 36, '#8A4A24')),
    shelfAt(620, 130, 200, COLOURS.white),
    rowAt(620, 130, 180, [cup(COLOURS.mint, 70), cup(COLOURS.coral, 70)], 70),
    worktopAt(12, -348, 'wood', COLOURS.mint, '#E9B27C'),
    shining(at(0, 160, granny, 0, 0.42), at(-250, 0, pot)),
    standsAt('hot-beverage', -150, -16, 76),
    at(0, -92, shadowed(rect(-578, -62, 1156, 132, 30, '#8A5230'))),
    at(
      0,
      -92,
      put(-578, -66, filled('board', 1156, 126, { colour: '#F7D6A4' })) +
        rect(-560, -50, 1120, 94, 22, '#8A5230', 'opacity=".12"'),
    ),
    at(
      0,
      -252,
      shadowed(rect(-606, -64, 1212, 134, 46, soft('#FFFFFF'))) +
        rect(-590, -50, 1180, 102, 36, down('#F0E4DA', '#FFFFFF')) +
        gleam(-560, -60, 1120, 5, 0.9),
    ),
  ),
  ...tiles,
  咖啡: biscuit('咖啡', '#8B5536'),
  bell: svg(96, 92, inside({ kind: 'icon', icon: 'bellhop-bell', size: 92 }, 48, 46), { shadow: 'lift' }),
});
