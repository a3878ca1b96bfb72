// The broken powder compact: two colours that must not mix, and dishes that can only be poured when it is their turn.

import { expect, test } from 'vitest';
import { type Node, type Point, type Sprite, world } from '../../src/engine';
import { DISH } from '../../src/levels/level58/places';
import plays from '../../src/levels/level58/plays';
import type { levelMap58 } from '../../src/levels/level58/rules';
import { Tweezers } from '../../src/levels/level58/shards';
import { Grip } from '../../src/play/grip';
import { hand as bench, from } from '../support/bench';
import { enterWithHand, handThat, play } from '../support/levels';

async function opened() {
  const { hand, map } = await enterWithHand<levelMap58>(58);
  hand.tap('盒盖');
  hand.wait(1.5);
  return { hand, map };
}

test('the tweezers pick up the shard on which they stay, not those that they pass', async () => {
  const { hand, map } = await opened();
  const tweezers = hand.find('镊子');
  const held = () => map.shards.filter(({ parent }) => parent === tweezers);
  const [passed, , meant] = map.shards as [Node, Node, Node];
  const grip = new Grip(tweezers, tweezers.toWorld());
  grip.go(passed.toWorld());
  grip.go(meant.toWorld());
  expect(held()).toEqual([]);
  hand.wait(0.2);
  expect(held()).toEqual([meant]);
  grip.release();
});

test('a slow hand picks up the shard that is visible under the tip, also where shards overlap', async () => {
  const { hand, map } = await opened();
  map.onCloseCountdown();
  const tweezers = hand.find('镊子');
  const litter = map.view.find('碎粉')!;
  const isSeenAt = (point: Point) => (shard: Node) => {
    const { left, top } = shard.box();
    const { x, y } = shard.toLocal(point);
    return (shard as Sprite).picture!.covers(x - left, top - y);
  };
  const spots = [-60, 0, 60].flatMap((y) => [-180, -130, -80, 80, 130, 180].map((x) => litter.toWorld({ x, y })));
  for (const spot of spots) {
    const seen = map.shards.findLast(isSeenAt(spot));
    if (!seen) continue;
    const grip = new Grip(tweezers, tweezers.toWorld());
    for (const away of [40, 36, 32, 28, 24, 20, 16, 12, 8, 4, 0]) grip.go({ x: spot.x + away, y: spot.y + away });
    hand.wait(0.2);
    expect(map.shards.find(({ parent }) => parent === tweezers)?.name).toBe(seen.name);
    grip.go(litter.toWorld({ x: 0, y: 300 }));
    grip.release();
  }
});

test('several mistakes within two seconds count as one', async () => {
  const { hand, map } = await opened();
  const errors = [0, 0, 2].map((pause) => {
    hand.wait(pause);
    hand.drag('棉签', map.shards[0]!);
    return map.errorStep;
  });
  expect(errors).toEqual([1, 1, 2]);
});

test('the brush is a mistake before the first shard is sorted, but not after it', async () => {
  const { hand, map } = await opened();
  const brush = () => hand.drag('粉刷', map.shards.at(-1)!);
  brush();
  expect(map.errorStep).toBe(1);
  hand.wait(2);
  const [shard] = map.shards as [Node];
  hand.use('镊子', shard, map.dishFor(shard));
  expect(map.shards.some(({ state }) => state.isOver)).toBe(true);
  brush();
  expect(map.errorStep).toBe(1);
});

test('the stamp is no mistake when only the first pan is full', async () => {
  const { hand, happens } = handThat<levelMap58>('20 透明容器_1', (hand) => {
    const { map } = hand;
    hand.until(() => !map.isPouring);
    hand.drag('印章', map.named('粉位')[0]!);
    expect([map.isAt('倒粉'), map.errorStep]).toEqual([true, 0]);
  });
  expect(await play(58, hand, plays.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test.each([0, 1])('the grinder works on dish %i if the player drops it near the upper rim', async (at) => {
  const map = (await from(58, 19)) as levelMap58;
  bench.wait(1);
  for (const shard of map.shards) shard.moveInto(map.dishFor(shard));
  map.accepts(map.dishes[0]!, map.shards[0]!);
  const { x, y } = map.dishes[at]!.toWorld();
  bench.drag('打磨机', { x, y: y + DISH * 0.4 });
  bench.wait(0.3);
  expect(map.dishes.findIndex((dish) => dish.child('散粉')!.active)).toBe(at);
});

test('the first shard decides which colour belongs in its dish; only dropping the other colour there is a mistake', async () => {
  const { hand, map } = await opened();
  const [red, blue] = map.dishes as [Node, Node];
  const tweezers = hand.find('镊子');
  const carry = (...way: Point[]) => {
    const grip = new Grip(tweezers, tweezers.toWorld());
    const next = map.shards.findLast(({ state }) => !state.isOver)!;
    grip.go(next.toWorld());
    // After this pause, the level assumes that the player has seen the colour of the shard.
    hand.wait(0.4);
    const shard = map.shards.find(({ parent }) => parent === tweezers)!;
    for (const point of way) grip.go(point);
    hand.wait(0.4);
    expect(map.errorStep).toBe(0);
    grip.release();
    return shard;
  };
  const isShown = () => world.scene.find('样子') !== null;
  const { x, y } = blue.toWorld();
  // The middle of this shard is beside the dish, but a large part of it is above the rim.
  const first = carry({ x: x + DISH * 0.6, y });
  expect(first.parent).toBe(blue);
  expect(isShown()).toBe(false);
  expect(carry(red.toWorld(), blue.toWorld()).parent).toBe(blue);

  // The tweezers are held on the dish, but their tip is above it.
  expect(carry({ x: x + 150, y: y + 250 }, { x: x - 62, y: y + 134 }).parent).toBe(blue);

  const refused = carry(red.toWorld());
  expect(map.errorStep).toBe(1);
  expect(refused.parent).toBe(map.view.find('碎粉'));
  // The hand shows where this shard belongs.
  expect(isShown()).toBe(true);
  expect(tweezers.getComponent(Tweezers)!.stops).toEqual([refused, blue]);

  // There is no powder in the dish yet, so it cannot be moved.
  const spot = blue.toWorld();
  hand.drag(blue, hand.at(0, 0));
  expect(blue.toWorld()).toEqual(spot);
  expect(map.errorStep).toBe(1);
});

test('a pan can be taken out of the case again, and the level is won only when both are in it', async () => {
  const { hand, happens } = handThat<levelMap58>('24 空盒', (hand) => {
    const { map } = hand;
    const pan = hand.find('粉盘_1');
    const [job] = map.jobs;
    expect(job!.count).toBe(1);
    hand.drag(pan, hand.at(-500, -200));
    hand.wait(0.5);
    expect([job!.count, pan.state.tss!.isPutOver]).toEqual([0, false]);
    // One pan alone does not win the level.
    const wells = hand.findAll('盘位');
    hand.drag('粉盘_2', wells[0]!);
    hand.wait(0.5);
    expect(map.isPlaying).toBe(true);
    hand.drag(pan, wells[1]!);
    expect(map.isWon).toBe(true);
  });
  expect(await play(58, hand, plays.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});
