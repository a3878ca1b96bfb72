// How the game lies in the window: its height is fitted, and a window held upright turns it by a quarter.

import { DESIGN, type Point, world } from '../engine';

export class Fit {
  /** Screen pixels for one design unit. */
  scale = 1;
  isUpright = false;
  width = 0;
  height = 0;

  update() {
    this.width = window.innerWidth;
    this.height = window.innerHeight;
    this.isUpright = this.height > this.width;
    const [long, short] = this.isUpright ? [this.height, this.width] : [this.width, this.height];
    this.scale = short / DESIGN.height;
    world.resize(long / short);
  }

  /** From a place in the window, in pixels, to the world. */
  toWorld({ x, y }: Point): Point {
    if (this.isUpright) return { x: y / this.scale, y: x / this.scale };
    return { x: x / this.scale, y: (this.height - y) / this.scale };
  }
}

/** Tells of another size, and of a screen with other pixels to which the window has moved. */
export function watchWindow(changed: () => void) {
  window.addEventListener('resize', changed);
  const watchPixels = () =>
    window.matchMedia(`(resolution: ${window.devicePixelRatio}dppx)`).addEventListener(
      'change',
      () => {
        watchPixels();
        changed();
      },
      { once: true },
    );
  watchPixels();
}
