// The car from the side, and its dirt. Positions on the body and in the dirt are relative to the middle of the car,
// and y points down.

import { centred } from '../../art/circuits.ts';
import { lather } from '../../art/lather.ts';
import {
  blob,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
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
import { AXLES, CAR, WHEEL } from './places.ts';

export const PAINT = '#FFC23D';
const DEEP = darker(PAINT, 0.3);

const BODY =
  'M-330 70C-346 4-316-30-246-40-206-46-186-52-164-74-112-160-50-204 44-204 156-204 226-160 262-66 318-56 346-14 338 66 338 116 326 134 300 134H-298C-322 134-330 114-330 70z';
const WINDOWS = [
  'M-112-76C-84-132-44-166 18-168V-70Q18-64 12-64H-106Q-118-64-112-76z',
  'M46-168C122-166 174-136 204-76Q208-64 196-64H52Q46-64 46-70z',
];
/** The outlines of the wheels. */
const WHEELS = [AXLES.front, AXLES.rear].map((x) => {
  const [r, y] = [WHEEL, -AXLES.y];
  return `M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0a${r} ${r} 0 0 1${-2 * r} 0z`;
});
/** The outline of the whole car. It clips the dirt and the water. */
const OUTLINE = [BODY, ...WHEELS].join('');

/** What is visible through the windows. */
export const behindGlass = centred(
  { width: 360, height: 130 },
  put(
    -46,
    116,
    [
      WINDOWS.map((one) => path(one, down('#4B4285', '#7A63B4'), 'stroke="#4B4285" stroke-width="14"')).join(''),
      // The front seat and the rear seat.
      rect(0, -134, 40, 80, 16, soft(COLOURS.coral)),
      rect(150, -118, 46, 70, 16, soft(COLOURS.coral)),
    ].join(''),
  ),
  { shadow: undefined, density: 1 },
);

export const wheel = centred(
  { width: 2 * WHEEL, height: 2 * WHEEL },
  [
    oval(0, 0, WHEEL, WHEEL, round('#4A4560')),
    oval(0, 0, WHEEL - 12, WHEEL - 12, 'none', 'stroke="#6C6688" stroke-width="3" stroke-dasharray="12 9"'),
    oval(0, 0, 44, 44, '#FFF8EC'),
    oval(0, 0, 38, 38, down('#F4F8FB', '#B9C6D8')),
    Array.from({ length: 6 }, (_, i) => put(0, 0, rect(-5, -36, 10, 26, 5, '#7E8AA2'), i * 60)).join(''),
    oval(0, 0, 15, 15, soft(COLOURS.coral)),
    put(0, 1, paw('#FFF3E0'), 0, 0.34),
  ].join(''),
  { shadow: undefined, density: 1 },
);

const arch = (x: number) => path(`M${x - 84} 136a84 84 0 0 1 168 0z`, '#3A3160');

export const body = centred(
  CAR,
  [
    path(`${BODY}${WINDOWS.join('')}`, down(lighter(PAINT, 0.35), PAINT, darker(PAINT, 0.16)), 'fill-rule="evenodd"'),
    // The cream edge of the roof, the cream stripe, and the wheel arches.
    cut(
      BODY,
      path('M-180-210H280V-150C230-186 150-190 40-190-60-188-110-130-146-76H-190z', down('#FFFDF6', '#FFE9C4')) +
        rect(-360, 44, 720, 16, 0, down('#FFF8EC', '#E9D2B0')) +
        rect(-360, 104, 720, 40, 0, DEEP, 'opacity=".35"') +
        arch(AXLES.front) +
        arch(AXLES.rear),
    ),
    WINDOWS.map((one) => path(one, 'none', 'stroke="#FFF8EC" stroke-width="9" stroke-linejoin="round"')).join(''),
    line('M32-64V104M-118-58C-132-20-132 40-122 60M212-60C226-30 222 10 196 46', 4, DEEP, 'opacity=".5"'),
    // The handles, the lights and the bumpers.
    rect(-18, -30, 40, 12, 6, down('#FFFFFF', '#C9D3DE')),
    rect(48, -30, 40, 12, 6, down('#FFFFFF', '#C9D3DE')),
    oval(-296, 4, 30, 34, '#FFF8EC'),
    oval(-300, 4, 24, 28, ballOfLight()),
    oval(-308, -8, 7, 8, '#fff'),
    rect(316, -16, 20, 44, 10, soft(COLOURS.coral)),
    rect(-350, 86, 74, 26, 13, down('#FFFFFF', '#B9C6D8')),
    rect(276, 86, 74, 26, 13, down('#FFFFFF', '#B9C6D8')),
    put(-60, 16, paw('#FFF3E0'), -8, 1),
    // The shine of the clean paint.
    line('M-286-26C-250-34-214-36-186-46', 9, '#fff', 'opacity=".75"'),
    line('M-72-166C-34-190 6-194 60-194', 8, '#fff', 'opacity=".9"'),
    gleam(240, -38, 60, 9, 0.7),
  ].join(''),
  { density: 1 },
);

function ballOfLight() {
  return glow('#FFFFFF', '#FFF6C8', '#FFD978');
}

/** Reflections on the windows. */
export const panes = centred(
  { width: 360, height: 130 },
  put(
    -46,
    116,
    `<g opacity=".28">${[
      cut(WINDOWS[0]!, path('M-70-60l60-120h34L-36-60zM-24-60l60-120h10L-14-60z', '#fff')),
      cut(WINDOWS[1]!, path('M80-60l60-120h40L120-60zM132-60l60-120h10L142-60z', '#fff')),
    ].join('')}</g>`,
  ),
  { shadow: undefined, density: 0.8 },
);

// ---- dirt

const onCar = (things: string, density = 0.45) =>
  centred(CAR, cut(OUTLINE, things), { cover: true, density, shadow: undefined });

/** A patch with an uneven edge. */
export const puddle = (x: number, y: number, w: number, h: number, seed: number) =>
  blob(
    Array.from({ length: 15 }, (_, i): [number, number] => {
      const angle = (i / 15) * 2 * Math.PI;
      const reach = 0.82 + 0.18 * Math.sin(i * 2.4 + seed);
      return [Math.round(x + Math.cos(angle) * w * reach), Math.round(y + Math.sin(angle) * h * reach)];
    }),
  );

export const splat = (x: number, y: number, w: number, h: number, seed: number) => {
  const drops = Array.from({ length: 6 }, (_, i) => {
    const angle = i * 1.1 + seed;
    const size = 7 + ((i * 7 + seed) % 4) * 4;
    return oval(x + Math.cos(angle) * (w + 22), y + Math.sin(angle) * (h + 18), size, size * 0.9, '#8C5A38');
  });
  return [
    ...drops,
    path(puddle(x, y, w, h, seed), down('#A8744C', '#744628')),
    path(puddle(x - w * 0.12, y - h * 0.14, w * 0.62, h * 0.5, seed + 2), '#BC8A60', 'opacity=".65"'),
    line(`M${x - w * 0.5} ${y - h * 0.45}q${w * 0.3}-${h * 0.22} ${w * 0.6}-4`, 6, '#E2B78E', 'opacity=".8"'),
  ].join('');
};

/** Splashes of mud. */
export const mud = onCar(
  [
    splat(-250, 72, 96, 74, 1),
    splat(-90, 92, 84, 48, 3),
    splat(70, 60, 100, 62, 5),
    splat(250, 74, 92, 78, 2),
    splat(-204, 150, 70, 44, 4),
    splat(208, 150, 70, 46, 6),
    splat(110, -86, 78, 58, 7),
    splat(-44, -96, 62, 54, 8),
    splat(-250, -16, 54, 30, 9),
    splat(-10, -184, 70, 22, 3),
  ].join(''),
);

/** A layer of dust on the whole car. */
export const grime = onCar(
  `<g opacity=".8">${[
    rect(-360, -220, 720, 440, 0, down('#C6A988', '#8F7358')),
    scatter(40, 720, 440, (x, y, i) =>
      oval(x - 360, y - 220, 30 + (i % 4) * 12, 16 + (i % 3) * 8, i % 2 ? '#7A5F48' : '#D9C0A0', 'opacity=".35"'),
    ),
    line('M-40-30q20 10 8 40M210-60q30 60-10 120', 8, '#6B503C', 'opacity=".35"'),
  ].join('')}</g>`,
  0.34,
);

const drop = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 1.15, glow('#F4FCFF', '#9ADCF8', '#4FAEDC')) +
  oval(x - r * 0.3, y - r * 0.4, r * 0.28, r * 0.34, '#fff');

