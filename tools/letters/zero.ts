// The typeface's zero has corners and reads as 口: "a mouth of three". It gets a round one.

import { glyphsIn, tableAt } from './tables.ts';

/** Of the ring's outer edge, in units of the typeface: the middle, and how far it reaches from there. */
const RING = { x: 333, y: 360, across: 284, up: 374, thick: 86 };

type Point = [x: number, y: number];

/** Six points to bend around make a curve that nobody can tell from an ellipse. */
function edge(inset: number, turn: number): Point[] {
  const [across, up] = [RING.across - inset, RING.up - inset].map((radius) => radius / 0.87) as Point;
  return Array.from({ length: 6 }, (_, i) => {
    const angle = (i * turn * Math.PI) / 3;
    return [Math.round(RING.x + across * Math.cos(angle)), Math.round(RING.y + up * Math.sin(angle))];
  });
}

/** The way from each value to the next, as glyphs store it: none, one byte, or two. `bit` marks the short ones. */
function steps(values: number[], bit: number, same: number, flags: number[]): number[] {
  return values.flatMap((value, i) => {
    const step = value - (values[i - 1] ?? 0);
    if (step === 0) flags[i]! |= same;
    else if (Math.abs(step) < 256) flags[i]! |= step > 0 ? bit | same : bit;
    else return [(step >> 8) & 255, step & 255];
    return step === 0 ? [] : [Math.abs(step)];
  });
}

/** Its outline as the typeface stores it. */
export function ring(): Buffer {
  const points = [...edge(0, -1), ...edge(RING.thick, 1)];
  const flags = points.map(() => 0);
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
  const head = Buffer.alloc(16);
  const box = [RING.x - RING.across, RING.y - RING.up, RING.x + RING.across, RING.y + RING.up];
  // Two outlines with their last points, and no instructions.
  for (const [i, value] of [2, ...box, 5, 11, 0].entries()) head.writeInt16BE(value, i * 2);
  return Buffer.concat([head, Buffer.from([...flags, ...across, ...up])]);
}

/** Puts the round zero into an unpacked font, in the place of the other. */
export function withRoundZero(font: Buffer): Buffer {
  const glyph = glyphsIn(font).get('0'.charCodeAt(0))!;
  const places = tableAt(font, 'loca') + glyph * 4;
  const [start, end] = [font.readUInt32BE(places), font.readUInt32BE(places + 4)];
  const zero = ring();
  if (zero.length > end - start) throw new Error('the round zero needs more room than the typeface has for it');
  zero.copy(font, tableAt(font, 'glyf') + start);
  return font;
}
