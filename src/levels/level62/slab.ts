// The slab of nut cake: its size and its outline.

import { outlineOf } from '../../art/outline.ts';

export const SLAB = { width: 540, height: 262 };

const [X, Y] = [SLAB.width / 2, SLAB.height / 2];

export const OUTLINE = outlineOf([-X, -Y, 24], [X, -Y, 24], [X, Y, 24], [-X, Y, 24]);
