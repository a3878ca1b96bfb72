// The computer's case on its desk, and its cable.

/** The middle of what is behind the glass; the case is higher by its upper bar. */
export const INSIDE = { x: -150, y: -34 };
export const CASE = { x: INSIDE.x, y: INSIDE.y + 18, width: 450, height: 446 };
export const LID = { ...INSIDE, width: 424, height: 376 };

/** In its upper bar: one for each part, by their places from its middle. */
export const LAMPS = [-150, -100, -50, 0, 50, 100, 150];
export const LAMPS_Y = CASE.y + CASE.height / 2 - 27;

/** Where the cable leaves the case, where the plug lies, and where the socket is. */
export const CABLE = { start: [72, -150], rest: [350, -262], socket: [596, 40] } as const;
