// The carpet: 640 × 460 units, with fringes at both ends.

import { type Art, svg } from '../../art/define.ts';
import { COLOURS, line, oval, path, paw, put, rect, shadowed, soft, surface } from '../../art/rooms.ts';

export const SIZE = [640, 460] as const;
const EDGE = 26;

export const OUTLINE = `M${EDGE} 14Q${EDGE} 4 ${EDGE + 10} 4H${SIZE[0] - EDGE - 10}q10 0 10 10V${SIZE[1] - 14}q0 10-10 10H${EDGE + 10}q-10 0-10-10z`;

const fringes = [4, SIZE[0] - EDGE]
  .map((x) =>
    Array.from({ length: 22 }, (_, i) =>
      line(`M${x} ${18 + i * 20}q${11 + (i % 3)} 3 22 ${(i % 2) * 4 - 2}`, 7, '#FFE9C2'),
    ).join(''),
  )
  .join('');

const fish = (x: number, y: number, colour: string, turn = 0, size = 1) =>
  put(
    x,
    y,
    path('M-34 0C-18-24 16-24 30 0C16 24-18 24-34 0z', colour) +
      path('M-28 0l-26-18v36z', colour) +
      oval(16, -5, 4.5, 5, '#5C2C3A') +
      line('M-6-12q8 12 0 24M-18-10q7 10 0 20', 4, '#FFF1DA', 'opacity=".7"'),
    turn,
    size,
  );

const corner = (x: number, y: number, turn: number) =>
  put(x, y, path('M0 0H92L0 92z', '#2F8F8A') + put(26, 26, paw('#FFD978'), 135, 0.62), turn);

export const carpet = (): Art =>
  svg(
    ...SIZE,
    [
      shadowed(fringes + path(OUTLINE, '#B23A48'), 'rest'),
      `<clipPath id="c"><path d="${OUTLINE}"/></clipPath><g clip-path="url(#c)">`,
      surface('plush', ...SIZE, '#C8414F'),
      rect(54, 32, 532, 396, 10, 'none', 'stroke="#FFC95E" stroke-width="12"'),
      rect(
        74,
        52,
        492,
        356,
        8,
        'none',
        'stroke="#FFF1DA" stroke-width="5" stroke-dasharray="4 15" stroke-linecap="round"',
      ),
      corner(82, 60, 0),
      corner(558, 60, 270),
      corner(558, 400, 180),
      corner(82, 400, 90),
      oval(320, 230, 168, 122, soft('#2F4F8F')),
      oval(320, 230, 168, 122, 'none', 'stroke="#FFC95E" stroke-width="10"'),
      put(320, 236, paw('#FFD978'), 0, 2.1),
      fish(222, 230, COLOURS.coral, 90, 0.8),
      fish(418, 230, COLOURS.coral, -90, 0.8),
      fish(320, 76, '#FFC95E', 0, 0.7),
      fish(320, 384, '#FFC95E', 180, 0.7),
      '</g>',
    ].join(''),
    { density: 0.85 },
  );
