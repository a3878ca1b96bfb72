// The fan: its screws, its plug and its buttons.

import { expect, test } from 'vitest';
import { world } from '../../src/engine';
import fan from '../../src/levels/level59/plays';
import type { levelMap59 } from '../../src/levels/level59/rules';
import { putBack } from '../../src/play/apart';
import { from, hand } from '../support/bench';
import { handThat, play } from '../support/levels';

test('the fan can be unplugged and plugged in again, and runs and lights its buttons only with power', async () => {
  const { hand, happens } = handThat<levelMap59>('15 按钮', (hand) => {
    const looks = () => hand.map.keys.map(({ picture }) => picture);
    const lit = looks();
    hand.drag('插头', hand.at(-200, 100));
    for (const look of looks()) expect(lit).not.toContain(look);
    hand.tap(hand.findAll('按钮')[1]!);
    hand.wait(1);
    expect(hand.map.isWon).toBe(false);
    hand.drag('插头', '插头2');
    hand.wait(0.5);
    expect(looks()).toEqual(lit);
    expect([hand.map.errorStep, hand.map.thing('插头')!.state.tss!.isPutOver]).toEqual([0, true]);
  });
  expect(await play(59, hand, fan.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('the guide shows the first tool, even if the player was last asked for a part that is not on this page', async () => {
  const map = (await from(59, 0)) as levelMap59;
  map.guide.remindOf(map.machine.child('外壳')!);
  map.finish(map.jobs[0]!);
  hand.until(() => map.guide.isPointing, 30);
  expect(map.guide.shows?.name).toBe('鸡毛掸子');
});

test('while a thumb rests on the only part that is due, the plug is not due', async () => {
  const map = (await from(59, 1)) as levelMap59;
  while (!map.isRebuilt) map.finish(map.jobs[0]!);
  hand.wait(2);
  const [first] = map.dueThings;
  world.fingers.start(1, first!.toWorld());
  expect(first!.state.tss!.isHeld).toBe(true);
  expect(map.dueThings).toEqual([first]);
});

test('the fan sparkles when its stand, the last part, is clean', async () => {
  const map = (await from(59, 1)) as levelMap59;
  while (!map.isRebuilt) map.finish(map.jobs[0]!);
  expect(map.machine.child('ef_ganjing')).not.toBeNull();
  hand.wait(1.1);
  expect(map.machine.child('ef_ganjing')).toBeNull();
});

test('a screw that is dropped on another one goes back, and does not look fastened', async () => {
  const map = (await from(59, 1)) as levelMap59;
  while (!map.isRebuilt) map.finish(map.jobs[0]!);
  hand.wait(2);
  for (const part of ['内壳', '扇叶', '外壳']) putBack(hand, map.machine.child(part)!);
  const [first, second] = map.pieces.filter(({ name }) => name === '螺丝');
  putBack(hand, first!);
  const { position } = second!;
  hand.drag(second!, first!);
  hand.wait(0.5);
  expect([second!.state.tss!.isPutOver, second!.position]).toEqual([false, position]);
});

test('the guiding hand points at a button only while the fan has power', async () => {
  const map = (await from(59, 1)) as levelMap59;
  while (!map.isAt('插电')) map.finish(map.jobs[0]!);
  hand.wait(1);
  const pointsAt = () => hand.findAll('pointer').map(({ parent }) => parent!.name);
  hand.drag('插头', '插头2');
  expect(pointsAt()).toEqual(['电风扇']);
  hand.drag('插头', hand.at(-300, 0));
  expect(pointsAt()).toEqual([]);
  hand.until(() => pointsAt().length > 0, 20);
  expect(hand.find('pointer').toWorld().x).toBeCloseTo(map.plugNode.child('插头')!.toWorld().x);
});
