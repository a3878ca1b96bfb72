// Items that are put away: what counts as a hit, what a miss does, and when items can be picked up again.

import { describe, expect, test, vi } from 'vitest';
import { type Node, type NodeProps, type Point, world } from '../../src/engine';
import type { Rules } from '../../src/gameform/script/item/levelItem';
import { levelItem } from '../../src/gameform/script/item/levelItem';
import {
  anchorInside,
  boxesMeet,
  closerThan,
  type Hit,
  inOwnPlace,
  levelPutItem,
} from '../../src/gameform/script/item/levelPutItem';
import { needs } from '../../src/gameform/script/item/missing';
import { levelMap, row } from '../../src/gameform/script/level/levelMap';
import { expectFault } from '../support/game';
import { listen, open, press, scene, thing } from './level';

/** Creates a map class in which all items are of the class `levelPutItem`, with these rules. */
const mapOf = (rules: Rules<levelPutItem> = {}, areaNode?: Node) =>
  class extends levelMap {
    override areaNode = areaNode;
    override readonly items = [row('', levelPutItem, rules)];
  };

const zone = (props: NodeProps = {}) => thing('areaNode', 0, 0, { width: 400, height: 400, ...props });

/** Opens a level with one item, whose place is in the middle. Another place stays empty, so the level is not won. */
async function one(rules: Rules<levelPutItem> = {}, props: NodeProps = {}, areaNode?: Node) {
  const item = thing('a', -500, 0, { angle: 30, zIndex: 7, ...props });
  const contents = { things: [item], places: [thing('a'), thing('other', 0, 900)] };
  return { item, ...(await open(scene(contents, mapOf(rules, areaNode)))) };
}

const state = ({ x, y, angle, zIndex, parent }: Node) => ({ x, y, angle, zIndex, in: parent?.name });

describe('hits', () => {
  const wide = { width: 200 };
  test.each<[string, Hit, NodeProps, hit: [number, number], miss: [number, number]]>([
    ['overlapping boxes', boxesMeet, { angle: 0 }, [99, -99], [100, 0]],
    ['overlapping rotated boxes', boxesMeet, { angle: 90, width: 200 }, [99, 149], [101, 0]],
    ['the anchor of the item in the place', anchorInside(), wide, [49, 49], [50, 0]],
    ['the anchor of the item in the middle half of the place', anchorInside(0.5), wide, [24, 24], [0, 25]],
    ['a short distance', closerThan(30), wide, [20, 22], [20, 23]],
  ])('are judged by %s', async (_name, hits, props, hit, miss) => {
    const { hand, item, map } = await one({ hits }, props);
    hand.drag(item, hand.at(...miss));
    expect(map.itemNumCur).toBe(0);
    hand.drag(item, hand.at(300, 0), hand.at(...hit));
    expect(map.itemNumCur).toBe(1);
    expect(state(item)).toEqual({ x: 0, y: 0, angle: 0, zIndex: -1, in: 'showItemNode' });
  });

  test('an item goes to the nearest free place that it hits', async () => {
    const [first, second] = [thing('a', 40, 0, { angle: 5 }), thing('a', -40)];
    const things = [thing('a', -500, 200), thing('a', -500, -200), thing('a', 500)];
    const { hand, map } = await open(scene({ things, places: [first, second, thing('b')] }, mapOf()));
    for (const item of things) hand.drag(item, hand.at(-30, 0));
    expect(things.map(({ x }) => x)).toEqual([-40, 40, -30]);
    expect(things[1]!.angle).toBe(5);
    expect(map.itemNumCur).toBe(2);
  });
});

test('a drop is judged before the item tilts', async () => {
  const small = { width: 10, height: 10, angle: 20 };
  const item = thing('a', -500, 0, { width: 300, height: 20 });
  const areaNode = zone();
  const places = [thing('a', 0, 70, small), thing('a', 0, -80, small), thing('other', 0, 900)];
  const { hand, map } = await open(scene({ things: [item], places }, mapOf({}, areaNode)));
  map.view.add(areaNode);
  for (let i = 0; i < 8; i++) {
    hand.drag(item, hand.at(300, 0), hand.at(0, 0));
    expect([item.y, map.itemNumCur]).toEqual([0, 0]);
  }
});

