// Positions on the table of the nail salon.

import { FINGERNAILS } from '../../art/people/places';

/** The sheet of stickers, in rows of five. */
export const SHEET = { x: -486, y: -4, width: 316, height: 446 };
export const slotOf = (i: number) => ({ x: SHEET.x + ((i % 5) - 2) * 58, y: SHEET.y + 176 - Math.floor(i / 5) * 70 });

/** Numbers of the stickers that lie about. All others are in their rows. */
export const LOOSE = [1, 4, 8, 13, 18, 24];

export const RACK = { x: -62, y: 190, width: 452, height: 148 };
export const polishAt = (i: number) => ({ x: RACK.x + (i - 2) * 82, y: RACK.y });

export const TOOLS = { x: 326, y: 190, width: 290, height: 148 };
export const JARS = [252, 376].map((x) => ({ x, y: 34 }));
export const BIN = { x: 572, y: 62 };
export const MAT = { x: -40, y: -180, width: 520, height: 480 };

/** The customer's hand. `hidden` is its y while it waits below the screen, `shown` its y on the table. */
export const HAND = { x: -36, hidden: -900, shown: -232, size: 1.08 };

/** Size of the nail pictures. `NAILS` scales them for each finger. */
export const NAIL = { width: 52, height: 56 };
export const NAILS = FINGERNAILS.map(({ x, y, turn, width }) => ({ x, y, angle: turn, scale: width / 77 }));

/** The cat's paw. It moves from `first` to `aside` when the customer's hand appears. */
export const PAW = { first: { x: 88, y: -284, size: 0.7 }, aside: { x: 292, y: -322, scale: 0.58 } };
