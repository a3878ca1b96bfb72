// Takes the hints of a level, pictures of it as its playthrough solves it, and a corner of its start for the level list.
//
//   npm run hint -- 5 14        for these levels; without a number for all
//
// One page shows the solved level. A level with more pages, or one whose solved look hides what matters, says
// `hand.mark('hint')` at the moments that count.

import { readdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import sharp, { type Sharp } from 'sharp';
import { LEVELS } from '../src/sheets/source/levels.ts';
import { withGame } from './game.ts';

const all = readdirSync('src/levels').flatMap((name) => Number(/^level(\d+)$/.exec(name)?.[1]) || []);
const levels = process.argv.length > 2 ? process.argv.slice(2).map((name) => Number(name.replace('level', ''))) : all;

async function look(page: Page) {
  await page.evaluate(() => window.tidora.bare());
  const image = await page.screenshot();
  await page.evaluate(() => window.tidora.dress());
  return image;
}

const save = async (image: Sharp, file: string) => {
  await image.webp({ quality: 72 }).toFile(file);
  console.log(file);
};

/** The part of a level that its card shows, and the card's size in pixels. */
const CORNER = { width: 520, height: 398 };
const CARD = { width: 235, height: 180 };

/** Pixels of the picture for one that is looked at. */
const STEP = 10;

/** The corner in which the most colourful things lie, best in its middle. */
async function cornerOf(image: Buffer) {
  const small = sharp(image)
    .removeAlpha()
    .resize(Math.ceil(1334 / STEP));
  const { data, info } = await small.raw().toBuffer({ resolveWithObject: true });
  const hue = (x: number, y: number, by: 0 | 1) => {
    const at = (y * info.width + x) * 3 + by;
    return data[at]! - data[at + 1]!;
  };
  const [wide, tall] = [Math.floor(CORNER.width / STEP), Math.floor(CORNER.height / STEP)];
  let best = { left: 0, top: 0, worth: -1 };
  for (let top = 8; top + tall < info.height; top += 2)
    for (let left = 2; left + wide < info.width; left += 2) {
      let worth = 0;
      for (let y = 0; y < tall; y++)
        for (let x = 0; x < wide; x++) {
          const change = ([0, 1] as const).map((by) => {
            const here = hue(left + x, top + y, by);
            return Math.abs(here - hue(left + x + 1, top + y, by)) + Math.abs(here - hue(left + x, top + y + 1, by));
          });
          const middle = 1 - Math.max(Math.abs((2 * x) / wide - 1), Math.abs((2 * y) / tall - 1)) ** 2;
          worth += Math.min(120, change[0]! + change[1]!) * middle;
        }
      if (worth > best.worth) best = { left, top, worth };
    }
  return sharp(image)
    .extract({ left: best.left * STEP, top: best.top * STEP, ...CORNER })
    .resize(CARD);
}

await withGame(async (sight) => {
  await sight.open();
  for (const level of levels) {
    const pages = LEVELS.find(([ID]) => ID === level)?.[8] ?? 1;
    let taken = 0;
    for await (const mark of sight.play(level, 'win')) {
      const folder = `src/levels/level${level}`;
      // Behind closed curtains there is nothing to see: such a level marks its own moment.
      if (mark === 'start' || mark === 'card')
        await save(await cornerOf(await look(sight.page)), `${folder}/card.webp`);
      if (mark !== 'hint' && mark !== 'end') continue;
      taken++;
      if (mark === 'end') await sight.page.evaluate(() => window.tidora.rest());
      const solved = sharp(await look(sight.page)).resize(800, 450, { fit: 'fill' });
      await save(solved, `${folder}/hint${taken > 1 ? taken : ''}.webp`);
      if (taken === pages || mark === 'end') break;
    }
    if (taken < pages)
      throw new Error(
        `level ${level} has ${pages} hint pages: its play says hand.mark('hint') at ${pages - 1} moments`,
      );
  }
});
