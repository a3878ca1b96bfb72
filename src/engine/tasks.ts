// Tasks: timers and actions that run on a node. A task rests while its node is inactive. But an action can start on a
// hidden node, for example to show the node.

import type { Point } from './math';

export interface Task {
  /** True while the node is inactive, unless the task has started on the inactive node. */
  resting?: boolean;
  /** True if the task was stopped before its end. */
  stopped?: boolean;
  /** Whether the task runs at a low frame rate (see `CALM_STEP`). */
  isCalm?: boolean;
  /** Whether the task still needs a step before the next frame is drawn. Timers never set this. */
  isNew?: boolean;
  /** Where the node returns when the task ends. The node can also be touched there. */
  rest?: Point;
  /** Advances the task by `dt` seconds. Returns -1, or the unused seconds once the task has ended. */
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

  /** Calls `run` once for each interval that has passed. An interval of 0 means once per frame. */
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
