// Tests the kitchen wall: which parts stay, and which items can be taken down again.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('the parts of the rack come out first and stay, other items can be taken down again, and wiping the wall does not count', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(55);
  const out = () => map.things.filter(({ state }) => !state.hiddenBy).map(({ name }) => name);
  for (let i = 0; i < 8; i++) {
    hand.tap('箱子');
    hand.wait(0.5);
  }
  expect(new Set(out().slice(0, 8)).size).toBeGreaterThanOrEqual(8);
  const parts = ['左杆子', '右杆子', '台面1', '台面2', '台面3', '碗架后', '碗架'];
  expect(parts.every((part) => out().includes(part))).toBe(true);
  for (const part of parts) hand.put(part);
  expect(map.itemNumCur).toBe(7);
  hand.drag('台面1', hand.at(0, -300));
  expect(isPut('台面1')).toBe(true);
  const other = out().find((name) => !parts.includes(name))!;
  hand.put(other);
  expect([isPut(other), map.itemNumCur]).toEqual([true, 8]);
  hand.drag(thing(other), hand.at(0, -300));
  await hand.rub('海绵擦_4', 'wall', { mark: '' });
  expect([isPut(other), map.itemNumCur]).toEqual([false, 7]);
});

test('a board needs both of its poles', async () => {
  const { hand, isPut } = await enterWithHand(55);
  for (let i = 0; i < 8; i++) {
    hand.tap('箱子');
    hand.wait(0.5);
  }
  for (const part of ['左杆子', '台面1']) hand.put(part);
  expect([isPut('左杆子'), isPut('台面1')]).toEqual([true, false]);
});

test('at the end the items on the boards hop, but the poles and boards do not', async () => {
  const { hand, map, thing } = await enterWithHand(55);
  for (let i = 0; i < 20; i++) {
    hand.tap('箱子');
    hand.wait(0.5);
  }
  const names = ['左杆子', '右杆子', '台面1', '汤锅'];
  for (const name of names) hand.put(name);
  hand.wait(0.5);
  map.onGameOver(true);
  const heights = names.map(() => new Set<number>());
  for (let i = 0; i < 40; i++) {
    for (const [at, name] of names.entries()) heights[at]!.add(Math.round(thing(name).y));
    hand.wait(0.05);
  }
  expect(heights.map(({ size }) => size > 1)).toEqual([false, false, false, true]);
});
