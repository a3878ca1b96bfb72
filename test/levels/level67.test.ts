// The bicycle: taps that take it apart, its interchangeable wheels, and the pump.

import { expect, test } from 'vitest';
import type { levelTakeApartMap } from '../../src/gameform/script/bench/levelTakeApartMap';
import bicycle from '../../src/levels/level67/plays';
import type { levelMap67 } from '../../src/levels/level67/rules';
import { putBack } from '../../src/play/apart';
import { work } from '../../src/play/work';
import { hand as bench, from } from '../support/bench';
import { enterWithHand, handThat, play } from '../support/levels';

test('taps take the bicycle apart, and either wheel fits behind the gear', async () => {
  const { hand, map } = await enterWithHand(67);
  const bicycle = map as levelTakeApartMap;
  const part = (name: string) => bicycle.machine.child(name)!;
  let isSwapped = false;
  await work(hand, {
    拆开() {
      // The seven taps follow one another with no wait of their own in between, and right after
      // the last one the bicycle does not count as apart yet. The second callback therefore starts
      // with a wait of a second before it touches the parts.
      for (const name of ['前轮', '踏板', '挡板', '链条', '齿轮1', '齿轮2', '后轮']) hand.tap(part(name));
      expect(bicycle.isApart).toBe(false);
    },
    装回() {
      hand.wait(1);
      const rear = bicycle.machine.child('places/后轮')!;
      // The front wheel goes to the place of the rear one, and the gear that needs a wheel behind
      // it is put on before the other wheel is back.
      hand.drag(part('前轮'), rear.toWorld());
      putBack(hand, part('齿轮2'));
      // An equal x proves that the front wheel settled exactly in the rear place, and isPutOver
      // that the gear accepted it. The result is kept in a variable so that it can be checked
      // after the whole level has been played.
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

test('each tyre is pumped up only once, and the pump goes home if it has nothing to do', async () => {
  const { hand, happens } = handThat<levelMap67>('12 打气筒 (→前轮)', (hand) => {
    const pump = hand.find('打气筒');
    const home = pump.position;
    hand.drag(pump, hand.at(0, 200));
    hand.wait(0.5);
    expect(pump.position).toEqual(home);
    hand.drag(pump, '前轮');
    // The pump cannot be taken away while it is working.
    hand.drag(pump, hand.at(0, 200));
    hand.wait(3);
    expect([pump.position, hand.map.isWon]).toEqual([home, false]);
    // The same wheel is offered a second time. If a full tyre counted again, two fillings of the
    // front wheel would win the level without the rear one.
    hand.drag(pump, '前轮');
    hand.wait(3);
    expect(hand.map.isWon).toBe(false);
  });
  expect(await play(67, hand, bicycle.win)).toBe(true);
  // The expectations inside the callback prove something only if that step was reached, so its
  // single call is checked too.
  expect(happens).toHaveBeenCalledOnce();
});

test('the win is certain when the pump begins to fill the second tyre, and the ending waits for the ride', async () => {
  const map = (await from(67, 12)) as levelMap67;
  bench.wait(1.5);
  // The three seconds at the start of each round let the previous filling end, while isWon is read
  // straight after the drag. The true for the second wheel thus comes at the start of its filling.
  const won = map.wheels.map((wheel) => {
    bench.wait(3);
    bench.drag('打气筒', wheel);
    return map.isWon;
  });
  expect(won).toEqual([false, true]);
  bench.wait(3);
  expect([map.basket.children.every(({ active }) => active), map.isOver]).toEqual([true, false]);
});

test('the next tool is no mistake when the layer before it is begun, but not finished', async () => {
  const map = (await from(67, 1)) as levelMap67;
  bench.wait(1.5);
  const [foam] = map.named('泡沫');
  // The factors are shares of the foam's width in its own coordinates: with a width of 200, the
  // stroke runs from x = -80 to x = -20. It covers less than a third of the width, so the layer is
  // begun but stays unfinished.
  const [end, middle] = [-0.4, -0.1].map((x) => foam!.toWorld({ x: x * foam!.width, y: 0 }));
  bench.use('清洁剂', end!, middle!);
  expect(map.itemNumCur).toBe(1);
  bench.use('海绵擦', end!, middle!);
  // The sponge neither completes the step nor adds a mistake.
  expect([map.itemNumCur, map.errorStep]).toEqual([1, 0]);
});
