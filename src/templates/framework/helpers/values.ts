// What a value is, and copies of it.

import { deepCopy } from '../../../script/framework/utils/helpers/values';

export const isFunction = (value: unknown): value is (...args: never[]) => unknown => typeof value === 'function';

export const cloneObject = deepCopy;

/** What `from` holds, inherited members included, is the same in `to` afterwards. */
export function copy<From extends object, To extends object>(from: From, to: To): To & From {
  for (const key in from) Object.assign(to, { [key]: from[key] });
  return to as To & From;
}

/** Always false: the game knows no such host. */
export const isWeChat = () => false;
/** Always false: the game knows no such host. */
export const isQQPlay = () => false;
