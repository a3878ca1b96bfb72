// y of the table's far edge, from the middle of the screen. The table hides the lower part of what is behind it.

export const EDGE = 4;
