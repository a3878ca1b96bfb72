// Creates the picture of a level for the level list. It shows a part of the level.

import sharp from 'sharp';

/** Usual size of the shown part of the level, in pixels. */
const CORNER = { width: 640, height: 490 };
/** Size of the finished picture, in pixels. */
const CARD = { width: 235, height: 180 };

/** `cornerOf` works on a smaller image. Each of its pixels stands for a square of the level with this side length. */
const STEP_PIXELS = 10;

const small = (image: Buffer) =>
  sharp(image)
    .removeAlpha()
    .resize(Math.ceil(1334 / STEP_PIXELS))
    .raw()
    .toBuffer({ resolveWithObject: true });

/**
 * Returns the liveliest part of the level: the one with the most colours near its middle. `solved` is a picture of the
 * solved level. Places that look different in it count more, because the level is about them.
 */
export async function cornerOf(image: Buffer, solved = image) {
  const [{ data, info }, { data: later }] = await Promise.all([small(image), small(solved)]);
  const hue = (x: number, y: number, by: 0 | 1) => {
    const at = (y * info.width + x) * 3 + by;
    return data[at]! - data[at + 1]!;
  };
  const worths = new Float32Array(info.width * info.height);
  for (let y = 0; y < info.height - 1; y++)
    for (let x = 0; x < info.width - 1; x++) {
      const at = (y * info.width + x) * 3;
      const colours = ([0, 1] as const).reduce<number>((sum, by) => {
        const here = hue(x, y, by);
        return sum + Math.abs(here - hue(x + 1, y, by)) + Math.abs(here - hue(x, y + 1, by));
      }, 0);
      const change = [0, 1, 2].reduce((sum, i) => sum + Math.abs(data[at + i]! - later[at + i]!), 0);
      worths[y * info.width + x] = Math.min(120, colours) + Math.min(120, change);
    }
  const [wide, tall] = [Math.floor(CORNER.width / STEP_PIXELS), Math.floor(CORNER.height / STEP_PIXELS)];
  let best = { left: 0, top: 0, worth: -1 };
  for (let top = 8; top + tall < info.height; top += 2)
    for (let left = 2; left + wide < info.width; left += 2) {
      let worth = 0;
      for (let y = 0; y < tall; y++)
        for (let x = 0; x < wide; x++) {
          const middle = 1 - Math.max(Math.abs((2 * x) / wide - 1), Math.abs((2 * y) / tall - 1)) ** 2;
          worth += worths[(top + y) * info.width + left + x]! * middle;
        }
      if (worth > best.worth) best = { left, top, worth };
    }
  return cardOf(image, best.left * STEP_PIXELS, best.top * STEP_PIXELS);
}

const cardOf = (image: Buffer, left: number, top: number, { width, height } = CORNER) =>
  sharp(image).extract({ left, top, width, height }).resize(CARD);

/**
 * Cuts the picture for the level list out of a screenshot. `place` comes from the level's playthrough: "x,y,width",
 * with x and y of the middle.
 */
export function chosen(image: Buffer, place: string) {
  const [x, y, wide] = place.split(',').map(Number) as [number, number, number];
  const size = { width: wide, height: Math.floor((wide * CORNER.height) / CORNER.width) };
  return cardOf(image, Math.round(667 + x - wide / 2), Math.round(375 - y - size.height / 2), size);
}

/**
 * Returns the part around a point. Near the left and right edges of the window the part is smaller, so that the point
 * stays close to its middle.
 */
export function around(image: Buffer, { x, y }: { x: number; y: number }) {
  const near = Math.min(1, Math.max(0.55, Math.min(x, 1334 - x) / (CORNER.width * 0.42)));
  const size = { width: Math.round(CORNER.width * near), height: Math.round(CORNER.height * near) };
  const from = (middle: number, size: number, all: number) =>
    Math.round(Math.min(all - size, Math.max(0, middle - size / 2)));
  return cardOf(image, from(x, size.width, 1334), from(y, size.height, 750), size);
}
