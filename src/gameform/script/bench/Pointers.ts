// Where no tool is due, a hand shows what to do, until its thing is touched, and again to whoever stops.

import type { Action, Node } from '../../../engine';
import { moveOf } from '../guide/due';
import { type Move, show } from '../guide/pointing';
import type { Track } from './steps';

/** What hands point at in a step. */
export class Sign {
  private hand: Node | null = null;

  constructor(
    /** One after the other, as long as they are left. */
    private readonly things: Node[],
    /** What it does with them, where that is not what is done with such things anyway. */
    private readonly motion: Action | undefined,
    readonly isLeft: (thing: Node) => boolean,
    /** The list of steps it belongs to: it ends with that list's step. */
    readonly track: Track | undefined,
    /** Where the hand has to be seen over other things. */
    private readonly layer?: Node,
  ) {}

  /** The thing at which it points: the first that is left. */
  get thing(): Node | undefined {
    return this.things.find((thing) => thing.isValid && this.isLeft(thing));
  }

  get isShown() {
    return this.hand?.isValid === true;
  }

  /** What is done with that thing, if it is its turn. */
  moveOf(thing: Node): Move | null {
    if (thing !== this.thing) return null;
    return this.motion ? { thing, does: this.motion } : (moveOf(thing) ?? { thing });
  }

  /** Answers whether there is anything to point at. */
  show(): boolean {
    const { thing } = this;
    const move = thing?.activeInHierarchy && this.moveOf(thing);
    if (!move) return false;
    this.hand = show(move, this.layer);
    return true;
  }

  end() {
    if (this.isShown) this.hand!.destroy();
  }
}

export class Pointers {
  private signs: Sign[] = [];

  /** Of several things a hand goes on to the next, as long as one is left. It ends with the step of that list. */
  add(things: Node[], motion: Action | undefined, isLeft: Sign['isLeft'], track: Track | undefined, layer?: Node) {
    this.signs.push(new Sign(things, motion, isLeft, track, layer));
    this.show();
  }

  /** The hand comes back, or goes on to what is still left. */
  show() {
    if (!this.signs.some(({ isShown }) => isShown)) this.signs.some((sign) => sign.show());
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

  /** At what they point. */
  get things(): Node[] {
    return this.signs.flatMap(({ thing }) => thing ?? []);
  }
}
