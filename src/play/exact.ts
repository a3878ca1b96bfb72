// An exact player: drops what is put away on the picture that shows its place, or a part of its size beside.

import { distance, Node, type Point, Sprite } from '../engine';
import type { levelPutItem } from '../gameform/script/item/levelPutItem';
import { isDecided } from './careless';
import { Finger } from './grip';
import { Hand, type Spot } from './hand';

/** A thing's picture may lie a little beside its place. */
const NEAR_UNITS = 80;
/** Fainter pictures show nothing. */
const FAINT = 60;

const itemOf = (node: Node) => node.state.tss as levelPutItem | undefined;
const isShown = (node: Node | null): boolean => !node || (node.active && node.opacity > FAINT && isShown(node.parent));

/** The middle of what is seen of a thing or a place, or so far beside, as shares of its size. */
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
  /** How many pictures it has tried. */
  tried = 0;
  /** What was not taken there. */
  readonly refused: string[] = [];

  /** It aims so far beside the picture's middle, as shares of the picture's size. */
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
    // The thing itself gets there, wherever the finger holds it.
    finger.glide(spot);
    const own = spotOn(item.node);
    finger.glide({ x: 2 * spot.x - own.x, y: 2 * spot.y - own.y });
    finger.lift();
    if (item.isPutOver || isDecided() || !item.node.activeInHierarchy) return;
    this.refused.push(`${item.node.name} at ${Math.round(spot.x)},${Math.round(spot.y)}`);
    this.wait(0.5);
    super.drag(from, ...way);
  }

  /** The shape that shows where it is to lie. It may be the thing itself, but pale. */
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