/** Drops of water on the clean car. They replace the foam, and have to be wiped off. */
export const drops = onCar(
  [
    rect(-360, -220, 720, 440, 0, '#F2FAFF', 'opacity=".4"'),
    scatter(58, 700, 400, (left, top, i) => {
      const [x, y, r] = [left - 350, top - 200, 8 + (i % 4) * 3];
      const trail = line(`M${x} ${y - 30 - (i % 3) * 12}V${y}`, r, '#D9F3FF', 'opacity=".75"');
      return (i % 4 ? '' : trail) + drop(x, y, r);
    }),
  ].join(''),
  0.5,
);

/** Whether a bubble of the foam may be at this point. Near the edge of the car, bubbles would stick out too far. */
const isOn = (x: number, y: number) =>
  (y > -50 && y < 130 && Math.abs(x) < 316) ||
  (y <= -50 && (x / 210 - 0.2) ** 2 + ((y + 40) / 165) ** 2 < 1.1) ||
  [AXLES.front, AXLES.rear].some((wheel) => Math.hypot(x - wheel, y + AXLES.y) < WHEEL - 6);
export const foam = lather(CAR.width + 60, CAR.height + 40, { outline: OUTLINE, isOn });

/** The shadow of the car on the wet ground. */
export const shade = centred(
  { width: 700, height: 60 },
  oval(0, 0, 340, 26, glow('#1E1740B0', '#1E174090', '#1E174000')),
  { density: 0.4, shadow: undefined },
);
