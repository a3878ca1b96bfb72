// temp
import { Container, Graphics, NineSliceSprite, Rectangle, RenderTexture, Sprite as PixiSprite, Text, Texture, TilingSprite, type Renderer } from 'pixi.js';
import { Label, Mask, Node, Particles, type Picture, Sprite, WHITE, Emitter, inDrawOrder } from '../engine';

export const sources = new Map<string, Texture>();
const textures = new WeakMap<Picture, Texture>();

export function textureOf(picture: Picture): Texture {
  if (picture === WHITE) return Texture.WHITE;
  let texture = textures.get(picture);
  if (!texture || texture.destroyed) {
    const page = sources.get(picture.sheet.pages[picture.data.page ?? 0] ?? '');
    if (!page) return Texture.EMPTY;
    const [x, y, w, h] = picture.data.frame;
    texture = new Texture({ source: page.source, frame: new Rectangle(x, y, w, h) });
    textures.set(picture, texture);
  }
  return texture;
}

export class View {
  readonly container = new Container();
  private art?: Container;
  private order = -1;
  private emitter?: Emitter;
  private pool: PixiSprite[] = [];
  private maskShape?: Container;
  private ink?: { texture: RenderTexture; drawn: number; strokes: unknown; sprite: PixiSprite };
  private labelKey = '';

  constructor(readonly node: Node, readonly stage: { renderer: Renderer; view(node: Node): View; scale: number }) {
    node.atEnd(() => this.container.destroy({ children: false }));
  }

  sync(dt: number) {
    const { node, container } = this;
    container.position.set(node.x, -node.y);
    container.scale.set(node.scaleX, node.scaleY);
    container.rotation = (-node.angle * Math.PI) / 180;
    container.alpha = node.opacity / 255;
    container.visible = true;
    const children = inDrawOrder(node.children).filter((c) => c.active);
    this.draw(dt);
    container.removeChildren();
    for (const c of children) if (c.zIndex < 0) container.addChild(this.child(c, dt));
    if (this.art) container.addChild(this.art);
    for (const c of children) if (c.zIndex >= 0) container.addChild(this.child(c, dt));
    if (node instanceof Mask) this.mask(node);
    this.order = node.order;
  }

  private child(node: Node, dt: number) {
    const view = this.stage.view(node);
    view.sync(dt);
    return view.container;
  }

  private draw(dt: number) {
    const { node } = this;
    if (node instanceof Sprite) this.drawSprite(node);
    else if (node instanceof Label) this.drawLabel(node);
    else if (node instanceof Particles) this.drawParticles(node, dt);
  }

  private drawSprite(node: Sprite) {
    const { picture } = node;
    if (!picture) { if (this.art) this.art.visible = false; return; }
    const texture = textureOf(picture);
    const { data, sheet } = picture;
    const density = picture === WHITE ? 1 : data.density ?? sheet.density;
    const box = node.box();
    const wanted = node.mode === 'sliced' ? NineSliceSprite : node.mode === 'tiled' ? TilingSprite : PixiSprite;
    if (!(this.art instanceof wanted)) {
      this.art = wanted === NineSliceSprite ? new NineSliceSprite({ texture }) : wanted === TilingSprite ? new TilingSprite({ texture }) : new PixiSprite(texture);
    }
    const art = this.art as any;
    art.visible = true;
    art.tint = node.color;
    if (art instanceof NineSliceSprite) {
      const [l, t, r, b] = data.slice ?? [0, 0, 0, 0];
      const [ml, mt] = [-data.at[0], -data.at[1]];
      const fw = data.frame[2] / density, fh = data.frame[3] / density;
      const mr = fw - ml - picture.width, mb = fh - mt - picture.height;
      art.texture = texture;
      art.leftWidth = (l + ml) * density; art.topHeight = (t + mt) * density; art.rightWidth = (r + mr) * density; art.bottomHeight = (b + mb) * density;
      art.width = (node.width + ml + mr) * density; art.height = (node.height + mt + mb) * density;
      art.scale.set(1 / density);
      art.position.set(box.left - ml, -box.top - mt);
      return;
    }
    let kx = node.width / picture.width, ky = node.height / picture.height;
    let left = box.left, top = -box.top;
    if (node.mode === 'natural') { kx = ky = 1; left = (box.left + box.right - picture.width) / 2; top = -(box.top + box.bottom + picture.height) / 2; }
    art.texture = texture;
    if (node.mode === 'filled') {
      const f = new Rectangle(texture.frame.x, texture.frame.y, Math.max(1, texture.frame.width * node.fill), texture.frame.height);
      art.texture = new Texture({ source: texture.source, frame: f });
    }
    if (picture === WHITE) { art.width = node.width * (node.mode === 'filled' ? node.fill : 1); art.height = node.height; art.position.set(left, top); return; }
    art.scale.set(kx / density, ky / density);
    art.position.set(left + data.at[0] * kx, top + data.at[1] * ky);
  }

