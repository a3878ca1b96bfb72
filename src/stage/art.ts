// What a node shows of its own, and how it is kept up to date with the least work.

import type { Container } from 'pixi.js';

export interface Art {
  readonly container: Container;
  /** Brings the picture in line with the node; answers whether anything changed. */
  update(dt: number): boolean;
  /** The node was hidden and is shown again. */
  restart?(): void;
  destroy(): void;
}

/** Remembers some values and tells when one of them differs. */
export class Memory {
  private readonly values: unknown[] = [];

  changed(...values: unknown[]): boolean {
    let changed = false;
    for (let i = 0; i < values.length; i++) {
      if (this.values[i] === values[i]) continue;
      this.values[i] = values[i];
      changed = true;
    }
    return changed;
  }
}
