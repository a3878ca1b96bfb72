// Types for the part of the package that is used here. It has no types itself.

declare module 'subset-font' {
  interface Options {
    targetFormat: 'sfnt' | 'woff2';
    keepAllGlyphs?: boolean;
    noHinting?: boolean;
  }
  export default function subsetFont(font: Buffer, characters: string | null, options: Options): Promise<Buffer>;
}
