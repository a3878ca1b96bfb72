// Stores build results in `.cache`, under a fingerprint of their sources. So nothing is made twice, and nothing is
// outdated.

import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { access, mkdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

export const root = join(import.meta.dirname, '../..');
const store = join(root, '.cache');

export const fingerprint = (...parts: (string | Buffer)[]): string => {
  const hash = createHash('sha256');
  for (const part of parts) hash.update(part).update('\0');
  return hash.digest('hex').slice(0, 20);
};

let writes = 0;

/** Writes to a temporary file first, because another process may be writing the same file. */
async function write(path: string, content: Buffer | string) {
  await mkdir(dirname(path), { recursive: true });
  const half = `${path}.${process.pid}.${++writes}`;
  await writeFile(half, content);
  await rename(half, path).catch(async (error) => {
    await rm(half, { force: true });
    // Windows does not replace a file that another process is reading. That file is as good as ours.
    if (!existsSync(path)) throw error;
  });
}

const underWay = new Map<string, Promise<string>>();

/**
 * Returns the path of a cached file. Makes the file first if it is missing. `name` must contain the fingerprint of the
 * file's sources.
 */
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

/** Caches a result that lists its own source files. Makes it again when any of these files has changed. */
export async function keepWhileSame<T extends { sources: string[] }>(file: string, make: () => Promise<T>): Promise<T> {
  const path = join(store, `read/${fingerprint(file)}.json`);
  const prints = (sources: string[]) =>
    Promise.all(sources.map((source) => readFile(source).then(fingerprint, () => 'missing')));
  const known: { made: T; prints: string[] } | null = await readFile(path, 'utf8').then(JSON.parse, () => null);
  if (known && `${known.prints}` === `${await prints(known.made.sources)}`) return known.made;
  const begun = Date.now();
  const made = await make();
  // If a source was saved during the work, the result may be outdated already, so it is not stored.
  const times = await Promise.all(made.sources.map((source) => stat(source)));
  if (times.every(({ mtimeMs }) => mtimeMs < begun))
    await write(path, JSON.stringify({ made, prints: await prints(made.sources) }));
  return made;
}
