// A curious player for tests. This player follows a playthrough, but also tries anything else that reacts to touches.
// These curious touches come between the touches of the playthrough, and during its drags. Afterwards, the player
// undoes the visible effects and goes on.
//
// The player has two fingers, and carries items to every edge. The player also lays small items where a large one is
// about to return, and keeps rubbing when the work is done.

import { dice, inDrawOrder, Node, type Point, TOUCH_END, TOUCH_MOVE, TOUCH_START, world } from '../engine';
import { LevelDoor } from '../gameform/script/item/LevelDoor';
import { levelDropItem } from '../gameform/script/item/levelDropItem';
import type { levelPutItem } from '../gameform/script/item/levelPutItem';
import { Lite } from '../script/framework/Lite';
import { isDecided } from './careless';
import { Finger, FRAME, pass } from './grip';
import { Hand, type Play, type Rubbing, type Spot } from './hand';

/**
 * Probabilities of a curious touch: before an action, during a drag, and at the end of a drag. Curious touches are
 * those that the playthrough does not need.
 */
const [BEFORE, DURING, AFTER] = [0.35, 0.08, 0.1];
/** Number of movements that a drag makes before a curious touch can come. */
const MOVES = 4;
/** Largest distance, in each direction, by which an item is nudged. */
const NUDGE = 60;
/** Share of the games that begin with a tour, which carries every movable item to every edge. */
const TOURS = 1 / 3;
/** A curious touch adds this number to `busy`. An action of the playthrough adds 1. */
const CURIOUS = 2;
/** Number of frames for which the player keeps rubbing in `goOn`. */
const ON = 90;
/** Every level must end within this many actions and seconds. */
const [ACTIONS, ENOUGH] = [3000, 1500];

export interface Poke {
  /**
   * When the touch comes:
   * - n: before action n
   * - n.5: during the drag of action n
   * - n.75: before action n lifts its finger
   * - negative: on the tour (see `TOURS`)
   */
  at: number;
  kind: 'tap' | 'nudge' | 'fling' | 'edge' | 'hold' | 'lay' | 'goes on';
  name: string;
  from: Point;
  to: Point;
  /**
   * For `lay`: a smaller item and its position. The first finger holds its own item at `to`. Meanwhile, a second finger
   * drags the smaller item to `from`.
   */
  other?: { name: string; from: Point };
}

export const kindOf = ({ kind, name }: Poke) => `${kind} ${name}`;

const mapNow = () => Lite.myGame.map!;
const itemOf = (node: Node) => node.state.tss as levelPutItem | undefined;
const isEnded = () => isDecided() || mapNow().isWon;

/** Returns all visible nodes that react to touches, except the buttons that every level has. */
function touchable(node: Node = world.scene, found: Node[] = []) {
  if (Lite.ui.getUIForm('gameForm')!.buttons.includes(node)) return found;
  if ([TOUCH_START, TOUCH_MOVE, TOUCH_END].some((type) => node.hears(type))) found.push(node);
  for (const child of inDrawOrder(node.children)) if (child.active) touchable(child, found);
  return found;
}

/** Returns which doors are open, and where the items lie that have been put away. */
function look(node: Node = mapNow().view, open = new Map<Node, boolean>(), put = new Map<Node, Node | Point>()) {
  const door = node.getComponent(LevelDoor);
  if (door) open.set(node, door.isOpen);
  const item = itemOf(node);
  if (item?.isPutOver) put.set(node, item.mUnlockNode ?? node.toWorld());
  for (const child of node.children) look(child, open, put);
  return { open, put };
}

const loose = () => touchable().filter((node) => itemOf(node)?.isPutOver === false);
const areaOf = ({ width, height }: Node) => width * height;

export class CuriousHand extends Hand {
  readonly pokes: Poke[] = [];
  /** The curious touch that was counted as a mistake, or lost the level. */
  blamed?: Poke;
  /** Why the playthrough could not finish. */
  fault = '';
  private isCalm = false;
  private readonly chance: () => number;
  /** 0 between actions, 1 during an action of the playthrough, more during a curious touch. */
  private busy = 0;
  private actions = 0;
  private moves = 0;
  private waited = 0;
  /** The second finger. It is lifted when the action of the first finger is over. */
  private held?: { finger: Finger; before: ReturnType<typeof look> };
  /** Items that curious touches have put away. The playthrough skips them. */
  private readonly done = new Set<Node>();

