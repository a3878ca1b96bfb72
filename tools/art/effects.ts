// Draws the effects that all levels share, one second after their start: `npm run sheet -- effects`.

import { join } from 'node:path';
import { runnerImport } from 'vite';
import { type Art, svg } from '../../src/art/define.ts';
import { inside } from '../../src/art/paint.ts';
import type { Particles } from '../../src/engine';
import { dice } from '../../src/engine/time.ts';
import { root } from './cache.ts';
import { readArt, sheets } from './plugin.ts';

type Prefabs = typeof import('../../src/gameform/effects')['effectPrefabs'];

const SECONDS = 1;
const FRAME = 1 / 30;
/** Both white foam and dark smoke are visible on this colour. */
const GROUND = '#7FA3B8';

/** Returns a filter that multiplies the colours of a drawing by `tint`. */
function tintFilter(tint: number) {
  const [red, green, blue] = [16, 8, 0].map((shift) => ((tint >> shift) & 255) / 255);
  const values = `${red} 0 0 0 0 0 ${green} 0 0 0 0 0 ${blue} 0 0 0 0 0 1 0`;
  return `<filter id="tint${tint}" color-interpolation-filters="sRGB"><feColorMatrix values="${values}"/></filter>`;
}

function draw({ emitter }: Particles, pictures: Record<string, Art>): Art {
  for (let left = SECONDS; left > 0; left -= FRAME) emitter.step(FRAME);
  const { particles } = emitter;
  const reachOf = ({ picture, size }: (typeof particles)[number]) =>
    (Math.max(picture.width, picture.height) / 2) * size;
  const left = Math.min(...particles.map((one) => one.x - reachOf(one)));
  const top = Math.max(...particles.map((one) => one.y + reachOf(one)));
  const width = Math.max(...particles.map((one) => one.x + reachOf(one))) - left;
  const height = top - Math.min(...particles.map((one) => one.y - reachOf(one)));
  const drawn = particles.map(
    ({ picture, x, y, angle, size, opacity, tint }) =>
      `<g opacity="${opacity}" filter="url(#tint${tint})">${inside(pictures[picture.name]!, x - left, top - y, size, angle)}</g>`,
  );
  const tints = [...new Set(particles.map(({ tint }) => tint))].map(tintFilter);
  return svg(
    width,
    height,
    `${tints.join('')}<rect width="${width}" height="${height}" fill="${GROUND}"/>${drawn.join('')}`,
  );
}

export async function effectsArt(): Promise<Record<string, Art>> {
  const { art } = await readArt(join(root, 'src/gameform/art.ts'));
  const { module } = await runnerImport<{ effectPrefabs: Prefabs }>(join(root, 'src/gameform/effects.ts'), {
    plugins: [sheets()],
    logLevel: 'error',
  });
  const { random } = Math;
  // Use a fixed seed, so that the picture is always the same.
  Math.random = dice(1);
  const effects = Object.entries(module.effectPrefabs).flatMap(([path, build]) => {
    const particles = build().child('particles') as Particles | null;
    return particles ? [[path.replace('entity/', ''), draw(particles, art)] as const] : [];
  });
  Math.random = random;
  return Object.fromEntries(effects);
}
