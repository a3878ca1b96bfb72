// A window that offers something for a rewarded video.

import { type Node, TOUCH_START } from '../../../engine';
import { host } from '../../../host';
import { GamePlatform } from '../../platform/GamePlatform';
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

  /** Closed early or failed, the video changes nothing and the window stays. */
  onVideo() {
    const earn = this.earning?.();
    GamePlatform.offerVideo(() => {
      earn?.();
      if (this.node.activeInHierarchy) this.reward();
    });
  }

  /** Who shuts the offer while the video is on its way would lose both. */
  protected override askToClose() {
    if (GamePlatform.isVideoAwaited) host.toast('视频马上就来，请稍等...');
    else super.askToClose();
  }

  /** What the player keeps, as it is asked for at the tap: it is earned also when the window has gone by the end. */
  protected earning?(): () => void;

  /** The video was watched to its end, and the window is still there. */
  protected abstract reward(): void;
}
