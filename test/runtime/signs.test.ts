// Levels that forgive little: what would lose them shows before, and a hand that thinks better of it does no harm.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { Grip } from '../../src/play/grip';
import { work } from '../../src/play/work';
import type { LivingCat } from '../../src/resources/cat/living';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('a packet spoils the glass only where it is let go over it, and its owner frowns before', async () => {
  const { hand, map, thing } = await enterWithHand(18);
  const glass = hand.find('平板').toWorld();
  hand.tap('擦布');
  hand.tap('手膜');
  await hand.rub('酒精棉', '湿');
  // The glass has been prepared, so from here on the packet can spoil it.
  expect(map.itemNumCur).toBe(1);
  // Once more, to be sure.
  await hand.rub('酒精棉', '平板');

  const scraper = thing('刮板');
  const home = scraper.toWorld();
  const owner = hand.find('主人') as LivingCat;
  // Holds the packet without letting go, so that the owner can be watched while it hovers over the
  // glass.
  const grip = new Grip(scraper, home);
  expect(owner.front.motion).toBe('daiji');
  grip.go(glass);
  expect(owner.front.motion).toBe('qi');
  // Back home before the release, because letting go over the glass would lose the level.
  grip.go(home);
  grip.release();
  // The same 1.5 seconds are enough for the loss below, so a loss caused by hovering would have
  // shown by now.
  hand.wait(1.5);
  expect([owner.front.motion, Lite.myGame.isGameOver]).toEqual(['daiji', false]);

  hand.drag(scraper, glass);
  hand.wait(1.5);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('roe lies on the spoon until it comes to the bowl', async () => {
  const { hand, map } = await enterWithHand(89);
  const bench = map as levelStepMap;
  const seen: boolean[] = [];
  // Records two things: whether a spoonful is visible, and whether the bench is still at this
  // step.
  const look = () => seen.push(hand.findAll('一勺').length > 0, bench.isAt('蟹膏'));
  await work(hand, {
    async 蟹膏() {
      await hand.rub('勺子', '蟹膏');
      look();
      await hand.rub('勺子', '碗');
      look();
    },
  });
  // After scooping, the spoon is full and the step is still open. After the bowl, the spoon is
  // empty and the step is done.
  expect(seen).toEqual([true, true, false, false]);
});

test('after its first sparks a television goes on showing where to begin', async () => {
  const { hand, map } = await enterWithHand(63);
  hand.drag('插头', '插头2');
  const [first] = map.dueThings;
  let isShown = false;
  // The sign comes and goes, so one look could miss it. The loop looks every 0.1 seconds for up to
  // 3.5 seconds.
  for (let tries = 0; tries < 35 && !isShown; tries++) {
    hand.wait(0.1);
    isShown = isMoving(first!);
  }
  expect([first!.name, isShown, Lite.myGame.isGameOver]).toEqual(['按钮', true, false]);
});
