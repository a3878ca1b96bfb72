// Draws a PolygonSprite: shadow, sides, face and edge, with as few meshes as possible.

import { Container, Mesh, MeshGeometry, Texture, type TextureSource } from 'pixi.js';
import {
  clamp,
  distance,
  outlineAt,
  type Picture,
  type Point,
  type Polygon,
  type PolygonSprite,
  SLANT,
  splitPolygon,
} from '../engine';
import type { Art } from './art';
import { changes, densityOf, pageOf } from './sheets';

/** Width and offset of the shadow. The light comes from the upper left. */
const SHADOW = { width: 12, x: 3, y: -3 };
/** Range of the highlight on the edge, from slightly outside to inside. */
const RIM = { outside: 1, inside: -5 };

/** The triangles that use one sheet page. */
class Layer {
  readonly places: number[] = [];
  readonly spots: number[] = [];
  readonly triangles: number[] = [];

  constructor(readonly page: TextureSource) {}

  /**
   * Adds a vertex at a point of the node's space. Returns the index of the vertex. `across` and `down` are the vertex's
   * texture coordinates in the picture, from the upper left corner.
   */
  add({ x, y }: Point, { data, width, height, sheet }: Picture, across: number, down: number) {
    const density = densityOf({ data, sheet });
    const [left, top, wide, high] = data.frame;
    // Stay half a pixel inside, so that the transparent border is not drawn.
    const pixel = (from: number, size: number, length: number, at: number, offset: number) =>
      from + clamp((clamp(at, 0, length) - offset) * density, 0.5, size - 0.5);
    this.places.push(x, -y);
    this.spots.push(
      pixel(left, wide, width, across, data.at[0]) / this.page.width,
      pixel(top, high, height, down, data.at[1]) / this.page.height,
    );
    return this.places.length / 2 - 1;
  }

  four(a: number, b: number, c: number, d: number) {
    this.triangles.push(a, b, c, a, c, d);
  }

  /** Fills the band between two outlines. They must have the same number of corners. */
  band(inner: number[], outer: number[]) {
    for (let i = 0, before = inner.length - 1; i < inner.length; before = i++)
      this.four(inner[before]!, outer[before]!, outer[i]!, inner[i]!);
  }
}

/** Layers in drawing order, lowest first. Consecutive parts share a layer if they use the same sheet page. */
class Pile {
  readonly layers: Layer[] = [];

  on(picture: Picture, draw: (layer: Layer) => void) {
    const page = pageOf(picture);
    if (!page) return;
    if (this.layers.at(-1)?.page !== page) this.layers.push(new Layer(page));
    draw(this.layers.at(-1)!);
  }
}

export class PolygonArt implements Art {
  readonly container = new Container();
  private polygon?: Polygon;
  private lift = 0;
  private color = 0;
  private sheets = -1;

  constructor(private readonly node: PolygonSprite) {}

  update(): boolean {
    const { polygon, lift, color } = this.node;
    if (polygon === this.polygon && lift === this.lift && color === this.color && changes.count === this.sheets)
      return false;
    Object.assign(this, { polygon, lift, color, sheets: changes.count });
    this.show(this.layers());
    return true;
  }

  private layers(): Layer[] {
    const { body, polygon } = this.node;
    const pile = new Pile();
    const triangles = splitPolygon(polygon);
    if (body.shade) this.castShadow(pile, body.shade, triangles);
    if (body.side) this.raise(pile, body.side);
    this.face(pile, triangles);
    if (body.rim) this.light(pile, body.rim);
    return pile.layers;
  }

  private get depth() {
    return this.node.body.side?.height ?? 0;
  }

  private castShadow(pile: Pile, shade: Picture, triangles: number[]) {
    const { depth } = this;
    const { polygon, lift } = this.node;
    const shift = { x: SHADOW.x + depth * SLANT + lift * 0.4, y: SHADOW.y - depth - lift };
    pile.on(shade, (layer) => {
      const outline = (points: Polygon, down: number) =>
        points.map(({ x, y }) => layer.add({ x: x + shift.x, y: y + shift.y }, shade, shade.width / 2, down));
      const inner = outline(polygon, 0);
      layer.triangles.push(...triangles.map((at) => inner[at]!));
      layer.band(inner, outline(outlineAt(polygon, SHADOW.width), shade.height));
    });
  }

  /** Draws the sides that face the player. */
  private raise(pile: Pile, side: Picture) {
    const { depth } = this;
    const { polygon, body, middle, picture } = this.node;
    const foot = { x: depth * SLANT, y: -depth };
    const edges = polygon.map((from, i) => [from, polygon[(i + 1) % polygon.length]!] as const);
    const seen = edges.filter(([a, b]) => b.x - a.x + (b.y - a.y) * SLANT > 0);
    // Draw the farthest sides first.
    for (const [a, b] of seen.sort((a, b) => b[0].y + b[1].y - a[0].y - a[1].y)) {
      const look = (a.isCut && body.inside) || side;
      // The texture has the same scale along all edges. If it would run past the end of the picture, it runs backwards.
      const from = ((a.x - middle.x) * look.width) / picture.width + look.width / 2;
      const way = (distance(a, b) * look.width) / picture.width;
      const to = from + way > look.width ? from - way : from + way;
      pile.on(look, (layer) =>
        layer.four(
          layer.add(a, look, from, 0),
          layer.add({ x: a.x + foot.x, y: a.y + foot.y }, look, from, depth),
          layer.add({ x: b.x + foot.x, y: b.y + foot.y }, look, to, depth),
          layer.add(b, look, to, 0),
        ),
      );
    }
  }

  private face(pile: Pile, triangles: number[]) {
    const { picture, polygon, middle } = this.node;
    const { width, height } = picture;
    pile.on(picture, (layer) => {
      const corners = polygon.map((at) =>
        layer.add(at, picture, at.x - middle.x + width / 2, middle.y + height / 2 - at.y),
      );
      layer.triangles.push(...triangles.map((at) => corners[at]!));
    });
  }

  /** Draws the highlight on the edge. */
  private light(pile: Pile, rim: Picture) {
    pile.on(rim, (layer) => {
      const line = (distance: number, down: number) =>
        outlineAt(this.node.polygon, distance).map((at) => layer.add(at, rim, rim.width / 2, down));
      layer.band(line(RIM.inside, rim.height), line(RIM.outside, 0));
    });
  }

  private show(layers: Layer[]) {
    const { container } = this;
    this.clear();
    for (const { page, places, spots, triangles } of layers) {
      const geometry = new MeshGeometry({
        positions: new Float32Array(places),
        uvs: new Float32Array(spots),
        indices: new Uint32Array(triangles),
      });
      // Lets PixiJS draw the mesh together with its neighbours.
      geometry.batchMode = 'batch';
      container.addChild(new Mesh({ geometry, texture: new Texture({ source: page }), tint: this.color }));
    }
  }

  private clear() {
    for (const mesh of this.container.removeChildren() as Mesh[]) {
      const { geometry, texture } = mesh;
      mesh.destroy();
      geometry.destroy(true);
      texture.destroy();
    }
  }

  destroy() {
    this.clear();
    this.container.destroy();
  }
}
