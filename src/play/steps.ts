// Reads and writes marks, which become the steps of a hint. For example, '12 剪刀' is step 12, with scissors.

const STEP = /^\d+ (.+?)(?: \((\S+?)(?: ×(\d))?\))?(?: "(.+)")?$/;

/** Part of a mark: "|" and the line of a cut, or "→" and the goal of an item. */
const WAY = /^(?:\|([-\d,]+)|→(.+))$/;

interface Spot {
  x: number;
  y: number;
}

const placeOf = ({ x, y }: Spot) => `${Math.round(x - 667)},${Math.round(y - 375)}`;

/** Returns the part of a mark that makes the hint show rings around these positions on the screen. */
export const ringsAt = (spots: Spot[]) => (spots.length ? ` (○${spots.map(placeOf).join('○')})` : '');

/** Returns the part of a mark that draws an arrow. Uses positions, because several nodes can have the same name. */
export const wayTo = (goal: Spot | { toWorld: () => Spot }) =>
  ` (→${placeOf('toWorld' in goal ? goal.toWorld() : goal)})`;

/**
 * Returns the parts of a mark such as '2 插头 (→插座)'. Null if the mark is no step. `tools/hint.ts` explains all marks.
 */
export function stepOf(mark: string) {
  const [, thing, button, times = '1', says] = STEP.exec(mark) ?? [];
  if (!thing) return null;
  const [touch = '', ...rings] = button?.split('○') ?? [];
  const [, cut, way] = WAY.exec(touch) ?? [];
  const goal = touch === 'tap' ? '' : way;
  const isPressed = !!touch && goal === undefined && !cut;
  const pressed = isPressed ? touch.replace('↻', '') : undefined;
  return { thing, goal, cut, rings, button: pressed, isTurned: touch.startsWith('↻'), times: Number(times), says };
}

/** Size of the last picture of a hint page: 'large' fills the height, 'wide' the width. */
export type Ending = 'large' | 'wide' | undefined;

/** The mark after which the level only repeats the steps of the hint. */
export const ENOUGH = 'hint enough';

/** Reads a mark that ends a page of the hint, such as 'hint wide "三位客人都一样"'. Returns null for other marks. */
export function pageOf(mark: string) {
  const [isPage, ending, says] = /^(?:end|hint(?: (large|wide))?(?: "(.+)")?)$/.exec(mark) ?? [];
  return isPage === undefined ? null : { ending: ending as Ending, says };
}
