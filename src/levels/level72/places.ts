// Positions on the lawn, and positions on the foot relative to its middle. For the pictures and the scene.

import { BIG_NAILS, BIG_TOES } from '../../art/people/places';
import type { Box } from '../../gameform/script/bench/scene';

/** The basin, and the radii of its water and its rim. */
export const BASIN = { x: -84, y: -34, water: 278, rim: 330 };

/** The foot in the basin. Its toes point down. */
export const FOOT = { x: -80, y: 32, size: 1.05 };

/** The part of the foot and the shin that is dirty at first. */
export const WHOLE: Box = [0, -62, 460, 470];

/** The shin, with hair and a tattoo. */
export const SHIN: Box = [-4, 64, 232, 210];
export const CORN: Box = [118, -66, 156, 120];
export const TOES: Box = [8, -178, 440, 230];
/** The gaps between the toes. */
export const GAPS: Box = [70, -120, 290, 130];

const [big] = BIG_TOES;
/** The big toe. */
export const BIG: Box = [big!.x, -big!.y + 6, 176, 190];
/** The nail of the big toe. */
export const BIG_NAIL: Box = [big!.x + 4, -big!.y - big!.width * BIG_NAILS.down, 124, 104];

/** The tray. Only the tool that is due lies on it. */
export const TRAY = { x: 452, y: 72, width: 250, height: 284 };

/** The goalkeeper's other foot, already in its boot. */
export const BOOT = { x: -516, y: 86 };
export const BALL = { x: -508, y: -246 };
export const CAT = { x: 446, y: -246 };
