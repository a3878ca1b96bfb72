// A player's hand for playthroughs: it finds things by name, touches and drags them, and lets time pass.
// Tests use it without a screen, picture tools in the browser; the game itself does not know it.

import { type Node, type Point, world } from '../engine';
import { Scratch_ticket } from '../gameform/script/scratch/Scratch_ticket';
import { Lite } from '../script/framework/Lite';

const FRAME = 1 / 30;
/** How far a quick finger goes in one frame. */
const STRIDE = 40;

export type Spot = string | Node | Point;

export interface Rubbing {
  /** Between two lines; by default as the brush needs it. */
  gap?: number;
  /** The picture that is taken half way, while the tool is held; by default it is named like the tool. "" takes none. */
  mark?: string;
}

/** One way to play a level to its end. */
export type Play = (hand: Hand) => Promise<void> | void;

/** What a level offers to be tried: a win, and its typical loss where it has one. */
export interface Plays {
  win: Play;
  lose?: Play;
}

/** The ends of lines that cover an area, to and fro from its top, as a brush of its own width needs them. */
function linesOver(area: Node, gap = gapFor(area)): Point[] {
  const { left, right, top, bottom } = area.box();
  const count = Math.max(1, Math.ceil((top - bottom) / gap));
  return Array.from({ length: count }, (_, line) => {
    const y = top - ((line + 0.5) * (top - bottom)) / count;
    const ends = [area.toWorld({ x: left, y }), area.toWorld({ x: right, y })];
    return line % 2 ? ends.reverse() : ends;
  }).flat();
}

function gapFor(area: Node) {
  const ticket = area.getComponent(Scratch_ticket);
  const { width, height } = ticket?._rect ?? { width: ticket?._CLEAR_LINE_WIDTH, height: ticket?._CLEAR_LINE_WIDTH };
  return ticket ? Math.min(width!, height!) * 0.7 : 30;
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
    const node = this.findAll(name).at(-1);
    if (!node) throw new Error(`there is no "${name}" to be seen`);
    return node;
  }

  /** All active ones, the lowest first. */
  findAll(name: string): Node[] {
    const found: Node[] = [];
    const [first, ...rest] = name.split('/');
    const search = (node: Node) => {
      if (!node.activeInHierarchy) return;
      const end = node.name === first ? (rest.length ? node.child(rest.join('/')) : node) : null;
      if (end) found.push(end);
      node.children.forEach(search);
    };
    search(world.scene);
    return found;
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

  /**
   * Draws a tool's tip, its child "trigger", over an area line by line, and lets go. The area is a node, or all scratch
   * layers of that name.
   */
  async rub(tool: string, where: string | Node, { gap, mark = tool }: Rubbing = {}) {
    const held = this.find(tool);
    const lines = this.areas(where).flatMap((area) => linesOver(area, gap));
    const tip = held.child('trigger') ?? held;
    const id = ++fingers;
    let finger = this.point(held);
    world.fingers.start(id, finger);
    world.fingers.move(id, finger);
    this.wait(FRAME);
    for (const [at, spot] of lines.entries()) {
      // Tools turn in the hand, so the tip's way is known only now.
      const from = tip.toWorld();
      const start = finger;
      const [dx, dy] = [spot.x - from.x, spot.y - from.y];
      const steps = Math.max(1, Math.ceil(Math.hypot(dx, dy) / STRIDE));
      for (let i = 1; i <= steps; i++) {
        finger = { x: start.x + (dx * i) / steps, y: start.y + (dy * i) / steps };
        world.fingers.move(id, finger);
        this.wait(FRAME);
      }
      if (mark && at === lines.length >> 1) await this.mark(mark);
    }
    world.fingers.end(id, finger);
    this.wait(0.3);
  }

  private areas(where: string | Node): Node[] {
    if (typeof where !== 'string') return [where];
    const layers = this.findAll(where).filter((node) => node.getComponent(Scratch_ticket));
    return layers.length ? layers : [this.find(where)];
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
