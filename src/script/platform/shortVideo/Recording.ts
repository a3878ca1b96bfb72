// Records levels as a video that the player can share. Only the short-video host supports this.

import { log } from '../../../engine';
import { type Recorder, settings, shortVideo } from '../../../host';
import { Lite } from '../../framework/Lite';

const GAME_TITLE = 'Tidora';

export class Recording {
  private _recoder: Recorder | null = null;
  private videoPath = '';
  private _isPauserRecord = false;
  private isRunning = false;

  /**
   * Call this before `startRecoder`. Without a recorder, the other methods still keep `isRunning`
   * up to date but record nothing, and `videoPath` stays empty.
   */
  initRecoder() {
    this._recoder = shortVideo()?.getGameRecorderManager() ?? null;
    this._recoder?.onStart(() => log.info('---录屏-onStart--'));
    this._recoder?.onStop(({ videoPath }) => {
      log.info('---录屏结束---');
      // The path arrives only with this callback, not when `stopRecoder` returns. Until then,
      // `share` finds an empty path and shows a toast instead.
      this.videoPath = videoPath;
    });
  }

  /** Starts a recording. If the player skips to the next level, the same recording continues. */
  startRecoder() {
    if (this.isRunning) return;
    this.isRunning = true;
    // Forgets the previous recording, so that `share` cannot send an old video while a new one is
    // running.
    this.videoPath = '';
    this._isPauserRecord = false;
    if (!this._recoder) return;
    log.info('---开始录屏---');
    this._recoder.start({ duration: 300 });
  }

  /**
   * An arrow function keeps `this` when the method is handed over as a callback. Clearing
   * `isRunning` lets the next `startRecoder` begin anew.
   */
  readonly stopRecoder = () => {
    this.isRunning = false;
    if (!this._recoder) return;
    log.info('---停止录屏---');
    this._recoder.stop();
  };

  pauseRecord() {
    // The flag makes a repeated pause do nothing, and `resumeRecord` acts only after a pause.
    if (!this._recoder || this._isPauserRecord) return;
    log.info('---暂停录屏---');
    this._isPauserRecord = true;
    this._recoder.pause();
  }

  resumeRecord() {
    if (!this._recoder || !this._isPauserRecord) return;
    log.info('---恢复录屏---');
    this._isPauserRecord = false;
    this._recoder.resume();
  }

  readonly share = (done?: (ok: boolean) => void) => {
    const host = shortVideo();
    if (!host) return;
    const { videoPath } = this;
    if (!videoPath) return Lite.ui.showToast('录屏时间过短，无法分享！');
    const end = (ok: boolean) => {
      Lite.ui.showToast(ok ? '分享成功！' : '分享失败！');
      done?.(ok);
    };
    host.shareAppMessage({
      channel: 'video',
      templateId: settings.shareTemplate,
      extra: { videoPath, withVideoId: true, videoTopics: [GAME_TITLE, GAME_TITLE] },
      success: () => end(true),
      fail: () => end(false),
    });
  };
}
