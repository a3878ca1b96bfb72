// The hand that plays levels: it finds nodes by name, touches and drags them, and lets time pass.
// Tests use it without a screen, and picture tools use it in the browser. The game itself does not use it.

import { type Node, type Point, type Size, typing, world } from '../engine';
import { brushSize } from '../engine/ink';
import type { levelScratchToolItem } from '../gameform/script/bench/levelScratchToolItem';
import { WINDOWS } from '../gameform/script/level/LevelClocks';
import type { levelMap } from '../gameform/script/level/levelMap';
import { Scratch_ticket } from '../gameform/script/scratch/Scratch_ticket';
import { Lite } from '../script/framework/Lite';
import { Finger, FRAME, Grip, linesLeft, linesOver, pass } from './grip';

export type Spot = string | Node | Point;

export interface Rubbing {
  /** Distance between the strokes, if the tool rubs over an area that is not a scratch layer. */
  gap?: number;
  /** Name of the screenshot taken halfway through the strokes. By default, the name of the tool. "" takes none. */
  mark?: string;
}

/** Something to try: the name of an item to put in its place, or a function with any touches. */
export type Attempt<Level extends levelMap = levelMap> = string | ((hand: Hand<Level>) => unknown);

/** A way to play a level to its end. */
export type Play<Level extends levelMap = levelMap> = (hand: Hand<Level>) => Promise<void> | void;

/**
 * The playthroughs of a level, and what its tests have to know. With `satisfies Plays<levelMap9>`, `hand.map` has the
 * type of that level.
 */
export interface Plays<Level extends levelMap = levelMap> {
  win: Play<Level>;
  /** Things that must be invisible after `win`. */
  gone?: string[];
  /** Things that must be visible after `win`. */
  seen?: string[];
  /** Loses the level in its typical way. By default, the time runs out. Null: the level cannot be lost. */
  lose?: Play<Level> | null;
  /** For games of skill: plays like a newcomer. Most newcomers win within three tries. */
  newcomer?: Play<Level>;
  /** For games of skill: taps at random, and hardly ever wins. */
  thoughtless?: Play<Level>;
  /** Wins the level in its hard mode. */
  hard?: Play<Level>;
  /**
   * Set for quizzes, shops and games of skill. In these levels, finding out what to do is the game. So the tests do not
   * expect the guiding hand to show the solution.
   */
  isGame?: true;
  /** Set if random taps can lose the level. A tap can be an answer or a move, or open what should stay shut. */
  tapsCount?: true;
  /** Set if an additional move can make `win` fail, as in a puzzle. `curious.test.ts` then only adds taps. */
  isPuzzle?: true;
  /** Items that `curious.test.ts` must not touch: a touch changes them, and `win` does not change them back. */
  leaveAlone?: string[];
}

export class Hand<Level extends levelMap = levelMap> {
  /** Whether `work` ignores a number in its parameter `pictures`, and calls `mark` in every step. */
  marksAll = false;

  /** Calls `onMark` at moments that are worth a picture. */
  constructor(private readonly onMark: (name: string) => Promise<void> | void = () => {}) {}

  mark(name: string) {
    return this.onMark(name);
  }

  /** The current level. `Plays` defines its type. */
  get map(): Level {
    return Lite.myGame.map as Level;
  }

  /** Whether the level is still undecided. False as well if the player has left it. */
  get isPlaying() {
    return Lite.myGame.map?.isPlaying === true;
  }

  // ---- overridden by careless hands

  /** Makes a careless hand finish its earlier moves, and make all later moves in the order of the calls. */
  inOrder() {}

  /** Returns where the finger comes down when it aims at this point, on something of this size. */
  aim(point: Point, _size: Size): Point {
    return point;
  }

  /** Whether a careless hand tries something wrong now. `what` describes the attempt in messages of failed tests. */
  strays(_what: string) {
    return false;
  }

  // ---- checks, overridden by `EarlyHand`

  /** Tries moves that must not change anything yet, because they come too early or are not enough. */
  inVain(..._attempts: Attempt<Level>[]): Promise<void> | void {}

  /** Checks that none of these things is visible any more. */
  gone(..._names: string[]) {}

  // ---- finding nodes

  /**
   * Returns the topmost visible node with this name. Items take precedence over other nodes. `name` can be a path like
   * "window/view/button".
   */
  find(name: string): Node {
    const found = this.findAll(name);
    const things = Lite?.myGame?.map?.things ?? [];
    const node = found.findLast((one) => things.includes(one)) ?? found.at(-1);
    if (node) return node;
    const offer = WINDOWS.find((one) => name.startsWith(`${one}/`));
    if (offer && this.map)
      throw new Error(
        `the window "${offer}" is not open: the level is not lost yet. Mistakes so far: ${this.map.errorStep}`,
      );
    throw new Error(`there is no visible node "${name}"`);
  }

