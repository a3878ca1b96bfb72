// Contacts of nodes without physics: boxes, rotated boxes, circles and polygons, in groups; and walking and jumping.

import { beforeEach, describe, expect, test } from 'vitest';
import { Node, type NodeProps, world } from '../../src/engine';
import { Collider, Contacts, TOUCHED } from '../../src/gameform/script/contact/Contacts';
import { MoveControl } from '../../src/gameform/script/contact/MoveControl';
import type { Form } from '../../src/gameform/script/physics/Solid';

let space: Node;

beforeEach(() => {
  space = new Node('space').with(Contacts, { notices: { car: ['wall'] } });
  world.scene.add(space);
});

const add = (group: string, form: Form, props: NodeProps = {}) => {
  const node = new Node(group, props).with(Collider, { group, forms: [form] });
  space.add(node);
  return node;
};

const BOX: Form = { width: 100, height: 40 };
const BALL: Form = { radius: 20 };
const WEDGE: Form = {
  corners: [
    [0, 0],
    [100, 0],
    [0, 100],
  ],
};

test.each<[string, Form, NodeProps, Form, NodeProps, boolean]>([
  ['edge to edge', BOX, {}, BOX, { x: 100 }, true],
  ['a gap between boxes', BOX, {}, BOX, { x: 102 }, false],
  ['a rotated box reaches higher', BOX, { angle: 90 }, BOX, { y: 69 }, true],
  ['a rotated box no longer reaches as far to the side', BOX, { angle: 90 }, BOX, { x: 72 }, false],
  [
    'rotated boxes that do not touch, although their bounding boxes overlap',
    BOX,
    { angle: 45 },
    BOX,
    { x: 50, y: -50, angle: 45 },
    false,
  ],
  ['a scaled box', BOX, { scale: 2 }, BOX, { x: 149 }, true],
  ['balls', BALL, {}, BALL, { x: 28, y: 28 }, true],
  ['balls that do not touch, although their bounding boxes overlap', BALL, {}, BALL, { x: 30, y: 30 }, false],
  ['a ball near a corner', BOX, {}, BALL, { x: 65, y: 35 }, false],
  ['a ball on an edge', BOX, {}, BALL, { x: 30, y: 39 }, true],
  ['a ball near the slope of a polygon', WEDGE, {}, BALL, { x: 70, y: 70 }, false],
  ['a ball on the slope of a polygon', WEDGE, {}, BALL, { x: 62, y: 62 }, true],
])('`Contacts` detects whether two nodes touch: %s', (_what, one, at, other, there, isTouched) => {
  const met: string[] = [];
  add('car', one, at).on(TOUCHED, ({ group }: Collider) => void met.push(group));
  add('wall', other, there);
  world.step(0.02);
  expect(met).toEqual(isTouched ? ['wall'] : []);
});

test('`Contacts` reports each contact once to both nodes, and again after they were apart, and ignores other groups', () => {
  const car = add('car', BOX, { x: 300 });
  const others = [add('wall', BOX), add('air', BOX), add('car', BOX, { x: 300, y: 10 })];
  const met: string[] = [];
  for (const node of [car, ...others]) {
    node.on(TOUCHED, ({ group }: Collider) => void met.push(`${node.name} ${group}`));
  }
  const go = (x: number) => {
    car.x = x;
    met.length = 0;
    for (let i = 0; i < 3; i++) world.step(0.02);
    return met;
  };
  expect(go(300)).toEqual([]);
  expect(go(90)).toEqual(['car wall', 'wall car']);
  expect(go(80)).toEqual([]);
  go(300);
  expect(go(90)).toEqual(['car wall', 'wall car']);
  car.active = false;
  go(90);
  car.active = true;
  expect(go(90)).toEqual(['car wall', 'wall car']);
});

describe('a walking node', () => {
  const ROAD: Form = { width: 1000, height: 100 };

  function walker(x = 0, y = 0) {
    space.getComponent(Contacts)!.notices = { cat: ['road'] };
    add('road', ROAD, { y: -50 });
    const node = add('cat', { width: 80, height: 100, y: 50 }, { x, y });
    return { node, mover: node.addComponent(MoveControl) };
  }

  const run = (seconds: number, frames = 60, each = () => {}) => {
    for (let i = 0; i < Math.round(seconds * frames); i++) {
      each();
      world.step(1 / frames);
    }
  };

  test.each([30, 60, 144])('jumps equally high at %i frames per second, and lands where it started', (frames) => {
    const { node, mover } = walker();
    run(0.1, frames);
    expect(mover.onGround).toBe(true);
    mover.velocity = { x: 0, y: 1300 };
    let highest = 0;
    run(1, frames, () => {
      highest = Math.max(highest, node.y);
    });
    expect(highest).toBeGreaterThan(225);
    expect(highest).toBeLessThan(237);
    expect(node.y).toBeCloseTo(0, 1);
    expect(mover.onGround).toBe(true);
  });

  test('stops at walls and ceilings, reports the wall once, and falls off an edge', () => {
    const { node, mover } = walker(300);
    add('road', { width: 40, height: 200 }, { x: 420, y: 100 });
    add('road', { width: 200, height: 20 }, { x: 300, y: 180 });
    let walls = 0;
    node.on(TOUCHED, ({ node: { x } }: Collider) => {
      if (x === 420) walls++;
    });
    run(0.5, 60, () => {
      mover.velocity.x = 300;
    });
    expect([Math.round(node.x), walls]).toEqual([360, 1]);
    mover.velocity = { x: 0, y: 1300 };
    run(0.1);
    expect(node.y).toBeLessThan(71);
    run(3, 60, () => {
      mover.velocity.x = -600;
    });
    expect(node.y).toBeLessThan(-200);
  });
});
