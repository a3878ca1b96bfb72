// Data that levels, items and the game screen pass to each other.

import type { Node } from '../../engine';

/** Data that the game screen passes to a level map. */
export interface LevelMapData {
  /** Called when the map has moved into the screen. */
  cb?: () => void;
  resID: number;
}

/** Data that a level map passes to each of its items. Other differences between items are set with `setRules`. */
export interface LevelItemData {
  /**
   * Identifies the counter that the item reports to: the `uuid` of the map's node, or of a container. Empty if nothing
   * counts the item.
   */
  uuid: string;
  /** The places in which the item fits. */
  targetNodeArr: Node[];
  /** Over this node, a held item turns to the angle of its place. */
  areaNode?: Node | null;
}

/** Reports that an item was put in its place, or taken out of it. */
export interface ItemNumChangeData {
  isAdd: boolean;
  uuid: string;
  node?: Node;
  isPutOverCanMove?: boolean;
}

export interface Mistake {
  /** The item or tool in the player's hand. */
  by: Node;
}

declare module '../../host/bus' {
  interface Payloads {
    /** An item was put in its place, or taken out of it. */
    LEVEL_ITEM_NUM_CHANGE: ItemNumChangeData;
    /**
     * The player made a mistake. The level is lost only when no more mistakes are forgiven.
     *
     * Some levels count time or lives themselves. They also send this event when the player declines more time or
     * lives.
     */
    ERROR_GAME_OVER: Mistake | null;
    /** True: an item was picked up. False: it was released. */
    SHOW_AREA_TIPS_NODE: boolean;
    /** The ending of the level has begun. True if the level was won. */
    GAME_LEVEL_END: boolean;
    /**
     * The level is lost.
     * - True: The cat's tail does not sweep across the screen immediately.
     * - False: The player made a mistake.
     * - Null: There was another cause, such as the time.
     *
     * This game treats false and null alike, but other games may not.
     */
    COUNTDOWN_OVER: boolean | null;
    /** Seconds left on the clock. */
    SHOW_COUNTDOWN_TIME: number;
    /** The cat looks in from above and meows. */
    SHOW_MIAO_ANIM: null;
    /** Shows the cat's face: happy for true, angry for false. */
    SHOW_CAT_EMO: boolean;
    /** Shows or hides the buttons around the level. */
    SHOW_GAME_BTN: boolean;
    /** The cat's tail sweeps across the screen, unless the payload is true. Only future games send true. */
    ONLY_SHOW_TAIL: boolean | null;
    /** The player declined the offer of more time. */
    GAME_ADD_TIME_OVER: null;
    /** Stops the clocks of the level. */
    GAME_TO_PAUSE: null;
    /** Starts the clocks again. */
    GAME_TO_START: null;
    /** The panel with the bubble wrap opens (true) or closes (false). */
    SHOW_BUBBLE_NODE: boolean;
    /** There was a short circuit. */
    SHORT_CUT: null;
  }
}
