// Away from its round: the cat hurries to something, and does what it came for.

import { distance, type Point, pointBetween } from '../../engine';

const UNITS_A_SECOND = 380;
/** So near is there. */
const NEAR = 6;

export class Errand {
  constructor(
    /** It may move. */
    private readonly goal: () => Point,
    readonly arrived: () => void,
    /** What it runs after has come to rest. */
    private readonly isOver: () => boolean = () => true,
  ) {}

  /** The next place on the way, and whether it is the last. */
  step(from: Point, dt: number): [to: Point, isThere: boolean] {
    const goal = this.goal();
    const left = distance(from, goal);
    const share = left ? Math.min(1, (UNITS_A_SECOND * dt) / left) : 1;
    return [pointBetween(from, goal, share), left < NEAR && this.isOver()];
  }
}
