// The basics of every drawing: colours, soft fills, positions and text.

import { type Art, iconBody } from './define.ts';
import { ball, down } from './gradients.ts';

export { across, ball, down, glow } from './gradients.ts';

/** The colours of the game. `soft` turns each into a gradient. */
export const COLOURS = {
  cream: '#FFE7C7',
  honey: '#FFC457',
  apricot: '#FFB17A',
  coral: '#FF8474',
  rose: '#FFA6B8',
  lilac: '#C9AEF2',
  sky: '#A3DCF7',
  blue: '#6FB6EA',
  mint: '#7EDDB8',
  leaf: '#7CC98A',
  wood: '#EBB07A',
  cocoa: '#A9643A',
  ink: '#7A4526',
  stone: '#D9CFC6',
  white: '#FFF8EE',
};

const channels = (colour: string) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

/** Mixes two colours. `share`: the share of the second one. */
export function mix(colour: string, other: string, share: number): string {
  const others = channels(other);
  const mixed = channels(colour).map((value, i) => Math.round(value + (others[i]! - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

export const lighter = (colour: string, share = 0.3) => mix(colour, '#FFFFFF', share);

/** Shadows have a warm tone, so colours never turn grey or black. */
export function darker(colour: string, share = 0.2): string {
  const [red, green, blue] = channels(colour) as [number, number, number];
  const deep = [red * 0.62, green * 0.42, blue * 0.42].map((value) => Math.round(value).toString(16).padStart(2, '0'));
  return mix(colour, `#${deep.join('')}`, share);
}

/** The soft vertical gradient, from light to dark, that most shapes are filled with. */
export const soft = (colour: string) => down(lighter(colour, 0.26), darker(colour, 0.1));

/** Like `soft`, but for round objects: lit from the top left. */
export const round = (colour: string) => ball(lighter(colour, 0.5), colour, darker(colour, 0.3));

/**
 * Moves a drawing from the origin to `x`, `y`, in units from the upper left corner. `turn`: degrees, counter-clockwise.
 */
export const put = (x: number, y: number, body: string, turn = 0, size = 1) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${-turn})` : ''}${size === 1 ? '' : ` scale(${size})`}">${body}</g>`;

/** Another picture as part of a drawing, positioned by its centre. */
export function inside(art: Art, x: number, y: number, size = 1, turn = 0): string {
  if (art.kind === 'target') throw new Error('a silhouette cannot be part of another drawing');
  const angle = turn + (art.turn ?? 0);
  const body =
    art.kind === 'icon' ? iconBody(art.icon, 0, 0, art.size) : put(-art.width / 2, -art.height / 2, art.body);
  return put(x, y, art.flip ? `<g transform="scale(-1 1)">${body}</g>` : body, angle, size);
}

export const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${Math.min(radius, width / 2, height / 2)}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/** The path of a rounded box. */
export const boxPath = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}H${x + w - r}a${r} ${r} 0 0 1 ${r} ${r}V${y + h - r}a${r} ${r} 0 0 1${-r} ${r}H${x + r}a${r} ${r} 0 0 1${-r}${-r}V${y + r}a${r} ${r} 0 0 1 ${r}${-r}z`;

/** A soft outline. It bends near each corner without reaching it. */
export function blob(corners: [x: number, y: number][]): string {
  const middle = (i: number) => {
    const [[x, y], [toX, toY]] = [corners[i % corners.length]!, corners[(i + 1) % corners.length]!];
    return `${(x + toX) / 2} ${(y + toY) / 2}`;
  };
  return `M${middle(0)}${corners.map((_, i) => `Q${corners[(i + 1) % corners.length]!.join(' ')} ${middle(i + 1)}`).join('')}z`;
}

/** A line with round ends. */
export const line = (d: string, width: number, colour: string, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** The highlight near an upper edge. */
export const gleam = (x: number, y: number, width: number, height: number, opacity = 0.4) =>
  rect(x, y, width, height, height / 2, '#fff', `opacity="${opacity}"`);

/** Adds a soft brown shadow: `lift` for small objects, `rest` for furniture. */
export const shadowed = (body: string, kind: 'lift' | 'rest' = 'rest') => `<g filter="url(#${kind})">${body}</g>`;

/** Spreads `count` drawings over an area without a visible pattern. */
export const scatter = (
  count: number,
  width: number,
  height: number,
  draw: (x: number, y: number, i: number) => string,
) =>
  Array.from({ length: count }, (_, i) =>
    draw(((i * 0.754878 + 0.31) % 1) * width, ((i * 0.56984 + 0.17) % 1) * height, i),
  ).join('');

/** Returns an id for a definition in a drawing. Identical definitions share it. */
export const idOf = (text: string) => {
  let sum = 7;
  for (let at = 0; at < text.length; at++) sum = (sum * 31 + text.charCodeAt(at)) >>> 0;
  return `its${sum.toString(36)}`;
};

/** Covers an area with copies of a tile. */
export function repeated(width: number, height: number, tile: [width: number, height: number], body: string, turn = 0) {
  const id = idOf(`${tile}${body}${turn}`);
  return `<pattern id="${id}" width="${tile[0]}" height="${tile[1]}" patternUnits="userSpaceOnUse" patternTransform="rotate(${turn})">${body}</pattern>${rect(0, 0, width, height, 0, `url(#${id})`)}`;
}

/** Clips a drawing to an outline. */
export const cut = (outline: string, body: string) => {
  const id = idOf(outline);
  return `<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">${body}</g>`;
};

/** Text in the font of the game, positioned by the middle of its baseline. */
export const words = (text: string, x: number, y: number, size: number, fill = COLOURS.ink, more = '') =>
  `<text x="${x}" y="${y}" font-family="ZCOOL KuaiLe" font-size="${size}" fill="${fill}" text-anchor="middle" ${more}>${text}</text>`;

/** Text for titles: coloured, with a thick white outline. */
export const title = (text: string, x: number, y: number, size: number, fill = '#FF6B5C') =>
  words(text, x, y, size, '#fff', `stroke="#fff" stroke-width="${size * 0.2}" stroke-linejoin="round"`) +
  words(text, x, y, size, fill);

const PAW: [x: number, y: number, rx: number, ry: number][] = [
  [0, 10, 17, 14],
  [-21, -4, 7, 9],
  [-7, -17, 7, 10],
  [9, -17, 7, 10],
  [22, -4, 7, 9],
];

/** A paw print of the cat, 57 wide. */
export const paw = (fill: string, more = '') =>
  `<g fill="${fill}" ${more}>${PAW.map(([x, y, rx, ry]) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"/>`).join('')}</g>`;

/** A heart, 37 wide. */
export const heart = (fill: string, more = '') =>
  path('M0 17C-20 4-24-15-10-18-4-19 0-14 0-11c0-3 4-8 10-7C24-15 20 4 0 17z', fill, more);

/** A rounded five-pointed star, 44 wide. */
export const fivePoints = (fill: string, more = '') =>
  `<path d="M0-18l5.700 11.500 12.700 1.900-9.200 9 2.200 12.600L0 11l-11.400 6 2.200-12.600-9.200-9 12.700-1.900z" fill="${fill}" stroke="${fill}" stroke-width="7" stroke-linejoin="round" ${more}/>`;

/** Draws elements with a soft gradient. */
export const shaded = (light: string, deep: string, draw: (fill: string) => string) => draw(down(light, deep));

/** Merges shapes into one body with a single gradient. Draw the shapes in white. */
export const moulded = (id: string, shapes: string, [x, y, width, height]: number[], fill: string) =>
  `<mask id="${id}" maskUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}">${shapes}</mask><g mask="url(#${id})"><rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"/></g>`;
