// The follower: a simulated player who only repeats what the guiding hand shows. It takes what the hand takes, drags it
// along the same way, and rubs until the dirt is gone.

import { distance, type Node, type Point, random, world } from '../engine';
import { brushSize } from '../engine/ink';
import { levelScratchToolItem } from '../gameform/script/bench/levelScratchToolItem';
import { Scratch_ticket } from '../gameform/script/scratch/Scratch_ticket';
import { Lite } from '../script/framework/Lite';
import { isDecided } from './careless';
import { Finger, FRAME, inWindow, linesLeft, pass } from './grip';

/** How long the follower waits until a guiding hand appears. */
const PATIENCE_SECONDS = 30;
/** How long the follower watches a hand that repeats its gesture. */
const WATCH_SECONDS = 4;
/** If the hand moves less than this, it shows a tap or a long press. */
const TAP = 40;
/** The hand jumps back to repeat its gesture. A jump is longer than twice the step before, plus this distance. */
const JUMP = 45;
/** A guiding hand at this scale or smaller shows a press. After `HOLD_SECONDS` at this scale, it is a long press. */
const [PRESSED_SCALE, HOLD_SECONDS] = [0.92, 0.5];
/** The follower rubs over the same layers at most this many times. */
const ROUNDS = 6;
/** A careless follower makes a mess at most 8 times, with 4 gestures from one mess to the next. */
const [MESSES, GESTURES_BETWEEN] = [8, 4];
/** After a mess, the follower waits this long to see whether the level is lost. */
const VERDICT_SECONDS = 3;
/** The follower touches the screen at most this far beside the fingertip of the hand, in each direction. */
const AIM = 10;

/** A gesture of the guiding hand. */
interface Gesture {
  how: 'tap' | 'hold' | 'drag' | 'rub';
  /** The position of the fingertip in each frame. */
  way: Point[];
  /** Whether the hand carries a likeness of an item: a copy that shows how to move the item. */
  isLikeness: boolean;
}

/** Returns all visible hands. */
function hands(node = world.scene, found: Node[] = []) {
  if (!node.active) return found;
  if (node.name === 'pointer') found.push(node);
  for (const child of node.children) hands(child, found);
  return found;
}

const lengthOf = (way: Point[]) => way.reduce((sum, at, i) => sum + distance(at, way[i - 1] ?? at), 0);
const isSeen = (hand: Node) => hand.isValid && hand.activeInHierarchy;
const isHeld = (thing: Node) => thing.isValid && thing.state.tss?.isHeld === true;

/** Returns the item that follows the finger. */
function heldNow(node = world.scene): Node | null {
  if (!node.active || isHeld(node)) return node.active ? node : null;
  for (const child of node.children) {
    const held = heldNow(child);
    if (held) return held;
  }
  return null;
}

/** Returns the visible layers that still have to be rubbed, and the number of strokes on each. */
function layers(node = world.scene, found = new Map<Node, number>()) {
  if (!node.active) return found;
  const ticket = node.getComponent(Scratch_ticket);
  if (ticket && !node.state.isOver) found.set(node, ticket.maskNode.ink?.strokes.length ?? 0);
  for (const child of node.children) layers(child, found);
  return found;
}

export class Follower {
  /** What the follower has done. Printed when a test fails. */
  readonly done: string[] = [];
  /** The largest number of hands that were visible at once. */
  mostHands = 0;
  /** Whether the follower has lost the level by moving items about. */
  hasSpoilt = false;

  /**
   * Plays until the level is decided, or the hand no longer helps. Returns the reason why the follower is stuck, or an
   * empty text.
   *
   * With `drags`, the follower is careless: at the start and now and then, the follower moves items about. `drags` is
   * the number of these moves each time.
   */
  play(drags = 0, most = 200, same = 25): string {
    for (let round = 0; !isDecided(); round++) {
      if (drags && round % GESTURES_BETWEEN === 0 && round < MESSES * GESTURES_BETWEEN) this.makeMess(drags);
      if (this.hasSpoilt) break;
      const gesture = this.watch();
      if (isDecided()) break;
      if (!gesture) return `no hand in ${PATIENCE_SECONDS} seconds`;
      this.follow(gesture);
      if (round >= most) return `not over after ${most} gestures`;
      const last = this.done.at(-1);
      if (this.done.length >= same && this.done.slice(-same).every((one) => one === last))
        return `the same gesture ${same} times`;
    }
    return '';
  }

