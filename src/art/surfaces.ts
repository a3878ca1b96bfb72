// Materials that fill areas of any size, such as the ground in `fromAbove` or a shape in a picture.

import {
  across,
  COLOURS,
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
} from './paint.ts';

type Draw = (width: number, height: number, colour: string) => string;

const field = (width: number, height: number, fill: string, more = '') => rect(0, 0, width, height, 0, fill, more);

/** Light from the top left on a flat surface. */
const sheen = (width: number, height: number, strength = 70) =>
  oval(
    width * 0.3,
    height * 0.16,
    width * 0.75,
    height * 0.8,
    glow(`#FFFFFF${strength.toString(16).padStart(2, '0')}`, '#FFFFFF00'),
  );

/** Parallel boards with a grain. Their colours differ slightly. */
const boards =
  (thick: number, gap: string): Draw =>
  (width, height, colour) => {
    const count = Math.max(1, Math.round(height / Math.min(thick, Math.max(44, height / 3))));
    const tall = height / count;
    return Array.from({ length: count }, (_, i) => {
      const top = i * tall;
      const tone = [colour, darker(colour, 0.1), lighter(colour, 0.08), darker(colour, 0.05)][(i * 3) % 4]!;
      const joint = ((i * 0.618 + 0.2) % 1) * width;
      const grain = Array.from({ length: 4 }, (_, row) => {
        const y = top + tall * (0.2 + row * 0.2);
        const from = ((i * 0.37 + row * 0.29) % 1) * width - width * 0.2;
        return line(
          `M${from} ${y}c${width * 0.14}-${tall * 0.1} ${width * 0.22} ${tall * 0.12} ${width * 0.42} 0`,
          2.5,
          darker(colour, 0.6),
          'opacity=".17"',
        );
      });
      const knot =
        i % 2 && tall > 60
          ? put(
              (joint + width * 0.4) % width,
              top + tall * 0.5,
              [18, 11, 5]
                .map((r) =>
                  oval(0, 0, r * 1.7, r, 'none', `stroke="${darker(colour, 0.6)}" stroke-width="2.5" opacity=".2"`),
                )
                .join(''),
            )
          : '';
      return `${rect(0, top, width, tall + 1, 0, down(lighter(tone, 0.12), darker(tone, 0.05)))}${grain.join('')}${knot}${rect(joint, top, 3, tall, 0, gap, 'opacity=".3"')}${rect(0, top, width, 3, 0, '#fff', 'opacity=".25"')}${rect(0, top + tall - 3, width, 3, 0, gap, 'opacity=".35"')}`;
    }).join('');
  };

const vein = (width: number, height: number, seed: number, colour: string) => {
  const from = ((seed * 0.618) % 1) * width * 1.3 - width * 0.3;
  const step = height / 3;
  const bends = [0, 1, 2]
    .map((i) => `s${((seed * 7 + i * 5) % 9) * 16 - 30} ${step * 0.5} ${90 + ((seed * 3 + i) % 4) * 46} ${step}`)
    .join('');
  const d = `M${from} 12${bends}`;
  return (
    line(d, 26, colour, 'opacity=".04"') +
    line(d, 16, colour, 'opacity=".05"') +
    line(d, 8, colour, 'opacity=".08"') +
    line(d, 2.5, colour, 'opacity=".4"') +
    line(`M${from + 96} ${step}s60 50 190 70`, 2, colour, 'opacity=".3"')
  );
};

