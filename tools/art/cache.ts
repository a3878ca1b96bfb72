// Keeps what the build made under `.cache`, by what it was made from: nothing is made twice, and nothing gets stale.

import { createHash } from 'node:crypto';
import { access, mkdir, readFile, rename, stat, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

export const root = join(import.meta.dirname, '../..');
const store = join(root, '.cache');

export const fingerprint = (...parts: (string | Buffer)[]): string => {
  const hash = createHash('sha256');
  for (const part of parts) hash.update(part).update('\0');
  return hash.digest('hex').slice(0, 20);
};

let writes = 0;

/** Somebody else may be writing the same file: whoever is last puts a whole one in place. */
async function write(path: string, content: Buffer | string) {
  await mkdir(dirname(path), { recursive: true });
  const half = `${path}.${process.pid}.${++writes}`;
  await writeFile(half, content);
  await rename(half, path);
}

const underWay = new Map<string, Promise<string>>();

/** The path of a kept file, made first where it is missing. The file's name must hold the fingerprint of its sources. */
export function keep(name: string, make: () => Promise<Buffer | string>): Promise<string> {
  const path = join(store, name);
  let work = underWay.get(path);
  if (!work) {
    work = access(path).then(
      () => path,
      async () => {
        await write(path, await make());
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

/** What was made from a file and others that turn up on the way; made anew when any of them has changed. */
export async function keepWhileSame<T extends { sources: string[] }>(file: string, make: () => Promise<T>): Promise<T> {
  const path = join(store, `read/${fingerprint(file)}.json`);
  const prints = (sources: string[]) =>
    Promise.all(sources.map((source) => readFile(source).then(fingerprint, () => 'missing')));
  const known: { made: T; prints: string[] } | null = await readFile(path, 'utf8').then(JSON.parse, () => null);
  if (known && `${known.prints}` === `${await prints(known.made.sources)}`) return known.made;
  const begun = Date.now();
  const made = await make();
  // Whoever saved a file meanwhile may have been too late for this time: nothing is noted then.
  const times = await Promise.all(made.sources.map((source) => stat(source)));
  if (times.every(({ mtimeMs }) => mtimeMs < begun))
    await write(path, JSON.stringify({ made, prints: await prints(made.sources) }));
  return made;
}