describe('an item that misses its place', () => {
  test.each<[string, Rules<levelPutItem>, drop: [number, number], object, areaNode?: Node]>([
    ['stays where it is', {}, [-200, 0], { x: -200, y: 0, angle: 30, zIndex: 7 }],
    ['goes home', { missGoes: 'home' }, [-200, 0], { x: -500, y: 0, angle: 30, zIndex: 99 }],
    ['goes home at its old depth', { missGoes: 'home', homeDepth: null }, [-200, 0], { x: -500, zIndex: 7 }],
    ['gets its old angle back outside the drop zone', {}, [-201, 0], { x: -201, angle: 30 }, zone()],
    ['stays straight in the drop zone with `tilts: false`', { tilts: false }, [-190, 0], { angle: 0 }, zone()],
    [
      'stays on a surface for loose items',
      { missGoes: 'home', canPutNode: thing('surfaces').add(thing('table', -300, -90)) },
      [-300, -30],
      { x: -300, y: -30 },
    ],
  ])('%s', async (_name, rules, drop, expected, areaNode) => {
    const { hand, item, map } = await one(rules, {}, areaNode);
    // Add the drop zone or the surfaces to the scene, because their position on the screen matters.
    map.view.add(areaNode, rules.canPutNode);
    hand.drag(item, hand.at(...drop));
    expect(state(item)).toMatchObject(expected);
    expect(map.itemNumCur).toBe(0);
  });

  test('glides back to its position before the drag', async () => {
    const table = thing('table', -300, -90);
    const { hand, item, map } = await one({ missGoes: 'back', canPutNode: thing('surfaces').add(table) });
    map.view.add(table.parent);
    for (const home of [-500, -310]) {
      press(item).to(200, 200).up(0.1);
      expect(item.x, `on the way to ${home}`).toBeGreaterThan(home + 20);
      hand.wait(0.5);
      expect(item.x).toBe(home);
      hand.drag(item, hand.at(-310, -30));
    }
  });

  test('tilts by 15 degrees to either side in the drop zone', async () => {
    const areaNode = zone();
    const { hand, item, map } = await one({}, {}, areaNode);
    map.view.add(areaNode);
    const angles = new Set<number>();
    for (let i = 0; i < 12; i++) {
      hand.drag(item, hand.at(-300, 0), hand.at(-190, i));
      angles.add(item.angle);
    }
    expect([...angles].sort((a, b) => a - b)).toEqual([-15, 15]);
  });
});

test('a shaky tap moves nothing: neither into a place, nor out of it, nor over the edge of the screen', async () => {
  const [near, placed] = [thing('a', 60, 0), thing('b', -300, 0)];
  const rubbish = thing('rubbish', 610, -200);
  const contents = { things: [near, placed], litter: [rubbish], places: [thing('a'), thing('b', -200)] };
  const { hand, map } = await open(scene(contents, mapOf({ isPutOverCanMove: true })));
  hand.put('b');
  for (const { x, y } of [near, placed, rubbish]) hand.drag(hand.at(x + 12, y), hand.at(x - 4, y + 8));
  expect([near.x, placed.x, rubbish.x, map.itemNumCur]).toEqual([60, -200, 610, 1]);
});

test('an item that only reacts to taps can be lifted, but goes back', async () => {
  const tapped = vi.fn();
  const Radio = class extends levelMap {
    override readonly items = [row('radio', levelItem, { tapped }), row('', levelPutItem)];
  };
  const radio = thing('radio', -300);
  const { hand } = await open(scene({ things: [radio, thing('a')], places: [thing('a', 300)] }, Radio));
  hand.drag(radio, hand.at(0, 200));
  hand.wait(0.5);
  expect([radio.x, radio.y, tapped.mock.calls.length]).toEqual([-300, 0, 0]);
  hand.tap(radio);
  expect(tapped).toHaveBeenCalledOnce();
});

test('an item that was dropped under a larger one can be picked up again', async () => {
  const big = thing('big', -300, 0, { width: 300, height: 300, zIndex: 3 });
  const contents = { things: [thing('small', 200, -200), big], places: [thing('small', 300), thing('big', 300)] };
  const { hand, map } = await open(scene(contents, mapOf()));
  const small = map.thing('small')!;
  hand.drag(small, hand.at(-300, 20));
  expect(world.fingers.reach(small.toWorld())).toBe(small);
});

test('a held item is larger, and takes the angle of its place in the drop zone', async () => {
  const areaNode = zone();
  const { item, map } = await one({}, {}, areaNode);
  map.view.add(areaNode);
  const tips = listen('SHOW_AREA_TIPS_NODE');
  const finger = press(item).to(-300, 0);
  expect(item.angle).toBe(30);
  finger.to(-50, 20);
  expect({ ...state(item), scale: item.scale }).toMatchObject({ x: -50, y: 20, angle: 0, in: 'view', scale: 1.2 });
  finger.up();
  expect(item.scale).toBe(1);
  expect(tips.map(([, ...what]) => what)).toEqual([
    ['拖动音效'],
    ['SHOW_AREA_TIPS_NODE', true],
    ['SHOW_AREA_TIPS_NODE', false],
    ['物品吸附音效'],
  ]);
});

