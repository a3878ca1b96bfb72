// What hangs on the pegboard and stands on its shelves.

import { cat } from '../../art/animals.ts';
import { type Art, icon, svg } from '../../art/define.ts';
import {
  across,
  ball,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  heart,
  inside,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  soft,
} from '../../art/rooms.ts';
import { surface } from '../../art/surfaces.ts';
import { book } from '../../art/things.ts';
import { PLANK } from './board.ts';

const lift = { shadow: 'lift' } as const;

export const plank: Art = svg(
  PLANK,
  30,
  cut(
    `M9 0H${PLANK - 9}a9 9 0 0 1 9 9V21a9 9 0 0 1-9 9H9a9 9 0 0 1-9-9V9A9 9 0 0 1 9 0z`,
    surface('wood', PLANK, 30, '#DB9A60') +
      rect(0, 22, PLANK, 8, 0, darker('#DB9A60', 0.4), 'opacity=".5"') +
      gleam(10, 4, PLANK - 20, 4, 0.6),
  ),
  lift,
);

/** The clock hangs by the ring on its top. */
export const clock: Art = svg(
  108,
  130,
  [
    `<circle cx="54" cy="16" r="21" fill="none" stroke="${darker(COLOURS.mint, 0.3)}" stroke-width="7"/>`,
    oval(54, 76, 54, 54, soft(COLOURS.mint)),
    oval(54, 76, 43, 43, '#FFFAF0'),
    ...[0, 90, 180, 270].map((turn) => put(54, 76, rect(-2.5, -39, 5, 9, 2, '#C9976C'), turn)),
    line('M54 76V50M54 76L72 86', 6, COLOURS.ink),
    oval(54, 76, 5, 5, COLOURS.coral),
    line('M14 56c5-12 12-20 22-25', 6, '#fff', 'opacity=".6"'),
  ].join(''),
  lift,
);

export const photo: Art = svg(
  92,
  110,
  [
    line('M16 38L46 8 76 38', 4, '#C9976C'),
    rect(0, 30, 92, 80, 12, soft(COLOURS.honey)),
    gleam(10, 34, 72, 5, 0.6),
    rect(10, 40, 72, 60, 6, down('#BFE9F7', '#E6F7FD')),
    cut(
      'M16 40H76a6 6 0 0 1 6 6V94a6 6 0 0 1-6 6H16a6 6 0 0 1-6-6V46A6 6 0 0 1 16 40z',
      put(46, 112, put(-210, -392, cat({ mood: 'cheeky' })), 0, 0.19),
    ),
  ].join(''),
  lift,
);

/** A boat at sunset, in a frame that hangs by a string. */
export const painting: Art = svg(
  150,
  124,
  [
    line('M26 36L75 7 124 36', 4, '#A9643A'),
    rect(0, 30, 150, 94, 8, soft('#A9643A')),
    gleam(8, 33, 134, 4, 0.45),
    rect(11, 41, 128, 72, 3, '#FFF6E2'),
    cut(
      'M17 47H133V107H17z',
      [
        rect(17, 47, 116, 60, 0, down('#FFB38C', '#FFE3A6')),
        oval(98, 82, 15, 15, '#FFF3C9'),
        rect(17, 83, 116, 24, 0, down('#5FB7CF', '#3E8FB5')),
        line('M84 90h28M90 97h17', 3, '#FFE9B8', 'opacity=".8"'),
        path('M34 85h38c-2 8-7 12-13 12H47c-6 0-11-4-13-12z', '#B4543C'),
        path('M51 81V54c12 6 18 16 19 27z', '#FFFFFF'),
        path('M47 81V60c-7 6-11 13-12 21z', '#FFD6C4'),
      ].join(''),
    ),
  ].join(''),
  lift,
);

export const speaker: Art = svg(
  74,
  102,
  [
    rect(10, 94, 16, 8, 3, '#4F3C66') + rect(48, 94, 16, 8, 3, '#4F3C66'),
    rect(0, 0, 74, 97, 13, soft('#9B83CF')),
    rect(6, 6, 62, 85, 9, down('#6C569E', '#544180')),
    oval(37, 27, 13, 13, ball('#FFF1DA', '#EBCFA8', '#B98D63')),
    oval(37, 27, 5, 5, '#7A4526'),
    oval(37, 64, 23, 23, '#3F3163'),
    oval(37, 64, 20, 20, ball('#FFF1DA', '#EBCFA8', '#B98D63')),
    oval(37, 64, 9, 9, ball('#FFB7A6', COLOURS.coral, '#C24A3C')),
    gleam(12, 3, 50, 3, 0.6),
  ].join(''),
  lift,
);

