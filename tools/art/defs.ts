// Gradients and shadows that all drawings share: `fill="url(#honey)"`, `filter="url(#lift)"`.

import { gradientOf } from '../../src/art/gradients.ts';

/** The first tone is at the top, the second one at the bottom. */
const TONES = {
  honey: ['#FFD978', '#FFB03B'],
  mint: ['#9BEBCB', '#4CC79B'],
  coral: ['#FF9C8A', '#FF6B5C'],
  sky: ['#D6F2FF', '#A9E3FF'],
  cream: ['#FFF1DA', '#FFDDB4'],
  paper: ['#FFFFFF', '#FFEFD9'],
  wood: ['#F7C793', '#E5A365'],
  plank: ['#D98A52', '#A9592C'],
  hollow: ['#8A4A24', '#B66E3C'],
  ink: ['#8F5836', '#7A4526'],
};

/** Offset, softness and strength of a shadow. */
export interface Shadow {
  dx: number;
  dy: number;
  blur: number;
  opacity: number;
}
export const SHADOWS = {
  lift: { dx: 4, dy: 8, blur: 5, opacity: 0.28 },
  rest: { dx: 0, dy: 10, blur: 12, opacity: 0.22 },
};
export const SHADOW_RGB = [0x6b, 0x3f, 0x2a];

/** The largest distance between a drawing and the edge of its shadow. */
export const REACH = 48;

/**
 * Returns attributes that limit a filter to a region: x, y, width, height. The filter then works in sRGB, like the
 * colours in the drawing.
 */
export const within = ([x, y, width, height]: number[]): string =>
  `filterUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}" color-interpolation-filters="sRGB"`;

export function shadow(id: string, kind: keyof typeof SHADOWS, region: string): string {
  const { dx, dy, blur, opacity } = SHADOWS[kind];
  return `<filter id="${id}" ${region}><feDropShadow dx="${dx}" dy="${dy}" stdDeviation="${blur}" flood-color="rgb(${SHADOW_RGB})" flood-opacity="${opacity}"/></filter>`;
}

const defs = new Map<string, string>();
for (const [id, [light, deep]] of Object.entries(TONES))
  defs.set(
    id,
    `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>`,
  );
for (const kind of ['lift', 'rest'] as const) defs.set(kind, shadow(kind, kind, 'color-interpolation-filters="sRGB"'));

/**
 * Returns the shared definitions that a drawing uses. Throws an error if a name is not defined anywhere, because SVG
 * would just draw nothing.
 */
export function defsFor(body: string): string {
  const own = new Set(Array.from(body.matchAll(/\sid=["']([^"']+)/g), ([, id]) => id!));
  const used = new Set(Array.from(body.matchAll(/url\(["']?#([^)"']+)|href=["']#([^"']+)/g), ([, a, b]) => (a ?? b)!));
  let found = '';
  for (const id of used) {
    if (own.has(id)) continue;
    const shared = defs.get(id) ?? gradientOf(id);
    if (!shared) throw new Error(`"#${id}" is not defined. Shared definitions: ${[...defs.keys()].join(', ')}`);
    found += shared;
  }
  return found;
}
