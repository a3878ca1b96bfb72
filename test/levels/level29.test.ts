// The stray cat: the fish, and the treatment of the wounds.

import { expect, test } from 'vitest';
import { countVisible, isMoving } from '../../src/engine';
import { respawnWindow } from '../../src/gameform/script/window/offers';
import { from, hand, hold } from '../support/bench';

test('offering the fish too early is no mistake, and an eaten fish does not come back', async () => {
  const map = await from(29, 2);
  hold(map, '食物', map.named('嘴部')[0]!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 2]);
  while (map.itemNumCur < 7) map.finish(map.jobs[0]!);
  hold(map, '食物', map.named('嘴部')[0]!).release();
  hand.wait(0.9);
  expect([map.itemNumCur, map.showItemNode.child('食物')!.active]).toEqual([8, false]);
});

test('treating one wound after the other is no mistake', async () => {
  const map = await from(29, 2);
  await hand.rub('棉球', map.named('脏')[0]!);
  await hand.rub('药水', map.named('药水层')[0]!);
  await hand.rub('棉签', map.named('药膏')[0]!);
  hold(map, '创口贴', map.named('贴好')[0]!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 2]);
});

test('touching a wound with the swab is a mistake, unless the wound is already sprayed', async () => {
  const map = await from(29, 3);
  const [sprayed, dry] = map.named('药水层');
  sprayed!.state.isOver = true;
  hold(map, '棉签', sprayed!).release();
  expect(map.errorStep).toBe(0);
  hold(map, '棉签', dry!).release();
  expect(map.errorStep).toBe(1);
});

test('the swab wipes the spray off a wound, even if other wounds are not sprayed yet', async () => {
  const map = await from(29, 3);
  const [wound] = map.named('药水层');
  await hand.rub('药水', wound!);
  const sprayed = countVisible(wound!);
  await hand.rub('棉签', wound!);
  expect([wound!.state.isOver, map.jobsOf('药水').length]).toEqual([true, 1]);
  expect(countVisible(wound!)).toBeLessThan(sprayed / 2);
});

test('after the shaver has hurt a wound, the wounds shake, and nothing shows it as the right tool', async () => {
  const map = await from(29, 1);
  // After this first mistake, the shaver is highlighted.
  hold(map, '棉球', map.named('脏')[0]!).release();
  const wound = map.named('伤口心')[0]!;
  const grip = hold(map, '剃毛刀', wound);
  hand.wait(0.7);
  grip.go(wound.toWorld({ x: 5, y: 0 }));
  expect(map.errorStep).toBe(2);
  expect([map.named('伤口').every(isMoving), hand.findAll('样子')]).toEqual([true, []]);
  hand.wait(1.5);
  expect(hand.find('respawnWindow').getComponent(respawnWindow)!.photo.active).toBe(false);
});
