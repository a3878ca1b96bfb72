// Textures of soft white discs, used for elliptical masks and round brushes.

import { Rectangle, type Renderer, Texture } from 'pixi.js';
import { uploaded } from './upload';

const PIXELS = 128;

export interface Disc {
  whole: Texture;
  /** The middle column of the disc. Stretched, it becomes a stroke with the same soft edges. */
  column: Texture;
}

const made = new Map<number, Disc>();

/** Returns a disc that fills its texture. `soft` is the share of the radius over which it fades out. */
export function disc(renderer: Renderer, soft: number): Disc {
  let one = made.get(soft);
  if (!one) {
    const source = uploaded(paint(soft), renderer);
    const column = new Texture({ source, frame: new Rectangle((PIXELS - 1) / 2, 0, 1, PIXELS) });
    made.set(soft, (one = { whole: new Texture({ source }), column }));
  }
  return one;
}

function paint(soft: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = PIXELS;
  const pen = canvas.getContext('2d')!;
  const radius = PIXELS / 2;
  const fade = pen.createRadialGradient(radius, radius, radius * (1 - soft), radius, radius, radius);
  fade.addColorStop(0, '#fff');
  fade.addColorStop(1, '#fff0');
  pen.fillStyle = fade;
  pen.fillRect(0, 0, PIXELS, PIXELS);
  return canvas;
}

/** Must be called after the graphics card has lost its textures. */
export const forgetDiscs = () => made.clear();
