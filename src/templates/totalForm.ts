// Shows the coins of a level before its result. If the checkbox is ticked, the player watches a video and gets more
// coins.

import type { Label, Node } from '../engine';
import { host } from '../host';
import { Lite } from '../script/framework/Lite';
import type { GameResultData } from '../script/framework/records';
import { applyClickAnim } from '../script/framework/ui/ButtonEx';
import { UIForm } from '../script/framework/ui/UIForm';
import { GamePlatform } from '../script/platform/GamePlatform';
import { Common } from './framework/Common';
import { UIForms } from './framework/UIForms';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    totalForm: totalForm;
  }
}

export class totalForm extends UIForm<GameResultData> {
  override isMask = true;
  checked!: Node;
  unchecked!: Node;
  btnReceive!: Node;
  levelCoin!: Label;
  mCheckedVideo = true;
  mLevelCoinNum = 0;
  /** Additional coins after a video. */
  mLevelShareCoinNum = 0;

  override onLoad() {
    // Only the box needs a handler: the tick is a child of it and covers just a part. Each touch
    // reverses the current choice.
    applyClickAnim(this.unchecked, () => this.tick(!this.mCheckedVideo));
    applyClickAnim(this.btnReceive, () => this.onReceive());
  }

  override onShow() {
    // Both amounts are equal, so a video doubles the reward: 50 coins become 100.
    this.mLevelCoinNum = this.mLevelShareCoinNum = Lite.myGame.gameCoin;
    this.levelCoin.text = Common.formatMoney(this.mLevelCoinNum);
    // The box is ticked again each time the form opens; an earlier choice is not remembered.
    this.tick(true);
  }

  override willHide(_data: unknown) {
    host.hideBanner();
  }

  private tick(isChecked: boolean) {
    // One assignment sets the flag and the picture, so the two cannot disagree.
    this.mCheckedVideo = this.checked.active = isChecked;
  }

  private onReceive() {
    if (!this.mCheckedVideo) return this.openEnd(this.mLevelCoinNum);
    // The form stays open until the video's callback runs. Until then, the player can still remove
    // the tick and continue without a video.
    GamePlatform.offerVideo(() => this.openEnd(this.mLevelCoinNum + this.mLevelShareCoinNum));
  }

  openEnd(coin: number) {
    // Read before the form is hidden, so the result does not depend on what hiding does to the
    // form.
    const { mLevelShareCoinNum: levelShareCoinNum, FormData } = this;
    Lite.ui.hideUIForm(UIForms.TotalForm);
    // `FormData` comes last: it supplies `isWin`, and any `coin` or `level` in it would replace
    // the values given here.
    const data = { coin, level: Lite.myGame.gameLevel, levelShareCoinNum, ...FormData };
    Lite.ui.pushUIForm(UIForms.EndForm, data);
  }
}
