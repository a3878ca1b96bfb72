// The picture on the glass, and the graphics card that draws it. The page opens them while the game is on its way, so this
// stands alone: nothing else of the game is there by then.

declare global {
  var card: WebGL2RenderingContext | null | undefined;
}

/** Finer pixels cost more than an eye gains. */
export const FINEST = 2;

/** Pixels of the picture for one of the page: what the screen can show. */
export const finest = () => Math.min(FINEST, Math.max(1, window.devicePixelRatio));

export function openCanvas(): WebGL2RenderingContext | null {
  if (globalThis.card) return globalThis.card;
  const canvas = document.createElement('canvas');
  // Right from the start: a canvas that is resized costs the card a second one.
  canvas.width = window.innerWidth * finest();
  canvas.height = window.innerHeight * finest();
  // Pictures have clear rims, so their edges are smooth without any help of the card.
  const look = { alpha: false, antialias: false, stencil: true };
  globalThis.card = (canvas.getContext('webgl2', look) ?? canvas.getContext('webgl', look)) as WebGL2RenderingContext;
  return globalThis.card;
}
