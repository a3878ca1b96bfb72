// Modules that the build makes.

declare module 'virtual:tables' {
  const file: import('./sheets/SheetManager').DataFile;
  export default file;
}

declare module 'virtual:scripts' {
  /** By a module that is loaded by name, as src/bundles.ts calls it: its file and those it stands on, seen from the first script. */
  const files: Record<string, string[]>;
  export default files;
}
