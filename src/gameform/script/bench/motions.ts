// How tools move by themselves as long as they are held.

import { by, inTurn, sineInOut, to } from '../../../engine';

/** A feather duster swings. */
export const DUSTS = inTurn(to(0.3, { angle: 60 }, sineInOut), to(0.3, { angle: 30 }, sineInOut));

/** Steel wool is pressed, and springs back. */
export const PRESSES = inTurn(by(0.15, { scale: 0.2 }), by(0.15, { scale: -0.2 }));
