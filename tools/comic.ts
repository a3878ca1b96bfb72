// A long work told in small pictures: each tool where it is used, in its turn, and what comes of it.

import sharp from 'sharp';
import { COLOURS } from '../src/art/paint.ts';
import { render, toPng } from './art/render.ts';

export interface Scene {
  image: Buffer;
  /** Where something happens, in pixels of the picture; without it all of the picture is shown. */
  at?: { x: number; y: number; width: number };
}

/** By the number of pictures: how many stand side by side and one below the other. */
const GRIDS = [
  [2, 2],
  [3, 2],
  [3, 3],
  [4, 3],
  [5, 3],
  [5, 4],
] as const;

const SIZE = { width: 800, height: 450 };
const GAP = 6;
/** How wide a part of the level a picture shows. */
const SIGHT = 430;
const MIDDLE = { x: 667, y: 400 };

const badge = async (number: string) =>
  toPng(
    await render(
      `<svg xmlns="http://www.w3.org/2000/svg" width="38" height="38"><circle cx="19" cy="19" r="17" fill="${COLOURS.coral}" stroke="#fff" stroke-width="3"/><text x="19" y="27" font-size="24" text-anchor="middle" fill="#fff">${number}</text></svg>`,
    ),
  );

/** How many rows so many pictures need. A step that nobody sees would lose the level, so there is room for all or none. */
function rowsFor(count: number) {
  const grid = GRIDS.find(([across, down]) => across * down >= count);
  if (!grid) throw new Error(`${count} pictures have no room on one page: another hand.mark('hint') parts them`);
  return grid[1];
}

/** Rows as even as they get: 17 pictures in four rows are 5, 4, 4 and 4. */
function placeOf(picture: number, of: number, down: number): [row: number, column: number, inRow: number] {
  let column = picture;
  for (let row = 0; ; row++) {
    const inRow = Math.ceil((of - row) / down);
    if (column < inRow) return [row, column, inRow];
    column -= inRow;
  }
}

interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Rows that fill the page. */
function inRows(count: number, down: number): Frame[] {
  const height = Math.floor((SIZE.height - GAP * (down - 1)) / down);
  return Array.from({ length: count }, (_, i) => {
    const [row, column, inRow] = placeOf(i, count, down);
    const width = Math.floor((SIZE.width - GAP * (inRow - 1)) / inRow);
    return { left: column * (width + GAP), top: row * (height + GAP), width, height };
  });
}

/** The steps in a column, and beside them, as tall as the page, what they lead to. */
function besideLast(count: number): Frame[] {
  const steps = inRows(count - 1, count - 1);
  const width = 200;
  const last = { left: width + GAP, top: 0, width: SIZE.width - width - GAP, height: SIZE.height };
  return [...steps.map((frame) => ({ ...frame, width })), last];
}

export async function comic(scenes: Scene[], isLastLarge = false) {
  const frames = isLastLarge ? besideLast(scenes.length) : inRows(scenes.length, rowsFor(scenes.length));
  const parts = await Promise.all(
    scenes.map(async ({ image, at }, i) => {
      const { width, height, ...place } = frames[i]!;
      const picture = sharp(image);
      if (at) {
        // Of something large more is seen.
        const tall = Math.min(750, Math.round(Math.max(SIGHT, at.width) * Math.sqrt(height / width)));
        const wide = Math.round((tall * width) / height);
        // The tool, and what lies before it: most of that is towards the middle.
        const start = (from: number, middle: number, size: number, end: number) =>
          Math.round(Math.min(end - size, Math.max(0, from + (middle - from) * (isLastLarge ? 0.1 : 0.4) - size / 2)));
        const left = start(at.x, MIDDLE.x, wide, 1334);
        const top = start(at.y, MIDDLE.y, tall, 750);
        picture.extract({ left, top, width: wide, height: tall });
      }
      const input = await picture.resize(width, height, { fit: 'cover' }).toBuffer();
      const number = { input: await badge(`${i + 1}`), left: place.left + 5, top: place.top + 5 };
      return [{ input, ...place }, ...(at ? [number] : [])];
    }),
  );
  const page = sharp({ create: { ...SIZE, channels: 3, background: '#fff8ea' } }).composite(parts.flat());
  return sharp(await page.png().toBuffer());
}
