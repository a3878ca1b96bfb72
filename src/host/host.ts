// The platform API: what the game needs from the environment in which it runs. One implementation is chosen at the
// start.

export type VideoOutcome = 'finished' | 'closed' | 'failed';

export interface Storage {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  /** Calls `run` when the data may have been changed from outside, by the game in another window. */
  onForeignChange?(run: () => void): void;
}

export interface Host {
  /** "tt" is the short-video host, "qq" the mini-program host. Otherwise "web" or "android". */
  readonly platform: string;
  /** "oppo" on the host of that name, otherwise "web". */
  readonly module: string;
  readonly config: {
    /** URL prefix of files that can change without a new release. It ends with a slash. */
    contentServer: string;
    byte: { version: string };
    /** For future games: if above 0, clearing a checkbox opens a video offer. */
    checkBoxMistouch?: number;
  };
  readonly storage: Storage;
  /** Services of the short-video host. Undefined on other platforms. */
  readonly shortVideo?: ShortVideo;
  /** Static methods of the Android app around the game. Undefined on other platforms. */
  readonly androidApp?: AndroidApp;

  toast(text: string): void;
  prepareVideo(): void;
  /** Plays one rewarded video. Resolves exactly once, and never rejects. */
  showVideo(): Promise<VideoOutcome>;
  /** Reports an analytics event. */
  report(point: string, details?: Record<string, string | number>): void;
  loadRemote(address: string): Promise<unknown>;
  /** Called when the first picture is on the screen, so that the page can remove its placeholder. */
  onFirstPicture?(): void;
  /** Called when the player does not want to wait any longer: aborts stalled downloads, which are then retried. */
  hurry?(): void;
  /** Leaves the game. Returns false if the platform does not support this. */
  quit(): boolean;

  // ---- for future games: used only by `templates/`.

  /** Returns the banner's ID, or -1 if there is none. */
  preloadBanner(): number;
  hideBanner(): void;
  /** Advertisements around the game, if the platform has any. */
  readonly adverts?: {
    show(place: 'rotate'): void;
    hide(): void;
    /** Opens a page of advertisements. */
    openSite(site: string): void;
  };
}

interface Outcome<Result = unknown> {
  success?(result: Result): void;
  fail?(error: { errMsg?: string }): void;
}

export interface Recorder {
  onStart(run: () => void): void;
  onStop(run: (result: { videoPath: string }) => void): void;
  start(options: { duration: number }): void;
  stop(): void;
  pause(): void;
  resume(): void;
}

export interface ShortVideo {
  getGameRecorderManager(): Recorder | null | undefined;
  shareAppMessage(
    message: Outcome & {
      channel: string;
      templateId: string;
      extra: { videoPath: string; withVideoId: boolean; videoTopics: string[] };
    },
  ): void;
  openAwemeUserProfile(options: Outcome): void;
  showFavoriteGuide(options: Outcome<{ isFavorited: boolean }> & { type: string }): void;
  addShortcut(options: Outcome): void;
  /** Passes the player's ID to `success` if the host's login service knows the player. */
  login?(options: Outcome<{ userUid?: string | number }>): void;
  /** Asks the player for permission to send these messages. The result is "accept" or "reject" for each. */
  requestSubscribeMessage?(options: Outcome<Record<string, string>> & { tmplIds: string[] }): void;
  checkShortcut(options: Outcome<{ status?: { exist?: unknown } }>): void;
}

export interface AndroidApp {
  call(method: 'showRewardedVideoAd' | 'show_FullScreenVideo' | 'showInterstitialAd' | 'taptapInitOnly'): void;
}

/** Messages to the player when a rewarded video gives no reward. */
export const VIDEO_MESSAGE = {
  /** The video was closed too early. */
  ERR: '视频没有看完，拿不到奖励哦~',
  /** No video could be played. */
  NOTEND: '视频暂时放不出来，等会儿再试试吧',
};

export let host: Host;

export function useHost(next: Host) {
  host = next;
}

/** The services of the short-video host, or undefined on other platforms. */
export const shortVideo = () => (host.platform === 'tt' ? host.shortVideo : undefined);

/** Whether the game runs in a plain browser, without an app around it. */
export const isPlainBrowser = () => host.platform === 'web' && host.module === 'web';
