// A node that shows the part of a picture inside a polygon, with a side, an edge and a shadow, so that it looks solid.

import type { Box, Point } from './math';
import { Node, type NodeProps } from './node';
import type { Picture } from './picture';
import { getPolygonCenter, isInside, type Polygon } from './polygon';

/**
 * How far the base of an object is shifted to the right, per unit of the object's height. The player looks at the
 * object from above and slightly from the right.
 */
export const SLANT = 0.26;

/** Pictures of the object's sides, edge and shadow. */
export interface Body {
  /** The sides of the object. This picture runs along the outline. */
  side?: Picture;
  /** The sides where the object was cut. By default, they look like `side`. Must be as high as `side`. */
  inside?: Picture;
  /** Cross-section of the highlight on the edge, from outside (top) to inside (bottom). */
  rim?: Picture;
  /** Cross-section of the shadow on the ground, from the outline (top) outwards (bottom). */
  shade?: Picture;
}

export class PolygonSprite extends Node {
  /** Position of the picture's centre in the node's space. */
  middle: Point = { x: 0, y: 0 };
  /** How far the object is lifted. Its shadow stays on the ground. */
  lift = 0;
  #polygon: Polygon = [];
  #box: Box = { left: 0, right: 0, bottom: 0, top: 0 };

  /** Without `outline`, the whole picture is shown. */
  constructor(
    name: string,
    readonly picture: Picture,
    outline?: Polygon,
    readonly body: Body = {},
    props?: NodeProps,
  ) {
    super(name, props);
    const [x, y] = [picture.width / 2, picture.height / 2];
    this.polygon = outline ?? [
      { x: -x, y: -y },
      { x, y: -y },
      { x, y },
      { x: -x, y },
    ];
  }

  /** The outline, counter-clockwise. Only touches inside it hit the node. */
  get polygon(): Polygon {
    return this.#polygon;
  }

  set polygon(points: Polygon) {
    this.#polygon = points;
    const xs = points.map(({ x }) => x);
    const ys = points.map(({ y }) => y);
    const box = { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
    this.#box = box;
    this.size = { width: box.right - box.left, height: box.top - box.bottom };
  }

  override hitTest? = (point: Point) => isInside(this.#polygon, point);

  override box(): Box {
    return this.#box;
  }

  /** Reduces the node to a part of itself. The anchor moves to the centre of that part; nothing moves on the screen. */
  becomes(part: Polygon) {
    const { x, y } = getPolygonCenter(part);
    const { a, b, c, d } = this.localMatrix();
    this.x += a * x + c * y;
    this.y += b * x + d * y;
    this.middle = { x: this.middle.x - x, y: this.middle.y - y };
    this.polygon = part.map((corner) => ({ ...corner, x: corner.x - x, y: corner.y - y }));
    return this;
  }

  /** Returns a new node that shows a part of this object, at its current position. */
  copyOf(part: Polygon): PolygonSprite {
    const { picture, body, x, y, scaleX, scaleY, angle } = this;
    const copy = new PolygonSprite(this.name, picture, part, body, { x, y, scaleX, scaleY, angle });
    copy.middle = this.middle;
    return copy.becomes(part);
  }
}
