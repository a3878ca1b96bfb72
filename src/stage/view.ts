// Shows a node on the screen. Once per frame, it compares the node with what was last shown and updates only the
// differences.

import { Container, type Renderer } from 'pixi.js';
import { inDrawOrder, Label, Mask, type Node, Particles, PolygonSprite, Sprite } from '../engine';
import type { Art } from './art';
import { LabelArt } from './labelArt';
import { Masking } from './masking';
import { ParticlesArt } from './particlesArt';
import { PolygonArt } from './polygonArt';
import { SpriteArt } from './spriteArt';

const DEGREES = Math.PI / 180;

export class Views {
  private readonly views = new WeakMap<Node, View>();

  constructor(private readonly renderer: Renderer) {}

  of(node: Node): View {
    let view = this.views.get(node);
    if (!view) this.views.set(node, (view = new View(node, this)));
    return view;
  }

  artOf(node: Node): Art | undefined {
    if (node instanceof Sprite) return new SpriteArt(node);
    if (node instanceof Label) return new LabelArt(node, this.renderer);
    if (node instanceof Particles) return new ParticlesArt(node);
    if (node instanceof PolygonSprite) return new PolygonArt(node);
    return undefined;
  }

  maskingOf(node: Node, container: Container, content: Container): Masking | undefined {
    return node instanceof Mask ? new Masking(node, container, content, this.renderer) : undefined;
  }
}

export class View {
  readonly container = new Container();
  /** Contains the children. For masks, this is a child of `container`, otherwise `container` itself. */
  private readonly content: Container;
  private readonly art: Art | undefined;
  private readonly masking: Masking | undefined;
  /** Views of the active children, from back to front. */
  private kids: View[] = [];
  /** The value of `node.order` when the children were last arranged. */
  private order = -1;
  /** The node's own picture when the children were last arranged. */
  private picture?: Container;

  // The node's fields when it was last shown.
  private x = 0;
  private y = 0;
  private scaleX = 1;
  private scaleY = 1;
  private angle = 0;
  private opacity = 255;

  constructor(
    private readonly node: Node,
    private readonly views: Views,
  ) {
    this.art = views.artOf(node);
    this.content = node instanceof Mask ? this.container.addChild(new Container()) : this.container;
    this.masking = views.maskingOf(node, this.container, this.content);
    node.atEnd(() => this.destroy());
  }

  /** Updates the node and its descendants on the screen. Returns whether anything has changed. */
  update(): boolean {
    const { node, art, masking } = this;
    const hasMoved = this.place();
    if (node.opacity <= 0) return hasMoved;
    let changed = art?.update() === true;
    if (node.order !== this.order || art?.container !== this.picture) {
      this.arrange();
      changed = true;
    }
    const { kids } = this;
    for (let i = 0; i < kids.length; i++) if (kids[i]!.update()) changed = true;
    if (masking) changed = masking.update(changed);
    return changed || hasMoved;
  }

  private place(): boolean {
    const { node, container } = this;
    const { x, y, scaleX, scaleY, angle, opacity } = node;
    let changed = false;
    if (x !== this.x || y !== this.y) {
      container.position.set((this.x = x), -(this.y = y));
      changed = true;
    }
    if (scaleX !== this.scaleX || scaleY !== this.scaleY) {
      container.scale.set((this.scaleX = scaleX), (this.scaleY = scaleY));
      changed = true;
    }
    if (angle !== this.angle) {
      this.angle = angle;
      container.rotation = -angle * DEGREES;
      changed = true;
    }
    if (opacity !== this.opacity) {
      this.opacity = opacity;
      container.alpha = opacity / 255;
      container.visible = opacity > 0;
      changed = true;
    }
    return changed;
  }

  /**
   * Stacks the node's own picture and its active children in drawing order. Containers that are already in place are
   * not touched.
   */
  private arrange() {
    const { node, content, views } = this;
    this.order = node.order;
    this.picture = this.art?.container;
    const shown = inDrawOrder(node.children).filter((child) => child.active);
    this.kids = shown.map((child) => views.of(child));
    const layers = this.kids.map((view) => view.container);
    if (this.picture) {
      const above = shown.findIndex((child) => child.zIndex >= 0);
      layers.splice(above < 0 ? layers.length : above, 0, this.picture);
    }
    layers.forEach((layer, i) => {
      if (content.children[i] !== layer) content.addChildAt(layer, i);
    });
    if (content.children.length > layers.length) content.removeChildren(layers.length);
  }

  private destroy() {
    this.masking?.destroy();
    this.art?.destroy();
    this.container.destroy();
  }
}
