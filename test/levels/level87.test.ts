// Tests the bottle of fruit: quick taps, and fruit beside or above the bottle.

import { expect, test } from 'vitest';
import { worldBox } from '../../src/engine';
import { FRUITS } from '../../src/levels/level87/bottle';
import type { levelMap87 } from '../../src/levels/level87/rules';
import { Lite } from '../../src/script/framework/Lite';
import { heard, settle } from '../support/game';
import { enterWithHand } from '../support/levels';

const start = () => enterWithHand<levelMap87>(87);

// The second tap on 橙子 follows with no wait, so it must add nothing. Afterwards 16 taps on 蓝莓 may
// bring the total to only 15, the orange plus 14, so the last two taps find nothing left to drop.
test('quick taps drop one orange at a time, no more fruit than there is, and start no shake during another', async () => {
  const { hand, map } = await start();
  hand.tap('橙子');
  hand.tap('橙子');
  expect(map.fruitNode.children.length).toBe(1);
  for (let i = 0; i < 16; i++) {
    hand.tap('蓝莓');
    hand.wait(0.2);
  }
  expect(map.fruitNode.children.length).toBe(15);
  const { x } = map.pingziNode;
  hand.tap('glass');
  // The second tap on the glass comes 0.9 seconds after the first, while the first shake may still
  // run. A shake started on top of another could begin from a shifted x and leave the bottle or
  // its glass beside the old place.
  hand.wait(0.9);
  hand.tap('glass');
  hand.wait(1.1);
  expect([map.pingziNode.x, map.glassNode.x]).toEqual([expect.closeTo(x, 5), expect.closeTo(x, 5)]);
  expect(map.isComple).toBe(false);
  // Counts the fruit at most 190 units to either side of the bottle's middle and higher than -284.
  // All 15 must be there, so the shake has thrown none out sideways or through the bottom.
  const lying = map.fruitNode.children.filter((fruit) => Math.abs(fruit.x - x) < 190 && fruit.y > -284);
  expect(lying.length).toBe(15);
});

test('fruit that falls beside the bottle loses the level, even after the last one has been dropped', async () => {
  const { hand, map } = await start();
  for (const name of ['蓝莓', '山竹', '猕猴桃', '橙子'] as const) {
    for (let i = 0; i < FRUITS[name].count; i++) {
      // Oranges get 1.6 seconds each, because a tap that follows too soon drops no second orange,
      // and then the fruit would never be complete.
      hand.tap(name);
      hand.wait(name === '橙子' ? 1.6 : 0.25);
    }
  }
  expect(map.isComple).toBe(true);
  // Puts one fruit far to the side by hand after everything has been dropped. The loss must still
  // be noticed at this late point, and the cork must not appear.
  map.fruitNode.children[0]!.position = { x: 300, y: 0 };
  hand.wait(1.7);
  expect(Lite.myGame.isGameOver).toBe(true);
  expect(map.corkNode.active).toBe(false);
});

/** Drops all fruit. Shakes the bottle after each kind, if `shakes` is true. The last orange lies above the mouth. */
async function overfill(shakes: boolean) {
  const { hand, map } = await start();
  for (const name of ['蓝莓', '猕猴桃', '山竹'] as const) {
    for (let i = 0; i < FRUITS[name].count; i++) {
      hand.tap(name);
      hand.wait(0.4);
    }
    // The wait stands in the update part of the loop, so it also follows the last tap. Each shake
    // thus has 2.5 seconds before the next kind of fruit drops.
    if (shakes) for (let i = 0; i < 2; i++, hand.wait(2.5)) hand.tap('glass');
  }
  // The oranges come last so that they end up on top. The function returns 1.8 seconds after the
  // last one was tapped, which the waits in the tests below have to take into account.
  for (let i = 0; i < 2; i++, hand.wait(1.8)) hand.tap('橙子');
  return { hand, map };
}

test('fruit above the mouth of the bottle loses the level, unless the player shakes it down in time', async () => {
  for (const isShaken of [false, true]) {
    const { hand, map } = await overfill(isShaken);
    if (isShaken) hand.tap('glass');
    // Fruit above the mouth causes a reminder after three seconds, and loses the level five seconds later.
    hand.wait(7);
    // The game is over in both cases, by loss or by win, so only the cork tells them apart. The
    // 1.8 seconds from `overfill` and the 7 here make 8.8, just past the limit of 3 + 5 = 8.
    expect([Lite.myGame.isGameOver, map.corkNode.active]).toEqual([true, isShaken]);
    expect(heard.includes('收纳成功')).toBe(isShaken);
  }
});

test('after the hint, there is time for the last shake, and the whole label reacts', async () => {
  const { hand, map } = await overfill(true);
  // 1.8 + 5.8 = 7.6 seconds have passed since the last orange, so the loss is only 0.4 seconds
  // away when the hint is opened.
  hand.wait(5.8);
  expect(map.isPlaying).toBe(true);
  hand.tap('btnTips');
  await settle();
  // The hint stays open far longer than the 0.4 seconds that were left. The level survives this,
  // and another 3 seconds after closing, only if the limit does not simply run on.
  hand.wait(10);
  hand.tap('tipsNode/view/btnClose');
  hand.wait(3);
  const { left, right, top, bottom } = worldBox(map.tagNode);
  // Taps a quarter of the way down from the top edge of the label, not its centre, to show that
  // more than the middle reacts.
  hand.tap({ x: (left + right) / 2, y: top + (bottom - top) / 4 });
  hand.wait(7);
  expect(map.isWon).toBe(true);
});

test.each([false, true])(
  'a player who leaves before the cork comes keeps the win if all fruit is in the bottle: %s',
  async (isIn) => {
    const { hand } = await overfill(true);
    hand.tap('btnTips');
    await settle();
    expect(hand.findAll('tipsNode'), 'no hint is sold while the last fruit settles').toEqual([]);
    if (isIn) {
      hand.tap('glass');
      hand.wait(2);
    }
    hand.tap('btnHome');
    // Going home comes before the cork, so the saved star is the only trace of the win. Without
    // the extra shake, fruit still lies too high and nothing may be saved.
    expect(Boolean(Lite.data.getLevelStar(87))).toBe(isIn);
  },
);

test('a player who only follows the guiding hands fills the bottle in time', async () => {
  const { hand, map } = await start();
  // Ends with a win or when the countdown is used up, so the test cannot hang if the guide leads
  // nowhere. While no hand is shown, it looks again every half second.
  while (map.isPlaying && map.countdownNum > 0) {
    const { shows } = map.guide;
    if (shows) hand.tap(shows);
    hand.wait(shows ? 2 : 0.5);
  }
  expect(map.isWon).toBe(true);
});
