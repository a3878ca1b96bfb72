// A summer dress, laid out flat, and everything that can lie on it. All pictures have the same size, so that they fit.

import { type Art, svg } from '../../art/define.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  glow,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  scatter,
  soft,
} from '../../art/paint.ts';

const [WIDTH, HEIGHT] = [560, 580];
const FABRIC = '#FFD054';

const OUTLINE =
  'M232 24C236 64 256 84 280 84C304 84 324 64 328 24L352 20C404 14 466 48 480 108C484 132 470 152 446 160L380 140L354 230C404 330 492 430 544 510C470 560 370 574 280 574C190 574 90 560 16 510C68 430 156 330 206 230L180 140L114 160C90 152 76 132 80 108C94 48 156 14 208 20z';
const HEM = 'M16 510C90 560 190 574 280 574C370 574 470 560 544 510';

/** A layer that is clipped to the outline of the dress. */
const onDress = (density: number, ...body: string[]): Art =>
  svg(WIDTH, HEIGHT, cut(OUTLINE, body.join('')), { cover: true, density });

const daisy = (x: number, y: number, turn: number, size: number) =>
  put(
    x,
    y,
    [0, 60, 120, 180, 240, 300].map((angle) => put(0, 0, oval(0, -11, 6.5, 10, '#FFFFFF'), angle)).join('') +
      oval(0, 0, 6.5, 6.5, round('#FF9A5C')),
    turn,
    size,
  );

/** Rows of daisies. Every other row is shifted. */
const daisies = Array.from({ length: 54 }, (_, i) => {
  const [row, column] = [Math.floor(i / 6), i % 6];
  return daisy(40 + column * 98 + (row % 2) * 49, 116 + row * 52, i * 40, 0.9 + (i % 3) * 0.1);
}).join('');

const fold = (x: number, foot: number, width: number) =>
  path(
    `M${x} 240C${x + (foot - x) * 0.3} 340 ${foot - width / 2} 460 ${foot - width / 2} 590H${foot + width / 2}C${foot + width * 0.2} 460 ${x + (foot - x) * 0.4} 340 ${x} 240z`,
    down(`${darker(FABRIC, 0.4)}00`, `${darker(FABRIC, 0.4)}77`),
  );

const sleeve = (side: 1 | -1) =>
  `<g transform="translate(280 0) scale(${side} 1)">${path('M72 20C124 14 186 48 200 108C204 132 190 152 166 160L100 140C92 100 84 60 72 20z', down('#FFFFFF55', '#B9752A33'))}${line('M96 40C124 58 150 96 158 140M88 66C108 84 124 108 130 134M130 34C160 56 182 90 188 126', 5, darker(FABRIC, 0.45), 'opacity=".3"')}${line('M98 142L168 162', 20, soft('#FFFFFF'))}${line('M76 24C86 70 92 104 102 138', 6, darker(FABRIC, 0.5), 'opacity=".35"')}</g>`;

const collar = (side: 1 | -1) =>
  `<g transform="translate(280 0) scale(${side} 1)">${put(3, 6, path('M2 86C30 84 50 60 50 20L78 22C92 70 70 122 30 128C10 126 2 108 2 86z', '#B9752A', 'opacity=".3"'))}${path('M0 84C26 84 46 60 48 18L76 20C88 66 66 116 28 122C8 120 0 104 0 84z', soft('#FFFFFF'))}${line('M66 34C72 70 54 102 28 110', 3, COLOURS.coral, 'opacity=".7" stroke-dasharray="2 8"')}</g>`;

const bow = put(
  280,
  234,
  [
    line('M-10 8C-26 40-34 66-30 92M10 8C26 40 40 62 40 86', 17, soft(darker(COLOURS.coral, 0.08))),
    path('M0 0C-24-38-72-42-74-16V18C-72 40-24 34 0 0z', soft(COLOURS.coral)),
    path('M0 0C24-38 72-42 74-16V18C72 40 24 34 0 0z', soft(COLOURS.coral)),
    line('M-16 0C-34-10-48-12-60-8M16 0C34-10 48-12 60-8', 5, darker(COLOURS.coral, 0.4), 'opacity=".4"'),
    oval(0, 0, 17, 18, round(darker(COLOURS.coral, 0.05))),
  ].join(''),
);

/** The clean dress. */
export const dress = svg(
  WIDTH,
  HEIGHT,
  [
    cut(
      OUTLINE,
      [
        rect(0, 0, WIDTH, HEIGHT, 0, down(lighter(FABRIC, 0.35), FABRIC, darker(FABRIC, 0.08))),
        daisies,
        [
          [222, 70, 60],
          [244, 176, 66],
          [272, 268, 54],
          [306, 366, 64],
          [336, 478, 62],
        ]
          .map(([x, foot, width]) => fold(x!, foot!, width!))
          .join(''),
        oval(190, 380, 90, 170, glow('#FFFFFF77', '#FFFFFF00')),
        put(0, -3, path(OUTLINE, 'none', 'stroke="#8A4A24" stroke-width="16" opacity=".1"')),
        put(0, 3, path(OUTLINE, 'none', 'stroke="#fff" stroke-width="6" opacity=".5"')),
        line(HEM, 54, '#FFFFFF', 'opacity=".96"'),
        put(0, -27, line(HEM, 22, '#FFFFFF', 'stroke-dasharray="0.1 21"')),
        put(0, -22, line(HEM, 6, '#F2D3A0', 'stroke-dasharray="0.1 21"')),
        sleeve(-1),
        sleeve(1),
        line('M204 236C250 246 310 246 356 236', 30, soft(COLOURS.coral)),
      ].join(''),
    ),
    collar(-1),
    collar(1),
    [146, 182]
      .map((y) => oval(280, y + 2, 8, 8, '#B9752A', 'opacity=".4"') + oval(280, y, 8, 8, round('#FFFFFF')))
      .join(''),
    bow,
  ].join(''),
  { cover: true, density: 1.05 },
);

