// Takes the hint of a level: a picture of it, solved by its playthrough.
//
//   npm run hint -- 5 14        for these levels; without a number for all

import { readdirSync } from 'node:fs';
import sharp from 'sharp';
import { createServer } from 'vite';
import { openBrowser } from './browser.ts';

const all = readdirSync('src/levels').flatMap((name) => /^level(\d+)$/.exec(name)?.[1] ?? []);
const levels = process.argv.length > 2 ? process.argv.slice(2) : all;

const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
await server.listen();
const browser = await openBrowser();
try {
  for (const level of levels) {
    const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
    await page.goto(`${server.resolvedUrls!.local[0]}?shot&level=${level}&play=win`);
    // A level whose solved look hides what matters marks a better moment itself.
    for (let mark = ''; mark !== 'end' && mark !== 'hint'; ) {
      await page.waitForFunction(() => window.tidora?.mark, null, { timeout: 60_000 });
      mark = await page.evaluate(() => window.tidora.mark);
      if (mark !== 'end' && mark !== 'hint')
        await page.evaluate(() => {
          window.tidora.mark = '';
          window.tidora.goOn();
        });
    }
    // The level alone, without the screen's buttons and what flies about.
    await page.evaluate(() => {
      const { step, hand } = window.tidora;
      for (const part of hand.find('gameForm').children) if (part.name !== 'level') part.active = false;
      for (const left = [hand.find('level')]; left.length; ) {
        const node = left.pop()!;
        if ('emitter' in node) node.active = false;
        left.push(...node.children);
      }
      step(1 / 30);
    });
    const file = `src/levels/level${level}/hint.webp`;
    await sharp(await page.screenshot())
      .resize(800, 450, { fit: 'fill' })
      .webp({ quality: 72 })
      .toFile(file);
    console.log(file);
    await page.close();
  }
} finally {
  await browser.close();
  await server.close();
}
