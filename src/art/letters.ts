// Letters as objects: sawn from wood, piped with icing, brushed with ink, written with chalk, painted, lit or stamped.
// Each is positioned by its centre.

import { cut, darker, down, idOf, lighter, line, put, rect, words } from './paint.ts';

/** Distance between the baseline and the centre of a character, as a share of its size. */
const MIDDLE = 0.37;

/**
 * A text, or only a part of the character `of`. `part`: the edges of that part, as shares of the character's square.
 */
export type Lettering = string | { of: string; part: [left: number, top: number, right: number, bottom: number] };

function at(text: Lettering, size: number, fill: string, more = ''): string {
  if (typeof text === 'string') return words(text, 0, size * MIDDLE, size, fill, more);
  const [left, top, right, bottom] = text.part.map((share) => (share - 0.5) * size) as [number, number, number, number];
  const piece = cut(`M${left} ${top}H${right}V${bottom}H${left}z`, at(text.of, size, fill, more));
  return put(-(left + right) / 2, -(top + bottom) / 2, piece);
}

const outlined = (width: number, colour: string) =>
  `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;

/** Painted wooden letters. `thick`: the visible height of their lower side. */
export function woodLetter(text: Lettering, x: number, y: number, size: number, colour: string, thick = size * 0.09) {
  const [side, stroke] = [darker(colour, 0.42), size * 0.022];
  const sides = Array.from({ length: Math.ceil(thick / 1.5) }, (_, i) =>
    put(0, thick - i * 1.5, at(text, size, side, outlined(stroke, side))),
  );
  const face = darker(colour, 0.04);
  return put(
    x,
    y - thick / 2,
    [
      ...sides,
      at(text, size, lighter(colour, 0.5), outlined(stroke, lighter(colour, 0.5))),
      put(0, size * 0.022, at(text, size, face, outlined(stroke * 0.2, face))),
    ].join(''),
  );
}

/** Written with icing on a cake. */
export const icedLetter = (text: string, x: number, y: number, size: number, colour = '#FFFFFF') =>
  put(
    x,
    y,
    [
      put(1, size * 0.06, at(text, size, '#5C3019', `${outlined(size * 0.09, '#5C3019')} opacity=".36"`)),
      at(text, size, darker(colour, 0.3), outlined(size * 0.06, darker(colour, 0.3))),
      put(0, -size * 0.024, at(text, size, colour, outlined(size * 0.012, colour))),
    ].join(''),
  );

/** Makes a drawing look handmade: the edges are uneven, and small parts are missing. */
function byHand(body: string, [rough, wild, thin]: [rough: number, wild: number, thin: string], seed: number) {
  const id = idOf(`${body}${seed}`);
  return `<filter id="${id}" x="-.2" y="-.2" width="1.4" height="1.4" color-interpolation-filters="sRGB"><feTurbulence type="fractalNoise" baseFrequency="${rough}" numOctaves="2" seed="${seed}" result="edge"/><feDisplacementMap in="SourceGraphic" in2="edge" scale="${wild}" xChannelSelector="R" yChannelSelector="G" result="drawn"/><feTurbulence type="fractalNoise" baseFrequency="${thin}" numOctaves="2" seed="${seed + 3}"/><feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 -5 0 0 0 4.05"/><feComposite in="drawn" operator="in"/></filter><g filter="url(#${id})">${body}</g>`;
}

/** Written with brush and ink. The ink is thin in places. */
export const inkLetter = (text: string, x: number, y: number, size: number, colour = '#33272B', seed = 4) =>
  put(x, y, byHand(at(text, size, colour, outlined(size * 0.012, colour)), [0.035, 5, '.01 .16'], seed));

/** Written with chalk on a dark surface. */
export const chalkLetter = (text: Lettering, x: number, y: number, size: number, colour = '#FFF8E8', seed = 5) =>
  put(x, y, byHand(at(text, size, colour, outlined(size * 0.014, colour)), [0.09, 3.5, '.24 .3'], seed));

/** Painted on a wall long ago: faded and flaking. */
export const wallLetter = (text: string, x: number, y: number, size: number, colour = '#D9483B', seed = 3) =>
  put(x, y, byHand(at(text, size, colour, outlined(size * 0.05, colour)), [0.06, 3, '.12 .14'], seed));

/**
 * Glowing letters on a screen or a key. They are white, so that they can be tinted, and thin, so that small ones stay
 * legible.
 */
export const lightLetter = (text: string, x: number, y: number, size: number) => put(x, y, at(text, size, '#fff'));

/** A chalk line. All points of the path must be absolute: "M0 0C10 20 30 40 50 60". */
export function chalkLine(d: string, width: number, colour = '#FFF8E8', seed = 5) {
  const numbers = d.match(/-?[\d.]+/g)!.map(Number);
  // Round the bounds of the drawing to multiples of 20 units, which are whole pixels. Otherwise the filter goes wrong.
  const [left, top, right, bottom] = [Math.min, Math.max].flatMap((outermost, far) =>
    [0, 1].map((axis) => {
      const edge = outermost(...numbers.filter((_, i) => i % 2 === axis));
      return far ? Math.ceil((edge + width) / 20) * 20 : Math.floor((edge - width) / 20) * 20;
    }),
  ) as [number, number, number, number];
  // Enlarge the bounds of the drawing with an almost invisible box. The filter reaches 20 % beyond these bounds. The
  // bounds of a horizontal line have no height, and 20 % of that is nothing.
  const room = rect(left, top, right - left, bottom - top, 0, '#fff', 'opacity=".001"');
  return byHand(room + line(d, width, colour), [0.05, 6, '.2 .26'], seed);
}

/** The red print of a seal with light characters, positioned by its centre. */
export const seal = (text: string, x: number, y: number, size: number, colour = '#DE4632', seed = 2) => {
  const letters = Array.from(text);
  const across = Math.ceil(Math.sqrt(letters.length));
  const each = (size * 0.84) / across;
  const places = letters.map((letter, i) => {
    const [row, column] = [i % across, Math.floor(i / across)];
    const left = (across - 1) / 2 - column;
    return put(
      left * each,
      (row - (Math.ceil(letters.length / across) - 1) / 2) * each,
      at(letter, each * 0.96, '#FFF3E4'),
    );
  });
  const field = `<rect x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}" rx="${size * 0.14}" fill="${down(lighter(colour, 0.08), colour)}"/>`;
  return put(x, y, byHand(field + places.join(''), [0.05, 5, '.09'], seed));
};