  private drawLabel(node: Label) {
    const key = [node.text, node.fontSize, node.color, node.outline, node.outlineWidth, node.align, node.wrap, node.width, node.lineHeight, node.shadow].join('|');
    if (key !== this.labelKey) {
      this.labelKey = key;
      this.art?.destroy();
      this.art = new Text({ text: node.text, resolution: 2, style: { fontFamily: 'ZCOOL KuaiLe', fontSize: node.fontSize, fill: node.color, align: node.align, padding: 12, lineHeight: node.fontSize * node.lineHeight, wordWrap: node.wrap, breakWords: true, wordWrapWidth: node.width || 1000, stroke: node.outline === undefined ? undefined : { color: node.outline, width: node.outlineWidth, join: 'round' }, dropShadow: node.shadow ? { color: 0x6b3f2a, alpha: 0.28, blur: 5, distance: 6, angle: 1.2 } : undefined } });
    }
    const text = this.art as Text;
    const box = node.box();
    const s = !node.wrap && node.width && text.width / text.scale.x > node.width ? node.width / (text.width / text.scale.x) : 1;
    text.scale.set(s);
    text.anchor.set(node.align === 'left' ? 0 : node.align === 'right' ? 1 : 0.5, 0.5);
    text.position.set(node.align === 'left' ? box.left : node.align === 'right' ? box.right : (box.left + box.right) / 2, -(box.top + box.bottom) / 2);
  }

  private drawParticles(node: Particles, dt: number) {
    this.art ??= new Container();
    if (this.emitter?.effect !== node.effect) this.emitter = new Emitter(node.effect);
    this.emitter.step(dt);
    const { particles } = this.emitter;
    while (this.pool.length < particles.length) { const s = new PixiSprite(); s.anchor.set(0.5); this.pool.push(s); this.art.addChild(s); }
    this.pool.forEach((s, i) => {
      const p = particles[i];
      s.visible = !!p;
      if (!p) return;
      s.texture = textureOf(p.picture);
      s.position.set(p.x, -p.y); s.scale.set(p.size / (p.picture.data.density ?? p.picture.sheet.density)); s.rotation = (-p.angle * Math.PI) / 180; s.alpha = p.opacity; s.tint = p.tint;
      s.blendMode = node.effect.glow ? 'add' : 'normal';
    });
  }

  private mask(node: Mask) {
    const { container } = this;
    const set = (shape: Container | null) => {
      if (shape) container.addChild(shape);
      container.setMask(shape ? { mask: shape, inverse: node.inverted } : { mask: null as never });
    };
    if (!node.masking) return set(null);
    if (node.ink) {
      if (!node.ink.strokes.length) { container.visible = node.inverted; return set(null); }
      const { width, height } = node.ink.size;
      this.ink ??= { texture: RenderTexture.create({ width, height }), drawn: 0, strokes: null, sprite: new PixiSprite() };
      const ink = this.ink;
      if (ink.strokes !== node.ink.strokes) { ink.strokes = node.ink.strokes; ink.drawn = 0; this.stage.renderer.render({ container: new Container(), target: ink.texture, clear: true }); }
      const fresh = node.ink.strokes.slice(ink.drawn);
      if (fresh.length) {
        const g = new Graphics();
        for (const { from, to, brush } of fresh) {
          const w = typeof brush === 'number' ? brush : Math.min(brush.width, brush.height);
          const x1 = from.x + width / 2, y1 = height / 2 - from.y, x2 = to.x + width / 2, y2 = height / 2 - to.y;
          g.moveTo(x1, y1).lineTo(x2 + 0.01, y2).stroke({ width: w, color: 0xffffff, cap: 'round' });
        }
        this.stage.renderer.render({ container: g, target: ink.texture, clear: false });
        g.destroy();
        ink.drawn = node.ink.strokes.length;
      }
      ink.sprite.texture = ink.texture;
      ink.sprite.position.set(-width / 2, -height / 2);
      return set(ink.sprite);
    }
    const { left, top } = node.box();
    const g = (this.maskShape ??= new Graphics()) as Graphics;
    g.clear();
    if (node.shape === 'ellipse') g.ellipse(left + node.width / 2, -top + node.height / 2, node.width / 2, node.height / 2).fill(0xffffff);
    else g.rect(left, -top, node.width, node.height).fill(0xffffff);
    set(g);
  }
}
