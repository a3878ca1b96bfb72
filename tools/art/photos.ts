// Pictures of the game itself within drawings.

import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import { root } from './cache.ts';

const PHOTO = /<photo file="([^"]+)" width="([\d.]+)" height="([\d.]+)">(.*?)<\/photo>/gs;

/** Puts the files in for all `<photo ...>` of a drawing; while a file is missing, what is drawn inside stands for it. */
export async function placePhotos(svg: string): Promise<string> {
  const images = [...svg.matchAll(PHOTO)].map(async ([, file, width, height, instead]) => {
    const photo = await readFile(join(root, file!)).catch(() => null);
    if (!photo) return instead!;
    const png = await sharp(photo).png().toBuffer();
    return `<image width="${width}" height="${height}" preserveAspectRatio="none" href="data:image/png;base64,${png.toString('base64')}"/>`;
  });
  const placed = await Promise.all(images);
  return svg.replace(PHOTO, () => placed.shift()!);
}
