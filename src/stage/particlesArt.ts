// Draws particle effects.

import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import type { Particles, Picture } from '../engine';
import type { Art } from './art';
import { changes, densityOf, pageOf } from './sheets';

export class ParticlesArt implements Art {
  readonly container = new Container();
  private readonly textures = new Map<Picture, Texture>();
  private sheets = changes.count;
  private shown = 0;
  /** The emitter that was last drawn. */
  private emitter?: Particles['emitter'];
  /** Age of `emitter` when it was last drawn. */
  private age = -1;

  constructor(private readonly node: Particles) {}

  update(): boolean {
    const { emitter } = this.node;
    const { particles, age } = emitter;
    const { children } = this.container;
    if (emitter === this.emitter && age === this.age && this.sheets === changes.count) return false;
    Object.assign(this, { emitter, age });
    if (this.sheets !== changes.count) this.forget();
    for (let i = 0; i < particles.length; i++) {
      const { picture, x, y, size, angle, opacity, tint } = particles[i]!;
      const sprite = (children[i] as Sprite) ?? this.addSprite();
      sprite.texture = this.textureOf(picture);
      sprite.position.set(x, -y);
      sprite.scale.set(size / densityOf(picture));
      sprite.angle = -angle;
      sprite.alpha = opacity;
      sprite.tint = tint;
    }
    // Scale spare sprites to 0. Hiding them would be slower.
    for (let i = particles.length; i < this.shown; i++) children[i]!.scale.set(0);
    const changed = particles.length + this.shown > 0;
    this.shown = particles.length;
    return changed;
  }

  private addSprite() {
    return this.container.addChild(new Sprite({ anchor: 0.5, blendMode: this.node.effect.glow ? 'add' : 'normal' }));
  }

  private textureOf(picture: Picture): Texture {
    let texture = this.textures.get(picture);
    if (!texture) {
      const source = pageOf(picture);
      texture = source ? new Texture({ source, frame: new Rectangle(...picture.data.frame) }) : Texture.EMPTY;
      this.textures.set(picture, texture);
    }
    return texture;
  }

  private forget() {
    this.sheets = changes.count;
    // Before the textures are destroyed, remove them from all sprites: even spare ones are still rendered.
    for (const sprite of this.container.children as Sprite[]) sprite.texture = Texture.EMPTY;
    for (const texture of this.textures.values()) texture.destroy();
    this.textures.clear();
  }

  destroy() {
    this.container.destroy({ children: true });
    this.forget();
  }
}
