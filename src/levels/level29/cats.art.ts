// The stray cat, the dirt in its fur, and its wounds. The pictures that cover the whole cat are drawn in a square of
// 420 units, like our cat, and then enlarged.

import { type AnimalMood, cat } from '../../art/animals.ts';
import { type Art, svg } from '../../art/define.ts';
import { daisy, straw } from '../../art/finds.ts';
import { line, oval, path, put, rect, scatter } from '../../art/rooms.ts';

const SIZE = 620;
const inSquare = (body: string, more = {}): Art =>
  svg(SIZE, SIZE, `<g transform="scale(${SIZE / 420})">${body}</g>`, { density: 1, ...more });

const sitting = (mood: AnimalMood) => cat({ coat: 'calico', mood });

export const clean = () => inSquare(sitting('happy'));
export const tired = () =>
  inSquare(
    `<filter id="t"><feColorMatrix values=".62 .22 .06 0 .02  .2 .6 .06 0 .01  .18 .18 .48 0 0  0 0 0 1 0"/></filter><g filter="url(#t)">${sitting('sad')}</g>`,
  );

/** Mud in the shape of the cat, with straw and a daisy. Only the eyes and one ear are free. */
export const dusty = () =>
  inSquare(
    `<mask id="m">${rect(0, 0, 420, 420, 0, '#fff')}${[156, 264].map((x) => oval(x, 172, 36, 40, '#000')).join('')}${oval(330, 70, 56, 70, '#000')}</mask><g mask="url(#m)"><filter id="d"><feColorMatrix values=".18 .22 .08 0 .3  .16 .2 .07 0 .19  .14 .17 .06 0 .1  0 0 0 1 0"/></filter><g filter="url(#d)">${sitting('sad')}</g></g>` +
      straw(170, 330, 20) +
      daisy(106, 214, 0.8) +
      scatter(26, 200, 240, (x, y, i) =>
        oval(110 + x, 120 + y, 5 + (i % 4) * 2, 4 + (i % 3) * 2, i % 2 ? '#6B4930' : '#8A6345', 'opacity=".55"'),
      ) +
      line('M120 210l-26 14M150 318l-12 22M276 130l20-14', 6, '#5F4230', 'opacity=".6"'),
    { cover: true },
  );

const tuft = (x: number, y: number, turn: number, colour: string, size = 1) =>
  put(
    x,
    y,
    path('M-26 12C-30-12-12-20-14-34C0-26 0-14 4-12C6-24 18-28 24-38C28-20 34-2 24 14C10 24-14 24-26 12z', colour) +
      line('M-12 8q4-12 0-22M4 10q2-14 8-24', 3, '#7F6A58', 'opacity=".5"'),
    turn,
    size,
  );

/** Position and angle of each tangle in the fur. */
const TANGLES: [number, number, number][] = [
  [96, 150, -40],
  [108, 108, -24],
  [146, 74, -12],
  [188, 58, 4],
  [232, 58, -4],
  [276, 74, 14],
  [314, 106, 30],
  [326, 152, 48],
  [318, 200, 70],
  [102, 198, -70],
  [146, 118, 10],
  [274, 116, -14],
  [210, 96, 0],
  [130, 236, -90],
  [292, 236, 90],
  [140, 284, -50],
  [282, 284, 50],
  [170, 262, -10],
  [250, 262, 12],
  [210, 286, 0],
  [134, 330, -60],
  [288, 330, 60],
  [176, 320, -8],
  [246, 320, 8],
];

export const matted = () =>
  inSquare(
    TANGLES.map(([x, y, turn], i) => tuft(x, y, turn, ['#B59A80', '#C9B097', '#A58A72'][i % 3]!, 1.15)).join(''),
    {
      cover: true,
    },
  );

export const wound = () =>
  svg(
    84,
    60,
    oval(42, 32, 38, 24, '#FF8B7A', 'opacity=".55"') +
      line('M18 38L40 18M32 46L58 18M50 46L68 26', 7, '#E0483F') +
      line('M19 36L39 18M33 44L57 19', 2.5, '#FFB3A6', 'opacity=".8"'),
  );
export const grime = () =>
  svg(
    96,
    72,
    path('M10 38C4 16 26 6 44 10C62 2 92 14 88 36C92 58 66 68 46 64C24 70 10 58 10 38z', '#7A5A40', 'opacity=".95"') +
      scatter(9, 64, 40, (x, y, i) => oval(16 + x, 16 + y, 5, 4, i % 2 ? '#5F4230' : '#96734F')),
    { cover: true },
  );
export const medicine = () =>
  svg(
    96,
    72,
    path('M8 36C6 14 28 8 46 8C70 4 92 16 88 38C86 60 66 66 46 64C26 66 10 58 8 36z', '#F2A23C', 'opacity=".75"') +
      line('M24 30q18-16 40-8', 6, '#FFE3A8', 'opacity=".8"'),
    { cover: true },
  );
export const ointment = () =>
  svg(
    96,
    72,
    path('M8 36C6 14 28 8 46 8C70 4 92 16 88 38C86 60 66 66 46 64C26 66 10 58 8 36z', '#FFFFFF', 'opacity=".95"') +
      line('M24 40q10-20 24-6t24-8', 7, '#D8EDF6'),
    { cover: true },
  );
