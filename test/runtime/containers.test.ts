// Boxes that release items, doors, items that react to taps, places for a whole kind of items, and rubbish.

import { describe, expect, test } from 'vitest';
import { Mask, Node, type Point } from '../../src/engine';
import { LevelDoor, needsWay } from '../../src/gameform/script/item/LevelDoor';
import { fliesOnto, LevelPopOutBox, rises } from '../../src/gameform/script/item/LevelPopOutBox';
import { levelDropItem } from '../../src/gameform/script/item/levelDropItem';
import type { Rules } from '../../src/gameform/script/item/levelItem';
import { inOwnPlace, levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { needs, needsCount } from '../../src/gameform/script/item/missing';
import { type ItemRow, levelMap, row } from '../../src/gameform/script/level/levelMap';
import { listen, open, press, scene, thing } from './level';

const far = () => thing('z', 0, 2000);
const round = ({ x, y }: Point) => [Math.round(x), Math.round(y)];
const mapOf = (...items: ItemRow[]) =>
  class extends levelMap {
    override readonly items = items;
  };

describe('a box of items', () => {
  async function box(settings: Partial<LevelPopOutBox> = {}) {
    const names = ['a', 'b', 'c'];
    const things = names.map((name, i) => thing(name, i * 10));
    const maskNode = new Mask('mask', { x: -400, width: 200, height: 120 });
    const bag = thing('bag', -400, -100).with(LevelPopOutBox, { maskNode, ...settings });
    const rules = mapOf(row('', levelPutItem, { missGoes: 'home', homeDepth: null }));
    const contents = {
      behind: [maskNode, bag],
      things,
      places: names.map((name, i) => thing(name, 400, i * 150 - 200)),
    };
    const level = await open(scene(contents, rules));
    const popOut = bag.getComponent(LevelPopOutBox)!;
    popOut.fill(things);
    const out = () => things.filter(({ parent }) => parent !== maskNode).map(({ name }) => name);
    return { ...level, bag, popOut, things, out };
  }

  test('releases one item per tap; the item can be picked up, and goes back after a miss', async () => {
    const { hand, map, bag, things, out } = await box({ order: ['b', 'a'] });
    hand.tap(bag);
    hand.tap(bag);
    expect(out()).toEqual(['a', 'b']);
    const b = things[1]!;
    const finger = press(b).to(0, 0);
    expect(b.parent).toBe(map.showItemNode);
    finger.up(1);
    const home = round(b);
    expect(home).toEqual([-400, -110 + 180]);
    hand.drag(b, hand.at(0, -200));
    expect(round(b)).toEqual(home);
    // Items that come out later lie above earlier ones.
    hand.put('a');
    hand.put('b');
    expect(map.itemNumCur).toBe(2);
    hand.tap(bag);
    hand.wait(1);
    expect([out(), bag.active]).toEqual([['a', 'b', 'c'], false]);
  });

  test('keeps a tap that comes during its pause', async () => {
    const { hand, bag, out } = await box({ pause: 0.2 });
    hand.tap(bag);
    hand.tap(bag);
    hand.wait(0.2);
    expect(out()).toHaveLength(2);
  });

  test('releases the items of a group together, and hops if an item inside has to come first', async () => {
    const area = thing('landing', 100, -250, { width: 300 });
    const { hand, map, bag, popOut, things, out } = await box({ order: ['a'], groups: [['a', 'c']] });
    map.view.add(area);
    popOut.wayOut = fliesOnto(() => [area]);
    hand.tap(bag);
    hand.wait(1);
    expect(out()).toEqual(['a', 'c']);
    for (const item of [things[0]!, things[2]!]) {
      expect([Math.abs(item.x - 100) <= 150, item.y]).toEqual([true, -250]);
    }
    things[0]!.getComponent(levelPutItem)!.missing = needs(() => things[1]);
    const { y } = bag;
    hand.put('a');
    expect(bag.y).toBeGreaterThan(y);
  });

  test('hops until something has come out', async () => {
    const { hand, bag } = await box();
    const { y } = bag;
    const hops = () => {
      let top = y;
      for (let i = 0; i < 60; i++, hand.wait(0.05)) top = Math.max(top, bag.y);
      return top > y + 10;
    };
    expect(hops()).toBe(true);
    hand.tap(bag);
    hand.wait(1);
    expect(hops()).toBe(false);
  });

  test('lets items rise through its opening first', async () => {
    const { hand, bag, things, popOut, out } = await box({ slides: 100, order: ['a'] });
    popOut.wayOut = rises(50);
    hand.tap(bag);
    hand.wait(0.5);
    expect(out()).toEqual([]);
    hand.wait(1);
    expect([out(), round(things[0]!)]).toEqual([['a'], [-400, 40]]);
  });
});

test('a door must be shut in the end, and blocks the way to places behind it', async () => {
  const door = thing('door', 300, 0, { width: 200, height: 300 });
  const inside = thing('inside', 300);
  door.with(LevelDoor, { opened: { x: 550 }, inside });
  const item = thing('a', -300, 0);
  const rules = mapOf(row('', levelPutItem, { missing: needsWay(() => [door]), missGoes: 'back' }));
  const contents = { behind: [inside], things: [item], places: [thing('a', 300)], front: [door] };
  const { hand, map } = await open(scene(contents, rules));
  const hinge = door.getComponent(LevelDoor)!;
  hand.drag(item, hand.at(300, 0));
  expect([round(item), map.itemNumCur, door.y > 0]).toEqual([[-300, 0], 0, true]);
  hand.wait(1);

  // Further quick taps do not shut it again, even if the door has already stopped.
  for (const pause of [0.3, 0.1, 0.1, 0.1, 0.5]) {
    hand.tap(door);
    hand.wait(pause);
  }
  expect([hinge.isOpen, door.x, inside.active, map.itemNumCur]).toEqual([true, 550, true, -1]);
  hand.drag(item, hand.at(300, 0));
  expect([item.x, map.itemNumCur]).toEqual([300, 0]);
  hinge.missing = (opens) => (opens ? null : item);
  hand.tap(door);
  hand.wait(0.5);
  expect(hinge.isOpen).toBe(true);
  hinge.missing = () => null;
  // The finger may slip off the door while it taps.
  hand.drag(hand.at(550, 145), hand.at(550, 170));
  hand.wait(0.5);
  expect([round(door), inside.active, map.itemNumCur]).toEqual([[300, 0], false, 1]);
});

test.each<[kind: string, opened: LevelDoor['opened'], opens: Point, across: Point]>([
  ['sliding door', { x: 250 }, { x: 180, y: 60 }, { x: 60, y: -200 }],
  ['drawer', { y: -90 }, { x: 0, y: -200 }, { x: -200, y: -60 }],
  ['hinged door', { scaleX: 0.2 }, { x: -110, y: 10 }, { x: -60, y: 200 }],
])('a %s can be pushed and pulled, but ignores strokes across its way', async (_kind, opened, opens, across) => {
  const door = new Node('door', { x: 0, width: 200, height: 200, anchorX: 0 }).with(LevelDoor, { opened });
  const { hand } = await open(scene({ behind: [door], places: [far()] }));
  const isOpenAfter = (way: Point, share = 1) => {
    const from = { x: door.x + door.width * door.scaleX * 0.5, y: door.y };
    hand.drag(hand.at(from.x, from.y), hand.at(from.x + way.x * share, from.y + way.y * share));
    hand.wait(0.4);
    return door.state.isOpen;
  };
  expect(isOpenAfter(across)).toBe(false);
  expect(isOpenAfter(opens)).toBe(true);
  for (const share of [0.3, 2]) expect(isOpenAfter(opens, share), 'pulled further').toBe(true);
  expect(isOpenAfter(opens, -1)).toBe(false);
  expect(isOpenAfter(opens, -1), 'in the wrong direction').toBe(true);
});

test('an item can lie in any place of its kind, but counts only in its own, and only with its lid shut', async () => {
  const [one, two] = [thing('box1', -400, 100), thing('box2', -400, -100)];
  const rules: Rules<levelPutItem> = {
    isPutOverCanMove: true,
    counts: (item, place) => inOwnPlace(item, place) && !item.node.state.isOpen,
    tapped: ({ node }) => {
      node.state.isOpen = !node.state.isOpen;
    },
  };
  const contents = { things: [one, two], places: [thing('box1', 300, 150), thing('box2', 300, -150), far()] };
  const { hand, map } = await open(scene(contents, mapOf(row('box', levelPutItem, rules).into('box'))));
  const drop = (item: Node, y: number) => {
    hand.drag(item, hand.at(300, y));
    return [round(item), map.itemNumCur];
  };
  expect(drop(one, -150)).toEqual([[300, -150], 0]);
  expect(drop(one, 150)).toEqual([[300, 150], 1]);
  const tap = () => {
    press(one).to(310, 155).up(0.1);
    hand.wait(0.3);
    return [round(one), map.itemNumCur, map.hideItemNode.child('box1')!.state.lock];
  };
  expect(tap()).toEqual([[300, 150], 0, true]);
  expect(tap()).toEqual([[300, 150], 1, true]);
});

test('an item can have other sizes and angles in the hand, when dropped, and when placed', async () => {
  const item = thing('a', -400, 0, { scale: 0.5 });
  const rules = { inHand: { scale: 0.8, angle: 90 }, loose: { scale: 0.5, angle: 10 }, putScale: 1.5 };
  const { hand, map } = await open(
    scene({ things: [item], places: [thing('a', 300), far()] }, mapOf(row('', levelPutItem, rules))),
  );
  const look = () => [item.scale, item.angle];
  const finger = press(item).to(-100, 0);
  expect(look()).toEqual([0.8, 90]);
  finger.up();
  expect(look()).toEqual([0.5, 10]);
  hand.put('a');
  expect([...look(), map.itemNumCur]).toEqual([1.5, 0, 1]);
});

test('rubbish counts without a place, and can wait until it is the last item', async () => {
  const [item, bomb] = [thing('a', -300), thing('bomb', 0, -200)];
  const rules = mapOf(row('bomb', levelDropItem, { band: 20, missing: needsCount() }), row('', levelPutItem));
  const { hand, map } = await open(scene({ things: [item, bomb], places: [thing('a', 300)] }, rules));
  expect(map.itemNumTotal).toBe(2);
  const heard = listen('GAME_LEVEL_END');
  hand.drag(bomb, hand.at(655, 0));
  expect([bomb.active, item.y > 0]).toEqual([true, true]);
  hand.wait(1);
  hand.put('a');
  hand.drag(bomb, hand.at(640, 0));
  expect(bomb.active).toBe(true);
  hand.drag(bomb, hand.at(655, 0));
  expect([bomb.active, heard.map(([, what]) => what).includes('GAME_LEVEL_END')]).toEqual([false, true]);
});
