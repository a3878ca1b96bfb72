// What is special about the suitcase, the toolbox and the telephone that is put together.

import { expect, test } from 'vitest';
import { CARD, PHONE } from '../../src/levels/level39/places';
import type { levelMap39 } from '../../src/levels/level39/rules';
import { Screw } from '../../src/levels/level42/tools';
import { Finger, Grip } from '../../src/play/grip';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';
import { press } from './level';

test('suitcase: a bag is packed once it is full and zipped up, and what hangs over the edge is thrown away', async () => {
  const { hand, thing, isPut } = await enterWithHand(40);
  hand.put('洗漱包');
  expect(isPut('洗漱包')).toBe(false);
  // Something lies on it: a tap there means the bag.
  hand.drag('护照', '洗漱包');
  hand.tap('护照');
  hand.wait(0.5);
  for (const name of ['口红', '洗面奶', '粉扑', '梳子', '牙刷']) hand.drag(name, '洗漱包');
  hand.wait(1);
  hand.put('洗漱包');
  expect(isPut('洗漱包')).toBe(false);
  // Until then everything can be taken out again.
  hand.drag('口红', hand.at(-262, -302));
  expect(isPut('口红')).toBe(false);
  hand.drag('口红', '洗漱包');
  expect(isPut('口红')).toBe(true);
  const pull = hand.find('拉链头');
  const { x, y } = pull.toWorld();
  hand.drag(pull, { x, y: y - 90 });
  hand.wait(1);
  // It lies in its place already.
  expect(isPut('洗漱包')).toBe(true);

  const half = thing('炸弹').height / 2;
  const fling = (y: number) => hand.drag('炸弹', hand.at(-374, -200), hand.at(-374, y));
  fling(-375 + half + 6);
  expect(thing('炸弹').active).toBe(true);
  fling(-375 + half - 10);
  hand.wait(0.3);
  expect(thing('炸弹').active).toBe(false);
});

test('suitcase: one thumb holds the washbag over its place, the other one pulls the zip', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(40);
  const bag = thing('洗漱包');
  const place = map.hideItemNode.child('洗漱包')!;
  hand.tap(bag);
  hand.wait(0.5);
  for (const name of ['口红', '洗面奶', '粉扑', '梳子', '牙刷']) hand.drag(name, bag);
  // Where nothing lies in it. The bag's middle comes to the thumb.
  const thumb = new Finger(bag.toWorld({ x: -60, y: -50 }));
  thumb.glide(place.toWorld());
  const pull = hand.find('拉链头');
  const { x, y } = pull.toWorld();
  hand.drag(pull, { x, y: y - 90 });
  hand.wait(1);
  thumb.lift();
  expect([isPut('洗漱包'), bag.parent, bag.scale, bag.zIndex]).toEqual([true, map.showItemNode, 1, place.zIndex]);
});

/** Everything in the toolbox, and two screws in the door. */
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

test('toolbox: a screw is in after a second in all, and the next one is turned without lifting the screwdriver', async () => {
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
  // Beside the holes it goes back to where it was kept.
  hand.drag(third, hand.at(0, -300));
  expect([isPut('螺丝刀1'), third.getComponent(Screw)!.isPutOver, Lite.myGame.isGameOver]).toEqual([true, true, false]);
});

/** The part comes to the middle and is dropped on its place. */
function mount(hand: Hand, map: levelMap39, name: string) {
  const part = map.thing(name)!;
  map.row.show(part);
  hand.wait(1);
  hand.drag(part, map.hideItemNode.children.find((place) => place.name === name)!);
  hand.wait(0.8);
  return part;
}

test('telephone: a part that comes too early finds its place in the row again, and the row brings what is needed', async () => {
  const { hand, map } = await enterWithHand<levelMap39>(39);
  const names = () => [...map.showItemNode.children].sort((a, b) => a.zIndex - b.zIndex).map(({ name }) => name);
  const before = names();
  const battery = mount(hand, map, '电池');
  expect([names(), map.row.current?.name, battery.y]).toEqual([before, '前壳', 0]);
  mount(hand, map, '前壳');
  expect([names().length, map.itemNumCur]).toEqual([before.length - 1, 1]);
  // To the side it moves the row; upwards the finger takes what it touched, and not what is in the middle.
  const board = map.thing('主板')!;
  hand.drag(board, { x: board.toWorld().x - 120, y: board.toWorld().y });
  hand.wait(1);
  expect([board.parent, map.row.current === board]).toEqual([map.showItemNode, false]);
  hand.drag(board, hand.find('前壳'));
  expect(board.state.tss!.isPutOver).toBe(true);
  // So it does on a flat way: what it came for leaves the row with it.
  const fish = map.thing('小鱼干')!;
  const { x, y } = fish.toWorld();
  const held = new Grip(fish, { x, y });
  held.go({ x: x + (x < 0 ? 200 : -200), y: y + 120 });
  expect([fish.state.tss!.isHeld, fish.parent]).toEqual([true, map.view]);
  held.release();
  hand.wait(1);
  expect(fish.parent).toBe(map.showItemNode);
});

test('telephone: its cover holds wherever it plainly lies on it, and the card wherever it touches its slot', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(39);
  map.itemNumCur = 10;
  map.onChangeItemNum({ isAdd: true, uuid: map.node.uuid });
  hand.wait(1);
  const cover = hand.find('手机背');
  for (const [x, isOn] of [
    [PHONE.x - 120, false],
    [PHONE.x - 100, true],
  ] as const) {
    hand.drag(cover, hand.at(x, PHONE.y));
    hand.wait(0.5);
    expect(cover.state.tss!.isPutOver).toBe(isOn);
  }
  hand.wait(1.5);
  const { width, height } = thing('电话卡');
  hand.drag('电话卡', hand.at(CARD.x + width * 0.8, CARD.y + height * 0.8));
  expect(isPut('电话卡')).toBe(true);
});

test('telephone: one finger brings a part to the middle, another takes it, and the row still moves', async () => {
  const { hand, map } = await enterWithHand<levelMap39>(39);
  const before = map.row.current;
  const battery = map.thing('电池')!;
  const { x, y } = battery.inSpaceOf(map.view);
  const first = press(battery);
  first.to(x / 2, y).to(0, y);
  hand.wait(0.5);
  expect(map.row.current).toBe(battery);
  const second = press(battery);
  second.to(0, 100);
  first.up();
  second.up();
  map.row.show(before!);
  hand.wait(1);
  expect(map.row.current).toBe(before);
});
