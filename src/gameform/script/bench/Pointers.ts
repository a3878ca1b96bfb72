// In steps without a tool, the guiding hand points at the things that the player has to touch. It disappears when the
// player touches such a thing, and returns when the player pauses.

import type { Action, Node } from '../../../engine';
import { moveOf } from '../guide/due';
import { type Move, show } from '../guide/pointing';
import type { Track } from './steps';

/** Things that the guiding hand points at during a step. */
export class Sign {
  private hand: Node | null = null;
  /** The thing that the hand points at. */
  private shown: Node | undefined;

  constructor(
    /** The hand points at the first of these for which `isLeft` returns true. */
    private readonly things: Node[],
    /** The motion of the hand. By default, what the player usually does with such a thing. */
    private readonly motion: Action | undefined,
    readonly isLeft: (thing: Node) => boolean,
    /** The list of steps to which the sign belongs. The sign ends with the current step of that list. */
    readonly track: Track | undefined,
    /** The node that the hand is added to, if it must be visible above other nodes. */
    private readonly layer?: Node,
  ) {}

  /** The thing that the hand points at. */
  get thing(): Node | undefined {
    return this.things.find((thing) => this.awaits(thing));
  }

  private awaits(thing?: Node) {
    return thing?.isValid === true && this.isLeft(thing);
  }

  /** Whether the hand points at a thing that the player still has to touch. */
  get isShown() {
    return this.hand?.isValid === true && this.awaits(this.shown);
  }

  /** Returns what the hand does with this thing; null if it does not point at this thing now. */
  moveOf(thing: Node): Move | null {
    if (thing !== this.thing) return null;
    return this.motion ? { thing, does: this.motion } : (moveOf(thing) ?? { thing });
  }

  /** Shows the hand. Returns false if there is nothing to point at. */
  show(): boolean {
    const { thing } = this;
    const move = thing?.activeInHierarchy && this.moveOf(thing);
    if (!move) return false;
    this.hand = show(move, this.layer);
    this.shown = thing;
    return true;
  }

  end() {
    this.hand?.destroy();
  }
}

export class Pointers {
  private signs: Sign[] = [];

  /**
   * Lets the guiding hand point at the first of these things for which `isLeft` returns true. The hand stops pointing
   * when the current step of `track` ends.
   */
  add(things: Node[], motion: Action | undefined, isLeft: Sign['isLeft'], track: Track | undefined, layer?: Node) {
    this.signs.push(new Sign(things, motion, isLeft, track, layer));
    this.show();
  }

  /** Shows a hand at the first thing that the player still has to touch, unless a hand is already there. */
  show() {
    if (this.signs.some(({ isShown }) => isShown)) return;
    // A hand may still point at a thing that is done. It has appeared while a finger was already on the thing.
    for (const sign of this.signs) sign.end();
    this.signs.some((sign) => sign.show());
  }

  moveOf(thing: Node): Move | null {
    for (const sign of this.signs) {
      const move = sign.moveOf(thing);
      if (move) return move;
    }
    return null;
  }

  end(track: Track) {
    for (const sign of this.signs) if (sign.track === track) sign.end();
    this.signs = this.signs.filter((sign) => sign.track !== track);
  }

  /** The things that the hand points at now or next. */
  get things(): Node[] {
    return this.signs.flatMap(({ thing }) => thing ?? []);
  }
}
