// One finger at a time works on a node, such as a lid, a knife or a steering wheel.

import { expect, test } from 'vitest';
import { Node, OneFinger, type Touch, world } from '../src/engine';
import { pass } from '../src/play/grip';
import { beginAnew } from './support/fresh';

const { fingers } = world;

function board(accepts = () => true) {
  beginAnew();
  const log: string[] = [];
  const tell = (what: string) => (touch: Touch) => void log.push(`${what} ${touch.id}`);
  const node = new Node('board', { width: 400, height: 400, anchorX: 0, anchorY: 0 });
  const finger = new OneFinger({ accepts, begin: tell('begin'), follow: tell('follow'), release: tell('release') });
  finger.listen(node);
  world.scene.add(node);
  const move = (id: number, x: number) => {
    fingers.move(id, { x, y: 100 });
    world.step(1 / 60);
  };
  const down = (id: number) => fingers.start(id, { x: 100 * id, y: 100 });
  return { node, finger, log, move, down };
}

test('a finger keeps its work while it moves, and hands it over while it rests', () => {
  const { log, move, down } = board();
  down(1);
  move(1, 150);
  down(2);
  move(2, 250);
  expect(log).toEqual(['begin 1', 'follow 1']);
  pass(0.5);
  move(2, 300);
  move(1, 151);
  fingers.end(1);
  fingers.end(2);
  expect(log.slice(2)).toEqual(['begin 2', 'follow 2', 'release 2']);
});

test('if two fingers come down together, the one that moves gets the work', () => {
  const { log, move, down } = board();
  down(1);
  down(2);
  move(2, 250);
  expect(log).toEqual(['begin 1', 'begin 2', 'follow 2']);
});

test.each<[string, (made: ReturnType<typeof board>) => void]>([
  ['was refused', () => {}],
  ['was told to let go', ({ finger }) => finger.letGo()],
  ['touches a node that listens no more', ({ finger, node }) => finger.ignore(node)],
])('a finger that %s does nothing', (what, does) => {
  const made = board(() => what !== 'was refused');
  made.down(1);
  does(made);
  const before = made.log.length;
  made.move(1, 200);
  fingers.end(1);
  expect(made.log.slice(before)).toEqual([]);
});
