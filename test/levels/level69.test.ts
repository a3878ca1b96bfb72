// A question whose right answer must be held.

import { expect, test } from 'vitest';
import { Finger } from '../../src/play/grip';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { settle } from '../support/game';
import { calls, enterWithHand } from '../support/levels';

const begin = async () => (await enterWithHand(69)).hand;

/**
 * Keeps the order in which the names are passed, not the order on the screen, so an expected list
 * must use the same order as the call.
 */
const seen = (hand: Hand, ...names: string[]) => names.filter((name) => hand.findAll(name).length);

/** Holds a finger on something for a while. */
const hold = (hand: Hand, name: string, seconds: number) => {
  const finger = new Finger(hand.find(name).toWorld());
  hand.wait(seconds);
  finger.lift();
};

test('an idle player is shown where to begin', async () => {
  expect(await calls(69, 'A')).toBe(true);
});

/**
 * Looks up the current map at each call instead of keeping a reference to one.
 */
const errors = () => Lite.myGame.map!.errorStep;

test.each([
  ['the right answer, released too early', 'D', 1.8],
  ['a wrong answer, held for long', 'A', 4],
])('%s, is a mistake', async (_what, card, seconds) => {
  const hand = await begin();
  hold(hand, card, seconds);
  // This tap follows directly on the mistake. The expected count of 1 shows that it is not taken
  // as a second one, and all four cards must be there again 1.5 seconds later.
  hand.tap('B');
  hand.wait(1.5);
  expect([errors(), seen(hand, 'A', 'B', 'C', 'D')]).toEqual([1, ['A', 'B', 'C', 'D']]);
});

test('the cat says that the card must be held, until slow readers have read it', async () => {
  const hand = await begin();
  hand.tap('D');
  hand.wait(10);
  expect(seen(hand, 'remark')).toEqual(['remark']);
});

// A countdown of 100 leaves plenty of time, so the wrong taps bring up the offer of another
// chance. With 3, the time runs out first and the other window appears. The last number is the
// pause between rounds of taps.
test.each([
  ['another chance', 'respawnWindow', 100, 0.25],
  ['another chance', 'respawnWindow', 100, 0.1],
  ['more time', 'addTimeWindow', 3, 0.4],
])('one video for %s is enough, however eagerly the player taps', async (_what, offer, left, pause) => {
  const hand = await begin();
  Lite.myGame.map!.countdownNum = left;
  // The loop ends as soon as the offer is visible, and 80 rounds are the limit if it does not
  // come. Cards that are currently gone are skipped, since there is nothing to tap.
  for (let i = 0; i < 80 && !seen(hand, offer).length; i++) {
    for (const card of seen(hand, 'A', 'B')) hand.tap(card);
    hand.wait(pause);
  }
  hand.wait(0.6);
  const before = errors();
  hand.tap(`${offer}/view/btnVideo`);
  // The outcome of the video arrives asynchronously, so pending work must settle before the play
  // clock goes on.
  await settle();
  hand.wait(4);
  // Taps made just before the offer must not turn into further mistakes after the video, or a
  // second window would open at once.
  expect(errors()).toBe(before);
  expect(seen(hand, 'respawnWindow', 'addTimeWindow', 'A', 'B', 'C', 'D')).toEqual(['A', 'B', 'C', 'D']);
});

test('if the time runs out while the player holds the right answer, a tap on it still wins', async () => {
  const hand = await begin();
  const map = Lite.myGame.map!;
  const finger = new Finger(hand.find('D').toWorld());
  // The finger is already down when the countdown is cut to 1, so the time ends during the hold.
  // The wait of 3.8 seconds is far longer than what is left.
  map.countdownNum = 1;
  hand.wait(3.8);
  finger.lift();
  hand.tap('D');
  expect([map.isWon, seen(hand, 'addTimeWindow')]).toEqual([true, []]);
});

test('holding the right answer removes the others; a tap on the right answer then wins, even if time runs out meanwhile', async () => {
  const hand = await begin();
  hold(hand, 'D', 4);
  expect([errors(), seen(hand, 'A', 'B', 'C', 'D')]).toEqual([0, ['D']]);
  const map = Lite.myGame.map!;
  map.countdownNum = 2;
  // A hold of 0.1 seconds serves as a tap. The following 2.6 seconds exceed the countdown of 2, so
  // a win that did not stop the clock would show the window for more time.
  hold(hand, 'D', 0.1);
  hand.wait(2.6);
  expect([map.isWon, Lite.myGame.isGameOver, hand.findAll('addTimeWindow').length]).toEqual([true, true, 0]);
});
