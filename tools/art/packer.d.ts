// Node cannot load the packer by the package's name, since its main file is of the older kind; its other one is taken.

declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer';
}
