// A node that shows the part of a picture that lies in a polygon, as a thing that has a body and an edge.

import type { Box, Point } from './math';
import { Node, type NodeProps } from './node';
import type { Picture } from './picture';
import { getPolygonCenter, isInside, type Polygon } from './polygon';

/** The player looks at it from above, and a little from the right: for each unit down its foot lies so far to the right. */
export const SLANT = 0.26;

/** What is seen of the thing besides its face. All of it goes once around the outline. */
export interface Body {
  /** Below the face, from its edge down. */
  side?: Picture;
  /** The same where it was cut; as high as the other. */
  inside?: Picture;
  /** The light on the edge, from outside to inside. */
  rim?: Picture;
  /** The shadow on the ground, from under the thing to where it ends. */
  shade?: Picture;
}

export class PolygonSprite extends Node {
  /** Where the middle of the picture lies. */
  middle: Point = { x: 0, y: 0 };
  /** So far it has been lifted off the ground, on which its shadow stays. */
  lift = 0;
  #polygon: Polygon = [];
  #box: Box = { left: 0, right: 0, bottom: 0, top: 0 };

  /** Without an outline all of the picture is shown. */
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

  /** The outline, counter-clockwise. A finger meets the node inside it and nowhere else. */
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

  /** Becomes this part of itself. Its anchor comes to the middle, and nothing moves on the screen. */
  becomes(part: Polygon) {
    const { x, y } = getPolygonCenter(part);
    const { a, b, c, d } = this.localMatrix();
    this.x += a * x + c * y;
    this.y += b * x + d * y;
    this.middle = { x: this.middle.x - x, y: this.middle.y - y };
    this.polygon = part.map((corner) => ({ ...corner, x: corner.x - x, y: corner.y - y }));
    return this;
  }

  /** Another node that shows this part of the same thing, where it is now. */
  copyOf(part: Polygon): PolygonSprite {
    const { picture, body, x, y, scaleX, scaleY, angle } = this;
    const copy = new PolygonSprite(this.name, picture, part, body, { x, y, scaleX, scaleY, angle });
    copy.middle = this.middle;
    return copy.becomes(part);
  }
}
