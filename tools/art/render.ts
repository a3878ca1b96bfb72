// SVG to pixels, and what can be asked of pixels.

import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { family, wholeFont } from '../letters/font.ts';

export interface Raster {
  /** Red, green, blue and alpha, not multiplied with each other. */
  rgba: Buffer;
  width: number;
  height: number;
}

/** A part of a raster. */
export interface Part {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export async function render(svg: string): Promise<Raster> {
  const fontFiles = svg.includes('<text') ? [await wholeFont()] : [];
  const font = { loadSystemFonts: false, fontFiles, defaultFontFamily: family };
  // Images within a drawing are scaled roughly. Drawn twice as large and then halved, their edges are smooth.
  const zoom = svg.includes('<image') ? 2 : 1;
  const drawn = await renderAsync(svg, { font, fitTo: { mode: 'zoom', value: zoom } });
  const [width, height] = [drawn.width / zoom, drawn.height / zoom];
  const image = sharp(drawn.pixels, {
    raw: { width: drawn.width, height: drawn.height, channels: 4, premultiplied: true },
  });
  if (zoom > 1) image.resize(width, height, { kernel: 'cubic' });
  return { rgba: await image.raw().toBuffer(), width, height };
}

export const toPng = ({ rgba, width, height }: Raster): Promise<Buffer> =>
  sharp(rgba, { raw: { width, height, channels: 4 } })
    .png({ compressionLevel: 3 })
    .toBuffer();

export const fromPng = (png: Buffer): Promise<Buffer> => sharp(png).ensureAlpha().raw().toBuffer();

/** From the first pixel of a row that has at least that alpha to behind the last one; null where there is none. */
export function rowSpan({ rgba, width }: Raster, y: number, alpha: number): [number, number] | null {
  const seen = (x: number) => rgba[(y * width + x) * 4 + 3]! >= alpha;
  let left = 0;
  while (left < width && !seen(left)) left++;
  if (left === width) return null;
  let right = width;
  while (!seen(right - 1)) right--;
  return [left, right];
}

/** The smallest part that holds every pixel of at least that alpha. */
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
  if (!part.bottom) throw new Error('nothing of it can be seen');
  return part;
}

export function crop({ rgba, width }: Raster, { left, top, right, bottom }: Part): Raster {
  const rows = Array.from({ length: bottom - top }, (_, y) => {
    const row = (top + y) * width;
    return rgba.subarray((row + left) * 4, (row + right) * 4);
  });
  return { rgba: Buffer.concat(rows), width: right - left, height: bottom - top };
}
