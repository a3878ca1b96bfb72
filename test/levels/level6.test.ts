// Tests the pegboard: pegs, what hangs on them, and the cat.

import { expect, test } from 'vitest';
import type { Node, Point } from '../../src/engine';
import { NEEDED, PENS, placeOf } from '../../src/levels/level6/board';
import type { levelMap6 } from '../../src/levels/level6/rules';
import { Finger } from '../../src/play/grip';
import { enterWithHand } from '../support/levels';

async function start() {
  const { hand, map, isPut } = await enterWithHand<levelMap6>(6);
  const [peg, other] = map.things.filter(({ name }) => name === '木钉') as [Node, Node];
  const inHole = (name: string) => map.mMapPosData.nail[name]!.bindNode;
  return { hand, map, isPut, peg, other, inHole };
}

test('an item can hang only on a peg, and the peg is then fixed', async () => {
  const { hand, map, peg, inHole } = await start();
  hand.put('钟');
  expect(map.itemNumCur).toBe(0);
  hand.drag(peg, '4-1');
  hand.put('钟');
  expect(map.itemNumCur).toBe(1);
  hand.drag(peg, '9-2');
  expect(inHole('4-1')).toBe(peg);
  expect(peg.position).toEqual(placeOf({ x: 4, y: 1 }));
});

test('a peg that misses all holes returns to its last hole, which no other peg can take in the meantime', async () => {
  const { hand, peg, other, inHole } = await start();
  hand.drag(peg, '5-3');
  const finger = new Finger(peg.toWorld());
  finger.glide(hand.at(0, -300));
  expect(inHole('5-3')).toBe(null);
  const home = other.position;
  hand.drag(other, '5-3');
  expect(other.position).toEqual(home);
  finger.lift();
  expect(inHole('5-3')).toBe(peg);
  expect(peg.position).toEqual(placeOf({ x: 5, y: 3 }));
});

test('either board fits on both places, and a board without pegs goes back to its side', async () => {
  const { hand, map, peg, other } = await start();
  const [left, right] = ['木板2', '木板1'].map((name) => map.thing(name)!.position) as [Point, Point];
  const drop = (side: Point, place: string) => {
    const board = map.things.find(({ name, x }) => name.includes('木板') && x === side.x)!;
    hand.drag(board, map.hideItemNode.child(place)!);
    return board;
  };
  drop(right, '木板2');
  expect(map.itemNumCur).toBe(0);
  const lying = map.things.filter(({ name }) => name.includes('木板')).map(({ position }) => position);
  expect(lying).toEqual([right, left]);

  const [first, second] = NEEDED.木板2.map(({ x, y }) => `${x}-${y}`) as [string, string];
  hand.drag(peg, first);
  hand.drag(other, second);
  drop(right, '木板2');
  expect(map.itemNumCur).toBe(1);
  // What stands on this shelf can follow at once.
  hand.put('盆栽');
  expect(map.itemNumCur).toBe(2);
});

test('a cup that the cat pushes stays on its shelf, and still counts', async () => {
  const { hand, map } = await start();
  for (const { x, y } of NEEDED.木板1)
    hand.drag(map.things.find((thing) => thing.name === '木钉' && !thing.state.tss!.isPutOver)!, `${x}-${y}`);
  hand.put('木板1');
  hand.put('杯子');
  const cup = map.thing('杯子')!;
  const { position } = cup;
  hand.wait(2);
  expect([map.itemNumCur, cup.angle, cup.position]).toEqual([2, 0, position]);
});

test('a pen can be put into its holder at any time, and moves with it', async () => {
  const { hand, map, isPut } = await start();
  const [holder, pen] = ['笔筒', '笔2'].map((name) => map.thing(name)!) as [Node, Node];
  hand.drag(pen, holder);
  hand.drag(holder, hand.at(420, -60));
  expect(isPut('笔2')).toBe(true);
  const expectInHolder = () => expect([pen.x - holder.x, pen.y - holder.y]).toEqual([PENS.笔2.x, PENS.笔2.y]);
  expectInHolder();
  // The player can take the holder by its pen.
  const finger = hand.press(pen.toWorld({ x: 0, y: pen.height / 2 - 8 }));
  finger.glide(hand.at(0, -60));
  hand.wait(0.1);
  expect(holder.position).toEqual({ x: 0, y: -60 });
  expectInHolder();
});
