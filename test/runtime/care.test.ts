// What is special about the cat's bath and the crayfish: a tap that waits for its bather, and work that is left half done.

import { expect, test } from 'vitest';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import plays from '../../src/levels/level50/plays';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand, play } from '../support/levels';

test('no water runs while the cat is still coming down', async () => {
  const { hand, map } = await enterWithHand<levelStepMap>(41, 1.1);
  const water = () => map.named('水')[0]!.active;
  hand.tap('龙头');
  expect(water()).toBe(false);
  hand.wait(1.5);
  expect(water()).toBe(false);
  hand.tap('龙头');
  expect([water(), map.errorStep]).toEqual([true, 0]);
});

test('a vein that is let go half way stays there, and is pulled on from there', async () => {
  class Pausing extends Hand {
    rested: number[] = [];
    override mark(name: string) {
      if (!name.startsWith('3 虾线')) return;
      this.drag('虾线', this.at(0, 120));
      const { node } = (Lite.myGame.map as levelStepMap).named('虾线')[0]!.state.tss!;
      this.rested.push(node.toWorld().y);
      this.wait(2);
      this.rested.push(node.toWorld().y);
    }
  }
  const hand = new Pausing();
  expect(await play(50, hand, plays.win)).toBe(true);
  expect(hand.rested).toEqual([hand.at(0, 120).y, hand.at(0, 120).y]);
});
