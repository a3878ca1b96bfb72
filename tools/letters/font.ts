// The typeface of the game, complete or reduced to certain characters.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import { fingerprint, keep } from '../art/cache.ts';
import { GLYPHS, withOwnGlyphs } from './glyphs.ts';
import { glyphsIn } from './tables.ts';

export const family = 'ZCOOL KuaiLe';

/** The font file in the package. */
const packaged = createRequire(import.meta.url).resolve(
  '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2',
);

/** Returns the path of the complete typeface, with three characters replaced by our own. */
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

/** Returns the characters that the typeface does not have. */
export async function missingFrom(characters: string): Promise<string[]> {
  const known = glyphsIn(await readFile(await wholeFont()));
  return Array.from(characters).filter((character) => !known.has(character.codePointAt(0)!));
}
