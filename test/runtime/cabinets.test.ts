// What is special about the sneaker shop and the washstand.

import { expect, test } from 'vitest';
import { hop } from '../../src/gameform/script/item/missing';
import { Scratch_ticket } from '../../src/gameform/script/scratch/Scratch_ticket';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('sneaker shop: no shoe gets past a pane, be it shut or slid before its neighbour', async () => {
  const { hand, map, isPut } = await enterWithHand(43);
  for (let i = 0; i < 14; i++) {
    hand.tap('鞋盒');
    hand.wait(0.25);
  }
  hand.wait(1);
  const shoe = '鞋子899';
  const isOpen = () => [1, 2].map((pane) => hand.find(`玻璃门${pane}`).state.isOpen);
  const tap = (what: string) => {
    hand.tap(what);
    hand.wait(0.6);
  };
  tap('玻璃门1');
  hand.put(shoe);
  const fingers = () => map.view.children.filter(({ name }) => name === 'pointer').length;
  expect([isPut(shoe), map.itemNumCur, fingers()]).toEqual([false, -1, 1]);
  // A tap on what lies there goes to the pane behind it: the open one shuts, and nothing else moves.
  tap(shoe);
  expect([isPut(shoe), ...isOpen(), fingers()]).toEqual([false, false, false, 0]);
  tap(shoe);
  expect([isPut(shoe), ...isOpen()]).toEqual([true, false, true]);
  tap('玻璃门2');
  expect([...isOpen(), hand.find('玻璃门3').state.isOpen]).toEqual([false, false, false]);
});

test('sneaker shop: an open field shuts at a tap, and heels that hop to the side leave there', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(43);
  for (let i = 0; i < 14; i++) {
    hand.tap('鞋盒');
    hand.wait(0.25);
  }
  hand.wait(1);
  const [heel, pane] = [thing('女鞋子31'), hand.find('玻璃门1')];
  hand.tap(pane);
  hand.wait(0.6);
  hand.tap(hand.at(-300, 182));
  hand.wait(0.6);
  expect([pane.state.isOpen, map.itemNumCur]).toEqual([false, 0]);

  for (const side of [-1, 1]) {
    hand.drag(heel, hand.at(side * 250, -120));
    hand.wait(0.5);
    const { x } = heel;
    hop(heel);
    hand.wait(0.7);
    expect(Math.sign(heel.x - x)).toBe(side);
    hand.wait(1);
    expect(heel.x).toBeCloseTo(x);
  }
  hand.drag(heel, '猫');
  hand.wait(0.5);
  expect(isPut('女鞋子31')).toBe(true);
});

test('washstand: a cup comes first and takes along what is in it; once all is done the clock stands', async () => {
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
