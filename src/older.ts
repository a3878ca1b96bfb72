// Polyfills for older browsers. The README lists the supported browsers. In the tsconfig.json beside this file, `lib`
// contains only functions that all of them have or that are added here. So the compiler rejects newer functions.

declare global {
  interface ReadonlyArray<T> {
    findLast<S extends T>(test: (value: T, place: number, list: readonly T[]) => value is S): S | undefined;
    findLast(test: (value: T, place: number, list: readonly T[]) => unknown): T | undefined;
  }
  interface Array<T> extends ReadonlyArray<T> {}
}

function give(kind: object, name: string, value: unknown) {
  if (!(name in kind)) Object.defineProperty(kind, name, { value, writable: true, configurable: true });
}

type List = ArrayLike<unknown>;

function at(this: List, place: number) {
  return this[place < 0 ? this.length + place : place];
}

function findLast(this: List, test: (value: unknown, place: number, list: List) => unknown) {
  for (let place = this.length - 1; place >= 0; place--) if (test(this[place], place, this)) return this[place];
}

for (const kind of [Array.prototype, String.prototype]) give(kind, 'at', at);
give(Array.prototype, 'findLast', findLast);

export {};
