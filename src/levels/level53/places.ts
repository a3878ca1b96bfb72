// Positions on the foot, relative to its middle, for the pictures and the scene.

import type { Box } from '../../gameform/script/bench/scene';

/** Position and scale of the foot on the screen. */
export const FOOT = { x: 82, y: -44, size: 0.95 };

/** The size of the whole foot with its short nails. */
export const WHOLE = { width: 470, height: 600 };

// The places on the foot that are treated separately: x, y, width and height.

export const BALL: Box = [6, 62, 350, 158];
export const ARCH: Box = [4, -68, 250, 128];
export const HEEL: Box = [4, -204, 250, 160];
export const UNDER_NAILS: Box = [8, 206, 430, 180];

/** Position and size of the tray on the screen. */
export const TRAY = { x: 502, y: -58, width: 304, height: 574 };
