// Draws all pictures of a bundle side by side, to check them:
//
//   npm run sheet -- levels/level9 [file.png]
//   npm run sheet -- art                 samples of the drawing kit
//   npm run sheet -- art tool            only those with this word in their names, larger
//   npm run sheet -- icons knife fork    icons of the icon package with one of these words in their names
//   npm run sheet -- effects             the effects that all levels share
//
// The thin line around a picture is its box; anything outside of it is shadow. Large pictures are shown smaller. By
// default, the file is written to `shots/`. If it would get too long, it continues in a second file with "-2" in its
// name, and so on.
//
// A picture that fills the window (a "room") also shows the size of its file. The last line of the output says how much
// players load. All pictures of a level together should stay below 150 KB.

import { mkdir, stat, writeFile } from 'node:fs/promises';
import { dirname, join, relative, resolve } from 'node:path';
import { family } from '../letters/font.ts';
import { root } from './cache.ts';
import { isRoom } from './draw.ts';
import { effectsArt } from './effects.ts';
import { readArt } from './plugin.ts';
import { render, toPng } from './render.ts';
import { searchIcons } from './search.ts';
import { makeSheet, plansOf } from './sheet.ts';

const WIDTH = 1600;
const GAP = 36;
/** A page ends after the row that exceeds this height. */
const LONGEST = 2000;

const [folder, ...rest] = process.argv.slice(2);
const given = rest.find((word) => word.endsWith('.png'));
const wanted = rest.find((word) => word !== given);
const LARGEST = wanted ? 746 : 480;

if (!folder) throw new Error('Which folder? For example: npm run sheet -- levels/level9');
const words = rest.filter((word) => word !== given);
async function read(folder: string) {
  if (folder === 'icons') return { bundle: ['icons', ...words].join('-'), art: await searchIcons(words) };
  if (folder === 'effects') return { bundle: 'effects', art: await effectsArt() };
  return readArt(join(root, 'src', folder.replace(/^src\//, ''), 'art.ts'));
}
const { bundle, art: all } = await read(folder);
const art = Object.fromEntries(
  Object.entries(all).filter(([name]) => !wanted || folder === 'icons' || name.includes(wanted)),
);
const file = given ? resolve(given) : join(root, 'shots', `${bundle.replaceAll('/', '-')}.png`);

/** Whether the game loads these pictures as a sheet. Other pictures are not packed, to save time. */
const isLoaded = !['art', 'effects'].includes(bundle) && folder !== 'icons';
const sheet = isLoaded ? await makeSheet(bundle, art) : null;
const weights = await Promise.all(
  (sheet?.pages ?? []).map(async (page) => `${Math.ceil((await stat(join(root, page))).size / 1000)} KB`),
);

/** Returns a frame around the part of a room that a phone shows. */
const seen = (width: number, height: number, scale: number) =>
  `<rect x="${width / 2 - 667 * scale}" y="${height / 2 - 375 * scale}" width="${1334 * scale}" height="${750 * scale}" fill="none" stroke="#fff" stroke-opacity=".7" stroke-dasharray="8 6"/>`;

await mkdir(dirname(file), { recursive: true });
const files: string[] = [];
let body = '';
let [x, y, rowHeight] = [GAP, GAP, 0];

async function finishPage() {
  const height = Math.ceil(y + rowHeight + GAP + 30);
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}" font-family="${family}" fill="#7A4526">
  <rect width="${WIDTH}" height="${height}" fill="#FFF1DA"/>${body}</svg>`;
  const path = files.length ? file.replace(/\.png$/, `-${files.length + 1}.png`) : file;
  await writeFile(path, await toPng(await render(page)));
  files.push(relative(process.cwd(), path));
  console.log(files.at(-1));
  body = '';
  [x, y, rowHeight] = [GAP, GAP, 0];
}

for (const plan of await plansOf(bundle, art)) {
  const { png, width, height, at, density } = await plan.draw();
  const scale = Math.min(1, LARGEST / Math.max(...plan.size));
  const [boxWidth, boxHeight] = plan.size.map((side) => side * scale) as [number, number];
  const name = plan.name.replace(/[<&]/g, '');
  const cell = Math.max(boxWidth, name.length * 12, 80);
  if (x + cell + GAP > WIDTH) {
    x = GAP;
    y += rowHeight + GAP + 40;
    rowHeight = 0;
    if (y > LONGEST) await finishPage();
  }
  const shown = `x="${at[0] * scale}" y="${at[1] * scale}" width="${(width / density) * scale}" height="${(height / density) * scale}"`;
  body += `<g transform="translate(${x} ${y})">
    <image ${shown} href="data:image/png;base64,${png}"/>
    <rect width="${boxWidth}" height="${boxHeight}" fill="none" stroke="#7A4526" stroke-opacity=".35"/>${isRoom(plan.size) ? seen(boxWidth, boxHeight, scale) : ''}
    <text y="${boxHeight + 26}" font-size="15">${name}</text>
    <text y="${boxHeight + 42}" font-size="12" opacity=".6">${plan.size.join(' x ')}${isRoom(plan.size) && sheet ? `, ${weights[sheet.pictures[plan.name]!.page ?? 0]}` : ''}</text>
  </g>`;
  x += cell + GAP;
  rowHeight = Math.max(rowHeight, boxHeight);
}
if (body) await finishPage();

const sum = weights.length > 4 ? `${weights.length} pages` : weights.join(' + ');
if (isLoaded) console.log(`players load ${sum}`);
