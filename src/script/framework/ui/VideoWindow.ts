// A window that offers a reward for watching a video. At first, it ignores touches, because these were meant for what was
// there before.

import { type Node, TOUCH_START } from '../../../engine';
import { host } from '../../../host';
import { GamePlatform } from '../../platform/GamePlatform';
import { shield } from './shield';
import { Window } from './Window';

export abstract class VideoWindow<Data = unknown> extends Window<Data> {
  btnVideo!: Node;

  override willShow(data: Data) {
    super.willShow(data);
    this.btnVideo.on(TOUCH_START, this.onVideo, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    this.btnVideo.off(TOUCH_START, this.onVideo, this);
  }

  override onShow(data: Data) {
    super.onShow(data);
    shield(this.node);
  }

  /** Shows the video. If the player does not watch it to the end, the window stays open and nothing else changes. */
  onVideo() {
    const earn = this.earning?.();
    GamePlatform.offerVideo(() => {
      earn?.();
      if (this.node.activeInHierarchy) this.reward();
    });
  }

  /** Keeps the window open while its video is loading, so that the player does not miss the video and its reward. */
  protected override askToClose() {
    if (GamePlatform.isVideoAwaited) host.toast('视频马上就来，请稍等...');
    else super.askToClose();
  }

  /** Called when the video is requested. The returned function gives the reward, even if the window has been closed. */
  protected earning?(): () => void;

  /**
   * Called when the video was watched to the end and the window is still open. Shows the reward. Also gives the reward,
   * unless `earning` has done so.
   */
  protected abstract reward(): void;
}
