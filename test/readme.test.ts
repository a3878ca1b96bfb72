// All paths that the READMEs mention exist.

import { readdirSync, readFileSync } from 'node:fs';
import { sep } from 'node:path';
import { expect, test } from 'vitest';
import { click, game, home } from '../src/sound/shared';

const inFolder = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => `${folder}/${path.split(sep).join('/')}`);
const paths = [...readdirSync('.'), ...['src', 'test', 'tools'].flatMap(inFolder)].map((path) => `/${path}`);

/**
 * A path in backticks or in a link, with a file extension or a slash at its end. Build results and files on servers are
 * left out.
 */
const PATH = /(?:`|\]\()((?!dist\/|kvfo_config\/|\/)[\w./-]+(?:\/|\.\w+))[`)]/g;
const isFile = (path: string) => /\/$|\.(?:ts|json|md|mjs|html)$/.test(path);

test.each(['README.md', ...paths.filter((path) => /^\/src\/.*README\.md$/.test(path)).map((path) => path.slice(1))])(
  'all paths in %s exist',
  (readme) => {
    const named = [...readFileSync(readme, 'utf8').matchAll(PATH)].map(([, path]) => path!).filter(isFile);
    expect(named.length).toBeGreaterThan(0);
    expect(named.filter((name) => !paths.some((path) => path.endsWith(`/${name.replace(/\/$/, '')}`)))).toEqual([]);
  },
);

test('the guide for level makers lists all shared sounds', () => {
  const guide = readFileSync('src/levels/README.md', 'utf8');
  const [, list] = /### Sounds and effects.*?\n\|[- |]+\|\n(.*?)\n\n/s.exec(guide)!;
  const listed = list!.split('\n').flatMap((row) =>
    row
      .split('|')[2]!
      .replace(/\(.*?\)/g, '')
      .split(','),
  );
  const names = [click, home, game].flat().map(({ name }) => name);
  expect(listed.map((name) => name.trim()).sort()).toEqual(names.sort());
});
