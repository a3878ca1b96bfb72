// Whoever stops is shown how it goes on: what is due hops, and after a while a hand shows what to do with it.

import { clock, type Node, world } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { coversOf } from '../item/buried';
import type { Level } from '../level/Level';
import { seenOf } from '../level/sight';
import { hop } from '../motions';
import { type Move, show } from './pointing';

/** Without a touch the way is shown. */
const WONDERS_SECONDS = { first: 2.5, later: 8 };
const HOP_PAUSE_SECONDS = 2;
/** A hand shows the last thing sooner: it looks as if all were done. */
const LAST_THING_SECONDS = 2;

const isIn = (node: Node | null, holder: Node): boolean =>
  node !== null && (node === holder || isIn(node.parent, holder));

/** A level that can tell how it goes on. */
interface Guided extends Level {
  /** The room around the level; some things lie in it. */
  readonly bg: Node;
  /** What is due when nothing else is left. */
  readonly lastThing: Node | null;
  /** So often something hops before a hand shows what to do with it. */
  readonly hopsFirst: number;
  moveOf(thing: Node): Move | null;
  /** Whether no hand has to show what to do with a thing. */
  showsItself(thing: Node): boolean;
}

/** Watches whether anything is done, and points at what is due until the next touch. */
export class Guide {
  private readonly begun = clock.play;
  private shown = 0;
  private turn = 0;
  /** The thing that has to come first: the player has just tried something that waits for it. */
  private awaited: { node: Node; since: number } | null = null;
  /** How often something has hopped since it was last of any use, and the last touch before. */
  private hops = 0;
  private touched = 0;
  /** When the latest touch began. */
  private pressed = 0;
  /** What has hopped in vain. */
  private overlooked: Node | null = null;
  /** What it shows by a hand until that is touched, and that hand. */
  private led: Node | null = null;
  private hand: Node | null = null;
  /** The hand on the screen, or the likeness of a tool: never two at once. */
  private sign: Node | null = null;
  private signSince = 0;

  constructor(private readonly map: Guided) {
    bus.addListener(FrameworkEvent.TOUCH_DOWN, map, () => this.giveWay());
  }

  /** Lets that thing hop until the next touch. Whoever tries the same again has not seen it. */
  pointAt(node: Node) {
    this.hops = this.awaited?.node === node ? this.hops + 1 : 1;
    this.awaited = { node, since: world.fingers.last };
    this.shown = clock.play;
  }

  /** Whether anything shows at the moment what to do. */
  get isPointing() {
    return this.sign?.isValid === true && this.sign.activeInHierarchy;
  }

  /** What its hand shows at the moment. */
  get shows(): Node | null {
    return this.hand?.isValid ? this.led : null;
  }

  /** Another hand, or a likeness, has come: the one before it goes. */
  raise(sign: Node) {
    this.lower();
    this.sign = sign;
    this.signSince = clock.play;
  }

  lower() {
    if (this.sign?.isValid) this.sign.destroy();
    this.sign = null;
  }

  /** Behind a window nothing is shown; after it, the same goes on. */
  hide(isHidden: boolean) {
    if (this.sign?.isValid) this.sign.active = !isHidden;
  }

  watch() {
    const { map } = this;
    const { count, last } = world.fingers;
    const isIdle = !count && clock.play >= Math.max(last, this.begun) + LAST_THING_SECONDS;
    // Whoever is busy needs no hand, and nobody has to look for what is due.
    if (isIdle || this.hand?.isValid) this.lead(this.overlooked ?? map.lastThing, isIdle);
    if (count) return;
    if (this.awaited && this.pressed > this.awaited.since) this.awaited = null;
    if (last > this.touched && !this.awaited) this.hops = 0;
    this.touched = last;
    const patience = this.awaited ? HOP_PAUSE_SECONDS : map.isBegun ? WONDERS_SECONDS.later : WONDERS_SECONDS.first;
    const now = clock.play;
    if (now < Math.max(last, this.begun) + patience || now < this.shown + HOP_PAUSE_SECONDS) return;
    this.shown = now;
    this.remind(this.awaited?.node ?? null, ++this.hops > map.hopsFirst);
  }

  /** What is awaited hops, or else whatever is due. After enough of that a hand shows it, unless one shows something already. */
  private remind(awaited: Node | null, isOverlooked: boolean) {
    const { map } = this;
    if (isOverlooked && !this.isPointing) {
      const isKnown = awaited && map.moveOf(seenOf(awaited));
      const due = (isKnown ? [awaited] : map.dueThings).filter((thing) => !map.showsItself(thing));
      const shown = due.map(seenOf).filter((thing) => map.moveOf(thing));
      // Rather one that a finger finds.
      const isFree = (thing: Node) => !thing.state.tss || coversOf(thing).length === 0;
      this.overlooked = shown.find(isFree) ?? shown[0] ?? null;
      // Now, while it lies still: some things hop aside.
      if (this.overlooked) this.lead(this.overlooked, true);
    }
    const hopping = this.overlooked ?? (isOverlooked ? null : awaited);
    if (hopping) hop(hopping);
    else map.showDue(++this.turn);
  }

  /** Whoever touches anything needs no hand. */
  private giveWay() {
    this.pressed = clock.play;
    if (this.overlooked && this.hand?.isValid) this.hand.destroy();
    this.overlooked = null;
  }

  /** The hand stays until the thing is touched, and comes back if that was not enough. */
  private lead(thing: Node | null, isIdle: boolean) {
    if (thing !== this.led && this.hand?.isValid) this.hand.destroy();
    this.led = thing;
    if (!isIdle || !thing?.activeInHierarchy || this.isPointing || clock.play < this.signSince + HOP_PAUSE_SECONDS)
      return;
    const move = this.map.moveOf(thing);
    if (!move) return;
    const { view, bg } = this.map;
    // A button lies above the level, and so does its hand.
    const isButton = !isIn(thing, view) && !isIn(thing, bg);
    this.hand = show(move, isButton ? undefined : view);
  }
}
