// The game's typeface, whole or cut down to some characters.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import { fingerprint, keep } from '../art/cache.ts';

export const family = 'ZCOOL KuaiLe';

/** As the package brings it, with all its characters. */
export const packaged = createRequire(import.meta.url).resolve(
  '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2',
);

/** Unpacked, for drawing text at build time. */
export async function wholeFont(): Promise<string> {
  const font = await readFile(packaged);
  return keep(`letters/${fingerprint(font)}.ttf`, () =>
    subsetFont(font, null, { keepAllGlyphs: true, targetFormat: 'sfnt' }),
  );
}

export async function fontWith(characters: string, name: string): Promise<string> {
  const font = await readFile(packaged);
  return keep(`letters/${fingerprint(font, characters)}/${name}.woff2`, () =>
    subsetFont(font, characters, { targetFormat: 'woff2', noHinting: true }),
  );
}

/** Those of the characters that the typeface lacks. */
export async function missingFrom(characters: string): Promise<string[]> {
  const known = charactersOf(await readFile(await wholeFont()));
  return Array.from(characters).filter((character) => !known.has(character.codePointAt(0)!));
}

/** Reads the font's table of characters: segments with a first and a last one. */
function charactersOf(font: Buffer): Set<number> {
  const tables = font.readUInt16BE(4);
  let cmap = 0;
  for (let entry = 12; entry < 12 + tables * 16; entry += 16)
    if (font.toString('latin1', entry, entry + 4) === 'cmap') cmap = font.readUInt32BE(entry + 8);
  const segments = cmap + font.readUInt32BE(cmap + 8);
  if (font.readUInt16BE(segments) !== 4) throw new Error('the typeface lists its characters in another way now');
  const length = font.readUInt16BE(segments + 6);
  const known = new Set<number>();
  for (let at = segments + 14; at < segments + 14 + length; at += 2) {
    const last = font.readUInt16BE(at);
    for (let code = font.readUInt16BE(at + length + 2); code <= last; code++) known.add(code);
  }
  return known;
}
