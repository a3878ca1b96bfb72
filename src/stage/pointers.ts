// Fingers and the mouse on the canvas become fingers in the world.

import { type Point, world } from '../engine';

export function watchPointers(canvas: HTMLCanvasElement, toWorld: (point: Point) => Point) {
  const { fingers } = world;
  const place = ({ clientX, clientY }: PointerEvent) => toWorld({ x: clientX, y: clientY });
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    canvas.setPointerCapture(event.pointerId);
    fingers.start(event.pointerId, place(event));
  });
  canvas.addEventListener('pointermove', (event) => fingers.move(event.pointerId, place(event)));
  canvas.addEventListener('pointerup', (event) => fingers.end(event.pointerId, place(event)));
  for (const type of ['pointercancel', 'lostpointercapture'] as const) {
    canvas.addEventListener(type, ({ pointerId }) => fingers.cancel(pointerId));
  }
  window.addEventListener('blur', () => fingers.cancelAll());
  // The browser's own gestures have no place in a game.
  for (const type of ['contextmenu', 'touchstart', 'gesturestart', 'selectstart', 'dragstart'])
    canvas.addEventListener(type, (event) => event.preventDefault(), { passive: false });
}
