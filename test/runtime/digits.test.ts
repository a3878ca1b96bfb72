// Handwriting: digits are read in many styles, and the writer is neither interrupted nor kept waiting.

import { beforeEach, expect, test } from 'vitest';
import { type Node, type Point, random, seedRandom, WHITE, world } from '../../src/engine';
import { digitBoard } from '../../src/gameform/script/quiz/digitBoard';
import { readDigit } from '../../src/gameform/script/quiz/digits/readDigit';
import {
  CLEAR_BOARD,
  NumberRecognizerBoard,
  RECOGNIZER,
  type Recognized,
} from '../../src/gameform/script/quiz/NumberRecognizerBoard';
import { pass, start } from '../support/game';

/** How people write digits: the points of each stroke in a box of 10 by 14 units. Its lower left corner is 0,0. */
const PEOPLE: [digit: string, way: string, strokes: string][] = [
  ['0', 'to the left', '6,14 2,12 0,7 2,2 5,0 8,2 10,7 8,12 5,14'],
  ['0', 'to the right', '4,14 8,13 10,8 9,2 5,0 1,2 0,7 1,11 4,14'],
  ['0', 'begun below', '5,0 9,2 10,8 7,14 3,13 0,7 2,1 6,0'],
  ['1', 'plain', '5,14 5,0'],
  ['1', 'upwards', '5,0 6,14'],
  ['1', 'with its flag', '2,10 5,14 5,0'],
  ['2', 'with a sharp foot', '1,11 3,14 7,14 9,11 7,7 0,0 10,0'],
  ['2', 'with a loop', '1,11 4,14 8,12 8,8 4,2 1,0 0,2 2,3 6,0 10,1'],
  ['3', 'round', '1,12 5,14 9,11 7,8 4,7 8,6 10,3 6,0 1,1'],
  ['3', 'with a flat roof', '1,14 9,14 4,8 8,7 10,3 6,0 0,2'],
  ['4', 'open', '2,14 0,5 10,5 / 8,10 8,0'],
  ['4', 'open, the long stroke first', '7,14 7,0 / 3,13 0,5 10,5'],
  ['4', 'closed', '7,14 0,4 10,4 / 7,14 7,0'],
  ['4', 'without lifting', '8,0 8,14 0,5 10,5'],
  ['5', 'with its hat last', '2,14 1,8 5,9 9,6 8,1 4,0 0,2 / 2,14 9,14'],
  ['5', 'in one stroke', '9,14 2,14 1,8 5,9 9,6 8,1 4,0 0,2'],
  ['6', 'slim', '7,14 3,9 1,4 3,0 7,0 8,4 5,6 2,4'],
  ['6', 'round', '9,13 4,12 0,6 2,1 6,0 10,3 7,7 2,5'],
  ['7', 'plain', '0,14 10,14 4,0'],
  ['7', 'with a bar', '0,14 10,14 4,0 / 3,7 9,7'],
  ['7', 'with a hook', '0,11 0,14 9,14 5,6 4,0'],
  ['8', 'in one stroke', '8,12 5,14 2,12 3,9 7,6 9,3 5,0 1,2 3,6 7,9 8,12'],
  ['8', 'of two rings', '5,14 2,11 5,8 8,11 5,14 / 5,8 1,4 5,0 9,4 5,8'],
  ['9', 'with a straight leg', '9,11 6,14 2,12 2,8 6,7 9,11 9,0'],
  ['9', 'with a curl', '9,12 5,14 1,11 3,7 8,9 9,12 9,5 6,0 2,1'],
];

const parse = (strokes: string) =>
  strokes.split(' / ').map((stroke) =>
    stroke.split(' ').map((point) => {
      const [x, y] = point.split(',').map(Number) as [number, number];
      return { x, y };
    }),
  );

/** Returns the points of a curve through the given ones, as a finger would draw it. */
const curved = (points: Point[]) => [
  ...points.slice(1).flatMap((end, i) => {
    const [before, from, after] = [points[i - 1] ?? points[i]!, points[i]!, points[i + 2] ?? end];
    return [0, 0.25, 0.5, 0.75].map((t) => {
      const along = (k: 'x' | 'y') =>
        0.5 *
        (2 * from[k] +
          (end[k] - before[k]) * t +
          (2 * before[k] - 5 * from[k] + 4 * end[k] - after[k]) * t * t +
          (3 * from[k] - before[k] - 3 * end[k] + after[k]) * t ** 3);
      return { x: along('x'), y: along('y') };
    });
  }),
  points.at(-1)!,
];

const about = (value: number, stray: number) => value + (random() * 2 - 1) * stray;

/** Varies a digit as if by hand: its size, slant and angle are random, and its lines are slightly shaky. */
function scribble(strokes: Point[][]): Point[][] {
  const [wide, high, slant, turn] = [about(20, 5), about(20, 5), about(0.1, 0.25), about(0, 0.1)];
  return strokes.map((stroke) =>
    curved(stroke.map(({ x, y }) => ({ x: about(x, 0.45), y: about(y, 0.45) }))).map(({ x, y }) => {
      const [across, up] = [x * wide + slant * y * high, y * high];
      return { x: across * Math.cos(turn) - up * Math.sin(turn), y: across * Math.sin(turn) + up * Math.cos(turn) };
    }),
  );
}

test('the game reads at least 98 % of handwritten digits, in all common ways of writing', () => {
  seedRandom(4);
  const TRIES = 40;
  const misread = PEOPLE.flatMap(([digit, way, strokes]) => {
    const read = Array.from({ length: TRIES }, () => readDigit(scribble(parse(strokes)))?.digit);
    const wrong = read.filter((name) => name !== digit);
    return wrong.length ? [`${digit} ${way}: ${wrong.join('')}`] : [];
  });
  const count = misread.reduce((sum, line) => sum + line.split(': ')[1]!.length, 0);
  expect(count / (PEOPLE.length * TRIES), misread.join('\n')).toBeLessThan(0.02);
});

