// Chinese characters made from parts: which parts fit together, and which must change first.

import { expect, test } from 'vitest';
import { boxesOverlap, distance, worldBox } from '../../src/engine';
import { wayIntoSight } from '../../src/gameform/script/level/sight';
import type { Hand } from '../../src/play/hand';
import { calls, enterWithHand } from '../support/levels';

const begin = async () => (await enterWithHand(36)).hand;

const seen = (hand: Hand, ...names: string[]) => names.filter((name) => hand.findAll(name).length);

test('an idle player is shown where to begin', async () => {
  expect(await calls(36, '马')).toBe(true);
});

test('an incomplete character only accepts parts that belong to it', async () => {
  const hand = await begin();
  hand.drag('木', '厂');
  for (const stranger of ['十', '古', '木1']) hand.drag(stranger, '厂');
  expect(seen(hand, '枥', '十', '古', '木1', '木', '厂')).toEqual(['十', '古', '木1', '木', '厂']);
  hand.drag('力', '厂');
  expect(seen(hand, '枥', '木1', '木', '厂')).toEqual(['枥', '木1']);
  hand.drag('木1', '黄');
  expect(seen(hand, '横')).toEqual(['横']);
});

test('a tap neither takes a part out of its incomplete character nor joins it with a neighbour', async () => {
  const hand = await begin();
  hand.drag('厂', hand.at(500, 20));
  hand.drag('木', '厂');
  hand.drag('黄', '木');
  hand.wait(0.3);
  for (const part of ['木', '厂']) hand.tap(part);
  expect(seen(hand, '横')).toEqual([]);
  hand.drag('力', '厂');
  expect(seen(hand, '枥')).toEqual(['枥']);
});

test('an incomplete character moves aside together if one of its parts would cover another piece', async () => {
  const hand = await begin();
  hand.drag('厂', hand.at(500, 20));
  hand.drag('十', hand.at(440, 20));
  hand.drag('木', '厂');
  hand.wait(0.3);
  const [cross, tree, cliff] = ['十', '木', '厂'].map((name) => hand.find(name));
  expect(distance(cross!, tree!)).toBeGreaterThan(40);
  expect([cliff!.x - tree!.x, cliff!.y - tree!.y]).toEqual([56, 4]);
});

test('山 glides out from under the house button even if it was dropped on its partner', async () => {
  const hand = await begin();
  hand.drag('扌', hand.at(-467, 265));
  hand.drag('山', hand.at(-537, 315));
  hand.wait(0.4);
  expect(wayIntoSight(hand.find('山'), hand.map.buttons)).toBe(null);
});

test('a new character can be made where another one was made before', async () => {
  const hand = await begin();
  const place = hand.find('士').toWorld();
  hand.drag('心', '士');
  hand.drag('志', hand.at(0, 0));
  hand.drag('黄', place);
  hand.drag('木', place);
  expect(seen(hand, '志', '横')).toEqual(['志', '横']);
});

test('山 fits only after a tap has turned it over, and 口 surrounds another 口 only after it has grown', async () => {
  const hand = await begin();
  hand.drag('扌', '山');
  expect(seen(hand, '扫')).toEqual([]);
  hand.tap('山');
  hand.wait(0.5);
  expect(seen(hand, '扫')).toEqual(['扫']);
  hand.tap('口');
  hand.tap('口');
  hand.drag('口', '白');
  expect(seen(hand, '自')).toEqual([]);
  hand.drag('口1', '口');
  expect(seen(hand, '回')).toEqual(['回']);
  hand.drag('口2', '白');
  expect(seen(hand, '自')).toEqual(['自']);
});

test('a small 口 fits into a large one, no matter how often it was released before', async () => {
  const hand = await begin();
  hand.tap('口');
  hand.tap('口');
  hand.drag('口1', hand.at(560, 40));
  hand.drag('口1', '口');
  expect(seen(hand, '回')).toEqual(['回']);
});

test('a small 口 stays where it was dropped on another one, and surrounds that one after a tap', async () => {
  const hand = await begin();
  hand.drag('口1', '口');
  const [one, other] = [hand.find('口'), hand.find('口1')].map((mouth) => mouth.toWorld());
  expect(Math.abs(one!.x - other!.x)).toBeLessThan(5);
  hand.tap('口1');
  expect(seen(hand, '回')).toEqual(['回']);
});

test.each([
  { where: 'on another part', x: 0, y: -300, onto: '十' },
  { where: 'in a corner', x: 660, y: -370 },
])('parts that are dropped $where do not cover each other', async ({ x, y, onto }) => {
  const hand = await begin();
  const place = onto ? hand.find(onto).toWorld() : hand.at(x, y);
  const dropped = ['黄', '我', '马', '心', '古', '几', '力'];
  for (const part of dropped) hand.drag(part, place);
  const parts = hand.map.things.filter(({ active }) => active);
  const hidden = dropped.filter((name) =>
    parts.some((part) => part.name !== name && distance(part, hand.find(name)) < 40),
  );
  expect(hidden).toEqual([]);
});

test('十 on 丿 becomes 千 after a tap', async () => {
  const hand = await begin();
  const place = hand.find('丿').position;
  hand.drag('十', '丿');
  expect(seen(hand, '千')).toEqual([]);
  hand.tap('丿');
  hand.wait(0.5);
  expect(distance(hand.find('千'), place)).toBeLessThan(5);
});

test('a character that is made on the wrong cell leaves it', async () => {
  const hand = await begin();
  const cells = hand.map.hideItemNode.children;
  const wrong = cells.find(({ name }) => name === '饥')!;
  hand.drag('士', wrong);
  hand.drag('心', wrong);
  const made = hand.find('志');
  expect(cells.filter((cell) => boxesOverlap(worldBox(cell), worldBox(made)))).toEqual([]);
  hand.put('志');
  expect(made.state.tss!.isPutOver).toBe(true);
});
