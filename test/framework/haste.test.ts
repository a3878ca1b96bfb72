// A touch that was meant for the last screen does nothing on the next one.

import { beforeEach, expect, test } from 'vitest';
import { world } from '../../src/engine';
import type { ShortVideo } from '../../src/host';
import type { Hand } from '../../src/play/hand';
import type { EntityLogic } from '../../src/script/framework/entity/EntityLogic';
import { Lite } from '../../src/script/framework/Lite';
import { isSeen, open, tap } from '../home/open';
import { enterScene, scene, thing } from '../runtime/level';
import { pass, settle, type TestHost, until } from '../support/game';
import { enter } from '../support/levels';

/** Creates the level anew each time, as a replay needs fresh nodes. */
const build = () => scene({ things: [thing('a', -300)], places: [thing('a', 300)] })();

/**
 * `state` reads the video count from this host, so a case that opens the game again must also
 * replace this variable.
 */
let host: TestHost;
let hand: Hand;

/** Ends the current level, and waits until this node appears. */
async function end(isWin: boolean, shows: string) {
  Lite.myGame.map!.onGameOver(isWin);
  await until(() => isSeen(shows), shows);
}

/** Everything that a tap could change. */
function state() {
  // The cast reaches the list of open windows, which the type of `Lite.entity` does not offer.
  const { entityLogics } = Lite.entity as unknown as { entityLogics: EntityLogic[] };
  const { myGame, data, ui } = Lite;
  return {
    screens: ui.canvas.children.filter(({ active }) => active).map(({ name }) => name),
    windows: entityLogics.map(({ poolName }) => poolName),
    level: [myGame.gameLevel, myGame.gameStarted],
    power: data.getPower(),
    videos: host.videos,
  };
}

/** Taps everywhere at once. */
function tapAll() {
  const { width, height } = world.view;
  // Counting up gives the touches of one round different ids, so they act as separate fingers.
  let id = 5000;
  // The grid points are 60 apart, so a target within the grid that is at least 60 wide and high is
  // hit.
  for (let x = 30; x < width; x += 60) {
    for (let y = 30; y < height; y += 60) {
      world.fingers.start(++id, { x, y });
      world.fingers.end(id);
    }
  }
}

beforeEach(async () => {
  ({ host, hand } = await open());
  // This second lets the home screen become responsive, as the taps of some cases would otherwise
  // be ignored.
  hand.wait(1);
});

test('a level reacts at once', async () => {
  await enterScene(build);
  await end(false, 'endForm');
  // The result ignores early taps, so the replay button needs this wait.
  hand.wait(1);
  hand.tap('btnReplay');
  hand.wait(0.1);
  const finger = hand.press('a');
  expect(hand.find('a').state.tss?.isHeld).toBe(true);
  finger.lift();
});

// The function in a case leads to a new screen and returns as soon as it appears. The shared body
// then starts tapping at once.
test.each<[string, () => Promise<unknown>]>([
  [
    'the result of a won level',
    async () => {
      await enterScene(build);
      await end(true, 'endForm');
    },
  ],
  [
    'the result of a lost level',
    async () => {
      await enterScene(build);
      await end(false, 'endForm');
    },
  ],
  [
    'the home screen after a result',
    async () => {
      await enterScene(build);
      await end(false, 'endForm');
      hand.wait(2);
      await tap(hand, 'btnHome');
    },
  ],
  [
    'the result of a quiz',
    async () => {
      await enter(17, 1, host);
      pass(6);
      // A quiz shows its result in a node of its own, so `end`, which goes through `onGameOver`,
      // is not used here.
      Lite.myGame.map!.endNow();
      await until(() => isSeen('gameEndLayer'), 'the result');
    },
  ],
  [
    'the sharing window',
    async () => {
      // These levels are recorded.
      const recorder = { onStart() {}, onStop() {}, start() {}, stop() {} };
      const shortVideo = { getGameRecorderManager: () => recorder } as unknown as ShortVideo;
      // The second `open` replaces the host that `beforeEach` made, because the platform and its
      // recorder must be there when the game starts.
      ({ host } = await open({}, { platform: 'tt', shortVideo }));
      await enterScene(build);
      await end(true, 'shareWindow');
    },
  ],
  ['the cat house', () => tap(hand, 'btnCatHouse')],
  [
    'the home screen after the cat house',
    async () => {
      await tap(hand, 'btnCatHouse', 2);
      await tap(hand, 'catHouse/btnClose');
    },
  ],
])('%s', async (_, appears) => {
  await appears();
  const before = state();
  tapAll();
  pass(0.3);
  tapAll();
  // A tap may start asynchronous work. Waiting for it makes a late reaction visible in the
  // comparison below.
  await settle();
  pass(0.3);
  await settle();
  expect(state()).toEqual(before);
  tapAll();
  await settle();
  // Without this third round, a screen that ignores taps forever would pass the test too.
  expect(state(), 'later, the screen reacts').not.toEqual(before);
});
