// What is sold: outlines around their own middles.

import { mirrored, outlineOf } from '../../art/outline.ts';

/** Points on a circle around `x`, from one angle to another. */
const arc = (x: number, radius: number, from: number, to: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((from + ((to - from) * i) / (count - 1)) * Math.PI) / 180;
    return { x: x + radius * Math.cos(angle), y: radius * Math.sin(angle) };
  });

export const GOODS = {
  /** A guitar, its head to the right. */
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
  /** The moon: a disc of which another has bitten off its share. */
  c: [...arc(0, 142, 51, 309, 18), ...arc(70, 112, 276, 84, 14)],
};
