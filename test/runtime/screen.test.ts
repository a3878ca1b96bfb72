// The game screen around a level: buttons, hint pages, sharing window, replay and the way to the next level.

import { describe, expect, onTestFinished, test } from 'vitest';
import { type Sprite, TOUCH_END, world } from '../../src/engine';
import { bus, type ShortVideo } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { AGREED, network, settle, testHost, until } from '../support/game';
import { enterWithHand } from '../support/levels';
import { AFTER_PLAIN, listen, open, PLAIN, provide, scene, thing } from './level';

/**
 * Item `a` starts far from its place and stays there, so the level keeps running until a test ends
 * it.
 */
const build = scene({ things: [thing('a', -300)], places: [thing('a', 300)], litter: [thing('b', -300, 200)] });
const WITH_FOUR_PAGES = 58;

describe('the hint', () => {
  test('costs one video in each attempt at the level, and is free after that', async () => {
    const { hand, host } = await open(build);
    // Returns whether the hint opened and how many videos have been shown so far. It closes the
    // hint again, so that the next look starts from the same state.
    const look = async () => {
      hand.tap('btnTips');
      await settle();
      const isOpen = Lite.entity.getAllEntity('tipsNode').length === 1;
      if (isOpen) hand.tap('tipsNode/view/btnClose');
      return [isOpen, host.videos];
    };
    host.video = 'closed';
    // A video that is closed early counts as shown but does not open the hint.
    expect(await look()).toEqual([false, 1]);
    host.video = 'finished';
    expect(await look()).toEqual([true, 2]);
    // The total stays at 2, so the second look in the same attempt was free.
    expect(await look()).toEqual([true, 2]);
    expect(Lite.data.getUserLevel()[PLAIN]!.videoTips).toBe(true);
    bus.sendEventImmediately('GAME_STATE_REPLAY', PLAIN);
    // The buttons come back about one second after a replay, so a tap before that would not reach
    // the hint.
    hand.wait(1.2);
    expect(await look()).toEqual([true, 3]);
  });

  test('has arrows to the previous and the next page', async () => {
    const { hand } = await open(build, WITH_FOUR_PAGES);
    hand.tap('btnTips');
    await settle();
    const arrows = () => ['btnLeft', 'btnRight'].filter((name) => hand.find('tipsNode/view').child(name)!.active);
    const seen = [arrows()];
    // Three steps lead from the first page to the fourth, and one leads back to the third.
    for (const name of ['btnRight', 'btnRight', 'btnRight', 'btnLeft']) {
      hand.tap(name);
      seen.push(arrows());
    }
    const both = ['btnLeft', 'btnRight'];
    // The first page has no arrow to the left and the last none to the right. The pages between
    // them have both.
    expect(seen).toEqual([['btnRight'], both, both, ['btnLeft'], both]);
  });
});

test('while the picture of a hint is loading, the hint of the last level is not shown', async () => {
  const { hand } = await enterWithHand(5);
  const look = async () => {
    hand.tap('btnTips');
    await settle();
    return (hand.find('imgTips') as Sprite).picture?.name;
  };
  // The old picture must really have been shown, or its absence later would prove nothing.
  expect(await look()).toBe('bigImg/level5Tips');
  bus.sendEventImmediately('GAME_STATE_OVER', null);
  bus.sendEventImmediately('GAME_STATE_START', 3);
  // The next level is built asynchronously, so its map has to be there before the hint is opened.
  await until(() => Lite.myGame.map?.poolName === 'level3', 'the next level');
  hand.wait(1.5);
  let arrive = () => {};
  const arrival = new Promise<void>((done) => (arrive = done));
  // The promise has already replaced `arrive` by now, so this registers the function that resolves
  // it. If an expectation fails, no load is left waiting.
  onTestFinished(arrive);
  // Every load now hangs until `arrive` is called, which keeps the picture of level 3 on its way
  // for as long as needed.
  network.bring = () => arrival;
  // No picture at all is right here. The one of level 5 would give a wrong hint.
  expect(await look()).toBeUndefined();
  arrive();
  await settle();
  expect((hand.find('imgTips') as Sprite).picture?.name).toBe('bigImg/level3Tips');
});

