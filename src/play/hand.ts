// A player's hand for playthroughs: it finds things by name, touches and drags them, and lets time pass.
// Tests use it without a screen, picture tools in the browser; the game itself does not know it.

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
  /** Between two lines, where the area is no scratch layer. */
  gap?: number;
  /** The picture that is taken half way, while the tool is held; by default it is named like the tool. "" takes none. */
  mark?: string;
}

/** Something that a player tries: a thing's name to put it to its place, or any touches. */
export type Attempt<Level extends levelMap = levelMap> = string | ((hand: Hand<Level>) => unknown);

/** One way to play a level to its end. */
export type Play<Level extends levelMap = levelMap> = (hand: Hand<Level>) => Promise<void> | void;

/**
 * What a level offers to be tried: a win, and its typical loss where it has one. With `satisfies Plays<levelMap9>` the
 * hand knows the rules of that level, as `hand.map`.
 */
export interface Plays<Level extends levelMap = levelMap> {
  win: Play<Level>;
  /** Parts of the scene that are gone when `win` has been played, and others that one sees then, but not at the start. */
  gone?: string[];
  seen?: string[];
  /** Null: it cannot be lost. */
  lose?: Play<Level> | null;
  /** A game of skill: somebody plays it for the first time. Most win one of three tries. */
  newcomer?: Play<Level>;
  /** Taps about in it without a thought, and hardly ever wins. */
  thoughtless?: Play<Level>;
  /** A win in its hard mode. */
  hard?: Play<Level>;
  /** A quiz, a shop, a game of skill: what to do there is the game, and no sign tells it. */
  isGame?: true;
  /** A tap is an answer or a move, or opens what had better stay shut: whoever taps about may lose. */
  tapsCount?: true;
  /** A puzzle: after a change `win` no longer fits. */
  isPuzzle?: true;
  /** Things that a tap changes, and `win` does not put right: curious fingers leave them alone. */
  leaveAlone?: string[];
}

export class Hand<Level extends levelMap = levelMap> {
  /** Every step of a long work is worth a picture. */
  marksAll = false;

  /** `onMark` is told of moments that are worth a picture. */
  constructor(private readonly onMark: (name: string) => Promise<void> | void = () => {}) {}

  mark(name: string) {
    return this.onMark(name);
  }

  /** The level that is played, with its own rules where `Plays` names them. */
  get map(): Level {
    return Lite.myGame.map as Level;
  }

  /** False as soon as the level is decided, or left. */
  get isPlaying() {
    return Lite.myGame.map?.isPlaying === true;
  }

  // ---- what a careless hand does otherwise

  /**
   * From here on actions keep their order, and come after all those before. (A careless hand mixes up puts and drags.)
   */
  inOrder() {}

  /** Where the finger comes down when it aims there, at something of that size. */
  aim(point: Point, _size: Size): Point {
    return point;
  }

  /** Whether a careless hand tries something wrong now. `what` describes it, in case that it leads to a fault. */
  strays(_what: string) {
    return false;
  }

  // ---- what a test looks into

  /** Whoever tries one of these now gets no further: it comes too early, or is not enough. Only the level's test tries it. */
  inVain(..._attempts: Attempt<Level>[]): Promise<void> | void {}

  /** By now nothing of these is to be seen. */
  gone(..._names: string[]) {}

  // ---- looking

