// The bridge to the Android app around the game. The app calls back through the global object `FMJava`.

import { clock, log } from '../../../engine';
import { host } from '../../../host';

type Closed = (finished: boolean) => void;

/** A second request within this time counts as the same tap and is ignored. */
const SAME_TAP_MS = 3000;
const VIDEO_TIMEOUT_MS = 15_000;
const SECONDS_BETWEEN_INTERSTITIALS = 60;

/** Kept until the next request, because the app may first report a video as closed, and then as finished. */
let onClose: Closed | null = null;
let onFailed: (() => void) | null = null;
let isAnswered = true;
let requestedAt = Number.NEGATIVE_INFINITY;
let interstitialAt = Number.NEGATIVE_INFINITY;

function request(method: 'showRewardedVideoAd' | 'show_FullScreenVideo', close: Closed, fail: () => void) {
  onClose = close;
  onFailed = fail;
  isAnswered = false;
  log.info('播放激励视频');
  host.androidApp?.call(method);
}

export const FMJava = {
  /** Whether the app is loading or playing a video. False after `VIDEO_TIMEOUT_MS` without an answer. */
  get isVideoAwaited() {
    return !isAnswered && Math.abs(clock.now() - requestedAt) < VIDEO_TIMEOUT_MS;
  },

  showRewardedVideoAd(close: Closed, fail: () => void) {
    if (Math.abs(clock.now() - requestedAt) < SAME_TAP_MS) return;
    requestedAt = clock.now();
    request('showRewardedVideoAd', close, fail);
  },

  InitSdk() {
    host.androidApp?.call('taptapInitOnly');
  },

  listener_Video_finish() {
    log.info(' 回调  激励视频播放成功');
    isAnswered = true;
    onClose?.(true);
  },

  listener_Video_Close() {
    log.info(' 回调  视频播放关闭');
    isAnswered = true;
    onClose?.(false);
  },

  listener_Video_Error() {
    log.info(' 回调  激励视频播放错误');
    isAnswered = true;
    onFailed?.();
  },

  // ---- for future games: full-screen advertisements. This game does not show them.

  show_FullScreenVideo: (close: Closed, fail: () => void) => request('show_FullScreenVideo', close, fail),

  /** Shows at most one advertisement per minute. */
  showInterstitialAd() {
    const now = clock.now();
    if (Math.round(Math.abs(now - interstitialAt) / 1000) <= SECONDS_BETWEEN_INTERSTITIALS) return;
    interstitialAt = now;
    host.androidApp?.call('showInterstitialAd');
  },
};

Object.assign(globalThis, { FMJava });
