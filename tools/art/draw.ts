// Draws a single picture: finds out its size, renders it, and crops the empty borders.

import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Art, Look } from '../../src/art/define.ts';
import { fingerprint, keepJson } from './cache.ts';
import { defsFor, REACH, SHADOW_RGB, SHADOWS, within } from './defs.ts';
import { iconsVersion, outlineOf, placeIcons } from './icons.ts';
import { placePhotos } from './photos.ts';
import { castShadow, crop, type Raster, render, toPng, visiblePart } from './render.ts';
import { fitShadows } from './shadows.ts';

/** Pixels per design unit. Sharp enough for a phone that is 1125 pixels high. */
export const DENSITY = 1.5;

/** Largest width and height of a page, in pixels. Every phone supports textures of this size. */
export const PAGE = 2048;

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A rendered picture, ready to be packed. */
export interface Drawn {
  png: string;
  width: number;
  height: number;
  at: [number, number];
  density: number;
  cover?: string;
}

export interface Plan {
  key: string;
  size: [number, number];
  slice?: Look['slice'];
  hasCover?: boolean;
  draw(): Promise<Drawn>;
}

type Thing = Exclude<Art, { kind: 'target' }>;

const thingOf = (art: Art): Thing => (art.kind === 'target' ? thingOf(art.of) : art);

/** Whether the picture fills the whole window. It then needs no margin, because nothing beyond its edges is visible. */
export const isRoom = ([width, height]: [number, number]): boolean => width >= 1334 && height >= 750;

/** Returns the bounding box of the rotated drawing. The origin is the middle of the drawing. */
async function boxOf(thing: Thing): Promise<Box> {
  const { flip, turn = 0 } = thing;
  const [x, y] = thing.kind === 'svg' ? [thing.width / 2, thing.height / 2] : [0, 0];
  const points = thing.kind === 'svg' ? [-x, -y, x, -y, -x, y, x, y] : await outlineOf(thing.icon, thing.size);
  const angle = (-turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  let [left, right, top, bottom] = [Infinity, -Infinity, Infinity, -Infinity];
  for (let i = 0; i < points.length; i += 2) {
    const px = flip ? -points[i]! : points[i]!;
    const py = points[i + 1]!;
    left = Math.min(left, px * cos - py * sin);
    right = Math.max(right, px * cos - py * sin);
    top = Math.min(top, px * sin + py * cos);
    bottom = Math.max(bottom, px * sin + py * cos);
  }
  const width = Math.round((right - left) * 10) / 10;
  const height = Math.round((bottom - top) * 10) / 10;
  return { x: (left + right - width) / 2, y: (top + bottom - height) / 2, width, height };
}

const hexOf = (colour: string) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255);

/** Returns the SVG document. `canvas` is the area that it shows. */
function documentOf(art: Art, canvas: Box, density: number): string {
  const thing = thingOf(art);
  const region = within([canvas.x, canvas.y, canvas.width, canvas.height]);
  const recolour = (id: string, values: string) =>
    `<filter id="${id}" ${region}><feColorMatrix values="${values}"/></filter>`;

  let body =
    thing.kind === 'svg'
      ? `<g transform="translate(${-thing.width / 2} ${-thing.height / 2})">${thing.body}</g>`
      : `<icon name="${thing.icon}" size="${thing.size}"/>`;
  let defs = defsFor(body);
  if (thing.turn || thing.flip)
    body = `<g transform="rotate(${-(thing.turn ?? 0)}) scale(${thing.flip ? -1 : 1} 1)">${body}</g>`;
  if (thing.tint) {
    const [red, green, blue] = hexOf(thing.tint);
    defs += recolour('its-tint', `${red} 0 0 0 0 0 ${green} 0 0 0 0 0 ${blue} 0 0 0 0 0 1 0`);
    body = `<g filter="url(#its-tint)">${body}</g>`;
  }
  if (art.kind === 'target') {
    const [red, green, blue] = hexOf('#5C3019');
    defs += recolour('its-silhouette', `0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 0 0 0 ${art.strength} 0`);
    body = `<g filter="url(#its-silhouette)">${body}</g>`;
  }
  const pixels = [canvas.width, canvas.height].map((side) => Math.round(side * density));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${pixels[0]}" height="${pixels[1]}" viewBox="${canvas.x} ${canvas.y} ${canvas.width} ${canvas.height}"><defs>${defs}</defs>${body}</svg>`;
}

