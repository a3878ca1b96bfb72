// The result screen: the stars, saving them, and the buttons to the next level and home.

import { describe, expect, onTestFinished, test } from 'vitest';
import { DESIGN, type Label, type Node, world } from '../../src/engine';
import { bus } from '../../src/host';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { LevelCfg } from '../../src/sheets/vo/LevelCfg';
import { settle } from '../support/game';
import { AFTER_PLAIN, enterScene, listen, NO_COUNTDOWN, open, PLAIN, provide, scene, thing } from './level';

/**
 * The place gets no item of its own. In most of the tests below, `end` decides the level instead
 * of a playthrough.
 */
const build = scene({ places: [thing('a')] });

/**
 * The filters below keep this order, so a list of several open screens would have it too.
 */
const SCREENS = ['homeForm', 'gameForm', 'endForm'] as const;

/** Ends the current level with `left` seconds on the clock, and waits for the result screen. */
async function end(hand: Hand, isWin: boolean, left = 100) {
  // Listening starts before the outcome is decided, so that the sounds of the result screen are
  // caught from the first one on.
  const heard = listen();
  const map = Lite.myGame.map!;
  // This must come before the outcome is decided, because the number of stars is worked out from
  // the time that is left.
  Lite.myGame.starCountdownTime = left;
  map.decide(isWin);
  // Whatever the map still has scheduled is dropped, so that it cannot interfere while the result
  // screen is examined.
  map.unscheduleAll();
  bus.sendEventImmediately('GAME_STATE_OVER', { isWin });
  hand.wait(0.1);
  await settle();
  // At first, the screen ignores touches.
  hand.until(() => !hand.find('endForm').child('shield'));
  // The list goes on growing after it is returned. Callers can wait some seconds more and then
  // read the star sounds from it.
  return heard;
}

/**
 * A star counts as lit when its node is active. Three slots with one active star give 1.
 */
const starsLit = (hand: Hand) => {
  const isLit = (slot: Node) => slot.child('star')!.active;
  return hand.find('starNode').children.filter(isLit).length;
};

/** Returns the time of each star in seconds after the first one. */
const starTimes = (heard: Awaited<ReturnType<typeof end>>) => {
  // The entries are pairs of time and sound, and `flatMap` filters and unpacks them in one pass.
  const times = heard.flatMap(([seconds, what]) => (what === '星星' ? [seconds] : []));
  // Rounding removes fractions of a frame. Without any star the callback does not run, so
  // `times[0]` is not read from an empty list.
  return times.map((seconds) => Math.round(seconds - times[0]!));
};

