// Tests the ear: the thread that goes through all earring holes, tools that touch the bed of the worm in the ear, and
// hairs that are pulled out too early.

import { expect, test } from 'vitest';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import plays from '../../src/levels/level61/plays';
import { linesLeft } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { from, hand, hold } from '../support/bench';
import { play } from '../support/levels';

const shown = (map: levelStepMap, name: string) => map.named(name).filter(({ active }) => active).length;

test('the thread goes through all holes of the ear in one drag, and stays on the tray', async () => {
  const map = await from(61, 1);
  hand.wait(1);
  const holes = map.named('耳洞');
  const grip = hold(map, '耳线', holes[0]!);
  expect(shown(map, '耳洞')).toBe(1);
  for (const hole of holes) grip.go(hole.toWorld());
  expect(holes.every(({ active }) => active)).toBe(true);
  grip.release();
  expect([map.itemNumCur, map.thing('耳线')!.active]).toEqual([2, true]);
});

test("resting a tool on the worm's bed is a mistake, but the removed honey stays removed", async () => {
  const map = await from(61, 6);
  hand.wait(1);
  const layers = map.named('蜂蜜');
  const grip = hold(map, '耳扒', layers[0]!);
  for (const layer of layers) for (const point of linesLeft(layer, 50)) grip.go(point);
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 6]);
  grip.go(map.named('床')[0]!.toWorld());
  hand.wait(0.8);
  grip.go(map.named('床')[0]!.toWorld());
  expect([map.errorStep, map.itemNumCur]).toEqual([1, 7]);
  grip.release();
});

test("resting the feather on the worm's bed is a mistake, too, also while some honey is left", async () => {
  const map = await from(61, 6);
  hand.wait(1);
  const layers = map.named('蜂蜜');
  const scraper = hold(map, '耳扒', layers[0]!);
  for (const layer of layers) for (const point of linesLeft(layer, 50).slice(0, 2)) scraper.go(point);
  scraper.release();
  expect(map.begunBefore('鹅毛棒')).toHaveLength(1);
  const grip = hold(map, '鹅毛棒', map.named('床')[0]!);
  hand.wait(0.8);
  grip.go(map.named('床')[0]!.toWorld());
  expect(map.errorStep).toBe(1);
  grip.release();
});

test('the level can also be won if all hairs were pulled out before their turn', async () => {
  const won = await play(61, new Hand(), async (hand) => {
    hand.wait(0.5);
    for (const name of ['链子', '星钉', '金环']) hand.drag(name, '首饰盒');
    hand.wait(1.5);
    const map = Lite.myGame.map as levelStepMap;
    const hairs = map.named('耳毛');
    for (const hair of hairs) await hand.rub('镊子', hair, { mark: '' });
    expect(hairs.every(({ state }) => state.isOver)).toBe(true);
    expect(map.errorStep).toBe(0);
    await plays.win(hand);
  });
  expect(won).toBe(true);
});
