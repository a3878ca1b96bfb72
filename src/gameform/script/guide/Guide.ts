// Reminds an idle player of what is due: the items hop, and after a few hops a hand shows what to do with one of them.
// Each touch ends the current help. The guide then begins anew, except for players who need the hand at every step.

import { clock, type Node, type Touch, world } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { isBuried } from '../item/buried';
import { isOnItsWay } from '../item/levelItem';
import type { Level } from '../level/Level';
import { seenOf } from '../level/sight';
import { hop } from '../motions';
import { show } from './pointing';

/**
 * Time without a touch until the guide helps. `first`: before the player has picked up the first item. `later`: after
 * that.
 */
const IDLE_SECONDS = { first: 2.5, later: 8 };
/**
 * Some children need a hand at every step. So each hand that the player has followed in a row makes the next one come
 * sooner: after these times without a touch. The first one is also the time until a hand shows the last item. `watch` is
 * called every half second, so the short times are slightly less than a multiple of this.
 */
const LED_SECONDS = [2, 2, 0.9, 0.4];
/** How often an item hops before the hand shows what to do with it. */
const HOPS_FIRST = { usually: 3, inPuzzles: 7 };
/** Minimum time between two reminders. It is slightly less than four calls of `watch`, so that the fourth call reminds. */
const PAUSE_SECONDS = 1.9;

const isIn = (node: Node | null, holder: Node): boolean =>
  node !== null && (node === holder || isIn(node.parent, holder));

/** What the guide needs from a level. `levelMap` explains the fields. */
interface Guided extends Level {
  /** The room around the level. It also contains some items. */
  readonly bg: Node;
  readonly lastThing: Node | null;
  readonly isPuzzle: boolean;
  readonly isCarrying: boolean;
  showsItself(thing: Node): boolean;
}

export class Guide {
  private turns = 0;
  /** The level's count when `watch` last looked, and the time of its last change. Waiting for help only begins then. */
  private progress = { count: 0, at: clock.play };
  /** How long the player had waited for help when `watch` last looked. */
  private idle = 0;
  /**
   * How many hands the player has followed in a row. The first one counts only after `IDLE_SECONDS.later`. Always 0 in
   * puzzles, where the hand gives away a part of the solution.
   */
  private follows = 0;
  /** The item that the guide draws attention to. Null after the next touch. */
  private subject: Node | null = null;
  /** Number of reminders since the latest touch. Begins with `asked.times` after `remindOf`. */
  private hops = 0;
  private remindedAt = 0;
  /** The item of the latest `remindOf` call, and how often it has hopped since `remindOf` last named another item. */
  private asked: { node: Node | null; times: number } = { node: null, times: 0 };

  /** The only sign on the screen: a hand, or a pale copy of a tool. */
  private sign: Node | null = null;
  /** The latest hand for the `subject`. The next touch removes it. */
  private hand: Node | null = null;
  /** The latest hand for a last item, and this item. */
  private last: { thing: Node; hand: Node | null } | null = null;
  /** The item that `sign` tells the player to take. Later strokes of the same move also take it, without a sign. */
  private shown: Node | null = null;

  constructor(private readonly map: Guided) {
    bus.addListener(FrameworkEvent.TOUCH_DOWN, map, (touch) => this.beginAnew(touch));
  }

  /** Lets this item hop until the next touch. If a few hops do not help, a hand shows what to do with the item. */
  remindOf(node: Node) {
    this.asked = { node, times: node === this.asked.node ? this.asked.times + 1 : 1 };
    this.subject = node;
    this.hops = this.asked.times;
    this.remindedAt = clock.play;
  }

  /** Shows a hand for this item at once, until the next touch. */
  showWayOf(node: Node) {
    const { map } = this;
    if (map.isPuzzle || map.showsItself(node) || !map.dueThings.includes(node)) return;
    this.subject = node;
    this.hand = this.point(node) ?? this.hand;
  }

  /** How often the guide has called `showDue`. Levels use it to vary their help. */
  get turn() {
    return this.turns;
  }

  /** Whether `sign` is visible. */
  get isPointing() {
    return this.sign?.isValid === true && this.sign.activeInHierarchy;
  }

  /** The item that `sign` tells the player to take. Null if no sign is visible. */
  get shows(): Node | null {
    return this.isPointing ? this.shown : null;
  }