test('a happy cat hides the clock, and the level shows how many stars are still possible', async () => {
  // Here a lost star stays in its slot and becomes transparent, so opacity is counted, unlike on
  // the result screen.
  const lit = () =>
    world.scene
      .find('starsLeft')!
      .find('starNode')!
      .children.filter((s) => s.child('star')!.opacity > 0);
  // The time of the cat has to be in the saved data before the level opens, because the level then
  // shows stars in place of the clock.
  const { hand } = await open(build, PLAIN, testHost({ ...AGREED, CAT_TOOLS_TIME: '{"10001":300}' }));
  expect([hand.findAll('btnAddCountdownTime').length, lit().length]).toEqual([0, 3]);
  // The time runs on during the wait of 2.5 seconds: 91 falls below 90 and costs the third star,
  // 46 falls below 45 and costs the second. The last star stays even at 0.
  for (const [left, stars] of [
    [91, 2],
    [46, 1],
    [0, 1],
  ] as const) {
    Lite.myGame.starCountdownTime = left;
    hand.wait(2.5);
    expect(lit()).toHaveLength(stars);
  }
  bus.sendEventImmediately('GAME_STATE_REPLAY', PLAIN);
  hand.wait(0.5);
  // A new attempt starts with the full time, so all three stars are possible again.
  expect(lit()).toHaveLength(3);
  const plain = await open(build);
  expect(plain.hand.findAll('starsLeft'), 'not together with a clock').toEqual([]);
});

test('the buttons are visible while the level is running, and the clock ticks in the last seconds', async () => {
  const { hand, map } = await open(build);
  const bar = hand.find('btnNode');
  // Close to the end, so that three seconds are enough to reach the ticking part.
  map.countdownNum = 12;
  const heard = listen();
  hand.wait(3);
  expect(hand.find('labCountdown')).toHaveProperty('text', '00a09');
  // Three seconds pass but there are two ticks, so the first of these seconds is still silent.
  expect(heard.map(([, what]) => what)).toEqual(['钟表', '钟表']);
  hand.tap('btnAddCountdownTime');
  await settle();
  // The 9 seconds that were left plus 60 from the video.
  expect(map.countdownNum).toBe(69);
  map.onGameOver(true);
  expect(bar.active).toBe(false);
  bus.sendEventImmediately('GAME_STATE_REPLAY', PLAIN);
  // At 0.9 seconds the buttons are still hidden and at 1.1 they are back, which places their
  // return at about one second after the replay.
  hand.wait(0.9);
  expect(bar.active).toBe(false);
  hand.wait(0.2);
  expect(bar.active).toBe(true);
});

test.each(['btnHome', 'btnTips', 'btnNext'])('%s can be pressed at its edge, although it shrinks', async (name) => {
  const { hand } = await open(build);
  const button = hand.find('btnNode').find(name)!;
  // Not all of these buttons are visible in a level that has just started, so the button is
  // switched on by hand.
  button.active = true;
  let presses = 0;
  button.on(TOUCH_END, () => void presses++);
  // Measured before the press, at full size. The finger lands 4 units inside the corner, which a
  // shrunken button may no longer cover when the finger lifts.
  const { right, top } = button.box();
  const finger = hand.press(button.toWorld({ x: right - 4, y: top - 4 }));
  hand.wait(0.2);
  expect(button.scale).toBeLessThan(1);
  finger.lift();
  expect(presses).toBe(1);
});

test.each(['winIn', 'loseIn'] as const)('after `%s`, neither time nor a hint is sold', async (decides) => {
  const { hand, host, map } = await open(scene({ places: [thing('a')] }));
  // The outcome is fixed now but takes effect 3 seconds later. The taps below fall into that gap.
  map[decides](3);
  for (const button of ['btnAddCountdownTime', 'btnTips']) hand.tap(button);
  await settle();
  expect([host.videos, Lite.entity.getAllEntity('tipsNode')]).toEqual([0, []]);
  // Just past the 3 seconds, when the level must be over with the outcome that was announced.
  hand.wait(3.1);
  expect(map.isWon).toBe(decides === 'winIn');
  expect(map.isOver).toBe(true);
});

