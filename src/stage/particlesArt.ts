// Draws the small pictures of an effect.

import { Container, Sprite } from 'pixi.js';
import { Emitter, type Particles } from '../engine';
import type { Art } from './art';
import { densityOf, textureOf } from './sheets';

export class ParticlesArt implements Art {
  readonly container = new Container();
  private readonly sprites: Sprite[] = [];
  private emitter: Emitter;

  constructor(private readonly node: Particles) {
    this.emitter = new Emitter(node.effect);
  }

  restart() {
    this.emitter = new Emitter(this.node.effect);
  }

  update(dt: number): boolean {
    if (this.emitter.effect !== this.node.effect) this.restart();
    const { particles } = this.emitter;
    const before = particles.length;
    this.emitter.step(dt);
    while (this.sprites.length < particles.length) {
      const sprite = new Sprite({ anchor: 0.5, blendMode: this.node.effect.glow ? 'add' : 'normal' });
      this.sprites.push(this.container.addChild(sprite));
    }
    this.sprites.forEach((sprite, i) => {
      const one = particles[i];
      sprite.visible = one !== undefined;
      if (!one) return;
      sprite.texture = textureOf(one.picture);
      sprite.position.set(one.x, -one.y);
      sprite.scale.set(one.size / densityOf(one.picture));
      sprite.angle = -one.angle;
      sprite.alpha = one.opacity;
      sprite.tint = one.tint;
    });
    return before + particles.length > 0;
  }

  destroy() {
    this.container.destroy({ children: true });
  }
}
