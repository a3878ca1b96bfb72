// Small helpers that every part of the game uses.

import { call, look, type Node, type Point, random, run, set, to } from '../../../engine';

const twoDigits = (value: number) => Common.formatNumber(value);

/** Minutes, also those beyond 59, and seconds. */
const clockText = (seconds: number, separator: string) => {
  if (typeof seconds !== 'number' || Number.isNaN(seconds)) return `00${separator}00`;
  const minutes = seconds < 60 ? 0 : Math.floor(seconds / 60);
  return `${twoDigits(minutes)}${separator}${twoDigits(seconds - 60 * minutes)}`;
};

export const Common = {
  formatNumber(value: number | string): string {
    const text = String(value);
    return text.length === 1 ? `0${text}` : text;
  },

  /** The day stamp that keys every daily reset. */
  formatTime(date: Date): string {
    return [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(twoDigits).join('/');
  },

  secondToDate: (seconds: number) => clockText(seconds, ':'),

  secondToDate2: (seconds: number) => ({
    minute: twoDigits(Math.floor(seconds / 60)),
    second: twoDigits(Math.floor(seconds % 60)),
  }),

  /** For the countdown's digits, whose colon is the letter "a". */
  secondToDate3: (seconds: number) => clockText(typeof seconds === 'number' ? Math.floor(seconds) : Number.NaN, 'a'),

  /** A whole number from a to b; each end comes half as often as the numbers between. */
  randomNumBoth: (a: number, b: number) => a + Math.round(random() * (b - a)),

  /** `count` different elements, drawn by chance. */
  getRandomArrayElements<T>(list: readonly T[], count: number): T[] {
    const rest = [...list];
    const drawn: T[] = [];
    while (drawn.length < count && rest.length) drawn.push(...rest.splice(Math.floor(random() * rest.length), 1));
    return drawn;
  },

  isFunction: (value: unknown): value is (...args: never[]) => unknown => typeof value === 'function',

  isEmpty(value: unknown): boolean {
    if (value === null || value === undefined || value === '') return true;
    return typeof value === 'object' && Object.keys(value).length === 0;
  },

  deepCopy: <T>(value: T): T => JSON.parse(JSON.stringify(value)),

  /** A new text for each call. */
  generateUUID(): string {
    const part = () =>
      Math.floor(random() * 0x1000000)
        .toString(16)
        .padStart(6, '0');
    return `${part()}-${part()}-${part()}-${part()}`;
  },

  /** A node's anchor point in the space of another: its position there, should it move in without a visible step. */
  toNodeSpaceAR: (node: Node, target: Node): Point => node.inSpaceOf(target),

  /**
   * The pixels of a node as it can be seen now, four bytes each, the top row first; null while it is hidden.
   * Only whether something shows is told, not its colour.
   */
  getPixelsData(node: Node, flipY = true): Uint8Array | null {
    if (!node.isValid || !node.active || !node.parent?.active) return null;
    const { columns, rows, seen } = look(node, 1);
    const pixels = new Uint8Array(columns * rows * 4);
    for (let row = 0; row < rows; row++) {
      const from = (flipY ? row : rows - 1 - row) * columns;
      for (let column = 0; column < columns; column++) {
        if (seen[from + column]) pixels.fill(255, (row * columns + column) * 4, (row * columns + column + 1) * 4);
      }
    }
    return pixels;
  },

  popOpenAnim(node: Node) {
    run(node, set({ scale: 0.5 }), to(0.2, { scale: 1.1 }), to(0.1, { scale: 1 }));
  },

  popCloseAnim(node: Node): Promise<void> {
    return new Promise((done) => {
      run(
        node,
        to(0.1, { scale: 1.1 }),
        to(0.15, { scale: 0 }),
        call(() => {
          done();
        }),
      );
    });
  },
};
