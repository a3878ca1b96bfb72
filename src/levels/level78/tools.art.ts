// The tools and glasses on the bench. The tips of the tools are at the top.

import { NOSE } from '../../art/animals/cat.ts';
import { svg } from '../../art/define.ts';
import {
  across,
  ball,
  COLOURS,
  cut,
  darker,
  down,
  fivePoints,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  soft,
} from '../../art/rooms.ts';

const lift = { shadow: 'lift' } as const;
const STEEL = across('#FFFFFF', '#D5DEE8', '#97A5B5');
const RED = '#EC3A5C';

const grip = (x: number, y: number, width: number, height: number, colour: string) =>
  rect(x, y, width, height, width / 2, soft(colour)) + rect(x + 5, y + 12, 5, height - 36, 2.5, '#fff', 'opacity=".5"');

/** A small scoop. */
export const scoop = svg(
  64,
  196,
  rect(27, 60, 10, 60, 5, STEEL) +
    path('M6 14C6 2 58 2 58 14V46C58 66 46 74 32 74S6 66 6 46z', STEEL) +
    path('M14 18C14 10 50 10 50 18V44C50 58 42 64 32 64S14 58 14 44z', '#9FB0C4') +
    grip(20, 108, 24, 88, COLOURS.mint),
  lift,
);

/** Cotton threads on a stick. */
export const mop = svg(
  84,
  196,
  rect(36, 60, 12, 70, 5, soft('#D9A066')) +
    Array.from({ length: 9 }, (_, i) =>
      line(
        `M${42 + (i - 4) * 2} 74C${42 + (i - 4) * 7} 60 ${42 + (i - 4) * 9} 30 ${42 + (i - 4) * 8} 12`,
        11,
        i % 2 ? '#FFFFFF' : '#E6E0F2',
      ),
    ).join('') +
    rect(28, 66, 28, 16, 6, soft(COLOURS.coral)) +
    grip(30, 112, 24, 84, COLOURS.lilac),
  lift,
);

/** A brush that reaches the bottom of the tube. */
export const bottleBrush = svg(
  60,
  204,
  line('M30 8V130', 6, '#A9B8C6') +
    Array.from({ length: 13 }, (_, i) =>
      line(`M6 ${14 + i * 8}L54 ${8 + i * 8}`, 7, i % 2 ? '#8FE3FF' : '#FFFFFF'),
    ).join('') +
    grip(18, 118, 24, 86, COLOURS.honey),
  lift,
);

const BOWL = 'M8 10V120C8 140 18 148 36 148H104C122 148 132 140 132 120V10z';
/** The glass for the old stick. Its front is drawn over the contents. */
export const glassBack = svg(
  140,
  150,
  `<g opacity=".42">${path(BOWL, across('#8FA6E8', '#E6EEFF', '#A9BCF2'))}</g>${oval(70, 12, 64, 9, '#DCE8FF', 'opacity=".7"')}`,
);
export const glassFront = svg(
  140,
  150,
  `<g opacity=".55">${line('M24 34V116', 10, '#fff')}${line('M116 40V80', 5, '#fff')}</g>` +
    line(BOWL, 4, '#F4F8FF', 'opacity=".7"') +
    path('M4 10A66 10 0 0 0 136 10V17A66 10 0 0 1 4 17z', '#F4F8FF') +
    [62, 88, 114].map((y) => line(`M92 ${y}h22`, 4, '#fff', 'opacity=".8"')).join(''),
);

const JAR = 'M14 14V204C14 230 28 240 52 240H178C202 240 216 230 216 204V14z';
const INNER = 'M22 60V202C22 224 34 232 54 232H176C196 232 208 224 208 202V60z';
export const beakerBack = svg(
  230,
  244,
  `<g opacity=".4">${path(JAR, across('#8FA6E8', '#E6EEFF', '#A9BCF2'))}</g>${oval(115, 16, 102, 12, '#DCE8FF', 'opacity=".7"')}`,
);
export const beakerFront = svg(
  230,
  244,
  `<g opacity=".5">${line('M38 54V196', 13, '#fff')}${line('M58 58V120', 5, '#fff')}</g>` +
    line(JAR, 5, '#F4F8FF', 'opacity=".7"') +
    path('M8 14A107 13 0 0 0 212 18L228 8V18L214 28A107 13 0 0 1 8 24z', '#F4F8FF') +
    [84, 120, 156, 192].map((y, i) => line(`M${i % 2 ? 172 : 160} ${y}H196`, 5, '#fff', 'opacity=".85"')).join(''),
);
/** The melted stick in the upright beaker. */
export const liquid = svg(
  230,
  244,
  cut(
    INNER,
    rect(0, 84, 230, 170, 0, down('#FF7A90', '#D92A4E')) +
      oval(115, 84, 100, 12, '#FFA9B6') +
      scatter(9, 160, 110, (x, y, i) =>
        oval(x + 36, y + 110, 5 + (i % 3) * 3, 5 + (i % 3) * 3, '#FFB9C4', 'opacity=".6"'),
      ),
  ),
);
/** The melted stick in the tilted beaker. */
export const tilted = svg(
  230,
  244,
  path('M206 22V202C206 224 190 232 172 230C150 190 170 90 206 22z', down('#FF7A90', '#D92A4E')),
);

