// Modules that the build makes.

declare module '*?sheet' {
  const sheet: import('./engine/picture').SheetData;
  export default sheet;
}

declare module 'virtual:letters' {
  /** The typeface, to be loaded before the first text shows. */
  export const url: string;
  export const family: string;
}
