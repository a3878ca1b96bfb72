// Cutlery and kitchen tools, and pots and bowls from above.

import { type Art, svg } from '../define.ts';
import { across, ball, COLOURS, darker, down, gleam, lighter, line, oval, path, put, rect, soft } from '../paint.ts';
import { grip, lift, STEEL } from './parts.ts';

export const fork = (colour = COLOURS.mint): Art =>
  svg(
    48,
    168,
    [
      path(
        'M2 4c0-5 7-5 7 0v34h5V4c0-5 7-5 7 0v34h6V4c0-5 7-5 7 0v34h5V4c0-5 7-5 7 0v42c0 16-8 24-17 27v36H17V73C8 70 2 62 2 46z',
        STEEL,
      ),
      line('M8 48c1 8 4 12 9 15', 3.5, '#fff', 'opacity=".9"'),
      grip(14, 96, 20, 72, colour),
    ].join(''),
    lift,
  );

export const spoon = (colour = COLOURS.mint): Art =>
  svg(
    54,
    168,
    [
      rect(22, 58, 10, 50, 3, STEEL),
      path('M27 0c16 0 27 15 27 34S42 70 27 70 0 53 0 34 11 0 27 0z', STEEL),
      path('M27 7c12 0 20 12 20 27S38 62 27 62 7 49 7 34 15 7 27 7z', down('#A9B6C4', '#E9EFF4')),
      line('M14 40c1 7 4 12 9 15', 4, '#fff', 'opacity=".9"'),
      grip(17, 96, 20, 72, colour),
    ].join(''),
    lift,
  );

export const whisk = (colour = COLOURS.honey): Art =>
  svg(
    66,
    172,
    [
      // Each wire starts and ends in the handle.
      ...[31, 22, 12, 2].map((far) =>
        path(
          `M${33 - far * 0.15} 96C${33 - far * 1.1} 74 ${33 - far} 56 ${33 - far} 34C${33 - far} 14 ${33 - far * 0.6} 2 33 2S${33 + far} 14 ${33 + far} 34C${33 + far} 56 ${33 + far * 1.1} 74 ${33 + far * 0.15} 96`,
          'none',
          `stroke="${far % 4 === 2 ? '#AEBBC8' : '#C9D4DE'}" stroke-width="4.500" stroke-linecap="round"`,
        ),
      ),
      line('M6 40c0-12 3-22 8-30', 2, '#fff', 'opacity=".9"'),
      rect(24, 88, 18, 18, 5, STEEL),
      grip(22, 100, 22, 72, colour),
      oval(33, 160, 4, 4, darker(colour, 0.4), 'opacity=".7"'),
    ].join(''),
    lift,
  );

export const rollingPin = (colour = COLOURS.coral, length = 240): Art =>
  svg(
    58,
    length,
    [
      rect(18, 0, 22, length, 11, soft(colour)),
      rect(0, 34, 58, length - 68, 17, across('#FBE0B4', '#EDBE85', '#C98D55')),
      line(`M13 52v${length - 108}`, 6, '#fff', 'opacity=".55"'),
      ...[0.34, 0.52, 0.66].map((share, i) =>
        line(`M${30 + i * 5} ${length * share - 14}c4 10-4 18 0 30`, 2.5, '#A9592C', 'opacity=".25"'),
      ),
      line('M24 8v14', 4, '#fff', 'opacity=".6"'),
    ].join(''),
    lift,
  );

/** A bowl from above. `inside` is drawn on its bottom. */
export const bowlAbove = (colour = COLOURS.sky, size = 150, inside = ''): Art => {
  const r = size / 2;
  const pale = lighter(colour, 0.72);
  return svg(
    size,
    size,
    [
      oval(r, r, r, r, soft(colour)),
      oval(r, r, r * 0.88, r * 0.88, down(darker(pale, 0.2), pale)),
      oval(r, r + r * 0.07, r * 0.8, r * 0.79, soft(pale)),
      oval(r, r + r * 0.1, r * 0.46, r * 0.45, down(darker(pale, 0.12), pale)),
      put(r, r + r * 0.1, inside),
      line(
        `M${r * 0.2} ${r * 0.74}C${r * 0.32} ${r * 0.42} ${r * 0.52} ${r * 0.24} ${r * 0.78} ${r * 0.16}`,
        r * 0.08,
        '#fff',
        'opacity=".8"',
      ),
    ].join(''),
    lift,
  );
};

const ears = (r: number, colour: string) =>
  [-1, 1]
    .map((side) =>
      put(
        r * 1.2 + side * r * 1.02,
        r,
        `<rect x="${-r * 0.2}" y="${-r * 0.3}" width="${r * 0.4}" height="${r * 0.6}" rx="${r * 0.16}" fill="none" stroke="${darker(colour, 0.22)}" stroke-width="${r * 0.12}"/>`,
      ),
    )
    .join('');

/**
 * A pot from above with two handles. The picture is 1.2 times as wide as high. The inner diameter is 0.84 of the
 * height.
 */
export const potAbove = (
  colour = COLOURS.coral,
  size = 200,
  ground: [string, string] = ['#E8DCD2', '#FFF8F0'],
): Art => {
  const r = size / 2;
  const x = r * 1.2;
  return svg(
    size * 1.2,
    size,
    [
      ears(r, colour),
      oval(x, r, r, r, soft(colour)),
      oval(x, r, r * 0.93, r * 0.93, lighter(colour, 0.35)),
      oval(x, r, r * 0.84, r * 0.84, down(darker(ground[0], 0.3), ground[0])),
      oval(x, r + r * 0.1, r * 0.72, r * 0.7, down(...ground)),
      line(
        `M${x - r * 0.86} ${r * 0.66}A${r * 0.92} ${r * 0.92} 0 0 1 ${x - r * 0.4} ${r * 0.18}`,
        r * 0.06,
        '#fff',
        'opacity=".9"',
      ),
    ].join(''),
    lift,
  );
};

/** The lid of the pot, with a knob in the middle and a steam hole. */
export const lidAbove = (colour = COLOURS.coral, size = 190): Art => {
  const r = size / 2;
  return svg(
    size,
    size,
    [
      oval(r, r, r, r, soft(darker(colour, 0.08))),
      oval(r, r, r * 0.9, r * 0.9, ball(lighter(colour, 0.4), colour, darker(colour, 0.16))),
      oval(r, r, r * 0.62, r * 0.62, 'none', `stroke="#fff" stroke-width="${r * 0.035}" opacity=".45"`),
      line(
        `M${r * 0.24} ${r * 0.8}C${r * 0.32} ${r * 0.48} ${r * 0.52} ${r * 0.28} ${r * 0.84} ${r * 0.2}`,
        r * 0.09,
        '#fff',
        'opacity=".7"',
      ),
      oval(r * 1.44, r * 0.62, r * 0.05, r * 0.05, darker(colour, 0.6)),
      oval(r, r * 1.1, r * 0.26, r * 0.24, '#6B3F2A', 'opacity=".3"'),
      oval(r, r, r * 0.24, r * 0.24, ball('#FFF3D0', COLOURS.honey, '#C9822E')),
      gleam(r * 0.88, r * 0.86, r * 0.16, r * 0.07, 0.8),
    ].join(''),
    lift,
  );
};
