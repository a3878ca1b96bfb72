// Where things are on paws and hoofs drawn close up, from their middles, y upwards. Scenes may read it too.

/** The four toes of a paw, from the left; each has a claw. */
export const PAW_TOES = [
  { x: -112, y: 62, turn: 24 },
  { x: -42, y: 122, turn: 7 },
  { x: 42, y: 122, turn: -7 },
  { x: 112, y: 62, turn: -24 },
] as const;

/** The big pad. */
export const PAW_PAD = { x: 0, y: -40 } as const;
