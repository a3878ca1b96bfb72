// A careless player, like a child: does things in any order, misses by a few millimetres, and sometimes tries something
// wrong. The player tries refused moves again later. If they are refused every time, the level has a fault.

import { distance, isMoving, Node, type Point, random, type Size, world } from '../engine';
import { levelDropItem } from '../gameform/script/item/levelDropItem';
import type { levelItem } from '../gameform/script/item/levelItem';
import type { levelPutItem } from '../gameform/script/item/levelPutItem';
import { OFFERS } from '../gameform/script/level/LevelClocks';
import { Lite } from '../script/framework/Lite';
import { Finger, inWindow } from './grip';
import { Hand, type Spot } from './hand';

/** Whether the player can do nothing more in the level: it is decided, or a window offers to continue. */
export const isDecided = () =>
  Lite.myGame.isGameOver || !Lite.myGame.map || OFFERS.some((name) => Lite.entity.getAllEntity(name).length > 0);

/**
 * How careless the player is. `loose` only drops items off-centre. `hasty` also ignores the order. `wild` also tries
 * wrong things.
 */
export type Temper = 'wild' | 'hasty' | 'loose';

/** Probability that a `wild` hand tries something wrong before a move. */
const STRAY_SHARE = 1 / 4;
/** The finger always misses the middle of a thing, in a random direction: by this share of its width and height ... */
const BESIDE_SHARE = 1 / 3;
/** ... or by this many units if the thing is small. On a phone, this is two millimetres. */
const BESIDE_UNITS = 22;
const LIFT_UNITS = 40;
/** The test fails if the level refuses all moves in this many rounds in a row. */
const MOST_TRIES = 4;

/** Every level must end within this time. */
const ENOUGH_SECONDS = 1200;
/** Makes the test fail sooner if a level never ends. After the level is decided, each second counts as this many. */
const LATE_SPEEDUP = 20;

interface Move {
  thing: string;
  says: string;
  /** Tries the move. Returns whether it is done. */
  try(): boolean;
}

const itemOf = (node: Node) => node.state.tss as (levelItem & Partial<levelPutItem>) | undefined;
/**
 * Whether the player has to put the item into a place or throw it away. A careless hand drops such items off-centre. It
 * drags other items, such as a cue or a bow, exactly.
 */
const isPutAway = (node: Node) => itemOf(node)?.hits !== undefined || node.getComponent(levelDropItem) !== null;
const nameOf = (spot: Spot) =>
  typeof spot === 'string' ? spot : 'name' in spot ? spot.name : [spot.x, spot.y].map(Math.round).join();
const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)]!;

/** Returns the nodes of the level that are moving now. */
function moving(node: Node = Lite.myGame.map!.view, found = new Set<Node>()) {
  if (!node.active) return found;
  if (isMoving(node)) found.add(node);
  for (const child of node.children) moving(child, found);
  return found;
}

export class CarelessHand extends Hand {
  /** What the player did. Printed when a test fails. */
  readonly story: string[] = [];
  /** Moves that were refused without a visible reason, although the item was dropped in its own place. */
  readonly silent: string[] = [];
  /** Right moves that were refused, although the item was dropped close to its own place and nothing had to come first. */
  readonly refused: string[] = [];
  /** Nodes that were already moving before the first move. They do not count as a reaction of the game. */
  private restless?: Set<Node>;
  private waiting: Move[] = [];
  private isBusy = false;
  private waited = 0;
  private isOrdered: boolean;

  constructor(private readonly temper: Temper) {
    super();
    this.isOrdered = temper === 'loose';
  }

  get isOver() {
    return isDecided();
  }

  override inOrder() {
    this.finish();
    this.isOrdered = true;
  }

  override strays(how: string) {
    const isStraying = this.temper === 'wild' && random() < STRAY_SHARE;
    if (isStraying) this.story.push(how);
    return isStraying;
  }

  override aim({ x, y }: Point, size: Size | Node): Point {
    // Shift the point along the node's own sides, since the node may be rotated or distorted.
    const { a, b, c, d } = (size instanceof Node ? size : this.map.view).worldMatrix();
    const far = (side: number, scale: number) => Math.max(side * BESIDE_SHARE, BESIDE_UNITS / scale);
    const way = random() * 2 * Math.PI;
    const across = Math.cos(way) * far(size.width, Math.hypot(a, b));
    const up = Math.sin(way) * far(size.height, Math.hypot(c, d));
    return { x: x + a * across + c * up, y: y + b * across + d * up };
  }

