// The burner from above, its ash, the mould for the incense, and the lid.

import { type Art, svg } from '../../art/define.ts';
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
  paw,
  put,
  rect,
  scatter,
  soft,
} from '../../art/rooms.ts';
import { BURNER } from './places.ts';

const BRONZE = '#B98A4E';
const ASH = '#E8E2DA';
const POWDER = '#9A6238';
const { ash, rim } = BURNER;
const SIZE = 2 * rim + 40;
const MIDDLE = SIZE / 2;

const disc = (r: number) => `M${-r} 0a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
const ring = (outer: number, inner: number) => `${disc(outer)}${disc(inner)}`;
const round = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => put(0, 0, draw(i), (i * 360) / count)).join('');
/** Creates a picture as large as the burner. `body` is drawn around the centre. */
const around = (body: string, look = {}): Art => svg(SIZE, SIZE, put(MIDDLE, MIDDLE, body), { density: 0.9, ...look });
/** Creates a picture as large as the ash. `body` is drawn around the centre and clipped to a circle. */
const bed = (body: string, look = {}): Art =>
  svg(2 * ash, 2 * ash, put(ash, ash, cut(disc(ash), body)), { density: 0.8, ...look });

const grains = (colours: string[], count: number, size: number) =>
  put(
    -ash,
    -ash,
    scatter(count, 2 * ash, 2 * ash, (x, y, i) =>
      oval(x, y, size + (i % 4) * size * 0.4, size * 0.7 + (i % 3) * size * 0.3, colours[i % colours.length]!),
    ),
  );

export const vessel = around(
  [
    // Two handles.
    ...[-1, 1].map((side) => oval(side * (rim - 4), 0, 34, 46, down(lighter(BRONZE, 0.1), darker(BRONZE, 0.4)))),
    ...[-1, 1].map((side) => oval(side * (rim + 2), 0, 15, 25, '#5C3A22')),
    oval(0, 0, rim, rim, ball(lighter(BRONZE, 0.45), BRONZE, darker(BRONZE, 0.42))),
    round(16, () => put(0, -(rim + ash) / 2 - 2, paw(darker(BRONZE, 0.24), 'opacity=".8"'), 0, 0.3)),
    path(ring(rim - 8, rim - 14), lighter(BRONZE, 0.4), 'fill-rule="evenodd" opacity=".55"'),
    oval(0, 0, ash + 10, ash + 10, darker(BRONZE, 0.48)),
    oval(0, 0, ash, ash, ball('#FFFDF8', ASH, '#C9BFB4')),
    cut(disc(ash), grains(['#FFFFFF', '#D9D0C6', '#F4EEE6'], 70, 2.4)),
  ].join(''),
  { shadow: 'rest' },
);

/** The pressed ash, with the mark of the press: rays, like a flower. */
export const pressed = bed(
  oval(0, 0, ash, ash, ball('#FFFDF8', ASH, '#C9BFB4')) +
    round(30, () => line(`M0-52V${-ash}`, 3, '#C4B8AB', 'opacity=".75"')) +
    oval(0, 0, 46, 46, down('#F6F1EA', '#D8CEC3')),
);

/** The hard ash that earlier incense has left, with burnt crumbs. */
export const crust = bed(
  oval(0, 0, ash, ash, ball('#D8CEC2', '#BFB2A4', '#968878')) +
    grains(['#A89A8B', '#CFC4B6', '#8E8071'], 60, 11) +
    line('M-96 40q26-30 52-8t50-14 44 18M-70-70q22-20 44-4t40-12', 9, '#5F5148', 'opacity=".8"'),
  { cover: true },
);

/** The loose ash after stirring. */
export const loose = bed(
  oval(0, 0, ash, ash, '#F1EBE3') +
    grains(['#FFFFFF', '#DDD3C7', '#F8F4EE', '#E6DDD2'], 90, 13) +
    line('M-120-20q40-40 80 0t80 0 70-6M-110 50q46-34 88 0t90-6', 10, '#D3C8BB', 'opacity=".6"'),
  { cover: true },
);

/** The ash on the rim. */
export const dust = around(
  cut(
    ring(rim - 2, ash + 8),
    put(
      -MIDDLE,
      -MIDDLE,
      scatter(190, SIZE, SIZE, (x, y, i) =>
        oval(x, y, 20 + (i % 5) * 6, 16 + (i % 3) * 6, ['#E9E1D8', '#DDD3C8', '#F3EDE5'][i % 3]!, 'opacity=".8"'),
      ),
    ),
  ).replace('<clipPath', '<clipPath clip-rule="evenodd"'),
  { cover: true, density: 0.7 },
);

// ---- the mould and the incense

/** The line of incense: a cat's face. Its outline is a single line, because incense burns from one end to the other. */
const TRACE =
  'M-8 62C-58 62-74 26-70-10C-68-34-62-58-56-72L-26-50C-10-56 10-56 26-50L56-72C62-58 68-34 70-10C74 26 58 62 8 62M-34-12q10-12 20 0M14-12q10-12 20 0M-12 22q12 12 0 0q12 12 24 0';
const trace = (width: number, colour: string, more = '') => line(TRACE, width, colour, more);

const PLATE = 214;
const plate = (body: string, look = {}) => svg(PLATE, PLATE, put(PLATE / 2, PLATE / 2, body), look);
const brass = (colour: string) => across(lighter(colour, 0.5), colour, darker(colour, 0.16));

export const mould = plate(
  oval(0, 0, 104, 104, brass('#E0B25C')) +
    oval(0, 0, 96, 96, 'none', 'stroke="#FFF0C0" stroke-width="3" opacity=".8"') +
    trace(19, '#8A6128') +
    trace(13, '#5E4220') +
    rect(-10, -106, 20, 26, 8, soft('#C9943F')),
  { shadow: 'lift' },
);

export const filled = plate(trace(13, POWDER) + trace(4, lighter(POWDER, 0.3), 'opacity=".6"'));

/** Far more powder than the mould can hold. */
export const heap = plate(
  path(
    'M-84-20C-86-66-30-88 12-80C62-76 90-34 80 14C78 62 30 86-18 78C-62 78-86 34-84-20z',
    ball(lighter(POWDER, 0.34), POWDER, darker(POWDER, 0.2)),
  ) + scatter(26, 150, 150, (x, y, i) => oval(x - 75, y - 75, 3 + (i % 3), 3, lighter(POWDER, i % 2 ? 0.4 : 0.14))),
  { cover: true },
);

/** The finished incense, which stands on the ash. */
export const incense = plate(
  trace(17, '#6B3F2A', 'opacity=".22" transform="translate(2 5)"') +
    trace(15, darker(POWDER, 0.1)) +
    trace(7, lighter(POWDER, 0.24)),
);

export const ember = svg(
  70,
  70,
  oval(35, 35, 34, 34, glow('#FFF2A8', '#FF9A3D', '#FF6B3D00')) + oval(35, 35, 8, 8, '#FFF6C8'),
);

const HOLES = [
  ...[-48, -17, 17, 48].map((x, i) => oval(x, i % 3 ? -58 : -34, 13, 17, '#4A2E1C')),
  path('M0-22C28-22 44 2 40 22C36 40 16 34 0 34C-16 34-36 40-40 22C-44 2-28-22 0-22z', '#4A2E1C'),
].join('');

export const lid = svg(
  420,
  420,
  put(
    210,
    210,
    oval(0, 0, 200, 200, ball(lighter(BRONZE, 0.5), BRONZE, darker(BRONZE, 0.4))) +
      path(ring(192, 184), lighter(BRONZE, 0.45), 'fill-rule="evenodd" opacity=".6"') +
      round(12, () => put(0, -146, path('M0-20C16-20 22 0 0 20C-22 0-16-20 0-20z', '#4A2E1C'))) +
      oval(0, 0, 112, 112, ball(lighter(BRONZE, 0.6), lighter(BRONZE, 0.1), darker(BRONZE, 0.2))) +
      put(0, 4, HOLES, 0, 1.1),
  ),
  { shadow: 'lift', density: 0.9 },
);
