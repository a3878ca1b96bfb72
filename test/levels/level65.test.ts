// Rolled yoghurt: the two scrapers, sauces that come too early, and rolls that follow others into the bowl.

import { expect, test } from 'vitest';
import { distance, type Node } from '../../src/engine';
import { SAUCES } from '../../src/levels/level65/recipes';
import type { levelMap65 } from '../../src/levels/level65/rules';
import { from, hand, hold } from '../support/bench';

test('a scraper that is still held when the yoghurt is cut is replaced by the wide one', async () => {
  const map = await from(65, 4);
  const grip = hold(map, '铲子', map.named('面')[0]!);
  while (!map.isAt('卷')) hand.wait(0.2);
  grip.release();
  expect(['铲子', '卷铲'].map((name) => [map.thing(name)!.active, map.thing(name)!.parent!.name])).toEqual([
    [false, map.showItemNode.name],
    [true, map.showItemNode.name],
  ]);
});

test('using an ordered sauce too early is a mistake, which still counts in the next order', async () => {
  const map = (await from(65, 0)) as levelMap65;
  hand.drag(Object.keys(SAUCES).find((name) => map.asks(name))!, '面');
  expect(map.errorStep).toBe(1);
  for (let i = 0; i < 6; i++) map.finish(map.jobs[0]!);
  expect(map.errorStep).toBe(1);
});

test('a roll that is put into the bowl brings the next one along, and from the second order on all others', async () => {
  const map = (await from(65, 3)) as levelMap65;
  const ways: number[] = [];
  for (const order of [0, 1]) {
    for (let step = map.itemNumCur; step < 6 * order + 4; step++) map.finish(map.jobs[0]!);
    hand.until(() => map.isAt('卷') && map.thing('卷铲')!.active);
    hand.wait(1);
    await hand.rub('卷铲', '面', { gap: 75 });
    const left = () => map.strips.filter(({ isPutOver }) => !isPutOver);
    for (ways[order] = 0; left().length && ways[order]! < 9; ways[order]!++) {
      const [roll, next] = left();
      const finger = hand.press(roll!.node);
      finger.glide(hand.find('喵家碗').toWorld());
      // The next roll is still gliding back when it is brought along.
      if (next) hand.tap(next.node);
      finger.lift();
    }
    hand.wait(0.5);
    const away = map.strips.map(({ node, mUnlockNode }) => distance(node.toWorld(), mUnlockNode!.toWorld()));
    expect(Math.max(...away)).toBeLessThan(1);
  }
  expect(ways).toEqual([4, 1]);
});

test.each([
  ['across the strips', [-240, 240].map((x) => ({ x, y: 0 }))],
  ['along the strips', [-215, -72, 72, 215].flatMap((x) => [-60, 60, -60, 60].map((y) => ({ x, y })))],
])('rubbing to and fro in the middle, %s, rolls them all up', async (_how, way) => {
  const map = (await from(65, 4)) as levelMap65;
  hand.until(() => map.isAt('卷') && map.thing('卷铲')!.active);
  hand.wait(1);
  const [plate] = map.named('面');
  const grip = hold(map, '卷铲', plate!);
  for (let times = 0; times < 5; times++) for (const spot of way) grip.go(plate!.toWorld(spot));
  grip.release();
  expect(map.strips.filter(({ isRolled }) => !isRolled)).toEqual([]);
});

test.each([
  ['open', (receipt: Node) => void hand.tap(receipt)],
  ['touched', (receipt: Node) => hand.press(receipt)],
])('a receipt that is %s while its beans fall does not cover the next one', async (_how, touch) => {
  const map = (await from(65, 0)) as levelMap65;
  const [...receipts] = map.receiptsNode.children;
  while (!map.isAt('撒豆')) map.finish(map.jobs[0]!);
  hand.wait(1);
  hand.drag(map.jobs[0]!.work.tool!, '喵家碗');
  const finger = touch(receipts.at(-1)!);
  hand.until(() => !map.isAt('撒豆'));
  hand.wait(0.2);
  finger?.lift();
  hand.tap('面');
  hand.wait(2);
  expect(receipts.map(({ active }) => active)).toEqual([true, true, false]);
});

test('a tap on the receipt opens it, even if the finger slides a little', async () => {
  const map = (await from(65, 1)) as levelMap65;
  const receipt = map.receiptsNode.children.at(-1)!;
  hand.wait(0.5);
  const { x, y } = receipt.toWorld();
  hand.drag(receipt, { x: x + 25, y });
  hand.wait(0.3);
  expect(receipt.scale).toBeGreaterThan(2);
});
