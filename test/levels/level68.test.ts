// The vacuum cleaner: which tools remove foam from its parts, where parts may lie, and which gear cleans the carpet.

import { expect, test } from 'vitest';
import { wayIntoSight } from '../../src/gameform/script/level/sight';
import { CARPETS, type levelMap68 } from '../../src/levels/level68/rules';
import { from, hand, hold } from '../support/bench';
import { enterWithHand } from '../support/levels';

// The number in each row is the step at which the level starts. It is compared with itemNumCur
// afterwards, so a use must neither count as a mistake nor move the level on.
test.each([
  ['using the brush on foam that needs the sponge', 2, '刷子'],
  ['rinsing foam that needs the sponge', 2, '水枪'],
  ['spraying the filter, which is already covered with foam,', 8, '清洁剂'],
])('%s is no mistake', async (_what, step, tool) => {
  const map = await from(68, step);
  hand.wait(1);
  hold(map, tool, map.named('污渍')[0]!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, step]);
});

test('a part that is dropped on the sleeping cat does not disappear under it', async () => {
  const { hand, map } = await enterWithHand<levelMap68>(68);
  hand.drag('滤芯', map.cat);
  hand.wait(0.5);
  expect(map.cat.contains(hand.find('滤芯').toWorld())).toBe(false);
});

test.each([
  { x: 1090, y: 428 },
  { x: 1250, y: 60 },
])('the head and the filter in it stay in sight when the head is dropped at %j', async (edge) => {
  const { hand, map } = await enterWithHand<levelMap68>(68);
  // The drag starts from a bare point of the screen instead of a named part. The filter travels
  // inside the head, which is why both are checked after the drop.
  hand.drag({ x: 813, y: 486 }, edge);
  hand.wait(1);
  // A null from wayIntoSight means that the part needs no move to be seen, with the buttons taken
  // into account.
  expect(['机头', '滤芯'].map((part) => wayIntoSight(map.thing(part)!, map.buttons))).toEqual([null, null]);
});

test('a gear can also be changed by pushing its frame', async () => {
  const map = (await from(68, 0)) as levelMap68;
  // Finishes whichever job comes first until the carpets are due. The list is read afresh in each
  // round because finishing a job changes what is open.
  while (!map.isAt(CARPETS)) map.finish(map.jobs[0]!);
  hand.wait(1.5);
  hand.drag('档1', '档2');
  expect(map.gear).toBe(2);
});

test('only the highest gear removes the shells', async () => {
  const map = await from(68, 0);
  while (!map.isAt(CARPETS)) map.finish(map.jobs[0]!);
  hand.wait(1.5);
  const [shell] = map.named('瓜子壳');
  // The gears are tried in rising order on the same shell. Once it is gone it would stay gone, so
  // [false, false, true] shows that neither of the lower two had removed it.
  const isGone = ['档1', '档2', '档3'].map((gear) => {
    hand.tap(gear);
    hold(map, '吸头', shell!).release();
    hand.wait(0.5);
    // The comparison turns a flag that was not set yet into false, which toEqual needs for an
    // exact match.
    return shell!.state.isOver === true;
  });
  expect(isGone).toEqual([false, false, true]);
});
