// The events through which the parts of the game communicate.

// Level flow, handled by the game state.
export const GAME_STATE_START = 'GAME_STATE_START';
export const GAME_STATE_OVER = 'GAME_STATE_OVER';
export const GAME_STATE_NEXT = 'GAME_STATE_NEXT';
export const GAME_STATE_REPLAY = 'GAME_STATE_REPLAY';

// A level: its items, its map, the game screen and its windows.
export const LEVEL_ITEM_NUM_CHANGE = 'LEVEL_ITEM_NUM_CHANGE';
export const ERROR_GAME_OVER = 'ERROR_GAME_OVER';
export const SHOW_AREA_TIPS_NODE = 'SHOW_AREA_TIPS_NODE';
export const GAME_LEVEL_END = 'GAME_LEVEL_END';
export const COUNTDOWN_OVER = 'COUNTDOWN_OVER';
export const ONLY_SHOW_TAIL = 'ONLY_SHOW_TAIL';
export const SHOW_COUNTDOWN_TIME = 'SHOW_COUNTDOWN_TIME';
export const SHOW_MIAO_ANIM = 'SHOW_MIAO_ANIM';
export const SHOW_CAT_EMO = 'SHOW_CAT_EMO';
export const SHOW_GAME_BTN = 'SHOW_GAME_BTN';
export const ADD_COUNTDOWN_TIME = 'ADD_COUNTDOWN_TIME';
export const GAME_ADD_TIME_OVER = 'GAME_ADD_TIME_OVER';
export const GAME_TO_PAUSE = 'GAME_TO_PAUSE';
export const GAME_TO_START = 'GAME_TO_START';
export const SHOW_BUBBLE_NODE = 'SHOW_BUBBLE_NODE';

// Changes of the saved progress.
export const POWER_CHANGE = 'POWER_CHANGE';
export const POWER_COUNTDOWN = 'POWER_COUNTDOWN';
export const NEW_LEVEL_CHANGE = 'NEW_LEVEL_CHANGE';
export const HAS_NEW_CAT_CHANGE = 'HAS_NEW_CAT_CHANGE';
export const InfinitePowerVideoNumChange = 'InfinitePowerVideoNumChange';
export const OPEN_ALL_LEVEL_VideoNumChange = 'OPEN_ALL_LEVEL_VideoNumChange';
export const LEVEL_CHANGED = 'LEVEL_CHANGED';
export const ADD_CAT_GOODS = 'ADD_CAT_GOODS';
export const CAT_HOUSE_BG_CHANGE = 'CAT_HOUSE_BG_CHANGE';
export const CAT_TOOLS_CHANGE = 'CAT_TOOLS_CHANGE';
export const CAT_TOOLS_TIME_CHANGE = 'CAT_TOOLS_TIME_CHANGE';

// Every touch, whatever node receives it.
export const TOUCH_DOWN = 'TOUCH_DOWN';
export const TOUCH_MOVE = 'TOUCH_MOVE';
export const TOUCH_UP = 'TOUCH_UP';

// The loading overlay.
export const SHOW_TRANSITION = 'SHOW_TRANSITION';
export const HIDE_TRANSITION = 'HIDE_TRANSITION';

// The cat house.
export const CLICK_CAT_TOOLS = 'CLICK_CAT_TOOLS';
export const USE_CAT_TOOLS = 'USE_CAT_TOOLS';

// The home screen.
export const SHOW_VIDEO_LOCK_LEVEL = 'SHOW_VIDEO_LOCK_LEVEL';

// Levels with electricity.
export const SHORT_CUT = 'SHORT_CUT';
