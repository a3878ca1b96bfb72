// Counts how much of a node is visible, without drawing it. The result is the same on every device.

import type { Ink } from './ink';
import { Mask } from './mask';
import { invert, type Matrix, multiply } from './math';
import type { Node } from './node';
import { Sprite } from './sprite';

export interface Samples {
  columns: number;
  rows: number;
  /** 1 where something is visible. Rows start at the top. */
  seen: Uint8Array;
}

/**
 * Returns where a node and its active descendants are visible. Every `step`th column and row of the node's box is
 * sampled. Samples behind one of the `covers` count as hidden.
 */
export function look(node: Node, step = 2, covers: Node[] = []): Samples {
  const width = Math.floor(node.width);
  const height = Math.floor(node.height);
  const columns = Math.ceil(width / step);
  const rows = Math.ceil(height / step);
  const seen = new Uint8Array(columns * rows);
  const { left, top } = node.box();
  // Transform from sample indexes to the node's space. The offset of half a unit keeps samples off the edges.
  const grid: Matrix = { a: step, b: 0, c: 0, d: -step, tx: left + 0.5, ty: top - 0.5 };
  paint(node, grid, { columns, rows, seen });
  for (const cover of covers) {
    if (!cover.activeInHierarchy) continue;
    const hidden = new Uint8Array(seen.length);
    const toCover = multiply(invert(cover.worldMatrix()), node.worldMatrix());
    paint(cover, multiply(toCover, grid), { columns, rows, seen: hidden });
    for (let i = 0; i < seen.length; i++) if (hidden[i]) seen[i] = 0;
  }
  return { columns, rows, seen };
}

/** Counts the visible samples, by default on every second column and row. */
export function countVisible(node: Node, covers?: Node[], step = 2): number {
  const { seen } = look(node, step, covers);
  let count = 0;
  for (let i = 0; i < seen.length; i++) count += seen[i]!;
  return count;
}

/** Marks the samples at which a node is visible. `grid` transforms sample indexes to the node's space. */
function paint(node: Node, grid: Matrix, out: Samples) {
  if (node.opacity <= 0) return;
  if (node instanceof Sprite && node.picture) paintPicture(node, grid, out);
  const masked = node instanceof Mask && node.masking;
  const target = masked ? { ...out, seen: new Uint8Array(out.seen.length) } : out;
  for (const child of node.children) {
    if (child.active) paint(child, multiply(invert(child.localMatrix()), grid), target);
  }
  if (masked) cut(node, grid, target.seen, out);
}

function paintPicture(sprite: Sprite, grid: Matrix, { columns, rows, seen }: Samples) {
  const picture = sprite.picture!;
  const { left, top } = sprite.box();
  if (!sprite.width || !sprite.height) return;
  const across = picture.width / sprite.width;
  const down = picture.height / sprite.height;
  // Transform sample indexes directly to picture coordinates. The loop is hot, so everything is precomputed.
  const a = grid.a * across;
  const c = grid.c * across;
  const b = -grid.b * down;
  const d = -grid.d * down;
  const { width, height, cover } = picture;
  const span = Math.ceil(width / 2);
  for (let row = 0; row < rows; row++) {
    let x = c * row + (grid.tx - left) * across;
    let y = d * row + (top - grid.ty) * down;
    for (let at = row * columns, end = at + columns; at < end; at++, x += a, y += b) {
      if (x < 0 || y < 0 || x >= width || y >= height) continue;
      const bit = (y >> 1) * span + (x >> 1);
      if (!cover || cover[bit >> 3]! & (1 << (bit & 7))) seen[at] = 1;
    }
  }
}

function cut(mask: Mask, grid: Matrix, children: Uint8Array, out: Samples) {
  if (mask.ink) return cutByInk(mask.ink, mask.inverted, grid, children, out);
  const { columns, rows, seen } = out;
  const point = { x: 0, y: 0 };
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const at = row * columns + column;
      if (!children[at] || seen[at]) continue;
      point.x = grid.a * column + grid.c * row + grid.tx;
      point.y = grid.b * column + grid.d * row + grid.ty;
      if (mask.showsAt(point)) seen[at] = 1;
    }
  }
}

/** Does the same as calling `showsAt` for each sample, but takes a tenth of the time. */
function cutByInk(ink: Ink, inverted: boolean, grid: Matrix, children: Uint8Array, { columns, rows, seen }: Samples) {
  const { samples, columns: span, rows: lines } = ink;
  const free = inverted ? 0 : 1;
  // Convert indexes of `seen` to indexes of `samples`.
  const x0 = (grid.tx - ink.left) / 2 + 1e-6;
  const y0 = (grid.ty - ink.bottom) / 2 + 1e-6;
  const [a, b, c, d] = [grid.a / 2, grid.b / 2, grid.c / 2, grid.d / 2];
  for (let row = 0; row < rows; row++) {
    for (let column = 0, at = row * columns; column < columns; column++, at++) {
      if (!children[at]) continue;
      const x = a * column + c * row + x0;
      const y = b * column + d * row + y0;
      const isInside = x >= 0 && y >= 0 && x < span && y < lines;
      if ((isInside ? samples[(y | 0) * span + (x | 0)] : 0) === free) seen[at] = 1;
    }
  }
}