export const plant: Art = svg(
  92,
  106,
  [
    ...[-58, 58, -30, 32, 0].map((turn, i) =>
      put(
        46,
        62,
        path('M0 0C-15-12-15-38 0-56 15-38 15-12 0 0z', soft(i % 2 ? '#6FC78B' : '#57B27A')) +
          line('M0-8V-42', 2, '#fff', 'opacity=".4"'),
        turn,
      ),
    ),
    path('M16 64h60l-7 36c-1 4-3 6-7 6H30c-4 0-6-2-7-6z', soft(COLOURS.coral)),
    rect(11, 56, 70, 18, 8, soft(lighter(COLOURS.coral, 0.16))),
    gleam(18, 60, 54, 4, 0.5),
  ].join(''),
  lift,
);

/** A pen holder with the face of a cat. Its ears stick up at the back of the rim. */
export const holder: Art = svg(
  74,
  86,
  [
    path('M3 22L9 2c1-3 4-3 6-1l14 15zM71 22L65 2c-1-3-4-3-6-1L45 16z', soft('#F4A24E')),
    rect(0, 12, 74, 74, 16, soft('#FFB765')),
    rect(0, 12, 74, 12, 6, darker('#FFB765', 0.2), 'opacity=".35"'),
    line('M37 15v9M27 15v7M47 15v7', 4, '#E08A3A'),
    oval(23, 47, 5, 6.5, COLOURS.ink) + oval(51, 47, 5, 6.5, COLOURS.ink),
    oval(21.5, 44.5, 1.8, 2, '#fff') + oval(49.5, 44.5, 1.8, 2, '#fff'),
    path('M33 54h8l-4 5z', '#E8705E'),
    line('M37 59c-2 5-8 5-10 1M37 59c2 5 8 5 10 1', 2.5, COLOURS.ink),
    line('M4 52h8M4 60l8-2M70 52h-8M70 60l-8-2', 2, '#fff', 'opacity=".85"'),
    gleam(10, 27, 5, 34, 0.35),
  ].join(''),
  lift,
);

export const pencil: Art = svg(
  22,
  124,
  [
    path('M11 0L21 26H1z', '#F6D9B0'),
    path('M11 0l4 10H7z', '#3F3A46'),
    rect(1, 24, 20, 78, 0, across('#FFD35C', '#FFC23C', '#E99A26')),
    rect(5, 24, 4, 78, 0, '#fff', 'opacity=".45"'),
    rect(0, 98, 22, 12, 2, across('#EEF3F7', '#A9B6C4')),
    rect(1, 106, 20, 18, 7, soft(COLOURS.rose)),
  ].join(''),
  lift,
);

export const pen: Art = svg(
  24,
  120,
  [
    rect(8, 0, 8, 14, 3, across('#EEF3F7', '#A9B6C4')),
    rect(1, 8, 22, 112, 10, across('#8FD0F5', '#5FA8E6', '#3E7FC4')),
    rect(1, 56, 22, 6, 0, '#FFF1DA'),
    rect(15, 18, 6, 34, 3, across('#FFFFFF', '#BFCBD6')),
    rect(5, 16, 4, 92, 2, '#fff', 'opacity=".5"'),
  ].join(''),
  lift,
);

const strip = rect(18, 0, 36, 13, 3, '#fff', 'opacity=".7"');

/** The notes differ in outline, so that each has a silhouette of its own. */
export const notes = {
  便签1: svg(
    70,
    74,
    [
      path('M1 4H69V56L52 73H1z', soft('#FFD85E')),
      path('M69 56L52 73V60c0-3 1-4 4-4z', darker('#FFD85E', 0.16)),
      put(33, 38, paw(COLOURS.coral), -8, 0.64),
      strip,
    ].join(''),
    lift,
  ),
  便签2: svg(
    72,
    74,
    [
      path(
        'M36 74C12 55 0 41 0 25 0 12 8 5 18 5c8 0 14 4 18 11C40 9 46 5 54 5c10 0 18 7 18 20 0 16-12 30-36 49z',
        soft('#FF9DB4'),
      ),
      line('M17 31h38M22 42h28M29 53h14', 3.5, '#fff', 'opacity=".85"'),
      strip,
    ].join(''),
    lift,
  ),
  便签3: svg(72, 74, [oval(36, 39, 36, 35, soft('#8FDDC0')), inside(icon('fish', 46), 36, 43), strip].join(''), lift),
};

const hearts = put(0, 4, heart('#fff', 'opacity=".85"'), 0, 0.5);
const paws = put(0, 4, paw('#fff', 'opacity=".9"'), 0, 0.42);
const dots = oval(0, 4, 7, 7, '#fff', 'opacity=".85"');
const stripes = line('M-6-6v20M6-6v20', 4, '#fff', 'opacity=".8"');

export const books = {
  书1: book(COLOURS.coral, 34, 98, hearts),
  书2: book(COLOURS.leaf, 30, 88, dots),
  书3: book(COLOURS.honey, 36, 104, paws),
  书4: book(COLOURS.blue, 30, 94, stripes),
  书5: book(COLOURS.lilac, 34, 86, hearts),
  书6: book('#E5794F', 32, 100, dots),
  书7: book('#4FB7A2', 30, 92, stripes),
  书8: book(COLOURS.rose, 36, 98, paws),
};