  /** Returns all active nodes with this name, from back to front. */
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

  protected point(spot: Spot): Point {
    if (typeof spot === 'string') return this.point(this.find(spot));
    if (!('toWorld' in spot)) return spot;
    const { left, right, bottom, top } = spot.box();
    return spot.toWorld({ x: (left + right) / 2, y: (bottom + top) / 2 });
  }

  /** Converts a position relative to the middle of the level to world space. Without a level, uses the screen. */
  at(x: number, y: number): Point {
    const { width, height } = world.view;
    return Lite?.myGame?.map?.view.toWorld({ x, y }) ?? { x: width / 2 + x, y: height / 2 + y };
  }

  /** Returns a point at the window's edge, where rubbish is thrown away. `y` is relative to the middle, as in `at`. */
  edge(side: 'left' | 'right', y: number): Point {
    return { x: side === 'left' ? 0 : world.view.width, y: this.at(0, y).y };
  }

  // ---- actions

  wait(seconds: number) {
    pass(seconds);
  }

  /** Waits until the condition is true, but not longer than `most` seconds. */
  until(isSo: () => boolean, most = 5) {
    for (let seconds = 0; seconds < most && !isSo(); seconds += 0.1) this.wait(0.1);
  }

  /** Called before every touch. `CarefulHand` overrides this to take time to think. */
  ready() {}

  /** Puts a finger down and keeps it there. */
  press(spot: Spot): Finger {
    this.ready();
    return new Finger(this.point(spot));
  }

  /** Picks up a tool. The grip then moves the tool's tip. */
  hold(tool: Node): Grip {
    this.ready();
    return new Grip(tool, tool.toWorld());
  }

  tap(spot: Spot) {
    const finger = this.press(spot);
    pass(FRAME);
    finger.lift(FRAME);
  }

  /** Picks something up, drags it along the given spots, and drops it at the last one. */
  drag(from: Spot, ...way: Spot[]) {
    const finger = this.press(from);
    try {
      for (const spot of way) finger.glide(this.point(spot));
    } finally {
      finger.lift();
    }
  }

  /**
   * Moves a tool's tip from spot to spot. If the tool has picked something up, carries that to its dish. Then lets go.
   */
  use(tool: string, ...way: Spot[]) {
    const held = this.find(tool);
    const grip = this.hold(held);
    for (const spot of way) grip.go(this.point(spot));
    const dish = (held.state.tss as levelScratchToolItem | undefined)?.dish;
    if (dish) grip.go(this.point(dish));
    grip.release();
  }

  /** Types on the open keyboard. */
  type(text: string) {
    if (!typing.field) throw new Error(`no keyboard is open to type "${text}"`);
    typing.field.write(text);
    pass(0.3);
  }

  /**
   * Rubs one or more areas, line by line, with a tool's tip (the child "trigger"). Skips the finished parts of scratch
   * layers. Then lets go of the tool.
   */
  async rub(tool: string, where: string | Node | string[], { gap = 30, mark = tool }: Rubbing = {}) {
    this.ready();
    const held = this.find(tool);
    const areas = [where].flat().flatMap((area) => this.areas(area));
    const lines = areas.flatMap((area) => {
      const ticket = area.getComponent(Scratch_ticket);
      if (!ticket) return linesOver(area, gap);
      const { height } = brushSize(ticket._rect ?? ticket._CLEAR_LINE_WIDTH);
      return linesLeft(area, height);
    });
    const grip = new Grip(held, this.point(held));
    for (const [at, point] of lines.entries()) {
      // Stop if the tool has already left the hand, because its work is done.
      if (held.state.tss?.isHeld === false) break;
      grip.go(this.aim(point, { width: gap, height: gap }));
      if (mark && at === lines.length >> 1) await this.mark(mark);
    }
    grip.release();
  }

  private areas(where: string | Node): Node[] {
    if (typeof where !== 'string') return [where];
    const layers = this.findAll(where).filter((node) => node.getComponent(Scratch_ticket));
    return layers.length ? layers : [this.find(where)];
  }

  /** Drags an item of the level to a place: by default, to the first free one with its own name. */
  put(name: string, place = name) {
    const [item, target] = [this.thing(name), this.place(place)];
    if (!item) throw new Error(`the level has no item "${name}"`);
    if (!target) throw new Error(`there is no free place "${place}" for "${name}"`);
    this.drag(item, target);
  }

  /** Returns the first item with this name that is not in its place yet. If there is none, any item with this name. */
  protected thing(name: string): Node | undefined {
    const { showItemNode, dropItemNode } = this.map;
    const all = [showItemNode, dropItemNode].flatMap(({ children }) => children.filter((node) => node.name === name));
    return all.find(({ state }) => !state.tss?.isPutOver) ?? all[0];
  }

  protected place(name: string): Node | undefined {
    return this.map.hideItemNode.children.find((node) => node.name === name && !node.state.lock);
  }
}
