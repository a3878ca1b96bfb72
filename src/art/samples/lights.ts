// The same room in every light.

import type { Art } from '../define.ts';
import { COLOURS, type Light, plantAt, room, rugAt, shelfAt, sofaAt, thing, windowAt } from '../rooms.ts';

/**
 * The type rejects a misspelt light, but does not notice a missing one: a new light must be added
 * here by hand.
 */
const LIGHTS: Light[] = ['morning', 'noon', 'sunset', 'lamp', 'moon', 'rain', 'neon'];

/**
 * The furniture is the same in each entry, so any difference between two samples comes from the
 * light.
 */
export const lightSamples: Record<string, Art> = Object.fromEntries(
  LIGHTS.map((light) => [
    `light: ${light}`,
    room(
      { light, wall: COLOURS.cream, pattern: 'leaves', horizon: -140 },
      windowAt(-380, 150, COLOURS.coral),
      shelfAt(380, 160, 300),
      thing('teddy-bear', 320, 206, 86),
      thing('radio', 440, 200, 84),
      rugAt(0, -290, 900, 180, [COLOURS.honey, '#FFE9C7', '#FFF6E6']),
      sofaAt(60, -180, COLOURS.mint),
      plantAt(-480, -180, 'snake'),
    ),
  ]),
);
