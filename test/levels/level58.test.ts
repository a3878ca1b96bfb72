// The broken powder compact: two colours that must not mix, and dishes that can only be poured when it is their turn.

import { expect, test } from 'vitest';
import type { Node } from '../../src/engine';
import plays from '../../src/levels/level58/plays';
import type { levelMap58 } from '../../src/levels/level58/rules';
import { Grip } from '../../src/play/grip';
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

test('several mistakes within two seconds count as one', async () => {
  const { hand, map } = await opened();
  const errors = [0, 0, 2].map((pause) => {
    hand.wait(pause);
    hand.drag('棉签', map.shards[0]!);
    return map.errorStep;
  });
  expect(errors).toEqual([1, 1, 2]);
});

test('the first shard decides which colour belongs in its dish; the other colour is a mistake, and its shard goes back', async () => {
  const { hand, map } = await opened();
  const [red, blue] = map.dishes as [(typeof map.dishes)[0], (typeof map.dishes)[0]];
  const carry = (dish: typeof red) => {
    const tweezers = hand.find('镊子');
    const grip = new Grip(tweezers, tweezers.toWorld());
    const next = map.shards.findLast(({ state }) => !state.isOver)!;
    grip.go(next.toWorld());
    // After this pause, the level assumes that the player has seen the colour of the shard.
    hand.wait(0.4);
    const shard = map.shards.find(({ parent }) => parent === tweezers)!;
    grip.go(dish.toWorld());
    return { grip, shard };
  };
  const first = carry(blue);
  expect(first.shard.parent).toBe(blue);
  first.grip.release();

  const wrong = carry(red);
  const { x, y } = red.toWorld();
  wrong.grip.go({ x: x + 20, y });
  wrong.grip.go({ x, y });
  wrong.grip.release();
  hand.wait(0.5);
  expect(map.errorStep).toBe(1);
  expect(wrong.shard.parent).toBe(map.view.find('碎粉'));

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