test("the cat's tail sweeps over a lost level, unless `COUNTDOWN_OVER` is sent with `true`", async () => {
  const { hand } = await open(build);
  const tail = () => hand.find('gameForm').child('tailNode')!.active;
  // With `true` the event leaves the screen as it is: no tail, and the buttons stay.
  bus.sendEventImmediately('COUNTDOWN_OVER', true);
  expect([tail(), hand.find('btnNode').active]).toEqual([false, true]);
  // This event shows the tail alone. The buttons stay, in contrast to `COUNTDOWN_OVER` with `null`
  // below.
  bus.sendEventImmediately('ONLY_SHOW_TAIL', null);
  expect([tail(), hand.find('btnNode').active]).toEqual([true, true]);
  // The first sweep has to end here, or the tail seen after the next event could still be the old
  // one.
  hand.wait(0.7);
  bus.sendEventImmediately('COUNTDOWN_OVER', null);
  expect([tail(), hand.find('gameForm').child('btnNode')!.active]).toEqual([true, false]);
  hand.wait(0.7);
  expect(tail()).toBe(false);
});

test('a message beside the buttons disappears with its level', async () => {
  const { hand } = await open(build);
  const bar = hand.find('btnNode');
  // The message would last 3 seconds. No time passes before the last check, so it can disappear
  // only through the replay.
  Lite.entity.showEntity('tips', bar, { str: '看看提示吧', y: 0, delayTime: 3 });
  const said = () => bar.children.some(({ name }) => name === 'tips');
  expect(said()).toBe(true);
  bus.sendEventImmediately('GAME_STATE_REPLAY', PLAIN);
  expect(said()).toBe(false);
});

test('the button to the next level costs a video and one energy', async () => {
  const { hand, host } = await open(build);
  provide(build, AFTER_PLAIN);
  hand.find('btnNode').find('btnNext')!.active = true;
  // Returns the level, the energy that is left and the number of videos, after enough time for a
  // new level to start.
  const next = async () => {
    hand.tap('btnNext');
    await settle();
    hand.wait(4);
    return [Lite.myGame.gameLevel, Lite.data.getPower(), host.videos];
  };
  Lite.data.setPower(0);
  // Energy is checked first: with none left, no video is shown, and the window for more energy
  // opens.
  expect(await next()).toEqual([PLAIN, 0, 0]);
  expect(Lite.entity.getAllEntity('powerWindow')).toHaveLength(1);
  Lite.entity.hideAllEntity('powerWindow');
  Lite.data.setPower(2);
  host.video = 'failed';
  // The video was shown but failed, so the level stays and the energy is not taken.
  expect(await next()).toEqual([PLAIN, 2, 1]);
  host.video = 'finished';
  expect(await next()).toEqual([AFTER_PLAIN, 1, 2]);
  expect([Lite.myGame.isGameOver, hand.find('btnNode').active]).toEqual([false, true]);
});

describe('the sharing window', () => {
  // Holds the callback that the game passes to `onStop`. Until then it does nothing.
  let film = (_film: { videoPath: string }) => {};
  const recorder = {
    onStart() {},
    onStop: (run: typeof film) => void (film = run),
    start() {},
    // The arrow function looks up `film` when it is called, so it reaches the callback that was
    // registered later. The film arrives at once.
    stop: () => film({ videoPath: 'film.mp4' }),
  };
  const shareAppMessage = ({ success }: { success: () => void }) => success();
  // Just the two members that are needed here, hence the cast.
  const shortVideo = { getGameRecorderManager: () => recorder, shareAppMessage } as unknown as ShortVideo;

  test.each(['btnClose', 'btnShare'])('leads to the result screen with %s', async (name) => {
    const { hand, map } = await open(build, PLAIN, testHost(AGREED, { platform: 'tt', shortVideo }));
    map.onGameOver(true);
    hand.wait(5);
    await settle();
    // After a win the result screen waits until the player has dealt with the sharing window.
    expect(Lite.ui.hasUIForm('endForm')).toBe(false);
    // Closing and sharing must both lead on, and sharing succeeds at once here.
    hand.tap(`shareWindow/view/${name}`);
    await settle();
    expect(hand.find('endForm').child('view/win')!.active).toBe(true);
    expect(Lite.entity.getAllEntity('shareWindow')).toEqual([]);
  });
});
