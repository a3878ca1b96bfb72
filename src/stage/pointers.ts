// Fingers and the mouse on the canvas become fingers in the world, and letters its keys.

import { type Point, world } from '../engine';

export function watchPointers(canvas: HTMLCanvasElement, toWorld: (point: Point) => Point) {
  const { fingers } = world;
  const place = ({ clientX, clientY }: PointerEvent) => toWorld({ x: clientX, y: clientY });
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    try {
      canvas.setPointerCapture(event.pointerId);
    } catch {
      // Some browsers refuse this for a quick finger. The touch counts all the same.
    }
    fingers.start(event.pointerId, place(event));
  });
  canvas.addEventListener('pointermove', (event) => fingers.move(event.pointerId, place(event)));
  canvas.addEventListener('pointerup', (event) => fingers.end(event.pointerId, place(event)));
  for (const type of ['pointercancel', 'lostpointercapture'] as const) {
    canvas.addEventListener(type, ({ pointerId }) => fingers.cancel(pointerId));
  }
  canvas.addEventListener(
    'wheel',
    ({ clientX, clientY, deltaX, deltaY }) => fingers.wheel(toWorld({ x: clientX, y: clientY }), deltaX + deltaY),
    { passive: true },
  );
  window.addEventListener('blur', () => fingers.cancelAll());
  // The browser's own gestures have no place in a game.
  const refuse = (event: Event) => event.preventDefault();
  for (const type of ['contextmenu', 'touchstart', 'selectstart', 'dragstart'])
    canvas.addEventListener(type, refuse, { passive: false });
  // A pinch over a video would enlarge the page for good: the canvas, under which there is nothing else, lets none through.
  document.addEventListener('gesturestart', refuse, { passive: false });
}

/** "KeyA" is the key "a", also while a word is being composed. */
const letterOf = ({ code }: KeyboardEvent) => /^Key([A-Z])$/.exec(code)?.[1]?.toLowerCase();

export function watchKeys() {
  const { keys } = world;
  window.addEventListener('keydown', (event) => {
    const letter = letterOf(event);
    // Letters with these keys are meant for the browser.
    if (letter && !event.ctrlKey && !event.metaKey && !event.altKey) keys.press(letter);
  });
  window.addEventListener('keyup', (event) => {
    const letter = letterOf(event);
    if (letter) keys.release(letter);
  });
  window.addEventListener('blur', () => keys.releaseAll());
}
