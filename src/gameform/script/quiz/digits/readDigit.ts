// Reads a handwritten digit. It compares the positions and directions of the lines with the ways in which people write
// the ten digits. The position, size and slant of the digit and the order of its strokes make no difference.

import { clamp, type Point } from '../../../../engine';
import template from './number_template.json';
import { WAYS } from './ways';

type Stroke = readonly Point[];

/** A short piece of a line, with its position and direction. */
interface Bit extends Point {
  dx: number;
  dy: number;
}

export interface Reading {
  digit: string;
  /** From 0 to 1: how similar the drawing is to the closest way of writing this digit. */
  likeness: number;
}

/** The number of pieces into which the lines of a drawing are cut. */
const BITS = 32;
/** The number of rows and of columns into which a drawing is divided. */
const GRID = 5;
/** In each cell of the grid, lines are counted separately for this many directions. */
const DIRECTIONS = 6;
const CELLS = GRID * GRID * DIRECTIONS;
/**
 * Exponent that widens narrow drawings a little. This keeps the hole of a narrow "0" visible. A "1" still remains
 * narrow.
 */
const SLIMNESS = 0.6;
/** Each way of writing is also learnt with its middle part moved up and moved down. */
const WAISTS = [-0.25, 0, 0.25];
/** Each way of writing is also learnt bent to the left and to the right. */
const BENDS = [-0.12, 0, 0.12];

/** Divides all strokes into pieces of equal length. */
function cut(strokes: readonly Stroke[]): Bit[] {
  const pieces = strokes.flatMap((stroke) =>
    stroke.slice(1).flatMap(({ x, y }, i) => {
      const from = stroke[i]!;
      const length = Math.hypot(x - from.x, y - from.y);
      return length ? [{ x: from.x, y: from.y, dx: (x - from.x) / length, dy: (y - from.y) / length, length }] : [];
    }),
  );
  const step = pieces.reduce((sum, { length }) => sum + length, 0) / BITS;
  const bits: Bit[] = [];
  let next = step / 2;
  for (const { x, y, dx, dy, length } of pieces) {
    for (; next < length && bits.length < BITS; next += step) bits.push({ x: x + dx * next, y: y + dy * next, dx, dy });
    next -= length;
  }
  return bits;
}

/** Removes the slant, centres the drawing and scales it to a standard size. */
function straighten(bits: Bit[]): Bit[] {
  const mean = (value: (bit: Bit) => number) => bits.reduce((sum, bit) => sum + value(bit), 0) / bits.length;
  const middle = { x: mean(({ x }) => x), y: mean(({ y }) => y) };
  const height = mean(({ y }) => (y - middle.y) ** 2);
  const slant = height && clamp(mean(({ x, y }) => (x - middle.x) * (y - middle.y)) / height, -0.8, 0.8);
  const upright = bits.map(({ x, y, dx, dy }) => ({ x: x - slant * y, y, dx: dx - slant * dy, dy }));
  const side = (key: 'x' | 'y') => {
    const values = upright.map((bit) => bit[key]);
    const low = Math.min(...values);
    const high = Math.max(...values);
    return { middle: (low + high) / 2, length: Math.max(high - low, 1e-6) };
  };
  const [x, y] = [side('x'), side('y')];
  const slim = Math.sin((Math.PI / 2) * (Math.min(x.length, y.length) / Math.max(x.length, y.length))) ** SLIMNESS;
  const across = (x.length < y.length ? slim : 1) / x.length;
  const up = (x.length < y.length ? 1 : slim) / y.length;
  return upright.map((bit) => ({
    x: (bit.x - x.middle) * across,
    y: (bit.y - y.middle) * up,
    dx: bit.dx * across,
    dy: bit.dy * up,
  }));
}

/** Returns how much ink runs in which direction in each part of the drawing. Opposite directions count as the same. */
function portrait(strokes: readonly Stroke[], change: (bit: Bit) => Bit = (bit) => bit): Float32Array {
  const cells = new Float32Array(CELLS);
  for (const { x, y, dx, dy } of straighten(cut(strokes).map(change))) {
    const column = clamp((x + 0.5) * (GRID - 1), 0, GRID - 1.001);
    const row = clamp((y + 0.5) * (GRID - 1), 0, GRID - 1.001);
    const way = ((Math.atan2(dy, dx) / Math.PI + 1) % 1) * DIRECTIONS;
    // Distribute the ink among the nearest cells, so that a small shift makes only a small difference.
    for (const [c, inColumn] of shares(column)) {
      for (const [r, inRow] of shares(row)) {
        for (const [w, inWay] of shares(way))
          cells[((w % DIRECTIONS) * GRID + r) * GRID + c]! += inColumn * inRow * inWay;
      }
    }
  }
  const total = cells.reduce((sum, ink) => sum + ink, 0);
  return cells.map((ink) => Math.sqrt(ink / total));
}

const shares = (value: number): [cell: number, share: number][] => {
  const cell = Math.floor(value);
  return [
    [cell, 1 - (value - cell)],
    [cell + 1, value - cell],
  ];
};

/** Returns the strokes of a digit as taught at school, in a box of 240 by 474 units around the origin. */
function strokesOf(digit: string): Point[][] {
  const strokes: Point[][] = [];
  for (const { x, y, ID = 0 } of template[digit as '4'] as (Point & { ID?: number })[])
    (strokes[ID] ??= []).push({ x, y });
  return strokes;
}

const HALF = { x: 120, y: 237 };

const written = (way: string): Point[][] =>
  way.split('/').map((stroke) =>
    stroke
      .trim()
      .split(' ')
      .map((point) => {
        const [x, y] = point.split(',').map(Number) as [number, number];
        return { x: x / 24, y: y / 24 };
      }),
  );

/** The ways of writing that `learnWay` still has to learn. For each digit, the way taught at school comes first. */
const ways = Object.keys(template).flatMap((digit) => {
  const taught = strokesOf(digit).map((stroke) => stroke.map(({ x, y }) => ({ x: x / HALF.x / 2, y: y / HALF.y })));
  return [taught, ...WAYS[digit]!.map(written)].map((way) => ({ digit, way }));
});

const known: { digit: string; look: Float32Array }[] = [];

/**
 * Learns the next way of writing, which takes a moment. Returns false when all are known. Call this once per frame
 * before the player writes.
 */
export function learnWay(): boolean {
  const next = ways.shift();
  if (!next) return false;
  for (const waist of WAISTS) {
    for (const bend of BENDS) {
      const look = portrait(next.way, ({ x, y, dx, dy }) => ({
        x: x + bend * (1 - y * y),
        y: y + waist * (1 - y * y),
        dx: dx - 2 * bend * y * dy,
        dy: dy - 2 * waist * y * dy,
      }));
      known.push({ digit: next.digit, look });
    }
  }
  return true;
}

/** Returns the most similar digit, or null if nothing is written. */
export function readDigit(strokes: readonly Stroke[]): Reading | null {
  if (!cut(strokes).length) return null;
  const look = portrait(strokes);
  while (learnWay());
  let best: Reading = { digit: '', likeness: -1 };
  for (const { digit, look: other } of known) {
    let likeness = 0;
    for (let i = 0; i < CELLS; i++) likeness += look[i]! * other[i]!;
    if (likeness > best.likeness) best = { digit, likeness };
  }
  return best;
}
