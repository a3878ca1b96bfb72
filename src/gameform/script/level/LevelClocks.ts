// The two clocks of a level: the visible countdown, and the one that determines the stars.

import { clock, type Node, world } from '../../../engine';
import { bus } from '../../../host';
import { UIForms } from '../../../script/config/UIForms';
import { type EntityData, EntityLogic, type EntityName } from '../../../script/framework/entity/EntityLogic';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { levelRow } from '../../../sheets/vo/LevelCfg';
import type { LevelMapData } from '../records';
import type { Ending } from './ending';

/** Windows that let the player continue after watching a video. */
export const OFFERS = ['addTimeWindow', 'respawnWindow', 'addTime', 'addLife'] as const;
/** The windows that interrupt a level. It stands still while one of them is open. */
export const WINDOWS = [...OFFERS, 'tipsNode', 'powerWindow'] as const;

/**
 * When the time is up, what the player has just started may still win the level. So the offer of more time waits until
 * the last touch is `rest` seconds old, but at most `most` seconds.
 */
const OVERTIME = { rest: 2.5, most: 5, step: 0.1 };

export abstract class LevelClocks extends EntityLogic<LevelMapData> {
  abstract readonly ending: Ending;
  /** True until the win is certain, the level is lost or the player leaves. */
  abstract get isPlaying(): boolean;
  /** Seconds left on the visible clock. */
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

  /** Whether one of the `WINDOWS` is open. It may also be open on a hidden screen, and then does not count. */
  get isBehindWindow() {
    return WINDOWS.some((name) => Lite.entity.getAllEntity(name).some(({ node }) => node.activeInHierarchy));
  }

  /** Whether the level goes on while the hint is open. For levels whose clock does not wait for the hint. */
  protected readonly runsBehindHint: boolean = false;

  /** Whether everything in the level stands still: no action, timer or `update` runs. */
  get standsStill() {
    return this.isBehindWindow && !(this.runsBehindHint && Lite.entity.getAllEntity('tipsNode').length);
  }

  /** Whether the visible clock has run out. Something that the player has started may still be going on. */
  protected get isTimeUp() {
    return this.openCountdown && this.countdownNum <= 0;
  }

  /**
   * Whether something that the player has started is still going on, such as a motor or dice. Override it if something
   * takes longer.
   */
  protected get isUnderWay() {
    return world.fingers.count > 0 || clock.play < world.fingers.last + OVERTIME.rest;
  }

  protected startClocks() {
    if (!this.isPlaying || this.isBehindWindow) return;
    this.schedule(this.starTick, 1);
    if (this.openCountdown && !this.isTimeUp) this.schedule(this.visibleTick, 1);
  }

  private readonly starTick = () => this.onStarCountdown();
  private readonly visibleTick = () => this.onChangeCountdown();

  protected stopClocks() {
    this.unschedule(this.starTick);
    this.unschedule(this.visibleTick);
  }

  /** Stops both clocks. The visible one only starts again if time is added. */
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
    this.whenAtRest(() => {
      if (this.isTimeUp) this.openWindow('addTimeWindow', null);
    });
  }

  /**
   * Opens a window over the level. First ends all touches: what the player holds may have been the last piece of work.
   * The window then does not open.
   */
  openWindow<Name extends EntityName>(name: Name, data: EntityData<Name>) {
    world.fingers.cancelAll();
    return this.isPlaying ? Lite.entity.showEntity(name, this.formNode, data) : null;
  }

  /**
   * Waits until everything that the player has started is finished, but not too long. Then calls `go`, unless the level
   * has been decided in the meantime.
   */
  whenAtRest(go: () => void, most = OVERTIME.most) {
    if (!this.isPlaying) return;
    if (this.isBehindWindow || (this.isUnderWay && most > 0))
      this.scheduleOnce(() => this.whenAtRest(go, most - OVERTIME.step), OVERTIME.step);
    else go();
  }

  onAddCountdownTime(seconds = 0) {
    if (!this.isPlaying) return;
    // The time may have run out during the video. Close the offer of more time.
    if (seconds > 0) Lite.entity.hideAllEntity('addTimeWindow');
    this.countdownNum += seconds;
    Lite.myGame.starCountdownTime += seconds;
    this.openCountdown = this.showsCountdown;
    if (this.openCountdown) bus.sendEventImmediately(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    this.startClocks();
  }
}