test('a placed item is fixed; with `isPutOverCanMove`, lifting the item frees its place and lowers the count', async () => {
  const fixed = await one();
  fixed.hand.drag(fixed.item, fixed.hand.at(0, 0));
  fixed.hand.drag(fixed.item, fixed.hand.at(300, 0));
  expect(fixed.item.x).toBe(0);

  const { hand, item, map } = await one({ isPutOverCanMove: true });
  const place = map.hideItemNode.child('a')!;
  const reports = listen('LEVEL_ITEM_NUM_CHANGE');
  const seen = () => [map.itemNumCur, place.state.lock, item.state.tss!.isPutOver];
  hand.drag(item, hand.at(0, 0));
  expect(seen()).toEqual([1, true, true]);
  const finger = press(item);
  expect(seen()).toEqual([1, true, true]);
  finger.to(40, 0);
  expect(seen()).toEqual([0, false, false]);
  finger.to(10, 0).up();
  expect(seen()).toEqual([1, true, true]);
  const { uuid } = map.node;
  expect(reports.filter(([, name]) => name === 'LEVEL_ITEM_NUM_CHANGE').map(([, , payload]) => payload)).toEqual(
    [true, false, true].map((isAdd) => ({ isAdd, uuid, node: item })),
  );
});

test.each<[string, (item: levelPutItem) => void]>([
  ['gets new data', (item) => item.setData({ ...item.data })],
  ['is made loose by its level', (item) => void (item.isPutOver = false)],
])('a placed item that %s can be placed again, and counts once', async (_what, change) => {
  const { hand, item, map } = await one();
  hand.drag(item, hand.at(0, 0));
  change(item.getComponent(levelPutItem)!);
  hand.drag(item, hand.at(300, 0));
  expect(item.x).toBe(300);
  hand.drag(item, hand.at(0, 0));
  expect([item.x, map.itemNumCur]).toEqual([0, 1]);
  expect(item.state.tss!.isPutOver).toBe(true);
});

test('an item with `initParent` moves into that node, without moving on the screen', async () => {
  const drawer = thing('drawer', 100, 50, { angle: 90, scale: 0.5 });
  const { hand, item, map } = await one({ initParent: drawer });
  map.view.add(drawer);
  hand.drag(item, hand.at(0, 0));
  expect(item.parent).toBe(drawer);
  const { x, y } = map.view.toLocal(item.toWorld());
  expect([Math.round(x), Math.round(y)]).toEqual([0, 0]);
});

test('a held item drops where it is when the level is lost, and no longer follows the finger', async () => {
  const drawer = thing('drawer', 100, 50);
  for (const initParent of [null, drawer]) {
    const { item, map } = await one({ initParent, missGoes: 'home' });
    map.view.add(drawer);
    const finger = press(item).to(-300, 100);
    map.decide(false);
    finger.to(0, 0).up();
    expect(map.view.toLocal(item.toWorld())).toMatchObject({ x: -300, y: 100 });
    expect(state(item).in).toBe(initParent ? 'drawer' : 'showItemNode');
    expect(map.itemNumCur).toBe(0);
  }
});

test('an item that was hidden in the hand goes back when it is shown again, and counts as before', async () => {
  const { hand, item, map } = await one({ isPutOverCanMove: true });
  const lift = (x: number) => {
    const finger = press(item).to(x, 150);
    item.active = false;
    finger.to(x, 0).up();
    item.active = true;
    hand.wait(0.1);
    return [item.x, item.y, item.parent, map.itemNumCur];
  };
  expect(lift(-200)).toEqual([-500, 0, map.showItemNode, 0]);
  hand.drag(item, hand.at(0, 0));
  expect(lift(200)).toEqual([0, 0, map.showItemNode, 1]);
});

test('a second finger on a held item has no effect', async () => {
  const { item, map } = await one({ missGoes: 'home', isPutOverCanMove: true });
  const first = press(item).to(-300, 0);
  const second = press(item).to(400, 200);
  expect(item.x).toBe(-300);
  first.to(0, 0).up();
  second.to(300, 300).up();
  expect([item.x, item.y, map.itemNumCur]).toEqual([0, 0, 1]);
});

