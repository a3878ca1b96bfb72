// Records that screens, windows and the game state pass to each other.

/** How a level has ended. If `GAME_STATE_OVER` carries null instead, the player returns to the home screen. */
export interface GameResultData {
  isWin: boolean;
  /** The number of the level. Only future games use it. */
  level?: number;
}

export interface TransitionFormData {
  /** How the curtain covers the screen. 1: a panel slides down. Other values: strips grow from the upper edge. */
  type: number;
  /** Called once, when the screen is covered. */
  cb?: () => void;
  ID?: number;
}

export interface PowerWindowData {
  /** 1: one energy for each video. 2: three videos give unlimited energy for the rest of the day. */
  type: 1 | 2;
}

declare module '../../host/bus' {
  interface Payloads {
    GAME_STATE_START: number;
    GAME_STATE_OVER: GameResultData | null;
    GAME_STATE_NEXT: null;
    GAME_STATE_REPLAY: number;
    POWER_CHANGE: number;
    POWER_COUNTDOWN: number;
    /** The ID of a level that was unlocked. */
    LEVEL_CHANGED: number;
    /** The "new" badge of a category has changed. */
    NEW_LEVEL_CHANGE: null;
    HAS_NEW_CAT_CHANGE: null;
    InfinitePowerVideoNumChange: null;
    OPEN_ALL_LEVEL_VideoNumChange: null;
    ADD_CAT_GOODS: number;
    CAT_HOUSE_BG_CHANGE: number;
    CAT_TOOLS_CHANGE: number;
    CAT_TOOLS_TIME_CHANGE: number;
    CLICK_CAT_TOOLS: number;
    USE_CAT_TOOLS: number;
    SHOW_TRANSITION: null;
    HIDE_TRANSITION: null;
    /** The ID of a level that the game offers to unlock for a video. */
    SHOW_VIDEO_LOCK_LEVEL: number;
    ADD_COUNTDOWN_TIME: number;
    /** For future games: this game never sends it. */
    GAME_STATE_RESPAWN: { addTime: number };
  }
}
