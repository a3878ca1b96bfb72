// Tests the pegboard: pegs, what hangs on them, and the cat.

import { expect, test } from 'vitest';
import type { Node } from '../../src/engine';
import { FASTENED, placeOf } from '../../src/levels/level6/board';
import type { levelMap6 } from '../../src/levels/level6/rules';
import { Finger } from '../../src/play/grip';
import { enterWithHand } from '../support/levels';

async function start() {
  const { hand, map } = await enterWithHand<levelMap6>(6);
  const [peg, other] = map.things.filter(({ name }) => name === '木钉') as [Node, Node];
  const inHole = (name: string) => map.mMapPosData.nail[name]!.bindNode;
  return { hand, map, peg, other, inHole };
}

test('an item can hang only on a peg, and the peg is then fixed', async () => {
  const { hand, map, peg, inHole } = await start();
  hand.put('钟');
  expect(map.itemNumCur).toBe(0);
  hand.drag(peg, '3-1');
  hand.put('钟');
  expect(map.itemNumCur).toBe(1);
  hand.drag(peg, '9-2');
  expect(inHole('3-1')).toBe(peg);
  expect(peg.position).toEqual(placeOf({ x: 3, y: 1 }));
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

test('a cup that the cat pushes stays on its shelf with its spoon, and still counts', async () => {
  const { hand, map } = await start();
  const [cup, spoon] = ['杯子', '勺子'].map((name) => map.thing(name)!) as [Node, Node];
  hand.drag(spoon, cup);
  expect(map.itemNumCur).toBe(1);
  for (const hole of ['8-3', '10-3'])
    hand.drag(map.things.find((thing) => thing.name === '木钉' && !thing.state.tss!.isPutOver)!, hole);
  hand.put('木板1');
  hand.put('杯子');
  const { position } = cup;
  hand.wait(2);
  expect([map.itemNumCur, cup.angle, cup.position]).toEqual([3, 0, position]);
  expect([spoon.x - cup.x, spoon.y - cup.y]).toEqual([FASTENED.勺子.x, FASTENED.勺子.y]);
});
