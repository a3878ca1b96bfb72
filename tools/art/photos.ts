// Screenshots of the game inside drawings.

import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import { root } from './cache.ts';

const PHOTO = /<photo file="([^"]+)" width="([\d.]+)" height="([\d.]+)">(.*?)<\/photo>/gs;

/**
 * Replaces each `<photo ...>` of a drawing with its image. If the file is missing, uses the drawing inside the element
 * instead.
 */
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
