// A box, bag or basket whose items come out with each tap, one by one or in groups. Until then they are hidden below
// the edge of its opening.

import {
  type Action,
  by,
  Component,
  call,
  curveTo,
  hide,
  isMoving,
  type Node,
  type Point,
  random,
  run,
  type Size,
  TOUCH_START,
  to,
} from '../../../engine';
import { Common } from '../../../script/framework/utils/Common';
import { levelNow } from '../level/Level';
import { levelItem } from './levelItem';

const itemOf = (thing: Node) => thing.getComponent(levelItem)!;

/** The motion of an item from the opening to where it can be picked up. */
export type WayOut = (thing: Node) => Action;

/** Moves straight up, and to one side if `aside` is set. */
export const rises =
  (height: number, seconds = height / 1000, aside = 0): WayOut =>
  () =>
    by(seconds, { x: aside, y: height });

/** Maximum number of random spots to compare. The item flies to the one with the most room. */
const SPOTS_TRIED = 40;

/** Returns the distance between two items, relative to their sizes. They do not overlap if it is at least 1. */
const roomBetween = (a: Size, at: Point, b: Size, { x, y }: Point) =>
  Math.max((2 * Math.abs(at.x - x)) / (a.width + b.width), (2 * Math.abs(at.y - y)) / (a.height + b.height));

/** Duration of the flight, and the height of its curve's control point above the landing spot. */
const FLIGHT = { seconds: 0.2, height: 500 };

/** Flies in a high curve to a random spot on one of these areas, preferably where nothing lies yet. */
export const fliesOnto = (areas: () => readonly Node[]): WayOut => {
  const goals = new WeakMap<Node, Point>();
  return (thing) => {
    const { parent } = thing;
    const others = parent!.children.filter((other) => other !== thing && !itemOf(other).isPutOver);
    const lying = others.map((other) => ({ other, at: isMoving(other) ? (goals.get(other) ?? other) : other }));
    let [end, most]: [Point | null, number] = [null, -1];
    for (let i = 0; i < SPOTS_TRIED && most < 1; i++) {
      const [area] = Common.getRandomArrayElements(areas(), 1);
      if (!area) return rises(FLIGHT.height / 2)(thing);
      const { x, y } = area.inSpaceOf(parent!);
      const spot = { x: x + area.width * (random() - 0.5), y };
      const room = Math.min(1, ...lying.map(({ other, at }) => roomBetween(thing, spot, other, at)));
      if (room > most) [end, most] = [spot, room];
    }
    goals.set(thing, end!);
    // Items closer to the player are drawn in front.
    itemOf(thing).onChangeInitZindex(Math.round(FLIGHT.height - end!.y));
    return curveTo(FLIGHT.seconds, thing.position, { x: thing.x, y: end!.y + FLIGHT.height }, end!);
  };
};

export class LevelPopOutBox extends Component {
  /** The opening: a mask that hides the items below its lower edge. */
  maskNode!: Node;
  /** Names of the items that come out first, in this order. The others follow in random order. */
  order: string[] = [];
  /** Groups of names. The items of a group come out at the same tap, shortly after one another. */
  groups: string[][] = [];
  /** Speed at which items slide up through the opening, in units per second. 0: they are out immediately. */
  slides = 0;
  /** Seconds from the last item of a tap to the first one of the next tap. */
  pause = 0;
  private isBusy = false;
  /** Whether the player has tapped while the box was busy. This tap counts as soon as the box is ready. */
  private isAwaited = false;
  private count = 0;

  /** How items leave the box. Set by the level. */
  wayOut: WayOut = rises(180, 0.3);
  /** Called when an item has left the box and lies still. */
  onOut?: (thing: Node) => void;

  override onLoad() {
    this.node.on(TOUCH_START, () => this.pop(), this);
  }

  /** Puts the items into the box, wherever they are. Call it after the items have received their rules. */
  fill(things: readonly Node[]) {
    this.isBusy = this.isAwaited = false;
    this.count = 0;
    for (const node of [this.node, this.maskNode]) node.set({ active: true, opacity: 255 });
    for (const thing of [...things].reverse()) {
      thing.parent = this.maskNode;
      thing.position = { x: 0, y: -(this.maskNode.height + thing.height) / 2 };
      thing.state.hiddenBy = this.node;
      itemOf(thing).isAway = true;
    }
  }

  get isEmpty() {
    return this.maskNode.children.length === 0;
  }

  /** Lets the next item out, together with the rest of its group. */
  pop() {
    this.isAwaited = this.isBusy;
    if (this.isBusy || this.isEmpty || levelNow().isOver) return;
    levelNow().isBegun = true;
    const inside = this.maskNode.children;
    const name = this.order.find((first) => inside.some((thing) => thing.name === first));
    const [next] = name ? inside.filter((thing) => thing.name === name) : Common.getRandomArrayElements(inside, 1);
    const group = this.groups.find((names) => names.includes(next!.name));
    const things = group ? inside.filter((thing) => group.includes(thing.name)) : [next!];
    this.isBusy = true;
    things.forEach((thing, i) => {
      const isLast = i === things.length - 1;
      if (i) this.scheduleOnce(() => this.slideOut(thing, isLast), i * 0.1);
      else this.slideOut(thing, isLast);
    });
  }

  private slideOut(thing: Node, isLast: boolean) {
    const ready = () => {
      this.isBusy = false;
      if (this.isAwaited) this.pop();
    };
    const out = () => {
      this.comeOut(thing);
      if (!isLast) return;
      if (this.isEmpty) this.vanish();
      if (this.pause) this.scheduleOnce(ready, this.pause);
      else ready();
    };
    const y = (thing.height - this.maskNode.height) / 2;
    if (this.slides) run(thing, to((y - thing.y) / this.slides, { y }), call(out));
    else out();
  }

  private comeOut(thing: Node) {
    const item = itemOf(thing);
    thing.state.hiddenBy = null;
    thing.moveInto(item.parentNode!);
    // Later items lie above earlier ones. They keep this depth when they are dropped.
    item.onChangeInitZindex(++this.count);
    const rest = call(() => {
      item.onChangeInitPos(thing.position);
      item.isAway = false;
      this.onOut?.(thing);
    });
    run(thing, this.wayOut(thing), rest);
  }

  private vanish() {
    for (const node of [this.node, this.maskNode]) run(node, to(0.5, { opacity: 0 }), hide);
  }
}
