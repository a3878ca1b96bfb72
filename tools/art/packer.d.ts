// Node.js cannot import the packer by the name of its package, because the main file is no ES module. So the `.mjs`
// file is imported directly.

declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer';
}
