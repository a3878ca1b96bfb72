// Controls the flow of levels: start, end, next, replay, continue. Also holds the state that screens and levels share.

import type { Node } from '../../../engine';
import { bus, host } from '../../../host';
import { TRANSITION_FORM, UIForms } from '../../config/UIForms';
import { addToZM, followTTCount, isOnShortVideo, onCollection } from '../../platform/shortVideo/hostOffers';
import { Recording } from '../../platform/shortVideo/Recording';
import { BundleMgr } from '../BundleMgr';
import { Lite } from '../Lite';
import type { GameResultData } from '../records';
import { enter, hasPower } from '../ui/enter';
import { FrameworkEvent } from '../utils/FrameworkEvent';
import { BaseModule } from './BaseModule';
import { PowerClock } from './PowerClock';

const LEVEL_LOADING = '资源加载中，请稍后...';
const LEVEL_LATE = '网络有点慢，再点一下马上重试';
const LATE_SECONDS = 5;
const LEVEL_FAILED = '关卡加载失败，请检查网络后再试一次';
const RESULT_RETRY_SECONDS = 3;

/** What the game state needs from the current level map. */
export interface LevelRun {
  /** The level's name, such as "level9". Entities of this level take precedence over others of the same name. */
  readonly poolName: string;
  readonly isPlaying: boolean;
  readonly isOver: boolean;
  goOn(): void;
}

export class GameState extends BaseModule {
  /** True from the start of a level until its result. */
  gameStarted = false;
  gameLevel = 1;
  /** The current level map. It knows the state of the level. */
  map: LevelRun | null = null;
  view_scale = 0.9;
  /** Seconds left on the clock that determines the stars. */
  starCountdownTime = 0;
  mainCamera: Node | null = null;
  /** From this level on, each level has a separate bundle for its rules, which is loaded before the scene. */
  readonly remote_level_open = 11;

  // Switches that `homeform/remoteSwitches.ts` loads from a file. Those that are not in the file become undefined.
  /** Wins unlock VIP levels only if this is 0 or false. */
  isOpenType2: unknown = false;
  isShowNextBtn: unknown = false;
  /** Whether to show the button that opens all levels for a day. */
  isOpenAllLevelLock: unknown = false;
  /** Not used. */
  isOpenLevelLockWindow: unknown = false;
  /** Whether the player can continue after too many mistakes. */
  isOpenRespawn: unknown = true;
  /** Whether players can follow the game's account on the host. */
  isOpenTTWwitch: unknown = false;

  /** Whether the player has opened the game's account on the host since the game started. */
  isHasFollowTT = false;

  // Functions from other files that the game calls through the game state.
  /** Opens the game's account on the host, where the player can follow it. */
  readonly followTTCount = followTTCount;
  /** Asks the player to add the game to the host's favourites. */
  readonly onCollection = onCollection;
  /** Adds a shortcut to the desktop. */
  readonly addToZM = addToZM;
  private readonly film = new Recording();
  readonly stopRecoder = this.film.stopRecoder;
  readonly share = this.film.share;
  private readonly power = new PowerClock();
  readonly mPowerRecoverTime = this.power.mPowerRecoverTime;
  readonly onShowCountDown = this.power.onShowCountDown;
  readonly onRecovePower = this.power.onRecovePower;

  get recovePowerTime() {
    return this.power.recovePowerTime;
  }

  /** Whether the host supports sharing. */
  get canShare() {
    return isOnShortVideo();
  }

  /** The ID of the cat tool that is working, or null. */
  mUseCatToolsTimeId: number | null = null;

  /** Whether no level is running, or only the ending of a level. The player can then no longer move any items. */
  get isGameOver(): boolean {
    return this.map?.isOver ?? true;
  }

  override start() {
    Lite.myGame = this;
    bus.addListener(FrameworkEvent.GAME_STATE_START, this, this.startGame);
    bus.addListener(FrameworkEvent.GAME_STATE_OVER, this, this.gameOver);
    bus.addListener(FrameworkEvent.GAME_STATE_NEXT, this, this.nextLevel);
    bus.addListener(FrameworkEvent.GAME_STATE_REPLAY, this, this.beginTry);
    bus.addListener('GAME_STATE_RESPAWN', this, this.respawn);
    bus.addListener(FrameworkEvent.USE_CAT_TOOLS, this, this.onUseCatTools);
    this.film.initRecoder();
    this.onRecovePower();
    this.schedule(this.onShowCountDown, 1);
    this.onUseCatTools();
  }

  // ---- cat tools

  /** Starts the timer of the first cat tool that has time left. */
  onUseCatTools() {
    this.mUseCatToolsTimeId = Lite.data.runningCatTool();
    if (this.mUseCatToolsTimeId === null) this.unschedule(this.useCatToolsTime);
    else this.schedule(this.useCatToolsTime, 1);
  }

  private readonly useCatToolsTime = () => {
    const id = this.mUseCatToolsTimeId;
    if (id !== null && Lite.data.getCatToolsTimeById(id)! > 0) Lite.data.subCatToolsTime(id);
    else this.onUseCatTools();
  };

  // ---- the flow of a level

  private startGame(level: number) {
    if (this.gameStarted) return;
    this.gameStarted = true;
    const done = (ok: boolean) => {
      if (ok) return this.startGameLogic(level);
      this.gameStarted = false;
      this.tellFailure(LEVEL_FAILED);
    };
    BundleMgr.loadRemoteLevelBundle(level, { done });
  }

  private readonly tellLate = () => Lite.ui.showToast(LEVEL_LATE);

  private tellFailure(text: string) {
    Lite.ui.showToast(text);
    Lite.resource.renew();
  }

