// Tests the suitcase: packing the washbag, and throwing away forbidden items.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import { Zip } from '../../src/levels/level40/bags';
import plays from '../../src/levels/level40/plays';
import { Finger } from '../../src/play/grip';
import { enterWithHand, handThat, play } from '../support/levels';

test('a bag can be packed only when it is full and zipped up, and items dropped over the edge are thrown away', async () => {
  const { hand, thing, isPut } = await enterWithHand(40);
  hand.put('洗漱包');
  expect(isPut('洗漱包')).toBe(false);
  // An item lies on the bag: a tap on that item opens the bag.
  hand.drag('护照', '洗漱包');
  hand.tap('护照');
  hand.wait(0.5);
  for (const name of ['口红', '洗面奶', '粉扑', '梳子', '牙刷']) hand.drag(name, '洗漱包');
  hand.wait(1);
  hand.put('洗漱包');
  expect(isPut('洗漱包')).toBe(false);
  // While the zip is open, items can be taken out again.
  hand.drag('口红', hand.at(-262, -302));
  expect(isPut('口红')).toBe(false);
  hand.drag('口红', '洗漱包');
  expect(isPut('口红')).toBe(true);
  const pull = hand.find('拉链头');
  const { x, y } = pull.toWorld();
  hand.drag(pull, { x, y: y - 90 });
  hand.wait(1);
  // The bag already lies in its place, so it counts now.
  expect(isPut('洗漱包')).toBe(true);

  const half = thing('炸弹').height / 2;
  const fling = (y: number) => hand.drag('炸弹', hand.at(-374, -200), hand.at(-374, y));
  fling(-375 + half + 6);
  expect(thing('炸弹').active).toBe(true);
  fling(-375 + half - 10);
  hand.wait(0.3);
  expect(thing('炸弹').active).toBe(false);
});

test('the washbag hops if something that belongs in it is dropped in the suitcase', async () => {
  const { hand, thing } = await enterWithHand(40);
  for (const isOpen of [false, true]) {
    if (isOpen) hand.tap('洗漱包');
    hand.wait(2);
    expect(isMoving(thing('洗漱包'))).toBe(false);
    hand.drag('口红', hand.at(isOpen ? 0 : 60, 0));
    expect(isMoving(thing('洗漱包'))).toBe(true);
  }
});

test('a touch beside the small slider moves the zip, not the washbag, and a double tap moves it once', async () => {
  const { hand } = await enterWithHand(40);
  hand.tap('洗漱包');
  hand.wait(0.5);
  const { node, isShut } = hand.find('拉链头').getComponent(Zip)!;
  const bag = hand.find('洗漱包').position;
  hand.drag(node.toWorld({ x: 30, y: 0 }), node.toWorld({ x: 30, y: -100 }));
  expect([isShut, node.getComponent(Zip)!.isShut, hand.find('洗漱包').position]).toEqual([false, true, bag]);
  hand.wait(0.5);
  const place = node.toWorld();
  for (let i = 0; i < 2; i++) hand.tap(place);
  expect(node.getComponent(Zip)!.isShut).toBe(false);
});

test('one thumb can hold the washbag over its place while the other one closes the zip', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(40);
  const bag = thing('洗漱包');
  const place = map.hideItemNode.child('洗漱包')!;
  hand.tap(bag);
  hand.wait(0.5);
  for (const name of ['口红', '洗面奶', '粉扑', '梳子', '牙刷']) hand.drag(name, bag);
  // Touch the bag at a spot without items. When the thumb moves, the middle of the bag jumps to it.
  const thumb = new Finger(bag.toWorld({ x: -60, y: -50 }));
  thumb.glide(place.toWorld());
  const pull = hand.find('拉链头');
  const { x, y } = pull.toWorld();
  hand.drag(pull, { x, y: y - 90 });
  hand.wait(1);
  thumb.lift();
  expect([isPut('洗漱包'), bag.parent, bag.scale, bag.zIndex]).toEqual([true, map.showItemNode, 1, place.zIndex]);
});

test('nothing can be taken out of the suitcase while it closes', async () => {
  const { hand, happens } = handThat('hint', (one) => {
    expect(one.map.isWon).toBe(true);
    one.drag('小熊', one.at(480, -100));
    expect(one.map.thing('小熊')!.state.tss!.isPutOver).toBe(true);
  });
  await play(40, hand, plays.win);
  expect(happens).toHaveBeenCalled();
});
