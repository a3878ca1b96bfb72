// Starts and plays levels in tests. `levels` contains all levels, or only those named in a command such as
// `npm test -- level9`.

import { expect, vi } from 'vitest';
import { isMoving, world } from '../../src/engine';
import { OFFERS } from '../../src/gameform/script/level/LevelClocks';
import type { levelMap } from '../../src/gameform/script/level/levelMap';
import { bus } from '../../src/host';
import { Hand, type Play, type Plays } from '../../src/play/hand';
import { lacking } from '../../src/play/standing';
import { Lite } from '../../src/script/framework/Lite';
import { FrameworkEvent } from '../../src/script/framework/utils/FrameworkEvent';
import { AGREED, settle, start, takeFaults, testHost, until } from './game';

const asked = process.env.LEVELS?.split(' ');

const stories = import.meta.glob<{ default: Plays }>('../../src/levels/level*/plays.ts');
const storyOf = (level: number) => `../../src/levels/level${level}/plays.ts`;

export const levels = Object.keys(stories)
  .map((path) => Number(/\d+/.exec(path)))
  .filter((level) => !asked || asked.includes(`level${level}`));

/**
 * Loads the playthroughs of a level. They are loaded one by one, so that an error in one level only fails its own
 * tests.
 */
export const playsOf = async (level: number) => (await stories[storyOf(level)]!()).default;

/** Starts the game and enters this level. Shows the optional "next" button, so that tests notice if it covers items. */
export async function enter(level: number, seed = 1, host = testHost(AGREED)) {
  await start(host, seed);
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  Lite.myGame.isShowNextBtn = true;
  bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, level);
  await until(() => Lite.myGame.map, `level ${level}`);
  // Report errors such as misspelt names now. Later errors would only hide them.
  const faults = takeFaults();
  if (faults.length) expect.fail(`errors at the start of level ${level}:\n${faults.join('\n')}`);
}

/** Enters a level, and waits until it has slid in. Returns what most tests need. */
export async function enterWithHand<Map extends levelMap = levelMap>(level: number, seconds = 1.5, seed = 1) {
  await enter(level, seed);
  const hand = new Hand<Map>();
  hand.wait(seconds);
  const { map } = hand;
  const thing = (name: string) => map.thing(name)!;
  return { hand, map, thing, isPut: (name: string) => thing(name).state.tss!.isPutOver };
}

/** Plays a level from its start. Returns whether it was won, or undefined if it is not over. */
export async function play<Map extends levelMap>(level: number, hand: Hand<Map>, playthrough: Play<Map>, seed = 1) {
  await enter(level, seed);
  let result: boolean | undefined;
  bus.addListener(FrameworkEvent.GAME_STATE_OVER, {}, (data) => {
    result = data?.isWin;
  });
  hand.wait(1.5);
  await playthrough(hand);
  for (let seconds = 0; seconds < 12 && result === undefined && Lite.myGame.gameStarted; seconds++) {
    hand.wait(1);
    await settle();
  }
  // Levels with their own result window do not send `GAME_STATE_OVER`, but a win stores a star.
  return result ?? (Lite.myGame.gameStarted ? undefined : Boolean(Lite.data.getLevelStar(level)));
}

/**
 * Checks that a playthrough wins the level, or loses it if `isWon` is false. The error message says how the level ended
 * instead, or what is missing for a win.
 */
export async function ends<Map extends levelMap>(isWon: boolean, level: number, hand: Hand<Map>, way: Play<Map>) {
  const end = await play(level, hand, way);
  const { map } = Lite.myGame;
  const why = end === undefined ? `is not over. ${map ? lacking(map) : ''}` : `is ${end ? 'won' : 'lost'}`;
  if (end !== isWon) expect.fail(`the playthrough is finished, and the level ${why}`);
}

/**
 * Returns a hand that calls `does` when a playthrough calls `hand.mark(moment)`. The mock `happens` records the calls
 * of `does`. `moment` does not include the quoted words of a mark.
 * For example, `moment` is '3 零钱' for the mark '3 零钱 "50-36=14"'.
 */
export function handThat<Map extends levelMap>(moment: string, does: (hand: Hand<Map>) => void) {
  const happens = vi.fn((hand: Hand<Map>) => does(hand));
  const hand: Hand<Map> = new Hand((mark) => (mark.replace(/ ".*"$/, '') === moment ? happens(hand) : undefined));
  return { hand, happens };
}

/** Whether an item begins to move while the player does nothing. */
export async function calls(level: number, name: string) {
  const { hand } = await enterWithHand(level);
  const isCalling = () => isMoving(hand.find(name));
  for (let i = 0; i < 40 && !isCalling(); i++) hand.wait(0.1);
  return isCalling();
}

/** Declines open offers. Waits a moment first, because they do not react immediately. */
export function declineOffers(hand: Hand) {
  const offers = OFFERS.filter((offer) => world.scene.find(offer));
  if (offers.length) hand.wait(0.6);
  for (const offer of offers) hand.tap(`${offer}/view/btnClose`);
}

/** Stops the clocks before the playthrough, and declines offers after it. */
export const calmly =
  (playthrough: Play): Play =>
  async (hand) => {
    Lite.myGame.map!.onCloseCountdown();
    await playthrough(hand);
    declineOffers(hand);
  };
