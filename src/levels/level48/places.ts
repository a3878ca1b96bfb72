// Positions of the crocodile's teeth and eyes, relative to the middle of its mouth, with y upwards.

export interface Tooth {
  x: number;
  y: number;
  /** Degrees, counter-clockwise. The lower teeth are upside down. */
  angle: number;
  width: number;
}

const UPPER: Tooth[] = [-232, -170, -104, -36, 36, 104, 170, 232].map((x) => ({
  x,
  y: Math.round(92 - (x / 232) ** 2 * 72),
  angle: Math.round(-x / 12),
  width: Math.round(66 - Math.abs(x) / 16),
}));

const LOWER: Tooth[] = [-196, -132, -66, 0, 66, 132, 196].map((x) => ({
  x,
  y: Math.round(-142 + (x / 196) ** 2 * 60),
  angle: Math.round(180 + x / 12),
  width: Math.round(62 - Math.abs(x) / 16),
}));

const TEETH = [...UPPER, ...LOWER];

/** The missing teeth, lost on hard nuts. The player fills these gaps. */
export const GAPS = [UPPER[3]!, UPPER[6]!, LOWER[1]!];

export const GROWN = TEETH.filter((tooth) => !GAPS.includes(tooth));

/** The two teeth that had too many sweets. */
export const BAD = [LOWER[4]!, LOWER[5]!];

/** The point between the two bad teeth. */
export const BAD_PLACE = { x: 100, y: -130 };

export const EYES = [
  { x: -168, y: 226 },
  { x: 168, y: 226 },
] as const;
