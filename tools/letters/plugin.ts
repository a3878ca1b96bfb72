// Provides the typeface of the game: `import { faces } from 'virtual:letters'`. A build contains only the characters
// that players can see, in two files: the first one is for the first screens. The development server delivers the
// complete typeface, so that new texts appear at once.

import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { root } from '../art/cache.ts';
import { family, fontWith, missingFrom, wholeFont } from './font.ts';

/** Matches texts. Also matches comments, so that quotes in them do not start a text. */
const TEXTS = /\/\/.*|\/\*[\s\S]*?\*\/|'(?:\\.|[^'\\\n])*'|"(?:\\.|[^"\\\n])*"|`(?:\\.|[^`\\])*`/g;

/**
 * Matches the code before a text that players never see: the name of a picture, an item or a sound, or a message for
 * developers.
 */
const NAMES =
  /(\b(pic|icon|tool|layer|child|find|playAudio|start|log\.\w+|new \w+)\(|\b(named|sound|winSound|tool|tray|wipes|paints|touches|passes|shows|hides|fades|along|on): (\[('[^']*', )*)?|name === )$/;
/** How many characters before a text are compared with `NAMES`. This is enough for the longest list of names. */
const LOOK_BACK = 120;

/** Returns all characters in texts that players can see, sorted. */
export function charactersIn(sources: string[]): string {
  const characters = new Set<string>();
  for (const source of sources)
    for (const { 0: text, index } of source.matchAll(TEXTS)) {
      const isKey = source[index + text.length] === ':';
      if (isKey || /^\/[/*]/.test(text) || NAMES.test(source.slice(Math.max(0, index - LOOK_BACK), index))) continue;
      for (const character of text) characters.add(character);
    }
  characters.delete('\n');
  return [...characters].sort().join('');
}

/** All characters of a plain keyboard. */
const KEYBOARD = Array.from({ length: 95 }, (_, at) => String.fromCharCode(32 + at)).join('');

/**
 * Files without texts in the game's font. Drawings, and the texts in a `texts.ts`, become pictures. Platforms use their
 * own fonts. Players never see the template screens.
 */
const UNWRITTEN = /(^|[\\/])(art|texts|plays|sounds)\.ts$|^(art|host|play|showcase|sound|templates)[\\/]|^main\.ts$/;
/** Files whose texts are in the first font file: the first screens, and `stage`, which measures 国 to centre texts. */
const FIRST = /^(homeform|resources|stage)[\\/](?!terms\.ts)/;

async function readSources() {
  const files = (await readdir(join(root, 'src'), { recursive: true })).filter(
    (file) => /\.(ts|json)$/.test(file) && !UNWRITTEN.test(file),
  );
  const read = (some: string[]) => Promise.all(some.map((file) => readFile(join(root, 'src', file), 'utf8')));
  return {
    first: await read(files.filter((file) => FIRST.test(file))),
    later: await read(files.filter((file) => !FIRST.test(file))),
  };
}

export function letters(): Plugin {
  let building = false;
  return {
    name: 'letters',
    configResolved({ command }) {
      building = command === 'build';
    },
    resolveId: { filter: { id: /^virtual:letters$/ }, handler: () => '\0virtual:letters' },
    load: {
      filter: { id: /^\0virtual:letters$/ },
      async handler() {
        let files = [await wholeFont()];
        if (building) {
          const { first, later } = await readSources();
          const early = new Set(KEYBOARD + charactersIn(first));
          const late = Array.from(charactersIn(later)).filter((character) => !early.has(character));
          const sets = [[...early].join(''), late.join('')];
          const missing = await missingFrom(sets.join(''));
          if (missing.length) this.warn(`the typeface lacks these characters: ${missing.join(' ')}`);
          files = await Promise.all(sets.map((characters, at) => fontWith(characters, `letters${at + 1}`)));
        }
        const imports = files.map((file, at) => `import url${at} from ${JSON.stringify(`${file}?no-inline`)};\n`);
        const faces = files.map(
          (_, at) => `{ family: ${JSON.stringify(at ? `${family} ${at + 1}` : family)}, url: url${at} }`,
        );
        return `${imports.join('')}export const faces = [${faces}];`;
      },
    },
  };
}
