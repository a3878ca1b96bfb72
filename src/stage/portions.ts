// In which parts a picture goes to the graphics card. Most browsers are quickest with a handful of rows at a time; some work
// through the whole picture for each part.

/** Milliseconds from which on a row was slow. */
const SLOW = 1;
/** A busy phone is slow with a row now and then. With so many one after the other, it is the browser. */
const TRIES = 3;
/** A browser that works through the whole picture takes no more than so many times as long for all of it as for a row. */
const ALIKE = 3;

export class Portions {
  /** Slow rows, one after the other, of whatever picture: several may be under way. */
  private slow = 0;
  /** True once parts have been seen to take as long as the whole: nothing is tried any more. */
  private isWholesale = false;

  constructor(private readonly now = () => performance.now()) {}

  /**
   * Has all rows sent, a handful at a time where that is quick. `send` is told how many go next. Between any two parts the
   * caller may rest.
   */
  *send(height: number, handful: number, send: (rows: number) => void): Generator<void, void> {
    let left = height;
    const go = (most: number) => {
      const rows = Math.min(most, left);
      const start = this.now();
      send(rows);
      left -= rows;
      return this.now() - start;
    };
    let row = 0;
    while (left && !this.isWholesale && (!row || this.slow < TRIES)) {
      row = go(1);
      this.slow = row < SLOW ? 0 : this.slow + 1;
      yield;
      for (; left && row < SLOW; yield) go(handful);
    }
    if (!left) return;
    const whole = go(left);
    this.slow = 0;
    if (whole < row * ALIKE) this.isWholesale = true;
  }
}
