// The part of the package that is used here; it has no types of its own.

declare module 'subset-font' {
  interface Options {
    targetFormat: 'sfnt' | 'woff2';
    keepAllGlyphs?: boolean;
    noHinting?: boolean;
  }
  export default function subsetFont(font: Buffer, characters: string | null, options: Options): Promise<Buffer>;
}
