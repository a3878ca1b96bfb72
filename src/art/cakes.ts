// Cakes that look like other objects: their surfaces, and the layers that a cut reveals.

import { type Art, svg } from './define.ts';
import { type outlineOf, pathOf } from './outline.ts';
import { cut, darker, down, gleam, oval, path, put, rect, scatter } from './paint.ts';

/** Draws a cake around its centre. Everything beyond the outline is clipped. */
export function cake(outline: ReturnType<typeof outlineOf>, icing: string, body: string): Art {
  const wide = Math.ceil(Math.max(...outline.map(({ x }) => Math.abs(x)))) * 2 + 4;
  const high = Math.ceil(Math.max(...outline.map(({ y }) => Math.abs(y)))) * 2 + 4;
  const edge = pathOf(outline);
  return svg(wide, high, put(wide / 2, high / 2, path(edge, icing) + cut(edge, body)), { density: 1.3 });
}

/** The outer side of a cake, below its icing. */
export const skin = (colour: string): Art =>
  svg(24, 36, rect(0, 0, 24, 36, 0, down(colour, darker(colour, 0.12), darker(colour, 0.34))));

/** The inside of a cake, which a cut reveals: sponge, cream and jam under icing. */
export const layers = (width = 540, jam = '#F0617A', sponge = '#F7CE86'): Art =>
  svg(
    width,
    36,
    [
      rect(0, 0, width, 36, 0, down(sponge, '#E3A95C')),
      rect(0, 0, width, 5, 0, '#FFFFFF'),
      rect(0, 11, width, 4, 0, '#FFF8EA'),
      rect(0, 14, width, 3, 0, jam),
      rect(0, 23, width, 4, 0, '#FFF8EA'),
      rect(0, 26, width, 3, 0, jam),
      scatter(90, width, 34, (x, y) => oval(x, y, 1.7, 1.2, '#B87A38', 'opacity=".45"')),
      rect(0, 31, width, 5, 0, '#8A4A24', 'opacity=".28"'),
    ].join(''),
  );

/** A cake board with a lace doily of this size, drawn around its centre. */
export const lace = (width: number, height: number): string => {
  const [w, h] = [width / 2, height / 2];
  const along = (length: number) =>
    Array.from({ length: Math.round(length / 42) }, (_, i, all = Math.round(length / 42)) => (i + 0.5) / all - 0.5);
  const scallops = [
    ...along(width).flatMap((at) => [oval(at * width, -h, 23, 20, '#FFFFFF'), oval(at * width, h, 23, 20, '#FFFFFF')]),
    ...along(height).flatMap((at) => [
      oval(-w, at * height, 20, 23, '#FFFFFF'),
      oval(w, at * height, 20, 23, '#FFFFFF'),
    ]),
  ];
  const holes = [
    ...along(width).flatMap((at) => [-h + 4, h - 4].map((y) => oval(at * width, y, 6, 6, '#F2D9CE'))),
    ...along(height).flatMap((at) => [-w + 4, w - 4].map((x) => oval(x, at * height, 6, 6, '#F2D9CE'))),
  ];
  return [
    rect(-w - 40, -h - 34, width + 80, height + 84, 60, down('#D9A23C', '#B97F24')),
    rect(-w - 40, -h - 42, width + 80, height + 80, 60, down('#FFE9A8', '#F0BF55')),
    gleam(-w, -h - 36, width, 7, 0.7),
    ...scallops,
    rect(-w, -h, width, height, 18, '#FFFFFF'),
    ...holes,
    rect(
      -w + 26,
      -h + 24,
      width - 52,
      height - 48,
      16,
      'none',
      'stroke="#F6E3DA" stroke-width="5" stroke-dasharray="2 13" stroke-linecap="round"',
    ),
  ].join('');
};
