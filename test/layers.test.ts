// Modules only import from lower layers, so a reader of one layer does not need to know those above it.

import { readdirSync, readFileSync } from 'node:fs';
import { posix, sep } from 'node:path';
import { expect, test } from 'vitest';

/**
 * The layers, from top to bottom. Folders in the same layer must not import each other, and neither must two levels.
 */
const LAYERS = [
  ['tools'],
  // Not a folder: all files in `src` that belong to no other layer, such as `main.ts`.
  ['start'],
  ['plays'],
  ['levels', 'play'],
  ['homeform', 'gameform', 'endform', 'catHouse', 'templates'],
  ['resources'],
  ['script'],
  ['sheets'],
  ['host'],
  ['stage'],
  ['sound'],
  ['engine'],
  ['page', 'art'],
];

/** `stage` and PixiJS need a screen, but the game also runs without one. So only one layer may import each of them. */
const IMPORTED_BY: Record<string, string> = { stage: 'start', 'pixi.js': 'stage' };

const IMPORT = /\b(?:from|import|module)[ (]*'([^']+)'/g;

function folderOf(path: string) {
  const [top, folder] = path.split('/') as [string, string];
  if (top !== 'src') return top;
  if (/^src\/levels\/\w+\/plays\b/.test(path)) return 'plays';
  return path !== 'src/play/show.ts' && LAYERS.flat().includes(folder) ? folder : 'start';
}

const layerOf = (folder: string) => LAYERS.findIndex((folders) => folders.includes(folder));
const levelOf = (path: string) => /^src\/levels\/(\w+)/.exec(path)?.[1];

function mayImport(file: string, target: string): boolean {
  const [from, to] = [folderOf(file), folderOf(target)];
  if (from === to) return levelOf(file) === levelOf(target);
  if (IMPORTED_BY[to]) return IMPORTED_BY[to] === from;
  // Packages belong to no layer, so any module may import them.
  return layerOf(to) < 0 || layerOf(to) > layerOf(from);
}

/** Returns all imports that are not allowed. */
function wrong(mayImport: (file: string, target: string) => boolean) {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.ts'));
  return files.flatMap((name) => {
    const file = `src/${name.split(sep).join('/')}`;
    const sources = [...readFileSync(file, 'utf8').matchAll(IMPORT)].map(([, source]) => source!);
    return sources
      .map((source) => (source.startsWith('.') ? posix.join(posix.dirname(file), source) : source))
      .filter((target) => !mayImport(file, target))
      .map((target) => `${file} must not import ${target}`);
  });
}

test('no file imports from a higher layer', () => {
  expect(wrong(mayImport), 'modules may only import from lower layers, in the order of LAYERS').toEqual([]);
});

test('items do not import the map of their level', () => {
  const isItem = (file: string) => /^src\/gameform\/script\/(item|guide)\//.test(file);
  const found = wrong((file, target) => !isItem(file) || !target.endsWith('/levelMap'));
  expect(found, 'items may only use what level/Level.ts declares').toEqual([]);
});
