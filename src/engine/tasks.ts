// What runs on a node over time: timers and actions. A task rests while its node is hidden.

export interface Task {
  /** Resting because the node was hidden after the task began. */
  resting?: boolean;
  /** Taken from its node before its end. */
  stopped?: boolean;
  /** Nobody waits for it: it moves at most about thirty times a second (see `CALM_STEP`). */
  isCalm?: boolean;
  /** Has yet to begin, and does so before the next picture: an action, never a timer. */
  isNew?: boolean;
  /** Uses up `dt` seconds; answers what is left of them when it ends, or -1 while it goes on. */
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

  /** At most one call a frame when the interval is zero, otherwise one for each interval that has passed. */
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
