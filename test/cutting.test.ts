// Shops that sell by the cut: where the knife cuts, however it came there, and when goods are moved and weighed.

import { beforeEach, expect, test, vi } from 'vitest';
import { distance, type Label, type Point, pointBetween } from '../src/engine';
import type { LevelCutMap } from '../src/gameform/script/cut/LevelCutMap';
import { strokeOver } from '../src/gameform/script/cut/stroke';
import { serveCut } from '../src/play/cutting';
import { Finger } from '../src/play/grip';
import { Hand } from '../src/play/hand';
import { Lite } from '../src/script/framework/Lite';
import { enter } from './support/levels';

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

/** Level 84, when its first customer has ordered. */
async function openShop() {
  const hand = new Hand();
  await enter(84);
  hand.wait(4.5);
  const map = Lite.myGame.map as LevelCutMap;
  return { hand, map, board: map.board, scale: map.scale, words: hand.find('words') as Label };
}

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
  const hand = new Hand();
  await enter(84);
  hand.wait(1.5);
  const { board, scale } = Lite.myGame.map as LevelCutMap;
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
  expect(words.text).toBe('还不够哦！');
  const [rest] = board.textures.filter(({ inPlaste }) => !inPlaste);
  hand.drag(rest!.node, scale.rectCheng);
  hand.wait(0.5);
  expect(words.text).toBe('太多啦！');
  hand.drag(rest!.node, home);
  hand.wait(0.5);
  expect([words.text, map.isOrdering]).toEqual(['还不够哦！', true]);
});

test.each([
  [1230, '还差一点点！'],
  [1400, '就多了一点点！'],
])('%i for 1314 is close', async (money, says) => {
  const { hand, scale, words } = await openShop();
  await serveCut(hand, money, 0.005);
  hand.wait(0.5);
  expect([scale.reading, words.text]).toEqual([expect.closeTo(money, -2), says]);
});
