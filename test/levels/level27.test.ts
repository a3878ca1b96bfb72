// Tests the bedroom: items that are fastened to others, the tilted cushion, and the towel for the graffiti.

import { expect, test } from 'vitest';
import { distance, world } from '../../src/engine';
import type { levelMap27 } from '../../src/levels/level27/rules';
import { Follower } from '../../src/play/follower';
import { Finger } from '../../src/play/grip';
import { press } from '../runtime/level';
import { enterWithHand } from '../support/levels';

test('taking an item away also takes off the one that is fastened to it', async () => {
  const { hand, thing, isPut } = await enterWithHand(27);
  for (const name of ['4', 'bind3']) hand.put(name);
  expect([isPut('4'), isPut('bind3')]).toEqual([true, true]);
  hand.drag('4', hand.at(0, -300));
  hand.wait(1);
  expect([isPut('4'), isPut('bind3')]).toEqual([false, false]);
  expect(thing('bind3').toWorld().y).toBeLessThan(hand.at(0, -100).y);
});

test('touching an item without moving it takes nothing off, and the towel counts on its hook after an interruption', async () => {
  const { hand, isPut } = await enterWithHand(27);
  for (const name of ['4', 'bind3']) hand.put(name);
  const thumb = hand.press('4');
  hand.wait(1);
  thumb.lift();
  expect(isPut('bind3')).toBe(true);
  hand.press('ticket19').glide(hand.at(0, 0));
  world.fingers.cancelAll();
  expect(isPut('ticket19')).toBe(true);
});

test('an item that is being fastened to another one goes home if the player takes the other one away', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(27);
  hand.put('4');
  const { x, y } = map.hideItemNode.child('bind3')!;
  press(thing('bind3')).to(x, y).up(0);
  const second = press(thing('4')).to(0, -300);
  hand.wait(1);
  const { initPos } = thing('bind3').state.tss!;
  expect([isPut('bind3'), thing('bind3').position, thing('bind3').scale]).toEqual([false, initPos, 1]);
  second.up();
});

test('an item can be fastened only after its own partner is in place', async () => {
  const { hand, isPut } = await enterWithHand(27);
  for (const name of ['16', 'bind17']) hand.put(name);
  expect([isPut('16'), isPut('bind17')]).toEqual([true, false]);
});

test('flowers may be dropped on their vase, and glasses on their books', async () => {
  const { hand, isPut } = await enterWithHand(27);
  for (const name of ['16', '4']) hand.put(name);
  hand.drag('bind15', '16');
  hand.drag('bind3', '4');
  expect([isPut('bind15'), isPut('bind3')]).toEqual([true, true]);
});

test('the towel wipes under the finger, even if the finger takes it off its hook by a corner', async () => {
  const { hand, thing, isPut } = await enterWithHand(27);
  hand.tap('ticket19');
  expect(isPut('ticket19')).toBe(true);
  const finger = hand.press(thing('ticket19').toWorld({ x: 40, y: 50 }));
  finger.glide(hand.at(0, 0));
  expect(distance(thing('ticket19').toWorld(), finger.place)).toBeLessThan(1);
});

test('the cushion is accepted at the upper left of its tilted picture', async () => {
  const { hand, map, isPut } = await enterWithHand(27);
  const { x, y } = map.hideItemNode.child('抱枕')!;
  hand.drag('抱枕', hand.at(x - 55, y + 55));
  expect(isPut('抱枕')).toBe(true);
});

test('a player who moves the towel exactly like the guiding hand wipes off all graffiti', async () => {
  const { hand, map } = await enterWithHand<levelMap27>(27);
  map.onCloseCountdown();
  const names = map.showItemNode.children.map(({ name }) => name).filter((name) => name !== 'ticket19');
  const isFastened = (name: string) => name.startsWith('bind');
  for (const name of names.filter((one) => !isFastened(one))) hand.put(name);
  for (const name of names.filter(isFastened)) hand.put(name);
  for (const litter of ['纸团', '糖', '骨头']) hand.drag(litter, hand.find('垃圾桶/target').toWorld());
  const follower = new Follower();
  for (let gestures = 0; gestures < 12 && map.graffiti.length; gestures++) {
    const { way } = follower.watch()!;
    const finger = new Finger(way[0]!);
    for (const spot of way) finger.glide(spot);
    finger.lift();
  }
  expect(map.graffiti).toEqual([]);
});
