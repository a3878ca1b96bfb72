// An exact player: drops items on the pictures that show their places, in the middle or at a given distance from it.

import { distance, Node, type Point, Sprite } from '../engine';
import type { levelPutItem } from '../gameform/script/item/levelPutItem';
import { isDecided } from './careless';
import { Finger } from './grip';
import { Hand, type Spot } from './hand';

/** Largest distance between the place of an item and the shape in the scene that marks this place. */
const NEAR_UNITS = 80;
/** Pictures of this opacity or less count as invisible. */
const FAINT = 60;

const itemOf = (node: Node) => node.state.tss as levelPutItem | undefined;
const isShown = (node: Node | null): boolean => !node || (node.active && node.opacity > FAINT && isShown(node.parent));

/**
 * Returns the middle of the visible picture of an item or a place. `beside` moves the point by shares of the picture's
 * size.
 */
function spotOn(node: Node, beside: Point = { x: 0, y: 0 }): Point {
  const sprite =
    [node, ...node.children].find((one) => one instanceof Sprite && one.active && one.picture !== null) ?? node;
  const { left, right, bottom, top } = sprite.box();
  return sprite.toWorld({
    x: (left + right) / 2 + beside.x * (right - left),
    y: (bottom + top) / 2 + beside.y * (top - bottom),
  });
}

export class ExactHand extends Hand {
  /** Number of items that were dropped on the picture that shows their place. */
  tried = 0;
  /** Items that were refused although they were dropped on the picture that shows their place. */
  readonly refused: string[] = [];

  /** `beside`: how far from the middle of a picture items are dropped, as shares of its width and height. */
  constructor(private readonly beside: Point) {
    super();
  }

  override drag(from: Spot, ...way: Spot[]) {
    const node = typeof from === 'string' ? this.find(from) : from;
    const item = node instanceof Node ? itemOf(node) : undefined;
    const picture =
      item?.hits &&
      !item.isPutOver &&
      !item.firstMissing() &&
      way.length &&
      this.pictureOf(item, this.point(way.at(-1)!));
    if (!picture) return super.drag(from, ...way);
    this.tried++;
    const spot = spotOn(picture, this.beside);
    const finger = new Finger(this.point(from));
    // Move the item itself to the spot, wherever the finger holds it.
    finger.glide(spot);
    const own = spotOn(item.node);
    finger.glide({ x: 2 * spot.x - own.x, y: 2 * spot.y - own.y });
    finger.lift();
    if (item.isPutOver || isDecided() || !item.node.activeInHierarchy) return;
    this.refused.push(`${item.node.name} at ${Math.round(spot.x)},${Math.round(spot.y)}`);
    this.wait(0.5);
    super.drag(from, ...way);
  }

  /** Returns the shape that shows where an item belongs. It can be a pale picture of the item. */
  private pictureOf({ node: thing, data }: levelPutItem, goal: Point): Node | null {
    const { bg, view } = this.map;
    const own = new Set([thing, ...thing.children].flatMap((one) => (one instanceof Sprite && one.picture) || []));
    const found: Node[] = [];
    const search = (node: Node, isPart: boolean) => {
      if (!node.active || node === thing) return;
      const { place } = node.state;
      if (place ? data.targetNodeArr?.includes(place) : !isPart && !itemOf(node) && isShape(node)) found.push(node);
      for (const child of node.children) search(child, isPart || itemOf(node) !== undefined);
    };
    const isShape = (node: Node) =>
      node instanceof Sprite &&
      (node.name.startsWith('影') || node.picture?.name.startsWith('影') || (node.picture && own.has(node.picture)));
    for (const node of [bg, view]) search(node, false);
    const away = (node: Node) => distance(spotOn(node), goal);
    const [nearest] = found.filter(isShown).sort((a, b) => away(a) - away(b));
    return nearest && (nearest.state.place || away(nearest) < NEAR_UNITS) ? nearest : null;
  }
}
