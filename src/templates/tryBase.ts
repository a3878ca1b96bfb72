// Offers something new to wear. Players can try it on after watching a video.

import { by, forever, type Node, run, stop } from '../engine';
import { host } from '../host';
import { Lite } from '../script/framework/Lite';
import { applyClickAnim } from '../script/framework/ui/ButtonEx';
import { UIForm } from '../script/framework/ui/UIForm';
import { GamePlatform } from '../script/platform/GamePlatform';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    tryBase: tryBase;
  }
}

interface TryData {
  /** Called when the form closes. `isTried` is true if the player has watched the video. */
  callback?: (isTried: boolean) => void;
}

export class tryBase extends UIForm<TryData | null> {
  override isMask = true;
  logo!: Node;
  light!: Node;
  btnVideo!: Node;
  btnNext!: Node;
  /** The ID of the banner that is being loaded. */
  preloadIndex = -1;

  override onLoad() {
    applyClickAnim(this.btnVideo, () => GamePlatform.offerVideo(() => this.close(true)));
    applyClickAnim(this.btnNext, () => this.close(false));
  }

  override onShow() {
    host.report('页面打开次数', { name: '皮肤试用页' });
    stop(this.light);
    run(this.light, forever(by(3, { angle: 180 })));
    this.preloadIndex = host.preloadBanner();
  }

  private close(isTried: boolean) {
    if (!this.node.activeInHierarchy) return;
    Lite.ui.hideUIForm(this.formName);
    host.hideBanner();
    this.FormData?.callback?.(isTried);
  }
}
