// Modules that the build generates.

declare module 'virtual:tables' {
  const file: import('./sheets/SheetManager').DataFile;
  export default file;
}

declare module 'virtual:scripts' {
  /**
   * The built files of each module that src/bundles.ts loads: the module itself, and everything that it imports. The
   * paths are relative to the script that contains src/bundles.ts. Empty during development.
   */
  const files: Record<string, string[]>;
  export default files;
}
