// Rewarded videos, in browsers and in the Android app.

import { beforeEach, describe, expect, test } from 'vitest';
import { world } from '../../src/engine';
import type { Host, VideoOutcome } from '../../src/host';
import { VIDEO_MESSAGE } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { GamePlatform } from '../../src/script/platform/GamePlatform';
import { AGREED, EXPECTED, finger, pass, settle, sleep, start, testHost, until } from '../support/game';

const APP_ANSWERS = {
  finished: 'listener_Video_finish',
  closed: 'listener_Video_Close',
  failed: 'listener_Video_Error',
} as const;

/** Windows ignore touches for this time after they have appeared, in seconds. */
const NOTICE = 0.6;

/** The object through which the app calls back. */
const { FMJava } = globalThis as unknown as {
  FMJava: typeof import('../../src/script/platform/android/FMJava').FMJava;
};

/** The Android app. It records the calls that it receives. */
function androidApp() {
  const asked: string[] = [];
  const host = testHost(AGREED, { platform: 'android', androidApp: { call: (method) => void asked.push(method) } });
  return { host, asked };
}

describe('an offer', () => {
  const outcomes: [VideoOutcome, string[]][] = [
    ['finished', ['reward']],
    ['closed', [VIDEO_MESSAGE.ERR]],
    ['failed', [VIDEO_MESSAGE.NOTEND]],
  ];

  test.each(outcomes)('in a browser with the outcome "%s" leads to %j', async (video, told) => {
    const host = await start(Object.assign(testHost(AGREED), { video }));
    GamePlatform.offerVideo(() => host.toasts.push('reward'));
    await settle();
    expect(host.toasts).toEqual(told);
  });

  test.each(outcomes)('in the app with the outcome "%s" leads to %j', async (video, told) => {
    const { host } = androidApp();
    await start(host);
    sleep(10);
    GamePlatform.offerVideo(() => host.toasts.push('reward'));
    expect(host.toasts).toEqual([]);
    FMJava[APP_ANSWERS[video]]();
    // After each outcome, the app also reports that the video was closed.
    FMJava.listener_Video_Close();
    expect(host.toasts).toEqual(told);
  });

  test('gives its reward once, even if the app sends several reports', async () => {
    const { host } = androidApp();
    await start(host);
    sleep(10);
    GamePlatform.offerVideo(() => host.toasts.push('reward'));
    for (const report of ['closed', 'finished', 'finished', 'closed'] as const) FMJava[APP_ANSWERS[report]]();
    expect(host.toasts).toEqual([VIDEO_MESSAGE.ERR, 'reward']);
  });

  test('counts an error of the host as a failed video', async () => {
    const showVideo: Host['showVideo'] = () => Promise.reject(EXPECTED);
    const host = await start(testHost(AGREED, { showVideo }));
    GamePlatform.offerVideo(() => host.toasts.push('reward'));
    await settle();
    expect(host.toasts).toEqual([VIDEO_MESSAGE.NOTEND]);
  });
});

describe('the Android app', () => {
  let asked: string[];

  beforeEach(async () => {
    const app = androidApp();
    await start(app.host);
    asked = app.asked;
  });

  test('keeps the offer open while the video is loading, unless this takes too long', async () => {
    await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
    pass(0.5);
    const close = () => {
      finger.tap(world.scene.find('powerWindow')!.find('btnClose')!);
      return Lite.entity.getAllEntity('powerWindow').length;
    };
    const ask = () => {
      sleep(10);
      Lite.entity.showEntity('powerWindow', Lite.ui.canvas.children.at(-1)!, { type: 1 });
      pass(NOTICE);
      finger.tap(world.scene.find('powerWindow')!.find('btnVideo')!);
    };
    ask();
    expect(close()).toBe(1);
    FMJava.listener_Video_Error();
    expect(close()).toBe(0);
    ask();
    expect(close()).toBe(1);
    sleep(15);
    expect(close()).toBe(0);
  });

  test.each([
    ['powerWindow', { type: 1 }, () => Lite.data.getPower(), 4],
    ['powerWindow', { type: 2 }, () => Lite.data.getInfinitePowerVideoNum(), 1],
    ['openLockAllLevelWindow', null, () => Lite.data.getOpenAllLevelVideoNum(), 1],
    ['videoLockLevelWindow', { ID: 27 }, () => Lite.data.getLevelIsLock(27), true],
  ] as const)('rewards a video that comes after %s %j was closed', async (name, data, gain, wanted) => {
    await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
    sleep(10);
    const offer = Lite.entity.showEntity(name, Lite.ui.canvas, data)!;
    pass(NOTICE);
    finger.tap(offer.btnVideo);
    sleep(15);
    while (offer.node.parent) {
      finger.tap(offer.btnClose);
      pass(1);
    }
    expect(gain()).not.toBe(wanted);
    FMJava.listener_Video_finish();
    expect(gain()).toBe(wanted);
    expect(Lite.entity.getAllEntity('prizeWindow')).toEqual([]);
  });

  /** Makes a request at each of these moments, in seconds. Returns the moments of the requests that reached the app. */
  const requestsAt = (moments: number[], request: () => void) => {
    sleep(1000);
    asked.length = 0;
    return moments.filter((moment, i) => {
      sleep(moment - (moments[i - 1] ?? 0));
      const before = asked.length;
      request();
      return asked.length > before;
    });
  };

  test('is initialised once', () => {
    expect(asked).toEqual(['taptapInitOnly']);
  });

  test('receives one request for two quick taps', () => {
    const request = () => GamePlatform.showRewardedVideoAd(Object, Object);
    expect(requestsAt([0, 1, 2.9, 3.5], request)).toEqual([0, 3.5]);
    expect(requestsAt([0, -3600], request), 'even after the clock was set back').toEqual([0, -3600]);
  });

  test('shows at most one interstitial per minute', () => {
    expect(requestsAt([0, 30, 60.4, 61, 100], FMJava.showInterstitialAd)).toEqual([0, 61]);
  });
});
