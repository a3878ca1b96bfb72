// Checks and copies values.

export const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

export function isEmpty(value: unknown): boolean {
  if (value === null || value === undefined || value === '') return true;
  return isObject(value) && Object.keys(value).length === 0;
}

/** Whether a path is a URL. */
export const isRemote = (path: string) => path.includes('http');

export const deepCopy = <T>(value: T): T => JSON.parse(JSON.stringify(value));
