// Fits the game into the window. The design height always fills the shorter side. In an upright window, the game is
// rotated by 90°. Only on a computer it is square instead.

import { DESIGN, type Point, world } from '../engine';

/**
 * An invisible element. Its padding tells how far a notch and round corners reach into the window. Its size changes when the
 * notch moves to the opposite side.
 */
const notch = document.createElement('div');
const [top, right, bottom, left] = ['top', 'right', 'bottom', 'left'].map((side) => `env(safe-area-inset-${side})`);
notch.style.cssText = `position:fixed;visibility:hidden;width:${left};height:${top};padding:${top} ${right} ${bottom} ${left}`;
document.body.append(notch);

/** Returns how many pixels a notch or round corners can hide at this side of the window. */
const hidden = (side: 'Top' | 'Right' | 'Bottom' | 'Left') =>
  Number.parseFloat(getComputedStyle(notch)[`padding${side}`]) || 0;

/** A computer with a mouse and a wide screen. Nobody can turn it, so in a narrow window the game is square instead. */
const DESK = '(pointer: fine) and (min-device-aspect-ratio: 1/1)';

export class Fit {
  /** CSS pixels per design unit. */
  scale = 1;
  isUpright = false;
  width = 0;
  height = 0;
  /** Pixels above the game. */
  top = 0;

  update() {
    const { innerWidth, innerHeight } = window;
    this.width = innerWidth;
    this.height = window.matchMedia(DESK).matches ? Math.min(innerWidth, innerHeight) : innerHeight;
    this.top = (innerHeight - this.height) / 2;
    this.isUpright = this.height > this.width;
    const [long, short] = this.isUpright ? [this.height, this.width] : [this.width, this.height];
    this.scale = short / DESIGN.height;
    const [left, right] = this.isUpright ? (['Top', 'Bottom'] as const) : (['Left', 'Right'] as const);
    world.resize(long / short, { left: hidden(left) / this.scale, right: hidden(right) / this.scale });
  }

  /** Converts a position in the window, in pixels, to the world. */
  toWorld({ x, y }: Point): Point {
    if (this.isUpright) return { x: y / this.scale, y: x / this.scale };
    return { x: x / this.scale, y: (this.top + this.height - y) / this.scale };
  }
}

/**
 * Calls `changed` when the window changes its size, when the notch changes its side, and when the window moves to a screen
 * with a different pixel density.
 */
export function watchWindow(changed: () => void) {
  window.addEventListener('resize', changed);
  // A half turn of the phone moves the notch to the other side, but does not change the size of the window.
  new ResizeObserver(changed).observe(notch);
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
