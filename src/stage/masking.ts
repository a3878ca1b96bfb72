// Applies a mask node: its children are cut to a shape, to a picture, or to the strokes of a scratch layer.

import { Container, Rectangle, type Renderer, Sprite } from 'pixi.js';
import { type Mask, Sprite as PictureNode, WHITE } from '../engine';
import { disc } from './disc';
import { InkArt } from './inkArt';
import { writing } from './labelArt';
import { changes } from './sheets';
import { SpriteArt } from './spriteArt';

/** Share of the radius over which an ellipse fades out. Just enough to smooth its edge. */
const ELLIPSE_SOFTNESS = 0.02;

/** After this many frames in a row with changes, the content counts as moving. */
const LIVE = 4;

export class Masking {
  private shape?: Container;
  private art?: SpriteArt;
  private ink?: InkArt;
  /** A copy of the content with the strokes erased. It replaces the content, so no mask is needed. */
  private copy?: Sprite;
  /** Number of frames in a row in which the content has changed. */
  private moves = 0;
  /**
   * Whether the content has moved (see `LIVE`) at any time since the mask was applied. If so, `copy` is not used,
   * because it would have to be drawn in every frame.
   */
  private isLive = false;
  private seen: unknown[] = [];

  constructor(
    private readonly node: Mask,
    /** Container of the mask node. It shows `copy` if there is a copy, and otherwise `content`. */
    private readonly frame: Container,
    /** Container of the children. */
    private readonly content: Container,
    private readonly renderer: Renderer,
  ) {}

  /** Applies changes. `isNew`: whether the content has changed. Returns whether the screen must be drawn again. */
  update(isNew: boolean): boolean {
    const { node } = this;
    const { masking, shape, picture, inverted, ink, width, height, anchorX, anchorY } = node;
    // Without strokes, the content is either fully visible or fully hidden, so no mask is needed.
    const isBlank = ink !== undefined && ink.strokes.length === 0;
    const isCut = masking && !isBlank;
    this.moves = isNew ? this.moves + 1 : 0;
    this.isLive = isCut && (this.isLive || this.moves >= LIVE);
    // A mask of strokes has its own texture, so it does not depend on the loaded sheets.
    const sheets = ink ? 0 : changes.count;
    const now = [isCut, this.isLive, masking, shape, picture, sheets, inverted, ink, width, height, anchorX, anchorY];
    const isOther = now.some((value, i) => value !== this.seen[i]) || (isNew && this.copy !== undefined);
    if (isOther) {
      this.seen = now;
      this.clear();
      this.content.renderable = isCut || !masking || inverted;
      if (isCut) this.cut();
    }
    return this.ink?.update() || isOther || isNew;
  }

  private cut() {
    const { node, content, frame, renderer } = this;
    const { ink, inverted } = node;
    if (ink && inverted && !this.isLive) {
      const box = content.getLocalBounds().rectangle.clone().pad(1).ceil();
      this.ink = new InkArt(ink, renderer, box, content, writing.sharpness);
      this.copy = frame.addChild(new Sprite({ texture: this.ink.texture, x: box.x, y: box.y }));
      frame.removeChild(content);
      return;
    }
    if (ink) {
      const { width, height } = ink.size;
      this.ink = new InkArt(ink, renderer, new Rectangle(-width / 2, -height / 2, width, height));
    }
    this.shape = frame.addChild(this.make());
    content.setMask({ mask: this.shape, inverse: inverted, channel: 'alpha' });
  }

  private clear() {
    const { content, frame } = this;
    content.mask = null;
    frame.addChildAt(content, 0);
    this.art?.destroy();
    if (!this.shape?.destroyed) this.shape?.destroy();
    this.copy?.destroy();
    this.ink?.destroy();
    this.art = this.shape = this.copy = this.ink = undefined;
  }

  private make(): Container {
    const { node, renderer } = this;
    const { size, anchorX, anchorY } = node;
    if (node.ink) return new Sprite({ texture: this.ink!.texture, anchor: 0.5 });
    if (!node.picture && node.shape === 'ellipse') {
      const { left, top } = node.box();
      return new Sprite({ texture: disc(renderer, ELLIPSE_SOFTNESS).whole, x: left, y: -top, ...size });
    }
    this.art = new SpriteArt(new PictureNode('mask', node.picture ?? WHITE, { ...size, anchorX, anchorY }));
    this.art.update();
    const { container } = this.art;
    // PixiJS masks a container with the stencil buffer, which is much cheaper than a sprite as mask.
    return node.picture ? container : new Container({ children: [container] });
  }

  destroy() {
    this.clear();
    this.content.destroy();
  }
}
