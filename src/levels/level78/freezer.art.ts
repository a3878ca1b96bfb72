// A freezer with a face. It feels cold itself, so it wears a scarf and its teeth chatter.

import { icon, svg } from '../../art/define.ts';
import { across, darker, down, gleam, inside, line, oval, path, put, rect, scatter, soft } from '../../art/rooms.ts';
import { FREEZER } from './places.ts';

/**
 * The drawings mix W with fixed numbers that fit a width of 420: the inside ends at W - 42, and
 * the ice along its top ends at 378. Another width therefore needs the paths of the ice and the
 * scarf redrawn too.
 */
const { width: W, height: H } = FREEZER;
const COAT = '#7FC4EC';

/**
 * One spoke passes through the centre and has branches at both ends, so three turns of 60 degrees
 * give six arms. The outer put moves and scales the finished flake. The colour can be changed
 * because white would hardly show on the pale inside of the freezer.
 */
const flake = (x: number, y: number, size: number, colour = '#fff') =>
  put(
    x,
    y,
    [0, 60, 120].map((turn) => put(0, 0, line('M0-17V17M-5-13l5 5 5-5M-5 13l5-5 5 5', 4, colour), turn)).join(''),
    0,
    size,
  );

/** The open freezer: light, ice, and a fish. */
export const body = svg(
  W,
  H,
  rect(34, 470, 60, 30, 8, darker(COAT, 0.5)) +
    rect(W - 94, 470, 60, 30, 8, darker(COAT, 0.5)) +
    rect(0, 0, W, 484, 54, soft(COAT)) +
    gleam(50, 10, W - 100, 8, 0.6) +
    rect(32, 62, W - 64, 396, 30, darker(COAT, 0.45)) +
    rect(42, 72, W - 84, 376, 24, down('#F4FCFF', '#BFE4F8')) +
    rect(42, 430, W - 84, 18, 8, soft('#DCEFFA')) +
    path(
      'M42 98V90C42 78 52 72 66 72H354C368 72 378 78 378 90V98C366 128 352 96 336 104S310 132 292 100S250 118 226 98S170 130 150 100S100 112 84 106S54 130 42 98z',
      '#FFFFFF',
    ) +
    inside(icon('fish', 96), 112, 396, 1, 8) +
    flake(330, 170, 0.8, '#8FCBEA') +
    flake(84, 210, 0.6, '#8FCBEA') +
    [150, 178, 206].map((x, i) => oval(x, 36, 8, 8, ['#FF8474', '#FFC457', '#7EDDB8'][i]!)).join(''),
  { shadow: 'rest' },
);

/** The open door, to the left of the freezer. */
export const doorOpen = svg(
  86,
  440,
  path('M86 22V430L12 440C4 440 0 434 0 426V26C0 10 8 0 22 2z', across('#5EA3CF', '#A8DCF5')) +
    path('M76 50V404L20 412V34z', '#E6F6FD') +
    [120, 230, 330].map((y) => path(`M76 ${y}V${y + 34}L20 ${y + 42}V${y + 2}z`, '#9CD2EE')).join(''),
  { shadow: 'lift' },
);

/**
 * Later shapes cover earlier ones, so the scarf comes after the face and the flakes come last. The
 * face is symmetric about x 196, half of 392. Four teeth of 18 at steps of 20 fill 156 to 234,
 * inside the mouth from 150 to 242. The stripes skip from 210 to 362 to leave room for the hanging
 * end of the scarf.
 */
export const door = svg(
  W - 28,
  420,
  rect(0, 0, W - 28, 420, 40, soft('#96D2F2')) +
    gleam(36, 10, W - 100, 8, 0.7) +
    rect(14, 180, 18, 110, 9, soft('#FFD26B')) +
    oval(120, 196, 22, 26, '#2E4A7A') +
    oval(272, 196, 22, 26, '#2E4A7A') +
    oval(113, 186, 9, 10, '#fff') +
    oval(265, 186, 9, 10, '#fff') +
    oval(82, 236, 26, 16, '#FF9FB4', 'opacity=".75"') +
    oval(312, 236, 26, 16, '#FF9FB4', 'opacity=".75"') +
    line('M92 156q24-18 46-6M302 156q-24-18-46-6', 7, '#2E4A7A') +
    rect(150, 236, 92, 44, 16, '#2E4A7A') +
    [0, 1, 2, 3]
      .map((i) => rect(156 + i * 20, 240, 18, 17, 4, '#fff') + rect(156 + i * 20, 260, 18, 16, 4, '#fff'))
      .join('') +
    path('M0 330C60 350 330 350 392 330V372C330 394 60 394 0 372z', soft('#FF8474')) +
    path('M268 366L326 360L336 420H280z', soft('#FF8474')) +
    [30, 90, 150, 210, 362].map((x) => line(`M${x} 346l6 34`, 9, '#FFF3DC', 'opacity=".75"')).join('') +
    scatter(7, 330, 110, (x, y, i) => flake(x + 36, y + 30, 0.5 + (i % 3) * 0.2)),
  { shadow: 'lift' },
);
