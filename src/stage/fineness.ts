// How many pixels a phone draws: as many as an eye can use, and fewer where it cannot keep up.

import { FINEST, finest } from '../page/canvas';

const LEVELS = [FINEST, 1.5, 1];

/** Frames that are judged together. */
const ROUND = 90;
const SLOW_FRAME_SECONDS = 1 / 45;
/** Fewer pixels must make it clearly quicker, or they are not the reason. */
const GAIN = 0.85;

export class Fineness {
  private limit = FINEST;
  private finer = FINEST;
  private frames = 0;
  private seconds = 0;
  /** Seconds a frame before the last change. */
  private before?: number;
  private isSettled = false;

  constructor(private readonly changed: () => void) {}

  /** Pixels of the picture for one of the page. */
  get value() {
    return Math.min(this.limit, finest());
  }

  /** Told of every frame in real time that was drawn. */
  judge(seconds: number) {
    // Long frames are ignored: they come from loading, not from drawing.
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
