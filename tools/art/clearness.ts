// Makes image files smaller by using fewer alpha levels. The alpha channel is stored losslessly and takes up to two
// thirds of a file. Fewer levels save most of that, without a visible difference. In soft shadows, small steps between
// the levels are invisible. At an edge, even larger steps are invisible.

/**
 * Alpha levels of soft areas. The lowest ones are closest together, because the eye notices where a shadow begins.
 */
const SOFT = [0, 4, 9, 15, 22, ...Array.from({ length: 28 }, (_, i) => 30 + i * 8), 255];
/** Alpha levels at edges. */
const HARD = [0, 32, 64, 96, 128, 160, 192, 224, 255];
/** A pixel lies at an edge if the alpha values on its opposite sides differ by more than this. */
const JUMP = 48;

/** Returns a table with the nearest level for each alpha value. */
const nearest = (steps: number[]) =>
  Uint8Array.from({ length: 256 }, (_, alpha) =>
    steps.reduce((best, step) => (Math.abs(step - alpha) < Math.abs(best - alpha) ? step : best)),
  );
const soft = nearest(SOFT);
const hard = nearest(HARD);

/** Rounds the alpha of each pixel to one of the levels above. `width`: width of the image in pixels. */
export function coarsen(rgba: Buffer, width: number): void {
  const alphas = new Uint8Array(rgba.length / 4);
  for (let at = 0; at < alphas.length; at++) alphas[at] = rgba[at * 4 + 3]!;
  for (let at = 0; at < alphas.length; at++) {
    const alpha = alphas[at]!;
    if (alpha === 0 || alpha === 255) continue;
    const across = Math.abs((alphas[at - 1] ?? 0) - (alphas[at + 1] ?? 0));
    const down = Math.abs((alphas[at - width] ?? 0) - (alphas[at + width] ?? 0));
    rgba[at * 4 + 3] = (Math.max(across, down) > JUMP ? hard : soft)[alpha]!;
  }
}
