// The services of the short-video host: recording, sharing, following, favourites and desktop shortcuts.

import { describe, expect, test, vi } from 'vitest';
import { type Label, TOUCH_END, world } from '../../src/engine';
import { bus, type ShortVideo } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { NetMgr } from '../../src/script/platform/shortVideo/NetMgr';
import { AGREED, notes, settle, start, testHost, until } from '../support/game';

/**
 * Both the outcome of a request and the name of the callback that is called for it.
 */
type Answer = 'success' | 'fail';

/** A host that answers each request at once, with the result that the test has chosen. */
function hostOf(recorder = true, told: Record<string, object> = {}) {
  const calls: string[] = [];
  const answers: Record<string, Answer> = {};
  let stopped: (result: { videoPath: string }) => void = () => {};
  // Separates the callbacks from the other options, because functions can't be compared as JSON,
  // and notes the rest. It answers before it returns, with `success` unless `answers` says
  // otherwise. `answers` is read on each call, so a test can change the outcome midway.
  const service = (name: string) => (options: Record<Answer, ((result: object) => void) | undefined>) => {
    const { success, fail, ...rest } = options;
    calls.push(`${name} ${JSON.stringify(rest)}`);
    if ((answers[name] ?? 'success') === 'success') success?.({ isFavorited: true, ...told[name] });
    else fail?.({ errMsg: 'no' });
  };
  const tool = {
    onStart: () => {},
    // Keeps the callback for `filmIsReady`. `stop` only notes the call, so a test decides when the
    // recorded file arrives.
    onStop: (run: typeof stopped) => void (stopped = run),
    start: ({ duration }: { duration: number }) => calls.push(`start ${duration}`),
    stop: () => calls.push('stop'),
    pause: () => calls.push('pause'),
    resume: () => calls.push('resume'),
  };
  const shortVideo = {
    // A host can lack a recorder; it then returns null here, while the other services still work.
    getGameRecorderManager: () => (recorder ? tool : null),
    ...Object.fromEntries(
      [
        'shareAppMessage',
        'openAwemeUserProfile',
        'showFavoriteGuide',
        'addShortcut',
        'login',
        'requestSubscribeMessage',
      ].map((name) => [name, service(name)]),
    ),
    checkShortcut() {},
  } as unknown as ShortVideo;
  // The arrow function reads `stopped` when it is called, so it uses the callback that the game
  // registered after this object was made.
  return { calls, answers, shortVideo, filmIsReady: () => stopped({ videoPath: 'film.mp4' }) };
}

/**
 * Gives undefined if there is no toast node at all, so a test can also check that no message was
 * shown.
 */
const toast = async () => {
  await settle();
  return (world.scene.find('txtMsg') as { text?: string } | null)?.text;
};

async function begin(saved: Record<string, string> = {}, recorder = true, told?: Record<string, object>) {
  const service = hostOf(recorder, told);
  const host = await start(testHost({ ...AGREED, ...saved }, { platform: 'tt', shortVideo: service.shortVideo }));
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  // Drops what the start itself has requested, such as the login. The array is emptied in place
  // because the services keep writing to the same one.
  service.calls.length = 0;
  return { ...service, host };
}