/** The old stick in pieces. */
export const scrap = svg(
  180,
  100,
  [
    [40, 66, 34],
    [92, 70, 38],
    [142, 66, 32],
    [66, 36, 30],
    [116, 34, 32],
  ]
    .map(
      ([x, y, r]) =>
        oval(x!, y!, r!, r! * 0.8, ball('#FF97A8', RED, darker(RED, 0.3))) +
        oval(x! - 9, y! - 11, 8, 5, '#fff', 'opacity=".5"'),
    )
    .join(''),
);

export const stream = svg(26, 110, rect(3, 0, 20, 110, 10, across('#FF97A8', RED, '#C9244A')), { density: 1 });
export const bead = svg(
  30,
  44,
  path('M15 2C22 16 28 22 28 30A13 13 0 0 1 2 30C2 22 8 16 15 2z', down('#D9F6FF', '#6FCBEF')) +
    oval(10, 30, 3, 6, '#fff'),
);

export const thermometer = svg(
  44,
  230,
  rect(6, 0, 32, 200, 16, '#F7FAFF') +
    oval(22, 204, 21, 21, '#F7FAFF') +
    oval(22, 204, 14, 14, soft('#FF5C50')) +
    rect(17, 16, 10, 176, 5, '#C9D3E6') +
    [30, 62, 94, 126, 158].map((y) => line(`M30 ${y}h6`, 3, '#8A97B5')).join(''),
  lift,
);
export const mercury = svg(10, 170, rect(0, 0, 10, 170, 5, '#FF5C50'));

// ---- the cat's things

export const hat = svg(
  250,
  200,
  path('M60 150C84 110 96 60 150 6C156 0 166 6 162 14C150 44 170 100 196 150z', soft('#5C4BB0')) +
    path('M62 146C100 166 160 166 194 146L188 128C150 142 104 142 72 128z', soft(COLOURS.honey)) +
    put(126, 84, fivePoints('#FFE27A')) +
    put(156, 114, fivePoints('#FFE27A'), 20, 0.6) +
    oval(126, 160, 118, 24, soft('#6D5BC6')) +
    path('M62 150C100 168 160 168 194 150L196 158C160 176 96 176 60 158z', '#3F3386', 'opacity=".4"'),
  { shadow: 'lift' },
);

const LIPS = 'M0-6C10-24 34-22 58-2C40 26 20 32 0 32S-40 26-58-2C-34-22-10-24 0-6z';
export const lips = svg(
  120,
  96,
  put(60, 16, put(-210, -204, NOSE), 0, 1.8) +
    put(
      60,
      60,
      path(LIPS, soft(RED)) + line('M-46 0Q0 12 46 0', 5, '#A31B3C') + oval(-20, 18, 14, 4, '#fff', 'opacity=".5"'),
    ),
);
/** The print of the lips on the screen, with all their fine lines. */
export const kiss = svg(
  300,
  190,
  put(
    150,
    78,
    cut(
      'M0-14C24-58 82-53 139-5C96 62 48 77 0 77S-96 62-139-5C-82-53-24-58 0-14z',
      `<g opacity=".86">${rect(-150, -70, 300, 160, 0, down('#FF4F72', '#D92A4E'))}</g>` +
        path('M-139-7Q0 36 139-7Q0 18-139-7z', '#FFE3E8') +
        Array.from({ length: 17 }, (_, i) => {
          const x = (i - 8) * 16;
          const bend = (i - 8) * 2.4;
          return line(
            `M${x} ${4 - Math.abs(i - 8)}l${bend * 0.6}-${20 + ((i * 7) % 5) * 5}M${x} 22l${-bend} ${24 + ((i * 5) % 4) * 6}`,
            3 + (i % 3),
            '#FFD3DA',
            'opacity=".55"',
          );
        }).join(''),
    ),
    12,
  ),
);
