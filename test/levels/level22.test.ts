// Tests the cabinet: glass doors, dripping things, and the plug.

import { expect, test } from 'vitest';
import { distance, type Node, world } from '../../src/engine';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { press } from '../runtime/level';
import { enterWithHand } from '../support/levels';

test('items cannot pass shut glass doors, and plugging in too early loses the level immediately', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(22);
  const amplifier = thing('功放');
  const { position } = amplifier;
  hand.drag(amplifier, hand.at(0, -330));
  hand.wait(0.8);
  expect(distance(amplifier, position)).toBeLessThan(1);

  hand.put('相机');
  expect([isPut('相机'), map.itemNumCur]).toEqual([false, 0]);
  hand.tap('middle');
  hand.wait(0.6);
  hand.put('相机');
  expect([isPut('相机'), map.itemNumCur]).toEqual([true, 0]);
  hand.tap('middle');
  hand.wait(0.6);
  // The camera cannot be picked up through the shut door.
  hand.drag(thing('相机').toWorld(), hand.at(0, -330));
  expect([isPut('相机'), map.itemNumCur]).toEqual([true, 1]);

  hand.tap('plug');
  hand.wait(0.6);
  hand.drag('插头', '插头2');
  expect(Lite.myGame.isGameOver).toBe(true);
  hand.drag('插头', hand.at(528, -122));
  expect(map.itemNumCur).toBe(1);
});

test('a touch beside a shut door does not lift what stands behind it', async () => {
  const { hand, isPut } = await enterWithHand(22);
  for (const move of [() => hand.tap('middle'), () => hand.put('收录机'), () => hand.tap('middle')]) {
    move();
    hand.wait(0.6);
  }
  hand.drag(hand.at(-100, -136), hand.at(0, -330));
  expect(isPut('收录机')).toBe(true);
});

test('the amplifier cannot be lifted while a speaker stands on it, even if the speaker hops', async () => {
  const { hand, thing } = await enterWithHand(22);
  hand.tap('middle');
  hand.wait(0.6);
  hand.put('音箱');
  const amplifier = thing('功放');
  const { position } = amplifier;
  hand.tap(amplifier);
  hand.wait(0.1);
  hand.drag(amplifier, hand.at(0, -330));
  hand.wait(0.8);
  expect(distance(amplifier, position)).toBeLessThan(1);
});

test.each<[what: string, left: number, plugsIn: (hand: Hand, plug: Node) => void]>([
  ['a nudge towards the socket', 3, (hand, { x, y }) => hand.drag('插头', hand.at(x + 24, y + 34))],
  [
    'a thumb that is lifted from a door on the way',
    1,
    (hand, plug) => {
      const thumb = hand.press('中玻璃门');
      const finger = hand.press(plug);
      thumb.lift();
      finger.glide(hand.find('插头2').toWorld());
      finger.lift();
    },
  ],
  [
    'a touch on the glass when only the plug is left',
    1,
    (hand, plug) => {
      hand.tap('中玻璃门');
      hand.wait(0.6);
      hand.drag(plug, '插头2');
    },
  ],
  [
    'a thumb that rests on a placed device',
    2,
    (hand, plug) => {
      hand.tap('middle');
      hand.wait(0.6);
      hand.put('投影仪');
      hand.press('投影仪');
      hand.tap('middle');
      hand.wait(0.6);
      const finger = hand.press(plug);
      finger.glide(hand.find('插头2').toWorld());
      finger.lift();
    },
  ],
  [
    'a dripping thing that is still on its way into the basket',
    2,
    (hand, plug) => {
      const finger = hand.press(plug);
      finger.glide(hand.find('插头2').toWorld());
      const other = hand.press('雨伞');
      other.glide(hand.find('湿衣篮').toWorld());
      other.lift(0);
      finger.lift();
    },
  ],
])('%s causes no short circuit', async (_what, left, plugsIn) => {
  const { hand, map } = await enterWithHand(22);
  hand.tap('plug');
  hand.wait(0.6);
  map.itemNumCur = map.itemNumTotal - left;
  plugsIn(hand, hand.find('插头'));
  hand.wait(0.3);
  expect([Lite.myGame.isGameOver, map.isWon]).toEqual(left > 2 ? [false, false] : [true, true]);
});

test('a double tap on a latch opens the door, even while a thumb rests on the plug', async () => {
  const { hand } = await enterWithHand(22);
  hand.tap('plug');
  hand.wait(0.6);
  hand.press('插头');
  hand.wait(0.5);
  hand.tap('middle');
  hand.wait(0.2);
  hand.tap('middle');
  hand.wait(0.6);
  expect(hand.find('中玻璃门').state.isOpen).toBe(true);
});

test('the electric guitar lies in front of the cabinet when it is dropped on the floor', async () => {
  const { hand, thing, isPut } = await enterWithHand(22);
  const guitar = thing('电吉他');
  hand.drag(guitar, hand.at(-300, -250));
  hand.wait(0.6);
  expect(guitar.contains(hand.at(-300, -170))).toBe(true);
  expect(world.fingers.reach(hand.at(-300, -200))).toBe(guitar);
  hand.tap('left');
  hand.wait(0.6);
  hand.put('电吉他');
  expect(isPut('电吉他')).toBe(true);
});

test('a held plug is dropped when the time is over, although it is not in the same node as the items', async () => {
  const { hand, map } = await enterWithHand(22);
  hand.tap('plug');
  hand.wait(0.6);
  const plug = hand.find('插头');
  const finger = press(plug).to(0, 0);
  expect(plug.state.tss!.isHeld).toBe(true);
  map.onAddTimeGameOver();
  expect(plug.state.tss!.isHeld).toBe(false);
  finger.up();
});

test('dripping things go into the basket or off the screen; dropped anywhere else, they return to their puddle', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(22);
  const socks = thing('袜子');
  const { position } = socks;
  for (const spot of [hand.at(512, 190), hand.at(0, -240)]) {
    hand.drag(socks, spot);
    hand.wait(0.5);
    expect([isPut('袜子'), socks.position]).toEqual([false, position]);
  }
  hand.drag(socks, '湿衣篮');
  hand.drag('雨伞', hand.edge('right', -100));
  hand.wait(0.5);
  expect(map.itemNumCur).toBe(2);
});
