// Renders SVG to pixels, and works with these pixels.

import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { family, wholeFont } from '../letters/font.ts';
import { SHADOW_RGB, type Shadow } from './defs.ts';

export interface Raster {
  /** Red, green, blue and alpha of each pixel. The colours are not premultiplied. */
  rgba: Buffer;
  width: number;
  height: number;
}

/** A part of a raster, in pixels. */
export interface Part {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Renders an SVG document, then scales it down by `shrink`. */
export async function render(svg: string, shrink = 1): Promise<Raster> {
  const fontFiles = svg.includes('<text') ? [await wholeFont()] : [];
  const font = { loadSystemFonts: false, fontFiles, defaultFontFamily: family };
  const { pixels, width, height } = await renderAsync(svg, { font });
  const image = sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } });
  if (shrink !== 1) image.resize(Math.round(width / shrink), Math.round(height / shrink), { fit: 'fill' });
  const { data, info } = await image.raw().toBuffer({ resolveWithObject: true });
  return { rgba: data, width: info.width, height: info.height };
}

/** Adds a shadow below the picture. An SVG filter would give the same result, but takes many times longer. */
export async function castShadow({ rgba, width, height }: Raster, shadow: Shadow, density: number): Promise<Raster> {
  const [dx, dy, blur] = [Math.round(shadow.dx * density), Math.round(shadow.dy * density), shadow.blur * density];
  const alpha = Buffer.alloc(width * height);
  for (let at = 0; at < alpha.length; at++) alpha[at] = rgba[at * 4 + 3]!;
  const soft = await sharp(alpha, { raw: { width, height, channels: 1 } })
    .blur({ sigma: blur, minAmplitude: 0.01 })
    .toColourspace('b-w')
    .raw()
    .toBuffer();
  const result = Buffer.alloc(rgba.length);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4;
      const above = rgba[at + 3]! / 255;
      const inside = x >= dx && y >= dy && x - dx < width && y - dy < height;
      const below = inside ? (soft[(y - dy) * width + x - dx]! / 255) * shadow.opacity * (1 - above) : 0;
      const sum = above + below;
      if (!sum) continue;
      for (let c = 0; c < 3; c++) result[at + c] = Math.round((rgba[at + c]! * above + SHADOW_RGB[c]! * below) / sum);
      result[at + 3] = Math.round(sum * 255);
    }
  return { rgba: result, width, height };
}

export const toPng = ({ rgba, width, height }: Raster): Promise<Buffer> =>
  sharp(rgba, { raw: { width, height, channels: 4 } })
    .png({ compressionLevel: 3 })
    .toBuffer();

export const fromPng = (png: Buffer): Promise<Buffer> => sharp(png).ensureAlpha().raw().toBuffer();

/**
 * Returns where the pixels with at least this alpha begin and end in a row. The first number is the position of the
 * first such pixel. The second number is the position after the last one. Returns null if the row has no such pixel.
 */
export function rowSpan({ rgba, width }: Raster, y: number, alpha: number): [number, number] | null {
  const seen = (x: number) => rgba[(y * width + x) * 4 + 3]! >= alpha;
  let left = 0;
  while (left < width && !seen(left)) left++;
  if (left === width) return null;
  let right = width;
  while (!seen(right - 1)) right--;
  return [left, right];
}

/** Returns the smallest part that contains all pixels with at least this alpha. */
export function visiblePart(raster: Raster, alpha: number): Part {
  const part = { left: raster.width, top: raster.height, right: 0, bottom: 0 };
  for (let y = 0; y < raster.height; y++) {
    const span = rowSpan(raster, y, alpha);
    if (!span) continue;
    part.left = Math.min(part.left, span[0]);
    part.right = Math.max(part.right, span[1]);
    part.top = Math.min(part.top, y);
    part.bottom = y + 1;
  }
  if (!part.bottom) throw new Error('the picture is empty');
  return part;
}

export function crop({ rgba, width }: Raster, { left, top, right, bottom }: Part): Raster {
  const rows = Array.from({ length: bottom - top }, (_, y) => {
    const row = (top + y) * width;
    return rgba.subarray((row + left) * 4, (row + right) * 4);
  });
  return { rgba: Buffer.concat(rows), width: right - left, height: bottom - top };
}
