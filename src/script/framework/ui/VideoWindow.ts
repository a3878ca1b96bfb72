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

  /** Shows the video. Unless it is watched to its end, nothing changes and the window stays. */
  onVideo() {
    const earn = this.earning?.();
    GamePlatform.offerVideo(() => {
      earn?.();
      if (this.node.activeInHierarchy) this.reward();
    });
  }

  /** The window stays while its video loads: closed now, the player would lose the video and its reward. */
  protected override askToClose() {
    if (GamePlatform.isVideoAwaited) host.toast('视频马上就来，请稍等...');
    else super.askToClose();
  }

  /** Called at the tap; what it answers gives the reward, also when the window has closed before the video ends. */
  protected earning?(): () => void;

  /** Shows the reward: called when the video was watched to its end and the window is still there. */
  protected abstract reward(): void;
}
