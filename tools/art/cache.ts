// Keeps what the build made under `.cache`, by what it was made from: nothing is made twice, and nothing gets stale.

import { createHash } from 'node:crypto';
import { access, mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

export const root = join(import.meta.dirname, '../..');
const store = join(root, '.cache');

export const fingerprint = (...parts: (string | Buffer)[]): string => {
  const hash = createHash('sha256');
  for (const part of parts) hash.update(part).update('\0');
  return hash.digest('hex').slice(0, 20);
};

const underWay = new Map<string, Promise<string>>();

/** The path of a kept file, made first where it is missing. The file's name must hold the fingerprint of its sources. */
export function keep(name: string, make: () => Promise<Buffer | string>): Promise<string> {
  const path = join(store, name);
  let work = underWay.get(path);
  if (!work) {
    work = access(path).then(
      () => path,
      async () => {
        const content = await make();
        await mkdir(dirname(path), { recursive: true });
        // Another process may be making the same file: whoever is last puts a whole one in place.
        const half = `${path}.${process.pid}`;
        await writeFile(half, content);
        await rename(half, path);
        return path;
      },
    );
    underWay.set(path, work);
    work.finally(() => underWay.delete(path)).catch(() => {});
  }
  return work;
}

export const keepJson = async <T>(name: string, make: () => Promise<T>): Promise<T> =>
  JSON.parse(await readFile(await keep(name, async () => JSON.stringify(await make())), 'utf8'));
