// Positions at the till, for the pictures and for the scene.

import type { Money } from './goods';

/** y of the far edge of the counter. */
export const COUNTER = -26;

export const REGISTER = { x: -428, y: 52, width: 456, height: 236 };
/** The display on the register. */
export const DISPLAY = { x: -512, y: 116, width: 256, height: 84 };
export const KEY = { x: -292, y: 102, width: 150, height: 104 };

/** The open drawer. */
export const DRAWER = { x: -428, y: -214, width: 456, height: 292 };
/** y of the closed drawer, behind the register. */
export const SHUT = 20;

/** Slots in the drawer. */
export const SLOTS: Record<Money, { x: number; y: number; width: number; height: number }> = {
  ...(Object.fromEntries(
    ['100', '50', '20', '10', '5'].map((name, i) => [name, { x: -172 + i * 86, y: 48, width: 80, height: 158 }]),
  ) as Record<Money, { x: number; y: number; width: number; height: number }>),
  '1': { x: -108, y: -88, width: 204, height: 92 },
  '15': { x: 108, y: -88, width: 204, height: 92 },
};

export const SCANNER = { x: 6, y: -282, width: 230, height: 150 };
/** The dish for money, on the customer's side. */
export const DISH = { x: 380, y: -124, width: 500, height: 176 };
/** Where the goods are put down. */
export const ROW = [110, 254, 398, 542].map((x) => ({ x, y: -112 }));
/** Where the goods lie after scanning. */
export const PACKED = [226, 304, 382, 460].map((x, i) => ({ x, y: -268 + (i % 2) * 8 }));
export const BAG = { x: 343, y: -318 };
export const BAGS = { x: 600, y: -290 };
export const CAT = { x: -106, y: -118 };
/** The street behind the window. */
export const STREET = { x: 390, y: 176, width: 700, height: 290 };
