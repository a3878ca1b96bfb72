// Careless touches, phone calls and rotated phones must not break a level.

import { expect, onTestFinished, test } from 'vitest';
import { DESIGN, Edges, type Node, type Point, world, worldBox } from '../../src/engine';
import { levelDropItem } from '../../src/gameform/script/item/levelDropItem';
import { anchorInside, levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { needs } from '../../src/gameform/script/item/missing';
import { levelMap, row } from '../../src/gameform/script/level/levelMap';
import { Lite } from '../../src/script/framework/Lite';
import { open, press, scene, thing } from './level';

const far = () => thing('z', 0, 2000);
const round = ({ x, y }: Point) => [Math.round(x), Math.round(y)];

class Loose extends levelMap {
  override readonly items = [row('', levelPutItem, { isPutOverCanMove: true })];
}

const isInReach = (item: Node) => {
  const { left, right, bottom, top } = worldBox(item);
  const { buttons } = Lite.ui.getUIForm('gameForm')!;
  const isCovered = buttons
    .map(worldBox)
    .some((b) => left < b.right && b.left < right && bottom < b.top && b.bottom < top);
  return left > -1 && bottom > -1 && right < world.view.width + 1 && top < world.view.height + 1 && !isCovered;
};

test('dropped items can always be seen and picked up again', async () => {
  const item = thing('a');
  const { hand, map } = await open(scene({ things: [item], places: [far()] }, Loose));
  const { btnHome, btnTips, btnAddCountdownTime } = Lite.ui.getUIForm('gameForm')!;
  const spots = [
    { x: -90, y: 300 },
    { x: 1400, y: 800 },
    { x: 600, y: -50 },
  ];
  for (const spot of [...spots, btnHome, btnTips, btnAddCountdownTime, hand.at(300, -100)]) {
    hand.drag(item, spot);
    expect(isInReach(item), `${round(item.toWorld())}`).toBe(true);
  }
  expect(round(item)).toEqual([300, -100]);
  expect(map.itemNumCur).toBe(0);
});

test('an item that slides back into sight and onto its place counts', async () => {
  const item = thing('a');
  const rules = { hits: anchorInside() };
  class Near extends levelMap {
    override readonly items = [row('', levelPutItem, rules)];
  }
  const { hand, map } = await open(scene({ things: [item], places: [thing('a', -590), far()] }, Near));
  hand.drag(item, hand.at(-660, 0));
  hand.wait(0.5);
  expect([map.itemNumCur, item.x]).toEqual([1, -590]);
});

test.each([
  ['an item to put away', 'things'],
  ['rubbish', 'litter'],
] as const)('a large item that flies home does not bury a smaller one for good: %s', async (_, kind) => {
  class Returning extends levelMap {
    override readonly items = [row('big', levelPutItem, { missGoes: 'home' }), row('', levelPutItem)];
    override readonly litter = { missGoes: 'home' as const, missing: needs('small') };
  }
  const [big, small] = [thing('big', 300, 0, { width: 160, height: 160, zIndex: 5 }), thing('small', -300)];
  const contents = { things: [small], places: [far()], litter: [] as Node[] };
  contents[kind].push(big);
  const { hand } = await open(scene(contents, Returning));
  const finger = press(big);
  finger.to(0, 200);
  hand.drag(small, hand.at(300, 0));
  finger.up();
  hand.wait(1.5);
  expect(round(big)).toEqual([300, 0]);
  expect(world.fingers.reach(small.toWorld())).toBe(small);
});

test('a level adapts when the phone is rotated, there and back', async () => {
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(2.2);
  const item = thing('a');
  const bin = thing('bin').with(Edges, { ofWindow: true, left: 0 });
  const { hand, map } = await open(
    scene({ behind: [bin], things: [item, thing('b', -600)], places: [thing('b', 600), far()] }, Loose),
  );
  hand.drag(item, hand.at(760, 0));
  for (const aspect of [4 / 3, 1.2, 2.2]) {
    world.resize(aspect);
    hand.wait(0.5);
    expect(isInReach(item)).toBe(true);
    expect(worldBox(bin).left).toBeCloseTo(0);
    const scale = Math.min(1, world.view.width / DESIGN.width);
    expect([map.view.scale, map.bg.scale, Lite.myGame.view_scale]).toEqual([scale, scale, scale]);
  }
  expect(map.showItemNode.child('b')!.x).toBe(-600);
});

test('a touch that is interrupted, for example by a phone call, changes nothing', async () => {
  const [item, rubbish] = [thing('a', -400, 0, { angle: 20 }), thing('paper', 0, -200)];
  const contents = { things: [item], places: [thing('a', 300), far()], litter: [rubbish] };
  const { hand, map } = await open(scene(contents, Loose));
  const breakOff = (node: Node, x: number, y: number) => {
    press(node).to(x, y);
    world.fingers.cancelAll();
    hand.wait(0.5);
    return [...round(node), node.angle, map.itemNumCur];
  };
  expect(breakOff(item, 300, 0)).toEqual([-400, 0, 20, 0]);
  expect(breakOff(rubbish, 700, 0)).toEqual([0, -200, 0, 0]);
  hand.put('a');
  expect(breakOff(item, -100, 100)).toEqual([300, 0, 0, 1]);
  expect(map.hideItemNode.child('a')!.state.lock).toBe(true);
});

test('a finger that just misses picks up the nearest item', async () => {
  const small = { width: 20, height: 20 };
  const [a, b] = [thing('a', 0, 0, small), thing('b', 60, 0, small)];
  const { hand, map } = await open(scene({ things: [a, b], places: [thing('a', 300, 0, small), far()] }, Loose));
  const grab = (x: number) => {
    const before = [a.x, b.x];
    hand.drag(hand.at(x, 0), hand.at(-300, -200));
    const taken = [a, b].findIndex((item, i) => item.x !== before[i]);
    if (taken >= 0) hand.drag([a, b][taken]!, hand.at(before[taken]!, 0));
    return ['a', 'b'][taken];
  };
  expect([28, 34, 5, -45, 110].map(grab)).toEqual(['a', 'b', 'a', undefined, undefined]);
  expect(map.itemNumCur).toBe(0);
});

test('a touch takes what lies on top, and nothing from under a placed item', async () => {
  const [low, high, placed, behind] = [
    thing('a', -300),
    thing('b', -280),
    thing('c', 200, -200),
    thing('d', 300, 0, { zIndex: -2 }),
  ];
  const contents = { things: [behind, low, high, placed], places: [thing('c', 310, 10), far()] };
  class Fixed extends levelMap {
    override readonly items = [row('', levelPutItem)];
  }
  const { hand } = await open(scene(contents, Fixed));
  hand.put('c');
  for (const at of [-290, 305]) hand.drag(hand.at(at, 0), hand.at(0, 200));
  expect([low.x, high.x, placed.x, behind.x]).toEqual([-300, 0, 310, 300]);
});

test('items that are hidden for a while stay in their place, or continue on their way home', async () => {
  class Homing extends levelMap {
    override readonly items = [row('', levelPutItem, { missGoes: 'home' })];
  }
  const [a, b] = [thing('a', -400), thing('b', -400, 200)];
  const { hand, map } = await open(scene({ things: [a, b], places: [thing('a', 300), thing('b', 300, 200)] }, Homing));
  hand.put('a');
  press(b).to(0, -200).up(0.1);
  for (const node of [a, b]) node.active = false;
  hand.wait(1);
  for (const node of [a, b]) node.active = true;
  hand.wait(1);
  expect([round(b), a.state.tss!.isPutOver, map.itemNumCur]).toEqual([[-400, 200], true, 1]);
  press(b).to(0, -200).up();
  expect(round(b)).toEqual([-400, 200]);
});

test('rubbish goes into a visible bin, but only after the item that comes first', async () => {
  const rubbish = thing('paper', 0, -200);
  const first = thing('a', -400);
  class Binned extends Loose {
    override readonly litter = { bin: () => this.view.child('bin'), missing: needs(() => first) };
  }
  const contents = {
    behind: [thing('bin', 400, -100)],
    things: [first],
    litter: [rubbish],
    places: [thing('a', 300, 100), far()],
  };
  const { hand, map } = await open(scene(contents, Binned));
  hand.drag(rubbish, hand.at(430, -100));
  expect([rubbish.active, map.itemNumCur, first.y > 0]).toEqual([true, 0, true]);
  hand.wait(1);
  hand.put('a');
  hand.drag(rubbish, hand.at(300, -100), hand.at(430, -100));
  expect([rubbish.active, map.itemNumCur, rubbish.getComponent(levelDropItem)!.isPutOver]).toEqual([false, 2, true]);
});
