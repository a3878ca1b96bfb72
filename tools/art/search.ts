// Finds icons of the icon package by words in their names.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { type Art, icon } from '../../src/art/define.ts';
import { keepJson } from './cache.ts';
import { iconsVersion, outlineOf } from './icons.ts';

/** Icons of people also exist in five skin tones. Only the default one is shown. */
const SKINS = /-(light|medium-light|medium|medium-dark|dark)(-skin-tone)?$/;
const MOST = 90;

const allNames = async () =>
  keepJson(`icons/${await iconsVersion}/names.json`, async () => {
    const file = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json');
    return Object.keys(JSON.parse(await readFile(file, 'utf8')).icons);
  });

/** Returns the icons with one of the words in their names, in the typical size of an item. */
export async function searchIcons(words: string[]): Promise<Record<string, Art>> {
  const names = (await allNames()).filter((name) => !SKINS.test(name) && words.some((word) => name.includes(word)));
  // If no icon is found, let `outlineOf` throw its error, which lists similar names.
  if (!names.length) await outlineOf(words[0] ?? '', 1);
  if (names.length > MOST) console.warn(`${names.length} icons: only the first ${MOST} are shown`);
  return Object.fromEntries(names.slice(0, MOST).map((name) => [name, icon(name, 110)]));
}
