// The showcase is played without a screen: one scene that needs every feature of the engine.

import { expect, test } from 'vitest';
import { type Figure, type Label, Scroll, type Sprite, world } from '../src/engine';
import { Hand } from '../src/play/hand';
import { showcase } from '../src/showcase/scene';

test('everything that can be touched answers', () => {
  world.open(showcase().scene);
  const hand = new Hand();
  hand.wait(0.1);

  hand.drag('ball', 'basket');
  expect(hand.find('ball').position).toEqual(hand.find('basket').position);

  const share = (name: string) => Number.parseInt((hand.find(`${name}/share`) as Label).text, 10);
  const rub = (name: string) => {
    const { x, y } = hand.find(name).toWorld();
    hand.drag({ x: x - 100, y }, { x: x + 100, y }, { x: x + 100, y: y - 30 }, { x: x - 100, y: y - 30 });
    return share(name);
  };
  expect(rub('erase')).toBeLessThan(60);
  expect(rub('paint')).toBeGreaterThan(40);

  const list = hand.find('list').getComponent(Scroll)!;
  hand.drag('list', { x: 107, y: 500 });
  expect(list.offset).toBeGreaterThan(50);

  const { x, y } = hand.find('slider').toWorld();
  hand.tap({ x: x + 109, y });
  expect(hand.find('count').children.filter(({ active }) => active)).toHaveLength(7);

  const robot = hand.find('robot') as Figure;
  const arm = robot.part('left') as Sprite;
  hand.wait(0.4);
  const before = arm.angle;
  hand.wait(0.4);
  expect(arm.angle).not.toBe(before);
  world.open(showcase().scene);
});