  // ---- actions that first finish all moves in `waiting`

  override findAll(name: string) {
    this.finish();
    return super.findAll(name);
  }

  override wait(seconds: number) {
    this.finish();
    this.waited += this.isOver ? seconds * LATE_SPEEDUP : seconds;
    if (this.waited > ENOUGH_SECONDS) throw new Error(`the level does not end after ${ENOUGH_SECONDS} seconds`);
    super.wait(seconds);
  }

  override tap(spot: Spot) {
    this.finish();
    this.story.push(`tap ${nameOf(spot)}`);
    const goal: Node | Point = typeof spot === 'string' ? this.find(spot) : spot;
    super.tap(goal instanceof Node ? inWindow(this.aim(this.point(goal), goal)) : goal);
  }

  // ---- moves in any order

  override put(name: string, place = name) {
    this.later({ thing: name, says: `${name} to ${place}`, try: () => this.tryPut(name, place) });
  }

  override drag(from: Spot, ...way: Spot[]) {
    if (typeof from === 'string')
      return this.later({ thing: from, says: `drag ${from}`, try: () => this.tryDrag(from, way) });
    this.finish();
    this.story.push(`drag ${nameOf(from)}`);
    super.drag(from, ...way);
  }

  private later(move: Move) {
    this.restless ??= moving();
    this.waiting.push(move);
    if (this.isOrdered) this.finish();
  }

  private finish() {
    if (this.isBusy) return;
    this.isBusy = true;
    try {
      for (let tries = 0; this.waiting.length && !this.isOver; ) {
        const before = this.waiting.length;
        for (const move of this.shuffled()) if (!this.isOver && this.does(move)) this.drop(move);
        tries = this.waiting.length < before ? 0 : tries + 1;
        // The moves may have been refused because something is still moving.
        if (tries) super.wait(0.5);
        if (tries >= MOST_TRIES)
          throw new Error(`refused every time: ${this.waiting.map(({ says }) => says).join(', ')}`);
      }
    } finally {
      this.waiting = [];
      this.isBusy = false;
    }
  }

  private does(move: Move) {
    let end = ': error';
    try {
      const isDone = move.try();
      end = isDone ? '' : ': refused';
      return isDone;
    } finally {
      this.story.push(move.says + end);
    }
  }

  private drop(move: Move) {
    this.waiting.splice(this.waiting.indexOf(move), 1);
  }

  /** Returns the moves that can come next, in random order. Moves of the same item keep their order. */
  private shuffled(): Move[] {
    const first = this.waiting.filter(({ thing }, at, all) => all.findIndex((move) => move.thing === thing) === at);
    return first
      .map((move) => ({ move, at: random() }))
      .sort((a, b) => a.at - b.at)
      .map(({ move }) => move);
  }

  // ---- a single move

  private tryPut(name: string, place: string): boolean {
    const item = this.thing(name);
    if (!item) throw new Error(`the level has no item "${name}"`);
    if (this.strays(`${name}: a wrong place first`)) this.goAstray(item);
    if (this.isOver || itemOf(item)?.isAdd) return true;
    const target = this.place(place) ?? this.another(item) ?? this.freed(place);
    if (!target) return false;
    // If the finger cannot reach the item, drag away what lies on it.
    const grab = this.grabbed(item);
    if (!grab) return this.uncover(item);
    // If the reaction to the previous try is still visible, this try needs no reaction of its own.
    const isTold = this.isAnswered();
    const isRight = !itemOf(item)?.firstMissing();
    if (this.carry(item, [target], true, grab)) return true;
    if (this.isOver) return false;
    if (!isTold && !this.isAnswered()) this.silent.push(`${name} to ${place}`);
    if (isRight) this.refused.push(`${name} to ${place}`);
    return false;
  }

  /** Whether the game has reacted to the last move: something hops or falls, the cat pops up, or a message says why. */
  private isAnswered() {
    return (
      [...moving()].some((node) => !this.restless?.has(node)) || this.isShown('emoNode') || this.isShown('toastForm')
    );
  }

