// Chooses the rendering resolution: as fine as the eye can see, and coarser on phones that are too slow for it.

import { FINEST, finest } from '../page/canvas';

const LEVELS = [FINEST, 1.5, 1];

/** Number of frames over which the frame time is averaged. */
const ROUND = 90;
const SLOW_FRAME_SECONDS = 1 / 45;
/**
 * A lower resolution is kept only if it reduces the frame time to this share. Otherwise the resolution is not what
 * makes the phone slow.
 */
const GAIN = 0.85;

export class Fineness {
  private limit = FINEST;
  private finer = FINEST;
  private frames = 0;
  private seconds = 0;
  /**
   * Average seconds per frame before the resolution was lowered. `judge` compares the next average with it. Undefined
   * if there is nothing to compare.
   */
  private before?: number;
  private isSettled = false;

  constructor(private readonly changed: () => void) {}

  /** Rendered pixels per CSS pixel. */
  get value() {
    return Math.min(this.limit, finest());
  }

  /** Must be called for each frame that was drawn in real time. */
  judge(seconds: number) {
    // Long frames come from loading, not from drawing.
    if (this.isSettled || seconds > 0.1) return;
    this.seconds += seconds;
    if (++this.frames < ROUND) return;
    const average = this.seconds / this.frames;
    this.frames = this.seconds = 0;
    if (this.before !== undefined && average > this.before * GAIN) {
      this.isSettled = true;
      this.change(this.finer);
    } else if (average > SLOW_FRAME_SECONDS && this.value > 1) {
      this.before = average;
      this.finer = this.value;
      this.change(LEVELS.find((level) => level < this.value)!);
    } else this.before = undefined;
  }

  private change(limit: number) {
    this.limit = limit;
    this.changed();
  }
}
