// The fan: its ring and handle, its silk, and everything that is put on it.

import { svg } from '../../art/define.ts';
import {
  across,
  ball,
  cut,
  darker,
  down,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  repeated,
  scatter,
  soft,
} from '../../art/rooms.ts';
import { RING, SILK } from './places.ts';
import { carp, GREENS, pad } from './pond.art.ts';

const D = 2 * SILK;
const disc = `M0 ${SILK}A${SILK} ${SILK} 0 0 1 ${D} ${SILK}A${SILK} ${SILK} 0 0 1 0 ${SILK}z`;
/** Creates a picture that is as large and round as the silk. The origin of `body` is the middle. */
const onSilk = (body: string, density = 0.8) => svg(D, D, cut(disc, put(SILK, SILK, body)), { cover: true, density });

const GOLD = '#E9B85C';
const HANDLE_LENGTH = 100;

export const frame = svg(
  2 * RING,
  2 * RING + HANDLE_LENGTH,
  rect(RING - 15, 2 * RING - 14, 30, HANDLE_LENGTH + 14, 13, across('#B5603E', '#E89A6C', '#A85436')) +
    [24, 50, 76].map((y) => rect(RING - 17, 2 * RING + y, 34, 7, 3, soft(GOLD))).join('') +
    oval(RING, RING, RING - 12, RING - 12, 'none', `stroke="${darker(GOLD, 0.35)}" stroke-width="24"`) +
    oval(RING, RING - 2, RING - 12, RING - 12, 'none', `stroke="${soft(GOLD)}" stroke-width="21"`) +
    oval(RING, RING - 4, RING - 7, RING - 7, 'none', 'stroke="#FFF3CC" stroke-width="4" opacity=".8"'),
  { shadow: 'rest', density: 1 },
);

export const silk = svg(
  D,
  D,
  cut(
    disc,
    rect(0, 0, D, D, 0, down('#FFFDF6', '#F1EBDD')) +
      repeated(D, D, [16, 16], '<path d="M0 8h16M8 0v16" stroke="#D9CDB4" stroke-width="1.500" opacity=".55"/>') +
      oval(SILK, SILK, SILK - 3, SILK - 3, 'none', 'stroke="#B9A987" stroke-width="8" opacity=".3"'),
  ),
  { density: 1 },
);

const wet = scatter(13, 360, 360, (x, y, i) =>
  line(
    `M${x - 190} ${y - 180}q${40 + (i % 3) * 20} -16 ${80 + (i % 4) * 20} 0`,
    12 + (i % 3) * 5,
    '#fff',
    'opacity=".5"',
  ),
);

/** Clear glue, still wet. */
export const glue = onSilk(rect(-SILK, -SILK, D, D, 0, down('#E9FBFF', '#B9E8F2')) + wet, 0.6);

/** Clear, wet glue. The waves of the coat below are visible through it. */
export const gloss = onSilk(`<g opacity=".32">${rect(-SILK, -SILK, D, D, 0, '#FFFFFF')}</g>${wet}`, 0.6);

/** Thick glue, which lies in lumps. */
export const lumps = onSilk(
  rect(-SILK, -SILK, D, D, 0, '#8AD3DC') +
    scatter(46, D + 20, D + 20, (x, y, i) =>
      put(
        x - SILK,
        y - SILK,
        oval(0, 0, 34 + (i % 4) * 8, 28 + (i % 3) * 8, ball('#E3FBFF', '#9ADDE4', '#5FB6C4')) +
          oval(-9, -10, 9, 5, '#fff', 'opacity=".8"'),
        i * 40,
      ),
    ),
  0.6,
);

/** The stirred glue, which lies in waves. */
export const waves = onSilk(
  rect(-SILK, -SILK, D, D, 0, down('#8FE0E0', '#56B9C6')) +
    Array.from({ length: 9 }, (_, row) =>
      Array.from({ length: 7 }, (_, i) => {
        const [x, y] = [(i - 3) * 76 + (row % 2) * 38, (row - 4) * 50 + 22];
        return [36, 25, 14]
          .map((r) =>
            line(`M${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}`, 5, r === 25 ? '#E6FFFB' : '#BFF3EE', 'opacity=".75"'),
          )
          .join('');
      }).join(''),
    ).join(''),
  0.7,
);

