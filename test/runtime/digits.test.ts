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
import { curved, PEOPLE, parse } from '../../src/play/write';
import { pass, start } from '../support/game';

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
  pass(0.9);
  expect(heard).toEqual([]);
  stroke('8,10 8,0');
  pass(1.1);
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
  pass(1.1);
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
  pass(1.1);
  world.fingers.end(1);
  expect(heard).toEqual(['7']);
  // The hand comes down after a stroke, and trembles during the next one.
  stroke('2,14 0,5 10,5');
  world.fingers.start(1, palm);
  pass(0.1);
  world.fingers.move(1, { x: palm.x + 10, y: palm.y });
  stroke('8,10 8,0');
  pass(1.1);
  expect(heard).toEqual(['7', '4']);
});

test.each([
  ['2,14 0,5 10,5', '8,10 8,0'],
  ['7,14 7,0', '3,13 0,5 10,5'],
])('the digit board waits for a slow writer, who pauses between touching the board and drawing', (first, second) => {
  stroke(first);
  pass(0.3);
  stroke(second, 0, (lines) => pass(lines ? 0 : 0.7));
  pass(1.1);
  expect(heard).toEqual(['4']);
});

test.each([
  ['a slow "4" is no "6"', '4', '2,14 0,5 10,5 / 8,10 8,0'],
  ['a "9" may have a gap between its ring and its leg', '9', '5,14 2,13 1,10 2,7 5,6 8,7 9,10 8,13 5,14 / 10,14 10,0'],
  ['the late flag of a "1" is no "1"', '1', '5,14 5,0 / 5,14 2,10'],
  ['a small "0" may follow a tall "1"', '10', '5,14 5,0 / 5,5 4,4.5 3.5,3 4,1.5 5,1 6,1.5 6.5,3 6,4.5 5.2,5'],
  ['the late bar of a "7" does not count', '74', '0,14 10,14 4,0 / 3,6 6,6.1 10,7 / 8,0 8,14 0,5 10,5'],
  ['the right digit also counts on top of a wrong one', '2', '0,14 10,14 4,0 / 1,11 3,14 7,14 9,11 7,7 0,0 10,0'],
])('if the board knows the answer, %s', (_, answer, strokes) => {
  board.getComponent(NumberRecognizerBoard)!.awaited = () => answer[heard.length];
  for (const points of strokes.split(' / ')) {
    stroke(points);
    pass(0.8);
  }
  pass(0.3);
  expect(heard.join('')).toBe(answer);
});

test.each([30, 100])('a hand that slips by %i units and then rests gives up the pen', (slip) => {
  const palm = board.toWorld({ x: 200, y: -150 });
  world.fingers.start(1, palm);
  world.fingers.move(1, { x: palm.x, y: palm.y + slip });
  pass(2);
  stroke('0,14 10,14 4,0');
  pass(1.1);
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
