// Tests the washstand: cups, brushes, and the mirror.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import { Scratch_ticket } from '../../src/gameform/script/scratch/Scratch_ticket';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('a cup has to be in its place before it takes items, and carries them along; the win stops the clock', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(52);
  const brush = thing('牙刷红');
  const home = brush.position;
  hand.drag(brush, '镜门');
  hand.wait(0.4);
  expect(brush.position).toEqual(home);
  hand.drag(brush, '玻璃杯');
  expect(isPut('牙刷红')).toBe(false);
  // The brush does not stay on the cup, because the cup has to be placed first.
  expect(brush.position).toEqual(home);
  hand.put('玻璃杯');
  hand.drag(brush, '玻璃杯');
  expect([isPut('牙刷红'), map.itemNumCur]).toEqual([true, 2]);
  const cup = thing('玻璃杯');
  hand.drag(cup, hand.at(-100, -300));
  expect([isPut('玻璃杯'), isPut('牙刷红'), brush.parent, map.itemNumCur]).toEqual([false, true, cup, 1]);

  // The second half of a double tap does not shut the mirror again, even if it is slow.
  const middle = hand.find('镜门').toWorld();
  hand.tap(middle);
  hand.wait(0.3);
  const finger = hand.press(middle);
  hand.wait(0.2);
  finger.lift(0.4);
  expect(hand.find('镜门').state.isOpen).toBe(true);
  // While the mirror stands open, it is too narrow to be wiped.
  const edge = hand.find('镜门').toWorld({ x: 200, y: 0 });
  hand.drag('抹布_1', { x: edge.x, y: edge.y + 90 }, { x: edge.x, y: edge.y - 90 });
  expect(hand.find('ticket6').getComponent(Scratch_ticket)!.calcProgress()).toBe(0);
  hand.tap('镜门');
  hand.wait(0.4);

  map.itemNumCur = map.itemNumTotal - 1;
  await hand.rub('抹布_1', 'ticket6');
  const left = Lite.myGame.starCountdownTime;
  map.onErrorGameOver();
  hand.wait(0.5);
  expect([Lite.myGame.isGameOver, Lite.myGame.starCountdownTime]).toEqual([false, left]);
  hand.wait(0.7);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('a holder that is put where some of its items already lie takes them in', async () => {
  const { hand, map, isPut } = await enterWithHand(52);
  hand.put('牙刷红', '玻璃杯');
  hand.put('毛巾', '挂钩');
  expect([isPut('牙刷红'), isPut('毛巾')]).toEqual([false, false]);
  for (const holder of ['玻璃杯', '洗漱杯', '挂钩']) hand.put(holder);
  expect([isPut('牙刷红'), isPut('毛巾'), map.itemNumCur]).toEqual([true, true, 5]);
});

test('rubbing the steam with the finger does not open the mirror, but lets the cloth hop', async () => {
  const { hand, thing } = await enterWithHand(52);
  const at = (x: number) => hand.find('ticket6').toWorld({ x, y: 0 });
  hand.drag(at(-60), at(60), at(-60));
  expect([hand.find('镜门').state.isOpen, isMoving(hand.find('抹布_1'))]).toEqual([false, true]);
  hand.tap('镜门');
  expect(hand.find('镜门').state.isOpen).toBe(true);
  // An item that was taken off its place and dropped on the mirror returns upright.
  hand.put('香水');
  hand.drag('香水', '镜门');
  hand.wait(0.5);
  expect([thing('香水').state.tss!.isPutOver, thing('香水').angle]).toEqual([true, 0]);
});
