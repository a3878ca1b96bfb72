// A node that shows a picture.

import { Node, type NodeProps } from './node';
import type { Picture } from './picture';

export type SpriteMode =
  /** Stretched to the node's size. */
  | 'plain'
  /** At its own size in the middle of the node, whatever the node's size is. */
  | 'natural'
  /** Stretched, except for its borders. */
  | 'sliced'
  | 'tiled'
  /** Stretched, and continued by mirror images beyond the edges, so that a room fills a window of any shape. */
  | 'mirrored'
  /** Continued by mirror images to the left and right only, for example for a table that reaches across the window. */
  | 'wide'
  /** Only the share `fill` is shown, starting at `fillFrom`. */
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
  /** `flash`: all white; `shine`: a gleam runs across the picture again and again. */
  look: 'none' | 'flash' | 'shine' = 'none';

  /** The node takes the size of `picture`. Setting another picture later does not change the size; `wear` does. */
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

  /** Shows a picture, and takes its size. */
  wear(picture: Picture) {
    this.picture = picture;
    this.size = picture;
    return this;
  }
}
