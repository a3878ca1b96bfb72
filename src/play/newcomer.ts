// Behaves like a player who sees a level for the first time: needs time to look and decide, and does not hit exactly.

import { type Point, random } from '../engine';
import type { Hand } from './hand';

const REACTION_SECONDS = 0.6;

/** Returns a random deviation: usually less than `far`, and at most three times as much. */
export const sway = (far: number) => ((random() + random() + random()) * 2 - 3) * far;

/** Returns a random reaction time in seconds. */
export const reaction = () => Math.max(0.35, REACTION_SECONDS + sway(0.15));

/** Lets a random time pass, about `seconds`, in which the player looks, counts and decides. */
export const think = (hand: Hand, seconds: number) => hand.wait(seconds * (0.6 + random() * 0.8));

/** Returns randomly whether the player notices something, with a chance of `percent`. */
export const notices = (percent: number) => random() * 100 < percent;

/** Returns where the finger really comes down when it aims at a point. */
export const beside = ({ x, y }: Point, far = 10): Point => ({ x: x + sway(far), y: y + sway(far) });
