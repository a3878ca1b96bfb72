// Nut cake by weight: cuts, the scale, and the receipt.

import { expect, test, vi } from 'vitest';
import { type Point, world } from '../../src/engine';
import { levelItem } from '../../src/gameform/script/item/levelItem';
import type { levelMap62 } from '../../src/levels/level62/rules';
import { serveCut } from '../../src/play/cutting';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

/** Opens the stall and waits until the first customer has ordered. */
async function openStall() {
  const { hand, map } = await enterWithHand<levelMap62>(62, 4);
  const { board, scale } = map;
  const [cake] = board.textures;
  const { x, y } = cake!.node.toWorld();
  /** Returns the point at this offset from the middle of the uncut cake. */
  const at = (dx: number, dy: number): Point => ({ x: x + dx, y: y + dy });
  const weights = () => board.textures.map(({ biliArea }) => Math.round(biliArea)).sort((a, b) => a - b);
  return { hand, map, board, scale, at, weights, plate: scale.rectCheng };
}

test('a swipe cuts the cake only if it crosses the whole cake and neither begins nor ends on the scale', async () => {
  const { hand, at, weights, plate } = await openStall();
  hand.drag(at(320, 0), plate);
  hand.drag(plate, at(-330, 0));
  hand.drag(at(-330, 60), at(0, 60));
  expect(weights()).toEqual([100_000]);
  // From below the cake to beyond the table.
  hand.drag(at(0, -150), at(0, 330));
  expect(weights()).toEqual([expect.closeTo(50_000, -2), expect.closeTo(50_000, -2)]);
  hand.drag(at(-330, 0), at(330, 0));
  expect(weights()).toHaveLength(4);
  expect(weights().reduce((sum, one) => sum + one)).toBeCloseTo(100_000, -1);
});

test('the scale shows the total weight, even if the pieces on it are cut, moved or taken off', async () => {
  const { hand, board, scale, at, weights, plate } = await openStall();
  hand.drag(at(-200, 150), at(-200, -150));
  const [small] = weights();
  const strip = board.textures.find(({ biliArea }) => Math.round(biliArea) === small)!;
  hand.drag(strip.node, plate);
  hand.wait(1);
  expect(scale.num.text).toBe(`${Math.floor(strip.biliArea + 0.005)}`);
  const { x, y } = strip.node.toWorld();
  board.useLineCutPolygon({ x: x - 200, y }, { x: x + 200, y });
  hand.wait(1);
  expect(scale.lying).toHaveLength(2);
  expect(scale.total).toBeCloseTo(small!, -1);
  hand.drag(strip.node, { x: x + 30, y });
  for (let top = scale.lying.at(-1); top; top = scale.lying.at(-1)) {
    hand.drag(top.node, at(250, 0));
    hand.wait(1);
  }
  expect([scale.total, scale.num.text]).toEqual([0, '0']);
});

test('a player who tries to cut on the scale is told where to cut, but not one who misses a piece', async () => {
  const { hand, board, scale, at, plate } = await openStall();
  const told = vi.spyOn(Lite.ui, 'showToast');
  hand.drag(at(-200, 150), at(-200, -150));
  const strip = board.textures.reduce((a, b) => (a.biliArea < b.biliArea ? a : b));
  hand.drag(strip.node, plate);
  hand.wait(0.5);
  hand.drag(at(0, 160), plate);
  hand.drag(plate.toWorld({ x: 100, y: 0 }), at(0, 160));
  expect(told).not.toHaveBeenCalled();
  hand.drag(plate.toWorld({ x: 0, y: 160 }), plate.toWorld({ x: 0, y: -160 }));
  expect([told.mock.calls.length, scale.lying]).toEqual([1, [strip]]);
  hand.drag(board.knife, plate.toWorld({ x: 100, y: 0 }));
  expect(told).toHaveBeenCalledTimes(2);
});

test('the scale is empty after the customer has left, and sold pieces do not come back', async () => {
  const { hand, map, board, scale, weights, at } = await openStall();
  const target = (map.money / 15) * 50;
  // Without the dotted line, the cut goes exactly where the finger goes.
  board.demonstrate(0);
  await serveCut(hand, target * 1.08, 0.02);
  expect(map.isOrdering).toBe(true);
  await serveCut(hand, target, 0.03);
  expect(map.isOrdering).toBe(false);
  const sold = scale.lying[0]!;
  expect(sold.biliArea).toBeGreaterThan(target * 0.97);
  // Sold cake can be neither taken back nor cut.
  hand.drag(sold.node, at(0, 0));
  expect(sold.inPlaste).toBe(true);
  hand.wait(5);
  expect([scale.total, sold.node.isValid]).toEqual([0, false]);
  const left = weights().reduce((sum, one) => sum + one);
  expect(left).toBeCloseTo(100_000 - sold.biliArea, -1);
  hand.drag(scale.node, at(-330, 0));
  expect(board.textures.every(({ node }) => node.getComponent(levelItem))).toBe(true);
});

test('the receipt is visible while a customer waits; a tap enlarges it and puts it back, even a double one', async () => {
  const { hand, map } = await openStall();
  const { xiaopiaoBack, dingzi } = map;
  const look = () => [xiaopiaoBack.active, dingzi.active, Number(xiaopiaoBack.scale.toFixed(1))];
  expect(look()).toEqual([true, true, 0.2]);
  const isEnlarged = [false, true].map((isClose) => {
    const place = isClose ? hand.at(0, 0) : xiaopiaoBack.toWorld();
    for (const pause of [0, 0.5]) {
      hand.tap(place);
      hand.wait(pause);
    }
    return look()[2] === 1.2;
  });
  expect(isEnlarged).toEqual([true, false]);
  hand.tap(xiaopiaoBack);
  hand.wait(0.5);
  expect(look()).toEqual([true, false, 1.2]);
  await serveCut(hand, (map.money / 15) * 50, 0.03);
  expect(look().slice(0, 2)).toEqual([false, false]);
  hand.wait(7);
  hand.tap(hand.at(0, 340));
  hand.wait(0.5);
  expect(look()).toEqual([true, true, 0.2]);
});

test('the badge is gone once it is sewn on', async () => {
  const { hand, map } = await openStall();
  const badge = hand.find('badge');
  const target = hand.find('showTarget').toWorld();
  hand.drag(badge, target);
  expect([hand.findAll('big').length, world.fingers.reach(target) === badge]).toEqual([1, false]);
  // A drag from the banner must not take the hidden badge along.
  hand.drag(target, map.board.guide);
  hand.wait(1);
  expect(badge.active).toBe(false);
});
