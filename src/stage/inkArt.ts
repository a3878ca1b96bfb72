// The strokes of one layer as a texture. Each is added once, when it comes.

import { Container, type Renderer, RenderTexture, Sprite, Texture } from 'pixi.js';
import type { Ink, Stroke } from '../engine';
import { disc } from './disc';

/** The share of a round brush's radius over which it fades out. */
const SOFTNESS = 0.12;
/** So many strokes are drawn at once at most; more only come when a lost texture is painted anew. */
const BATCH = 100;

type Edge = [x: number, y: number];

export class InkArt {
  readonly texture: Texture;
  private readonly marks = new Container();
  private used = 0;
  private strokes: Stroke[] = [];
  private drawn = 0;

  constructor(
    readonly ink: Ink,
    private readonly renderer: Renderer,
  ) {
    this.texture = RenderTexture.create({ ...ink.size });
    renderer.runners.contextChange.add(this);
  }

  /** The graphics card has forgotten everything: all strokes are drawn again. */
  contextChange() {
    this.strokes = [];
  }

  /** Adds what is new; answers whether there was anything. */
  update(): boolean {
    const { strokes } = this.ink;
    let clear = strokes !== this.strokes;
    if (clear) {
      this.strokes = strokes;
      this.drawn = 0;
    }
    if (this.drawn === strokes.length) return false;
    for (; this.drawn < strokes.length; clear = false) {
      this.used = 0;
      const end = Math.min(strokes.length, this.drawn + BATCH);
      while (this.drawn < end) this.add(strokes[this.drawn++]!);
      this.marks.children.forEach((mark, i) => {
        mark.visible = i < this.used;
      });
      this.renderer.render({ container: this.marks, target: this.texture, clear, clearColor: [0, 0, 0, 0] });
    }
    return true;
  }

  private add({ from, to, brush }: Stroke) {
    const { width, height } = this.ink.size;
    const [x, y] = [to.x + width / 2, height / 2 - to.y];
    const way: Edge = [from.x - to.x, to.y - from.y];
    const [dx, dy] = way;
    const hasMoved = dx !== 0 || dy !== 0;
    if (typeof brush === 'number') {
      const { whole, column } = disc(this.renderer, SOFTNESS);
      this.mark(whole, x, y, [brush, 0], [0, brush]);
      if (!hasMoved) return;
      const share = brush / Math.hypot(dx, dy);
      this.mark(whole, x + dx, y + dy, [brush, 0], [0, brush]);
      this.mark(column, x + dx / 2, y + dy / 2, way, [-dy * share, dx * share]);
      return;
    }
    const { width: w, height: h } = brush;
    this.mark(Texture.WHITE, x, y, [w, 0], [0, h]);
    if (!hasMoved) return;
    this.mark(Texture.WHITE, x + dx, y + dy, [w, 0], [0, h]);
    // All that the box passes on its way: from one of its diagonals to the same one at the other end.
    this.mark(Texture.WHITE, x + dx / 2, y + dy / 2, way, [w, dx * dy > 0 ? -h : h]);
  }

  /** Lays a texture over the parallelogram that two edges span around a middle. */
  private mark(texture: Texture, x: number, y: number, [ax, ay]: Edge, [bx, by]: Edge) {
    const { marks } = this;
    // Where marks overlap they stay as soft as one of them.
    const sprite =
      (marks.children[this.used] as Sprite) ?? marks.addChild(new Sprite({ anchor: 0.5, blendMode: 'max' }));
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
