// The result screen of a game with coins. Watching a video triples the coins of a level, whether it was won or lost.

import type { Label, Node } from '../engine';
import { host } from '../host';
import { BundleMgr } from '../script/framework/BundleMgr';
import { Lite } from '../script/framework/Lite';
import type { GameResultData } from '../script/framework/records';
import { applyClickAnim } from '../script/framework/ui/ButtonEx';
import { UIForm } from '../script/framework/ui/UIForm';
import { GamePlatform } from '../script/platform/GamePlatform';
import { LevelCfg } from '../sheets/vo/LevelCfg';
import { CheckboxEx } from './framework/CheckboxEx';
import { Common } from './framework/Common';
import { PrizeData } from './framework/PrizeData';
import { UIForms } from './framework/UIForms';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    endBase: endBase;
  }
}

export class endBase extends UIForm<GameResultData> {
  override isMask = true;
  winContainer!: Node;
  failContainer!: Node;
  /** The checkbox for watching a video. If it is not ticked, the player sees no video and gets no extra coins. */
  checkboxContainer!: Node;
  /** Multiplies the coins after a video, then shows the home screen. */
  btnWinNext!: Node;
  btnWinHome!: Node;
  /** Offers a video that multiplies the coins and skips the lost level. */
  btnFailNext!: Node;
  btnFailHome!: Node;
  /** The coins of the level. */
  labWinCoin!: Label;
  /** The coins that the player gets after a video. */
  labWinMore!: Label;
  labFailCoin!: Label;
  labFailMore!: Label;
  readonly videoMultiple = 3;
  private hasBack = false;

  private get coin() {
    return Lite.myGame.gameCoin;
  }

  override onLoad() {
    applyClickAnim(this.btnWinNext, () => this.takeMore(() => PrizeData.addVideoSp()));
    applyClickAnim(this.btnFailNext, () => this.takeMore(() => this.skipLevel()));
    for (const button of [this.btnWinHome, this.btnFailHome]) applyClickAnim(button, () => this.take(1));
  }

  override onShow({ isWin }: GameResultData) {
    this.hasBack = false;
    this.winContainer.active = isWin === true;
    this.failContainer.active = !this.winContainer.active;
    this.checkboxContainer.getComponent(CheckboxEx)!.reset(true);
    for (const label of [this.labWinCoin, this.labFailCoin]) label.text = Common.formatMoney(this.coin);
    for (const label of [this.labWinMore, this.labFailMore])
      label.text = Common.formatMoney(this.coin * this.videoMultiple);
    host.adverts?.show('rotate');
  }

  private takeMore(earned: () => void) {
    if (!this.checkboxContainer.getComponent(CheckboxEx)!.getChecked()) return this.take(1);
    GamePlatform.offerVideo(() => {
      if (this.hasBack) return;
      earned();
      this.take(this.videoMultiple);
    });
  }

  /** Moves on to the next level. The lost level gets no stars. */
  private skipLevel() {
    const { myGame } = Lite;
    PrizeData.setUserLevel(myGame.gameLevel, 0);
    if (myGame.gameLevel < LevelCfg.getAll().length) myGame.gameLevel++;
  }

  /** Multiplies the coins by `times`, gives them to the player, and shows the home screen. Works only once. */
  private take(times: number) {
    if (this.hasBack) return;
    this.hasBack = true;
    PrizeData.addCoin(this.coin * times);
    host.adverts?.hide();
    const goHome = () => {
      host.adverts?.openSite(Lite.config.site04);
      for (const name of [UIForms.GameForm, UIForms.EndForm, this.formName]) Lite.ui.hideUIForm(name);
      if (!Lite.ui.hasUIForm(UIForms.HomeForm)) Lite.ui.pushUIForm(UIForms.HomeForm, null);
    };
    BundleMgr.loadHomeBundle({ done: goHome });
  }
}
