// One node on the screen. Each frame it is compared with the node, and only what differs is touched.

import { Container, type Renderer } from 'pixi.js';
import { inDrawOrder, Label, Mask, type Node, Particles, Sprite } from '../engine';
import { type Art, Memory } from './art';
import { LabelArt } from './labelArt';
import { Masking } from './masking';
import { ParticlesArt } from './particlesArt';
import { SpriteArt } from './spriteArt';

const artOf = (node: Node): Art | undefined => {
  if (node instanceof Sprite) return new SpriteArt(node);
  if (node instanceof Label) return new LabelArt(node);
  if (node instanceof Particles) return new ParticlesArt(node);
  return undefined;
};

export class Views {
  private readonly views = new WeakMap<Node, View>();
  /** Counts the frames, to see who was hidden meanwhile. */
  frame = 0;

  constructor(readonly renderer: Renderer) {}

  of(node: Node): View {
    let view = this.views.get(node);
    if (!view) this.views.set(node, (view = new View(node, this)));
    return view;
  }

  has = (node: Node) => this.views.has(node);
}

export class View {
  readonly container = new Container();
  private readonly art: Art | undefined;
  private readonly masking: Masking | undefined;
  private readonly place = new Memory();
  private order = -1;
  private shown = 0;
  private frame = -1;

  constructor(
    private readonly node: Node,
    private readonly views: Views,
  ) {
    this.art = artOf(node);
    if (node instanceof Mask) this.masking = new Masking(node, this.container, views.renderer);
    node.atEnd(() => this.destroy());
  }

  /** Brings the node and all below to the screen; answers whether anything changed. */
  update(dt: number): boolean {
    const { node, container, views } = this;
    if (this.frame !== views.frame - 1) this.art?.restart?.();
    this.frame = views.frame;
    let changed = this.place.changed(node.x, node.y, node.scaleX, node.scaleY, node.angle, node.opacity);
    if (changed) {
      container.position.set(node.x, -node.y);
      container.scale.set(node.scaleX, node.scaleY);
      container.angle = -node.angle;
      container.alpha = node.opacity / 255;
    }
    if (node.opacity <= 0) return changed;
    if (this.art?.update(dt)) changed = true;
    if (this.arrange()) changed = true;
    for (const child of node.children) if (child.active && views.of(child).update(dt)) changed = true;
    if (this.masking?.update()) changed = true;
    return changed;
  }

  /** Lays the own picture and the active children on each other, when one came, went or changed its depth. */
  private arrange(): boolean {
    const { node, container, art, views } = this;
    let shown = 0;
    for (let i = 0; i < node.children.length; i++) if (node.children[i]!.active) shown = (shown * 31 + i + 1) | 0;
    if (node.order === this.order && shown === this.shown) return false;
    this.order = node.order;
    this.shown = shown;
    const mask = container.mask;
    container.removeChildren();
    let isArtIn = art === undefined;
    for (const child of inDrawOrder(node.children)) {
      if (!child.active) continue;
      if (!isArtIn && child.zIndex >= 0) {
        container.addChild(art!.container);
        isArtIn = true;
      }
      container.addChild(views.of(child).container);
    }
    if (!isArtIn) container.addChild(art!.container);
    if (mask instanceof Container) container.addChild(mask);
    return true;
  }

  private destroy() {
    this.masking?.destroy();
    this.art?.destroy();
    this.container.destroy();
  }
}
