// The two clocks of a level: the one that is seen, and the one that the stars are rated by.

import type { Node } from '../../../engine';
import { bus } from '../../../host';
import { UIForms } from '../../../script/config/UIForms';
import { EntityLogic } from '../../../script/framework/entity/EntityLogic';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { levelRow } from '../../../sheets/vo/LevelCfg';
import type { LevelMapData } from '../records';
import type { Ending } from './ending';

/** Windows that offer to go on. */
export const OFFERS = ['addTimeWindow', 'respawnWindow', 'addTime', 'addLife'] as const;
/** All windows of a level; while one of them is open the clocks rest. */
export const WINDOWS = [...OFFERS, 'tipsNode'] as const;

export abstract class LevelClocks extends EntityLogic<LevelMapData> {
  abstract readonly ending: Ending;
  /** True until the level is decided or left. */
  abstract get isPlaying(): boolean;
  /** Seconds left on the clock that is seen. */
  countdownNum = 0;
  openCountdown = false;

  protected get cfg() {
    return levelRow(Lite.myGame.gameLevel);
  }

  protected get formNode(): Node {
    return Lite.ui.getUIForm(UIForms.GameForm)?.node ?? this.node;
  }

  private get showsCountdown() {
    return Boolean(this.cfg.isShowCountdownTime) && !Lite.data.getIsCatMoodMax();
  }

  onShowCountdown() {
    this.countdownNum = Lite.myGame.starCountdownTime = this.cfg.countdownTime;
    this.openCountdown = this.showsCountdown;
    if (this.openCountdown) bus.sendEventImmediately(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    this.startClocks();
  }

  /**
   * True while a window over the level asks for something. The clocks rest, and so do things that move by themselves.
   */
  get isInterrupted() {
    return WINDOWS.some((name) => Lite.entity.getAllEntity(name).length > 0);
  }

  protected startClocks() {
    if (!this.isPlaying || this.isInterrupted) return;
    this.schedule(this.starTick, 1);
    if (this.openCountdown) this.schedule(this.visibleTick, 1);
  }

  private readonly starTick = () => this.onStarCountdown();
  private readonly visibleTick = () => this.onChangeCountdown();

  protected stopClocks() {
    this.unschedule(this.starTick);
    this.unschedule(this.visibleTick);
  }

  /** Stops both clocks for good. */
  onCloseCountdown() {
    this.openCountdown = false;
    this.stopClocks();
  }

  onStarCountdown() {
    Lite.myGame.starCountdownTime--;
  }

  onChangeCountdown() {
    this.countdownNum--;
    bus.sendEventImmediately(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    if (this.countdownNum === 5 && this.ending.calls) bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    if (this.countdownNum > 0) return;
    this.stopClocks();
    Lite.entity.showEntity('addTimeWindow', this.formNode, null);
  }

  onAddCountdownTime(seconds = 0) {
    if (!this.isPlaying) return;
    // The time may have run out while the video was shown: the offer of more is closed.
    if (seconds > 0) Lite.entity.hideAllEntity('addTimeWindow');
    this.countdownNum += seconds;
    Lite.myGame.starCountdownTime += seconds;
    this.openCountdown = this.showsCountdown;
    if (this.openCountdown) bus.sendEventImmediately(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    this.startClocks();
  }
}
