// Draws a sprite: plain, nine-slice, tiled or filled, with its looks.

import { Container, Graphics, NineSliceSprite, Sprite as Plain, Rectangle, Texture, TilingSprite } from 'pixi.js';
import { type Picture, type Sprite, WHITE } from '../engine';
import { type Art, Memory } from './art';
import { densityOf, textureOf } from './sheets';

/** Seconds from one gleam to the next, and how long it takes to cross. */
const GLEAM = { every: 2.4, crosses: 0.8 };

export class SpriteArt implements Art {
  readonly container = new Container();
  private readonly memory = new Memory();
  private drawn?: Plain | NineSliceSprite | TilingSprite;
  private part?: Texture;
  private light?: { container: Container; sheen: Graphics; mask: Plain };
  private age = 0;

  constructor(private readonly node: Sprite) {}

  update(dt: number): boolean {
    const { node, memory } = this;
    const { picture, mode, fill, fillFrom, look, color, width, height, anchorX, anchorY } = node;
    const texture = picture && textureOf(picture);
    const changed = memory.changed(texture, mode, fill, fillFrom, look, color, width, height, anchorX, anchorY);
    if (changed) this.draw(picture, texture);
    return this.shine(dt) || changed;
  }

  private draw(picture: Picture | null, texture: Texture | null) {
    this.container.visible = picture !== null;
    if (!picture || !texture) return;
    const { node } = this;
    const type: new (options: { texture: Texture }) => Plain | NineSliceSprite | TilingSprite =
      node.mode === 'sliced' ? NineSliceSprite : node.mode === 'tiled' ? TilingSprite : Plain;
    if (!(this.drawn instanceof type)) {
      this.drawn?.destroy();
      this.drawn = new type({ texture });
      this.container.addChildAt(this.drawn, 0);
    }
    this.drawn.tint = node.color;
    if (this.drawn instanceof NineSliceSprite) this.drawSliced(this.drawn, picture, texture);
    else if (this.drawn instanceof TilingSprite) this.drawTiled(this.drawn, picture, texture);
    else this.drawPlain(this.drawn, picture, texture);
    this.light?.container.destroy({ children: true });
    this.light = undefined;
  }

  private drawPlain(sprite: Plain, picture: Picture, texture: Texture) {
    const { node } = this;
    const { left, right, top, bottom } = node.box();
    const isNatural = node.mode === 'natural';
    const across = isNatural ? 1 : node.width / picture.width;
    const down = isNatural ? 1 : node.height / picture.height;
    const x = isNatural ? (left + right - picture.width) / 2 : left;
    const y = isNatural ? -(top + bottom + picture.height) / 2 : -top;
    const [cutX, cutY] = node.mode === 'filled' ? this.cut(texture) : [0, 0];
    sprite.texture = node.mode === 'filled' ? this.part! : texture;
    const density = picture === WHITE ? Texture.WHITE.width : densityOf(picture);
    const [atX, atY] = picture.data.at;
    sprite.scale.set(across / density, down / density);
    sprite.position.set(x + (atX + cutX / density) * across, y + (atY + cutY / density) * down);
  }

  /** Takes the shown share of the texture; answers what is missing on the left and above, in pixels. */
  private cut(texture: Texture): [number, number] {
    const { fill, fillFrom } = this.node;
    const { x, y, width, height } = texture.frame;
    const isAcross = fillFrom === 'left' || fillFrom === 'right';
    const w = Math.max(1e-3, isAcross ? width * fill : width);
    const h = Math.max(1e-3, isAcross ? height : height * fill);
    const left = fillFrom === 'right' ? width - w : 0;
    const above = fillFrom === 'bottom' ? height - h : 0;
    this.part?.destroy();
    this.part = new Texture({ source: texture.source, frame: new Rectangle(x + left, y + above, w, h) });
    return [left, above];
  }

  private drawSliced(sprite: NineSliceSprite, picture: Picture, texture: Texture) {
    const { node } = this;
    const density = densityOf(picture);
    const { at, frame, slice = [0, 0, 0, 0] } = picture.data;
    // The shadow's room around the picture belongs to its borders.
    const around = [
      -at[0],
      -at[1],
      frame[2] / density + at[0] - picture.width,
      frame[3] / density + at[1] - picture.height,
    ];
    const [left, top, right, bottom] = around.map((room, i) => (room + slice[i]!) * density) as [
      number,
      number,
      number,
      number,
    ];
    sprite.texture = texture;
    sprite.leftWidth = left;
    sprite.topHeight = top;
    sprite.rightWidth = right;
    sprite.bottomHeight = bottom;
    sprite.width = (node.width + around[0]! + around[2]!) * density;
    sprite.height = (node.height + around[1]! + around[3]!) * density;
    sprite.scale.set(1 / density);
    const box = node.box();
    sprite.position.set(box.left - around[0]!, -box.top - around[1]!);
  }

  private drawTiled(sprite: TilingSprite, picture: Picture, texture: Texture) {
    const box = this.node.box();
    sprite.texture = texture;
    sprite.width = this.node.width;
    sprite.height = this.node.height;
    sprite.tileScale.set(1 / densityOf(picture));
    sprite.position.set(box.left, -box.top);
  }

  /** White over the picture's own shape: all of it, or a gleam that crosses it now and then. */
  private shine(dt: number): boolean {
    const { look } = this.node;
    if (look === 'none' || !(this.drawn instanceof Plain)) return false;
    const { left, right, top, bottom } = this.node.box();
    const width = right - left;
    if (!this.light) {
      const mask = new Plain(this.drawn.texture);
      mask.position.copyFrom(this.drawn.position);
      mask.scale.copyFrom(this.drawn.scale);
      const band = look === 'flash' ? width : width * 0.22;
      const sheen = new Graphics().rect(0, -top, band, top - bottom).fill({ color: 0xffffff, alpha: 0.75 });
      if (look === 'shine') sheen.skew.x = -0.4;
      const container = new Container({ children: [sheen, mask] });
      container.mask = mask;
      this.container.addChild(container);
      this.light = { container, sheen, mask };
    }
    this.age += dt;
    const share = look === 'flash' ? 0 : (this.age % GLEAM.every) / GLEAM.crosses;
    this.light.sheen.x = left + (look === 'flash' ? 0 : (share * 1.8 - 0.5) * width);
    return true;
  }

  destroy() {
    this.part?.destroy();
    this.container.destroy({ children: true });
  }
}
