// The small helpers that texts, dice and hit tests rely on.

import { expect, test } from 'vitest';
import { Node, Sprite, seedRandom, WHITE, world } from '../../src/engine';
import { Common } from '../../src/script/framework/utils/Common';

test.each([
  [0, '00:00', '00a00'],
  [59.9, '00:59.9', '00a59'],
  [60, '01:00', '01a00'],
  [3599, '59:59', '59a59'],
  [3600, '60:00', '60a00'],
  [6300, '105:00', '105a00'],
  [Number.NaN, '00:00', '00a00'],
])('%d seconds are %j, in digits %j', (seconds, text, digits) => {
  expect([Common.secondToDate(seconds), Common.secondToDate3(seconds)]).toEqual([text, digits]);
});

test('a day has its stamp', () => expect(Common.formatTime(new Date(2031, 2, 5))).toBe('2031/03/05'));

test.each([
  [null, true],
  ['', true],
  [{}, true],
  [{ 10001: 0 }, false],
  [0, false],
])('%j is empty: %s', (value, empty) => expect(Common.isEmpty(value)).toBe(empty));

test('the ends of a range come half as often as what lies between', () => {
  seedRandom(3);
  const counts = [0, 0, 0];
  for (let i = 0; i < 4000; i++) counts[Common.randomNumBoth(-1, 1) + 1]!++;
  expect(counts.map((count) => Math.round(count / 1000))).toEqual([1, 2, 1]);
  const drawn = Common.getRandomArrayElements([1, 2, 3, 4, 5], 4);
  expect(new Set(drawn).size).toBe(4);
});

test('a node is looked at only while it can be seen', () => {
  const parent = new Node('parent');
  const node = new Sprite('node', WHITE, { width: 4, height: 2 });
  world.scene.add(parent.add(node));
  expect(Common.getPixelsData(node)?.filter(Boolean)).toHaveLength(4 * 2 * 4);
  parent.active = false;
  expect(Common.getPixelsData(node)).toBe(null);
});
