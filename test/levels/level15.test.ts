// Tests the tea table: stacks, blossoms and cups.

import { expect, test } from 'vitest';
import { hop } from '../../src/gameform/script/motions';
import { enterWithHand } from '../support/levels';

test('items under other items are fixed, each cake takes one blossom, and each tap on the pot fills one cup', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(15);
  const plate = thing('红盘');
  hand.put('红盘');
  hand.drag(plate, hand.at(0, -300));
  expect([isPut('红盘'), map.itemNumCur]).toEqual([false, 0]);
  hand.put('红盘');
  // A thumb that rests on the plate does not take it away from the pastries.
  const thumb = hand.press('红盘');
  for (let i = 0; i < 3; i++) hand.put('桃花酥');
  thumb.lift();
  // There are pastries on the plate now.
  hand.drag(plate.toWorld({ x: 0, y: -plate.height * 0.4 }), hand.at(0, -300));
  expect(isPut('红盘')).toBe(true);
  const [lower, , top] = map.things.filter(({ name }) => name === '桃花酥').sort((a, b) => a.y - b.y);
  const { position } = lower!;
  hand.drag(lower!, hand.at(0, 200));
  expect(lower!.position).toEqual(position);
  hand.drag(top!, hand.at(-600, -320));
  hand.drag(lower!, hand.at(-510, -320));
  expect(map.itemNumCur).toBe(2);

  hand.drag('桃花1', '花糕1');
  hand.drag('桃花2', '花糕1');
  expect([isPut('桃花1'), thing('桃花2').parent?.name, map.itemNumCur]).toEqual([true, 'showItemNode', 3]);

  hand.put('茶壶');
  for (let i = 0; i < 2; i++) hand.put('茶杯');
  expect(map.itemNumCur).toBe(6);
  const full = () =>
    map.things
      .filter(({ name }) => name === '茶杯')
      .sort((a, b) => a.x - b.x)
      .map((cup) => cup.child('茶')!.active);
  const seen = [1, 2, 3].map(() => {
    hand.tap('茶壶');
    hand.wait(2);
    return [...full(), map.itemNumCur];
  });
  expect(seen).toEqual([
    [true, false, 7],
    [true, true, 8],
    [true, true, 8],
  ]);
});

test('a pot that is touched while it hops returns to its place after pouring', async () => {
  const { hand, thing } = await enterWithHand(15);
  hand.put('茶壶');
  for (let i = 0; i < 2; i++) hand.put('茶杯');
  hand.wait(1);
  const { position } = thing('茶壶');
  hop(thing('茶壶'));
  hand.wait(0.15);
  hand.tap('茶壶');
  hand.wait(2);
  expect(thing('茶壶').position).toEqual(position);
});

test('an item goes back if it is dropped in the air or on the wrong outline, but may lie in front of the table', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(15);
  const place = (name: string) => map.hideItemNode.child(name)!;
  const whereabouts = (name: string) => [Math.round(thing(name).x), Math.round(thing(name).y)];
  for (const [name, wrong] of [
    ['红盘', place('白盘')],
    ['花糕1', place('花糕2')],
    ['茶壶', hand.at(-480, 200)],
  ] as const) {
    const before = whereabouts(name);
    hand.drag(name, wrong);
    hand.wait(0.5);
    expect([name, isPut(name), ...whereabouts(name)]).toEqual([name, false, ...before]);
  }
  hand.drag('茶壶', hand.at(200, -300));
  expect(whereabouts('茶壶')).toEqual([200, -300]);
});

test('a pastry may be dropped anywhere on its plate, and a flat plate beside its outline', async () => {
  const { hand, map, thing } = await enterWithHand(15);
  const { x, y } = map.hideItemNode.child('红盘')!.toWorld();
  hand.drag('红盘', { x: x + 60, y: y + 22 });
  const pastries = map.things.filter(({ name }) => name === '桃花酥');
  for (const pastry of pastries) hand.drag(pastry, thing('红盘'));
  expect([thing('红盘'), ...pastries].map(({ state }) => state.tss!.isPutOver)).toEqual([true, true, true, true]);
});
