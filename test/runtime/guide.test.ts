// The guiding hand takes items where a finger can take them.

import { expect, test, vi } from 'vitest';
import { clock, type Node, type NodeProps, world } from '../../src/engine';
import { pointAt, TAPS } from '../../src/gameform/script/guide/pointing';
import { thingAt } from '../../src/gameform/script/item/buried';
import { levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { needs } from '../../src/gameform/script/item/missing';
import { levelMap, row } from '../../src/gameform/script/level/levelMap';
import { Follower } from '../../src/play/follower';
import { enterWithHand } from '../support/levels';
import { open, press, scene, thing } from './level';

/** A level in which 'large' has to be put away before the items 'small'. */
class Order extends levelMap {
  override readonly items = [
    row('small', levelPutItem, { missGoes: 'back', missing: needs('large') }),
    row('', levelPutItem, { missGoes: 'back' }),
  ];
}

const small = (x: number, y = 0) => thing('small', x, y, { width: 50, height: 50 });

test.each<[string, NodeProps, tip: boolean]>([
  ['an item', {}, false],
  ['a turned item', { angle: -70 }, false],
  ['a tool, of which it moves a copy,', {}, true],
])('the guiding hand grips %s at a spot that no other item covers', async (_name, props, hasTip) => {
  const large = thing('large', -300, 0, { width: 300, height: 60, ...props });
  if (hasTip) large.add(thing('trigger', 140, 0, { width: 20, height: 20 }));
  const things = [large, small(-300), small(-250, 10)];
  const places = [thing('large', 300, 200, { width: 300 }), thing('small', 200, -200), thing('small', 400, -200)];
  const { map } = await open(scene({ things, places }, Order));
  const follower = new Follower();
  expect([follower.play(), map.isWon]).toEqual(['', true]);
  expect(follower.done).toEqual(['drag large', 'drag small', 'drag small']);
});

test('if an item is completely covered, the hand first shows the item on top', async () => {
  const things = [thing('large', -300), thing('lid', -300, 0, { width: 200, height: 200 }), small(0, 200)];
  const places = things.map(({ name }, i) => thing(name, 300, 200 - 200 * i));
  const { hand, map } = await open(scene({ things, places }, Order));
  /** Waits for the guiding hand. Returns the item that a touch at the hand's fingertip would take. */
  const taken = (): Node | null => {
    for (let i = 0; i < 100 && !map.guide.shows; i++) hand.wait(0.1);
    return thingAt(map.view.find('pointer')!.toWorld());
  };
  // 'small' has to wait for 'large', which lies under 'lid'. So the hand shows 'lid' after a few tries.
  for (let tries = 0; tries < 4; tries++) hand.put('small');
  expect(taken()?.name).toBe('lid');
  hand.put('lid');
  for (let tries = 0; tries < 4; tries++) hand.put('small');
  expect(taken()?.name).toBe('large');
});

test("a level's own hand stays after a refused move and a touch elsewhere, until its item is touched", async () => {
  const places = [thing('large', 300, 200), thing('small', 300, -200)];
  const { hand, map } = await open(scene({ things: [thing('large', -300), small(0)], places }, Order));
  pointAt(map.thing('large')!, TAPS);
  hand.put('small');
  hand.tap(hand.at(0, 300));
  expect(map.guide.shows?.name).toBe('large');
  hand.tap('large');
  expect(map.guide.shows).toBe(null);
});

test('the hand also appears while a thumb rests on the screen', async () => {
  const { hand, map } = await open(scene({ things: [thing('a')], places: [thing('a', 300)] }));
  const thumb = { x: 30, y: 300 };
  world.fingers.start(1, thumb);
  for (let i = 0; i < 300 && !map.guide.shows; i++) {
    // A finger is never quite still.
    world.fingers.move(1, { x: thumb.x + (i % 3), y: thumb.y });
    hand.wait(0.1);
  }
  expect(map.guide.shows?.name).toBe('a');
});

test('the hand comes sooner for a player who has only followed it, until the player makes a move alone', async () => {
  const things = [...'abcdefg'].map((name, i) => thing(name, -450 + 150 * i, -150));
  const { hand, map } = await open(scene({ things, places: things.map(({ name, x }) => thing(name, x, 150)) }));
  /** Returns how long the player waits for the hand, and then does what it shows. */
  const follow = () => {
    const from = clock.play;
    hand.until(() => map.guide.shows !== null, 30);
    const waited = clock.play - from;
    hand.wait(2.5);
    hand.put(map.guide.shows!.name);
    return waited;
  };
  const led = [follow(), follow(), follow(), follow()];
  expect(led[0]).toBeGreaterThan(7);
  expect(Math.max(...led.slice(1))).toBeLessThan(3);
  hand.put(map.dueThings[0]!.name);
  expect(follow()).toBeGreaterThan(13);
});

test('the hand soon shows the place if an item is dropped just beside it for the second time in a row', async () => {
  const { hand, map } = await open(scene({ things: [thing('a', -400)], places: [thing('a')] }));
  const shown = [-130, 300, 130, -130].map((y) => {
    hand.drag('a', hand.at(0, y));
    hand.wait(0.5);
    return map.guide.shows?.name;
  });
  expect(shown).toEqual([undefined, undefined, undefined, 'a']);
});

test('the hand does not appear while the player carries an item', async () => {
  const { hand, map } = await open(scene({ things: [thing('a')], places: [thing('a', 300)] }));
  press(map.thing('a')!).to(100, 200);
  hand.wait(30);
  expect(hand.findAll('pointer')).toEqual([]);
});

test('the hand disappears together with its item', async () => {
  const { hand, map } = await open(scene({ things: [thing('a')], places: [thing('a', 300)] }));
  for (let i = 0; i < 200 && !map.guide.shows; i++) hand.wait(0.1);
  map.guide.shows!.active = false;
  hand.wait(1);
  expect(hand.findAll('pointer')).toEqual([]);
});

test('the hand leaves the last item when another item has to come first again', async () => {
  class Movable extends Order {
    override readonly items = [
      row('small', levelPutItem, { missing: needs('large') }),
      row('', levelPutItem, { isPutOverCanMove: true }),
    ];
  }
  const things = [thing('large', -300), small(0, 200)];
  const { hand, map } = await open(scene({ things, places: [thing('large', 300), thing('small', 300, 200)] }, Movable));
  hand.put('large');
  hand.wait(3);
  expect(map.guide.shows?.name).toBe('small');
  hand.drag('large', hand.at(-300, 0));
  hand.wait(1);
  expect(map.guide.shows).toBe(null);
});

test('the guiding hand chooses one of 90 bubbles with fewer than 500 hit tests', async () => {
  const { hand, map } = await enterWithHand(3);
  hand.put('花束');
  hand.drag('纸团', 'bin');
  hand.tap('bubble1');
  hand.wait(1);
  const hitTests = vi.spyOn(world.fingers, 'reach');
  for (let i = 0; i < 200 && !map.guide.shows; i++) hand.wait(0.1);
  expect([map.guide.shows?.name, hitTests.mock.calls.length < 500]).toEqual(['layout', true]);
  hitTests.mockRestore();
});
