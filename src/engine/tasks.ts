// Tasks: timers and actions that run on a node. When the node becomes inactive, its tasks rest until the node is active
// again. But a task that starts on an inactive node runs at once, so that an action can show a hidden node.

import type { Point } from './math';

export interface Task {
  /** True while the node is inactive, unless the task has started on the inactive node. */
  resting?: boolean;
  /** True if the task was stopped before its end. */
  stopped?: boolean;
  /** Whether the task runs at most about 30 times a second (see `CALM_STEP`), as the player does not wait for it. */
  isCalm?: boolean;
  /**
   * Whether the task has not been stepped yet. World steps it once before the next frame is drawn. Only actions set
   * this, timers never do.
   */
  isNew?: boolean;
  /** The position to which the node returns when the task ends. Until then, the node can also be touched there. */
  rest?: Point;
  /** Advances the task by `dt` seconds. Returns the unused seconds when the task ends, or -1 while it goes on. */
  step(dt: number): number;
}

export class Timer implements Task {
  resting = false;
  stopped = false;
  private left: number;
  private remaining: number;

  constructor(
    readonly owner: unknown,
    readonly run: () => void,
    private readonly interval: number,
    times: number,
    delay: number,
  ) {
    this.left = delay;
    this.remaining = times;
  }

  /** Calls `run` once for each interval that has passed, or at most once per frame if the interval is 0. */
  step(dt: number) {
    this.left -= dt;
    while (this.left <= 1e-9) {
      this.remaining--;
      const ended = this.remaining <= 0;
      this.left += this.interval;
      this.run();
      if (ended) return 0;
      if (this.stopped || this.interval <= 0) return -1;
    }
    return -1;
  }
}
