// Measures and draws the icons of the icon package, so that drawings can contain them.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { keep, keepJson } from './cache.ts';
import { type Raster, render, rowSpan, toPng, visiblePart } from './render.ts';

interface Library {
  icons: Record<string, { body: string; width?: number; height?: number }>;
  aliases: Record<string, { parent: string; hFlip?: boolean }>;
}

/** Measured from the middle of the icon's visible part, in fractions of its longer side. */
interface Shape {
  /** Points around the visible part, x and y in turn. */
  outline: number[];
  /** The icon's own box in the package: x, y, width, height. */
  box: [number, number, number, number];
}

const folder = dirname(createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/package.json'));

/** If the version of the package changes, its icons are drawn again. */
export const iconsVersion: Promise<string> = readFile(join(folder, 'package.json'), 'utf8').then(
  (json) => JSON.parse(json).version,
);

// The file is about 100 MB large, so it is read only when an icon is used that is not in the cache.
let library: Promise<Library> | undefined;
const readLibrary = () =>
  (library ??= readFile(join(folder, 'icons.json'), 'utf8').then((json) => JSON.parse(json) as Library));

interface Icon {
  body: string;
  /** Width and height of the icon's own box. */
  box: [number, number];
}

async function find(name: string): Promise<Icon> {
  const { icons, aliases } = await readLibrary();
  const alias = aliases[name];
  const icon = icons[alias?.parent ?? name];
  if (!icon) throw new Error(`there is no icon "${name}". Similar names: ${near(name, Object.keys(icons)).join(', ')}`);
  const { body, width = 32, height = 32 } = icon;
  return {
    body: alias?.hFlip ? `<g transform="translate(${width} 0) scale(-1 1)">${body}</g>` : body,
    box: [width, height],
  };
}

/** Returns the six most similar names, compared by their pairs of neighbouring letters. */
function near(name: string, names: string[]): string[] {
  const pairs = (word: string) => new Set(Array.from(word, (letter, at) => letter + (word[at + 1] ?? '')));
  const wanted = pairs(name);
  const likeness = (other: string) => {
    const its = pairs(other);
    return [...its].filter((pair) => wanted.has(pair)).length / (its.size + wanted.size);
  };
  return names
    .map((other) => ({ other, like: likeness(other) }))
    .sort((a, b) => b.like - a.like)
    .slice(0, 6)
    .map(({ other }) => other);
}

/**
 * Draws the whole box of an icon, `pixels` wide. The icons of the package have hard, jagged edges at any size, because
 * of their inner shadows. Drawn `finer` times as large and scaled down, they become smooth.
 */
async function draw({ body, box }: Icon, pixels: number, finer = 1): Promise<Raster> {
  const [width, height] = [pixels * finer, Math.round((pixels * finer * box[1]) / box[0])];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${box[0]} ${box[1]}">${body}</svg>`;
  return render(svg, finer);
}

/** Pixels with a lower alpha are glow at the border, and do not count as part of the icon. */
const VISIBLE = 40;

const shapeOf = async (name: string): Promise<Shape> =>
  keepJson(`icons/${await iconsVersion}/${name}.json`, async () => {
    const { body, box } = await find(name);
    // Leave out the filters: they only shade the inside, and take most of the time.
    const raster = await draw({ body: body.replace(/\sfilter="[^"]*"/g, ''), box }, 256);
    const { left, top, right, bottom } = visiblePart(raster, VISIBLE);
    const side = Math.max(right - left, bottom - top);
    const [x, y] = [(left + right) / 2, (top + bottom) / 2];
    const outline: number[] = [];
    for (let row = top; row < bottom; row++)
      for (const column of rowSpan(raster, row, VISIBLE) ?? [])
        outline.push((column - x) / side, (row - y) / side, (column - x) / side, (row + 1 - y) / side);
    return { outline, box: [-x / side, -y / side, raster.width / side, raster.height / side] };
  });

/** Returns the points around an icon of this size, x and y in turn, measured from its middle. */
export const outlineOf = async (name: string, size: number): Promise<number[]> =>
  (await shapeOf(name)).outline.map((value) => value * size);

/** Returns the distance from the middle of an icon down to its lowest point. */
async function footOf(name: string, size: number): Promise<number> {
  const ys = (await outlineOf(name, size)).filter((_, at) => at % 2);
  return Math.round(Math.max(...ys) * 10) / 10;
}

async function image(name: string, size: number, density: number): Promise<string> {
  const [x, y, width, height] = (await shapeOf(name)).box.map((value) => value * size);
  const pixels = Math.ceil(width! * density);
  const path = await keep(`icons/${await iconsVersion}/${name}.${pixels}.png`, async () =>
    toPng(await draw(await find(name), pixels, 2)),
  );
  const data = await readFile(path, 'base64');
  return `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/png;base64,${data}"/>`;
}

/** Replaces each `<icon .../>` of a drawing by its image. */
export async function placeIcons(body: string, density: number): Promise<string> {
  const parts: (string | Promise<string>)[] = [];
  let rest = 0;
  for (const found of body.matchAll(/<icon\s([^>]*)\/>/g)) {
    const given = Object.fromEntries(
      Array.from(found[1]!.matchAll(/(\w+)="([^"]*)"/g), ([, key, value]) => [key, value]),
    );
    const { name = '', x = 0, y = 0, size, turn = 0, stands } = given;
    const height = stands ? Number(y) - (await footOf(name, Number(size))) : y;
    parts.push(
      body.slice(rest, found.index),
      `<g transform="translate(${x} ${height}) rotate(${-turn})">`,
      image(name, Number(size), density),
      '</g>',
    );
    rest = found.index + found[0].length;
  }
  return (await Promise.all([...parts, body.slice(rest)])).join('');
}
