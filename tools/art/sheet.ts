// Packs the pictures of a bundle into pages. Most pictures share pages, but a picture that fills the window (a "room")
// gets a page of its own.

import { readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp from 'sharp';
import type { Art } from '../../src/art/define.ts';
import type { PictureData, SheetData } from '../../src/engine/picture';
import { fingerprint, keep, keepJson, root } from './cache.ts';
import { coarsen } from './clearness.ts';
import { DENSITY, type Drawn, isRoom, PAGE, type Plan, planOf } from './draw.ts';
import { fromPng } from './render.ts';

/** Free pixels between pictures, so that scaled pictures do not show parts of their neighbours. */
const GAP = 2;

const code = ['sheet.ts', 'clearness.ts'].map((file) => readFileSync(join(import.meta.dirname, file))).join('');

/**
 * Number of sheets that may still be drawn in parallel. Each one uses all processors, and a hundred would use up the
 * memory.
 */
let free = 4;
const waiting: (() => void)[] = [];

async function inTurn<T>(work: () => Promise<T>): Promise<T> {
  if (free) free--;
  else await new Promise<void>((go) => waiting.push(go));
  try {
    return await work();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else free++;
  }
}

interface Named extends Plan {
  name: string;
}

/** Plans all pictures. Errors contain the name of the picture. */
export const plansOf = (bundle: string, art: Record<string, Art>): Promise<Named[]> =>
  Promise.all(
    Object.entries(art).map(async ([name, its]) => {
      const inPicture = (error: Error): never => {
        throw new Error(`${bundle}/art.ts, picture "${name}": ${error.message}`, { cause: error });
      };
      const plan = await planOf(its).catch(inPicture);
      return { ...plan, name, draw: () => plan.draw().catch(inPicture) };
    }),
  );

/**
 * Returns the size and the cover (visible area) of each picture, for tests without a screen. Draws only pictures with a
 * cover.
 */
export async function measureSheet(bundle: string, art: Record<string, Art>): Promise<SheetData> {
  const pictures = (await plansOf(bundle, art)).map(async ({ name, size, slice, hasCover, draw }) => {
    const cover = hasCover ? (await draw()).cover : undefined;
    return [name, { frame: [0, 0, 0, 0], at: [0, 0], size, slice, cover } satisfies PictureData];
  });
  return { name: bundle, pages: [], density: DENSITY, pictures: Object.fromEntries(await Promise.all(pictures)) };
}

/** Returns the finished sheet. Its pages are paths relative to the project's root. */
export async function makeSheet(bundle: string, art: Record<string, Art>): Promise<SheetData> {
  const plans = await plansOf(bundle, art);
  const key = fingerprint(code, bundle, ...plans.flatMap(({ name, key }) => [name, key]));
  const draw = async (): Promise<SheetData> => {
    const drawn = await Promise.all(plans.map(async (plan) => ({ plan, ...(await plan.draw()) })));
    const pages = pack(drawn);
    const files = await Promise.all(
      pages.map((page, at) => {
        const file = `${bundle.replaceAll('/', '-')}${at ? `-${at + 1}` : ''}.webp`;
        const parts = [...page.parts].flatMap(([png, { x, y }]) => [png, `${x} ${y}`]);
        return keep(`sheets/${fingerprint(code, ...parts)}/${file}`, () => paintPage(page));
      }),
    );
    const pictures: SheetData['pictures'] = {};
    for (const { plan, png, at, density, cover } of drawn) {
      const page = pages.findIndex((page) => page.parts.has(png));
      const { x, y, width, height } = pages[page]!.parts.get(png)!;
      pictures[plan.name] = {
        frame: [x, y, width, height],
        page: page || undefined,
        density: density === DENSITY ? undefined : density,
        at,
        size: plan.size,
        slice: plan.slice,
        cover,
      };
    }
    return { name: bundle, pages: files.map((file) => relative(root, file)), density: DENSITY, pictures };
  };
  return keepJson(`sheets/${key}.json`, () => inTurn(draw));
}

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Page {
  width: number;
  height: number;
  isRoom?: boolean;
  /** The position of each image on the page, by its PNG data. Pictures that look the same share one image. */
  parts: Map<string, Place>;
}

function pack(drawn: (Drawn & { plan: Plan })[]): Page[] {
  const packer = new MaxRectsPacker<Place & { data: string }>(PAGE, PAGE, GAP, {
    smart: true,
    pot: false,
    square: false,
    border: 1,
  });
  const rooms: Page[] = [];
  const things: (Place & { data: string })[] = [];
  const seen = new Set<string>();
  for (const { png, width, height, plan } of drawn) {
    if (seen.has(png)) continue;
    seen.add(png);
    // A room gets a page of its own. On a shared page, the room would leave half of the page empty. On its own page,
    // the room needs no transparency.
    if (isRoom(plan.size))
      rooms.push({ width, height, isRoom: true, parts: new Map([[png, { x: 0, y: 0, width, height }]]) });
    else things.push({ x: 0, y: 0, width, height, data: png });
  }
  // Given all pictures at once, the packer starts with the largest, which wastes one seventh less space.
  packer.addArray(things);
  const bins = packer.bins.map(({ width, height, rects }) => ({
    width,
    height,
    parts: new Map(rects.map((part) => [part.data, part])),
  }));
  return [...bins, ...rooms];
}

/**
 * The qualities for the file of a page, from the best to the lowest. Each page gets the best quality with which its
 * file stays within `WEIGHTS`. If no quality is low enough, the page gets the lowest one.
 */
const QUALITIES = { room: [78, 72, 66, 60, 56], things: [68, 63, 58, 54] };
/** Wanted size of a file, in bytes. */
const WEIGHTS = { room: 38_000, things: 95_000 };

async function paintPage({ width, height, parts, isRoom }: Page): Promise<Buffer> {
  const page = Buffer.alloc(width * height * 4);
  for (const [png, part] of parts) {
    const rgba = await fromPng(Buffer.from(png, 'base64'));
    for (let row = 0; row < part.height; row++)
      rgba.copy(page, ((part.y + row) * width + part.x) * 4, row * part.width * 4, (row + 1) * part.width * 4);
  }
  coarsen(page, width);
  const kind = isRoom ? 'room' : 'things';
  const pack = (quality: number) =>
    sharp(page, { raw: { width, height, channels: 4 } })
      .webp({ preset: 'picture', quality, effort: 5, smartSubsample: true })
      .toBuffer();
  const fits = (packed: Buffer) => packed.length <= WEIGHTS[kind];

  const [finest, ...others] = QUALITIES[kind] as [number, ...number[]];
  const best = await pack(finest);
  if (fits(best)) return best;
  // Try the lowest quality next. If even that is too large, packing the qualities in between would be a waste of time.
  const coarsest = await pack(others.pop()!);
  if (!fits(coarsest)) return coarsest;
  for (const quality of others) {
    const packed = await pack(quality);
    if (fits(packed)) return packed;
  }
  return coarsest;
}