  /**
   * - `shunned`: touches to avoid. Each is the name of an item, or a result of `kindOf`.
   * - `again`: touches to repeat. Without `again`, the touches are random.
   */
  constructor(
    seed: number,
    private readonly kinds: Poke['kind'][],
    private readonly shunned: Set<string>,
    private readonly again?: Poke[],
  ) {
    super();
    this.chance = dice(seed);
  }

  async play(win: Play) {
    const { fingers } = world;
    const { move, end } = fingers;
    fingers.move = (id, point) => {
      move.call(fingers, id, point);
      if (this.busy === 1 && ++this.moves === MOVES) this.poke(this.actions + 0.5, DURING);
    };
    fingers.end = (id, point) => {
      if (this.busy === 1 && this.moves >= MOVES && point) this.goOn(this.actions + 0.75, id, point);
      end.call(fingers, id, point);
    };
    this.tour();
    // A curious touch may have done some of the work already, so that the playthrough stops too early. Then play it
    // again, and do whatever the level shows as due.
    for (let tries = 0; tries < 3 && !isEnded(); tries++) {
      try {
        await win(this);
        pass(1);
      } catch (error) {
        this.fault = (error as Error).message;
      }
      this.isCalm = true;
      if (!this.pokes.length) break;
      if (tries) this.followSigns();
    }
    Object.assign(fingers, { move, end });
  }

  // ---- the playthrough, with curious touches around its actions

  private act<T>(action: () => T): T {
    if (this.busy) return action();
    if (++this.actions > ACTIONS) throw new Error(`the level does not end after ${ACTIONS} actions`);
    this.poke(this.actions, BEFORE);
    // Stop if a window is open: the action would touch its buttons by accident.
    if (this.pokes.length && isDecided()) throw new Error('the level is decided, or offers to continue');
    this.moves = 0;
    let answer: T | undefined;
    try {
      answer = this.alone(action);
    } finally {
      if (!(answer instanceof Promise)) this.liftSecond();
    }
    return answer instanceof Promise ? (answer.finally(() => this.liftSecond()) as T) : answer;
  }

  private alone<T>(action: () => T, depth = 1): T {
    this.busy += depth;
    const end = () => {
      this.busy -= depth;
    };
    let answer: T | undefined;
    try {
      answer = action();
    } finally {
      if (!(answer instanceof Promise)) end();
    }
    return answer instanceof Promise ? (answer.finally(end) as T) : answer;
  }

  override tap(spot: Spot) {
    this.act(() => this.isDone(spot) || super.tap(spot));
  }

  override drag(from: Spot, ...way: Spot[]) {
    this.act(() => this.isDone(from) || super.drag(this.uncovered(from), ...way));
  }

  override put(name: string, place = name) {
    this.act(() => {
      const done = [...this.done].find((node) => node.name === name);
      if (done) this.done.delete(done);
      else if (!this.pokes.length || (this.thing(name) && this.place(place))) super.put(name, place);
    });
  }

  override async rub(tool: string, where: string | Node | string[], rubbing?: Rubbing) {
    const isDone = this.pokes.length > 0 && typeof where === 'string' && !this.findAll(where).length;
    await this.act(() => isDone || super.rub(tool, where, rubbing));
  }

  override wait(seconds: number) {
    this.waited += seconds;
    if (this.waited > ENOUGH) throw new Error(`the level does not end after ${ENOUGH} seconds`);
    if (seconds >= 0.3) this.act(() => super.wait(seconds));
    else super.wait(seconds);
  }

  /** Returns false, as this player makes no mistakes. Allows a curious touch if `what` contains "first". */
  override strays(what: string) {
    if (what.includes('first')) this.act(() => {});
    return false;
  }

  /** Whether a tap or drag at `spot` is no longer needed, because a curious touch has already done the same. */
  private isDone(spot: Spot) {
    if (!this.pokes.length) return false;
    if (typeof spot === 'string') return !this.findAll(spot).length || this.done.has(this.find(spot));
    return spot instanceof Node && (!spot.activeInHierarchy || this.done.has(spot));
  }

