// Decides in which portions an image is uploaded to the graphics card. Most browsers are fastest with a few rows at a
// time, but some process the whole image for each portion.

const QUICK_ROW_MS = 2;
/**
 * After this many slow rows, the rest of the image is uploaded at once, to measure whether that is faster. Fewer slow
 * rows are normal on a busy phone.
 */
const SLOW_ROWS = 4;
/**
 * Some browsers process the whole image for each portion. There, all remaining rows together take hardly longer than a
 * single row: less than this many times as long.
 */
const ALIKE = 3;
/** Upload speed is measured only with images of more than this many portions. Smaller ones are always fast. */
const LARGE = 8;

export class Portions {
  /** Whether portions are fast in this browser. Unknown until a large image was uploaded. */
  private areQuick?: boolean;
  /** Number of slow rows so far, over all images, because several uploads can run in parallel. */
  private slow = 0;
  /** How many milliseconds the last single row took. */
  private row = 0;

  constructor(private readonly now = () => performance.now()) {}

  /** Uploads all rows. `send` receives the number of rows to upload next. The caller may pause after each portion. */
  *send(height: number, handful: number, send: (rows: number) => void): Generator<void, void> {
    let left = height;
    const go = (most: number) => {
      const rows = Math.min(most, left);
      const start = this.now();
      send(rows);
      left -= rows;
      return this.now() - start;
    };
    if (this.areQuick === undefined && height > LARGE * handful) {
      // The first row always takes long, because the browser decodes the image. Do not measure it.
      go(1);
      yield;
      while (this.areQuick === undefined && this.slow < SLOW_ROWS) {
        this.row = go(1);
        if (this.row < QUICK_ROW_MS) this.areQuick = true;
        else this.slow++;
        yield;
      }
      if (this.areQuick === undefined) {
        const whole = go(left);
        this.slow = 0;
        if (whole < this.row * ALIKE) this.areQuick = false;
      }
    }
    for (; left; yield) go(this.areQuick === false ? left : handful);
  }
}
