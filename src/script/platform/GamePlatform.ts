// Shows rewarded videos on every platform.

import { host, VIDEO_MESSAGE, type VideoOutcome } from '../../host';
import { FMJava } from './android/FMJava';

export const GamePlatform = {
  /** Whether the game runs as the Android app. */
  get is_Android() {
    return host.androidApp !== undefined;
  },

  /** Whether a video is still loading while the game continues. This happens only in the Android app. */
  get isVideoAwaited() {
    return FMJava.isVideoAwaited;
  },

  /**
   * Shows a rewarded video.
   * - `closed`: called when the video has ended, with true if the player watched it to the end
   * - `failed`: called if no video could be played
   *
   * On Android, these callbacks may be called more than once. `FMJava` ignores a second request within three seconds. A
   * later request replaces the callbacks of the previous request.
   */
  showRewardedVideoAd(closed: (finished: boolean) => void, failed: () => void) {
    if (this.is_Android) return FMJava.showRewardedVideoAd(closed, failed);
    host
      .showVideo()
      .catch((): VideoOutcome => 'failed')
      .then((outcome) => (outcome === 'failed' ? failed() : closed(outcome === 'finished')));
  },

  /** Shows a video. Calls `reward` once if the player watches it to the end. If not, a toast explains why. */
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
