// What a thing may ask of its level. The map of every level answers it; so whoever reads a thing needs to read no map.

import type { Component, Node } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { Reason } from './reason';

export interface Level extends Component {
  /** The scaled root; held things hang in it. */
  readonly view: Node;
  /** Holds the places. */
  readonly hideItemNode: Node;
  /** Holds the things that are to be put away. */
  readonly showItemNode: Node;
  /** Holds what is to be thrown away. */
  readonly dropItemNode: Node;
  /** All that is to be moved, wherever it hangs at the moment. */
  readonly things: readonly Node[];
  thing(name: string): Node | null;
  /** The things with which something can be done now. */
  readonly dueThings: Node[];
  /** Lets one of them hop. */
  showDue(turn?: number): void;
  readonly guide: {
    /** Lets that thing hop until the next touch. */
    pointAt(thing: Node): void;
    /** This shows the way now: what has shown it before goes. */
    raise(sign: Node): void;
    /** The thing that has to be taken now. */
    readonly shows: Node | null;
  };
  /** What lies over the level and takes touches. */
  readonly buttons: Node[];
  /** No finger moves anything any more. */
  readonly isOver: boolean;
  /** Something has been picked up. */
  isBegun: boolean;
  /** So much counts by now, and so much wins. */
  readonly itemNumCur: number;
  readonly itemNumTotal: number;
  /** Which ordered items have counted. */
  readonly mOrderObj: Record<number, boolean>;
  /** Why it was lost. */
  reason: Reason;
}

/** The level that is played. */
export const levelNow = () => Lite.myGame.map as Level;
