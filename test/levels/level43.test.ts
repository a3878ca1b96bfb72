// Tests the sneaker shop: panes that slide in front of each other, and taps on items in front of them.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import { hop } from '../../src/gameform/script/motions';
import { DOOR, FIELDS } from '../../src/levels/level43/places';
import { type levelMap43, SlidingDoor } from '../../src/levels/level43/rules';
import { enterWithHand } from '../support/levels';

test('a shoe gets into its field only after a tap has opened the field, and a complete field stays shut', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(43);
  for (let i = 0; i < 14; i++) {
    hand.tap('鞋盒');
    hand.wait(0.25);
  }
  hand.wait(1);
  const shoe = '鞋子899';
  const isOpen = () => [1, 2].map((pane) => hand.find(`玻璃门${pane}`).state.isOpen);
  /** Many players tap twice. The second half must not move another pane. */
  const tap = (what: string) => {
    const place = hand.find(what).toWorld();
    for (const pause of [0.3, 0.6]) {
      hand.tap(place);
      hand.wait(pause);
    }
  };
  tap('玻璃门1');
  hand.put(shoe);
  const fingers = () => map.view.children.filter(({ name }) => name === 'pointer').length;
  expect([isPut(shoe), map.itemNumCur, fingers()]).toEqual([false, -1, 1]);
  expect(thing(shoe).y, 'the shoe falls to the floor').toBeLessThan(-150);
  // A tap on a field opens this field, even if another pane covers it. The shoe on the floor then hops in.
  tap('玻璃门1');
  hand.wait(0.5);
  expect([isPut(shoe), ...isOpen(), fingers()]).toEqual([true, false, true, 0]);
  hand.put('鞋子366');
  // This tap shuts pane 2 and opens pane 3, which slides in front of field 2.
  tap('玻璃门2');
  // This tap only shuts pane 3. It does not open pane 2, because field 2 has both shoes now.
  tap('玻璃门3');
  // The last two taps check the same with pane 1.
  tap('玻璃门1');
  expect(isOpen()).toEqual([true, false]);
  tap('玻璃门1');
  expect([...isOpen(), hand.find('玻璃门3').state.isOpen]).toEqual([false, false, false]);
});

test('quick taps on different panes all count', async () => {
  const { hand } = await enterWithHand(43);
  const places = [1, 2, 1].map((pane) => hand.find(`玻璃门${pane}`).toWorld());
  for (const place of places) {
    hand.tap(place);
    hand.wait(0.25);
  }
  hand.wait(0.5);
  expect([1, 2].map((pane) => hand.find(`玻璃门${pane}`).state.isOpen)).toEqual([false, true]);
});

test('a finger that slips off the handle of a pane opens this pane, not the next one', async () => {
  const { hand, map } = await enterWithHand<levelMap43>(43);
  const { x, y } = FIELDS[1]!;
  const handle = x - DOOR.width / 2 + 14;
  hand.drag(hand.at(handle, y), hand.at(handle - 22, y));
  expect(map.doorNode.children.filter(({ state }) => state.isOpen)).toEqual([map.doorNode.children[1]]);
});

test('a tap on a pane that covers another field opens that field, and the shoe that was refused there hops in', async () => {
  const { hand, isPut } = await enterWithHand(43);
  for (let i = 0; i < 14; i++) {
    hand.tap('鞋盒');
    hand.wait(0.25);
  }
  hand.wait(1);
  const tap = (x: number) => {
    hand.tap(hand.at(x, 182));
    hand.wait(0.6);
  };
  const [first, second] = [hand.find('玻璃门1'), hand.find('玻璃门2')].map(({ x }) => x) as [number, number];
  tap(second);
  tap(first);
  hand.put('鞋子899');
  hand.wait(0.5);
  expect(isPut('鞋子899')).toBe(false);
  tap(second);
  hand.wait(0.5);
  expect([isPut('鞋子899'), hand.find('玻璃门1').state.isOpen, hand.find('玻璃门2').state.isOpen]).toEqual([
    true,
    false,
    true,
  ]);
});