/** Each surface with its default colour. */
const SURFACES = {
  wood: ['#EDB17A', boards(128, '#8A4A24')],
  /** A cutting board: glued strips with knife marks. */
  board: [
    '#F3CB98',
    (width, height, colour) =>
      boards(58, '#C98B52')(width, height, colour) +
      scatter(16, width, height, (x, y, i) =>
        line(`M${x} ${y}l${50 + (i % 4) * 22} ${(i % 5) * 9 - 18}`, 2, i % 2 ? '#fff' : '#A9692F', 'opacity=".22"'),
      ),
  ],
  marble: [
    '#F8EEE9',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.5), darker(colour, 0.03))) +
      Array.from({ length: Math.ceil(width / 260) + 1 }, (_, i) =>
        vein(width, height, i + 1, i % 3 ? '#A893A8' : '#C99F72'),
      ).join('') +
      sheen(width, height, 110),
  ],
  cloth: [
    COLOURS.coral,
    (width, height, colour) =>
      field(width, height, lighter(colour, 0.72)) +
      repeated(
        width,
        height,
        [96, 96],
        `<g fill="${colour}"><rect width="48" height="96" opacity=".36"/><rect width="96" height="48" opacity=".36"/></g><g stroke="#fff" stroke-width="1.5" opacity=".35"><path d="M12 0v96M24 0v96M36 0v96M0 12h96M0 24h96M0 36h96"/></g>`,
      ),
  ],
  /** Soft loops, as in towels and thick carpets. */
  plush: [
    COLOURS.sky,
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.24), colour)) +
      repeated(
        width,
        height,
        [30, 26],
        `<g fill="none" stroke-linecap="round" stroke-width="4"><path d="M5 9q4-6 8 0M20 22q4-6 8 0" stroke="${lighter(colour, 0.6)}" opacity=".6"/><path d="M5 12q4-6 8 0M20 25q4-6 8 0" stroke="${darker(colour, 0.5)}" opacity=".16"/></g>`,
      ),
  ],
  steel: [
    '#D3DCE4',
    (width, height, colour) =>
      field(
        width,
        height,
        across(lighter(colour, 0.5), darker(colour, 0.1), lighter(colour, 0.7), colour, lighter(colour, 0.4)),
      ) +
      repeated(
        width,
        height,
        [420, 34],
        '<path d="M0 5h260M320 5h100M60 22h360" stroke="#6E7F90" stroke-width="2" opacity=".1"/><path d="M0 8h260M320 8h100M60 25h360" stroke="#fff" stroke-width="2" opacity=".4"/>',
      ) +
      field(width, height, down('#FFFFFF40', '#FFFFFF00', '#5B6B8022')),
  ],
  tiles: [
    '#BFE6E0',
    (width, height, colour) =>
      field(width, height, lighter(colour, 0.72)) +
      repeated(
        width,
        height,
        [116, 116],
        `${rect(3, 3, 110, 110, 12, darker(colour, 0.1))}${rect(3, 3, 110, 106, 12, down(lighter(colour, 0.4), colour))}${line('M18 40V26q0-8 8-8h26', 6, '#fff', 'opacity=".6"')}`,
      ) +
      sheen(width, height, 60),
  ],
  asphalt: [
    '#9C98AC',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.12), darker(colour, 0.08))) +
      repeated(
        width,
        height,
        [170, 150],
        scatter(34, 170, 150, (x, y, i) =>
          oval(x, y, 1.6 + (i % 3), 1.3 + (i % 2), i % 2 ? '#fff' : '#3F3A52', `opacity="${i % 2 ? 0.2 : 0.16}"`),
        ),
      ),
  ],
  grass: [
    '#93D387',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.2), darker(colour, 0.06))) +
      repeated(width, height, [260, 260], rect(0, 0, 130, 260, 0, '#fff', 'opacity=".1"'), 18) +
      scatter(Math.ceil((width * height) / 22000), width, height, (x, y, i) =>
        i % 9
          ? put(x, y, line('M-9-9l5 9M0-15V0M9-9L4 0', 4, darker(colour, 0.34), 'opacity=".4"'))
          : put(
              x,
              y,
              [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -7, 4.5, 7, '#fff'), turn)).join('') +
                oval(0, 0, 4.5, 4.5, COLOURS.honey),
            ),
      ),
  ],
  sand: [
    '#F7DDA8',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.3), darker(colour, 0.04))) +
      repeated(
        width,
        height,
        [360, 110],
        `${line('M0 30c60-26 120-26 180 0s120 26 180 0M0 86c60 20 120 20 180 0s120-20 180 0', 6, darker(colour, 0.3), 'opacity=".14"')}${line('M0 36c60-26 120-26 180 0s120 26 180 0', 4, '#fff', 'opacity=".4"')}`,
      ),
  ],
  paper: [
    '#FFFBF3',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.6), darker(colour, 0.03))) +
      scatter(Math.ceil((width * height) / 30000), width, height, (x, y, i) =>
        line(`M${x} ${y}q8 ${(i % 5) * 3 - 6} 17 ${(i % 3) * 4 - 4}`, 1.5, '#C9A97E', 'opacity=".22"'),
      ),
  ],
  cardboard: [
    '#E0B481',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.16), darker(colour, 0.06))) +
      repeated(
        width,
        height,
        [22, 22],
        `${rect(0, 0, 9, 22, 0, '#fff', 'opacity=".1"')}${rect(9, 0, 2, 22, 0, '#8A5A30', 'opacity=".1"')}`,
      ),
  ],
  glass: [
    '#BFE9F7',
    (width, height, colour) =>
      field(width, height, down(`${lighter(colour, 0.5)}99`, `${colour}66`)) +
      path(
        `M${width * 0.1} ${height}L${width * 0.45} 0h${width * 0.16}L${width * 0.26} ${height}zM${width * 0.36} ${height}L${width * 0.71} 0h${width * 0.05}L${width * 0.41} ${height}z`,
        '#fff',
        'opacity=".42"',
      ),
  ],
  ceramic: [
    '#FFFAF2',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.6), darker(colour, 0.09))) +
      oval(width * 0.3, height * 0.2, width * 0.34, height * 0.2, glow('#FFFFFFF0', '#FFFFFF00')) +
      oval(width * 0.6, height * 1.02, width * 0.5, height * 0.14, glow('#FFFFFFB0', '#FFFFFF00')),
  ],
  knit: [
    '#FF9C8A',
    (width, height, colour) =>
      field(width, height, darker(colour, 0.24)) +
      repeated(
        width,
        height,
        [32, 26],
        [-26, 0, 26]
          .map(
            (y) =>
              put(8.5, y + 13, oval(0, 0, 7.6, 15, down(lighter(colour, 0.3), colour)), 24) +
              put(23.5, y + 13, oval(0, 0, 7.6, 15, down(lighter(colour, 0.16), darker(colour, 0.06))), -24),
          )
          .join(''),
      ) +
      sheen(width, height, 40),
  ],
  leather: [
    '#B9744A',
    (width, height, colour) =>
      field(width, height, soft(colour)) +
      repeated(
        width,
        height,
        [64, 56],
        `<g fill="none" stroke-linejoin="round" stroke-width="2.5"><path d="M4 12l14-8 16 5 4 13-12 10-18-4zM40 8l14-4 8 10-8 12-12-4zM12 36l14-3 10 9-5 12-17-2zM40 32l16 0 6 12-12 10-12-8z" stroke="${darker(colour, 0.7)}" opacity=".14"/><path d="M5 15l14-8 15 5M41 11l13-4M13 39l13-3M41 35l15 0" stroke="#fff" opacity=".16"/></g>`,
      ) +
      sheen(width, height, 90),
  ],
  rubber: [
    '#6A6478',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.14), darker(colour, 0.12))) +
      repeated(
        width,
        height,
        [34, 34],
        [
          [9, 9],
          [26, 26],
        ]
          .map(
            ([x, y]) =>
              oval(x!, y! + 2, 6, 6, '#2F2A3C', 'opacity=".4"') +
              oval(x!, y!, 6, 6, down(lighter(colour, 0.3), colour)),
          )
          .join(''),
      ),
  ],
  water: [
    '#86D3F2',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.36), darker(colour, 0.03))) +
      repeated(
        width,
        height,
        [320, 210],
        `<g fill="none" stroke="#fff" stroke-linecap="round"><path d="M30 40q18-16 36 0t36 0 36 0M196 88q14-13 28 0t28 0 28 0M60 150q16-14 32 0t32 0M206 182q12-10 24 0t24 0" stroke-width="6" opacity=".5"/><path d="M58 58q14-11 28 0t28 0M214 104q11-9 22 0t22 0M82 166q9-8 18 0" stroke-width="4" opacity=".3"/></g>`,
      ) +
      scatter(Math.ceil((width * height) / 60000), width, height, (x, y) =>
        path(`M${x} ${y - 11}q2 9 11 11-9 2-11 11-2-9-11-11 9-2 11-11z`, '#fff', 'opacity=".8"'),
      ),
  ],
  ice: [
    '#CDEBF8',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.6), colour)) +
      scatter(Math.ceil((width * height) / 26000), width, height, (x, y, i) =>
        put(
          x,
          y,
          [0, 60, 120]
            .map((turn) => put(0, 0, line('M0-17V17M-5-13l5 5 5-5M-5 13l5-5 5 5', 2.5, '#fff'), turn))
            .join(''),
          i * 17,
          0.5 + (i % 4) * 0.24,
        ),
      ) +
      sheen(width, height, 120),
  ],
  foam: [
    '#EAF7FD',
    (width, height, colour) =>
      field(width, height, down('#FFFFFF', colour)) +
      scatter(Math.ceil((width * height) / 800), width, height, (x, y, i) => {
        const r = 9 + ((i * 7) % 5) * 5;
        return (
          oval(
            x,
            y,
            r,
            r,
            down('#FFFFFF', lighter(colour, 0.2)),
            `stroke="${darker(colour, 0.12)}" stroke-width="1.500"`,
          ) + oval(x - r * 0.3, y - r * 0.35, r * 0.24, r * 0.17, '#fff')
        );
      }),
  ],
  skin: [
    '#FFD5B4',
    (width, height, colour) =>
      field(width, height, down(lighter(colour, 0.26), darker(colour, 0.07))) +
      sheen(width, height, 110) +
      scatter(Math.ceil((width * height) / 5000), width, height, (x, y, i) =>
        oval(x, y, 2.2, 1.6, darker(colour, 0.5), `opacity="${0.1 + (i % 3) * 0.04}"`),
      ),
  ],
  fur: [
    '#F7AE62',
    (width, height, colour) =>
      field(width, height, soft(colour)) +
      repeated(
        width,
        height,
        [76, 60],
        `<g fill="none" stroke-linecap="round" stroke-width="4"><path d="M8 6q1 12 8 18M46 14q1 12 8 18M26 36q1 12 8 18M64 40q1 10 7 15" stroke="${darker(colour, 0.4)}" opacity=".3"/><path d="M20 4q1 11 7 16M58 2q1 11 7 14M10 34q1 11 7 16M44 38q1 11 7 16" stroke="#fff" opacity=".4"/></g>`,
      ),
  ],
} satisfies Record<string, [string, Draw]>;

export type Surface = keyof typeof SURFACES;

export const SURFACE_NAMES = Object.keys(SURFACES) as Surface[];

/** An area of this surface. The origin is its upper left corner. */
export function surface(name: Surface, width: number, height: number, colour?: string): string {
  const [its, draw]: [string, Draw] = SURFACES[name];
  return draw(width, height, colour ?? its);
}