  /** Removes the previous sign and stores the new one, which tells the player to take `thing`. */
  raise(sign: Node, thing: Node) {
    this.lower();
    this.sign = sign;
    this.shown = thing;
  }

  lower() {
    if (this.sign?.isValid) this.sign.destroy();
    this.sign = null;
  }

  /** Hides the sign while a window is open above the level. */
  hide(isHidden: boolean) {
    if (this.sign?.isValid) this.sign.active = !isHidden;
  }

  /** Called at short intervals while the player can play. */
  watch() {
    const { map } = this;
    // After touches elsewhere, for example at a door, something else may have to come first.
    if (this.last?.hand?.isValid && this.last.thing !== map.lastThing) this.lower();
    if (map.isCarrying || map.itemNumCur !== this.progress.count)
      this.progress = { count: map.itemNumCur, at: clock.play };
    this.idle = clock.play - Math.max(world.fingers.last, this.progress.at);
    if (this.idle < LED_SECONDS[Math.min(this.follows, LED_SECONDS.length - 1)]!) return;
    // Early help waits while a finger is on the screen, or the tray slides in. The items' own motion does not matter: some
    // never lie still.
    const isBusy = () => world.fingers.count > 0 || map.dueThings.some(({ parent }) => isOnItsWay(parent));
    if (this.idle < LED_SECONDS[0]! && isBusy()) return;
    const { lastThing } = map;
    if (lastThing && !this.isPointing) this.last = { thing: lastThing, hand: this.point(lastThing) };
    const isDue = this.follows + this.hops > 0 || this.idle >= IDLE_SECONDS[map.isBegun ? 'later' : 'first'];
    if (isDue && clock.play >= this.remindedAt + PAUSE_SECONDS) this.remind();
  }

  /** Lets the `subject` hop, and also shows a hand if necessary. Without a `subject`, the level helps in its own way. */
  private remind() {
    const { map } = this;
    this.remindedAt = clock.play;
    this.hops++;
    if (this.subject === this.asked.node) this.asked.times++;
    const needsHand = this.follows > 0 || this.hops > HOPS_FIRST[map.isPuzzle ? 'inPuzzles' : 'usually'];
    if (needsHand && !this.isPointing) {
      this.subject = this.overlooked;
      // Show the hand before the item hops, because some items hop aside.
      if (this.subject) this.hand = this.point(this.subject);
    }
    if (this.subject) return hop(this.subject);
    this.turns++;
    map.showDue(this.follows || this.turns % 2 ? 'move' : 'hop');
  }

  /** The item that the hand should show: the `subject`, or else one that is due. Prefers an item that nothing covers. */
  private get overlooked(): Node | null {
    const { map, subject } = this;
    // The subject may have left the scene since the last touch.
    const isKnown = subject && seenOf(subject).activeInHierarchy && map.moveOf(seenOf(subject));
    const due = (isKnown ? [subject] : map.dueThings).filter((thing) => !map.showsItself(thing));
    const shown = due.map(seenOf).filter((thing) => map.moveOf(thing));
    // `Move.thing` is the node to touch, for example the panel with the item.
    return shown.find((thing) => !isBuried(map.moveOf(thing)!.thing)) ?? shown[0] ?? null;
  }

  /** Called when a touch begins. Ends the current help. Hands for a last item, and those that the level shows, stay. */
  private beginAnew({ target }: Touch) {
    const isFollowing = this.shown !== null && isIn(target, this.shown);
    if (!isFollowing || this.map.isPuzzle) this.follows = 0;
    // Without a reminder, this is another stroke of the same move.
    else if (this.hops && (this.follows || this.idle >= IDLE_SECONDS.later)) this.follows++;
    this.hand?.destroy();
    if (!isFollowing && !this.sign?.isValid) this.shown = null;
    this.subject = null;
    this.hops = 0;
  }

  /** Shows a hand for this item, unless another sign is visible. */
  private point(thing: Node): Node | null {
    const move = thing.activeInHierarchy && !this.isPointing && this.map.moveOf(thing);
    if (!move) return null;
    const { view, bg } = this.map;
    // Buttons lie above the level. If a hand that points at a button were in `view`, the button would hide the hand.
    const isButton = !isIn(thing, view) && !isIn(thing, bg);
    return show(move, isButton ? undefined : view);
  }
}
