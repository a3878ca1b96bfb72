// A player's hand for playthroughs: it finds things by name, touches and drags them, and lets time pass.
// Tests use it without a screen, picture tools in the browser; the game itself does not know it.

import { type Node, type Point, world } from '../engine';
import { Lite } from '../script/framework/Lite';

const FRAME = 1 / 30;
/** How far a quick finger goes in one frame. */
const STRIDE = 40;

export type Spot = string | Node | Point;

/** One way to play a level to its end. */
export type Play = (hand: Hand) => Promise<void> | void;

/** What a level offers to be tried: a win, and its typical loss where it has one. */
export interface Plays {
  win: Play;
  lose?: Play;
}

let fingers = 0;

export class Hand {
  /** `onMark` is told of moments that are worth a picture. */
  constructor(private readonly onMark: (name: string) => Promise<void> | void = () => {}) {}

  mark(name: string) {
    return this.onMark(name);
  }

  /** The topmost active node of that name, or at the end of a path. */
  find(name: string): Node {
    const found: Node[] = [];
    const [first, ...rest] = name.split('/');
    const search = (node: Node) => {
      if (!node.activeInHierarchy) return;
      const end = node.name === first ? (rest.length ? node.child(rest.join('/')) : node) : null;
      if (end) found.push(end);
      node.children.forEach(search);
    };
    search(world.scene);
    const node = found.at(-1);
    if (!node) throw new Error(`there is no "${name}" to be seen`);
    return node;
  }

  private point(spot: Spot): Point {
    if (typeof spot === 'string') return this.point(this.find(spot));
    if (!('toWorld' in spot)) return spot;
    const { left, right, bottom, top } = spot.box();
    return spot.toWorld({ x: (left + right) / 2, y: (bottom + top) / 2 });
  }

  /** A place of the shown level, from the middle of its view. */
  at(x: number, y: number): Point {
    const { view } = Lite.myGame.map as unknown as { view: Node };
    return view.toWorld({ x, y });
  }

  wait(seconds: number) {
    for (let left = seconds; left > 1e-9; left -= FRAME) world.step(Math.min(FRAME, left));
  }

  tap(spot: Spot) {
    const point = this.point(spot);
    const id = ++fingers;
    world.fingers.start(id, point);
    this.wait(FRAME * 2);
    world.fingers.end(id, point);
    this.wait(FRAME);
  }

  /** Picks something up and drags it along the given spots to the last one. */
  drag(from: Spot, ...way: Spot[]) {
    const id = ++fingers;
    let last = this.point(from);
    world.fingers.start(id, last);
    this.wait(FRAME);
    for (const spot of way) {
      const next = this.point(spot);
      const steps = Math.max(1, Math.ceil(Math.hypot(next.x - last.x, next.y - last.y) / STRIDE));
      for (let i = 1; i <= steps; i++) {
        const share = i / steps;
        world.fingers.move(id, { x: last.x + (next.x - last.x) * share, y: last.y + (next.y - last.y) * share });
        this.wait(FRAME);
      }
      last = next;
    }
    world.fingers.end(id, last);
    this.wait(0.3);
  }

  /** Drags a thing of the level onto a place, by default the first free one of its own name. */
  put(name: string, place = name) {
    const { showItemNode, hideItemNode, dropItemNode } = Lite.myGame.map as unknown as Record<string, Node>;
    const item = [showItemNode, dropItemNode].flatMap((layer) => layer!.children).find((node) => node.name === name);
    const target = hideItemNode!.children.find((node) => node.name === place && !node.state.lock);
    if (!item || !target) throw new Error(`"${name}" cannot go to "${place}"`);
    this.drag(item, target);
  }
}
