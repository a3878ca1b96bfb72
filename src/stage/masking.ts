// Shows only a part of what a mask node holds: a shape, a picture, or what strokes have left.

import { Container, type Renderer, Sprite } from 'pixi.js';
import { type Ink, type Mask, Sprite as PictureNode, WHITE } from '../engine';
import { disc } from './disc';
import { InkArt } from './inkArt';
import { changes } from './sheets';
import { SpriteArt } from './spriteArt';

/** Just enough to have no steps at its edge. */
const ELLIPSE_SOFTNESS = 0.02;

export class Masking {
  /** Lies among the children and is never seen itself; none while no mask is needed. */
  shape?: Container;
  private ink?: InkArt;
  private art?: SpriteArt;
  private seen: unknown[] = [];

  constructor(
    private readonly node: Mask,
    private readonly container: Container,
    private readonly renderer: Renderer,
  ) {}

  update(): boolean {
    const { node } = this;
    const { masking, shape, picture, inverted, ink, width, height, anchorX, anchorY } = node;
    // Without any stroke all of it shows, or nothing: neither needs a mask.
    const isBlank = ink !== undefined && ink.strokes.length === 0;
    const isCut = masking && !isBlank;
    const hasInk = isCut && ink !== undefined && this.draw(ink);
    const now = [isCut, masking, shape, picture, inverted, ink, width, height, anchorX, anchorY, changes.count];
    if (now.every((value, i) => value === this.seen[i])) return hasInk;
    this.seen = now;
    this.clear();
    this.container.renderable = isCut || !masking || inverted;
    if (isCut) {
      this.shape = this.container.addChild(this.make());
      this.container.setMask({ mask: this.shape, inverse: inverted, channel: 'alpha' });
    }
    return true;
  }

  private clear() {
    this.container.mask = null;
    this.art?.destroy();
    if (!this.shape?.destroyed) this.shape?.destroy();
    this.art = this.shape = undefined;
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
    // A box within a container is cut out by the stencil, which costs next to nothing.
    return node.picture ? container : new Container({ children: [container] });
  }

  private draw(ink: Ink): boolean {
    if (this.ink?.ink !== ink) {
      this.ink?.destroy();
      this.ink = new InkArt(ink, this.renderer);
    }
    return this.ink.update();
  }

  destroy() {
    this.clear();
    this.ink?.destroy();
  }
}
