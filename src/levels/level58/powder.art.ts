// The powder in all its states. The pictures are white, and the scene tints them.

import { type Art, svg } from '../../art/define.ts';
import { blob, cut, darker, down, glow, line, oval, path, paw, put, scatter } from '../../art/rooms.ts';
import { CAKE, CRACKS, SHARDS } from './places.ts';

const SHADE = '#A98A8A';
/** Size of a shard's picture. The shard is in its middle. */
const SIZE = 128;

const onCake = (angle: number, far: number) => {
  const turn = (angle * Math.PI) / 180;
  return [Math.round(Math.cos(turn) * far), Math.round(-Math.sin(turn) * far)] as const;
};

/** A shard of a broken cake of powder, with a part of the paw print that was pressed into the cake. */
export const shard = (i: number): Art => {
  const [from, to] = [CRACKS[i]!, CRACKS[(i + 1) % CRACKS.length]!];
  const bend = (angle: number) => onCake(angle + 9, CAKE * 0.5).join(' ');
  const rim = (angle: number) => onCake(angle, CAKE).join(' ');
  const outline = `M5-6L${bend(from)} ${rim(from)}A${CAKE} ${CAKE} 0 0 0 ${rim(to)}L${bend(to)}z`;
  const { x, y } = SHARDS[i]!;
  const body = [
    put(2, 7, path(outline, '#8F6F74', 'stroke="#8F6F74" stroke-width="7" stroke-linejoin="round"')),
    path(outline, '#FFFFFF', 'stroke="#FFFFFF" stroke-width="7" stroke-linejoin="round"'),
    cut(
      outline,
      [
        path(outline, down('#FFFFFF', '#F1E4E4')),
        put(0, 4, paw(SHADE, 'opacity=".34"'), 0, 1.9),
        put(0, 0, paw('#FFFFFF', 'opacity=".5"'), 0, 1.84),
      ].join(''),
    ),
  ].join('');
  return svg(SIZE, SIZE, put(SIZE / 2 - x, SIZE / 2 + y, body), { cover: true });
};

const grains = (count: number, radius: number) =>
  Array.from({ length: count }, (_, i) => {
    const far = radius * Math.sqrt((i + 0.5) / count);
    const [x, y] = [Math.cos(i * 2.4) * far, Math.sin(i * 2.4) * far];
    return oval(x, y, 2.4 + (i % 3), 2 + (i % 3), i % 3 ? SHADE : '#fff', `opacity="${i % 3 ? 0.34 : 0.9}"`);
  }).join('');

const uneven = (radius: number, count = 15) =>
  blob(
    Array.from({ length: count }, (_, i) => {
      const [far, angle] = [radius * (0.96 + 0.09 * Math.sin(i * 2.3)), (i / count) * 2 * Math.PI];
      return [Math.round(Math.cos(angle) * far), Math.round(Math.sin(angle) * far)];
    }),
  );

/** A heap of ground powder. */
export const heap: Art = svg(
  236,
  236,
  put(
    118,
    118,
    [
      path(uneven(112), down('#FFFFFF', '#DCC6C6')),
      oval(-10, -12, 84, 78, glow('#FFFFFF', '#FFFFFF00')),
      line('M-66 34C-30 62 34 62 70 26M-40-6C-20 14 20 14 44-8', 8, SHADE, 'opacity=".2"'),
      grains(70, 104),
    ].join(''),
  ),
  { density: 0.8 },
);

/** Pressed powder with a paw print. */
export const pressed: Art = svg(
  236,
  236,
  put(
    118,
    118,
    [
      oval(0, 0, 117, 117, down('#EAD6D6', '#FFFFFF')),
      oval(0, 0, 111, 111, down('#FFFFFF', '#F0E1E1')),
      oval(
        0,
        0,
        94,
        94,
        'none',
        `stroke="${SHADE}" stroke-width="3.5" stroke-dasharray="3 11" stroke-linecap="round" opacity=".55"`,
      ),
      put(0, 8, paw(darker(SHADE, 0.1), 'opacity=".5"'), 0, 2.2),
      put(0, 4, paw('#F6E6E6'), 0, 2.14),
      line('M-88-44C-74-72-48-90-18-96', 8, '#fff'),
    ].join(''),
  ),
  { density: 1.1 },
);

/** Dust from the broken cake. */
export const dust: Art = svg(
  250,
  250,
  `<g opacity=".9">${put(
    125,
    125,
    [
      path(uneven(122, 19), '#FFFFFF'),
      cut(
        uneven(122, 19),
        put(
          -125,
          -125,
          scatter(34, 250, 250, (x, y, i) =>
            oval(x, y, 22, 15, i % 2 ? SHADE : '#fff', `opacity="${i % 2 ? 0.18 : 0.7}"`),
          ),
        ) + grains(80, 120),
      ),
    ].join(''),
  )}</g>`,
  { cover: true, density: 0.6 },
);

/** Powder that the brush has left behind. */
export const rest: Art = svg(
  220,
  220,
  put(
    110,
    110,
    Array.from({ length: 34 }, (_, i) => {
      const far = 96 * Math.sqrt((i + 0.6) / 34);
      const [x, y] = [Math.round(Math.cos(i * 2.4) * far), Math.round(Math.sin(i * 2.4) * far)];
      const wide = 8 + (i % 4) * 3;
      return put(x, y, oval(0, 3, wide + 1, wide * 0.7, SHADE) + oval(0, 0, wide, wide * 0.7, '#fff'), i * 53);
    }).join(''),
  ),
  { cover: true, density: 1 },
);
