// Reminds an idle player of what is due: the items hop, and after a few hops a hand shows what to do with one of them.

import { clock, type Node, type Touch, world } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { isBuried } from '../item/buried';
import type { Level } from '../level/Level';
import { seenOf } from '../level/sight';
import { hop } from '../motions';
import { show } from './pointing';

/**
 * Time without a touch until items begin to hop. `first`: before the player has picked up the first item. `later`:
 * after that.
 */
const IDLE_SECONDS = { first: 2.5, later: 8 };
/**
 * Some children need a hand at every step. So once a player has waited for a hand as long as `later`, each hand that the
 * player follows in a row makes the next one come sooner: after these times without a touch. This ends with the first move
 * that the player makes alone.
 */
const LED_SECONDS = [2, 1, 0.5];
/** How often an item hops before the hand shows what to do with it. */
const HOPS_FIRST = { usually: 3, inPuzzles: 7 };
/** Minimum time between two reminders. */
const PAUSE_SECONDS = 2;
/** Time without a touch until a hand shows the last item. It is short, because the level may already look finished. */
const LAST_THING_SECONDS = 2;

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
  private readonly begun = clock.play;
  private remindedAt = 0;
  private turns = 0;
  /**
   * The item of the last `remindOf` call. Null after the next touch. `since`: time of the last touch before the call.
   */
  private awaited: { node: Node; since: number } | null = null;
  /** Number of reminders for the `awaited` item. If no item is awaited, number of reminders since the last touch. */
  private hops = 0;
  /** Time of the last touch that `watch` has seen. */
  private touched = 0;
  /** Time when the latest touch began. */
  private pressed = 0;
  /** The level's count when `watch` last looked, and the time when it changed. */
  private progress = { count: 0, at: 0 };
  /** How often in a row the player has waited for a hand and followed it. */
  private follows = 0;
  /** Whether the player has waited for a hand since the latest touch. */
  private isHelped = false;
  /** The item for which a hand appears because hops did not help. Null after the next touch. */
  private overlooked: Node | null = null;
  /** The item for which `lead` shows a hand. */
  private led: Node | null = null;
  /** The hand that `lead` has shown last. */
  private hand: Node | null = null;
  /** The only sign on the screen: a hand, or a pale copy of a tool. */
  private sign: Node | null = null;
  /** Time when `sign` appeared. */
  private signSince = 0;
  /** The item that `sign` tells the player to take. */
  private shown: Node | null = null;

  constructor(private readonly map: Guided) {
    bus.addListener(FrameworkEvent.TOUCH_DOWN, map, (touch) => this.giveWay(touch));
  }

  /** Lets this item hop until the next touch. If a few hops do not help, a hand shows what to do with the item. */
  remindOf(node: Node) {
    this.hops = this.awaited?.node === node ? this.hops + 1 : 1;
    this.awaited = { node, since: world.fingers.last };
    this.remindedAt = clock.play;
  }

  /** Shows a hand for this item at once, until the next touch. */
  showWayOf(node: Node) {
    const { map } = this;
    if (map.isPuzzle || map.showsItself(node) || !map.dueThings.includes(node)) return;
    this.overlooked = node;
    this.lead(node, true);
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
    this.signSince = clock.play;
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
    // An item can disappear without being touched, for example together with another one.
    if (this.shows?.activeInHierarchy === false) this.lower();
    const { last } = world.fingers;
    if (map.itemNumCur !== this.progress.count) this.progress = { count: map.itemNumCur, at: clock.play };
    const { ledSeconds, progress } = this;
    const idle = map.isCarrying ? 0 : clock.play - Math.max(last, this.begun);
    const isIdle = idle >= Math.min(LAST_THING_SECONDS, ledSeconds ?? LAST_THING_SECONDS);
    // Look for an item to point at only when the player is idle or a hand is already shown.
    if (isIdle || this.hand?.isValid) this.lead(this.overlooked ?? map.lastThing, isIdle);
    if (!isIdle) return;
    if (this.awaited && this.pressed > this.awaited.since) this.awaited = null;
    if (last > this.touched && !this.awaited) this.hops = 0;
    this.touched = last;
    const usual = this.awaited ? PAUSE_SECONDS : map.isBegun ? IDLE_SECONDS.later : IDLE_SECONDS.first;
    if (idle < Math.min(usual, ledSeconds ?? usual) || clock.play < this.remindedAt + PAUSE_SECONDS) return;
    this.remindedAt = clock.play;
    const hasHopped = ++this.hops > HOPS_FIRST[map.isPuzzle ? 'inPuzzles' : 'usually'];
    this.remind(this.awaited?.node ?? null, hasHopped || ledSeconds !== null);
    // While the scene finishes its own part, the player does not wait for a hand.
    const waited = Math.min(idle, clock.play - progress.at);
    const hasWaited = this.follows > 0 || waited >= IDLE_SECONDS.later;
    this.isHelped ||= this.isPointing && hasWaited;
  }

  /**
   * How long a player who only follows the hand waits for the next one. Null for other players, and in puzzles, where the
   * hand gives away a part of the solution.
   */
  private get ledSeconds() {
    if (!this.follows || this.map.isPuzzle) return null;
    return LED_SECONDS[Math.min(this.follows, LED_SECONDS.length) - 1]!;
  }

  /**
   * Lets an item hop: the awaited one, or else one that is due. If earlier hops did not help, a hand also shows what to
   * do with the item.
   */
  private remind(awaited: Node | null, hasHopped: boolean) {
    const { map } = this;
    if (hasHopped && !this.isPointing) {
      // The awaited item may have left the scene since the last touch.
      const isKnown = awaited && seenOf(awaited).activeInHierarchy && map.moveOf(seenOf(awaited));
      const due = (isKnown ? [awaited] : map.dueThings).filter((thing) => !map.showsItself(thing));
      const shown = due.map(seenOf).filter((thing) => map.moveOf(thing));
      // Prefer an item that nothing covers. `Move.thing` is the node to touch, for example the panel with the item.
      const isFree = (thing: Node) => !isBuried(map.moveOf(thing)!.thing);
      this.overlooked = shown.find(isFree) ?? shown[0] ?? null;
      // Show the hand before the item hops, because some items hop aside.
      if (this.overlooked) this.lead(this.overlooked, true);
    }
    const hopping = this.overlooked ?? (hasHopped ? null : awaited);
    if (hopping) hop(hopping);
    else {
      this.turns++;
      map.showDue(this.ledSeconds || this.turns % 2 ? 'move' : 'hop');
    }
  }

  /**
   * Called when a touch begins. Notes whether the player follows the hand, and removes a hand that points at an overlooked
   * item.
   */
  private giveWay({ target }: Touch) {
    if (!this.shown || !isIn(target, this.shown)) this.follows = 0;
    // Without a new hand, this is another stroke of the same move.
    else if (this.isHelped) this.follows++;
    this.isHelped = false;
    this.pressed = clock.play;
    if (this.overlooked && this.hand?.isValid) this.hand.destroy();
    this.overlooked = null;
  }

  /** Shows a hand for this item until it is touched. The hand comes back if the item is still due after that. */
  private lead(thing: Node | null, isIdle: boolean) {
    if (thing !== this.led && this.hand?.isValid) this.hand.destroy();
    this.led = thing;
    if (!isIdle || !thing?.activeInHierarchy || this.isPointing || clock.play < this.signSince + PAUSE_SECONDS) return;
    const move = this.map.moveOf(thing);
    if (!move) return;
    const { view, bg } = this.map;
    // Buttons lie above the level. If a hand that points at a button were in `view`, the button would hide the hand.
    const isButton = !isIn(thing, view) && !isIn(thing, bg);
    this.hand = show(move, isButton ? undefined : view);
  }
}
