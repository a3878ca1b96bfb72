// Outlines of the goods. The origin is the middle of each.

import { mirrored, outlineOf } from '../../art/outline.ts';

/** Returns points on a circle around (x, 0), from one angle to another. */
const arc = (x: number, radius: number, from: number, to: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((from + ((to - from) * i) / (count - 1)) * Math.PI) / 180;
    return { x: x + radius * Math.cos(angle), y: radius * Math.sin(angle) };
  });

export const GOODS = {
  /** A guitar with its head on the right. */
  f: mirrored(
    [-270, 0],
    [-266, -100, 90],
    [-150, -128, 90],
    [-96, -68, 50],
    [-34, -96, 50],
    [14, -70, 40],
    [20, -19, 10],
    [176, -17, 10],
    [196, -34, 12],
    [266, -30, 14],
    [272, 0],
  ),
  /** A diamond. */
  e: outlineOf([0, -140, 8], [212, 42, 8], [142, 128, 8], [-142, 128, 8], [-212, 42, 8]),
  /** The moon: a disc from which a smaller disc was cut out at the right. */
  c: [...arc(0, 142, 51, 309, 18), ...arc(70, 112, 276, 84, 14)],
};
