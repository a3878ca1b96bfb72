// Opens the WebGL context. PixiJS queries more features than the game needs, and each query is slow on a cheap phone.

import './pixi';
import { BrowserAdapter, DOMAdapter, type Renderer, WebGLRenderer } from 'pixi.js';
import { finest, openCanvas } from '../page/canvas';

export async function openCard(backgroundColor: number) {
  const context = openCanvas();
  if (!context) throw new Error('this browser has no WebGL');
  const ask = context.getExtension.bind(context) as (name: string) => unknown;
  // The game uses no compressed textures.
  context.getExtension = (name: string) => (/compress/.test(name) ? null : ask(name)) as never;
  // PixiJS would open a second canvas to test for WebGL. Give it the existing context instead.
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
