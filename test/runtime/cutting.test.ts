// Shops that sell by the cut: where the knife cuts, however it came there, what the scale shows, and that what is sold is gone.

import { describe, expect, test } from 'vitest';
import { distance, type Label, type Point, pointBetween } from '../../src/engine';
import { strokeOver } from '../../src/gameform/script/cut/stroke';
import { levelItem } from '../../src/gameform/script/item/levelItem';
import type { levelMap62 } from '../../src/levels/level62/rules';
import type { levelMap84 } from '../../src/levels/level84/rules';
import { serveCut } from '../../src/play/cutting';
import { Finger } from '../../src/play/grip';
import { settle } from '../support/game';
import { enterWithHand } from '../support/levels';

/** The shop that sells to a price, when its first customer has ordered. */
async function openShop(seconds = 4.5) {
  const { hand, map } = await enterWithHand<levelMap84>(84, seconds);
  return { hand, map, board: map.board, scale: map.scale, words: () => (hand.find('words') as Label).text };
}

/** The bazaar, with the first customer at the counter. */
async function openStall() {
  const { hand, map } = await enterWithHand<levelMap62>(62, 4);
  const { board, scale } = map;
  const [cake] = board.textures;
  /** From the middle of the cake, whole as it was at the start. */
  const { x, y } = cake!.node.toWorld();
  const at = (dx: number, dy: number): Point => ({ x: x + dx, y: y + dy });
  const weights = () => board.textures.map(({ biliArea }) => Math.round(biliArea)).sort((a, b) => a - b);
  return { hand, map, board, scale, at, weights, plate: scale.rectCheng };
}

test('a swipe cuts where it went, if it begins and ends on the board and beside the scale', async () => {
  const { hand, at, weights, plate } = await openStall();
  hand.drag(at(320, 0), plate);
  hand.drag(plate, at(-330, 0));
  hand.drag(at(-330, 60), at(0, 60));
  expect(weights()).toEqual([100_000]);
  // From below, and beyond the table.
  hand.drag(at(0, -150), at(0, 330));
  expect(weights()).toEqual([expect.closeTo(50_000, -2), expect.closeTo(50_000, -2)]);
  hand.drag(at(-330, 0), at(330, 0));
  expect(weights()).toHaveLength(4);
  expect(weights().reduce((sum, one) => sum + one)).toBeCloseTo(100_000, -1);
});

