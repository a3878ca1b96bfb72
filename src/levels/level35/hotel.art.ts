// A hotel by the sea at noon: balconies, a palm, and a terrace around the pool.

import {
  at,
  COLOURS,
  down,
  glow,
  line,
  oval,
  palmAt,
  parasolAt,
  path,
  put,
  ROOM,
  rect,
  scatter,
  scene,
  shadowed,
  skyAbove,
  soft,
} from '../../art/rooms.ts';
import { BASIN } from './places.ts';

/** The y position at which the terrace begins. */
const TERRACE = 128;
const SEA = 150;

const balcony = (x: number, y: number, hue: string) =>
  [
    rect(x, y, 96, 86, 10, down('#8FD3EE', '#D5F1FA')),
    rect(x + 45, y, 6, 86, 0, '#FFF8EE'),
    path(`M${x - 8} ${y - 4}h112v24q-14 12-28 0-14 12-28 0-14 12-28 0-14 12-28 0z`, soft(hue)),
    rect(x - 10, y + 50, 116, 42, 8, down('#FFFFFF', '#F3DCCB')),
    [8, 28, 48, 68, 88].map((step) => rect(x + step - 4, y + 58, 6, 28, 3, '#E9BFA6')).join(''),
  ].join('');

const hotel = at(
  330,
  TERRACE,
  [
    shadowed(rect(-330, -420, 760, 430, 26, down('#FFE3DA', '#FFC2B4'))),
    rect(-346, -436, 792, 34, 14, soft('#FFF8EE')),
    [0, 1, 2]
      .map((row) =>
        [0, 1, 2, 3, 4]
          .map((i) =>
            balcony(-300 + i * 146, -384 + row * 128, [COLOURS.coral, COLOURS.mint, COLOURS.honey][(i + row) % 3]!),
          )
          .join(''),
      )
      .join(''),
  ].join(''),
);

const lounger = (x: number, y: number, hue: string) =>
  at(
    x,
    y,
    `${oval(0, 4, 92, 9, '#A9714A', 'opacity=".25"')}${line('M-64 0v-22M64 0v-22', 8, '#E9E1D6')}${shadowed(`${rect(-84, -34, 150, 16, 8, soft('#FFF8EE'))}${put(62, -44, rect(-8, -40, 16, 62, 8, soft('#FFF8EE')), -34)}`)}${rect(-76, -42, 130, 12, 6, soft(hue))}`,
  );

const basin = (grow: number) =>
  `M${-340 - grow} ${-183 - grow * 0.55}H${340 + grow}L${520 + grow * 1.5} ${185 + grow}H${-520 - grow * 1.5}z`;

export const hotelPool = scene(
  'noon',
  skyAbove('noon', ROOM.height / 2 - SEA),
  at(-500, 318, oval(0, 0, 150, 150, glow('#FFF6C8D0', '#FFF6C800')) + oval(0, 0, 50, 50, down('#FFF2A8', '#FFD75E'))),
  at(
    0,
    SEA,
    rect(-900, 0, 1800, 60, 0, down('#4FC3E8', '#9CE3F2')) +
      scatter(20, 1700, 16, (x, y) => line(`M${x - 850} ${y + 6}q12-5 24 0`, 3, '#fff', 'opacity=".7"')),
  ),
  hotel,
  at(
    0,
    TERRACE,
    rect(-900, -46, 1800, 56, 0, down('#8ED79A', '#63B884')) +
      Array.from({ length: 32 }, (_, i) =>
        oval(-890 + i * 58, -46, 40, 24 + (i % 3) * 6, i % 2 ? '#7CC98A' : '#8ED79A'),
      ).join('') +
      scatter(26, 1760, 36, (x, y, i) => oval(x - 880, y - 44, 7, 7, i % 2 ? '#FF8FA8' : '#FFF3C0')),
  ),
  palmAt(-660, TERRACE - 16, 1.1),
  at(
    0,
    TERRACE,
    rect(-900, 8, 1800, 640, 0, down('#FFEFD6', '#F6D3AC')) +
      rect(-900, 8, 1800, 20, 0, down('#8A5A3A44', '#8A5A3A00')),
  ),
  at(
    BASIN.x,
    TERRACE,
    Array.from({ length: 17 }, (_, i) =>
      line(`M${(i - 8) * 110} 8L${(i - 8) * 300} 640`, 3, '#C98F5E', 'opacity=".22"'),
    ).join('') + [60, 140, 260, 420].map((y) => line(`M-900 ${y}H1000`, 3, '#C98F5E', 'opacity=".18"')).join(''),
  ),
  lounger(-250, 112, COLOURS.sky),
  lounger(30, 112, COLOURS.rose),
  parasolAt(-110, 104, COLOURS.coral, 0.56),
  parasolAt(420, 100, COLOURS.honey, 0.6),
  at(
    BASIN.x,
    BASIN.y,
    shadowed(path(basin(30), soft('#FFFFFF'), 'stroke="#fff" stroke-width="18" stroke-linejoin="round"')) +
      path(basin(14), 'none', 'stroke="#E3C9AE" stroke-width="3" stroke-linejoin="round" opacity=".7"'),
  ),
);