  /**
   * Returns a point at which the player can touch an item that other items partly cover. If there is none, drags the
   * covering items away first.
   */
  private uncovered(spot: Spot): Spot {
    const node = typeof spot === 'string' ? this.find(spot) : spot;
    if (!this.pokes.length || !(node instanceof Node) || !itemOf(node)) return spot;
    for (let tries = 0; tries < 4; tries++) {
      const above = world.fingers.reach(this.point(node));
      for (let hit = above; hit; hit = hit.parent) if (hit === node) return node;
      const seen = this.spotOn(node);
      if (seen) return seen;
      if (!above || itemOf(above)?.isPutOver) break;
      super.drag(above, { x: world.view.width * (0.2 + 0.6 * this.chance()), y: world.view.height * 0.2 });
    }
    return node;
  }

  private followSigns() {
    const { width, height } = world.view;
    this.alone(() => {
      for (let tries = 0; tries < 60 && !isEnded(); tries++, pass(0.7)) {
        const { dueThings } = mapNow();
        let due = dueThings[tries % Math.max(1, dueThings.length)];
        for (let i = 0; i < 5 && due; i++) due = itemOf(due)?.firstMissing?.() ?? due;
        if (!due) continue;
        const item = itemOf(due);
        const place = item?.data?.targetNodeArr?.find(({ state }) => !state.lock);
        if (place && !(item?.isPutOver && item.isAdd)) super.drag(this.uncovered(due), place);
        else if (due.getComponent(levelDropItem))
          super.drag(this.uncovered(due), { x: tries % 2 ? 3 : width - 3, y: height / 3 });
        else super.tap(this.spotOn(due) ?? due);
      }
    });
  }

  // ---- curious touches

  private poke(at: number, share: number) {
    if (this.isCalm || isEnded()) return;
    const poke = this.again ? this.repeat(at) : this.chance() < share && this.choose(at);
    if (poke) this.do(poke);
  }

  private do(poke: Poke) {
    const { errorStep } = mapNow();
    const before = look();
    this.pokes.push(poke);
    this.alone(() => {
      const finger = new Finger(poke.from);
      if (poke.kind !== 'tap') finger.glide(poke.to);
      if (poke.kind === 'hold') this.held = { finger, before };
      else {
        if (poke.other) this.lay(poke.other.from, poke.from);
        finger.lift(poke.at % 1 ? FRAME : 0.7);
        if (!isDecided()) this.putRight(before);
      }
    }, CURIOUS);
    if (isDecided() ? !mapNow()?.isWon : mapNow().errorStep > errorStep) this.blamed ??= poke;
  }

  private lay(from: Point, to: Point) {
    const finger = new Finger(from);
    // Lift the item first, so that a short drag is not taken for a tap.
    finger.glide({ x: from.x, y: from.y + NUDGE });
    finger.glide(to);
    finger.lift();
  }

  private liftSecond() {
    const { held } = this;
    if (!held) return;
    this.held = undefined;
    this.alone(() => {
      held.finger.lift(0.7);
      if (!isDecided()) this.putRight(held.before);
    }, CURIOUS);
  }

  private tour() {
    if (this.again) {
      for (const poke of this.again) if (poke.at < 0 && !isEnded()) this.do(this.found(poke));
      return;
    }
    if (!this.kinds.includes('edge') || this.chance() > TOURS) return;
    let at = -1000;
    for (const node of loose())
      for (const to of this.edges()) {
        const from = this.spotOn(node);
        const poke: Poke = { at: at++, kind: 'edge', name: node.name, from: from!, to };
        if (from && !isEnded() && !this.isShunned(poke)) this.do(poke);
      }
  }

  private edges(): Point[] {
    const { width, height } = world.view;
    const [x, y] = [width * this.chance(), height * this.chance()];
    return [
      { x: 2, y },
      { x: width - 2, y },
      { x, y: 2 },
      { x, y: height - 2 },
    ];
  }

