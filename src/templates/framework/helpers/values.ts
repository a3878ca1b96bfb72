// Checks and copies values.

import { deepCopy } from '../../../script/framework/utils/helpers/values';

export const isFunction = (value: unknown): value is (...args: never[]) => unknown => typeof value === 'function';

export const cloneObject = deepCopy;

/** Copies all members of `from` to `to`, including inherited ones. Returns `to`. */
export function copy<From extends object, To extends object>(from: From, to: To): To & From {
  for (const key in from) Object.assign(to, { [key]: from[key] });
  return to as To & From;
}

/** Always false: the game does not support this host. */
export const isWeChat = () => false;
/** Always false: the game does not support this host. */
export const isQQPlay = () => false;
