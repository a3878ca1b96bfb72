// Positions and sizes of the suitcase and the bags.

/** The lining of the suitcase's lower half, in which everything is packed. */
export const LINING = { x: 0, y: -30, width: 620, height: 334 };
/** The shell of the lower half, around the lining. */
export const SHELL = { x: 0, y: -30, width: 690, height: 404 };
/** y of the hinge of the lid, at the upper edge of the shell. */
export const HINGE = SHELL.y + SHELL.height / 2;
/** The open lid, seen at a slant. */
export const LID = { width: 690, height: 108 };

/** The open washbag. `POUCH` and `ZIP` are measured from its middle. */
export const WASHBAG = { width: 350, height: 214 };
export const POUCH = { x: -72, y: 0, width: 184, height: 174 };
/** Items that belong behind the zip. */
export const WET = ['口红', '洗面奶', '粉扑'];
export const ZIP = { x: 38, top: 62, bottom: -62 };

/** The open wallet. */
export const WALLET = { width: 250, height: 136 };