  /** Keeps rubbing where the playthrough lifts its finger, although the step may be over. */
  private goOn(at: number, id: number, { x, y }: Point) {
    const poke: Poke = { at, kind: 'goes on', name: '', from: { x, y }, to: { x, y } };
    const isMeant = this.again ? this.again.some((one) => one.at === at) : this.chance() < AFTER;
    if (this.isCalm || isEnded() || !this.kinds.includes('edge') || !isMeant || this.isShunned(poke)) return;
    const { errorStep } = mapNow();
    this.pokes.push(poke);
    this.alone(() => {
      for (let i = 1; i <= ON && !isDecided(); i++) {
        const way = i === ON ? 0 : NUDGE / 2;
        world.fingers.move(id, { x: x + way * Math.sin(i / 2), y: y + way * Math.cos(i / 3) });
        pass(FRAME);
      }
    }, CURIOUS);
    if (isDecided() ? !mapNow()?.isWon : mapNow().errorStep > errorStep) this.blamed ??= poke;
  }

  private isShunned(poke: Poke) {
    return this.shunned.has(kindOf(poke)) || this.shunned.has(poke.name);
  }

  private choose(at: number): Poke | null {
    const all = touchable();
    if (!all.length) return null;
    const { width, height } = world.view;
    for (let tries = 0; tries < 8; tries++) {
      const node = this.oneOf(all);
      const from = this.spotOn(node);
      const kind = this.oneOf(this.kinds);
      const [x, y] = [this.chance(), this.chance()];
      const to = { x: width * (0.05 + x * 0.9), y: height * (0.08 + y * 0.84) };
      // Use at most two fingers.
      if (!from || (at % 1 ? kind === 'lay' : kind === 'hold')) continue;
      const near = { x: from.x + (x * 2 - 1) * NUDGE, y: from.y + (y * 2 - 1) * NUDGE };
      const poke: Poke = { at, kind, name: node.name, from, to: kind === 'nudge' ? near : to };
      if (kind === 'edge') poke.to = this.oneOf(this.edges());
      if (kind === 'lay') {
        const smaller = loose().filter((other) => other !== node && areaOf(other) < areaOf(node));
        const other = smaller.length ? this.oneOf(smaller) : null;
        const spot = other && this.spotOn(other);
        if (!spot) continue;
        poke.other = { name: other.name, from: spot };
      }
      if (!this.isShunned(poke)) return poke;
    }
    return null;
  }

  private repeat(at: number): Poke | null {
    const poke = this.again!.find((one) => one.at === at);
    return poke ? this.found(poke) : null;
  }

  /** Returns the same touch, at the current position of its item. */
  private found(poke: Poke): Poke {
    const { name, from, other } = poke;
    return {
      ...poke,
      from: this.takes(name, from),
      other: other && { ...other, from: this.takes(other.name, other.from) },
    };
  }

  private takes(name: string, from: Point): Point {
    if (world.fingers.reach(from)?.name === name) return from;
    const node = touchable().find((one) => one.name === name);
    return (node && this.spotOn(node)) ?? from;
  }

  private oneOf<T>(list: readonly T[]): T {
    return list[Math.floor(this.chance() * list.length)]!;
  }

  /** Returns a point at which a finger hits the node: its middle, or where it is not covered. Null if there is none. */
  private spotOn(node: Node): Point | null {
    const { left, right, bottom, top } = node.box();
    const { width, height } = world.view;
    for (let tries = 0; tries < 10; tries++) {
      const [x, y] = tries ? [this.chance(), this.chance()] : [0.5, 0.5];
      const point = node.toWorld({ x: left + (right - left) * x, y: bottom + (top - bottom) * y });
      const isSeen = point.x > 2 && point.y > 2 && point.x < width - 2 && point.y < height - 2;
      if (isSeen && world.fingers.reach(point) === node) return point;
    }
    return null;
  }

  /** Undoes the effects of a curious touch: closes or opens doors, and puts items back into their places. */
  private putRight(before: ReturnType<typeof look>) {
    const now = look();
    for (const [door, isOpen] of before.open) {
      if (!door.activeInHierarchy || now.open.get(door) === isOpen) continue;
      super.tap(this.spotOn(door) ?? door);
      pass(0.6);
    }
    for (const [node, place] of before.put) {
      const item = itemOf(node)!;
      // Some items turn when they are tapped. Tap them until they fit.
      for (let turns = 0; turns < 4 && !item.isPutOver && !item.isHeld && node.activeInHierarchy; turns++) {
        if (turns) super.tap(node);
        super.drag(node, place);
        pass(0.4);
      }
    }
    for (const node of now.put.keys()) if (!before.put.has(node) && itemOf(node)!.isAdd !== false) this.done.add(node);
  }
}
