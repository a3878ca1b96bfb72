// Modules that the build generates.

declare module '*?sheet' {
  const sheet: import('./engine/picture').SheetData;
  export default sheet;
}

declare module 'virtual:letters' {
  /** The parts of the font. Those that the first screens need come first. */
  export const faces: { family: string; url: string }[];
}
