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
   * `closed` gets true when the video was watched to its end; `failed` runs when none could be played. The Android app
   * may report one video more than once, and some requests are not answered at all: the second of two at once, and one
   * that still waits when the next comes.
   */
  showRewardedVideoAd(closed: (finished: boolean) => void, failed: () => void) {
    if (this.is_Android) return FMJava.showRewardedVideoAd(closed, failed);
    host
      .showVideo()
      .catch((): VideoOutcome => 'failed')
      .then((outcome) => (outcome === 'failed' ? failed() : closed(outcome === 'finished')));
  },

  /** Shows a video. Watched to its end it gives the reward, once; otherwise a toast tells why there is none. */
  offerVideo(reward: () => void) {
    let [isRewarded, isTold] = [false, false];
    const refuse = (why: string) => {
      if (!isRewarded && !isTold) host.toast(why);
      isTold = true;
    };
    this.showRewardedVideoAd(
      (finished) => {
        if (!finished) return refuse(VIDEO_MESSAGE.ERR);
        if (isRewarded) return;
        isRewarded = true;
        reward();
      },
      () => refuse(VIDEO_MESSAGE.NOTEND),
    );
  },
};