  private startGameLogic(level: number) {
    this.beginTry(level);
    // Close the screens above the level: a second finger may have opened the cat house in the meantime.
    for (const screen of [UIForms.catHouse, UIForms.EndForm]) Lite.ui.hideUIForm(screen);
    const push = () => Lite.ui.pushUIForm(UIForms.GameForm, {});
    if (Lite.ui.hasUIForm(UIForms.HomeForm)) {
      Lite.ui.hideUIForm(UIForms.HomeForm, null, () => {
        if (!Lite.ui.hasUIForm(UIForms.GameForm)) push();
      });
    } else {
      Lite.ui.hideUIForm(UIForms.GameForm);
      push();
    }
  }

  private gameOver(result: GameResultData | null) {
    if (!this.gameStarted) return;
    this.endRun();
    if (result) this.gameOverLogic(result);
    else this.gameOverReturnHome();
  }

  /** Ends the current try. The result or the home screen follows. */
  endRun() {
    this.gameStarted = false;
    this.stopRecoder();
  }

  private gameOverLogic({ isWin }: GameResultData) {
    const form = Lite.ui.getUIForm(UIForms.GameForm);
    if (form) {
      BundleMgr.loadEndBundle({ overlay: false });
      Lite.entity.showEntity('shareWindow', form.node, { isWin });
    } else this.showResult({ isWin });
  }

  /** Shows the result screen. If it cannot be loaded, this retries until it works, behind the loading overlay. */
  showResult(result: GameResultData) {
    const loaded = (ok: boolean) => {
      if (!ok) {
        Lite.resource.renew();
        return this.scheduleOnce(load, RESULT_RETRY_SECONDS);
      }
      bus.sendEventImmediately(FrameworkEvent.HIDE_TRANSITION, null);
      Lite.ui.pushUIForm(UIForms.EndForm, result);
    };
    const load = () => BundleMgr.loadEndBundle({ done: loaded, overlay: false });
    bus.sendEventImmediately(FrameworkEvent.SHOW_TRANSITION, null);
    load();
  }

  gameOverReturnHome() {
    Lite.ui.hideUIForm(UIForms.GameForm);
    this.goHome();
  }

  /** Shows the home screen. If the host supports it, also offers to follow the game's account. */
  goHome() {
    Lite.ui.pushUIForm(UIForms.HomeForm, null, () => this.followTTCount());
  }

  private nextLevel() {
    // Stop if the curtain is closing: the player has already tapped the home button.
    if (Lite.ui.hasUIForm(TRANSITION_FORM)) return;
    const screen = Lite.ui.getUIForm(UIForms.GameForm)?.node ?? Lite.ui.canvas;
    if (!hasPower(screen)) return;
    const next = Lite.data.getNextLevel(this.gameLevel);
    if (next && Lite.data.getLevelIsLock(next)) {
      // The tapped button is not known here, so pass the screen. `enter` may have to load the level first. Afterwards,
      // the level starts only if nothing covers the screen.
      return enter(next, screen);
    }
    this.goHome();
    Lite.ui.hideUIForm(UIForms.GameForm);
    Lite.ui.showToast('已全部通关！！');
  }

  /** Called at the start of every try, including replays. Takes one energy and starts the recording. */
  beginTry(level: number) {
    this.gameStarted = true;
    this.gameLevel = level;
    // The player may have started another level than the one that is still loading.
    this.endWait();
    this.film.startRecoder();
    Lite.data.subPower(1);
  }

  /** Returns whether a level can start now. If not, tells the player to wait, loads it and then calls `arrived`. */
  getLevelBundleLoaded(level: number, arrived?: (ok: boolean) => void): boolean {
    if (BundleMgr.isLevelLoaded(level)) return true;
    // Retry stalled downloads: the level may already be loading in the background.
    host.hurry?.();
    this.awaited = level;
    this.scheduleOnce(this.tellLate, LATE_SECONDS);
    const done = (ok: boolean) => {
      if (this.awaited === level) {
        this.endWait();
        if (!ok) this.tellFailure(LEVEL_FAILED);
      }
      arrived?.(ok);
    };
    BundleMgr.loadRemoteLevelBundle(level, { done });
    Lite.ui.showToast(LEVEL_LOADING);
    return false;
  }

  /** The level for which the player is waiting. */
  private awaited?: number;

  /** Ends the messages that ask the player to wait for a level. */
  private endWait() {
    this.awaited = undefined;
    this.unschedule(this.tellLate);
    Lite.ui.hideToast(LEVEL_LOADING, LEVEL_LATE);
  }

  /** Closes a curtain over the screen, runs `covered` behind it, and opens it. */
  curtain(type: number, covered: () => void, ID?: number) {
    Lite.ui.pushUIForm(TRANSITION_FORM, { type, cb: covered, ID });
  }

  // ---- for future games: coins, a pause, and a way to continue a lost level. This game does not use them.

  /** Coins earned in this level. */
  gameCoin = 0;
  gamePause = false;

  pauseGame(options?: { isRecord: boolean }) {
    this.gamePause = true;
    Lite.entity.pause();
    if (options?.isRecord) this.film.pauseRecord();
  }

  resumeGame(options?: { isRecord: boolean }) {
    this.gamePause = false;
    Lite.entity.resume();
    if (options?.isRecord) this.film.resumeRecord();
  }

  private respawn({ addTime }: { addTime: number }) {
    this.map?.goOn();
    this.gameStarted = true;
    bus.sendEventImmediately(FrameworkEvent.ADD_COUNTDOWN_TIME, addTime);
    this.resumeGame();
  }
}
