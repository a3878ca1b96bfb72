// The silk fan: the jewels and the colours.

import { expect, test } from 'vitest';
import { from, hand } from '../support/bench';

test('a jewel that misses its place lies askew on the fan, and can still be put into its place', async () => {
  const map = await from(86, 0);
  while (!map.isAt('装饰')) map.finish(map.jobs[0]!);
  hand.wait(1);
  const lotus = map.thing('荷花')!;
  const { x, y } = hand.find('位荷花').toWorld();
  hand.drag(lotus, { x: x + 150, y });
  expect([Math.abs(lotus.angle), lotus.state.tss!.isPutOver]).toEqual([15, false]);
  hand.drag(lotus, { x, y });
  expect([lotus.angle, lotus.state.tss!.isPutOver]).toEqual([0, true]);
});

test('dipping the brush marks where the colour belongs, and a half-painted layer stays marked', async () => {
  const map = await from(86, 0);
  while (!map.jobsOf('笔_5').length) map.finish(map.jobs[0]!);
  hand.wait(1.5);
  const [fish] = map.named('橙鱼');
  const pots = map.boxNode!.child('笔_5')!;
  const isRinged = () => map.part.child('rest') !== null;
  const grip = hand.hold(map.thing('笔_5')!);
  const seen = [isRinged()];
  grip.go(pots.child('橙')!.toWorld());
  seen.push(isRinged());
  // Paint only one of the two fish. Both are in one layer, which is as large as the fan.
  for (const x of [-150, -60, 60, 130]) grip.go(fish!.toWorld({ x, y: 94 }));
  grip.release();
  hand.wait(2);
  seen.push(isRinged());
  expect(seen).toEqual([false, true, true]);
});
