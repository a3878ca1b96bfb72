// Tests the toolbox: the socket box in it, and the screws for the door.

import { expect, test } from 'vitest';
import { distance, isMoving } from '../../src/engine';
import { HOLES, socketAt } from '../../src/levels/level42/places';
import { Screw } from '../../src/levels/level42/tools';
import { Grip } from '../../src/play/grip';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

/** Puts everything into the toolbox, and two screws into the door. */
async function screwing() {
  const level = await enterWithHand(42);
  const { hand, map } = level;
  for (const { name } of map.things) hand.put(name);
  hand.wait(1);
  const screws = map.things.filter((thing) => thing.getComponent(Screw));
  hand.findAll('孔').forEach((hole, i) => {
    if (i < 2) hand.drag(screws[i]!, hole);
  });
  return { ...level, screws };
}

const isIn = (node: { getComponent: (type: typeof Screw) => Screw | null }) => node.getComponent(Screw)!.isIn;

test('a screw takes one second in total, and the screwdriver can move on to the next screw without being put down', async () => {
  const { hand, screws, isPut } = await screwing();
  const [first, second, third] = screws as [(typeof screws)[0], (typeof screws)[0], (typeof screws)[0]];
  const work = (...times: [screw: typeof first, seconds: number][]) => {
    const driver = hand.find('螺丝刀1');
    const grip = new Grip(driver, driver.toWorld());
    for (const [goal, seconds] of times) {
      grip.go(goal.toWorld());
      hand.wait(seconds);
    }
    grip.release();
  };
  work([first, 0.5]);
  expect(isIn(first)).toBe(false);
  work([first, 0.6], [second, 1.1]);
  expect([isIn(first), isIn(second)]).toEqual([true, true]);
  // A screw that is dropped beside the holes goes back into the toolbox.
  hand.drag(third, hand.at(0, -300));
  expect([isPut('螺丝刀1'), third.getComponent(Screw)!.isPutOver, Lite.myGame.isGameOver]).toEqual([true, true, false]);
});

test('the screwdriver also turns a screw to which the player has moved the finger instead of the tip', async () => {
  const { hand, screws } = await screwing();
  const finger = hand.press('螺丝刀1');
  finger.glide(screws[1]!.toWorld());
  hand.wait(1.1);
  expect(screws.map(isIn)).toEqual([false, true, false, false]);
});

test('in the toolbox, a touch beside a small socket takes the socket, not its box', async () => {
  const { hand, map, isPut } = await enterWithHand(42);
  hand.put('套筒盒');
  hand.drag(hand.find('套筒9').toWorld({ x: 0, y: 32 }), map.hideItemNode.child('套筒9')!);
  expect([isPut('套筒9'), isPut('套筒盒')]).toEqual([true, true]);
});

test('the sockets move with their box, and count only while the box is in its place', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(42);
  const from = thing('套筒1').x;
  const beside = distance(thing('套筒1'), thing('套筒盒'));
  hand.drag('套筒盒', { x: 30, y: 10 });
  hand.wait(0.5);
  expect(distance(thing('套筒1'), thing('套筒盒'))).toBeCloseTo(beside);
  hand.put('套筒盒');
  expect(thing('套筒1').x).not.toBe(from);
  hand.put('套筒1');
  const count = map.itemNumCur;
  hand.drag('套筒盒', hand.at(0, -240));
  expect([isPut('套筒1'), map.itemNumCur]).toEqual([false, count - 2]);
  hand.put('套筒盒');
  expect([isPut('套筒1'), map.itemNumCur]).toEqual([true, count]);
});

test.each([10, 19, 40])(
  'a socket %i units beside its hole slips in when its box is put away, or can be dragged in afterwards',
  async (off) => {
    const { hand, thing, isPut } = await enterWithHand(42);
    const { x, y } = socketAt(0);
    hand.drag('套筒1', thing('套筒盒').toWorld({ x: x + off, y }));
    hand.put('套筒盒');
    hand.wait(1);
    if (!isPut('套筒1')) hand.put('套筒1');
    expect(isPut('套筒1')).toBe(true);
  },
);

test('at the end the items in the toolbox hop, but the screws in the door do not', async () => {
  const { hand, map, screws } = await screwing();
  map.endNow();
  const places = [...screws.slice(0, 2), map.thing('钳子')!].map((node) => ({ node, heights: new Set<number>() }));
  for (let i = 0; i < 40; i++, hand.wait(0.05)) for (const { node, heights } of places) heights.add(node.y);
  expect(places.map(({ heights }) => heights.size > 1)).toEqual([false, false, true]);
});

test('items dropped on the wall or too early on the door go back, and the sockets go back with their box', async () => {
  const { hand, thing } = await enterWithHand(42);
  const whereabouts = (name: string) => [Math.round(thing(name).x), Math.round(thing(name).y)];
  const hole = hand.find('猫门').toWorld({ x: HOLES[0][0], y: HOLES[0][1] });
  for (const name of ['螺丝', '扳手', '套筒盒']) {
    const before = [whereabouts(name), whereabouts('套筒1')];
    hand.drag(name, name === '套筒盒' ? hand.at(474, 100) : hole);
    if (name === '螺丝') expect(isMoving(thing('钳子')), 'the next item hops').toBe(true);
    hand.wait(1);
    expect([whereabouts(name), whereabouts('套筒1')]).toEqual(before);
  }
});
