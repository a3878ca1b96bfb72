// Takes the hints of a level: pictures of it as its playthrough solves it.
//
//   npm run hint -- 5 14        for these levels; without a number for all
//
// One page shows the solved level. A level with more pages, or one whose solved look hides what matters, says
// `hand.mark('hint')` at the moments that count.

import { readdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { LEVELS } from '../src/sheets/source/levels.ts';
import { withGame } from './game.ts';

const all = readdirSync('src/levels').flatMap((name) => Number(/^level(\d+)$/.exec(name)?.[1]) || []);
const levels = process.argv.length > 2 ? process.argv.slice(2).map((name) => Number(name.replace('level', ''))) : all;

async function take(page: Page, file: string) {
  await page.evaluate(() => window.tidora.bare());
  const image = await page.screenshot();
  await page.evaluate(() => window.tidora.dress());
  await sharp(image).resize(800, 450, { fit: 'fill' }).webp({ quality: 72 }).toFile(file);
  console.log(file);
}

await withGame(async (sight) => {
  await sight.open();
  for (const level of levels) {
    const pages = LEVELS.find(([ID]) => ID === level)?.[8] ?? 1;
    let taken = 0;
    for await (const mark of sight.play(level, 'win')) {
      if (mark !== 'hint' && mark !== 'end') continue;
      taken++;
      await take(sight.page, `src/levels/level${level}/hint${taken > 1 ? taken : ''}.webp`);
      if (taken === pages || mark === 'end') break;
    }
    if (taken < pages)
      throw new Error(
        `level ${level} has ${pages} hint pages: its play says hand.mark('hint') at ${pages - 1} moments`,
      );
  }
});