describe('stars', () => {
  // Half the time is just enough for three stars and a quarter for two: 90 and 45 reach them, 89
  // and 44 do not. A win is worth one star even below zero. The pause between two stars also
  // shrinks, from 5 to 3 to 2 seconds.
  test.each([
    [180, 3, [0, 5, 10]],
    [90, 3, [0, 3, 6]],
    [89, 2, [0, 3]],
    [45, 2, [0, 2]],
    [44, 1, [0]],
    [0, 1, [0]],
    [-7, 1, [0]],
  ])('depend on the time: %i of 180 seconds left', async (left, stars, times) => {
    const { hand } = await open(build);
    const heard = await end(hand, true, left);
    // The stars are saved when the screen opens, before they have all lit up.
    expect(Lite.data.getLevelStar(PLAIN)).toBe(stars);
    // The slowest row lights its last star 10 seconds after the first, so 14 seconds cover every
    // row.
    hand.wait(14);
    expect([starsLit(hand), starTimes(heard)]).toEqual([stars, times]);
    expect(hand.findAll('timeNode'), 'the time is not shown').toEqual([]);
    expect((hand.find('labVerdict') as Label).text).toContain(stars === 3 ? '三颗星' : '再快一点');
  });

  test.each([
    [undefined, 1],
    [2, 2],
    [3, 3],
  ])('depend on the lives in some levels: %s stars saved', async (kept, stars) => {
    const { hand } = await open(build, NO_COUNTDOWN);
    // Without a value nothing is written, so the last check can expect that the level still has no
    // saved stars.
    if (kept) Lite.data.setLevelStar(NO_COUNTDOWN, kept);
    // One second on the clock shows that time does not matter here. The row with three saved stars
    // still gets three.
    const heard = await end(hand, true, 1);
    hand.wait(4);
    expect(starsLit(hand)).toBe(stars);
    expect(hand.find('lifeNode').children.filter(({ active }) => active)).toHaveLength(stars);
    expect(starTimes(heard)).toHaveLength(stars);
    // In this level the stars depend on the lives, and the result screen does not save them.
    expect(Lite.data.getLevelStar(NO_COUNTDOWN)).toBe(kept);
  });

  test.each([PLAIN, NO_COUNTDOWN])('all light up at a touch in level %i', async (level) => {
    const { hand } = await open(build, level);
    // In the level without a countdown this is what earns three stars. In the other level, the 180
    // seconds passed to `end` do.
    Lite.data.setLevelStar(level, 3);
    const heard = await end(hand, true, 180);
    hand.tap('endForm/view/win/banner');
    // Much shorter than the usual pause between two stars, so three lit stars can come from
    // nothing but the touch.
    hand.wait(0.3);
    expect(starsLit(hand)).toBe(3);
    hand.wait(5);
    // Had the skipped stars still been waiting their turn, they would sound a second time and the
    // list would be longer than three.
    expect(starTimes(heard)).toHaveLength(3);
  });

  test('never become fewer, and do not light up on the next result screen', async () => {
    const { hand } = await open(build);
    // With 180 seconds left this saves three stars, which the last check expects to find again.
    await end(hand, true, 180);
    // Leave while the first star is still appearing.
    hand.tap('btnHome');
    await settle();
    await enterScene(build, NO_COUNTDOWN);
    // This level ignores the time, so even 20000 seconds bring the single star of a level without
    // a saved result.
    await end(hand, true, 20000);
    // The screen that was left would light its other stars after 5 and 10 seconds. The wait gives
    // them the chance to turn up here by mistake.
    hand.wait(10);
    expect(starsLit(hand)).toBe(1);
    hand.tap('btnHome');
    await settle();
    await enterScene(build);
    // 30 seconds are worth one star, less than the three already saved.
    await end(hand, true, 30);
    expect(Lite.data.getLevelStar(PLAIN)).toBe(3);
  });
});

test('a win is saved before its ending is over', async () => {
  const { host, hand, map } = await open(build);
  provide(build, AFTER_PLAIN);
  // 50 lies between 45 and 90, hence the two stars expected below.
  Lite.myGame.starCountdownTime = 50;
  map.onGameOver(true);
  hand.wait(0.1);
  // Read from the storage of the host and not from `Lite.data`, to prove that the result has
  // really been written.
  const saved = JSON.parse(host.saved.get('USER_LEVEL')!);
  // `isLock` is true for a level that is unlocked. The test with the video below shows the other
  // side: it stays false until a video is complete.
  expect([saved[PLAIN].star, saved[AFTER_PLAIN].isLock]).toEqual([2, true]);
});

