// Where the table begins, from the middle of the screen. What sits behind it is not seen below.

export const EDGE = 4;
