// Parts of machines, and things that hold others, as a player finds them: a tap takes a part out, twins are alike, and what
// lies in something goes with it.

import { expect, test } from 'vitest';
import { distance } from '../../src/engine';
import type { levelTakeApartMap } from '../../src/gameform/script/bench/levelTakeApartMap';
import { putBack } from '../../src/play/apart';
import { work } from '../../src/play/work';
import { enterWithHand } from '../support/levels';

test('taps take the bicycle apart, and either wheel fits behind the gear', async () => {
  const { hand, map } = await enterWithHand(67);
  const bicycle = map as levelTakeApartMap;
  const part = (name: string) => bicycle.machine.child(name)!;
  let isSwapped = false;
  await work(hand, {
    拆开() {
      for (const name of ['前轮', '踏板', '挡板', '链条', '齿轮1', '齿轮2', '后轮']) hand.tap(part(name));
      expect(bicycle.isApart).toBe(false);
    },
    装回() {
      hand.wait(1);
      const rear = bicycle.machine.child('places/后轮')!;
      hand.drag(part('前轮'), rear.toWorld());
      putBack(hand, part('齿轮2'));
      isSwapped = part('前轮').x === rear.x && part('齿轮2').state.tss!.isPutOver;
      for (const name of ['后轮', '齿轮1', '链条', '挡板', '踏板']) putBack(hand, part(name));
    },
    打气() {
      for (const wheel of ['前轮', '后轮']) {
        hand.drag('打气筒', part(wheel));
        hand.wait(3);
      }
    },
  });
  expect(isSwapped).toBe(true);
  expect(map.isWon).toBe(true);
});

test('the sockets go with their box, and count as long as it is in its place', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(42);
  const from = thing('套筒1').x;
  const beside = distance(thing('套筒1'), thing('套筒盒'));
  hand.drag('套筒盒', { x: 30, y: 10 });
  hand.wait(0.5);
  expect(distance(thing('套筒1'), thing('套筒盒'))).toBeCloseTo(beside);
  hand.put('套筒盒');
  expect(thing('套筒1').x).not.toBe(from);
  hand.put('套筒1');
  const count = map.itemNumCur;
  hand.drag('套筒盒', hand.at(0, -240));
  expect([isPut('套筒1'), map.itemNumCur]).toEqual([false, count - 2]);
  hand.put('套筒盒');
  expect([isPut('套筒1'), map.itemNumCur]).toEqual([true, count]);
});
