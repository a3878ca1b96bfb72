// The washstand: cups, brushes and a mirror that is wiped.

import { expect, test } from 'vitest';
import { Scratch_ticket } from '../../src/gameform/script/scratch/Scratch_ticket';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('a cup comes first and takes along what is in it; once all is done the clock stands', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(52);
  const brush = thing('牙刷红');
  const home = brush.position;
  hand.drag(brush, '镜门');
  hand.wait(0.4);
  expect(brush.position).toEqual(home);
  hand.drag(brush, '玻璃杯');
  expect(isPut('牙刷红')).toBe(false);
  // It does not lie on the cup, which has to go first.
  expect(brush.position).toEqual(home);
  hand.put('玻璃杯');
  hand.drag(brush, '玻璃杯');
  expect([isPut('牙刷红'), map.itemNumCur]).toEqual([true, 2]);
  const cup = thing('玻璃杯');
  hand.drag(cup, hand.at(-100, -300));
  expect([isPut('玻璃杯'), isPut('牙刷红'), brush.parent, map.itemNumCur]).toEqual([false, true, cup, 1]);

  // Seen from the side the glass is narrow, and nothing is wiped there.
  hand.tap('镜门');
  hand.wait(0.4);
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
