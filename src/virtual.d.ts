// Modules that the build generates.

declare module 'virtual:tables' {
  const file: import('./sheets/SheetManager').DataFile;
  export default file;
}

declare module 'virtual:scripts' {
  /**
   * For each module that src/bundles.ts loads by name: its file and all files that it imports, relative to the first
   * script.
   */
  const files: Record<string, string[]>;
  export default files;
}
