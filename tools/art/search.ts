// Finds things of the icon package by words in their names.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { type Art, icon } from '../../src/art/define.ts';
import { keepJson } from './cache.ts';
import { iconsVersion, outlineOf } from './icons.ts';

/** People come in five skins; one stands for all. */
const SKINS = /-(light|medium-light|medium|medium-dark|dark)(-skin-tone)?$/;
const MOST = 90;

const allNames = async () =>
  keepJson(`icons/${await iconsVersion}/names.json`, async () => {
    const file = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json');
    return Object.keys(JSON.parse(await readFile(file, 'utf8')).icons);
  });

/** The icons that have one of the words in their names, as pictures of the size in which things mostly lie about. */
export async function searchIcons(words: string[]): Promise<Record<string, Art>> {
  const names = (await allNames()).filter((name) => !SKINS.test(name) && words.some((word) => name.includes(word)));
  // Whoever asks for a name that does not exist is told which are near.
  if (!names.length) await outlineOf(words[0] ?? '', 1);
  if (names.length > MOST) console.warn(`${names.length} icons: only the first ${MOST} are shown`);
  return Object.fromEntries(names.slice(0, MOST).map((name) => [name, icon(name, 110)]));
}
