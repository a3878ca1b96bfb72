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

  /** Shows the video, and loads it first if needed. If this takes too long, the next request shows it. */
  const show = async (video: RewardedVideo, isAwaited: () => boolean) => {
    await video.show().catch(async () => {
      await video.load();
      if (!isAwaited()) throw new Error('the video came too late');
      await video.show();
    });
    isShown = true;
  };

  return {
    prepareVideo,
    async showVideo() {
      prepareVideo();
      const video = film;
      if (!video || answer) return 'failed';
      const goOn = hold();
      isShown = false;
      const outcome = new Promise<VideoOutcome>((done) => {
        answer = done;
        show(video, () => answer === done).catch(() => done('failed'));
      });
      const giveUp = setTimeout(() => isShown || answer?.('failed'), VIDEO_TIMEOUT_MS);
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
