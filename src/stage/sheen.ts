// Light effects on a sprite: all white, or a gleam that crosses it again and again.

import { type Container, defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';
import { clock, type Sprite } from '../engine';

const GLEAM_SECONDS = { every: 2.4, crosses: 0.9 };

const vertex = defaultFilterVert
  .replace('out vec2 vTextureCoord;', 'out vec2 vTextureCoord;\nout vec2 vPlace;')
  .replace('void main(void)\n{', 'void main(void)\n{\n    vPlace = aPosition;');

/**
 * `uLight.x`: position of the gleam, from 0 to 1 while it is on the sprite. `uLight.y`: how white the whole sprite is.
 */
const fragment = `
in vec2 vTextureCoord;
in vec2 vPlace;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec2 uLight;

void main(void) {
  vec4 colour = texture(uTexture, vTextureCoord);
  float way = vPlace.x * 0.75 + vPlace.y * 0.25 - uLight.x;
  float gleam = smoothstep(0.13, 0.02, abs(way)) * 0.7 + smoothstep(0.03, 0.0, abs(way + 0.18)) * 0.45;
  // Shadows stay dark.
  finalColor = mix(colour, vec4(colour.a), max(gleam, uLight.y) * smoothstep(0.3, 0.9, colour.a));
}`;

export class Sheen {
  private readonly light = new Float32Array([-1, 0]);
  private readonly filter = new Filter({
    glProgram: GlProgram.from({ vertex, fragment, name: 'sheen' }),
    resources: { sheen: new UniformGroup({ uLight: { value: this.light, type: 'vec2<f32>' } }) },
    resolution: 'inherit',
  });
  private readonly start = clock.play;

  constructor(
    readonly look: Exclude<Sprite['look'], 'none'>,
    private readonly container: Container,
  ) {
    container.filters = [this.filter];
    if (look === 'flash') this.light[1] = 0.85;
  }

  /** Moves the gleam. Returns whether the picture has changed. */
  update(): boolean {
    if (this.look === 'flash') return false;
    const { filter, light } = this;
    const share = ((clock.play - this.start) % GLEAM_SECONDS.every) / GLEAM_SECONDS.crosses;
    const isOn = share < 1;
    const place = isOn ? share * 1.5 - 0.25 : -1;
    const changed = Math.fround(place) !== light[0];
    filter.enabled = isOn;
    light[0] = place;
    return changed;
  }

  destroy() {
    if (!this.container.destroyed) this.container.filters = [];
    this.filter.destroy();
  }
}
