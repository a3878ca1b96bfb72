// Three characters of our own, because those of the typeface are easily misread. Its 0 has corners and looks like 口, a
// mouth. The foot of its 3 reaches so far to the left that 83 looks like 8.3. Its B has no bar in the middle and looks
// like a folded ribbon.

import { glyphsIn, tableAt } from './tables.ts';

/**
 * The outer edge of the 0, in units of the typeface: its middle, the distances to its sides, and the thickness of the
 * line.
 */
const RING = { x: 333, y: 360, across: 284, up: 374, thick: 86 };

/** The corners of the 3. Only the end of the foot differs from the typeface. */
const THREE: Point[] = [
  [445, -18],
  [105, 55],
  [123, 143],
  [423, 77],
  [523, 243],
  [250, 313],
  [235, 404],
  [499, 607],
  [145, 648],
  [156, 738],
  [614, 674],
  [634, 602],
  [350, 382],
  [604, 319],
  [629, 260],
  [489, 2],
];

/** The outer edge of the B, and its two holes. */
const B: Point[][] = [
  [
    [70, 0],
    [70, 736],
    [560, 722],
    [642, 640],
    [584, 386],
    [714, 262],
    [642, 16],
  ],
  [
    [574, 100],
    [612, 232],
    [506, 334],
    [156, 334],
    [156, 88],
  ],
  [
    [156, 420],
    [502, 420],
    [546, 636],
    [156, 648],
  ],
];

type Point = [x: number, y: number];

/** Returns six control points of a curve that looks like an ellipse. */
function edge(inset: number, turn: number): Point[] {
  const [across, up] = [RING.across - inset, RING.up - inset].map((radius) => radius / 0.87) as Point;
  return Array.from({ length: 6 }, (_, i) => {
    const angle = (i * turn * Math.PI) / 3;
    return [Math.round(RING.x + across * Math.cos(angle)), Math.round(RING.y + up * Math.sin(angle))];
  });
}

/**
 * Returns the differences between successive values in the format of glyphs. Marks in `flags` how each difference is
 * stored:
 * - only `same`: no byte, because the value is unchanged
 * - only `bit`: one byte, and the difference is negative
 * - both: one byte, and the difference is positive
 * - neither: two bytes
 */
function steps(values: number[], bit: number, same: number, flags: number[]): number[] {
  return values.flatMap((value, i) => {
    const step = value - (values[i - 1] ?? 0);
    if (step === 0) flags[i]! |= same;
    else if (Math.abs(step) < 256) flags[i]! |= step > 0 ? bit | same : bit;
    else return [(step >> 8) & 255, step & 255];
    return step === 0 ? [] : [Math.abs(step)];
  });
}

/** Returns a glyph in the format of the typeface. `hasCorners`: whether its points are corners, not control points. */
function shape(outlines: Point[][], hasCorners: boolean, [left, bottom, right, top]: number[]): Buffer {
  const points = outlines.flat();
  const flags = points.map(() => (hasCorners ? 1 : 0));
  const across = steps(
    points.map(([x]) => x),
    2,
    16,
    flags,
  );
  const up = steps(
    points.map(([, y]) => y),
    4,
    32,
    flags,
  );
  const lasts = outlines.map((_, i) => outlines.slice(0, i + 1).flat().length - 1);
  // The 0 at the end means that the glyph has no instructions.
  const head = [outlines.length, left!, bottom!, right!, top!, ...lasts, 0];
  const bytes = Buffer.alloc(head.length * 2);
  for (const [i, value] of head.entries()) bytes.writeInt16BE(value, i * 2);
  return Buffer.concat([bytes, Buffer.from([...flags, ...across, ...up])]);
}

const { x, y, across, up, thick } = RING;

export const GLYPHS = {
  0: shape([edge(0, -1), edge(thick, 1)], false, [x - across, y - up, x + across, y + up]),
  3: shape([THREE], true, [105, -18, 634, 738]),
  B: shape(B, true, [70, 0, 714, 736]),
};

/** Replaces the 0, the 3 and the B of an uncompressed font with our own. */
export function withOwnGlyphs(font: Buffer): Buffer {
  for (const [character, own] of Object.entries(GLYPHS)) {
    const glyph = glyphsIn(font).get(character.charCodeAt(0))!;
    const places = tableAt(font, 'loca') + glyph * 4;
    const [start, end] = [font.readUInt32BE(places), font.readUInt32BE(places + 4)];
    if (own.length > end - start)
      throw new Error(`our own ${character} is larger than the space of the original in the font file`);
    own.copy(font, tableAt(font, 'glyf') + start);
    // The left side bearing is the left edge of the outline.
    font.writeInt16BE(own.readInt16BE(2), tableAt(font, 'hmtx') + glyph * 4 + 2);
  }
  return font;
}
