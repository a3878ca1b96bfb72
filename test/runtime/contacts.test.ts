// Things that touch without weight: boxes, turned boxes, circles and polygons, by their groups.

import { beforeEach, expect, test } from 'vitest';
import { Node, type NodeProps, world } from '../../src/engine';
import { Collider, Contacts, TOUCHED } from '../../src/gameform/script/contact/Contacts';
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
  ['a gap', BOX, {}, BOX, { x: 102 }, false],
  ['a turned box reaches up', BOX, { angle: 90 }, BOX, { y: 69 }, true],
  ['and no longer aside', BOX, { angle: 90 }, BOX, { x: 72 }, false],
  ['boxes askew, whose upright frames overlap', BOX, { angle: 45 }, BOX, { x: 50, y: -50, angle: 45 }, false],
  ['a larger one', BOX, { scale: 2 }, BOX, { x: 149 }, true],
  ['balls', BALL, {}, BALL, { x: 28, y: 28 }, true],
  ['balls beside each other, though their frames overlap', BALL, {}, BALL, { x: 30, y: 30 }, false],
  ['a ball at a corner', BOX, {}, BALL, { x: 65, y: 35 }, false],
  ['a ball on an edge', BOX, {}, BALL, { x: 30, y: 39 }, true],
  ['along the slope of a polygon', WEDGE, {}, BALL, { x: 70, y: 70 }, false],
  ['on the slope of a polygon', WEDGE, {}, BALL, { x: 62, y: 62 }, true],
])('%s', (_what, one, at, other, there, isTouched) => {
  const met: string[] = [];
  add('car', one, at).on(TOUCHED, ({ group }: Collider) => void met.push(group));
  add('wall', other, there);
  world.step(0.02);
  expect(met).toEqual(isTouched ? ['wall'] : []);
});

test('a touch is told once, on both sides, and again after they have come apart; other groups are no matter', () => {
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
