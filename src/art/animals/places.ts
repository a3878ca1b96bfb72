// Positions on the close-up of a paw, measured from its centre, with y upwards. This file draws nothing, so scenes can
// import it.

/** The toes of a paw from left to right. Each has a claw. */
export const PAW_TOES = [
  { x: -112, y: 62, turn: 24 },
  { x: -42, y: 122, turn: 7 },
  { x: 42, y: 122, turn: -7 },
  { x: 112, y: 62, turn: -24 },
] as const;

export const PAW_PAD = { x: 0, y: -40 } as const;
