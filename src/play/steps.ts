// The moments of a playthrough that its hint tells one by one: `hand.mark('12 剪刀')`, a number and the thing it is about.

const STEP = /^\d+ (.+?)(?: \((\S+?)(?: ×(\d))?\))?(?: "(.+)")?$/;

/** Where it is cut, or where it goes. */
const WAY = /^(?:\|([-\d,]+)|→(.+))$/;

interface Spot {
  x: number;
  y: number;
}

const placeOf = ({ x, y }: Spot) => `${Math.round(x - 667)},${Math.round(y - 375)}`;

/** The places of the window that get a ring, as `stepOf` reads them. */
export const ringsAt = (spots: Spot[]) => (spots.length ? ` (○${spots.map(placeOf).join('○')})` : '');

/** An arrow to that place of the window, or to that thing, even where others have its name. */
export const wayTo = (goal: Spot | { toWorld: () => Spot }) =>
  ` (→${placeOf('toWorld' in goal ? goal.toWorld() : goal)})`;

/**
 * What a step is about. `goal` is where it is dragged, "" if it is only tapped; `cut` is where a knife goes through it;
 * `button` is what is pressed for it instead. `tools/hint.ts` lists all that a mark can say.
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

/** The last picture of a page: as tall as the page, beside the steps, or as wide, below them. By default it is one of them. */
export type Ending = 'large' | 'wide' | undefined;

/** Said after the last page: from there on a level only repeats what has been told. */
export const ENOUGH = 'hint enough';

/** `hand.mark('hint "三位客人都一样"')` says something under the last picture of a page, too. */
export function pageOf(mark: string) {
  const [isPage, ending, says] = /^(?:end|hint(?: (large|wide))?(?: "(.+)")?)$/.exec(mark) ?? [];
  return isPage === undefined ? null : { ending: ending as Ending, says };
}
