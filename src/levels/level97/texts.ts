// Old sayings on a wall. Most of them have an extra stroke.

interface Saying {
  text: string;
  x: number;
  y: number;
  /** The index of the character with the extra stroke, and the path of this stroke in a square of 300 × 300 units. */
  wrong?: { at: number; stroke: string };
}

export const SIZE = 118;
export const PITCH = 130;

export const SAYINGS: Saying[] = [
  { text: '大吉大利', x: -300, y: 98, wrong: { at: 0, stroke: 'M232 28L262 54' } },
  { text: '王者归来', x: 300, y: 98, wrong: { at: 0, stroke: 'M226 186L258 204' } },
  { text: '木已成舟', x: -300, y: -40, wrong: { at: 0, stroke: 'M100 236L212 230' } },
  { text: '万众一心', x: 300, y: -40, wrong: { at: 3, stroke: 'M214 58L112 226' } },
  { text: '画蛇添足', x: -300, y: -178 },
];

/** Position of the snake. It is beside the last saying, which means "to paint feet on a snake". */
export const SNAKE = { x: 300, y: -172 };
/** x of the snake's two pairs of feet, relative to the snake. Snakes have no feet, so the player wipes them off. */
export const FEET = [-46, 166];

export const placeOf = ({ text, x, y }: Saying, at: number) => ({ x: x + (at - (text.length - 1) / 2) * PITCH, y });
