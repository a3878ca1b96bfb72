// Shops that sell by the cut: where the knife cuts, however it came there, and when goods are moved and weighed.

import { beforeEach, expect, test, vi } from 'vitest';
import type { Point } from '../src/engine';
import type { LevelCutMap } from '../src/gameform/script/cut/LevelCutMap';
import { strokeOver } from '../src/gameform/script/cut/stroke';
import { Finger } from '../src/play/grip';
import { Hand } from '../src/play/hand';
import { Lite } from '../src/script/framework/Lite';
import { enter } from './support/levels';

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

/** A finger that is seen every few pixels. */
const along = (...corners: [number, number][]): Point[] =>
  corners.slice(1).flatMap(([x, y], i) => {
    const [fromX, fromY] = corners[i]!;
    return Array.from({ length: 21 }, (_, at) => ({
      x: fromX + ((x - fromX) * at) / 20,
      y: fromY + ((y - fromY) * at) / 20,
    }));
  });

const isGoods = ({ x, y }: Point) => x > 100 && x < 400 && y > 100 && y < 300;

test.each<[string, [number, number][], [number, number, number, number] | null]>([
  [
    'straight through',
    [
      [200, 400],
      [200, 0],
    ],
    [200, 330, 200, 0],
  ],
  [
    'taken from its place, and then drawn along a line',
    [
      [600, 200],
      [350, 350],
      [350, 50],
    ],
    [350, 330, 350, 50],
  ],
  [
    'carried over the goods to where the line begins',
    [
      [600, 100],
      [200, 320],
      [200, 60],
    ],
    [200, 330, 200, 60],
  ],
  [
    'put back after the cut',
    [
      [200, 340],
      [200, 60],
      [600, 60],
    ],
    [200, 330, 200, 60],
  ],
  [
    'with a hand that is not quite steady',
    [
      [200, 350],
      [215, 200],
      [200, 50],
    ],
    [200, 330, 200, 50],
  ],
  [
    'past the goods',
    [
      [600, 50],
      [50, 50],
    ],
    null,
  ],
])('a knife %s', (_, way, expected) => {
  const stroke = strokeOver(along(...way), isGoods)?.flatMap(({ x, y }) => [x, y]) ?? null;
  if (!expected) return expect(stroke).toBeNull();
  stroke!.forEach((value, i) => void expect(Math.abs(value - expected[i]!)).toBeLessThan(14));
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
  const hand = new Hand();
  await enter(84);
  hand.wait(4.5);
  const { board, scale } = Lite.myGame.map as LevelCutMap;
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
  const hand = new Hand();
  await enter(84);
  hand.wait(4.5);
  const { board } = Lite.myGame.map as LevelCutMap;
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