describe('the scale', () => {
  test('shows the sum of what lies on it, also when that is cut, carried about and taken off', async () => {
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

  test('is empty once its customer has left, and what was sold never comes back', async () => {
    const { hand, map, board, scale, weights, at } = await openStall();
    const target = (map.money / 15) * 50;
    await serveCut(hand, target, 0.03);
    expect(map.isOrdering).toBe(false);
    const sold = scale.lying[0]!;
    expect(sold.biliArea).toBeGreaterThan(target * 0.97);
    // Nobody takes it back, or cuts it.
    hand.drag(sold.node, at(0, 0));
    expect(sold.inPlaste).toBe(true);
    hand.wait(5);
    expect([scale.total, sold.node.isValid]).toEqual([0, false]);
    const left = weights().reduce((sum, one) => sum + one);
    expect(left).toBeCloseTo(100_000 - sold.biliArea, -1);
    hand.drag(scale.node, at(-330, 0));
    expect(board.textures.every(({ node }) => node.getComponent(levelItem))).toBe(true);
  });
});

test('the guide shows a cut that serves the first customer; a knife that goes nowhere says why', async () => {
  const { hand, map, board, scale } = await openShop();
  const [bag] = board.textures;
  const { x } = board.guide.toWorld();
  const { y } = bag!.node.toWorld();
  /** Answers whether a text came up. */
  const swipe = async (from: number, to: number) => {
    hand.drag({ x, y: y + from }, { x, y: y + to });
    await settle();
    hand.wait(0.1);
    return hand.findAll('toastForm').length > 0;
  };
  expect([map.isOrdering, await swipe(170, 40)]).toEqual([true, true]);
  hand.wait(4);
  expect(await swipe(170, -170)).toBe(false);
  const strip = board.textures.reduce((a, b) => (a.biliArea < b.biliArea ? a : b));
  expect(strip.biliArea).toBeCloseTo(1314, -2);
  hand.drag(strip.node, scale.rectCheng);
  hand.wait(0.5);
  expect(map.isOrdering).toBe(false);
});

test('goods cut to a price: near enough counts as the price itself, and the next customer finds a clean board', async () => {
  const { hand, map, board, scale } = await openShop();
  await serveCut(hand, 1314 * 1.04, 0.002);
  expect([map.isOrdering, Math.round(scale.total / 10)]).toEqual([false, expect.closeTo(137, -1)]);
  hand.wait(0.2);
  expect(scale.num.text).toBe('1314');
  hand.wait(1);
  // The next thing lies there before anybody asks for it.
  expect(board.textures.map(({ biliArea }) => Math.round(biliArea))).toEqual([2_300_000]);
  expect(scale.total).toBe(0);
});

test('the receipt is read large and hangs small, and is there while somebody waits', async () => {
  const { hand, map } = await openStall();
  const { xiaopiaoBack, dingzi } = map;
  const look = () => [xiaopiaoBack.active, dingzi.active, Number(xiaopiaoBack.scale.toFixed(1))];
  expect(look()).toEqual([true, true, 0.2]);
  hand.tap('xiaopiaoBack');
  hand.wait(0.5);
  expect(look()).toEqual([true, false, 1.2]);
  await serveCut(hand, (map.money / 15) * 50, 0.03);
  expect(look().slice(0, 2)).toEqual([false, false]);
  hand.wait(7);
  hand.tap(hand.at(0, 340));
  hand.wait(0.5);
  expect(look()).toEqual([true, true, 0.2]);
});

/** From "200,400 200,0". */
const points = (text: string): Point[] =>
  text.split(' ').map((point) => {
    const [x, y] = point.split(',').map(Number);
    return { x: x!, y: y! };
  });

/** A finger that is seen every few pixels. */
const along = (corners: Point[]) =>
  corners.slice(1).flatMap((to, i) => Array.from({ length: 21 }, (_, at) => pointBetween(corners[i]!, to, at / 20)));

const isGoods = ({ x, y }: Point) => x > 100 && x < 400 && y > 100 && y < 300;

test.each([
  ['straight through', '200,400 200,0', '200,330 200,0'],
  ['taken from its place, and then drawn along a line', '600,200 350,350 350,50', '350,330 350,50'],
  ['carried over the goods to where the line begins', '600,100 200,320 200,60', '200,330 200,60'],
  ['put back after the cut', '200,340 200,60 600,60', '200,330 200,60'],
  ['with a hand that is not quite steady', '200,350 215,200 200,50', '200,330 200,50'],
])('a knife %s', (_, way, expected) => {
  const stroke = strokeOver(along(points(way)), isGoods)!;
  points(expected).forEach((point, i) => void expect(distance(stroke[i]!, point)).toBeLessThan(14));
});

test('a knife past the goods cuts nothing', () => {
  expect(strokeOver(along(points('600,50 50,50')), isGoods)).toBeNull();
});

test('goods rest until they are ordered, and count on the scale until they are dropped elsewhere', async () => {
  const { hand, board, scale } = await openShop(1.5);
  const { node } = board.textures[0]!;
  const home = node.toWorld();
  const plate = scale.rectCheng.toWorld();
  hand.drag(home, plate);
  expect(node.toWorld()).toEqual(home);
  hand.wait(4);
  hand.drag(home, plate);
  hand.wait(0.3);
  expect(scale.reading).toBe(20_000);
  const finger = new Finger(node.toWorld());
  finger.glide(home);
  hand.wait(0.5);
  expect(scale.reading).toBe(20_000);
  finger.lift();
  hand.wait(0.3);
  expect(scale.reading).toBe(0);
});

test('a piece hangs from the finger where that took it; brought to the scale by its edge it counts', async () => {
  const { hand, board, scale } = await openShop();
  const { node } = board.textures[0]!;
  const { x, y } = node.toWorld();
  hand.drag({ x: x + 140, y: y + 60 }, { x: x + 100, y: y + 90 });
  hand.wait(0.3);
  expect(node.toWorld()).toEqual({ x: expect.closeTo(x - 40), y: expect.closeTo(y + 30) });
  hand.drag({ x: x + 110, y }, scale.rectCheng.toWorld({ x: -100, y: 0 }));
  hand.wait(0.5);
  expect(scale.reading).toBe(20_000);
});

test('a knife that has stopped on the goods is taken again, and not what lies below it', async () => {
  const { board } = await openShop();
  const [bag] = board.textures;
  const { x, y } = bag!.node.toWorld();
  const home = bag!.node.toWorld();
  const finger = new Finger({ x, y: y + 170 });
  finger.glide({ x, y });
  finger.lift();
  const again = new Finger(board.knife.toWorld());
  again.glide({ x: x + 40, y: y + 170 });
  again.glide({ x: x + 40, y: y - 170 });
  again.lift();
  expect(board.textures).toHaveLength(2);
  expect(Math.abs(bag!.node.toWorld().y - home.y)).toBeLessThan(20);
});

test('whatever lies on the scale and is not right, the customer says how far off it is', async () => {
  const { hand, map, board, scale, words } = await openShop();
  const home = board.textures[0]!.node.toWorld();
  await serveCut(hand, 700, 0.05);
  hand.wait(0.5);
  expect(words()).toBe('还不够哦！');
  const [rest] = board.textures.filter(({ inPlaste }) => !inPlaste);
  hand.drag(rest!.node, scale.rectCheng);
  hand.wait(0.5);
  expect(words()).toBe('太多啦！');
  hand.drag(rest!.node, home);
  hand.wait(0.5);
  expect([words(), map.isOrdering]).toEqual(['还不够哦！', true]);
});

test.each([
  [1230, '还差一点点！'],
  [1400, '就多了一点点！'],
])('%i for 1314 is close', async (money, says) => {
  const { hand, scale, words } = await openShop();
  await serveCut(hand, money, 0.005);
  hand.wait(0.5);
  expect([scale.reading, words()]).toEqual([expect.closeTo(money, -2), says]);
});