test('an item in the place of another one does not count, and hops when the other one arrives or nothing else is due', async () => {
  const [a, b] = [thing('a', -500, 200), thing('b', -500, -200)];
  const Rules = class extends levelMap {
    override readonly items = [
      row('', levelPutItem, { missGoes: 'home', isPutOverCanMove: true, counts: inOwnPlace }).into(''),
    ];
  };
  const { hand, map } = await open(scene({ things: [a, b], places: [thing('a', -200), thing('b', 200)] }, Rules));
  const hops = (node: Node, seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 0.05, hand.wait(0.05)) if (node.y > 10) return true;
    return false;
  };
  hand.drag(a, hand.at(200, 0));
  expect([a.x, map.itemNumCur, hops(a, 4)]).toEqual([200, 0, false]);
  press(b).to(200, 0).up(0);
  expect(hops(a, 0.5)).toBe(true);
  hand.wait(1);
  expect(b.x).toBe(-500);
  hand.drag(b, hand.at(-200, 0));
  expect([hops(a, 15), hops(b, 15)]).toEqual([true, true]);
  hand.drag(a, hand.at(0, 300));
  for (const [item, x] of [
    [b, 200],
    [a, -200],
  ] as const)
    hand.drag(item, hand.at(x, 0));
  expect(map.itemNumCur).toBe(2);
});

test('after several hops, a hand shows where the item belongs, until the next touch', async () => {
  const things = [thing('a', -500, 200), thing('b', -300, -200)];
  const Rules = class extends levelMap {
    override readonly items = [
      row('a', levelPutItem, { missing: needs('b'), missGoes: 'home' }),
      row('', levelPutItem),
    ];
  };
  const { hand, map } = await open(scene({ things, places: [thing('a', 200), thing('b', 400, 100)] }, Rules));
  const shown = (seconds: number) => {
    const way: Point[] = [];
    for (let passed = 0; passed < seconds; passed += 0.1, hand.wait(0.1)) {
      const pointer = map.view.find('pointer');
      if (pointer) way.push(pointer.position);
    }
    return way;
  };
  hand.put('a');
  expect(shown(5)).toEqual([]);
  const way = shown(6);
  expect(way[0]).toMatchObject({ x: -300, y: -200 });
  expect(Math.max(...way.map(({ x }) => x))).toBeCloseTo(400);
  hand.tap(hand.at(0, -300));
  expect(shown(5)).toEqual([]);
  // Three failed tries also make the hand appear.
  for (let tries = 0; tries < 3; tries++) hand.put('a');
  expect(shown(4)).not.toEqual([]);
});

test.each<[string, Rules<levelPutItem>, fault: string]>([
  [
    'a rule of another class',
    // @ts-expect-error: the compiler also finds this mistake
    { band: 40 },
    '"a" has no rule "band"',
  ],
  ['an unknown sound', { putSound: '物品吸附' }, 'no clip "物品吸附"'],
])('the level reports %s', async (_name, rules, fault) => {
  const { hand, item, map } = await one(rules);
  hand.drag(item, hand.at(0, 0));
  expect(map.itemNumCur).toBe(1);
  expectFault(fault);
});

test.each(['loose', 'placed'])('a tap on a %s item on which a thumb rests leaves the item as it was', async (where) => {
  const box = thing('box', 200, 100);
  const rules = { initParent: box, isPutOverCanMove: true, loose: { scale: 0.5 } };
  const { hand, item, map } = await one(rules);
  map.view.add(box);
  hand.drag(item, hand.at(where === 'loose' ? 300 : 0, 0));
  hand.wait(1);
  const look = () => ({ ...state(item), scale: item.scaleX, count: map.itemNumCur });
  const before = look();
  const thumb = hand.press(item);
  hand.wait(0.5);
  hand.tap(item);
  thumb.lift();
  hand.wait(1);
  expect(look()).toEqual(before);
});

test('a thumb that only rests on an item gives it to the other hand, but a finger that drags it keeps it', async () => {
  const { hand, item, map } = await one();
  const thumb = hand.press(item);
  hand.wait(0.5);
  hand.drag(item, hand.at(0, 0));
  thumb.lift();
  expect([item.x, map.itemNumCur]).toEqual([0, 1]);

  const dragged = await one();
  const finger = dragged.hand.press(dragged.item);
  finger.glide(dragged.hand.at(-200, 0));
  dragged.hand.wait(0.5);
  dragged.hand.drag(dragged.item, dragged.hand.at(0, 0));
  expect(dragged.map.itemNumCur).toBe(0);
  finger.glide(dragged.hand.at(-100, 200));
  expect(dragged.item.y).toBe(200);
  finger.lift();
});
