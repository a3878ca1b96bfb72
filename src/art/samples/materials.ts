// Every material and every kind of dirt.

import type { Art } from '../define.ts';
import { DIRT_NAMES, dirt, material } from '../materials.ts';
import { SURFACE_NAMES } from '../surfaces.ts';

/**
 * The prefixes keep the two groups apart: with equal keys, the dirt would replace the material.
 */
export const materialSamples: Record<string, Art> = Object.fromEntries([
  ...SURFACE_NAMES.map((name) => [`material: ${name}`, material(name, 224, 160)]),
  ...DIRT_NAMES.map((name) => [`dirt: ${name}`, dirt(name, 224, 160)]),
]);
