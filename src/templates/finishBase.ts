// Shown after a level: its coins and an advertisement. Watching a video doubles the coins.

import type { Node } from '../engine';
import { host } from '../host';
import { Lite } from '../script/framework/Lite';
import { applyClickAnim } from '../script/framework/ui/ButtonEx';
import { UIForm } from '../script/framework/ui/UIForm';
import { GamePlatform } from '../script/platform/GamePlatform';
import { Bundles } from './framework/Bundles';
import { PrizeData } from './framework/PrizeData';
import { UIForms } from './framework/UIForms';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    finishForm: finishBase;
    nativeForm: NativeForm;
  }
}

export class finishBase extends UIForm<{ callback?: () => void } | null> {
  override isMask = true;
  btnVideo!: Node;
  /** Continues without a video. */
  btnOpen!: Node;
  readonly videoMultiple = 2;
  private hasBack = false;

  override onLoad() {
    applyClickAnim(this.btnVideo, () => GamePlatform.offerVideo(() => this.back(this.videoMultiple)));
    applyClickAnim(this.btnOpen, () => this.back(1));
  }

  override start() {
    host.report('结束页', { name: '结束页' });
  }

  override onShow() {
    this.hasBack = false;
    const data: NativeFormData = { adType: 0, zIndex: this.node.zIndex + 1, callback: () => this.back(1) };
    Lite.ui.pushUIForm(UIForms.NativeForm, data, null, Bundles.nativeform);
  }

  private back(times: number) {
    if (this.hasBack) return;
    this.hasBack = true;
    PrizeData.addCoin(Lite.myGame.gameCoin * times);
    Lite.ui.hideUIForm(UIForms.NativeForm);
    Lite.ui.hideUIForm(UIForms.FinishForm);
    this.FormData?.callback?.();
  }
}

export interface NativeFormData {
  /** The kind of advertisement. */
  adType: number;
  zIndex: number;
  /** Called when the advertisement has been closed. */
  callback: () => void;
}

/** A placeholder for an advertisement that looks like a part of the game. */
export class NativeForm extends UIForm<NativeFormData> {
  btnClose!: Node;

  override onLoad() {
    applyClickAnim(this.btnClose, () => {
      Lite.ui.hideForm(this);
      this.FormData.callback?.();
    });
  }
}