const MUD = down('#8F5F3C', '#6F4529');

/** The paw prints go up one side of the dress and down the other. The last two are on the sleeves. */
const STEPS: [x: number, y: number, turn: number, size: number][] = [
  [96, 500, -24, 1.15],
  [150, 448, -34, 1.2],
  [146, 384, -10, 1.2],
  [208, 350, -30, 1.2],
  [206, 286, 0, 1.15],
  [262, 246, -20, 1.15],
  [240, 180, 10, 1.1],
  [316, 172, 60, 1.1],
  [344, 236, 150, 1.15],
  [318, 304, 176, 1.2],
  [384, 340, 160, 1.2],
  [366, 408, 190, 1.25],
  [436, 440, 165, 1.2],
  [428, 508, 186, 1.25],
  [146, 96, 30, 0.9],
  [420, 96, -40, 0.9],
];

const splash = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 0.82, MUD) +
  [0, 1, 2, 3, 4]
    .map((i) => {
      const angle = i * 1.3 + x;
      return oval(x + Math.cos(angle) * r * 1.5, y + Math.sin(angle) * r * 1.3, r * 0.22, r * 0.2, MUD);
    })
    .join('');

export const mud = onDress(
  0.6,
  [
    ...STEPS.map(([x, y, turn, size]) => put(x, y, put(2, 4, paw('#4A2C1A', 'opacity=".25"')) + paw(MUD), turn, size)),
    splash(280, 470, 34),
    splash(60, 520, 26),
    splash(500, 500, 30),
    splash(250, 556, 30),
    line('M262 462c8-8 20-10 30-6', 5, '#fff', 'opacity=".25"'),
  ].join(''),
);

/** The wrinkles. The dress keeps them until it is ironed. */
export const wrinkles = onDress(
  0.45,
  scatter(66, WIDTH, HEIGHT, (x, y, i) => {
    const [long, wide] = [60 + (i % 5) * 20, 13 + (i % 4) * 5];
    const crease = `M${-long / 2} 0Q${-long * 0.1}${-wide * 0.7} ${long / 2} ${wide * 0.2}`;
    return put(
      x,
      y,
      path(`${crease}Q0 ${wide * 0.6} ${-long / 2} 0z`, down('#7A3E1055', '#7A3E1000')) +
        line(crease, 2.6, '#7A3E10', 'opacity=".34"') +
        put(0, -3, line(crease, 3, '#FFFFFF', 'opacity=".5"')),
      i * 67,
    );
  }),
);

export const drops = onDress(
  0.6,
  scatter(60, WIDTH, HEIGHT, (x, y, i) => {
    const r = 4 + (i % 4) * 2.6;
    return (
      oval(x, y + 2, r, r * 1.15, '#2F6E9E', 'opacity=".3"') +
      oval(x, y, r, r * 1.15, down('#E6F7FFCC', '#8FD0F0CC')) +
      oval(x - r * 0.3, y - r * 0.4, r * 0.32, r * 0.3, '#fff')
    );
  }),
);

export const powder = onDress(
  0.45,
  rect(0, 0, WIDTH, HEIGHT, 0, '#FFFFFF', 'opacity=".62"') +
    scatter(150, WIDTH, HEIGHT, (x, y, i) =>
      oval(x, y, 17 + (i % 4) * 7, 13 + (i % 3) * 6, '#FFFFFF', 'opacity=".6"'),
    ) +
    scatter(170, WIDTH, HEIGHT, (x, y, i) =>
      oval(x, y, 3 + (i % 3), 2.6 + (i % 3), ['#6FB6EA', '#FFFFFF', '#B7D8EE'][i % 3]!),
    ),
);

export const liquid = onDress(
  0.4,
  rect(0, 0, WIDTH, HEIGHT, 0, down('#6FD6E8', '#3FA9D8'), 'opacity=".66"') +
    scatter(30, WIDTH, HEIGHT, (x, y, i) =>
      put(
        x,
        y,
        path('M-50 0C-40-26 10-30 30-14C56-8 60 16 34 22C10 34-46 26-50 0z', '#A6F0F5', 'opacity=".5"') +
          line('M-30-6c14-10 30-12 46-6', 6, '#fff', 'opacity=".75"'),
        i * 33,
      ),
    ),
);

export const lather = onDress(
  0.4,
  rect(0, 0, WIDTH, HEIGHT, 0, down('#FFE3EA', '#FFC2D0'), 'opacity=".8"') +
    scatter(46, WIDTH, HEIGHT, (x, y, i) =>
      put(x, y, line('M-44 8c16-20 34 10 48-6s26-8 38-2', 15, '#FFFFFF', 'opacity=".8"'), (i % 5) * 16 - 30),
    ),
);
