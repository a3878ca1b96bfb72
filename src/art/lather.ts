// Foam that the player applies or wipes off: bubbles on a bluish white ground.

import { type Art, type Look, svg } from './define.ts';
import { boxPath, cut, glow, oval, path, put, scatter } from './paint.ts';

interface Lather extends Look {
  /** Path of the covered area, measured from the centre. By default, a rounded box. */
  outline?: string;
  /** Whether `outline` also clips the bubbles, for foam between walls. */
  isCut?: boolean;
  /** Whether there may be a bubble at this point, measured from the centre. */
  isOn?: (x: number, y: number) => boolean;
  /** Factor for the size of the bubbles. */
  size?: number;
}

export function lather(
  width: number,
  height: number,
  { outline, isCut, isOn = () => true, size = 1, ...look }: Lather = {},
): Art {
  const [w, h] = [width / 2, height / 2];
  const ground = path(
    outline ?? boxPath(24 - w, 24 - h, width - 48, height - 48, 80),
    '#EAF6FD',
    'stroke="#EAF6FD" stroke-width="16" stroke-linejoin="round"',
  );
  // Clipped foam has bubbles right up to the edge.
  const edge = isCut ? 0 : 35;
  const bubbles = scatter(
    Math.round((width * height) / (1500 * size * size)),
    width - 2 * edge,
    height - 2 * edge,
    (left, top, i) => {
      const [x, y, r] = [left + edge - w, top + edge - h, (22 + ((i * 7) % 5) * 5) * size];
      return isOn(x, y) ? oval(x, y, r, r, glow('#FFFFFF', '#F6FCFF', '#CBE4F6')) : '';
    },
  );
  const all = ground + bubbles;
  return svg(width, height, put(w, h, outline && isCut ? cut(outline, all) : all), {
    cover: true,
    density: 0.45,
    ...look,
  });
}
