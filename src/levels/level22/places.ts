// Where the cabinet and its fields are.

/** Its three fields, each behind a door of its own: by their middles. */
export const FIELD = { y: 58, height: 360 };
export const FIELDS = [
  { x: -310, width: 248 },
  { x: 0, width: 340 },
  { x: 310, width: 248 },
] as const;

const FOOT = FIELD.y - FIELD.height / 2;
/** Boards on which things stand, the lowest first. */
export const BOARDS = [FOOT, FOOT + 120, FOOT + 240] as const;

/** Latches and the display are on the plinth. */
export const PLINTH = -147;

export const WINDOW = { x: -566, y: 150, width: 150, height: 132 };
/** On the wall; its upper edge. */
export const SHELF = { x: 566, y: 92 };

/** Where the cable leaves the cabinet, where the plug lies, and where it belongs. */
export const START = { x: 440, y: -134 };
export const REST = { x: 528, y: -122 };
export const SOCKET = { x: 602, y: -18 };
/** Until somebody pulls it out, all of that is behind the cabinet. */
export const HIDDEN = -212;
/** There the plug's end peeks out below the cabinet. */
export const PEEK = { x: REST.x + HIDDEN, y: -190, width: 90, height: 50 };

/** Under what drips. */
export const PUDDLES = [
  { x: -470, y: -286 },
  { x: 416, y: -302 },
];

/** For what is wet; on the floor, near the edge. */
export const BASKET = { x: 590, y: -282 };
