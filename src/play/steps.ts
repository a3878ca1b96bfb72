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

/** An arrow to that thing, even where others have its name. */
export const wayTo = (thing: { toWorld: () => Spot }) => ` (→${placeOf(thing.toWorld())})`;

/**
 * What it is about, the button that is pressed for it, and how often; or, where it is touched itself, where it goes.
 * `hand.mark('3 零钱 "50-36=14"')` also says something under its picture.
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

/** What the steps of a page have led to: as large as they are, as tall as the page beside them, or as wide below them. */
export type Ending = 'large' | 'wide' | undefined;

/** `hand.mark('hint "三位客人都一样"')` says something under the last picture of a page, too. */
export function pageOf(mark: string) {
  const [isPage, ending, says] = /^(?:end|hint(?: (large|wide))?(?: "(.+)")?)$/.exec(mark) ?? [];
  return isPage === undefined ? null : { ending: ending as Ending, says };
}

/** From there on a level only repeats what has been told. */
export const ENOUGH = 'hint enough';
