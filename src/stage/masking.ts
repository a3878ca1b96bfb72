// Shows only a part of what a mask node holds: a shape, a picture, or what strokes have left.

import { type Container, Graphics, type Renderer, RenderTexture, Sprite } from 'pixi.js';
import type { Ink, Mask, Stroke } from '../engine';
import { Memory } from './art';
import { densityOf, textureOf } from './sheets';

/** Soft enough to look like a wipe, sharp enough for large layers. */
const INK_DENSITY = 1;

export class Masking {
  private readonly memory = new Memory();
  private shape?: Container;
  private ink?: InkLayer;

  constructor(
    private readonly node: Mask,
    private readonly container: Container,
    private readonly renderer: Renderer,
  ) {}

  update(): boolean {
    const { node, memory } = this;
    const { masking, shape, picture, inverted, width, height, anchorX, anchorY, ink } = node;
    const drawn = ink ? this.drawInk(ink) : false;
    const isBlank = ink !== undefined && ink.strokes.length === 0;
    const changed = memory.changed(masking, shape, picture, inverted, width, height, anchorX, anchorY, ink, isBlank);
    if (changed) this.apply(isBlank);
    return changed || drawn;
  }

  private apply(isBlank: boolean) {
    const { node, container } = this;
    if (container.mask) container.mask = null;
    this.shape?.destroy();
    this.shape = undefined;
    // Without any stroke all of it shows, or nothing: no mask is needed for either.
    container.renderable = !node.masking || !isBlank || node.inverted;
    if (!node.masking || isBlank) return;
    this.shape = this.ink ? this.ink.picture() : this.outline();
    container.addChild(this.shape);
    container.setMask({ mask: this.shape, inverse: node.inverted });
  }

  private outline(): Container {
    const { node } = this;
    const { left, top } = node.box();
    if (node.picture) {
      const sprite = new Sprite(textureOf(node.picture));
      const density = densityOf(node.picture);
      const across = node.width / node.picture.width;
      const down = node.height / node.picture.height;
      sprite.scale.set(across / density, down / density);
      sprite.position.set(left + node.picture.data.at[0] * across, -top + node.picture.data.at[1] * down);
      return sprite;
    }
    const shape = new Graphics();
    if (node.shape === 'box') shape.rect(left, -top, node.width, node.height);
    else shape.ellipse(left + node.width / 2, -top + node.height / 2, node.width / 2, node.height / 2);
    return shape.fill(0xffffff);
  }

  private drawInk(ink: Ink): boolean {
    if (this.ink?.ink !== ink) {
      this.ink?.destroy();
      this.ink = new InkLayer(ink, this.renderer);
    }
    return this.ink.draw();
  }

  destroy() {
    this.ink?.destroy();
  }
}

/** The strokes of one layer, added to its texture as they come. */
class InkLayer {
  private readonly texture: RenderTexture;
  private strokes: Stroke[] = [];
  private drawn = 0;

  constructor(
    readonly ink: Ink,
    private readonly renderer: Renderer,
  ) {
    this.texture = RenderTexture.create({ ...ink.size, resolution: INK_DENSITY });
    renderer.runners.contextChange.add(this);
  }

  /** The graphics card has forgotten everything: all strokes are drawn again. */
  contextChange() {
    this.strokes = [];
  }

  picture() {
    const { width, height } = this.ink.size;
    return new Sprite({ texture: this.texture, x: -width / 2, y: -height / 2 });
  }

  draw(): boolean {
    const { strokes } = this.ink;
    const isNew = strokes !== this.strokes;
    if (isNew) {
      this.strokes = strokes;
      this.drawn = 0;
    }
    if (!isNew && this.drawn === strokes.length) return false;
    const shapes = new Graphics();
    for (const stroke of strokes.slice(this.drawn)) this.add(shapes, stroke);
    this.drawn = strokes.length;
    this.renderer.render({ container: shapes, target: this.texture, clear: isNew });
    shapes.destroy();
    return true;
  }

  private add(shapes: Graphics, { from, to, brush }: Stroke) {
    const { width, height } = this.ink.size;
    const [x1, y1, x2, y2] = [from.x + width / 2, height / 2 - from.y, to.x + width / 2, height / 2 - to.y];
    if (typeof brush === 'number') {
      shapes.circle(x2, y2, brush / 2).fill(0xffffff);
      if (x1 !== x2 || y1 !== y2)
        shapes.moveTo(x1, y1).lineTo(x2, y2).stroke({ width: brush, color: 0xffffff, cap: 'round' });
      return;
    }
    // The box at both ends, and all that it passes between them.
    const [w, h] = [brush.width / 2, brush.height / 2];
    const slope = Math.sign((x2 - x1) * (y2 - y1)) || 1;
    shapes
      .rect(x1 - w, y1 - h, w * 2, h * 2)
      .rect(x2 - w, y2 - h, w * 2, h * 2)
      .fill(0xffffff);
    shapes
      .poly([x1 - w, y1 + h * slope, x1 + w, y1 - h * slope, x2 + w, y2 - h * slope, x2 - w, y2 + h * slope])
      .fill(0xffffff);
  }

  destroy() {
    this.renderer.runners.contextChange.remove(this);
    this.texture.destroy(true);
  }
}