  /** The topmost active thing of that name, any node if there is none, or what is at the end of a path. */
  find(name: string): Node {
    const found = this.findAll(name);
    const things = Lite?.myGame?.map?.things ?? [];
    const node = found.findLast((one) => things.includes(one)) ?? found.at(-1);
    if (node) return node;
    const offer = WINDOWS.find((one) => name.startsWith(`${one}/`));
    if (offer && this.map)
      throw new Error(`no "${offer}" comes up, so the level is not lost; mistakes so far: ${this.map.errorStep}`);
    throw new Error(`there is no "${name}" to be seen`);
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

  protected point(spot: Spot): Point {
    if (typeof spot === 'string') return this.point(this.find(spot));
    if (!('toWorld' in spot)) return spot;
    const { left, right, bottom, top } = spot.box();
    return spot.toWorld({ x: (left + right) / 2, y: (bottom + top) / 2 });
  }

  /** A place of the shown level or screen, from its middle. */
  at(x: number, y: number): Point {
    const { width, height } = world.view;
    return Lite?.myGame?.map?.view.toWorld({ x, y }) ?? { x: width / 2 + x, y: height / 2 + y };
  }

  /** A point on the window's edge, at a height of the level: there things are thrown away. */
  edge(side: 'left' | 'right', y: number): Point {
    return { x: side === 'left' ? 0 : world.view.width, y: this.at(0, y).y };
  }

  // ---- doing

  wait(seconds: number) {
    pass(seconds);
  }

  /** Waits for what comes by itself, but not forever. */
  until(isSo: () => boolean, most = 5) {
    for (let seconds = 0; seconds < most && !isSo(); seconds += 0.1) this.wait(0.1);
  }

  /** Comes before every touch: a careful hand looks and thinks. */
  ready() {}

  /** A finger that comes down there and stays. */
  press(spot: Spot): Finger {
    this.ready();
    return new Finger(this.point(spot));
  }

  /** Takes something that is led by its tip. */
  hold(tool: Node): Grip {
    this.ready();
    return new Grip(tool, tool.toWorld());
  }

  tap(spot: Spot) {
    const finger = this.press(spot);
    pass(FRAME);
    finger.lift(FRAME);
  }

  /** Picks something up and drags it along the given spots to the last one. */
  drag(from: Spot, ...way: Spot[]) {
    const finger = this.press(from);
    try {
      for (const spot of way) finger.glide(this.point(spot));
    } finally {
      finger.lift();
    }
  }

  /** Leads a tool's tip from one spot to the next, and on to its dish if it has got hold of something; there it lets go. */
  use(tool: string, ...way: Spot[]) {
    const held = this.find(tool);
    const grip = this.hold(held);
    for (const spot of way) grip.go(this.point(spot));
    const dish = (held.state.tss as levelScratchToolItem | undefined)?.dish;
    if (dish) grip.go(this.point(dish));
    grip.release();
  }

  /** Types on the keyboard that is open. */
  type(text: string) {
    if (!typing.field) throw new Error(`there is no keyboard to type "${text}"`);
    typing.field.write(text);
    pass(0.3);
  }

  /**
   * Draws a tool's tip, its child "trigger", over an area line by line, and lets go. The area is a node, or all scratch
   * layers of that name; of these it does what is left. Of several areas it does one after the other in one go.
   */
  async rub(tool: string, where: string | Node | string[], { gap = 30, mark = tool }: Rubbing = {}) {
    this.ready();
    const held = this.find(tool);
    const areas = [where].flat().flatMap((area) => this.areas(area));
    const lines = areas.flatMap((area) => {
      const ticket = area.getComponent(Scratch_ticket);
      if (!ticket) return linesOver(area, gap);
      const { width, height } = brushSize(ticket._rect ?? ticket._CLEAR_LINE_WIDTH);
      return linesLeft(area, Math.min(width, height));
    });
    const grip = new Grip(held, this.point(held));
    for (const [at, point] of lines.entries()) {
      // It may have gone home when all was done.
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

  /** Drags a thing of the level onto a place, by default the first free one of its own name. */
  put(name: string, place = name) {
    const [item, target] = [this.thing(name), this.place(place)];
    if (!item) throw new Error(`there is no thing "${name}"`);
    if (!target) throw new Error(`there is no place "${place}" for "${name}"`);
    this.drag(item, target);
  }

  /** The thing of that name that is still to be put, or any. */
  protected thing(name: string): Node | undefined {
    const { showItemNode, dropItemNode } = this.map;
    const all = [showItemNode, dropItemNode].flatMap(({ children }) => children.filter((node) => node.name === name));
    return all.find(({ state }) => !state.tss?.isPutOver) ?? all[0];
  }

  protected place(name: string): Node | undefined {
    return this.map.hideItemNode.children.find((node) => node.name === name && !node.state.lock);
  }
}
