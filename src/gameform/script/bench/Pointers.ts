// Where no tool is due, hands show what to do: each until its thing is touched, and again to whoever stops.

import type { Action, Node } from '../../../engine';
import { Sign } from './pointing';
import type { Track } from './steps';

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
