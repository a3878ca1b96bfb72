// The moments of a playthrough that its hint tells one by one: `hand.mark('12 剪刀')`, a number and the thing it is about.

const STEP = /^\d+ (.+?)(?: \((\S+?)(?: ×(\d))?\))?(?: "(.+)")?$/;

/**
 * What it is about, the button that is pressed for it, and how often; or, where it is touched itself, where it goes.
 * `hand.mark('3 零钱 "50-36=14"')` also says something under its picture.
 */
export function stepOf(mark: string) {
  const [, thing, button, times = '1', says] = STEP.exec(mark) ?? [];
  if (!thing) return null;
  const goal = button === 'tap' ? '' : button?.startsWith('→') ? button.slice(1) : undefined;
  return { thing, goal, button: goal === undefined ? button : undefined, times: Number(times), says };
}

/** From there on a level only repeats what has been told. */
export const ENOUGH = 'hint enough';
