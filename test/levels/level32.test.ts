// The popsicle: help with the bottles, and speech bubbles that recommend the hint. A plain browser shows no such bubbles.

import { expect, onTestFinished, test } from 'vitest';
import { DESIGN, distance, type Label, type Sprite, world } from '../../src/engine';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { AGREED, testHost } from '../support/game';
import { enter, enterWithHand } from '../support/levels';

test.each([
  ['android', ['配不出来就看答案吧，不丢人', '拿这配料回家还能做呢，不亏的']],
  ['web', []],
])('on %s, the speech bubbles say %j', async (platform, expected) => {
  await enter(32, 1, testHost(AGREED, { platform }));
  const hand = new Hand();
  const said: string[] = [];
  for (let seconds = 0; seconds < 110; seconds++) {
    hand.wait(1);
    for (const { node } of Lite.entity.getAllEntity('tips')) {
      const { text } = node.child('lab') as Label;
      if (!said.includes(text)) said.push(text);
    }
  }
  expect(said).toEqual(expected);
});

test('tapping a bottle again and again shows only once where it belongs', async () => {
  const { hand } = await enterWithHand(32);
  for (let taps = 0; taps < 5; taps++) {
    hand.tap('奶粉');
    hand.wait(0.1);
  }
  hand.wait(0.5);
  const shown = hand.findAll('样子');
  expect(shown).toHaveLength(1);
  expect((shown[0] as Sprite).picture).toBe((hand.find('奶粉') as Sprite).picture);
  expect(distance(shown[0]!.toWorld(), hand.find('托盘').toWorld())).toBeLessThan(150);
});

// On a tablet the level is scaled, so a bottle that has come home may miss its place by a rounding error.
test.each([
  ['phone', DESIGN.width / DESIGN.height],
  ['tablet', 4 / 3],
])('a bottle hops back in the ice if more of its ingredient is needed, on a %s', async (_, aspect) => {
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(aspect);
  const { hand, thing } = await enterWithHand(32);
  const bottle = thing('纯牛奶');
  const { y } = bottle;
  hand.drag('纯牛奶', '托盘');
  hand.until(() => bottle.y === y);
  hand.wait(0.1);
  expect(bottle.y).toBeGreaterThan(y);
});
