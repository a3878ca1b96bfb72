// What a value is, and copies of it.

export const isFunction = (value: unknown): value is (...args: never[]) => unknown => typeof value === 'function';

export const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

export function isEmpty(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  return isObject(value) && Object.keys(value).length === 0;
}

/** Whether a path leads to a server. */
export const isRemote = (path: string) => path.includes('http');

export const deepCopy = <T>(value: T): T => JSON.parse(JSON.stringify(value));
export const cloneObject = deepCopy;

/** What `from` holds, inherited members included, is the same in `to` afterwards. */
export function copy<From extends object, To extends object>(from: From, to: To): To & From {
  for (const key in from) Object.assign(to, { [key]: from[key] });
  return to as To & From;
}

/** The game knows no such hosts. */
export const isWeChat = () => false;
export const isQQPlay = () => false;
