// Watches for a lost graphics card (WebGL context). Usually the browser restores it, but not always.

/** `gone` is called if the graphics card is not back after this time. A hidden page keeps waiting. */
const CARD_GONE_AFTER_MS = 4000;

interface Loss {
  /** Called when the graphics card is lost. Nothing can be drawn until `back` is called. */
  lost(): void;
  /** Called when the graphics card has not come back in time. */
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
