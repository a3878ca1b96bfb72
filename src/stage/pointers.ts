// Forwards touches, mouse and keyboard from the browser to the engine.

import { type Point, world } from '../engine';

export function watchPointers(canvas: HTMLCanvasElement, toWorld: (point: Point) => Point) {
  const { fingers } = world;
  const place = ({ clientX, clientY }: PointerEvent) => toWorld({ x: clientX, y: clientY });
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    try {
      canvas.setPointerCapture(event.pointerId);
    } catch {
      // Some browsers refuse the capture if the finger is already gone. The touch counts anyway.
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
  // Disable the browser's own gestures.
  const refuse = (event: Event) => event.preventDefault();
  for (const type of ['contextmenu', 'touchstart', 'selectstart', 'dragstart'])
    canvas.addEventListener(type, refuse, { passive: false });
  // Block pinch-zoom on the whole page: players who zoomed in over a video could not zoom out on the canvas. Most
  // browsers report a pinch on a trackpad as a turn of the wheel.
  for (const type of ['gesturestart', 'wheel']) document.addEventListener(type, refuse, { passive: false });
}

/** Returns the letter of a key such as "KeyA", even while an input method composes a word. */
const letterOf = ({ code }: KeyboardEvent) => /^Key([A-Z])$/.exec(code)?.[1]?.toLowerCase();

export function watchKeys() {
  const { keys } = world;
  window.addEventListener('keydown', (event) => {
    const letter = letterOf(event);
    // Combinations with Ctrl, Alt or the Command key belong to the browser.
    if (letter && !event.ctrlKey && !event.metaKey && !event.altKey) keys.press(letter);
  });
  window.addEventListener('keyup', (event) => {
    const letter = letterOf(event);
    if (letter) keys.release(letter);
  });
  window.addEventListener('blur', () => keys.releaseAll());
}
