// What the short-video host can do for the game: record a run, share it, let players follow its account, keep it at hand.
// Elsewhere none of it does anything.

import { log } from '../../../engine';
import { type Recorder, settings, shortVideo } from '../../../host';
import { Lite } from '../Lite';
import { BaseModule } from './BaseModule';

const GAME_TITLE = 'Tidora';

export class HostServices extends BaseModule {
  /** Switch of the remote file: following the game's account is offered. */
  isOpenTTWwitch: unknown = false;
  isHasFollowTT = false;
  private _recoder: Recorder | null = null;
  private videoPath = '';
  private _isPauserRecord = false;

  protected initRecoder() {
    this._recoder = shortVideo()?.getGameRecorderManager() ?? null;
    this._recoder?.onStart(() => log.info('---录屏-onStart--'));
    this._recoder?.onStop(({ videoPath }) => {
      log.info('---录屏结束---');
      this.videoPath = videoPath;
    });
  }

  protected startRecoder() {
    this.videoPath = '';
    this._isPauserRecord = false;
    if (!this._recoder) return;
    log.info('---开始录屏---');
    this._recoder.start({ duration: 300 });
  }

  stopRecoder() {
    if (!this._recoder) return;
    log.info('---停止录屏---');
    this._recoder.stop();
  }

  protected pauseRecord() {
    if (!this._recoder || this._isPauserRecord) return;
    log.info('---暂停录屏---');
    this._isPauserRecord = true;
    this._recoder.pause();
  }

  protected resumeRecord() {
    if (!this._recoder || !this._isPauserRecord) return;
    log.info('---恢复录屏---');
    this._isPauserRecord = false;
    this._recoder.resume();
  }

  /** Whether the host can share at all. */
  get canShare() {
    return shortVideo() !== undefined;
  }

  share(done?: (ok: boolean) => void) {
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
  }

  followTTCount() {
    if (!this.isOpenTTWwitch || this.isHasFollowTT) return;
    shortVideo()?.openAwemeUserProfile({
      success: () => {
        this.isHasFollowTT = true;
        if (Lite.data.getHasFollowTT()) return;
        Lite.data.addPower(3, true);
        Lite.data.setHasFollowTT();
      },
    });
  }

  onCollection(done?: (isFavorited: boolean) => void) {
    shortVideo()?.showFavoriteGuide({
      type: 'customize',
      success: ({ isFavorited }) => {
        log.info('isFavorited', isFavorited);
        done?.(isFavorited);
      },
      fail: () => log.info('自定义弹窗展示失败'),
    });
  }

  addToZM() {
    shortVideo()?.addShortcut({
      success: () => {
        log.info('添加成功');
        Lite.ui.showToast('添加桌面成功');
      },
      fail: (error) => {
        Lite.ui.showToast('添加桌面失败');
        log.info('添加失败', error);
      },
    });
  }
}