test('a tap closes an open field, and high heels hop towards the nearer edge', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(43);
  for (let i = 0; i < 14; i++) {
    hand.tap('鞋盒');
    hand.wait(0.25);
  }
  hand.wait(1);
  const [heel, pane] = [thing('女鞋子31'), hand.find('玻璃门1')];
  hand.tap(pane);
  hand.wait(0.6);
  hand.tap(hand.at(-300, 182));
  hand.wait(0.6);
  expect([pane.state.isOpen, map.itemNumCur]).toEqual([false, 0]);
  // An open pane still covers one edge of its field. Shoes can be dropped there, too, and the pane does not rattle.
  hand.tap(pane);
  hand.wait(0.6);
  hand.drag(thing('鞋子1299'), hand.at(FIELDS[0]!.x + DOOR.width / 2 - 12, 150));
  expect([isPut('鞋子1299'), isMoving(pane)]).toEqual([true, false]);

  for (const side of [-1, 1]) {
    hand.drag(heel, hand.at(side * 250, -120));
    hand.wait(0.5);
    const { x } = heel;
    hop(heel);
    hand.wait(0.7);
    expect(Math.sign(heel.x - x)).toBe(side);
    hand.wait(1);
    expect(heel.x).toBeCloseTo(x);
  }
  hand.drag(heel, '猫');
  hand.wait(0.5);
  expect(isPut('女鞋子31')).toBe(true);
});

test('a tap moves the topmost pane at that spot, and opens a field that still lacks shoes', async () => {
  const { hand, map } = await enterWithHand<levelMap43>(43);
  const tap = (x: number) => {
    hand.tap(hand.at(x, 182));
    hand.wait(0.6);
    const open = map.doorNode.children.filter(({ state }) => state.isOpen);
    return open.map(({ name }) => name.slice(-1)).join('');
  };
  const [left, middle, right] = FIELDS.map(({ x }) => x) as [number, number, number];
  const edge = DOOR.width / 2 - 8;
  expect(tap(left)).toBe('1');
  expect(tap(middle + edge), 'pane 1 slides back, too').toBe('2');
  expect(tap(right + edge), 'pane 2 slides back, too').toBe('3');
  expect(tap(right)).toBe('');
  for (const { state } of map.hideItemNode.children) state.lock = true;
  expect(tap(left)).toBe('1');
  expect(tap(middle + edge), 'behind pane 1').toBe('12');
  expect(tap(right + edge), 'behind pane 2').toBe('123');
  // Panes 1 and 3 both stand in the middle now. The scene draws pane 3 in front of pane 1.
  expect(tap(middle)).toBe('12');
  expect(tap(left + edge), 'the handle of pane 1').toBe('2');
});

test.each([
  ['pane 1 covers field 2', [1, 2], 2, 1],
  ['pane 3 covers field 2', [2, 3], 2, -1],
  ['pane 2 covers field 3', [2, 3], 3, 1],
])('%s: one tap on the free edge of the field opens it', async (_case, open, field, side) => {
  const { hand, map } = await enterWithHand<levelMap43>(43);
  const panes = map.doorNode.children;
  for (const pane of open) panes[pane - 1]!.getComponent(SlidingDoor)!.turn();
  hand.wait(0.6);
  hand.tap(hand.at(FIELDS[field - 1]!.x + side * (DOOR.width / 2 - 8), 182));
  hand.wait(0.6);
  expect(panes.filter(({ state }) => state.isOpen)).toEqual([panes[field - 1]]);
});

test('a pane that is pushed slides alone, even in front of a field that lacks shoes', async () => {
  const { hand, map } = await enterWithHand<levelMap43>(43);
  const panes = map.doorNode.children;
  const push = (from: number, to: number) => {
    hand.drag(hand.at(from, 182), hand.at(to, 182));
    hand.wait(0.6);
    return panes
      .filter(({ state }) => state.isOpen)
      .map(({ name }) => name.slice(-1))
      .join('');
  };
  const [left, middle] = FIELDS.map(({ x }) => x) as [number, number];
  expect(push(left, left + 60)).toBe('1');
  expect(push(middle, middle - 60)).toBe('');
  expect(push(left, middle)).toBe('1');
});
