// Positions of the computer's case and its cable.

/** The middle of the space behind the glass lid. Above this space, the case has a bar with lamps. */
export const INSIDE = { x: -150, y: -34 };
export const CASE = { x: INSIDE.x, y: INSIDE.y + 18, width: 450, height: 446 };
export const LID = { ...INSIDE, width: 424, height: 376 };

/** x of each lamp in the upper bar, relative to the middle of the bar. There is one lamp for each part. */
export const LAMPS = [-150, -100, -50, 0, 50, 100, 150];
export const LAMPS_Y = CASE.y + CASE.height / 2 - 27;

/** Where the cable leaves the case, where the plug lies at the start, and where the socket is. */
export const CABLE = { start: [72, -150], rest: [350, -262], socket: [596, 40] } as const;