// ---- the board

let board: Node;
let heard: string[];

beforeEach(async () => {
  await start();
  heard = [];
  const pen = { grain: WHITE, brush: 20, sound: '', pen: WHITE, rest: {} };
  board = digitBoard({ x: 667, y: 375, width: 600, height: 420 }, pen);
  board.on(RECOGNIZER, ({ Name }: Recognized) => void heard.push(Name));
  world.scene.add(board);
  pass(0.5);
});

/**
 * Draws one stroke with a finger. `right` moves the stroke to the right. `pausing` is called when the finger has come
 * down, and after each line.
 */
function stroke(points: string, right = 0, pausing = (_lines: number) => {}) {
  const [first, ...way] = parse(points)[0]!.map(({ x, y }) =>
    board.toWorld({ x: x * 14 - 70 + right, y: y * 14 - 98 }),
  );
  world.fingers.start(7, first!);
  for (const [lines, point] of way.entries()) {
    pausing(lines);
    world.fingers.move(7, point);
    pass(0.04);
  }
  world.fingers.end(7);
}

test('the digit board waits for the second stroke of a digit, and then reads the digit', () => {
  stroke('2,14 0,5 10,5');
  pass(0.35);
  expect(heard).toEqual([]);
  stroke('8,10 8,0');
  pass(0.5);
  expect(heard).toEqual(['4']);
});

test('the digit board reads a digit when the next one begins, but takes the second stroke of a "4" for no new digit', () => {
  stroke('2,14 0,5 8,5', -160);
  pass(0.1);
  stroke('9,11 9,0', -160);
  pass(0.1);
  stroke('1,11 3,14 7,14 9,11 7,7 0,0 10,0', 0);
  pass(0.1);
  stroke('0,14 10,14 4,0', 165);
  pass(0.5);
  expect(heard).toEqual(['4', '2', '7']);
});

test('the digit board ignores touches that draw nothing, and forgets wiped strokes, even unfinished ones', () => {
  stroke('5,5');
  pass(1);
  stroke('0,14 10,14');
  board.emit(CLEAR_BOARD);
  pass(1);
  world.fingers.start(8, board.toWorld());
  world.fingers.move(8, board.toWorld({ x: 0, y: -50 }));
  pass(0.1);
  board.emit(CLEAR_BOARD);
  world.fingers.move(8, board.toWorld({ x: 0, y: -100 }));
  pass(0.1);
  world.fingers.end(8);
  pass(1);
  expect(heard).toEqual([]);
  expect(
    board.children.every((sheet) => !('ink' in sheet) || (sheet.ink as { strokes: [] }).strokes.length === 0),
  ).toBe(true);
});

test('the digit board does not read a trembling tap', () => {
  stroke('5,5 5.3,4.4 5.1,4');
  pass(1);
  expect(heard).toEqual([]);
});

test('the digit board reads what a finger writes while a hand rests on the board', () => {
  const palm = board.toWorld({ x: 200, y: -150 });
  world.fingers.start(1, palm);
  stroke('0,14 10,14 4,0');
  pass(0.5);
  world.fingers.end(1);
  expect(heard).toEqual(['7']);
  // The hand comes down after a stroke, and trembles during the next one.
  stroke('2,14 0,5 10,5');
  world.fingers.start(1, palm);
  pass(0.1);
  world.fingers.move(1, { x: palm.x + 10, y: palm.y });
  stroke('8,10 8,0');
  pass(0.5);
  expect(heard).toEqual(['7', '4']);
});

test.each([
  ['2,14 0,5 10,5', '8,10 8,0'],
  ['7,14 7,0', '3,13 0,5 10,5'],
])('the digit board waits for a slow writer, who pauses between touching the board and drawing', (first, second) => {
  stroke(first);
  pass(0.3);
  stroke(second, 0, (lines) => pass(lines ? 0 : 0.7));
  pass(0.5);
  expect(heard).toEqual(['4']);
});

test.each([
  ['a stroke from the top begins the next answer', '5,14 5,0', ['7', '1']],
  ['a lower stroke is the bar of the "7"', '3,7 9,7', ['7']],
])('after the right digit, %s', (_, next, digits) => {
  board.getComponent(NumberRecognizerBoard)!.awaited = () => '7';
  stroke('0,14 10,14 4,0');
  pass(0.3);
  stroke(next, 0, (lines) => pass(lines ? 0 : 0.5));
  pass(0.5);
  expect(heard).toEqual(digits);
});

test.each([30, 100])('a hand that slips by %i units and then rests gives up the pen', (slip) => {
  const palm = board.toWorld({ x: 200, y: -150 });
  world.fingers.start(1, palm);
  world.fingers.move(1, { x: palm.x, y: palm.y + slip });
  pass(2);
  stroke('0,14 10,14 4,0');
  pass(0.5);
  expect(heard).toEqual(['7']);
  world.fingers.end(1);
});

test('a hand that comes down while the writer pauses neither takes the pen nor writes', () => {
  const palm = board.toWorld({ x: 200, y: -150 });
  stroke('0,14 10,14 4,0', 0, (lines) => {
    if (lines !== 1) return;
    pass(0.4);
    world.fingers.start(1, palm);
    world.fingers.move(1, { x: palm.x + 30, y: palm.y });
    pass(0.1);
  });
  world.fingers.move(1, palm);
  pass(0.5);
  world.fingers.end(1);
  pass(1);
  expect(heard).toEqual(['7']);
});
