// A player who knows nothing and only does what the hand on the screen does: waits until it shows something, takes what it
// takes, goes where it goes, and rubs where it rubs until the dirt is gone.

import { distance, type Node, type Point, random, world } from '../engine';
import { brushSize } from '../engine/ink';
import { Scratch_ticket } from '../gameform/script/scratch/Scratch_ticket';
import { Lite } from '../script/framework/Lite';
import { isDecided, isPutAway } from './careless';
import { Finger, FRAME, inWindow, linesLeft, pass } from './grip';

const PATIENCE_SECONDS = 30;
/** A hand may go to and fro. */
const WATCHES_SECONDS = 4;
/** A hand that moves no farther only taps; one that is so much farther away from one frame to the next begins anew. */
const [TAP, JUMP] = [40, 45];
/** A hand that presses gets smaller. */
const [PRESSED_SCALE, HOLD_SECONDS] = [0.92, 0.5];
/** He begins anew with the same dirt. */
const ROUNDS = 6;

/** What a hand shows. */
interface Shown {
  how: 'tap' | 'hold' | 'drag' | 'rub';
  /** The way of its finger tip, frame by frame, or that of the thing whose likeness it carries. */
  way: Point[];
  isLikeness: boolean;
}

/** All hands that are shown. */
function hands(node = world.scene, found: Node[] = []) {
  if (!node.active) return found;
  if (node.name === 'pointer') found.push(node);
  for (const child of node.children) hands(child, found);
  return found;
}

const lengthOf = (way: Point[]) => way.reduce((sum, at, i) => sum + distance(at, way[i - 1] ?? at), 0);
const isSeen = (hand: Node) => hand.isValid && hand.activeInHierarchy;
const isHeld = (thing: Node) => thing.isValid && thing.state.tss?.isHeld === true;

/** What follows a finger. */
function heldNow(node = world.scene): Node | null {
  if (!node.active || isHeld(node)) return node.active ? node : null;
  for (const child of node.children) {
    const held = heldNow(child);
    if (held) return held;
  }
  return null;
}

/** Layers in sight, with how many strokes there are on each. */
function layers(node = world.scene, found = new Map<Node, number>()) {
  if (!node.active) return found;
  const ticket = node.getComponent(Scratch_ticket);
  if (ticket && !node.state.isOver) found.set(node, ticket.maskNode.ink?.strokes.length ?? 0);
  for (const child of node.children) layers(child, found);
  return found;
}

export class Follower {
  /** What he has done, for whoever wants to know where he got stuck. */
  readonly done: string[] = [];
  /** The most hands that he has seen at once. */
  mostHands = 0;

  /** Taps things and moves them about first, without a thought, often onto others. Tools stay where they are: they do harm. */
  meddle(times: number) {
    const { width, height } = world.view;
    const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];
    const isLoose = (node: Node) =>
      node.activeInHierarchy && !node.state.hiddenBy && node.state.tss?.isPutOver === false && isPutAway(node);
    for (let i = 0; i < times && !isDecided(); i++) {
      const things = Lite.myGame.map!.things.filter(isLoose);
      const [thing, other] = [pick(things), pick(things)];
      if (!thing || !other) return;
      const finger = new Finger(inWindow(thing.toWorld()));
      const anywhere = { x: width * (0.1 + random() * 0.8), y: height * (0.15 + random() * 0.6) };
      const isTap = random() < 0.2;
      if (!isTap) finger.glide(random() < 0.5 ? inWindow(other.toWorld()) : anywhere);
      finger.lift();
      this.done.push(`${isTap ? 'tapped' : 'moved'} ${thing.name}`);
    }
  }

  /** Plays until the level is decided, or no hand helps any more. Answers what stopped him. */
  play(most = 200, same = 25): string {
    while (!isDecided()) {
      const shown = this.watch();
      if (isDecided()) break;
      if (!shown) return `no hand in ${PATIENCE_SECONDS} seconds`;
      this.follow(shown);
      if (this.done.length >= most) return `no end after ${most} gestures`;
      const last = this.done.at(-1);
      if (this.done.length >= same && this.done.slice(-same).every((one) => one === last)) return 'always the same';
    }
    return '';
  }

  /** Waits for a hand and looks at one whole round of what it does. */
  watch(): Shown | null {
    for (let seconds = 0; seconds < PATIENCE_SECONDS && !isDecided(); seconds += 0.1) {
      const seen = hands();
      this.mostHands = Math.max(this.mostHands, seen.length);
      if (seen[0]) return this.look(seen[0]);
      pass(0.1);
    }
    return null;
  }

  private look(hand: Node): Shown {
    const isLikeness = hand.parent!.name === '样子';
    const rounds: Point[][] = [[]];
    let pressed = 0;
    let pace = 0;
    for (let seconds = 0; (isLikeness || seconds < WATCHES_SECONDS) && isSeen(hand); seconds += FRAME) {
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
    // One may have begun before he looked, or not be over yet.
    const way = rounds.reduce((longest, round) => (lengthOf(round) > lengthOf(longest) ? round : longest));
    const far = Math.max(...way.map((at) => distance(at, way[0]!)));
    if (far < TAP) return { how: pressed >= HOLD_SECONDS ? 'hold' : 'tap', way, isLikeness };
    return { how: isLikeness || rounds.length > 1 ? 'drag' : 'rub', way, isLikeness };
  }

  private follow({ how, way, isLikeness }: Shown) {
    const [start] = way as [Point];
    const name = world.fingers.reach(inWindow(start))?.name ?? 'nothing';
    this.done.push(`${how} ${name}`);
    const finger = new Finger(inWindow(start));
    if (how === 'tap') return finger.lift();
    if (how === 'hold') {
      pass(2);
      return finger.lift();
    }
    const before = layers();
    finger.glide(finger.place);
    const held = heldNow();
    /** He leads what he holds to where its likeness went, or his finger to where the hand went. */
    const lead = (to: Point) => {
      const { place } = finger;
      const from = isLikeness && held ? held.toWorld() : place;
      finger.glide(inWindow({ x: place.x + to.x - from.x, y: place.y + to.y - from.y }));
    };
    for (const at of way) lead(at);
    this.scrub(finger, held, before);
    finger.lift();
  }

  /** What his strokes have reached is rubbed until nothing is left of it. */
  private scrub(finger: Finger, held: Node | null, before: Map<Node, number>) {
    const tip = held && (held.child('trigger') ?? held);
    const isGoing = (layer: Node) => layer.isValid && layer.activeInHierarchy && !layer.state.isOver;
    const touched = [...layers()].filter(([layer, count]) => count > (before.get(layer) ?? 0)).map(([layer]) => layer);
    for (let round = 0; round < ROUNDS; round++)
      for (const layer of touched) {
        if (!isGoing(layer)) continue;
        const { _rect, _CLEAR_LINE_WIDTH } = layer.getComponent(Scratch_ticket)!;
        const { width, height } = brushSize(_rect ?? _CLEAR_LINE_WIDTH);
        for (const to of linesLeft(layer, Math.min(width, height))) {
          if ((held && !isHeld(held)) || !isGoing(layer) || isDecided()) return;
          const { place } = finger;
          const from = tip?.toWorld() ?? place;
          finger.glide(inWindow({ x: place.x + to.x - from.x, y: place.y + to.y - from.y }));
        }
      }
  }
}
