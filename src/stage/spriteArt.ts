// Draws a sprite. Modes such as `sliced` need several pieces of the picture.

import { Container, Sprite as Plain, Rectangle, Texture, type TextureSource } from 'pixi.js';
import type { Sprite } from '../engine';
import type { Art } from './art';
import { type Piece, piecesOf } from './pieces';
import { Sheen } from './sheen';
import { changes, densityOf, pageOf } from './sheets';

export class SpriteArt implements Art {
  container: Container;
  private readonly pieces: Plain[] = [];
  /** Parent of the pieces. Only used for several pieces, or for a sprite with a light effect. */
  private frame?: Container;
  private sheen?: Sheen;
  /** The node's fields when it was last drawn. */
  private drawn: Partial<Pick<Sprite, (typeof FIELDS)[number]>> = {};
  private page: TextureSource | null = null;
  private sheets = -1;

  constructor(private readonly node: Sprite) {
    this.container = this.piece(0);
  }

  update(): boolean {
    if (!this.isStale()) return this.sheen?.update() ?? false;
    const { node } = this;
    for (const field of FIELDS) (this.drawn as Record<string, unknown>)[field] = node[field];
    this.draw();
    this.sheen?.update();
    return true;
  }

  /** Called for every sprite in every frame, so it compares field by field instead of in a loop. */
  private isStale(): boolean {
    const { node, drawn } = this;
    return (
      node.picture !== drawn.picture ||
      node.width !== drawn.width ||
      node.height !== drawn.height ||
      node.color !== drawn.color ||
      node.fill !== drawn.fill ||
      node.mode !== drawn.mode ||
      node.look !== drawn.look ||
      node.anchorX !== drawn.anchorX ||
      node.anchorY !== drawn.anchorY ||
      node.fillFrom !== drawn.fillFrom ||
      (changes.count !== this.sheets && this.hasOtherPage())
    );
  }

  /** Whether the sheet page with the picture has been loaded or dropped since the last call of `draw`. */
  private hasOtherPage(): boolean {
    const { picture } = this.node;
    this.sheets = changes.count;
    return (picture && pageOf(picture)) !== this.page;
  }

  private draw() {
    const { node, pieces } = this;
    const { picture, look } = node;
    const page = picture && pageOf(picture);
    this.page = page;
    const parts = page ? piecesOf(node, picture, densityOf(picture)).filter(canBeSeen) : [];
    for (const [i, part] of parts.entries()) this.lay(this.piece(i), part, page!);
    for (let i = parts.length; i < pieces.length; i++) pieces[i]!.visible = false;
    if (parts.length > 1 || look !== 'none') {
      this.frame ??= new Container();
      for (const piece of pieces) if (piece.parent !== this.frame) this.frame.addChild(piece);
      this.container = this.frame;
    }
    if (this.sheen?.look !== look) {
      this.sheen?.destroy();
      this.sheen = look === 'none' ? undefined : new Sheen(look, this.container);
    }
  }

  private piece(i: number): Plain {
    return (this.pieces[i] ??= new Plain(new Texture({ source: Texture.EMPTY.source, frame: NOTHING, dynamic: true })));
  }

  private lay(sprite: Plain, { frame, x, y, width, height }: Piece, page: TextureSource) {
    const { texture } = sprite;
    if (texture.source !== page) texture.source = page;
    texture.frame.copyFrom(frame as Rectangle);
    texture.update();
    sprite.visible = true;
    sprite.tint = this.node.color;
    sprite.position.set(x, y);
    sprite.scale.set(width / frame.width, height / frame.height);
  }

  destroy() {
    this.sheen?.destroy();
    for (const piece of this.pieces) piece.destroy({ texture: true });
    this.frame?.destroy();
  }
}

/** All fields that affect the drawing. */
const FIELDS = [
  'picture',
  'width',
  'height',
  'color',
  'fill',
  'mode',
  'look',
  'anchorX',
  'anchorY',
  'fillFrom',
] as const satisfies (keyof Sprite)[];

const NOTHING = new Rectangle(0, 0, 1, 1);

const canBeSeen = ({ frame, width, height }: Piece) =>
  frame.width > 0 && frame.height > 0 && width !== 0 && height !== 0;
