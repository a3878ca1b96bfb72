// An eye test late in the evening: a machine full of colours, and a doctor with glasses as large as her head.

import { art, iconBody, svg } from '../../art/define.ts';
import {
  across,
  at,
  ball,
  COLOURS,
  darker,
  down,
  frameAt,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  room,
  shining,
  soft,
  words,
  worktopAt,
} from '../../art/rooms.ts';

/** The eye chart for cats, on the far wall of the room. */
const chart = [
  iconBody('fish', 0, -74, 82),
  iconBody('mouse', -42, 0, 52),
  iconBody('shrimp', 42, 0, 52),
  iconBody('bird', -58, 54, 34),
  iconBody('cheese-wedge', 0, 54, 34),
  iconBody('fish', 58, 54, 34),
  iconBody('ant', -50, 92, 18),
  iconBody('ant', -17, 92, 18),
  iconBody('ant', 17, 92, 18),
  iconBody('ant', 50, 92, 18),
].join('');

const SHELL = '#EAF4F6';

/** The machine. Its screen is plain and dark, so that it does not affect how the colours look. */
const machine = svg(
  790,
  560,
  [
    path('M300 480h190l34 80H266z', down('#B9C9D2', '#8FA3B0')),
    rect(0, 8, 790, 492, 70, darker(SHELL, 0.28)),
    rect(0, 0, 790, 488, 70, soft(SHELL)),
    gleam(70, 9, 650, 9, 0.9),
    rect(30, 34, 730, 430, 44, '#2F2B36'),
    rect(30, 34, 730, 430, 44, 'none', 'stroke="#FFFFFF" stroke-width="5" opacity=".5"'),
    oval(395, 476, 7, 5, COLOURS.mint),
    oval(420, 476, 7, 5, COLOURS.coral),
    oval(370, 476, 7, 5, COLOURS.honey),
  ].join(''),
  { shadow: 'rest' },
);

/** A box with a dial above and a counter below. */
const box = svg(
  220,
  390,
  [
    path('M-20 150h60v70h-60z', '#9FB2BE'),
    rect(8, 8, 212, 382, 54, darker(SHELL, 0.28)),
    rect(8, 0, 212, 380, 54, soft(SHELL)),
    gleam(54, 8, 120, 7, 0.9),
    oval(114, 114, 84, 84, darker(COLOURS.apricot, 0.24)),
    oval(114, 110, 84, 84, soft(COLOURS.apricot)),
    oval(114, 112, 66, 66, '#FFFDF6'),
    ...Array.from({ length: 12 }, (_, i) => put(114, 112, rect(-2.5, -60, 5, i % 3 ? 8 : 14, 2, '#C9976C'), i * 30)),
    rect(38, 228, 152, 108, 26, '#2F2B36'),
  ].join(''),
  { shadow: 'rest' },
);

const second = (left: number) =>
  svg(
    104,
    104,
    `${oval(52, 54, 50, 50, '#D8483B')}${oval(52, 50, 50, 50, ball('#FFAC9B', '#FF6B5C', '#E9503F'))}${words(String(left), 52, 76, 74, '#fff')}`,
  );

export default art({
  room: room(
    {
      light: 'lamp',
      wall: COLOURS.sky,
      pattern: 'plain',
      wainscot: { look: 'tiles', height: 250, colours: [lighter(COLOURS.sky, 0.5), lighter(COLOURS.sky, 0.12)] },
      horizon: -250,
    },
    frameAt(-530, 118, 190, 250, chart, '#FFFFFF', '#FFFDF6'),
    worktopAt(-248, -352, 'marble', COLOURS.sky, '#F4FAFB'),
    shining(at(-30, 20, oval(0, 0, 560, 360, glow('#BFE9FF66', '#BFE9FF00')))),
  ),
  machine,
  box,
  /** Lies over each square: corners in the colour of the screen, and a rim that keeps dark squares visible. */
  square: svg(
    124,
    124,
    path(
      'M0 0h124v124H0zM24 2A22 22 0 0 0 2 24v76a22 22 0 0 0 22 22h76a22 22 0 0 0 22-22V24A22 22 0 0 0 100 2z',
      '#2F2B36',
      'fill-rule="evenodd"',
    ) + rect(3, 3, 118, 118, 21, 'none', 'stroke="#D8D3E0" stroke-width="3"'),
  ),
  odd: svg(
    186,
    124,
    [0, 1, 2, 3, 4, 5]
      .map((i) => rect((i % 3) * 63, Math.floor(i / 3) * 63, 58, 58, 13, i === 4 ? '#FF9C5C' : '#4CC79B'))
      .join(''),
  ),
  'time/3': second(3),
  'time/0': second(0),
  'time/1': second(1),
  'time/2': second(2),
  /** Glasses for a wide face. */
  glasses: svg(
    236,
    104,
    [
      line('M104 46q14-14 28 0', 9, '#E9503F'),
      ...[60, 176].map(
        (x) =>
          `${oval(x, 52, 46, 46, across('#FFFFFF66', '#BFE9FF55'))}<ellipse cx="${x}" cy="52" rx="48" ry="48" fill="none" stroke="#E9503F" stroke-width="10"/>${line(`M${x - 26} 40q6-14 20-18`, 6, '#fff', 'opacity=".9"')}`,
      ),
    ].join(''),
  ),
  eye: svg(
    80,
    56,
    `${path('M2 28C20 2 60 2 78 28 60 54 20 54 2 28z', '#FFFDF6', 'stroke="#7A4526" stroke-width="4"')}${oval(40, 28, 18, 18, ball('#9BEBCB', '#4CC79B', '#2F9C77'))}${oval(40, 28, 8, 8, '#3B2418')}${oval(34, 21, 5, 5, '#fff')}`,
  ),
});
