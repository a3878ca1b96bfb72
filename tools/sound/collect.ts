// Collects all sounds of the game: the shared ones, those in the `sounds.ts` of each bundle, and those in
// `src/sound/palette` that need no arguments.

import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type Clip, clips, type Sound } from '../../src/sound/clip';
import * as palette from '../../src/sound/palette';
import * as shared from '../../src/sound/shared';

export interface Found extends Clip {
  /** The name of the bundle or of the shared group. If music has several pieces, the later ones add a number. */
  home: string;
}

/** Returns a clip and the pieces that alternate with it. */
function piecesOf(clip: Clip): Clip[] {
  const found = [clip];
  for (let { next } = clip; next && next !== clip; next = next.next) found.push(next);
  return found;
}

export async function allClips(): Promise<Found[]> {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) => /\bsounds\.ts$/.test(file));
  const own = files.map(async (file): Promise<[string, Clip[]]> => {
    // A `sounds.ts` that several levels share has no clips of its own. Its sounds are in the clips of those levels.
    const { default: sounds = [] } = (await import(pathToFileURL(resolve('src', file)).href)) as { default?: Clip[] };
    return [file.split(/[\\/]/).at(-2) ?? '', sounds];
  });
  const ready = Object.entries(palette).filter(([, make]) => make.length === 0) as [string, () => Sound][];
  const groups: [string, Clip[]][] = [
    ...Object.entries(shared),
    ['palette', clips(Object.fromEntries(ready.map(([name, make]) => [name, make()])))],
    ...(await Promise.all(own)),
  ];
  return groups.flatMap(([home, sounds]) =>
    sounds.flatMap((clip) => piecesOf(clip).map((piece, i) => ({ ...piece, home: i ? `${home} ${i + 1}` : home }))),
  );
}
