// The one way to a rewarded video, whatever the game runs in.

import { host, VIDEO_MESSAGE, type VideoOutcome } from '../../host';
import { FMJava } from './android/FMJava';

export const GamePlatform = {
  /** Whether the game runs as the Android app. */
  get is_Android() {
    return host.androidApp !== undefined;
  },

  /** A video was asked for, and the game goes on until it comes. (Other hosts than the app hold the game.) */
  get isVideoAwaited() {
    return FMJava.isVideoAwaited;
  },

  /**
   * `closed` gets true when the video was watched to its end; `failed` runs when none could be played. No request is
   * answered twice. In the Android app some are not answered at all: the second of two at once, and one that still
   * waits when the next comes.
   */
  showRewardedVideoAd(closed: (finished: boolean) => void, failed: () => void) {
    if (this.is_Android) return FMJava.showRewardedVideoAd(closed, failed);
    host
      .showVideo()
      .catch((): VideoOutcome => 'failed')
      .then((outcome) => (outcome === 'failed' ? failed() : closed(outcome === 'finished')));
  },

  /** Shows a video. Watched to its end it gives the reward; otherwise a toast tells why there is none. */
  offerVideo(reward: () => void) {
    this.showRewardedVideoAd(
      (finished) => (finished ? reward() : host.toast(VIDEO_MESSAGE.ERR)),
      () => host.toast(VIDEO_MESSAGE.NOTEND),
    );
  },
};
