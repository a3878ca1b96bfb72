// Materials and parts of tools: steel, handles and bristles.

import { across, down, line, rect, soft } from '../paint.ts';

export const lift = { shadow: 'lift' } as const;

/** Polished steel on upright parts, lit from the left. */
export const STEEL = across('#F8FBFD', '#DDE5EC', '#A3B0BF');
/** Polished steel on horizontal parts, lit from above. */
export const CHROME = down('#F4F8FB', '#B4C0CD');
export const DARK = down('#77808F', '#4A5160');
export const GLASS = across('#E3F4FBDD', '#FFFFFFEE', '#BFDDEBDD');

/** An upright handle with a highlight on its left side. */
export const grip = (x: number, y: number, width: number, height: number, colour: string, radius = width / 2) =>
  rect(x, y, width, height, radius, soft(colour)) +
  line(
    `M${x + width * 0.32} ${y + Math.max(radius, width * 0.4)}V${y + height - Math.max(radius, width * 0.6)}`,
    width * 0.16,
    '#fff',
    'opacity=".5"',
  );

/** A row of bristles. Every second one is slightly shorter. */
export const bristles = (x: number, y: number, width: number, height: number, light: string, deep: string, count = 9) =>
  Array.from({ length: count }, (_, i) => {
    const step = width / count;
    const less = (i % 2) * 4;
    return rect(x + i * step, y + less, step - 0.6, height - less, step / 2, i % 2 ? light : deep);
  }).join('');
