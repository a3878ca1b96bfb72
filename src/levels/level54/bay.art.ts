// The car wash at night: a roof with a neon tube, the town behind it, and wet asphalt that reflects the lights.

import { svg } from '../../art/define.ts';
import { scene } from '../../art/light.ts';
import {
  across,
  at,
  down,
  glow,
  lamplight,
  line,
  oval,
  path,
  ROOM,
  rect,
  round,
  scatter,
  shadowed,
  shining,
  words,
} from '../../art/rooms.ts';
import { CAR, GROUND, PANEL, RACK } from './places.ts';

const PINK = '#FF7FC0';
const CYAN = '#6FDCFF';
/** y of the far edge of the asphalt. */
const FAR = -96;

const town = Array.from({ length: 17 }, (_, i) => {
  const tall = 190 + ((i * 67) % 150);
  const x = -900 + i * 108;
  const lights = Array.from({ length: 18 }, (_, k) =>
    (i * 5 + k * 7) % 6 < 2
      ? rect(x + 14 + (k % 3) * 28, -tall + 18 + Math.floor(k / 3) * 30, 18, 14, 3, k % 4 ? '#FFE3A0' : '#FFB7D8')
      : '',
  );
  return rect(x, -tall, 104, tall, 8, down(i % 2 ? '#7B64BE' : '#6B58B0', '#A77BC8')) + lights.join('');
}).join('');

const tube = (d: string, colour: string) =>
  line(d, 30, colour, 'opacity=".16"') + line(d, 17, colour, 'opacity=".4"') + line(d, 7, '#FFFFFF');

const post = (x: number) =>
  at(
    x,
    FAR - 40,
    oval(0, 0, 60, 12, '#1E1740', 'opacity=".4"') +
      shadowed(rect(-26, -560, 52, 560, 10, across('#F1ECFF', '#BDB1E6'))) +
      Array.from({ length: 4 }, (_, i) => path(`M-26 ${-30 - i * 44}l52-22v-22l-52 22z`, '#FF9C8A')).join(''),
  );

/** The reflection of a light on the wet ground, broken by ripples. */
const mirrored = (x: number, wide: number, colour: string, times = 9) =>
  at(
    x,
    FAR - 14,
    `<g opacity=".42">${Array.from({ length: times }, (_, i) => {
      const size = wide * (0.6 + ((i * 7) % 5) * 0.14) * (1 + i * 0.05);
      return oval(
        ((i * 5) % 3) * 9 - 9,
        i * 26 + (i * i) / 2,
        size,
        7 + i * 0.5,
        colour,
        `opacity="${(1 - i / times).toFixed(2)}"`,
      );
    }).join('')}</g>`,
  );

const ground = ROOM.height / 2 - FAR;

export const bay = scene(
  'neon',
  rect(0, 0, ROOM.width, ground, 0, down('#3A2E86', '#8A5FC0', '#FF9DC0')),
  scatter(18, 1800, 220, (x, y, i) => oval(x, y, 1.6 + (i % 3), 1.6 + (i % 3), '#FFF6D8')),
  at(330, 206, oval(0, 0, 96, 96, glow('#FFF3C088', '#FFF3C000')) + oval(0, 0, 40, 40, round('#FFF0B8'))),
  at(0, FAR, town),
  at(
    0,
    FAR,
    rect(-900, -64, 1800, 70, 0, down('#C9A4DC', '#8F72BC')) +
      Array.from({ length: 26 }, (_, i) => rect(-900 + i * 72, -58, 66, 26, 4, '#fff', 'opacity=".12"')).join('') +
      rect(-900, -72, 1800, 14, 6, '#F4DDF2'),
  ),
  rect(0, ground, ROOM.width, ROOM.height - ground, 0, down('#7A68B4', '#4B3F8C', '#3C3278')),
  scatter(12, 1800, 460, (x, y, i) =>
    oval(x, ground + 20 + y, 3 + (i % 3) * 2, 1.6 + (i % 2), i % 2 ? '#fff' : '#2A2258', 'opacity=".2"'),
  ),
  // The ground markings of the washing bay.
  at(0, GROUND + 40, line('M-470 0H320M-470 0L-560 150M320 0L420 150', 11, '#FFF1C4', 'opacity=".7"')),
  post(PANEL.x),
  post(RACK.x + 84),
  at(
    0,
    392,
    shadowed(rect(-900, -120, 1800, 156, 0, down('#F7F2FF', '#C3B5EC'))) +
      Array.from({ length: 30 }, (_, i) => path(`M${-900 + i * 62} 36l22-34h30l-22 34z`, '#FF9C8A')).join(''),
  ),
  shining(
    at(0, 350, tube('M-900 0H900', CYAN)),
    mirrored(-420, 60, PINK),
    mirrored(-250, 34, CYAN),
    mirrored(20, 80, '#FFE08A', 10),
    mirrored(250, 40, PINK),
    mirrored(420, 60, CYAN),
    mirrored(-720, 70, CYAN),
    mirrored(740, 70, PINK),
    at(
      -40,
      GROUND - 40,
      oval(0, 0, 430, 50, '#C9B8FF', 'opacity=".22"') + oval(-110, -10, 190, 9, '#fff', 'opacity=".35"'),
    ),
    lamplight(CAR.x, CAR.y, 560, 330),
  ),
);

/** The neon sign. It is a separate picture, since the scene lets it blink. */
export const neonSign = svg(
  250,
  86,
  [
    [18, 0.18],
    [9, 0.4],
  ]
    .map(([width, opacity]) =>
      words(
        '喵喵洗车',
        125,
        62,
        54,
        'none',
        `stroke="${PINK}" stroke-width="${width}" opacity="${opacity}" stroke-linejoin="round"`,
      ),
    )
    .join('') + words('喵喵洗车', 125, 62, 54, '#FFF4FB', `stroke="${PINK}" stroke-width="2.500"`),
  { density: 1 },
);

/** A neon arrow. Arrows show in which direction cars drive, and where to drag rubbish out of a car. */
export const arrow = svg(
  70,
  64,
  [
    [20, 0.18],
    [11, 0.45],
  ]
    .map(([width, opacity]) => line('M44 14L24 32l20 18', width!, CYAN, `opacity="${opacity}"`))
    .join('') + line('M44 14L24 32l20 18', 5, '#fff'),
  { density: 1 },
);
