// Draws all pictures that are not in the cache yet, in play order, and reports its progress. `npm start` runs it beside
// the game. Pictures that are needed sooner are drawn by the development server itself.

import { fork } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { availableParallelism, setPriority } from 'node:os';
import { join } from 'node:path';
import { LEVELS } from '../../src/sheets/source/levels.ts';
import { root } from './cache.ts';
import { readArt } from './plugin.ts';
import { makeSheet } from './sheet.ts';

/** Each process keeps about two processors busy. */
const PROCESSES = Math.ceil(availableParallelism() / 2);
/** Time between two progress messages. */
const PAUSE_SECONDS = 5;

const orders = new Map(LEVELS.map(({ ID, order }) => [`levels/level${ID}/art.ts`, order]));
const orderOf = (file: string) => orders.get(file) ?? (file.startsWith('levels/') ? LEVELS.length : 0);
const files = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => file.endsWith('/art.ts') && !/^(art|showcase|stage|templates)\//.test(file))
  .sort((a, b) => orderOf(a) - orderOf(b));

/** Draws the files that the parent process sends, until that process disconnects. */
function draw() {
  process.on('disconnect', () => process.exit());
  process.on('message', async (file: string) => {
    const { bundle, art } = await readArt(join(root, 'src', file));
    await makeSheet(bundle, art);
    process.send!(file);
  });
}

function drawAll() {
  // Leave the processor to a running game.
  if (process.argv[2] === 'gently') setPriority(10);
  let [done, told] = [0, Date.now()];
  const tell = () => {
    done++;
    if (Date.now() - told < PAUSE_SECONDS * 1000) return;
    told = Date.now();
    console.log(`Drawing the pictures: ${done} of ${files.length}`);
  };
  const waiting = files.values();
  for (let i = 0; i < PROCESSES; i++) {
    const painter = fork(import.meta.filename);
    let busy = 0;
    const goOn = () => {
      const { value: file } = waiting.next();
      if (file) {
        busy++;
        painter.send(file);
      } else if (!busy && painter.connected) painter.disconnect();
    };
    painter.on('message', () => {
      busy--;
      tell();
      goOn();
    });
    painter.on('exit', (code) => {
      if (code) process.exitCode = code;
    });
    // Send two files, so that the next sheet is drawn while the first one is packed.
    goOn();
    goOn();
  }
}

if (process.send) draw();
else drawAll();