/** The pattern of light on the bottom of a pond. The cured glue looks like that. */
const net =
  'M-200-120Q-150-150-110-110T-20-120T70-96T160-130T230-90M-220-30Q-160-60-120-10T-20-30T60 0T150-30T230 10M-210 70Q-160 30-110 80T0 60T80 100T170 60T230 90M-120-200Q-150-150-110-110T-120-10T-110 80T-130 200M-10-210Q-50-160-20-120T-20-30T0 60T-30 210M100-200Q50-140 70-96T60 0T80 100T60 200M180-180Q140-150 160-130T150-30T170 60T150 180';
export const water = onSilk(
  rect(-SILK, -SILK, D, D, 0, glow('#A6F0EA', '#6AD0D6', '#3FA9BE')) +
    line(net, 9, '#E9FFFC', 'opacity=".42"') +
    line(net, 3.5, '#FFFFFF', 'opacity=".7"'),
  0.8,
);

// ---- the picture

const leaves = [
  [-138, -2, 48, 10],
  [140, 6, 52, 170],
  [4, 2, 36, 80],
  [-96, 132, 30, 40],
  [104, -130, 32, 250],
]
  .map(([x, y, r, turn], i) => put(x!, y!, pad(r!, GREENS[i % 3]!), turn))
  .join('');
/** The leaves. The scene also shows them in white, until the player has painted them. */
export const greens = svg(D, D, put(SILK, SILK, leaves), { cover: true, density: 0.9 });
/** One of the two fish. */
export const koi = svg(292, 140, put(146, 70, carp), { cover: true, density: 1 });

/** The backing sheet of the sticker. It comes off, and the picture stays on the silk. */
export const sticker = onSilk(
  rect(-SILK, -SILK, D, D, 0, down('#FFFFFF', '#F6EFE2')) +
    oval(0, 0, SILK - 16, SILK - 16, 'none', 'stroke="#F2A98F" stroke-width="5" stroke-dasharray="16 12"') +
    path('M70-208C110-150 160-110 208-90V-208z', down('#F3E3CC', '#FFFFFF')) +
    line('M70-208C110-150 160-110 208-90', 4, '#D9C2A0'),
  0.7,
);

// ---- the lamp that cures the glue

const LAMP = 190;
export const lamp = svg(
  2 * LAMP,
  2 * LAMP,
  rect(14, LAMP - 34, 2 * LAMP - 28, 68, 26, soft('#EDE6FA')) +
    oval(LAMP, LAMP + 3, LAMP - 27, LAMP - 27, 'none', 'stroke="#9C8CC4" stroke-width="52"') +
    oval(LAMP, LAMP, LAMP - 27, LAMP - 27, 'none', `stroke="${soft('#F3EEFF')}" stroke-width="50"`) +
    Array.from({ length: 20 }, (_, i) => {
      const turn = (i / 20) * 2 * Math.PI + 0.16;
      return oval(
        LAMP + Math.cos(turn) * (LAMP - 27),
        LAMP + Math.sin(turn) * (LAMP - 27),
        12,
        12,
        ball('#E3CCFF', '#A774F0', '#7443C4'),
      );
    }).join(''),
  { shadow: 'rest', density: 0.8 },
);

export const button = svg(
  112,
  112,
  oval(56, 60, 54, 51, '#5A35A0') +
    oval(56, 54, 54, 52, soft('#9A6BEA')) +
    line('M40 40a24 24 0 1 0 32 0M56 30v24', 9, '#fff') +
    oval(40, 26, 14, 7, '#fff', 'opacity=".45"'),
  { shadow: 'lift' },
);