describe('the buttons', () => {
  // Maps each visible button to its x position. The search starts at `endForm`, because the game
  // screen has buttons with the same names.
  const buttons = (hand: Hand) =>
    Object.fromEntries(
      ['btnHome', 'btnNext', 'btnReplay', 'btnShare'].flatMap((name) => {
        const { active, x } = hand.find('endForm').find(name)!;
        return active ? [[name, x]] : [];
      }),
    );
  // After a successful start this gives the level number and twice false: no result screen, and a
  // game that is not over.
  const inLevel = () => [Lite.myGame.gameLevel, Lite.ui.hasUIForm('endForm'), Lite.myGame.isGameOver];

  test('after a loss, a button starts the level again for one energy', async () => {
    const { hand, map } = await open(build);
    const heard = await end(hand, false);
    expect(buttons(hand)).toEqual({ btnHome: -200, btnReplay: 200 });
    expect(heard.map(([, what]) => what)).not.toContain('胜利喵');
    // Without energy the tap opens the window for more energy instead of starting the level.
    Lite.data.setPower(0);
    hand.tap('btnReplay');
    expect(hand.find('powerWindow')).toBeDefined();
    Lite.entity.hideAllEntity('powerWindow');
    // Starting from 2, the expected rest of 1 shows that the new attempt costs exactly one.
    Lite.data.setPower(2);
    hand.tap('btnReplay');
    expect([...inLevel(), Lite.data.getPower()]).toEqual([PLAIN, false, false, 1]);
    // The level is built anew: the old map has been destroyed, and another one has taken its
    // place.
    expect([map.isValid, Lite.myGame.map?.isValid]).toEqual([false, true]);
  });

  test('after a win, a button starts the next level of the category, which the win has unlocked', async () => {
    const { hand } = await open(build);
    provide(build, AFTER_PLAIN);
    await end(hand, true);
    expect(buttons(hand)).toEqual({ btnHome: -350, btnNext: 190 });
    // The win has already unlocked the next level, so the button does not ask for a video.
    expect(hand.find('btnNext').child('imgVideo')!.active).toBe(false);
    hand.tap('btnNext');
    await settle();
    expect(inLevel()).toEqual([AFTER_PLAIN, false, false]);
  });

  test('a complete video unlocks the next level if the win does not', async () => {
    const { hand, host } = await open(build, 9);
    const next = 30;
    provide(build, next);
    Lite.myGame.isOpenType2 = 1;
    await end(hand, true);
    const badge = hand.find('btnNext').child('imgVideo')!;
    // Neither outcome may unlock anything: the badge stays, the level stays locked, and the loop
    // can tap the same button again.
    for (const outcome of ['failed', 'closed'] as const) {
      host.video = outcome;
      hand.tap('btnNext');
      await settle();
      expect([badge.active, Lite.data.getLevelIsLock(next)]).toEqual([true, false]);
    }
    // One message for each of the two videos that brought nothing.
    expect(host.toasts).toHaveLength(2);
    host.video = 'finished';
    hand.tap('btnNext');
    await settle();
    expect(inLevel()).toEqual([next, false, false]);
  });

  test('after the last level of a category, the button for the next level leads home', async () => {
    const { hand } = await open(build);
    // With all levels closed, the search for a next one finds none, whatever the category of the
    // current level is.
    for (const { ID } of LevelCfg.getAll()) Lite.data.setLevelIsOpen(ID, false);
    await end(hand, true);
    hand.tap('btnNext');
    await settle();
    expect(SCREENS.filter((name) => Lite.ui.hasUIForm(name))).toEqual(['homeForm']);
    expect(hand.find('txtMsg')).toHaveProperty('text', '已全部通关！！');
  });
});

test('the result screen that is built in advance stays hidden, and does not replace a real result', async () => {
  const { hand } = await open(build);
  expect(Lite.ui.hasUIForm('endForm')).toBe(false);
  await end(hand, true);
  // Asks for the screen again without a result, as happens when it is built in advance. The win
  // that is already showing must survive this.
  Lite.ui.pushUIForm('endForm', null);
  await settle();
  expect(hand.find('endForm').child('view/win')!.active).toBe(true);
});

test('starting a level closes the home screen and the result screen', async () => {
  const { hand } = await open(build);
  await end(hand, true);
  // Going home first leaves the home screen open, so that starting a level has something to close.
  Lite.myGame.gameOverReturnHome();
  await settle();
  await enterScene(build);
  expect(SCREENS.filter((name) => Lite.ui.hasUIForm(name))).toEqual(['gameForm']);
});

test('the result screen adapts when the phone is rotated', async () => {
  // The world is shared between tests. Registered before the first change, this restores its shape
  // even if an expectation fails.
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  const { hand } = await open(build);
  await end(hand, true);
  const view = hand.find('endForm').child('view')!;
  const scales = [1.2, 2.2].map((aspect) => {
    world.resize(aspect);
    return view.scale;
  });
  // On the narrow screen the view shrinks to fit. On the wide one it keeps its full size and does
  // not grow beyond 1.
  expect(scales).toEqual([900 / 1334, 1]);
});
