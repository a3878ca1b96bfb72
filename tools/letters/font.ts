// The game's typeface, whole or cut down to some characters.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import { fingerprint, keep } from '../art/cache.ts';
import { GLYPHS, withOwnGlyphs } from './glyphs.ts';
import { glyphsIn } from './tables.ts';

export const family = 'ZCOOL KuaiLe';

/** As the package brings it. */
const packaged = createRequire(import.meta.url).resolve(
  '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2',
);

/** With all its characters, and three of our own. */
export async function wholeFont(): Promise<string> {
  const font = await readFile(packaged);
  return keep(`letters/${fingerprint(font, ...Object.values(GLYPHS))}.ttf`, async () =>
    withOwnGlyphs(await subsetFont(font, null, { keepAllGlyphs: true, targetFormat: 'sfnt' })),
  );
}

export async function fontWith(characters: string, name: string): Promise<string> {
  const font = await readFile(await wholeFont());
  return keep(`letters/${fingerprint(font, characters)}/${name}.woff2`, () =>
    subsetFont(font, characters, { targetFormat: 'woff2', noHinting: true }),
  );
}

/** Those of the characters that the typeface lacks. */
export async function missingFrom(characters: string): Promise<string[]> {
  const known = glyphsIn(await readFile(await wholeFont()));
  return Array.from(characters).filter((character) => !known.has(character.codePointAt(0)!));
}