describe('recording', () => {
  test('runs during the level, and the video can be shared', async () => {
    const { calls, answers, filmIsReady } = await begin();
    const told = vi.fn();
    bus.sendEventImmediately('GAME_STATE_START', 5);
    await until(() => Lite.myGame.map, 'the level');
    Lite.myGame.pauseGame({ isRecord: true });
    // The second pause must not reach the recorder: the list below has a single `pause`.
    Lite.myGame.pauseGame({ isRecord: true });
    Lite.myGame.resumeGame({ isRecord: true });
    Lite.myGame.stopRecoder();
    expect(calls).toEqual(['start 300', 'pause', 'resume', 'stop']);
    // The recorder was stopped, but the file isn't there yet, so sharing is refused with a toast
    // and `told` isn't called. That is why `told` has two calls for three attempts up to the
    // failed one.
    Lite.myGame.share(told);
    expect(await toast()).toBe('录屏时间过短，无法分享！');
    filmIsReady();
    Lite.myGame.share(told);
    expect(await toast()).toBe('分享成功！');
    expect(calls.at(-1)).toMatch(
      /^shareAppMessage {"channel":"video",.*"extra":{"videoPath":"film.mp4","withVideoId":true,/,
    );
    answers.shareAppMessage = 'fail';
    Lite.myGame.share(told);
    expect(await toast()).toBe('分享失败！');
    expect(told.mock.calls).toEqual([[true], [false]]);
    // A new try discards the old video, so sharing is refused again until another file arrives.
    bus.sendEventImmediately('GAME_STATE_REPLAY', 5);
    Lite.myGame.share(told);
    expect(await toast(), 'the video of the previous try is deleted').toBe('录屏时间过短，无法分享！');
    expect(notes).toEqual(expect.arrayContaining(['---开始录屏---', '---停止录屏---', '---录屏结束---']));
  });

  test('is skipped if the host has no recorder', async () => {
    await begin({}, false);
    bus.sendEventImmediately('GAME_STATE_REPLAY', 5);
    Lite.myGame.stopRecoder();
    Lite.myGame.share();
    expect(await toast()).toBe('录屏时间过短，无法分享！');
  });
});

test('following the account is rewarded only once', async () => {
  // Asks twice in a row, to show whether the second request still opens the profile.
  const follow = () => {
    Lite.myGame.followTTCount();
    Lite.myGame.followTTCount();
  };
  const { calls, answers, host } = await begin();
  follow();
  expect(calls, 'while it is not offered').toEqual([]);
  Lite.myGame.isOpenTTWwitch = 1;
  answers.openAwemeUserProfile = 'fail';
  follow();
  // A failed visit gives nothing and doesn't use up the chance: both requests reach the host, and
  // the energy stays 3.
  expect([calls.length, Lite.data.getPower()]).toEqual([2, 3]);
  answers.openAwemeUserProfile = 'success';
  follow();
  // The first request succeeds and adds 3 energy, 3 + 3 = 6. The second is ignored, so the total
  // number of calls rises from 2 to 3.
  expect([calls.length, Lite.data.getPower()]).toEqual([3, 6]);

  const later = await begin(Object.fromEntries(host.saved));
  Lite.myGame.isOpenTTWwitch = 1;
  follow();
  // After a restart the profile opens once more, but the reward is remembered in the saved data
  // and the energy stays 6.
  expect([later.calls.length, Lite.data.getPower()]).toEqual([1, 6]);
});

test('asking for a favourite and adding a desktop shortcut report their results', async () => {
  const { calls, answers } = await begin();
  const favourite = vi.fn();
  Lite.myGame.onCollection(favourite);
  answers.showFavoriteGuide = 'fail';
  Lite.myGame.onCollection(favourite);
  // Only a success calls the callback. The failure leaves a note in the log, so a caller can't
  // wait for an answer in that case.
  expect(favourite.mock.calls).toEqual([[true]]);
  expect(calls[0]).toBe('showFavoriteGuide {"type":"customize"}');
  expect(notes.at(-1)).toBe('自定义弹窗展示失败');
  Lite.myGame.addToZM();
  expect(await toast()).toBe('添加桌面成功');
  answers.addShortcut = 'fail';
  Lite.myGame.addToZM();
  expect(await toast()).toBe('添加桌面失败');
});

test.each([
  [{ userUid: 20431 }, 'ID:20431'],
  [{ userUid: '7' }, 'ID:7'],
  [{ code: 'xyz' }, null],
])('a login that returns %j shows %j in the settings', async (login, line) => {
  await begin({}, true, { login });
  Lite.entity.showEntity('musicSetting', Lite.ui.canvas, null);
  const label = world.scene.find('labID') as Label;
  // Without a `userUid` the label is switched off rather than left with an empty ID. A number and
  // a string give the same form of text.
  expect(label.active ? label.text : null).toBe(line);
});

// The host can report success although the player refused. The answer for the template decides, so
// `reject` must show the same words as a failed request.
test.each<[Answer, Record<string, string>, string]>([
  ['success', { 'tidora-news': 'accept' }, '订阅成功！'],
  ['success', { 'tidora-news': 'reject' }, '订阅失败！'],
  ['fail', {}, '订阅失败！'],
])('a subscription that ends with %s and %j shows %j', async (answer, requestSubscribeMessage, words) => {
  const { calls, answers } = await begin({}, true, { requestSubscribeMessage });
  answers.requestSubscribeMessage = answer;
  world.scene.find('btnSubscribe')!.emit(TOUCH_END);
  expect(calls).toEqual(['requestSubscribeMessage {"tmplIds":["tidora-news"]}']);
  expect(await toast()).toBe(words);
});

test('on other platforms, the services of the short-video host do nothing', async () => {
  const { shortVideo, calls } = hostOf();
  // The services are present, but the platform isn't `tt`. The platform has to decide, so a check
  // for the mere presence of `shortVideo` would not be enough.
  await start(testHost(AGREED, { shortVideo }));
  Lite.myGame.isOpenTTWwitch = true;
  Lite.myGame.followTTCount();
  Lite.myGame.share();
  Lite.myGame.onCollection();
  Lite.myGame.addToZM();
  NetMgr.Instance.onGameSubscribe();
  expect([calls, NetMgr.Instance.loginData, await toast()]).toEqual([[], null, undefined]);
});
