// An errand takes the cat off its usual round: it hurries to a goal and does something there.

import { distance, type Point, pointBetween } from '../../engine';

const UNITS_A_SECOND = 380;
/** The cat has arrived when it is closer than this. */
const NEAR = 6;

export class Errand {
  constructor(
    /** Returns the position of the goal, which may move. */
    readonly goal: () => Point,
    readonly arrived: () => void,
    /** Whether a moving goal has stopped. Until then, the cat keeps running after it. */
    private readonly isOver: () => boolean = () => true,
  ) {}

  /** Returns the next position on the way, and whether the cat has arrived. */
  step(from: Point, dt: number): [to: Point, isThere: boolean] {
    const goal = this.goal();
    const left = distance(from, goal);
    const share = left ? Math.min(1, (UNITS_A_SECOND * dt) / left) : 1;
    return [pointBetween(from, goal, share), left < NEAR && this.isOver()];
  }
}
