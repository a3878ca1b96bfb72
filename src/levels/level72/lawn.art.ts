// The lawn of a small football club, seen from above.

import { type Art, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  fromAbove,
  gleam,
  glow,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  shadowed,
  soft,
  thing,
} from '../../art/rooms.ts';
import { BASIN } from './places.ts';

const goldfish = (x: number, y: number, turn: number, size = 1) =>
  put(
    x,
    y,
    path(
      'M-44 0C-30-26 14-28 34-4C50-24 66-26 78-18C66-6 66 8 78 20C64 26 48 20 34 6C14 28-30 26-44 0z',
      soft('#FF6A45'),
    ) +
      line('M-6-14C2-4 2 6-6 14M12-12C18-4 18 4 12 12', 4, '#FFC9A8') +
      oval(-28, -4, 4, 5, '#5A2A22'),
    turn,
    size,
  );

const { water, rim } = BASIN;

const basin = at(
  BASIN.x,
  BASIN.y,
  [
    shadowed(oval(0, 0, rim, rim, soft('#FF7A68'))),
    oval(0, 0, rim - 12, rim - 12, down('#FFFFFF', '#E6EEF4')),
    oval(0, 0, water + 6, water + 6, down('#BCD3DE', '#F4FAFD')),
    oval(0, 0, water, water, down('#7FD3EA', '#B5ECF5')),
    [
      [-234, 60],
      [-196, 168],
      [232, 62],
    ]
      .map(([x, y]) =>
        put(
          x!,
          y!,
          [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -17, 11, 16, '#FF9FB4'), turn)).join('') +
            oval(0, 0, 8, 8, '#FFE27A'),
        ),
      )
      .join(''),
    oval(0, 0, water, water, glow('#FFFFFF00', '#FFFFFF00', '#2E8FB033')),
    // Goldfish that are painted on the bottom of the basin.
    goldfish(176, 176, 40, 1.1),
    goldfish(-4, 238, 168, 0.8),
    [
      [-210, -150, 60],
      [150, -200, 70],
      [-120, 226, 80],
      [190, 150, 46],
    ]
      .map(([x, y, w]) => line(`M${x} ${y}q${w! / 4}-12 ${w! / 2} 0t${w! / 2} 0`, 6, '#fff', 'opacity=".7"'))
      .join(''),
    line(`M-${rim - 40}-120C-250-230-170-290-90-${rim - 22}`, 12, '#fff', 'opacity=".9"'),
  ].join(''),
);

/** The white lines of the pitch. */
const chalk = [
  rect(0, 886, 1800, 16, 0, '#fff', 'opacity=".85"'),
  `<circle cx="1560" cy="894" r="330" fill="none" stroke="#fff" stroke-width="16" opacity=".85"/>`,
  scatter(30, 1800, 20, (x, y) => oval(x, 886 + y, 7, 4, '#93D387', 'opacity=".8"')),
].join('');

export const lawn = fromAbove(
  'grass',
  { colour: '#86CE7C' },
  chalk,
  basin,
  // A medal, and a bottle for the second half.
  thing('sports-medal', 610, -290, 96, 14, 'lift'),
  at(
    -600,
    -330,
    shadowed(
      rect(-34, -84, 68, 168, 24, soft(COLOURS.sky)) +
        rect(-20, -108, 40, 34, 10, soft(COLOURS.coral)) +
        rect(-34, -20, 68, 50, 0, '#FFFDF4') +
        put(0, 5, paw(COLOURS.blue), 0, 0.6) +
        gleam(-24, -66, 8, 120, 0.6),
      'lift',
    ),
    24,
  ),
);

/** The goalkeeper's other leg, with a stocking and a boot. The toes point down. */
export const boot: Art = svg(
  190,
  900,
  put(
    95,
    620,
    [
      path('M-66-620H66C70-240 64-120 58-40H-58C-64-120-70-240-66-360z', soft('#FF6B5C')),
      ...[-570, -490, -410, -330, -250, -170, -90].map((y) =>
        path(
          `M-67 ${y}C-30 ${y + 14} 30 ${y + 14} 67 ${y}V${y + 34}C30 ${y + 48}-30 ${y + 48}-66 ${y + 34}z`,
          '#FFF6E6',
        ),
      ),
      line('M-44-610V-70', 9, '#fff', 'opacity=".3"'),
      path(
        'M-62-46C-40-66 40-66 62-46C84 20 92 110 80 176C70 236 34 262-4 262S-78 236-84 176C-92 110-84 20-62-46z',
        soft('#4F5F8F'),
      ),
      path('M-70 190C-60 240-32 256-4 256S58 240 72 190C40 166-44 166-70 190z', soft('#6F82B8')),
      path('M-34-40H32L36 120C30 140-32 140-38 120z', soft(darker('#4F5F8F', 0.2))),
      ...[-10, 24, 58, 92].map((y) => line(`M-38 ${y}L36 ${y + 16}M36 ${y}L-38 ${y + 16}`, 8, '#FFF6E6')),
      line('M-6-12C-50-30-56-50-34-54C-16-54-8-30-4-12C4-32 16-56 32-52C52-46 38-26-4-12', 7, '#FFF6E6'),
      line('M-74 60C-80 110-76 150-66 176', 8, '#fff', 'opacity=".45"'),
      path('M58 40C78 60 84 110 78 150L56 130z', '#FFC23D'),
      path('M-60 40C-80 60-86 110-80 150L-58 130z', '#FFC23D'),
    ].join(''),
  ),
  { shadow: 'rest', density: 0.9 },
);
