// What a node shows of its own, and how it is kept up to date with the least work.

import type { Container } from 'pixi.js';

export interface Art {
  /** May be another one after an update. */
  readonly container: Container;
  /** Brings the picture in line with the node; answers whether anything changed. */
  update(): boolean;
  destroy(): void;
}
