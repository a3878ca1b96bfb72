// How clear each pixel is gets stored without loss, and is up to two thirds of a picture's weight. Nobody sees small steps
// in a soft shadow, and at the edge of a thing, one pixel wide, not even large ones.

/** The eye finds the place where a shadow begins, so the first steps are the smallest. */
const SOFT = [0, 4, 9, 15, 22, ...Array.from({ length: 28 }, (_, i) => 30 + i * 8), 255];
const HARD = [0, 32, 64, 96, 128, 160, 192, 224, 255];
/** Where neighbours differ by more, there is an edge. */
const JUMP = 48;

/** For each clearness the nearest of the steps. */
const nearest = (steps: number[]) =>
  Uint8Array.from({ length: 256 }, (_, alpha) =>
    steps.reduce((best, step) => (Math.abs(step - alpha) < Math.abs(best - alpha) ? step : best)),
  );
const soft = nearest(SOFT);
const hard = nearest(HARD);

/** Leaves a page of that width fewer steps of clearness. */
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