/** Pixels with a lower alpha are glow, and do not count as part of a layer that the player wipes. */
const VISIBLE = 26;

/** If the characters in `glyphs.ts` change, only pictures that contain one of them have to be drawn again. */
const glyphs = readFileSync(join(import.meta.dirname, '../letters/glyphs.ts'));

/** If the code of these tools changes, all pictures have to be drawn again. */
const code = ['draw.ts', 'icons.ts', 'shadows.ts', 'render.ts'].map((file) =>
  readFileSync(join(import.meta.dirname, file)),
);

/** Returns where the box is visible: one bit for every second column and row, in the order that the engine expects. */
function coverOf({ rgba, width }: Raster, box: Box, margin: number, density: number): string {
  const columns = Math.ceil(box.width / 2);
  const rows = Math.ceil(box.height / 2);
  const bits = Buffer.alloc(Math.ceil((columns * rows) / 8));
  const pixel = (cell: number) => Math.floor((cell * 2 + 1 + margin) * density);
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++) {
      const at = row * columns + column;
      if (rgba[(pixel(row) * width + pixel(column)) * 4 + 3]! >= VISIBLE) bits[at >> 3]! |= 1 << (at & 7);
    }
  return bits.toString('base64');
}

/**
 * Finds out the size and the key of a picture without drawing it. The key changes with everything that affects the
 * pixels of the picture.
 */
export async function planOf(art: Art): Promise<Plan> {
  const box = await boxOf(thingOf(art));
  const size: [number, number] = [box.width, box.height];
  const margin = isRoom(size) ? 0 : REACH;
  // A faint silhouette does not need fine edges.
  const asked: Look = art.kind === 'target' ? { density: 1 } : art;
  const { cover, slice, shadow, density: wanted = DENSITY } = asked;
  const density = Math.min(wanted, Math.floor((PAGE / (Math.max(...size) + 2 * margin)) * 100) / 100);
  const pixels = (length: number) => Math.ceil((length + 2 * margin) * density);
  const canvas = {
    x: box.x - margin,
    y: box.y - margin,
    width: pixels(box.width) / density,
    height: pixels(box.height) / density,
  };
  const svg = await placePhotos(documentOf(art, canvas, density));
  const look = JSON.stringify([cover, slice, shadow && [SHADOWS[shadow], SHADOW_RGB]]);

  const draw = async (): Promise<Drawn> => {
    const thing = await render(fitShadows(await placeIcons(svg, density)));
    const whole = shadow ? await castShadow(thing, SHADOWS[shadow], density) : thing;
    const part = visiblePart(whole, 3);
    if (slice) {
      // Stretched pictures keep their whole box, because their borders are measured from its edges.
      part.left = Math.min(part.left, Math.floor(margin * density));
      part.top = Math.min(part.top, Math.floor(margin * density));
      part.right = Math.max(part.right, Math.ceil((margin + box.width) * density));
      part.bottom = Math.max(part.bottom, Math.ceil((margin + box.height) * density));
    }
    const place = (pixel: number) => Math.round((pixel / density - margin) * 100) / 100;
    return {
      png: (await toPng(crop(whole, part))).toString('base64'),
      width: part.right - part.left,
      height: part.bottom - part.top,
      at: [place(part.left), place(part.top)],
      density,
      cover: cover ? coverOf(thing, box, margin, density) : undefined,
    };
  };
  const key = fingerprint(
    ...code,
    await iconsVersion,
    svg,
    look,
    ...(/>[^<]*[03B][^<]*<\/text>/.test(svg) ? [glyphs] : []),
  );
  return { key, size, slice, hasCover: cover, draw: () => keepJson(`pictures/${key}.json`, draw) };
}
