// Records that levels, items and the game screen hand to each other.

import type { Node } from '../../engine';

/** What the game screen shows a level map with. */
export interface LevelMapData {
  /** To be called when the map has come in. */
  cb?: () => void;
  resID: number;
}

/** What a level map supplies each of its items with. All that differs from item to item is a rule. */
export interface LevelItemData {
  /** The counter that the item reports to: the map's node, or a container's. */
  uuid: string;
  /** Where the item may go, in the order in which the places are tried. */
  targetNodeArr: Node[];
  /** Within this box a held item turns as it will lie. */
  areaNode?: Node | null;
}

/** An item's report that it has come to its place, or left it. */
export interface ItemNumChangeData {
  isAdd: boolean;
  uuid: string;
  node?: Node;
  isPutOverCanMove?: boolean;
}

export interface Mistake {
  /** What was in the hand. */
  by: Node;
}

declare module '../../host/bus' {
  interface Payloads {
    /** A thing has come to its place, or left it. */
    LEVEL_ITEM_NUM_CHANGE: ItemNumChangeData;
    /** A mistake. The level is lost only when no more mistakes are forgiven. */
    ERROR_GAME_OVER: Mistake | null;
    /** True: a thing has been picked up. False: it was let go. */
    SHOW_AREA_TIPS_NODE: boolean;
    /** Whether it was won. */
    GAME_LEVEL_END: boolean;
    /**
     * The level is lost, and the cat's tail sweeps, unless it is true: then somebody else shows the loss, or one first sees what
     * was wrong. Null says that the time is over, and false that it was a mistake; that is a promise to games to come, and
     * nobody here tells them apart.
     */
    COUNTDOWN_OVER: boolean | null;
    /** Seconds left. */
    SHOW_COUNTDOWN_TIME: number;
    /** Time is short: the cat looks up and meows. */
    SHOW_MIAO_ANIM: null;
    /** The cat pops up: happy, or (false) cross. */
    SHOW_CAT_EMO: boolean;
    /** Shows or hides the buttons around the level. */
    SHOW_GAME_BTN: boolean;
    /** The cat's tail sweeps, and nothing else happens. True: not even that; games to come may send it. */
    ONLY_SHOW_TAIL: boolean | null;
    /** The offer of more time was declined. */
    GAME_ADD_TIME_OVER: null;
    /** The level's clocks stop. */
    GAME_TO_PAUSE: null;
    /** They go on. */
    GAME_TO_START: null;
    /** The panel with the bubble wrap opens or closes. */
    SHOW_BUBBLE_NODE: boolean;
    /** A short circuit. */
    SHORT_CUT: null;
  }
}
