// The tools that only this level has, and other things in the shed.

import { type Art, svg } from '../../art/define.ts';
import { COLOURS, cut, darker, down, lighter, line, oval, path, put, rect, scatter, soft } from '../../art/rooms.ts';
import { SEEDS } from './texts.ts';

const lift = { shadow: 'lift' } as const;

const SHEET = 'M4 24L98 4C100 36 108 68 120 94L26 112C24 80 14 52 4 24z';

/** Sandpaper. One corner curls up and shows the back of the paper. */
export const sandpaper = svg(
  124,
  116,
  path(SHEET, down('#D98A4E', '#B8642F')) +
    cut(
      SHEET,
      scatter(220, 124, 116, (x, y, i) => oval(x, y, 1.7, 1.4, ['#F6C58E', '#7E3E1B', '#8F4A22'][i % 3]!)),
    ) +
    path('M4 24L58 13C62 38 48 60 17 66C13 50 8 36 4 24z', down('#FFFBF0', '#E6D2AE')) +
    line('M58 13C62 38 48 60 17 66', 5, '#6B3315', 'opacity=".3"') +
    line('M18 30L44 24M21 41L45 35', 4, '#CFB384'),
  lift,
);

/** The clean brush. The paint on its bristles is a separate picture for each colour. */
export const brush = svg(
  66,
  170,
  path('M10 44C10 22 18 8 33 2C48 8 56 22 56 44z', down('#FFF1D6', '#D9B98E')) +
    rect(8, 42, 50, 26, 5, soft('#C3CCD8')) +
    line('M14 50h38M14 58h38', 2.5, '#8592A2', 'opacity=".7"') +
    path('M18 66h30l-5 26 4 64c0 16-28 16-28 0l4-64z', soft('#D98A52')) +
    oval(33, 156, 5, 5, '#7A4526') +
    line('M27 96l-2 46', 4, '#fff', 'opacity=".4"'),
  lift,
);

export const head = (colour: string): Art =>
  svg(
    58,
    50,
    path('M4 48C4 24 14 8 29 0C44 8 54 24 54 48C46 42 42 50 34 44C26 40 20 50 4 48z', soft(colour)) +
      line('M16 32C17 22 21 15 27 10', 5, '#fff', 'opacity=".6"'),
  );

/** A bag of melon seeds, which fill the hole in the door. */
export const bag = svg(
  98,
  134,
  path(
    'M12 22C6 60 0 92 4 122C6 132 14 134 24 134H74C84 134 92 132 94 122C98 92 92 60 86 22z',
    down('#FF9A7E', '#E4573F'),
  ) +
    path('M12 24L8 6L20 14L32 2L45 13L58 1L70 13L84 5L86 24z', soft('#FFB49C')) +
    oval(49, 22, 34, 8, '#4A3A38') +
    oval(49, 82, 32, 30, '#FFF3DF') +
    `<text x="49" y="93" font-family="ZCOOL KuaiLe" font-size="30" fill="#B33A28" text-anchor="middle">${SEEDS}</text>` +
    line('M14 40C10 66 8 90 10 112', 5, '#fff', 'opacity=".4"'),
  lift,
);

export const pencil = svg(
  34,
  172,
  path('M7 40L17 2L27 40z', '#FFE0B5') +
    path('M13 18L17 2L21 18z', '#5A3F36') +
    rect(6, 38, 22, 104, 3, soft(COLOURS.honey)) +
    rect(13, 38, 8, 104, 0, lighter(COLOURS.honey, 0.4), 'opacity=".6"') +
    rect(5, 140, 24, 12, 3, soft('#C3CCD8')) +
    rect(6, 150, 22, 20, 8, soft(COLOURS.rose)),
  lift,
);

export const pot = (colour: string): Art =>
  svg(
    96,
    92,
    path('M8 18H88L82 84C81 90 76 92 70 92H26C20 92 15 90 14 84z', soft('#B9C4D2')) +
      line('M22 34L26 82', 6, '#fff', 'opacity=".6"') +
      oval(48, 18, 44, 14, soft('#DCE4EC')) +
      oval(48, 18, 37, 10, darker(colour, 0.1)) +
      path(
        'M14 20C14 46 26 50 28 30C30 56 44 66 46 32C50 44 60 44 62 30C66 52 80 44 82 20C66 34 30 34 14 20z',
        soft(colour),
      ) +
      oval(40, 15, 16, 4, '#fff', 'opacity=".45"'),
    lift,
  );

export const coin = svg(
  112,
  112,
  oval(56, 56, 55, 55, soft('#F2A72E')) +
    oval(56, 54, 52, 51, down('#FFE27A', '#FFC23D')) +
    oval(56, 55, 41, 41, 'none', 'stroke="#E08F1E" stroke-width="4"') +
    put(
      56,
      58,
      `<g fill="#E08F1E">${oval(0, 10, 15, 12, '#E08F1E')}${[-19, -7, 7, 19].map((x, i) => oval(x, i % 3 ? -13 : -2, 6, 8, '#E08F1E')).join('')}</g>`,
    ) +
    line('M20 44C24 30 34 20 46 16', 7, '#fff', 'opacity=".85"'),
  lift,
);

/** A mason's trowel, flat and with a rounded end. */
export const trowel = svg(
  84,
  160,
  path('M6 22C18 2 66 2 78 22L64 78H20z', down('#F4F8FC', '#A9B7C6')) +
    line('M16 26C28 14 54 13 66 22', 5, '#fff') +
    rect(38, 76, 8, 26, 2, soft('#8592A2')) +
    rect(30, 98, 24, 60, 11, soft(COLOURS.coral)) +
    line('M37 108v38', 4, '#fff', 'opacity=".5"'),
  lift,
);

/** The paper of the plan for the door. The scene puts the pictures of the tools on it. */
export const plan = svg(
  236,
  236,
  rect(0, 8, 236, 228, 10, soft('#FFF8E6')) +
    line('M18 86H218M18 160H218', 2.5, '#F0D3A8') +
    [52, 126, 200].map((y) => line(`M104 ${y - 2}h20M118 ${y - 9}l8 7l-8 7`, 5, '#E5785F')).join('') +
    rect(88, 0, 60, 22, 4, soft('#9BEBCB'), 'opacity=".9"'),
  { shadow: 'lift' },
);
