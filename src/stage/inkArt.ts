// Renders the strokes of a scratch layer into a texture. Each stroke is drawn only once.

import { Container, Matrix, type Rectangle, type Renderer, RenderTexture, Sprite, Texture } from 'pixi.js';
import type { Ink, Stroke } from '../engine';
import { brushSize } from '../engine/ink';
import { disc } from './disc';

/** Share of a round brush's radius over which it fades out. */
const SOFTNESS = 0.12;
/** Maximum number of strokes per draw call. More are pending only when a texture is drawn again from the start. */
const STROKES_AT_ONCE = 100;

type Edge = [x: number, y: number];

export class InkArt {
  readonly texture: Texture;
  private readonly marks = new Container();
  private readonly transform: Matrix;
  private used = 0;
  private strokes: Stroke[] = [];
  private drawn = 0;

  constructor(
    readonly ink: Ink,
    private readonly renderer: Renderer,
    /** The area that the texture covers. The origin is the centre of the layer, the y axis points down. */
    { x, y, width, height }: Rectangle,
    /** The content that the strokes erase. Without it, strokes are white on a transparent background. */
    private readonly ground?: Container,
    resolution = 1,
  ) {
    this.texture = RenderTexture.create({ width, height, resolution });
    this.transform = new Matrix(1, 0, 0, 1, -x, -y);
    renderer.runners.contextChange.add(this);
  }

  /**
   * Called by PixiJS when the graphics card is back, without its textures. Makes the next `update` draw all strokes
   * again.
   */
  contextChange() {
    this.strokes = [];
  }

  /** Draws new strokes. Returns whether there were any. */
  update(): boolean {
    const { strokes } = this.ink;
    const { ground, marks } = this;
    let clear = strokes !== this.strokes;
    if (!clear && this.drawn === strokes.length) return false;
    if (clear) {
      this.strokes = strokes;
      this.drawn = 0;
      if (ground) this.render(ground, true);
    }
    for (; this.drawn < strokes.length; clear = false) {
      this.used = 0;
      const end = Math.min(strokes.length, this.drawn + STROKES_AT_ONCE);
      while (this.drawn < end) this.add(strokes[this.drawn++]!);
      marks.children.forEach((mark, i) => {
        mark.visible = i < this.used;
      });
      this.render(marks, clear && !ground);
    }
    return true;
  }

  private render(container: Container, clear: boolean) {
    const { texture: target, transform } = this;
    this.renderer.render({ container, target, transform, clear, clearColor: [0, 0, 0, 0] });
  }

  private add({ from, to, brush }: Stroke) {
    const [x, y] = [to.x, -to.y];
    const way: Edge = [from.x - to.x, to.y - from.y];
    const [dx, dy] = way;
    const hasMoved = dx !== 0 || dy !== 0;
    const { width: w, height: h } = brushSize(brush);
    if (typeof brush === 'number' || brush.isOval) {
      const { whole, column } = disc(this.renderer, SOFTNESS);
      this.mark(whole, x, y, [w, 0], [0, h]);
      if (!hasMoved) return;
      const length = Math.hypot(dx / w, dy / h);
      this.mark(whole, x + dx, y + dy, [w, 0], [0, h]);
      // Connect the two ovals with a strip that is as wide as they are.
      this.mark(column, x + dx / 2, y + dy / 2, way, [(-dy / h / length) * w, (dx / w / length) * h]);
      return;
    }
    this.mark(Texture.WHITE, x, y, [w, 0], [0, h]);
    if (!hasMoved) return;
    this.mark(Texture.WHITE, x + dx, y + dy, [w, 0], [0, h]);
    // A parallelogram fills the gap between the two rectangles. Two of its sides are diagonals of these rectangles.
    this.mark(Texture.WHITE, x + dx / 2, y + dy / 2, way, [w, dx * dy > 0 ? -h : h]);
  }

  /** Draws a texture as a parallelogram, given by its centre and two edges. */
  private mark(texture: Texture, x: number, y: number, [ax, ay]: Edge, [bx, by]: Edge) {
    const { marks } = this;
    // "max" keeps the soft edges of overlapping marks from adding up.
    const blendMode = this.ground ? 'erase' : 'max';
    const sprite = (marks.children[this.used] as Sprite) ?? marks.addChild(new Sprite({ anchor: 0.5, blendMode }));
    this.used++;
    sprite.texture = texture;
    sprite.position.set(x, y);
    sprite.scale.set(Math.hypot(ax, ay) / texture.width, Math.hypot(bx, by) / texture.height);
    sprite.skew.set(Math.atan2(bx, by), Math.atan2(ay, ax));
  }

  destroy() {
    this.renderer.runners.contextChange.remove(this);
    this.marks.destroy({ children: true });
    this.texture.destroy(true);
  }
}