export const rays = svg(600, 600, oval(300, 300, 300, 300, glow('#C79BFFE0', '#8A4DFFB0', '#7A3DFF55', '#7A3DFF00')), {
  density: 0.3,
});

// ---- the jewels

const bead = (x: number, y: number, r: number, colour: string) =>
  oval(x, y, r, r, ball(lighter(colour, 0.7), colour, darker(colour, 0.3)));

export const tassel = svg(
  76,
  170,
  line('M38 4C24 12 24 26 38 32C52 26 52 12 38 4z', 5, '#E5524B') +
    bead(38, 44, 14, '#7EDDB8') +
    path('M24 58H52L66 164Q38 176 10 164z', down('#FF7A6B', '#D93F45')) +
    [20, 29, 38, 47, 56]
      .map((x) => line(`M${38 + (x - 38) * 0.6} 66L${x} 160`, 3, '#FFC0B0', 'opacity=".6"'))
      .join('') +
    rect(22, 56, 32, 12, 5, soft(GOLD)),
  { shadow: 'lift' },
);

export const pearls = svg(
  110,
  110,
  [0, 72, 144, 216, 288]
    .map((turn) => put(55, 55, oval(0, -31, 19, 23, ball('#FFFFFF', '#FFD3DC', '#F09CB0')), turn))
    .join('') +
    [36, 108, 180, 252, 324].map((turn) => put(55, 55, bead(0, -34, 8, '#FFF3E6'), turn)).join('') +
    bead(55, 55, 16, GOLD),
  { shadow: 'lift' },
);

export const jade = svg(
  84,
  130,
  line('M42 4V44', 5, '#E5524B') +
    bead(42, 22, 10, '#FF8474') +
    oval(42, 84, 30, 30, 'none', `stroke="${soft('#6FCF9F')}" stroke-width="22"`) +
    line('M18 76C20 64 30 58 40 57', 6, '#fff', 'opacity=".7"'),
  { shadow: 'lift' },
);

const wing = (way: number) =>
  `<g transform="scale(${way} 1)">${[
    path('M4 0C10-50 60-66 70-44C76-22 44 6 4 8z', ball('#F3E6FF', '#B99AF0', '#8D66CC')),
    path('M4 6C34 4 60 22 50 42C38 58 10 40 4 14z', ball('#FFE3EE', '#FF9DBC', '#E5709A')),
    oval(48, -36, 10, 8, '#FFF8FF', 'opacity=".8"'),
    oval(34, 30, 7, 6, '#FFF8FF', 'opacity=".8"'),
  ].join('')}</g>`;
export const butterfly = svg(
  148,
  120,
  put(
    74,
    64,
    wing(1) +
      wing(-1) +
      line('M-2-20C-6-34-14-42-22-46M2-20C6-34 14-42 22-46', 4, '#7A4526') +
      rect(-5, -24, 10, 56, 5, soft('#A9643A')),
    14,
  ),
  { shadow: 'lift' },
);

const petal = (x: number, y: number, turn: number, size: number, colours: [string, string]) =>
  put(
    x,
    y,
    path('M0 0C-26-14-24-50 0-70C24-50 26-14 0 0z', down(...colours)) + line('M0-12V-52', 3, '#fff', 'opacity=".35"'),
    turn,
    size,
  );

/** A half-open lotus flower, on its leaf. */
export const lotus = svg(
  132,
  112,
  [
    oval(66, 88, 62, 22, soft(GREENS[0]!)),
    line('M14 88h104M66 70v34', 3, '#fff', 'opacity=".25"'),
    ...[-66, 66].map((turn) => petal(66, 88, turn, 0.92, ['#FFB6CE', '#E5709A'])),
    ...[-26, 26].map((turn) => petal(66, 84, turn, 1.12, ['#FFD0DF', '#F08BB0'])),
    ...[-46, 46].map((turn) => petal(66, 92, turn, 1, ['#FFD3E2', '#F2789F'])),
    petal(66, 94, 0, 1.12, ['#FFEAF2', '#F893B6']),
  ].join(''),
  { shadow: 'lift' },
);
