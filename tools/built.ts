// Builds the game for players and serves it, compressed like on any web server.

import { execFile } from 'node:child_process';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzipSync } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** The game must also run in a subfolder of a server. */
const BASE = '/games/tidy/';

export async function serveBuild() {
  const folder = await mkdtemp(join(tmpdir(), 'tidora-'));
  // Variables that the test runner sets must not affect the build.
  const { VITEST: _, NODE_ENV: __, ...env } = process.env;
  const vite = join('node_modules', 'vite', 'bin', 'vite.js');
  const options = ['build', '--outDir', folder, '--emptyOutDir', '--logLevel', 'error'];
  await promisify(execFile)(process.execPath, [vite, ...options], { env });

  /** Each file is compressed only once, even if several requests for it come at the same time. */
  const packed = new Map<string, Promise<Buffer>>();
  const pack = async (path: string, isText: boolean) => {
    const content = await readFile(join(folder, path));
    return isText ? gzipSync(content) : content;
  };
  const server = createServer(async ({ url = '/' }, answer) => {
    const { pathname } = new URL(url, 'http://game');
    const path = normalize(decodeURIComponent(pathname).replace(BASE, '/')).replace(/[\\/]$/, '/index.html');
    const type = TYPES[extname(path)] ?? 'application/octet-stream';
    try {
      if (!pathname.startsWith(BASE)) throw new Error('not here');
      const isText = /^text|svg/.test(type);
      if (!packed.has(path)) packed.set(path, pack(path, isText));
      const body = await packed.get(path)!;
      const caching = path.includes('assets') ? 'max-age=31536000, immutable' : 'no-cache';
      answer.writeHead(200, {
        'content-type': type,
        'content-length': body.length,
        'cache-control': caching,
        ...(isText && { 'content-encoding': 'gzip' }),
      });
      answer.end(body);
    } catch {
      answer.writeHead(404).end();
    }
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}${BASE}`,
    folder,
    async close() {
      server.close();
      server.closeAllConnections();
      await rm(folder, { recursive: true, force: true });
    },
  };
}
