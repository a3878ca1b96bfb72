// Starts the graphics card. PixiJS asks it more than the game needs to know, and each answer keeps a cheap phone waiting.

import './pixi';
import { BrowserAdapter, DOMAdapter, type Renderer, WebGLRenderer } from 'pixi.js';
import { finest, openCanvas } from '../page/canvas';

export async function openCard(backgroundColor: number) {
  const context = openCanvas();
  if (!context) throw new Error('this browser has no WebGL');
  const ask = context.getExtension.bind(context) as (name: string) => unknown;
  // The game has no compressed pictures.
  context.getExtension = (name: string) => (/compress/.test(name) ? null : ask(name)) as never;
  // PixiJS would open a second canvas to test the graphics card.
  DOMAdapter.set({ ...BrowserAdapter, createCanvas: () => ({ getContext: () => context }) as never });
  const renderer = new WebGLRenderer() as Renderer;
  const options = {
    canvas: context.canvas,
    context,
    antialias: false,
    backgroundColor,
    skipExtensionImports: true,
    width: window.innerWidth,
    height: window.innerHeight,
    resolution: finest(),
  };
  await renderer.init(options as Parameters<Renderer['init']>[0]);
  DOMAdapter.set(BrowserAdapter);
  return renderer;
}
