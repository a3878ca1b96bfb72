// Materials and parts of tools: steel, handles, and signs for labels.

import { across, down, line, oval, path, rect, scatter, soft } from '../paint.ts';

export const lift = { shadow: 'lift' } as const;

/** Polished steel on upright parts, lit from the left. */
export const STEEL = across('#F8FBFD', '#DDE5EC', '#A3B0BF');
/** Polished steel on horizontal parts, lit from above. */
export const CHROME = down('#F4F8FB', '#B4C0CD');
export const DARK = down('#77808F', '#4A5160');
export const GLASS = across('#E3F4FBDD', '#FFFFFFEE', '#BFDDEBDD');

/** The sign for medicine. */
export const cross = (colour: string) => rect(-5, -15, 10, 30, 3, colour) + rect(-15, -5, 30, 10, 3, colour);
/** The sign for a rust remover. */
export const rustyNut =
  path('M-18-10L0-21 18-10V10L0 21-18 10z', '#C26A33') +
  oval(0, 0, 8, 8, '#FFF3DC') +
  scatter(6, 30, 30, (x, y) => oval(x - 15, y - 15, 2.5, 2.5, '#8A4422'));

/** An upright handle with a highlight on its left side. */
export const grip = (x: number, y: number, width: number, height: number, colour: string, radius = width / 2) =>
  rect(x, y, width, height, radius, soft(colour)) +
  line(
    `M${x + width * 0.32} ${y + Math.max(radius, width * 0.4)}V${y + height - Math.max(radius, width * 0.6)}`,
    width * 0.16,
    '#fff',
    'opacity=".5"',
  );
