// Plays the showcase without a screen. Its scene uses most features of the engine.

import { expect, test } from 'vitest';
import { type Digits, type Figure, type Label, Scroll, type Sprite, world } from '../src/engine';
import { Hand } from '../src/play/hand';
import { showcase } from '../src/showcase/scene';

test('everything in the showcase reacts to touch', () => {
  world.open(showcase().scene);
  const fresh = world.census();
  const hand = new Hand();
  hand.wait(0.1);

  const home = hand.find('ball').position;
  hand.drag('ball', 'erase');
  hand.wait(0.3);
  expect(hand.find('ball').position).toEqual(home);
  hand.drag('ball', 'basket');
  hand.wait(0.3);
  expect(hand.find('ball').x).toBe(hand.find('basket').x);
  expect(hand.find('cheer').active).toBe(true);

  const rub = (name: string) => {
    const { x, y } = hand.find(name).toWorld();
    hand.drag(
      { x: x - 110, y: y + 40 },
      { x: x + 110, y: y + 40 },
      { x: x + 110, y: y - 20 },
      { x: x - 110, y: y - 20 },
    );
    return Number.parseInt((hand.find(name).find('share') as Label).text, 10);
  };
  expect(rub('erase')).toBeLessThan(50);
  expect(rub('paint')).toBeGreaterThan(50);

  const toy = hand.find('toy') as Sprite;
  const scroll = hand.find('list').getComponent(Scroll)!;
  hand.tap('fish');
  expect(toy.picture?.name).toBe('fish');
  const { x, y } = hand.find('fish').toWorld();
  hand.drag('fish', { x, y: y + 120 });
  hand.wait(1);
  expect(scroll.offset).toBeGreaterThan(50);
  expect(toy.picture?.name).toBe('fish');

  const slider = hand.find('slider').toWorld();
  hand.tap({ x: slider.x + 114, y: slider.y });
  expect((hand.find('count') as Digits).text).toBe('100');

  const robot = hand.find('robot') as Figure;
  hand.tap(robot);
  expect(robot.motion).toBe('wave');
  hand.wait(0.3);
  expect(robot.part('right')!.angle).toBeGreaterThan(90);
  hand.wait(2.5);
  expect(robot.motion).toBe('idle');

  world.open(showcase().scene);
  expect(world.census()).toEqual(fresh);
});
