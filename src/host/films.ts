// Shows rewarded videos on platforms that provide `createRewardedVideoAd`.

import { log } from '../engine';
import type { Host, VideoOutcome } from './host';
import { settings } from './settings';

interface RewardedVideo {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  onClose(run: (how?: { isEnded?: boolean }) => void): void;
  onError(run: (error: unknown) => void): void;
}

export interface Films {
  createRewardedVideoAd?(options: { adUnitId: string }): RewardedVideo;
}

const VIDEO_TIMEOUT_MS = 15_000;

/** `hold` pauses the game, its sound and touches. It returns a function that resumes them. */
export function hostFilms(page: Films, hold: () => () => void): Pick<Host, 'prepareVideo' | 'showVideo'> {
  let film: RewardedVideo | undefined;
  let isShown = false;
  let answer: ((outcome: VideoOutcome) => void) | undefined;

  /** Creates the video object. The host reuses it for every showing. */
  function prepareVideo() {
    if (film) return;
    film = page.createRewardedVideoAd?.({ adUnitId: settings.videoUnit });
    film?.onClose((how) => answer?.(how?.isEnded === false ? 'closed' : 'finished'));
    film?.onError((error) => {
      log.warn('rewarded video', error);
      if (isShown) answer?.('failed');
    });
  }

  /** Shows the video, and loads it first if needed. */
  const show = async (video: RewardedVideo) => {
    await video.show().catch(() => video.load().then(() => video.show()));
    isShown = true;
  };

  return {
    prepareVideo,
    async showVideo() {
      prepareVideo();
      if (!film || answer) return 'failed';
      const goOn = hold();
      isShown = false;
      const outcome = new Promise<VideoOutcome>((done) => {
        answer = done;
      });
      const giveUp = setTimeout(() => isShown || answer?.('failed'), VIDEO_TIMEOUT_MS);
      show(film).catch(() => answer?.('failed'));
      try {
        return await outcome;
      } finally {
        clearTimeout(giveUp);
        answer = undefined;
        goOn();
      }
    },
  };
}
