// A node that shows a picture.

import { Node, type NodeProps } from './node';
import type { Picture } from './picture';

export type SpriteMode =
  /** Stretched to the node's size. */
  | 'plain'
  /** At its own size in the middle of the node, whatever that measures. */
  | 'natural'
  /** Stretched, but for its borders. */
  | 'sliced'
  | 'tiled'
  /** Stretched, and where it ends its mirror images go on: a room in a window of any shape. */
  | 'mirrored'
  /** The same to the left and right only: a counter from one side of the window to the other. */
  | 'wide'
  /** Only the share `fill` of it, from one side. */
  | 'filled';

export interface SpriteProps extends NodeProps {
  mode?: SpriteMode;
  fill?: number;
  fillFrom?: 'left' | 'right' | 'bottom' | 'top';
  look?: 'none' | 'flash' | 'shine';
}

export class Sprite extends Node {
  mode: SpriteMode = 'plain';
  fill = 1;
  fillFrom: 'left' | 'right' | 'bottom' | 'top' = 'left';
  /** `flash`: all white; `shine`: a gleam runs across it again and again. */
  look: 'none' | 'flash' | 'shine' = 'none';

  /** Changing the picture never changes the node's size. */
  constructor(
    name: string,
    public picture: Picture | null = null,
    props: SpriteProps = {},
  ) {
    super(name);
    if (picture) this.size = picture;
    this.set(props);
  }

  override set(props: SpriteProps) {
    return super.set(props);
  }

  /** Shows a picture at its own size. */
  wear(picture: Picture) {
    this.picture = picture;
    this.size = picture;
    return this;
  }
}
