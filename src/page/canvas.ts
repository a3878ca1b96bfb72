// Creates the canvas and its WebGL context. The page does this while the game is still loading, so this module must not
// import anything else of the game.

declare global {
  var card: WebGL2RenderingContext | null | undefined;
}

/** Highest resolution in pixels per CSS pixel. More costs time without a visible difference. */
export const FINEST = 2;

/** Pixels per CSS pixel that this screen can use. */
export const finest = () => Math.min(FINEST, Math.max(1, window.devicePixelRatio));

export function openCanvas(): WebGL2RenderingContext | null {
  if (globalThis.card) return globalThis.card;
  const canvas = document.createElement('canvas');
  // Set the final size at once: resizing the canvas would allocate its buffers twice.
  canvas.width = window.innerWidth * finest();
  canvas.height = window.innerHeight * finest();
  // Pictures have transparent rims, so no antialiasing is needed.
  const look = { alpha: false, antialias: false, stencil: true };
  globalThis.card = (canvas.getContext('webgl2', look) ?? canvas.getContext('webgl', look)) as WebGL2RenderingContext;
  return globalThis.card;
}
