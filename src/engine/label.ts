// Nodes that show text and numbers.

import { Node, type NodeProps } from './node';
import type { Picture } from './picture';
import { Sprite } from './sprite';

export interface LabelProps extends NodeProps {
  fontSize?: number;
  /** Outline colour of the letters. Without it, there is no outline. */
  outline?: number;
  outlineWidth?: number;
  align?: 'left' | 'center' | 'right';
  /** Whether lines break at the node's width. If not, a wider text shrinks to fit. A width of 0 sets no limit. */
  wrap?: boolean;
  lineHeight?: number;
  shadow?: boolean;
}

export class Label extends Node {
  fontSize = 32;
  outline?: number;
  outlineWidth = 8;
  align: 'left' | 'center' | 'right' = 'center';
  wrap = false;
  lineHeight = 1.3;
  shadow = false;

  constructor(
    name: string,
    public text = '',
    props: LabelProps = {},
  ) {
    super(name);
    this.color = 0x7a4526;
    this.set(props);
  }

  override set(props: LabelProps) {
    return super.set(props);
  }
}

/** A number made of pictures. `glyph` returns the picture of a character, or null for characters to leave out. */
export class Digits extends Node {
  private shown = '';

  constructor(
    name: string,
    private readonly glyph: (letter: string) => Picture | null,
    props: NodeProps = {},
    private readonly spacing = 0,
  ) {
    super(name, props);
  }

  get text() {
    return this.shown;
  }

  set text(value: string) {
    if (value === this.shown) return;
    this.shown = value;
    const pictures = [...value].map(this.glyph).filter((picture) => picture !== null);
    const width = pictures.reduce((sum, picture) => sum + picture.width + this.spacing, -this.spacing);
    let x = -this.anchorX * Math.max(0, width);
    pictures.forEach((picture, i) => {
      const sprite = (this.children[i] as Sprite | undefined) ?? new Sprite('digit');
      sprite.parent = this;
      sprite.active = true;
      sprite.wear(picture);
      sprite.x = x + picture.width / 2;
      x += picture.width + this.spacing;
    });
    for (const left of this.children.slice(pictures.length)) left.active = false;
  }
}
