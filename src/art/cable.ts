// Cables between two points of the screen, and the electric arc of a short circuit.

import { type Art, svg } from './define.ts';
import { put, rect } from './paint.ts';

type Spot = readonly [x: number, y: number];

/**
 * `from` and `to` are measured from the centre of the screen, y upwards. The picture is nearly as large as the screen,
 * so place it in the centre. With a larger `sag`, the cable hangs lower.
 */
export function cable(from: Spot, to: Spot, sag: number): Art {
  const [width, height] = [1330, 744];
  const [x1, y1] = [from[0] + width / 2, height / 2 - from[1]];
  const [x2, y2] = [to[0] + width / 2, height / 2 - to[1]];
  const way = `M${x1} ${y1}C${x1 + 50} ${y1 + sag} ${x2} ${y2 + sag} ${x2} ${y2}`;
  return svg(
    width,
    height,
    `<g fill="none" stroke-linecap="round"><path d="${way}" stroke="#3A4450" stroke-width="12"/>${put(0, -2.5, `<path d="${way}" stroke="#fff" stroke-opacity=".2" stroke-width="3"/>`)}</g>${rect(x1 - 13, y1 - 15, 18, 30, 7, '#2C3A4F')}`,
  );
}

export const electricArc = (): Art =>
  svg(
    190,
    190,
    '<g fill="none" stroke-linejoin="round" stroke-linecap="round"><path d="M10 60l40 30-18 20 50 10-20 34 60-24 10 40 18-52 34 6-26-40 26-30-46 4 6-42-38 30-26-40-10 48-50-20 20 30z" fill="#FFF3B0" stroke="#FFD24D" stroke-width="8"/><path d="M52 78l26 16-12 12 40 8-14-24 30-6" stroke="#fff" stroke-width="9"/></g>',
  );
