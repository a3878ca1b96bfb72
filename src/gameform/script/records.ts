// Records that levels, items and the game screen hand to each other.

import type { Node, Point } from '../../engine';

/** What the game screen shows a level map with. */
export interface LevelMapData {
  /** To be called when the map has come in. */
  cb?: () => void;
  resID: number;
}

/** What a level map gives each of its items. */
export interface LevelItemData {
  /** The counter that the item reports to: the map's node, or a container's. */
  uuid: string;
  /** Where the item may go, in the order in which the places are tried. */
  targetNodeArr: Node[];
  /** Within this box a held item turns as it will lie. */
  areaNode?: Node | null;
  /** A placed item may be picked up again. */
  isPutOverCanMove?: boolean;
  /** An item that misses goes home; otherwise it stays where it was dropped. */
  missGoes?: 'home';
  /** A placed item moves into this node. */
  initParent?: Node | null;
  /** The item that must be in place first, or to which this one is fastened. */
  bindNode?: Node | null;
  bindAddPos?: Point;
  bookNode?: Node | null;
  /** Its children are surfaces on which a dropped item may lie without being placed. */
  canPutNode?: Node | null;
}

/** What a level may say of an item besides what every item is given. */
export type ItemData = Partial<LevelItemData>;

/** An item's report that it has come to its place, or left it. */
export interface ItemNumChangeData {
  isAdd: boolean;
  uuid: string;
  node?: Node;
  isPutOverCanMove?: boolean;
}

export interface Mistake {
  /** The cat's tail does not sweep. */
  isNoShow?: true;
  /** What was in the hand. */
  by?: Node;
}

declare module '../../host/bus' {
  interface Payloads {
    LEVEL_ITEM_NUM_CHANGE: ItemNumChangeData;
    ERROR_GAME_OVER: Mistake | null;
    SHOW_AREA_TIPS_NODE: boolean;
    /** Whether it was won. */
    GAME_LEVEL_END: boolean;
    COUNTDOWN_OVER: boolean | null;
    SHOW_COUNTDOWN_TIME: number;
    SHOW_MIAO_ANIM: null;
    SHOW_CAT_EMO: boolean;
    SHOW_GAME_BTN: boolean;
    ONLY_SHOW_TAIL: boolean | null;
    GAME_ADD_TIME_OVER: null;
    GAME_TO_PAUSE: null;
    GAME_TO_START: null;
    SHOW_BUBBLE_NODE: boolean;
    BUBBLE_DATA_CHANGE: number;
    SHOW_PLUG: boolean;
    SHORT_CUT: null;
    HIDE_BUBBLE: null;
  }
}
