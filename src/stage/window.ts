// Fits the game into the window. The design height always fills the shorter side; in an upright window the game is
// rotated by 90°.

import { DESIGN, type Point, world } from '../engine';

export class Fit {
  /** CSS pixels per design unit. */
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

  /** Converts a position in the window, in pixels, to the world. */
  toWorld({ x, y }: Point): Point {
    if (this.isUpright) return { x: y / this.scale, y: x / this.scale };
    return { x: x / this.scale, y: (this.height - y) / this.scale };
  }
}

/** Calls `changed` when the window changes its size, or moves to a screen with a different pixel density. */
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
