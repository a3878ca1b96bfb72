// A node that shows only a part of its children.

import type { Ink } from './ink';
import type { Point } from './math';
import { Node, type NodeProps } from './node';
import type { Picture } from './picture';

export interface MaskProps extends NodeProps {
  shape?: 'box' | 'ellipse';
  picture?: Picture;
  inverted?: boolean;
  masking?: boolean;
}

export class Mask extends Node {
  /** Shape of the visible part, as large as the node. Ignored if there is a picture or ink. */
  shape: 'box' | 'ellipse' = 'box';
  picture?: Picture;
  /** Strokes that reveal the children or, if `inverted`, wipe them away. */
  ink?: Ink;
  inverted = false;
  /** If false, everything is visible. */
  masking = true;

  constructor(name: string, props: MaskProps = {}) {
    super(name);
    this.set(props);
  }

  override set(props: MaskProps) {
    return super.set(props);
  }

  /** Whether the mask shows its children at this world point. */
  shows(worldPoint: Point): boolean {
    return !this.masking || this.showsAt(this.toLocal(worldPoint));
  }

  /** Like `shows`, for a point in the node's own space, but ignores `masking`. */
  showsAt({ x, y }: Point): boolean {
    return this.marked(x, y) !== this.inverted;
  }

  private marked(x: number, y: number): boolean {
    if (this.ink) return this.ink.has(x, y);
    const { left, bottom, right, top } = this.box();
    if (this.picture) {
      const { width, height } = this.picture;
      return this.picture.covers(((x - left) / this.width) * width, ((top - y) / this.height) * height);
    }
    if (this.shape === 'box') return x >= left && x <= right && y >= bottom && y <= top;
    const across = (2 * x - left - right) / this.width;
    const up = (2 * y - bottom - top) / this.height;
    return across * across + up * up <= 1;
  }
}
