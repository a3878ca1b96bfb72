// What items need from their level. Every level map implements this interface, so items do not depend on the map's
// class.

import type { Component, Node } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { Help, Move } from '../guide/pointing';
import type { Reason } from './reason';

export interface Level extends Component {
  /** Everything except the room, scaled to fit the window. Held items become its children. */
  readonly view: Node;
  /** Parent of the places. */
  readonly hideItemNode: Node;
  /** Parent of the items to put away. */
  readonly showItemNode: Node;
  /** Parent of the items to throw away. */
  readonly dropItemNode: Node;
  /** All items, wherever they are in the tree at the moment. */
  readonly things: readonly Node[];
  thing(name: string): Node | null;
  /** The items with which something can be done now. */
  readonly dueThings: Node[];
  /** Returns the move that would currently count for this item, or null if there is none. */
  moveOf(thing: Node): Move | null;
  /** Helps the player with one of the `dueThings`. */
  showDue(help: Help): void;
  readonly guide: {
    /** Lets this item hop until the next touch. */
    remindOf(thing: Node): void;
    /** Shows at once what to do with this item. */
    showWayOf(thing: Node): void;
    /** Replaces the current sign. `sign` is a hand or a pale copy of a tool that tells the player to take `thing`. */
    raise(sign: Node, thing: Node): void;
    /** The item that the current sign tells the player to take. Null if no sign is visible. */
    readonly shows: Node | null;
  };
  /** The buttons that lie over the level. */
  readonly buttons: Node[];
  /** Whether the player can no longer move anything. */
  readonly isOver: boolean;
  /** Whether the win is certain. */
  readonly isWon: boolean;
  /** Whether the player has picked up anything yet. */
  isBegun: boolean;
  /** The current count: how many items are in their places, for example. */
  readonly itemNumCur: number;
  /** The count at which the level is won. */
  readonly itemNumTotal: number;
  /** For levels with `levelOrderItem`: whether the item with this number has counted. */
  readonly mOrderObj: Record<number, boolean>;
  /** Why the level was lost. */
  reason: Reason;
}

/** Returns the current level. */
export const levelNow = () => Lite.myGame.map as Level;
