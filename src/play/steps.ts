// Reads and writes marks, from which `tools/hint.ts` makes the steps of a hint. `hand.mark('12 剪刀')` marks step 12,
// which is about the scissors.

const STEP = /^\d+ (.+?)(?: \((\S+?)(?: ×(\d))?\))?(?: "(.+)")?$/;

/** A cut or an arrow in the brackets of a mark. A cut is "|" and its line. An arrow is "→" and the goal of the item. */
const WAY = /^(?:\|([-\d,]+)|→(.+))$/;

interface Spot {
  x: number;
  y: number;
}

const placeOf = ({ x, y }: Spot) => `${Math.round(x - 667)},${Math.round(y - 375)}`;

/** Returns the part of a mark that makes the hint show rings around these positions on the screen. */
export const ringsAt = (spots: Spot[]) => (spots.length ? ` (○${spots.map(placeOf).join('○')})` : '');

/**
 * Returns the part of a mark that draws an arrow to a position on the screen or to a node. The mark contains a
 * position even for a node, because several nodes can have the same name.
 */
export const wayTo = (goal: Spot | { toWorld: () => Spot }) =>
  ` (→${placeOf('toWorld' in goal ? goal.toWorld() : goal)})`;

/**
 * Returns the parts of a mark such as '2 插头 (→插座)', or null if the mark is no step.
 * - `goal`: where the item is dragged, or "" if the item is only tapped
 * - `cut`: the line of a knife
 * - `button`: what the player presses instead of the item
 *
 * `tools/hint.ts` explains all marks.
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

/**
 * The size of the last picture of a hint page. By default, this picture is as large as a step.
 * - 'large': as tall as the page, beside the steps
 * - 'wide': as wide as the page, below the steps
 */
export type Ending = 'large' | 'wide' | undefined;

/** The mark that ends the hint before the level ends. The rest of the level only repeats the steps of the hint. */
export const ENOUGH = 'hint enough';

/**
 * Reads a mark that ends a page of the hint, such as `hand.mark('hint wide "三位客人都一样"')`. Returns null for all other
 * marks.
 * - `ending`: the size of the last picture
 * - `says`: the words below this picture
 */
export function pageOf(mark: string) {
  const [isPage, ending, says] = /^(?:end|hint(?: (large|wide))?(?: "(.+)")?)$/.exec(mark) ?? [];
  return isPage === undefined ? null : { ending: ending as Ending, says };
}