  /** Taps random items, or moves them about, often onto others. Leaves out tools, because these can do damage. */
  private makeMess(times: number) {
    const map = Lite.myGame.map!;
    const { width, height } = world.view;
    const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];
    const isLoose = ({ activeInHierarchy, state: { tss, hiddenBy } }: Node) =>
      activeInHierarchy && !hiddenBy && tss?.isPutOver === false && !(tss instanceof levelScratchToolItem);
    for (let i = 0; i < times && !isDecided(); i++) {
      const { things, hideItemNode } = map;
      const [thing, other] = [pick(things.filter(isLoose)), pick([...things, ...hideItemNode.children])];
      if (!thing || !other) break;
      const finger = new Finger(inWindow(thing.toWorld()));
      const anywhere = { x: width * (0.1 + random() * 0.8), y: height * (0.15 + random() * 0.6) };
      const isTap = random() < 0.2;
      if (!isTap) finger.glide(random() < 0.6 ? inWindow(other.toWorld()) : anywhere);
      finger.lift();
      this.done.push(`${isTap ? 'tapped' : 'moved'} ${thing.name}`);
    }
    pass(VERDICT_SECONDS);
    this.hasSpoilt = isDecided() && !map.isWon;
  }

  /** Waits for a hand and watches one complete gesture. Returns null if no hand appears. */
  watch(): Gesture | null {
    // If the hand is already moving a pale copy of an item, the start of the gesture was missed. Wait until the copy
    // disappears.
    const [underway] = hands();
    while (underway?.parent?.name === '样子' && isSeen(underway) && !isDecided()) pass(FRAME);
    for (let seconds = 0; seconds < PATIENCE_SECONDS && !isDecided(); seconds += 0.1) {
      const seen = hands();
      this.mostHands = Math.max(this.mostHands, seen.length);
      if (seen[0]) return this.look(seen[0]);
      pass(0.1);
    }
    return null;
  }

  private look(hand: Node): Gesture {
    const isLikeness = hand.parent!.name === '样子';
    const rounds: Point[][] = [[]];
    let pressed = 0;
    let pace = 0;
    for (let seconds = 0; (isLikeness || seconds < WATCH_SECONDS) && isSeen(hand); seconds += FRAME) {
      const at = hand.toWorld();
      const step = distance(rounds.at(-1)!.at(-1) ?? at, at);
      const isAnew = step > 2 * pace + JUMP;
      pace = step;
      if (!isLikeness && isAnew) {
        if (rounds.length > 1) break;
        rounds.push([]);
      }
      rounds.at(-1)!.push(at);
      if (hand.scale <= PRESSED_SCALE) pressed += FRAME;
      pass(FRAME);
    }
    // The first and the last round may be incomplete.
    const way = rounds.reduce((longest, round) => (lengthOf(round) > lengthOf(longest) ? round : longest));
    const far = Math.max(...way.map((at) => distance(at, way[0]!)));
    if (far < TAP) return { how: pressed >= HOLD_SECONDS ? 'hold' : 'tap', way, isLikeness };
    return { how: isLikeness || rounds.length > 1 ? 'drag' : 'rub', way, isLikeness };
  }

  /** Returns a random distance between the player's finger and the fingertip of the guiding hand. */
  private get slip() {
    return (2 * random() - 1) * AIM;
  }

  private follow({ how, way, isLikeness }: Gesture) {
    const [start] = way as [Point];
    const name = world.fingers.reach(inWindow(start))?.name ?? 'nothing';
    this.done.push(`${how} ${name}`);
    const finger = new Finger(inWindow({ x: start.x + this.slip, y: start.y + this.slip }));
    if (how === 'tap') return finger.lift();
    if (how === 'hold') {
      pass(2);
      return finger.lift();
    }
    const before = layers();
    finger.glide(finger.place);
    const held = heldNow();
    /** Moves the finger to `to`. If the guiding hand showed a copy of the item, moves the held item to `to` instead. */
    const lead = (to: Point) => {
      const { place } = finger;
      const from = isLikeness && held ? held.toWorld() : place;
      finger.glide(inWindow({ x: place.x + to.x - from.x, y: place.y + to.y - from.y }));
    };
    for (const at of way) lead(at);
    this.scrub(finger, held, before);
    finger.lift();
  }

  /** Rubs the layers that the gesture has touched, until nothing is left of these layers. */
  private scrub(finger: Finger, held: Node | null, before: Map<Node, number>) {
    const tip = held && (held.child('trigger') ?? held);
    const isGoing = (layer: Node) => layer.isValid && layer.activeInHierarchy && !layer.state.isOver;
    const touched = [...layers()].filter(([layer, count]) => count > (before.get(layer) ?? 0)).map(([layer]) => layer);
    for (let round = 0; round < ROUNDS; round++)
      for (const layer of touched) {
        if (!isGoing(layer)) continue;
        const { _rect, _CLEAR_LINE_WIDTH } = layer.getComponent(Scratch_ticket)!;
        const { height } = brushSize(_rect ?? _CLEAR_LINE_WIDTH);
        for (const to of linesLeft(layer, height)) {
          if ((held && !isHeld(held)) || !isGoing(layer) || isDecided()) return;
          const { place } = finger;
          const from = tip?.toWorld() ?? place;
          finger.glide(inWindow({ x: place.x + to.x - from.x, y: place.y + to.y - from.y }));
        }
      }
  }
}
