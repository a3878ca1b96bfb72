// Positions and sizes of the hoof and the basin.

/** The factor by which the drawings of the hoof are enlarged. */
export const SIZE = 1.12;

/** The basin for everything that comes off the hoof. Its rim is at `y + rim`, and the surface of its water at `y + water`. */
export const BASIN = { x: 96, y: -286, rim: 96, water: 62 };

/** The middle of the layers that cover the whole hoof. */
export const COVER = { x: 0, y: -30 };
