// Strokes drawn into a mask. The renderer draws them, and `Ink` tells which points they cover.

import type { Point, Size } from './math';

/** An upright brush. It is rectangular, unless it has `isOval`. */
export type UprightBrush = Size & { isOval?: true };

/**
 * Returns an oval brush. A tall, narrow one wipes off a tall layer of dirt in one horizontal stroke. A round brush of
 * the same height would also wipe far to the left and right of the tool.
 */
export const oval = (width: number, height: number): UprightBrush => ({ width, height, isOval: true });

/** The width of a round brush, or an upright brush. */
export type Brush = number | UprightBrush;

/** One straight piece of a drawn line. */
export interface Stroke {
  from: Point;
  to: Point;
  brush: Brush;
}

export const brushSize = (brush: Brush): Size => (typeof brush === 'number' ? { width: brush, height: brush } : brush);

/** Whether a stroke covers a point. `reach` widens the brush by that many units on each side. */
export function strokeCovers({ from, to, brush }: Stroke, x: number, y: number, reach = 0): boolean {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  const px = x - from.x;
  const py = y - from.y;
  if (typeof brush === 'number' || brush.isOval) {
    const { width, height } = brushSize(brush);
    const radius = width / 2 + reach;
    // Stretch everything vertically by this factor, so that the oval becomes a circle.
    const stretch = radius / (height / 2 + reach);
    const length = dx * dx + (dy * stretch) ** 2;
    const t = length === 0 ? 0 : Math.min(1, Math.max(0, (px * dx + py * dy * stretch ** 2) / length));
    return (px - t * dx) ** 2 + ((py - t * dy) * stretch) ** 2 <= radius * radius;
  }
  // Find where on the stroke the rectangular brush covers the point: from `start` to `end`, as shares of its length.
  let start = 0;
  let end = 1;
  for (const [distance, way, half] of [
    [px, dx, brush.width / 2 + reach],
    [py, dy, brush.height / 2 + reach],
  ] as const) {
    if (way === 0) {
      if (Math.abs(distance) > half) return false;
      continue;
    }
    const a = (distance - half) / way;
    const b = (distance + half) / way;
    start = Math.max(start, Math.min(a, b));
    end = Math.min(end, Math.max(a, b));
  }
  return start <= end;
}

/** The ink in a box around the origin, sampled at every second column and row from the lower left corner. */
export class Ink {
  readonly columns: number;
  readonly rows: number;
  /** 1 where there is ink. */
  readonly samples: Uint8Array;
  /** All strokes since the last `clear`, for drawing. */
  strokes: Stroke[] = [];
  /** Position of the first sample. */
  readonly left: number;
  readonly bottom: number;

  constructor(readonly size: Size) {
    this.columns = Math.max(1, Math.ceil(Math.floor(size.width) / 2));
    this.rows = Math.max(1, Math.ceil(Math.floor(size.height) / 2));
    this.samples = new Uint8Array(this.columns * this.rows);
    this.left = -size.width / 2;
    this.bottom = -size.height / 2;
  }

  clear() {
    this.strokes = [];
    this.samples.fill(0);
  }

  draw(stroke: Stroke) {
    this.strokes.push(stroke);
    const { from, to, brush } = stroke;
    const { width, height } = brushSize(brush);
    const first = this.column(Math.min(from.x, to.x) - width / 2);
    const last = this.column(Math.max(from.x, to.x) + width / 2);
    const top = this.row(Math.max(from.y, to.y) + height / 2);
    for (let row = this.row(Math.min(from.y, to.y) - height / 2); row <= top; row++) {
      const y = this.bottom + row * 2;
      for (let column = first; column <= last; column++) {
        const at = row * this.columns + column;
        if (!this.samples[at] && strokeCovers(stroke, this.left + column * 2, y)) this.samples[at] = 1;
      }
    }
  }

  has(x: number, y: number): boolean {
    const column = Math.floor((x - this.left) / 2 + 1e-6);
    const row = Math.floor((y - this.bottom) / 2 + 1e-6);
    if (column < 0 || row < 0 || column >= this.columns || row >= this.rows) return false;
    return this.samples[row * this.columns + column] === 1;
  }

  private column(x: number) {
    return Math.min(this.columns - 1, Math.max(0, Math.round((x - this.left) / 2)));
  }

  private row(y: number) {
    return Math.min(this.rows - 1, Math.max(0, Math.round((y - this.bottom) / 2)));
  }
}
