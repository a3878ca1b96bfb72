// The computer: its screws, the order of its parts, and its plug.

import { expect, test } from 'vitest';
import { distance, isMoving, type Point, world } from '../../src/engine';
import type { levelTakeApartMap } from '../../src/gameform/script/bench/levelTakeApartMap';
import { FRAME, pass } from '../../src/play/grip';
import { from, hand, hold } from '../support/bench';

test('one quick stroke takes out all screws in its way', async () => {
  const map = await from(37, 3);
  const tool = map.showItemNode.child('螺丝刀_1')!;
  const screws = map.named('螺丝');
  const [first] = screws;
  const row = screws.filter(({ y }) => Math.abs(y - first!.y) < 5).sort((one, other) => one.x - other.x);
  const finger = tool.toWorld();
  world.fingers.start(9, finger);
  /** Moves the tip of the screwdriver to this point in one step. */
  const leap = (goal: Point) => {
    const { x, y } = tool.child('trigger')!.toWorld();
    finger.x += goal.x - x;
    finger.y += goal.y - y;
    world.fingers.move(9, finger);
    pass(FRAME);
  };
  for (const screw of [row[0]!, row[0]!, row.at(-1)!]) leap(screw.toWorld());
  world.fingers.end(9, finger);
  expect([row.length > 2, row.every(({ state }) => state.isOver)]).toEqual([true, true]);
});

test('the parts are cleaned in the order in which they came out, and the plug stays in while the computer boots', async () => {
  const map = (await from(37, 3)) as levelTakeApartMap;
  for (const screw of map.named('螺丝')) hold(map, '螺丝刀_1', screw).release();
  hand.wait(1);
  const out = ['主机盖', '电源', '风扇', '内存', '风扇', '散热器', 'CPU', '装饰', '水冷', '显卡', '主板'];
  for (const name of out)
    hand.drag(map.pieces.find((part) => part.name === name && part.zIndex < 100)!, hand.at(400, 0));
  const pages = ['电源', '风扇', '内存', '风扇2', '散热器', 'CPU', '装饰', '水冷', '显卡', '主板'].map(
    (kind) => `${kind}页`,
  );
  expect(map.steps.flatMap(({ part }) => part ?? [])).toEqual(['机箱', ...pages, '机箱']);
  while (!map.isAt('插电')) map.finish(map.jobs[0]!);
  hand.wait(1);
  hand.drag('插头', '插头2');
  hand.drag('插头', hand.at(300, -200));
  expect([map.isWon, hand.find('插头').state.tss!.isPutOver]).toEqual([true, true]);
});

test('touching the ball of hair shows a part that can come out', async () => {
  const map = (await from(37, 3)) as levelTakeApartMap;
  for (const screw of map.named('螺丝')) hold(map, '螺丝刀_1', screw).release();
  hand.wait(1);
  hand.drag('主机盖', hand.at(540, -230));
  hand.wait(1);
  const [cooler] = map.dueThings;
  expect(isMoving(cooler!)).toBe(false);
  hand.tap(map.machine.child('脏')!);
  expect(isMoving(cooler!)).toBe(true);
});

test('parts that come too early go back, so that they hide nothing in the case', async () => {
  const map = (await from(37, 3)) as levelTakeApartMap;
  for (const screw of map.named('螺丝')) hold(map, '螺丝刀_1', screw).release();
  hand.wait(1);
  while (map.isApart) {
    hand.tap(map.dueThings[0]!);
    hand.wait(0.5);
  }
  while (!map.isRebuilt) map.finish(map.jobs[0]!);
  hand.wait(2.5);
  for (const name of ['主机盖', '显卡', '散热器']) {
    const part = hand.find(name);
    const { position } = part;
    hand.drag(part, '机箱');
    hand.wait(0.5);
    expect(distance(part, position), name).toBeLessThan(1);
  }
});
