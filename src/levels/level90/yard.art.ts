// The yard under the full moon, with the oven.

import { type Art, svg } from '../../art/define.ts';
import {
  across,
  at,
  down,
  glow,
  lanternAt,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  scene,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { KNOB, MOON, OVEN, WINDOW } from './places.ts';

const SKY = '#33408C';

/** A house with a curved roof. */
const roof = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      path(
        'M-330 30C-270 10-240-10-210-60H210C240-10 270 10 330 30C300 34 270 40 250 52H-250C-270 40-300 34-330 30z',
        down('#4A4276', '#2B2757'),
      ),
      ...Array.from({ length: 9 }, (_, i) =>
        line(`M${i * 47 - 190}-52L${i * 57 - 230} 46`, 5, '#6B62A0', 'opacity=".6"'),
      ),
      rect(-216, -72, 432, 18, 9, '#6B62A0'),
      rect(-210, 52, 420, 260, 0, down('#7A4A5E', '#5C3550')),
      ...[-130, 0, 130].map(
        (dx) =>
          rect(dx - 44, 92, 88, 130, 8, down('#FFD98A', '#F2A24A')) +
          line(`M${dx} 92V222M${dx - 44} 157H${dx + 44}`, 6, '#7A3B3E'),
      ),
    ].join(''),
    0,
    size,
  );

/** A branch of blooming osmanthus. */
const branch = at(
  620,
  330,
  line('M300-60C180-40 60-20-60 50M120-34C90 10 60 30 20 90', 14, '#5A3B4E') +
    scatter(17, 380, 170, (x, y, i) =>
      put(
        x - 110,
        y - 60,
        i % 3 ? oval(0, 0, 26, 11, soft('#4F8F78')) : oval(0, 0, 8, 8, '#FFC23D') + oval(12, 6, 7, 7, '#FFD978'),
        i * 47,
      ),
    ),
);

export const room: Art = scene(
  'noon',
  rect(0, 0, 1800, 660, 0, down('#222B66', SKY, '#5B5CB0')),
  oval(900 + MOON.x, 500 - MOON.y, 430, 400, glow('#FFF0B870', '#FFF0B800')),
  scatter(32, 1800, 420, (x, y, i) => oval(x, y, 2 + (i % 3), 2 + (i % 3), '#FFF3C8', 'opacity=".8"')),
  roof(-430, 190, 1),
  rect(0, 606, 1800, 394, 0, down('#8E86B8', '#5F5990')),
  ...[0, 1, 2, 3].map(
    (row) =>
      [0, 1, 2, 3, 4, 5, 6]
        .map((i) =>
          line(`M${i * 300 + (row % 2) * 150 - 40} ${612 + row * 96}l${-26} 92`, 4, '#4F4A80', 'opacity=".4"'),
        )
        .join('') + line(`M0 ${704 + row * 96}H1800`, 4, '#4F4A80', 'opacity=".4"'),
  ),
  oval(1230, 840, 520, 140, glow('#FFE9B048', '#FFE9B000')),
  branch,
  lanternAt(-640, 250, '#FF6B55', 0.9),
  lanternAt(-60, 300, '#FF6B55', 0.7),
  shadowed(
    at(
      OVEN.x,
      -262,
      rect(-350, 0, 700, 40, 14, soft('#A9663A')) +
        rect(-310, 40, 44, 150, 8, soft('#8A4F30')) +
        rect(266, 40, 44, 150, 8, soft('#8A4F30')),
    ),
  ),
);

export const moon: Art = svg(
  250,
  250,
  [
    oval(125, 125, 122, 122, down('#FFFBE2', '#FBE3A0')),
    oval(80, 90, 26, 22, '#F0D592', 'opacity=".7"'),
    oval(170, 170, 30, 26, '#F0D592', 'opacity=".7"'),
    oval(96, 180, 14, 12, '#F0D592', 'opacity=".7"'),
    line('M28 92C40 56 70 30 108 22', 9, '#fff'),
  ].join(''),
  { density: 0.8 },
);

/** The moon with a bite missing. */
export const tasted: Art = svg(
  250,
  250,
  `<mask id="tasted"><rect width="250" height="250" fill="#fff"/>${[
    [236, 62, 44],
    [250, 126, 42],
    [186, 22, 42],
    [190, 92, 52],
    [226, 176, 40],
  ]
    .map(([x, y, r]) => oval(x!, y!, r!, r!, '#000'))
    .join('')}</mask><g mask="url(#tasted)">${moon.kind === 'svg' ? moon.body : ''}</g>`,
  { density: 0.8 },
);

const { x, y, size } = WINDOW;

/** The oven with its round window. */
export const oven: Art = svg(
  600,
  420,
  put(
    300,
    210,
    [
      rect(-250, 176, 60, 34, 8, soft('#6D4A3A')),
      rect(190, 176, 60, 34, 8, soft('#6D4A3A')),
      rect(-290, -196, 580, 382, 66, down('#F27A66', '#C9443C')),
      rect(-276, -184, 552, 356, 56, 'none', 'stroke="#FFD88A" stroke-width="6" opacity=".9"'),
      rect(-236, -178, 380, 12, 6, '#fff', 'opacity=".35"'),
      oval(x, -y, size / 2 + 20, size / 2 + 20, down('#FFE7A6', '#C98632')),
      oval(x, -y, size / 2, size / 2, down('#4A2A2E', '#6E3A34')),
      ...[-18, 88].map((rack) => line(`M${x - 132} ${-y + rack}H${x + 132}`, 6, '#B98A6A')),
      oval(KNOB.x, -KNOB.y, 74, 74, '#A8332F', 'opacity=".5"'),
      ...Array.from({ length: 9 }, (_, i) => put(KNOB.x, -KNOB.y, line('M0-84V-74', 6, '#FFE7A6'), 120 - i * 30)),
      rect(110, 88, 124, 46, 16, '#7A2428'),
      ...[0, 1, 2].map((i) => line(`M${128} ${101 + i * 10}H216`, 4, '#F27A66', 'opacity=".7"')),
    ].join(''),
  ),
  { shadow: 'rest', density: 0.9 },
);

/** The light of the fire on the cakes. */
export const glowing: Art = svg(
  size,
  size,
  oval(size / 2, size / 2, size / 2, size / 2, down('#FFB84A', '#FF7A2E'), 'opacity=".5"'),
  { density: 0.5 },
);

export const pane: Art = svg(
  size,
  size,
  `<g opacity=".3">${path('M70 40L130 8L60 250L30 214zM150 4L178 8L96 272L78 264z', '#fff')}</g>`,
  { density: 0.6 },
);

export const knob: Art = svg(
  124,
  124,
  oval(62, 62, 60, 60, across('#FFF3C8', '#E2A94C')) +
    oval(62, 62, 48, 48, down('#FFE7A6', '#F3C266')) +
    rect(54, 8, 16, 108, 8, down('#C9443C', '#8E2A2A')),
  { shadow: 'lift', density: 1 },
);
