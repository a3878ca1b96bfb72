// Where no tool is due, hands show what to do: each until its thing is touched, and again to whoever stops.

import type { Action, Node } from '../../../engine';
import { pointAt } from '../guide/pointing';
import type { Track } from './steps';

/** What hands point at in a step. */
export class Sign {
  private hand: Node | null = null;

  constructor(
    /** One after the other, as long as they are left. */
    private readonly things: Node[],
    private readonly motion: Action,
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

  show() {
    const { thing } = this;
    if (this.hand?.isValid || !thing?.activeInHierarchy) return;
    this.hand = pointAt(thing, this.motion, this.layer);
  }

  end() {
    if (this.hand?.isValid) this.hand.destroy();
  }
}

export class Pointers {
  private signs: Sign[] = [];

  /** Of several things a hand goes on to the next, as long as one is left. It ends with the step of that list. */
  add(things: Node[], motion: Action, isLeft: Sign['isLeft'], track: Track | undefined, layer?: Node) {
    const sign = new Sign(things, motion, isLeft, track, layer);
    sign.show();
    this.signs.push(sign);
  }

  /** The hands come back, or go on to what is still left. */
  show() {
    for (const sign of this.signs) sign.show();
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
