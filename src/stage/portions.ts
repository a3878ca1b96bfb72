// In which parts a picture goes to the graphics card. Most browsers are quickest with a handful of rows at a time; some work
// through the whole picture for each part.

const QUICK_ROW_MS = 2;
/** A busy phone is slow with a row now and then. When one follows the other, it is the browser. */
const SLOW_ROWS = 4;
/** A browser that works through the whole picture takes no more than so many times as long for all of it as for a row. */
const ALIKE = 3;
/** Handfuls of a picture that is large enough to tell: with a small one every browser is quick. */
const LARGE = 8;

export class Portions {
  /** Whether parts are quick here; unknown until a large picture has shown it. */
  private areQuick?: boolean;
  /** Slow rows until then, of whatever picture, and how long the last one took: several may be under way. */
  private slow = 0;
  private row = 0;

  constructor(private readonly now = () => performance.now()) {}

  /** Has all rows sent. `send` is told how many go next. Between any two parts the caller may rest. */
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
      // Before the first one any browser gets the picture ready.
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
