// Make-up: the contact lenses.

import { expect, test } from 'vitest';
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
