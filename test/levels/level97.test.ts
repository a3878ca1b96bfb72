// Wiping extra strokes off the characters on a wall: an impatient cat, and how the level ends.

import { expect, test } from 'vitest';
import { bus } from '../../src/host';
import { GameEventName } from '../../src/levels/level97/level97';
import plays97 from '../../src/levels/level97/plays';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { FrameworkEvent } from '../../src/script/framework/utils/FrameworkEvent';
import { calls, enterWithHand, handThat, play } from '../support/levels';

const begin = async () => (await enterWithHand(97)).hand;

test('an idle player is shown where to begin', async () => {
  expect(await calls(97, 'sponge')).toBe(true);
});

/** Rubs over a character without an extra stroke. */
const rubInVain = (hand: Hand) => hand.drag(hand.at(100, -40), hand.at(160, -40));

test('rubbing correct letters again and again makes the cat angry once, but does not lose the level', async () => {
  const hand = await begin();
  const moods: unknown[] = [];
  // Collects the value of each event that changes the cat's mood, so the test can tell one angry
  // reaction from several.
  bus.addListener(FrameworkEvent.SHOW_CAT_EMO, {}, (mood) => void moods.push(mood));
  for (let i = 0; i < 8; i++) rubInVain(hand);
  expect(moods).toEqual([]);
  // Eight rubs in vain are tolerated. Within the next three the cat reacts once, with the value
  // false, and by the eleventh rub there is no second event.
  for (let i = 0; i < 3; i++) rubInVain(hand);
  expect([moods, Lite.myGame.isGameOver]).toEqual([[false], false]);
});

test('only a win ends the level, and players have no saved record of the level', async () => {
  await begin();
  // The event with `gameWin: false` must have no effect: the game goes on and entry 97 of the
  // saved levels stays undefined. The same event with true then ends the game, so the listener was
  // in place all along.
  bus.sendEventImmediately(GameEventName.GAME_OVER97, { gameWin: false });
  expect([Lite.myGame.isGameOver, Lite.data.getUserLevel()[97]]).toEqual([false, undefined]);
  bus.sendEventImmediately(GameEventName.GAME_OVER97, { gameWin: true });
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('the level is not won before the last stroke is gone', async () => {
  // The check runs at the moment named 'half' in the recorded win, when some strokes are gone but
  // the level must still be running.
  const { hand, happens } = handThat('half', ({ isPlaying }) => expect(isPlaying).toBe(true));
  expect(await play(97, hand, plays97.win)).toBe(true);
  // Makes sure that the check was really reached. If the play never announced 'half', the test
  // would otherwise pass without having compared anything.
  expect(happens).toHaveBeenCalled();
});
