// Modules only import from lower layers, so a reader of one layer does not need to know those above it.

import { readdirSync, readFileSync } from 'node:fs';
import { posix, sep } from 'node:path';
import { expect, test } from 'vitest';

/**
 * The layers, from top to bottom. Folders in the same layer must not import each other, and neither must two levels.
 */
const FLOORS = [
  ['tools'],
  // The modules that start the game or a part of it: everything outside the other folders.
  ['roof'],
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

/** `stage` and PixiJS need a screen, but the game also runs without one. So only one folder may import each of them. */
const KNOWN_TO: Record<string, string> = { stage: 'roof', 'pixi.js': 'stage' };

const IMPORT = /\b(?:from|import|module)[ (]*'([^']+)'/g;

function roomOf(path: string) {
  const [top, folder] = path.split('/') as [string, string];
  if (top !== 'src') return top;
  if (/^src\/levels\/\w+\/plays\b/.test(path)) return 'plays';
  return path !== 'src/play/show.ts' && FLOORS.flat().includes(folder) ? folder : 'roof';
}

const floorOf = (room: string) => FLOORS.findIndex((rooms) => rooms.includes(room));
const levelOf = (path: string) => /^src\/levels\/(\w+)/.exec(path)?.[1];

function mayImport(file: string, target: string): boolean {
  const [from, to] = [roomOf(file), roomOf(target)];
  if (from === to) return levelOf(file) === levelOf(target);
  if (KNOWN_TO[to]) return KNOWN_TO[to] === from;
  // Packages belong to no layer, so any module may import them.
  return floorOf(to) < 0 || floorOf(to) > floorOf(from);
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
  expect(wrong(mayImport), 'modules may only import from lower layers, in the order of FLOORS').toEqual([]);
});

test('items do not import the map of their level', () => {
  const isThing = (file: string) => /^src\/gameform\/script\/(item|guide)\//.test(file);
  const found = wrong((file, target) => !isThing(file) || !target.endsWith('/levelMap'));
  expect(found, 'items may only use what level/Level.ts declares').toEqual([]);
});
