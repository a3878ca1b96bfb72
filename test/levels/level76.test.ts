// Make-up: the contact lenses, and the end.

import { expect, test } from 'vitest';
import { BEAUTY } from '../../src/art/people/places';
import { Finger } from '../../src/play/grip';
import { from, hand } from '../support/bench';

test('both eyes blink when a lens is put in', async () => {
  const map = await from(76, 5);
  const [lids] = map.named('闭眼');
  const finger = new Finger(map.showItemNode.child('美瞳')!.toWorld());
  finger.glide(map.named('美瞳')[0]!.toWorld());
  expect(lids!.active).toBe(false);
  finger.lift(0.1);
  expect(lids!.active).toBe(true);
  hand.wait(0.4);
  expect(lids!.active).toBe(false);
});

test('eye masks can also be dropped on the eyes themselves', async () => {
  const map = await from(76, 2);
  hand.wait(1);
  for (const { x, y } of [BEAUTY.eyeLeft, BEAUTY.eyeRight]) hand.drag('眼膜', map.roleNode.toWorld({ x, y: y + 20 }));
  expect(map.itemNumCur).toBe(3);
});

test('after the win, the eyes blink twice', async () => {
  const map = await from(76, 14);
  const [lids] = map.named('闭眼');
  hand.drag('发箍', hand.at(100, 200));
  expect(map.isWon).toBe(true);
  const shut: number[] = [];
  for (let i = 0; i < 50; i++) {
    if (lids!.active) shut.push(i / 10);
    hand.wait(0.1);
  }
  const [first] = shut;
  expect(shut.map((seconds) => Math.round((seconds - first!) * 10) / 10)).toEqual([0, 0.1, 0.8, 0.9]);
});
