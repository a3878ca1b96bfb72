// The graphics card may be taken from a page. Mostly it comes back, and sometimes it does not.

/** In sight of the player; then nobody waits for it any longer. */
const CARD_GONE_AFTER_MS = 4000;

interface Loss {
  /** Called when the graphics card has gone: nothing can be seen. */
  lost(): void;
  /** Called when it has stayed away for too long. */
  gone(): void;
  back(): void;
}

export function watchCard(canvas: HTMLCanvasElement, { lost, gone, back }: Loss) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    timer = setTimeout(() => (document.hidden ? wait() : gone()), CARD_GONE_AFTER_MS);
  };
  canvas.addEventListener('webglcontextlost', () => {
    lost();
    wait();
  });
  canvas.addEventListener('webglcontextrestored', () => {
    clearTimeout(timer);
    back();
  });
}
