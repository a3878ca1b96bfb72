// Modules that the build makes.

declare module '*?sheet' {
  const sheet: import('./engine/picture').SheetData;
  export default sheet;
}

declare module 'virtual:letters' {
  /** The parts of the typeface, those first that the first screens are written with. */
  export const faces: { family: string; url: string }[];
}
