// Modules that the build makes.

declare module 'virtual:tables' {
  const file: import('./sheets/SheetManager').DataFile;
  export default file;
}
