// y of the table's far edge, relative to the middle of the screen. The table hides everything behind it below this
// line.

export const EDGE = 4;
