// Somebody who plays a level for the first time: needs time to see and to decide, and does not hit everything in its middle.

import { type Point, random } from '../engine';
import type { Hand } from './hand';

const REACTION_SECONDS = 0.6;

/** A random distance: mostly small, seldom up to three times `far`. */
export const sway = (far: number) => ((random() + random() + random()) * 2 - 3) * far;

/** From seeing something to doing something. */
export const reaction = () => Math.max(0.35, REACTION_SECONDS + sway(0.15));

/** Looks, counts, decides. */
export const think = (hand: Hand, seconds: number) => hand.wait(seconds * (0.6 + random() * 0.8));

/** Whether something is noticed that so many out of a hundred see. */
export const notices = (percent: number) => random() * 100 < percent;

/** Where a finger comes down that aims there. */
export const beside = ({ x, y }: Point, far = 10): Point => ({ x: x + sway(far), y: y + sway(far) });
