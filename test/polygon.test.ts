// Cutting polygons: the shape of the parts, and that no area is lost, however often a polygon is cut.

import { deviation } from 'earcut';
import { describe, expect, test } from 'vitest';
import {
  isInside,
  lineCutPolygon,
  Node,
  type Point,
  type Polygon,
  PolygonSprite,
  sigmaSum,
  splitPolygon,
  WHITE,
} from '../src/engine';

const points = (...numbers: number[]): Point[] => numbers.flatMap((x, i) => (i % 2 ? [] : { x, y: numbers[i + 1]! }));

const SQUARE = points(0, 0, 100, 0, 100, 100, 0, 100);
/** A block with two teeth that point up. */
const COMB = points(0, 0, 100, 0, 100, 100, 70, 100, 70, 40, 30, 40, 30, 100, 0, 100);

const areas = (parts: Polygon[]) => parts.map(sigmaSum).sort((a, b) => a - b);

test.each<[string, Polygon, number[], number[]]>([
  ['across', SQUARE, [30, -10, 30, 110], [3000, 7000]],
  ['from corner to corner', SQUARE, [-10, -10, 110, 110], [5000, 5000]],
  ['almost exactly through two corners', SQUARE, [-10, -9.7, 110, 110.3], [5000, 5000]],
  ['beside the polygon', SQUARE, [120, -10, 120, 110], []],
  ['touching a corner', SQUARE, [-50, 50, 50, -50], []],
  ['along an edge', SQUARE, [-10, 0, 110, 0], []],
  ['a very thin slice', SQUARE, [-10, 2, 110, 2], [200, 9800]],
  ['just inside an edge', SQUARE, [-10, 1, 110, 1], []],
  ['almost all the way through', SQUARE, [50, -10, 50, 90], [5000, 5000]],
  ['only into the middle', SQUARE, [50, -10, 50, 50], []],
  ['a cut without length', SQUARE, [50, 50, 50, 50], []],
  ['through two teeth', COMB, [-10, 70, 110, 70], [900, 900, 5800]],
  ['through one tooth', COMB, [-10, 70, 50, 70], [900, 6700]],
  ['along the bottom of the gap', COMB, [-10, 40, 110, 40], [1800, 1800, 4000]],
  ['down through the gap', COMB, [50, 110, 50, -10], [3800, 3800]],
  ['along the side of a tooth', COMB, [30, 110, 30, -10], [3000, 4600]],
])('a cut leaves parts with the correct areas: %s', (_, polygon, [x1, y1, x2, y2], expected) => {
  const parts = lineCutPolygon({ x: x1!, y: y1! }, { x: x2!, y: y2! }, polygon);
  expect(areas(parts)).toEqual(expected.map((area) => expect.closeTo(area, 0)));
  const back = lineCutPolygon({ x: x2!, y: y2! }, { x: x1!, y: y1! }, polygon);
  // The opposite direction gives the same parts.
  expect(areas(back)).toEqual(areas(parts));
});

/** A random number generator that returns the same numbers for the same seed. */
function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state * 1103515245 + 12345) % 2147483648;
    return state / 2147483648;
  };
}

test('many random cuts lose no area and leave valid parts', () => {
  for (let seed = 1; seed <= 40; seed++) {
    const random = dice(seed);
    const whole = Array.from({ length: 5 + (seed % 20) }, (_, i, { length } = { length: 5 + (seed % 20) }) => {
      const [angle, far] = [(i / length) * 2 * Math.PI, 60 + random() * 200];
      return { x: Math.cos(angle) * far, y: Math.sin(angle) * far };
    });
    let parts: Polygon[] = [whole];
    const place = () => ({ x: (random() - 0.5) * 700, y: (random() - 0.5) * 700 });
    for (let cut = 0; cut < 40; cut++) {
      // Some cuts go exactly through existing corners, or along edges.
      const part = parts[Math.floor(random() * parts.length)]!;
      const [from, to] = cut % 3 ? [place(), place()] : [part[0]!, part[1 + Math.floor(random() * (part.length - 1))]!];
      const reach = cut % 3 ? 0 : 300;
      const length = Math.hypot(to.x - from.x, to.y - from.y);
      const [ux, uy] = [((to.x - from.x) / length) * reach, ((to.y - from.y) / length) * reach];
      const [p, q] = [
        { x: from.x - ux, y: from.y - uy },
        { x: to.x + ux, y: to.y + uy },
      ];
      parts = parts.flatMap((one) => {
        const cut = lineCutPolygon(p, q, one);
        return cut.length ? cut : [one];
      });
    }
    expect(parts.length).toBeGreaterThan(10);
    const sum = parts.reduce((sum, part) => sum + sigmaSum(part), 0);
    expect(sum).toBeCloseTo(sigmaSum(whole), 5);
    for (const part of parts) {
      expect(sigmaSum(part)).toBeGreaterThan(0);
      // Triangles can only fill a polygon that does not cross itself.
      expect(
        deviation(
          part.flatMap(({ x, y }) => [x, y]),
          null,
          2,
          splitPolygon(part),
        ),
      ).toBeLessThan(1e-6);
    }
    for (let i = 0; i < 100; i++) {
      const spot = place();
      expect(parts.filter((part) => isInside(part, spot)).length).toBe(isInside(whole, spot) ? 1 : 0);
    }
  }
});

describe('a polygon in the node tree', () => {
  test('receives touches only inside its outline, and its parts stay in place after a cut', () => {
    const holder = new Node('holder', { x: 300, y: 200 });
    const comb = new PolygonSprite('comb', WHITE, COMB, {}, { x: 10, angle: 90, scale: 2 });
    holder.add(comb);
    const at = (x: number, y: number) => comb.toWorld({ x, y });
    const [tooth, gap, ground] = [at(85, 90), at(50, 90), at(50, 20)];
    expect([tooth, gap, ground].map((spot) => comb.contains(spot))).toEqual([true, false, true]);
    const picture = at(comb.middle.x, comb.middle.y);
    const [first, ...others] = lineCutPolygon({ x: -10, y: 70 }, { x: 110, y: 70 }, comb.polygon);
    const all = [...others.map((part) => comb.copyOf(part)), comb.becomes(first!)];
    holder.add(...all);
    expect([tooth, gap, ground].map((spot) => all.filter((part) => part.contains(spot)).length)).toEqual([1, 0, 1]);
    for (const part of all) {
      const { x, y } = part.toWorld(part.middle);
      expect([x, y]).toEqual([expect.closeTo(picture.x), expect.closeTo(picture.y)]);
    }
  });
});
