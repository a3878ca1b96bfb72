// Modules that the build makes.

declare module '*?sheet' {
  const sheet: import('./engine/picture').SheetData;
  export default sheet;
}
