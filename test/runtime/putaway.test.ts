// What is special about the wardrobe, the freezer and the tea table.

import { expect, test } from 'vitest';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('wardrobe: a box counts while it is shut, the diary goes only into a chest that is seen open', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(7);
  for (let i = 0; i < 14; i++) {
    hand.tap('袋子');
    hand.wait(0.4);
  }
  hand.wait(1);
  const counts: number[] = [];
  const count = () => counts.push(map.itemNumCur);
  for (const box of ['盒子1', '盒子2']) hand.put(box);
  count();
  hand.tap('盒子1');
  hand.wait(0.5);
  count();
  hand.tap('盒子1');
  hand.wait(0.5);
  count();
  expect(counts).toEqual([2, 1, 2]);

  hand.put('首饰箱');
  expect(isPut('首饰箱')).toBe(false);
  hand.tap('移门');
  hand.wait(0.5);
  hand.put('首饰箱');
  hand.tap('首饰箱');
  hand.wait(0.5);
  // The door does not shut before an open chest.
  hand.tap('移门');
  hand.wait(1);
  expect([isPut('首饰箱'), thing('移门').state.isOpen]).toEqual([true, true]);
  hand.tap('首饰箱');
  hand.tap('移门');
  hand.wait(0.5);
  const door = thing('移门').toWorld();
  hand.drag('日记', door);
  expect(isPut('日记')).toBe(false);
  hand.tap('移门');
  hand.wait(0.5);
  hand.tap('首饰箱');
  hand.drag('日记', door);
  expect([isPut('日记'), thing('日记').parent?.parent?.name]).toEqual([true, '首饰箱']);
});

test('nesting dolls: one that stands already may be drawn into a bowl', async () => {
  const { hand, isPut } = await enterWithHand(5);
  for (const piece of ['1', '2底', '2盖']) hand.put(piece);
  hand.drag('2盖', '3底');
  hand.wait(0.5);
  expect(isPut('3底')).toBe(true);
});

test('freezer: flicks are no taps; the second tap decides, whatever is done after it', async () => {
  const { hand, map, thing } = await enterWithHand(9);
  const ice = thing('刺客');
  for (const x of [90, -60, 90]) hand.drag(ice, hand.at(x, -268));
  expect(Lite.myGame.isGameOver).toBe(false);
  // There is no room for it yet.
  expect(ice.x).toBe(14);
  for (const place of map.hideItemNode.children.map(({ name }) => name)) hand.put(place);
  expect(map.itemNumCur).toBe(map.itemNumTotal - 1);
  hand.drag(ice, hand.at(-200, -268));
  hand.wait(0.5);
  expect(ice.x).toBeCloseTo(-200, 0);
  hand.tap(ice);
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(false);
  hand.tap(ice);
  expect(Lite.myGame.isGameOver).toBe(true);
  hand.drag(ice, hand.at(664, -268));
  expect(map.itemNumCur).toBe(map.itemNumTotal - 1);
});

test('tea table: stacks hold, each cake takes one blossom, and two touches fill the cups in their order', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(15);
  const plate = thing('红盘');
  hand.put('红盘');
  hand.drag(plate, hand.at(0, -300));
  expect([isPut('红盘'), map.itemNumCur]).toEqual([false, 0]);
  hand.put('红盘');
  for (let i = 0; i < 3; i++) hand.put('桃花酥');
  // It carries something now.
  hand.drag(plate.toWorld({ x: 0, y: -plate.height * 0.4 }), hand.at(0, -300));
  expect(isPut('红盘')).toBe(true);
  const [lower, , top] = map.things.filter(({ name }) => name === '桃花酥').sort((a, b) => a.y - b.y);
  const { position } = lower!;
  hand.drag(lower!, hand.at(0, 200));
  expect(lower!.position).toEqual(position);
  hand.drag(top!, hand.at(0, 200));
  hand.drag(lower!, hand.at(0, 240));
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
