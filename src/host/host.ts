// What the place that the game runs in gives it. One of them is chosen at the start.

export type VideoOutcome = 'finished' | 'closed' | 'failed';

export interface Storage {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  /** Told when somebody else may have written: the game in another window. */
  onForeignChange?(run: () => void): void;
}

export interface Host {
  /** "tt" is the short-video host, "qq" the mini-program host; elsewhere "web" or "android". */
  readonly platform: string;
  /** The kind of program that the game is wrapped in, "oppo" among them. */
  readonly module: string;
  readonly config: {
    /** Begins the addresses of files on the game's content server; empty where there is none. */
    contentServer: string;
    byte: { version: string };
    /** For games to come: above 0, who takes a tick away is offered a video. */
    checkBoxMistouch?: number;
  };
  readonly storage: Storage;
  /** The services of the short-video host, where it is there. */
  readonly shortVideo?: ShortVideo;
  /** The static methods of the Android app around the game, where there is one. */
  readonly androidApp?: AndroidApp;

  toast(text: string): void;
  prepareVideo(): void;
  /** Plays one rewarded video and tells how it went, exactly once. */
  showVideo(): Promise<VideoOutcome>;
  /** A point of the game's analytics. */
  report(point: string, details?: Record<string, string | number>): void;
  loadRemote(address: string): Promise<unknown>;
  /** The game can be seen: whatever has stood in its place may go. */
  onFirstPicture?(): void;
  /** The player does not want to wait any longer: what the line is silent about is asked for anew. */
  hurry?(): void;
  /** Leaves the game; false where the host cannot. */
  quit(): boolean;

  // ---- for games to come: only `templates/` asks for them.

  /** Answers the banner's number, or -1 where there is none. */
  preloadBanner(): number;
  hideBanner(): void;
  /** Advertisements around the game, where the host has any. */
  readonly adverts?: {
    show(place: 'rotate'): void;
    hide(): void;
    /** A page of them. */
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
  /** Players have a number there once the host's login service knows them. */
  login?(options: Outcome<{ userUid?: string | number }>): void;
  /** Asks the player which of these messages may be sent; the answer tells "accept" or "reject" for each. */
  requestSubscribeMessage?(options: Outcome<Record<string, string>> & { tmplIds: string[] }): void;
  checkShortcut(options: Outcome<{ status?: { exist?: unknown } }>): void;
}

export interface AndroidApp {
  call(method: 'showRewardedVideoAd' | 'show_FullScreenVideo' | 'showInterstitialAd' | 'taptapInitOnly'): void;
}

/** The host's words for a rewarded video that gives nothing. */
export const VIDEO_MESSAGE = {
  /** Closed before its end. */
  ERR: '视频没有看完，拿不到奖励哦~',
  /** No video could be played. */
  NOTEND: '视频暂时放不出来，等会儿再试试吧',
};

export let host: Host;

export function useHost(next: Host) {
  host = next;
}

/** The services of the short-video host, if the game runs there. */
export const shortVideo = () => (host.platform === 'tt' ? host.shortVideo : undefined);

/** Nothing is around the game but a browser. */
export const isPlainBrowser = () => host.platform === 'web' && host.module === 'web';
