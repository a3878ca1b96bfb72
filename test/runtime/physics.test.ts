// Solid bodies: nothing passes through walls, everything comes to rest, and the same start leads to the same result.

import { beforeEach, expect, test } from 'vitest';
import { Node, world } from '../../src/engine';
import { Solid } from '../../src/gameform/script/physics/Solid';
import { CONTACT, Space, type Touching } from '../../src/gameform/script/physics/Space';

const disc = (x: number, y: number, more: object = {}) =>
  new Node('disc', { x, y }).with(Solid, { forms: [{ radius: 10 }], bounce: 0.9, grip: 0, brake: 50, ...more });

const wall = (x: number, y: number, width: number, height: number) =>
  new Node('wall', { x, y }).with(Solid, { kind: 'fixed', forms: [{ width, height }], bounce: 0.8 });

/** A tray of 400 by 400 units, with walls that are 20 thick. */
const tray = (things: Node[], gravity = 0) =>
  new Node('tray')
    .with(Space, { gravity })
    .add(wall(0, 210, 440, 20), wall(0, -210, 440, 20), wall(210, 0, 20, 440), wall(-210, 0, 20, 440), ...things);

beforeEach(() => world.open(new Node('scene')));

function run(seconds: number, frame = 1 / 60) {
  for (let left = seconds; left > 1e-9; left -= frame) world.step(frame);
}

test.each([60, 30, 144])('fast discs stay in their tray at %i frames per second, and come to rest', (frames) => {
  const discs = [-120, -40, 40, 120].flatMap((x) => [-80, 0, 80].map((y) => disc(x, y, { isQuick: true })));
  const space = tray(discs);
  world.scene.add(space);
  discs.forEach((one, i) => {
    one.getComponent(Solid)!.speed = { x: 9000 * Math.cos(i), y: 9000 * Math.sin(i) };
  });
  run(25, 1 / frames);
  for (const { x, y } of discs) expect(Math.max(Math.abs(x), Math.abs(y))).toBeLessThan(192);
  expect(space.getComponent(Space)!.isStill).toBe(true);
});

test('the same start leads to the same result', () => {
  const play = () => {
    world.open(new Node('scene'));
    const discs = [0, 1, 2, 3, 4, 5].map((i) => disc((i % 3) * 21 - 20, i * 25 - 60));
    world.scene.add(tray(discs, 900));
    run(3);
    return discs.map(({ x, y, angle }) => [x, y, angle]);
  };
  expect(play()).toEqual(play());
});

test('moving a node moves its body, and a body of the kind "led" pushes others away', () => {
  const [pushed, carried] = [disc(0, 0), disc(-150, 100)];
  const hand = disc(-60, 0, { kind: 'led' });
  world.scene.add(tray([pushed, carried, hand]));
  const bumps: Touching[] = [];
  pushed.on(CONTACT, (touching: Touching) => void bumps.push(touching));
  carried.position = { x: 150, y: 100 };
  for (let i = 0; i < 30; i++) {
    hand.x += 3;
    run(1 / 60);
  }
  expect(bumps[0]).toMatchObject({ other: hand, speed: expect.closeTo(180, -1) });
  expect(pushed.x).toBeGreaterThan(hand.x + 19);
  expect(carried.position).toEqual({ x: 150, y: 100 });
});

test('a heap in a shaken vessel comes to rest', () => {
  const vessel = new Node('vessel', { x: 0.1 }).with(Solid, {
    kind: 'led',
    forms: [
      { width: 200, height: 30, y: -100 },
      { width: 30, height: 300, x: -90 },
      { width: 30, height: 300, x: 90 },
    ],
  });
  const heap = Array.from({ length: 12 }, (_, i) => disc((i % 4) * 30 - 45, i * 20 - 70, { grip: 0.2, brake: 0 }));
  world.scene.add(new Node('table').with(Space, { gravity: 1500, rate: 60 }).add(vessel, ...heap));
  for (let i = 0; i < 60; i++) {
    vessel.x = 15 * Math.sin(i / 5);
    run(1 / 60);
  }
  run(6);
  expect(world.scene.find('table')!.getComponent(Space)!.isStill).toBe(true);
  for (const { x } of heap) expect(Math.abs(x - vessel.x)).toBeLessThan(90);
});