  private isShown(name: string) {
    return super.findAll(name).length > 0;
  }

  private tryDrag(from: string, way: Spot[]): boolean {
    // The item may have gone to its place by itself after an earlier try.
    if (!this.findAll(from).length && this.map.thing(from)?.state.tss?.isRight) return true;
    const item = this.find(from);
    if (isPutAway(item) && this.strays(`${from}: a wrong place first`)) {
      this.goAstray(item);
      // The wrong try has put the item where it belongs, so the move is done.
      if (item.state.tss?.isRight) return true;
    }
    return this.isOver || !item.activeInHierarchy || this.carry(item, way);
  }

  /** Drags the item to the place of another one, or anywhere. */
  private goAstray(item: Node) {
    const { hideItemNode } = this.map;
    const others = hideItemNode.children.filter(({ name, state }) => name !== item.name && !state.lock);
    const { width, height } = world.view;
    const anywhere = { x: width * (0.1 + random() * 0.8), y: height * (0.15 + random() * 0.6) };
    const goal = others.length && random() < 0.7 ? pick(others) : anywhere;
    this.story.push(`to ${nameOf(goal)}`);
    this.carry(item, [goal]);
  }

  /** Returns any free place of the item. Undefined if none is free, or if `counts` could reject the place. */
  private another(node: Node): Node | undefined {
    const item = itemOf(node);
    return item?.counts ? undefined : item?.data.targetNodeArr?.find(({ state }) => !state.lock);
  }

  /** Drags away the loose item that lies on this one. Returns false, because this item still has to be put away. */
  private uncover(node: Node): false {
    const above = world.fingers.reach(this.point(node));
    const isLoose = above && isPutAway(above) && !itemOf(above)?.isPutOver;
    if (isLoose) this.carry(above, [{ x: world.view.width * random(), y: world.view.height * 0.2 }]);
    return false;
  }

  /** Returns a free place with this name. If an item lies there that belongs elsewhere, moves it away first. */
  private freed(place: string): Node | undefined {
    const { showItemNode, hideItemNode } = this.map;
    const taken = hideItemNode.children.filter(({ name }) => name === place);
    const other = showItemNode.children.find((node) => {
      const item = itemOf(node);
      return item?.isPutOver && !item.isAdd && taken.includes(item.mUnlockNode as Node);
    });
    if (other) this.carry(other, [{ x: world.view.width / 2, y: world.view.height * 0.2 }]);
    return this.place(place);
  }

  /**
   * Drags and drops an item. Returns whether the drag has succeeded. With `isPut`, it succeeds only if the item is now
   * in its place.
   */
  private carry(node: Node, way: Spot[], isPut = false, grab = this.grabbed(node)): boolean {
    const item = itemOf(node);
    const { map } = this;
    const count = map.itemNumCur;
    if (!grab) return false;
    const finger = new Finger(grab);
    // Lift the item first, so that a short drag is not taken for a tap.
    finger.glide({ x: grab.x, y: grab.y + LIFT_UNITS });
    for (const [at, spot] of way.entries()) {
      const point = this.point(spot);
      finger.glide(point);
      // The item may have turned during the drag, so aim again with its current angle.
      if (isPutAway(node) && at === way.length - 1) finger.glide(this.aim(point, node));
    }
    finger.lift();
    if (!item || this.isOver || !node.activeInHierarchy || item.isPutOver) return true;
    if (item.firstMissing()) return item.waits === true;
    if (map.itemNumCur > count) return true;
    const isHome = node.parent === item.parentNode && distance(item.initPos, node) < 1;
    return !isHome && !isPut;
  }

  /** Returns a point near the item's middle at which a finger gets hold of it. Null if other nodes cover the item. */
  private grabbed(node: Node): Point | null {
    const middle = this.point(node);
    const { width, height } = world.view;
    const isIt = (point: Point) => {
      if (point.x < 0 || point.y < 0 || point.x > width || point.y > height) return false;
      for (let hit = world.fingers.reach(point); hit; hit = hit.parent) if (hit === node) return true;
      return false;
    };
    if (!isPutAway(node)) return middle;
    for (let tries = 0; tries < 12; tries++) {
      const point = this.aim(middle, node);
      if (isIt(point)) return point;
    }
    return isIt(middle) ? middle : null;
  }
}
