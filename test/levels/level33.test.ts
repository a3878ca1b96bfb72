// Tests the fridge: what has to wait, and where items may lie.

import { expect, test } from 'vitest';
import type { Hand } from '../../src/play/hand';
import { enterWithHand } from '../support/levels';

function unpack(hand: Hand, name: string) {
  while (hand.map.thing(name)!.state.hiddenBy) {
    hand.tap('篮子');
    hand.wait(0.9);
  }
}

test('a drawer cannot be closed until it is full, and the plug stays behind the fridge until everything else is done', async () => {
  const { hand, map, isPut } = await enterWithHand(33);
  for (const name of ['鱼', '虾']) unpack(hand, name);
  hand.put('鱼');
  expect(isPut('鱼'), 'the drawer is closed').toBe(false);
  const drawer = hand.find('左抽屉');
  const tap = () => {
    hand.tap(drawer);
    hand.wait(0.5);
    return drawer.state.isOpen;
  };
  expect(tap()).toBe(true);
  expect(isPut('鱼'), 'the fish has gone back').toBe(false);
  hand.put('鱼');
  expect(tap(), 'half full').toBe(true);
  hand.put('虾');
  expect(tap(), 'full').toBe(false);
  expect(map.itemNumCur).toBe(2);

  const plug = hand.find('插头');
  const { x } = plug;
  hand.tap(plug);
  hand.wait(1);
  expect(plug.x).toBe(x);
  expect(hand.findAll('due'), 'the next item is highlighted').toHaveLength(1);
});

test('items that are dropped on the wall or in front of the fridge go back', async () => {
  const { hand, thing } = await enterWithHand(33);
  unpack(hand, '西瓜');
  const melon = thing('西瓜');
  const { x, y } = melon;
  for (const spot of [hand.at(-560, 200), hand.at(200, -40), hand.at(0, -200), hand.at(560, 100)]) {
    hand.drag(melon, spot);
    hand.wait(0.5);
    expect([Math.round(melon.x), Math.round(melon.y)]).toEqual([Math.round(x), Math.round(y)]);
  }
  hand.drag(melon, hand.at(500, -260));
  expect(Math.round(melon.x)).toBe(500);
});

test('an open drawer takes its items wherever they are dropped, also on its front', async () => {
  const { hand, isPut } = await enterWithHand(33);
  unpack(hand, '青椒');
  hand.tap('右抽屉');
  hand.wait(0.5);
  const corners = [-70, 320].flatMap((x) => [-120, -290].map((y) => hand.at(x, y)));
  const refused = corners.filter((corner) => {
    hand.drag('青椒', corner);
    const isTaken = isPut('青椒');
    hand.drag('青椒', hand.at(500, -290));
    return !isTaken;
  });
  expect(refused).toEqual([]);
});
