// Where the suitcase is, and what lies in which part of a bag.

/** The lower half, in which everything is packed: its lining, and the shell around it. */
export const LINING = { x: 0, y: -30, width: 620, height: 334 };
export const SHELL = { x: 0, y: -30, width: 690, height: 404 };
/** Here the lid folds. */
export const HINGE = SHELL.y + SHELL.height / 2;
/** Seen at a slant. */
export const LID = { width: 690, height: 108 };

/** The washbag, from its middle. */
export const WASHBAG = { width: 350, height: 214 };
export const POUCH = { x: -72, y: 0, width: 184, height: 174 };
/** What belongs behind the zip. */
export const WET = ['口红', '洗面奶', '粉扑'];
export const ZIP = { x: 38, top: 62, bottom: -62 };

export const WALLET = { width: 250, height: 136 };
