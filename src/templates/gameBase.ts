// The screen around a level, for games with a hero who can lose health.

import type { Label, Node, Sprite } from '../engine';
import { bus } from '../host';
import { BundleMgr } from '../script/framework/BundleMgr';
import { Lite } from '../script/framework/Lite';
import { applyClickAnim } from '../script/framework/ui/ButtonEx';
import { UIForm } from '../script/framework/ui/UIForm';
import { GamePlatform } from '../script/platform/GamePlatform';
import { LevelCfg } from '../sheets/vo/LevelCfg';
import { FrameworkEvent } from './framework/FrameworkEvent';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    gameBase: gameBase;
  }
}

declare module '../host/bus' {
  interface Payloads {
    ROLE_HP_CHANGED: { hp: number; max: number };
  }
}

export class gameBase extends UIForm<{ level?: number } | null> {
  /** Ends the level as won after a video. */
  btnReplay!: Node;
  btnPause!: Node;
  txtLevel!: Label;
  mapNode!: Node;
  bgNode!: Node;
  hpBar!: Sprite;
  hpTxt!: Label;
  /** The number of the level, counted from 0. */
  mCurrentLevel = 0;
  mGameLevel = 0;

  override onLoad() {
    applyClickAnim(this.btnPause, () => this.onPause());
    applyClickAnim(this.btnReplay, () => GamePlatform.offerVideo(() => this.endGame()));
  }

  override willShow(data: { level?: number } | null) {
    super.willShow(data);
    // The event that `end` sends arrives here too. A level that ends while the game is paused
    // therefore does not leave it paused.
    bus.addListener(FrameworkEvent.GAME_STATE_OVER, this, () => Lite.myGame.resumeGame());
    bus.addListener(FrameworkEvent.ROLE_HP_CHANGED, this, ({ hp, max }) => {
      // `fill` is a share from 0 to 1: 30 of 120 points give 0.25. `max` has to be above 0,
      // because 0 / 0 is NaN.
      this.hpBar.fill = hp / max;
      this.hpTxt.text = `${hp}/${max}`;
    });
  }

  override onShow(data: { level?: number } | null) {
    // Without a level in the data, the number from the last time is kept. `??` lets level 0
    // through, which `||` would skip.
    this.mCurrentLevel = data?.level ?? this.mCurrentLevel;
    this.mGameLevel = Math.min(this.mCurrentLevel, LevelCfg.getAll().length);
    // Players count from 1: level 6 is shown as 第7关.
    this.txtLevel.text = `第${this.mCurrentLevel + 1}关`;
    this.scheduleOnce(() => BundleMgr.loadEndBundle({ overlay: false }));
  }

  override willHide(_data: unknown) {
    // `willShow` adds new listeners every time, so they have to go each time the form is hidden.
    bus.removeAll(this);
  }

  private onPause() {
    // One button does both: its effect depends on the current state of the game, not on a flag of
    // this form.
    if (Lite.myGame.gamePause) Lite.myGame.resumeGame();
    else Lite.myGame.pauseGame();
  }

  failGame() {
    this.end(false);
  }

  /** Ends the level as won. */
  endGame() {
    this.end(true);
  }

  private end(isWin: boolean) {
    // Both endings pass through here. Listeners get the level counted from 0, not the number in
    // the label.
    bus.sendEventImmediately(FrameworkEvent.GAME_STATE_OVER, { isWin, level: this.mCurrentLevel });
  }
}
