// Tests the sorting of rubbish: full boxes, the fish, and the cat.

import { expect, test } from 'vitest';
import { world } from '../../src/engine';
import type { levelMap24 } from '../../src/levels/level24/rules';
import { GUSTS, PACKED } from '../../src/levels/level24/sorts';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

// `taps` is the number of touches that empty a box.
test.each([
  { box: '纸箱', bin: '可回收物', taps: 7 },
  { box: '饭盒', bin: '其他垃圾', taps: 2 },
  { box: '饭盒', bin: '可回收物', taps: 2 },
])('$box has to be emptied before it goes into $bin', async ({ box, bin, taps }) => {
  // A bin refuses a full item only once. Two drags empty the lunch box, because each drag is also a touch. The carton
  // is still full at the second drag, so the level is lost.
  const full = await enterWithHand(24);
  full.hand.drag(box, bin);
  expect([Lite.myGame.isGameOver, full.isPut(box)]).toEqual([false, false]);
  full.hand.drag(box, bin);
  expect(Lite.myGame.isGameOver).toBe(taps > 2);

  const empty = await enterWithHand(24);
  for (let i = 0; i < taps - 1; i++) empty.hand.tap(box);
  empty.hand.drag(box, bin);
  expect(Lite.myGame.isGameOver).toBe(false);
  expect(empty.map.itemNumCur).toBe(1);
});

test('dragging the item that looks out of the carton takes out that item, and the carton stays', async () => {
  const { hand, map, thing } = await enterWithHand<levelMap24>(24);
  const carton = thing('纸箱');
  const { x } = carton;
  hand.tap(carton);
  const bin = map.bins.find((each) => each.takes('书'))!.node;
  for (const name of PACKED) {
    hand.drag(carton.toWorld(carton.child('露出')!.position), bin);
    expect([carton.x, thing(name).active, map.isPlaying]).toEqual([x, true, true]);
    hand.wait(0.5);
  }
});

test('the wind brings more when little rubbish is left, and touching a bin does not pick up rubbish', async () => {
  const { hand, map, thing } = await enterWithHand<levelMap24>(24);
  const seen = () => GUSTS.map((gust) => gust.filter((name) => thing(name).active).length);
  expect(seen()).toEqual([8, 0, 0]);
  const { bins } = map;
  const below = (name: string) => bins.find(({ node }) => node.name === name)!.node.toWorld({ x: 0, y: -105 });
  for (const { node } of bins) expect(world.fingers.reach(below(node.name))).toBe(node);
  for (const name of GUSTS[0].slice(0, 6)) hand.drag(name, bins.find((each) => each.takes(name))!.node);
  hand.wait(2);
  expect(seen()).toEqual([2, 7, 0]);
});

test('dropping the fish on the tail brings out the cat', async () => {
  const { hand, map, isPut } = await enterWithHand<levelMap24>(24);
  hand.drag('鱼', '尾巴');
  expect([isPut('鱼'), map.itemNumCur]).toEqual([true, 1]);
  hand.wait(1.5);
  expect(map.cat.isOut).toBe(true);
  hand.wait(6);
  expect(hand.findAll('尾巴')).toEqual([]);
});

test.each([
  { way: 'lies where the cat sits down', to: { x: -330, y: -90 }, isCalled: true },
  { way: 'is dropped on the tail', to: { x: -490, y: 20 }, isCalled: false },
])('the cat eats a fish that $way, even if it is the last piece', async ({ to, isCalled }) => {
  const { hand, map, thing, isPut } = await enterWithHand<levelMap24>(24);
  map.itemNumCur = map.itemNumTotal - 1;
  hand.drag('鱼', hand.at(to.x, to.y));
  expect(isPut('鱼')).toBe(!isCalled);
  if (isCalled) for (let i = 0; i < 2; i++) hand.tap('尾巴');
  hand.wait(4);
  expect([map.isWon, thing('鱼').active]).toEqual([true, false]);
});

test('the bin for kitchen waste returns the fish, and only the cat takes it', async () => {
  const { hand, map, thing, isPut } = await enterWithHand<levelMap24>(24);
  const { cat } = map;
  const home = thing('鱼').position;
  hand.drag('鱼', '厨余垃圾');
  hand.wait(0.5);
  expect(thing('鱼').position).toEqual(home);
  // The cat does not wait for ever, but it can be called again.
  for (const comes of [1, 2]) {
    for (let i = 0; i < 2; i++) hand.tap('尾巴');
    expect(cat.isOut, `time ${comes}`).toBe(true);
    if (comes === 1) hand.wait(11);
  }
  hand.wait(3);
  hand.drag('鱼', '猫');
  expect(isPut('鱼')).toBe(true);
  expect(map.itemNumCur).toBe(1);
});
