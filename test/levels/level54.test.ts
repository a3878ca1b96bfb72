// The car wash: the player washes three sides in any order, and puts away the cat's savings before the seats go back.

import { expect, test } from 'vitest';
import { Node } from '../../src/engine';
import { LITTER, SOILED, STAINS } from '../../src/levels/level54/places';
import { clean } from '../../src/levels/level54/plays';
import type { levelMap54 } from '../../src/levels/level54/rules';
import { putBack } from '../../src/play/apart';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

async function arrive() {
  const { hand, map } = await enterWithHand<levelMap54>(54);
  hand.wait(3);
  /** Even a double tap moves on by one side only. */
  const go = (way: '上' | '下') => {
    for (const pause of [0.3, 0.6]) {
      hand.tap(way);
      hand.wait(pause);
    }
  };
  return { hand, map, go };
}

test('the sides of the car can also be washed in reverse order', async () => {
  const { hand, map, go } = await arrive();
  go('上');
  expect(map.part.name).toBe('里面');
  go('上');
  go('上');
  expect(map.part.name).toBe('底下');
  await clean(hand, '下');
  expect(map.isWon).toBe(true);
  hand.wait(2.5);
  expect([map.part.name, Lite.myGame.isGameOver]).toEqual(['外面', true]);
});

test('the player has to finish a side before going to another one', async () => {
  const { hand, map, go } = await arrive();
  go('上');
  hand.drag('垃圾披萨', hand.at(-90, 330));
  go('上');
  go('下');
  expect(map.part.name).toBe('里面');
  expect(map.itemNumCur).toBe(0);
});

test('using a water gun beside the car and tapping the mop finish no step', async () => {
  const { hand, map } = await arrive();
  for (const tool of ['高压水枪', '泡沫枪']) await hand.rub(tool, tool === '泡沫枪' ? '泡沫' : '泥');
  expect(map.itemNumCur).toBe(2);
  hand.tap('拖把');
  expect(map.itemNumCur).toBe(2);
  await hand.rub('拖把', '水珠');
  expect(map.itemNumCur).toBe(3);
  hand.drag('高压水枪', hand.at(580, 230));
  expect([map.itemNumCur, map.errorStep]).toEqual([3, 0]);
});

test('when one side is clean, the guiding hand soon shows the way to the next', async () => {
  const { hand, map } = await arrive();
  for (const [tool, layer] of [
    ['高压水枪', '泥'],
    ['泡沫枪', '泡沫'],
    ['拖把', '水珠'],
    ['抹布擦', '水珠'],
  ] as const)
    await hand.rub(tool, layer);
  expect(map.itemNumCur).toBe(4);
  hand.wait(8);
  expect(hand.findAll('pointer')).toHaveLength(1);
});

test('inside the car, only the stains need foam', async () => {
  const { hand, map, go } = await arrive();
  go('上');
  for (const name of Object.keys(LITTER)) hand.drag(name, hand.at(-90, 330));
  expect(map.itemNumCur).toBe(1);
  for (const [x, y, w, h] of STAINS) {
    const stain = new Node('渍', { x, y: SOILED.y - y, width: w, height: h });
    map.part.add(stain);
    await hand.rub('花洒', stain);
  }
  expect([map.itemNumCur, map.errorStep]).toEqual([2, 0]);
});

/** Goes inside the car, and finishes the first steps there without playing them. */
async function inCabin(steps: number) {
  const { hand, map, go } = await arrive();
  go('上');
  for (let i = 0; i < steps; i++) map.finish(map.jobs[0]!);
  hand.wait(1.5);
  return { hand, map };
}

test('using the vacuum cleaner before the seats are out is no mistake, and highlights a seat', async () => {
  const { hand, map } = await inCabin(4);
  await hand.rub('吸尘器', '碎屑');
  expect([map.isApart, map.errorStep]).toEqual([true, 0]);
  expect(map.pieces.some((seat) => seat.child('due'))).toBe(true);
});

test('no seat goes back before the savings are in the piggy bank', async () => {
  const { hand, map } = await inCabin(7);
  const [seat] = map.pieces;
  putBack(hand, seat!);
  expect(seat!.state.tss!.isPutOver).toBe(false);
  hand.drag('私房钱', '存钱罐');
  putBack(hand, seat!);
  expect(seat!.state.tss!.isPutOver).toBe(true);
});

test('each seat fits into the place of the other one', async () => {
  const { map } = await arrive();
  let isSwapped = false;
  class Swapping extends Hand<levelMap54> {
    override mark(name: string) {
      if (name !== 'to be put together') return;
      const place = map.machine.child('places/后座')!;
      this.drag('前座', place);
      isSwapped = place.state.lock === true && this.find('前座').state.tss!.isPutOver;
    }
  }
  await clean(new Swapping());
  expect([isSwapped, map.isWon]).toEqual([true, true]);
});
