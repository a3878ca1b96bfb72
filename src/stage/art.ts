// The picture that a node draws for itself, without its children. Only what has changed is updated.

import type { Container } from 'pixi.js';

export interface Art {
  /** An update can replace the container. */
  readonly container: Container;
  /** Redraws what has changed in the node. Returns whether anything has changed. */
  update(): boolean;
  destroy(): void;
}
