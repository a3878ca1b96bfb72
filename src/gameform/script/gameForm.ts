// The screen for all levels: the level's map, and around it the buttons, the countdown and the cat.

import {
  type Action,
  backOut,
  call,
  clamp,
  type Digits,
  Edges,
  type Figure,
  hide,
  inTurn,
  type Node,
  type Point,
  run,
  set,
  stop,
  TOUCH_END,
  TOUCH_START,
  to,
  wait,
  world,
} from '../../engine';
import { bus } from '../../host';
import { UIForms } from '../../script/config/UIForms';
import { BundleMgr } from '../../script/framework/BundleMgr';
import { Lite } from '../../script/framework/Lite';
import { enter, hasPower, unlock } from '../../script/framework/ui/enter';
import { UIForm } from '../../script/framework/ui/UIForm';
import { Common } from '../../script/framework/utils/Common';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { GamePlatform } from '../../script/platform/GamePlatform';
import { levelRow } from '../../sheets/vo/LevelCfg';
import type { LevelMapData } from './records';

declare module '../../script/framework/ui/UIForm' {
  interface Forms {
    gameForm: gameForm;
  }
}

const EXTRA_SECONDS = 60;

/** After this time a level has appeared, and the game can load what comes next. */
const CALM_SECONDS = 1.5;

const SHAKE: Action = inTurn(
  to(0.1, { angle: 10 }),
  to(0.2, { angle: -10 }),
  to(0.1, { angle: 0 }),
  to(0.1, { angle: 10 }),
  to(0.2, { angle: -10 }),
  to(0.1, { angle: 0 }),
);

/** Keeps the angry cat above the finger, where the player looks. If there is no room above, the cat moves aside. */
const follows =
  (finger: Readonly<Point>): Action =>
  (cat) => ({
    step() {
      const { width, height } = world.view;
      const y = Math.min(finger.y + 130, height - 90);
      const aside = (finger.y + 130 - y) * (finger.x > width / 2 ? -1 : 1);
      cat.position = cat.parent!.toLocal({ x: clamp(finger.x + aside, 90, width - 90), y });
      return -1;
    },
  });

export class gameForm extends UIForm<Record<string, never>> {
  btnHome!: Node;
  btnTips!: Node;
  btnNext!: Node;
  tailNode!: Node;
  /** The button bar, visible only while the level runs. */
  btnNode!: Node;
  miaoAnim!: Figure;
  labCountdown!: Digits;
  btnAddCountdownTime!: Node;
  /** Replaces the countdown while the cat is happy. */
  starsLeft!: Node;
  emoNode!: Node;
  /** True after the player has been told why there is no clock. */
  private hasToldCalm = false;
  /** Stops the pulse that the countdown shows in its last seconds. */
  private haltPulse?: () => void;
  /** The `resID` of the current level map. */
  private mShowLevelID = 1;

  override onLoad() {
    this.scheduleOnce(() => {
      // Build the result screen in advance. It hides itself if its data is null.
      const build = (ok: boolean) => ok && Lite.ui.pushUIForm(UIForms.EndForm, null);
      BundleMgr.loadEndBundle({ done: build, overlay: false });
    }, CALM_SECONDS + 0.5);
  }

  override willShow(data: Record<string, never>) {
    super.willShow(data);
    this.btnHome.on(TOUCH_END, this.onBtnHome, this);
    this.btnTips.on(TOUCH_END, this.onBtnTips, this);
    this.btnNext.on(TOUCH_END, this.onBtnNext, this);
    this.btnAddCountdownTime.on(TOUCH_START, this.onAddCountdownTime, this);
    bus.addListener(FrameworkEvent.COUNTDOWN_OVER, this, (noShow) => this.onShowTail(noShow === true));
    bus.addListener(FrameworkEvent.ONLY_SHOW_TAIL, this, (noShow) => this.onOnlyShowTail(noShow === true));
    bus.addListener(FrameworkEvent.GAME_LEVEL_END, this, () => this.showButtons(false));
    bus.addListener(FrameworkEvent.SHOW_GAME_BTN, this, this.showButtons);
    bus.addListener(FrameworkEvent.SHOW_MIAO_ANIM, this, this.onShowMiaoAnim);
    bus.addListener(FrameworkEvent.GAME_STATE_REPLAY, this, this.onGameReplay);
    bus.addListener(FrameworkEvent.SHOW_COUNTDOWN_TIME, this, this.onShowCountdown);
    bus.addListener(FrameworkEvent.SHOW_CAT_EMO, this, this.onShowCatEmo);
  }

  override willHide(_data: unknown) {
    this.clearLevel(true);
    for (const button of [this.btnHome, this.btnTips, this.btnNext]) button.off(TOUCH_END, undefined, this);
    this.btnAddCountdownTime.off(TOUCH_START, undefined, this);
    bus.removeAll(this);
  }

  override onShow() {
    this.onShowLevelMap();
  }

  private get map() {
    return Lite.myGame.map;
  }

  /** The buttons that lie over the level and take touches. */
  get buttons(): Node[] {
    const { btnHome, btnTips, btnNext, btnAddCountdownTime } = this;
    return [btnHome, btnTips, btnNext, btnAddCountdownTime].filter((button) => button.activeInHierarchy);
  }

  private showButtons(visible: boolean) {
    this.btnNode.active = visible;
  }

  /** Removes the current level, its sounds, and the windows over it. */
  private clearLevel(release: boolean) {
    const name = `level${this.mShowLevelID}` as const;
    Lite.entity.hideAllEntity(name, true);
    // The level may also have shown entities next to the buttons.
    for (const parent of [this.node, this.btnNode]) Lite.entity.hideAllIn(parent);
    Lite.audio.stopAllSounds();
    for (const node of [this.miaoAnim, this.tailNode, this.emoNode, this.btnAddCountdownTime]) stop(node);
    if (release) Lite.entity.clearPrefab(name);
  }

  // ---- the level

  onShowLevelMap() {
    const { gameLevel, isShowNextBtn } = Lite.myGame;
    this.btnNext.active = Boolean(isShowNextBtn);
    for (const node of [this.miaoAnim, this.tailNode, this.btnNode, this.emoNode]) node.active = false;
    const { resID, isShowCountdownTime, starType } = levelRow(gameLevel);
    this.mShowLevelID = resID;
    Lite.audio.playAudioMusic('bgm');
    this.btnAddCountdownTime.set({ active: false, scale: 1, angle: 0 });
    this.starsLeft.active = false;
    const data: LevelMapData = { cb: () => this.showButtons(!Lite.myGame.isGameOver), resID };
    Lite.entity.showEntity(`level${resID}`, this.node.child('level')!, data);
    this.starsLeft.active = Boolean(isShowCountdownTime) && starType === 1 && Lite.data.getIsCatMoodMax();
    if (this.starsLeft.active && !this.hasToldCalm) {
      this.hasToldCalm = true;
      Lite.ui.showToast('小猫很乖，不限时！不过越快，星星越多哦');
    }
    this.setBtnVideoUI();
    this.scheduleOnce(this.prepareNext, CALM_SECONDS);
  }

  /** Loads the next level in the background, as soon as no finger moves on the screen. */
  private readonly prepareNext = () => {
    if (world.fingers.areMoving) return this.scheduleOnce(this.prepareNext, 0.1);
    const next = Lite.data.getNextLevel(Lite.myGame.gameLevel);
    if (next) BundleMgr.loadRemoteLevelBundle(next, { overlay: false });
  };

  setBtnVideoUI() {
    const next = Lite.data.getNextLevel(Lite.myGame.gameLevel);
    this.btnNext.child('video')!.active = !(next && Lite.data.getLevelIsLock(next));
    this.btnTips.child('video')!.active = true;
  }

  onGameReplay() {
    this.clearLevel(false);
    this.onShowLevelMap();
  }

  // ---- buttons

  onBtnHome() {
    this.leave(1, () => bus.sendEventImmediately(FrameworkEvent.GAME_STATE_OVER, null));
  }

  /**
   * Leaves the level behind a curtain. Does nothing if the ending has already begun, because the result is about to
   * appear.
   */
  private leave(curtain: number, change: () => void, ID?: number) {
    if (!this.map?.leave()) return;
    Lite.myGame.curtain(curtain, change, ID);
  }

  /** Shows the hint pictures. The first time in each attempt, the player has to watch a video. */
  onBtnTips() {
    if (!this.map?.isPlaying) return;
    const badge = this.btnTips.child('video')!;
    const open = () => {
      if (Lite.entity.getAllEntity('tipsNode').length || !this.map?.openWindow('tipsNode', null)) return;
      badge.active = false;
      Lite.data.setUserLevelTips(Lite.myGame.gameLevel);
    };
    if (!badge.active) open();
    else if (this.map.sellsHints) GamePlatform.offerVideo(open);
    else Lite.ui.showToast('稍等一下喵~');
  }

  /** Goes from a running level to the next level of its category. */
  onBtnNext() {
    if (!this.map?.isPlaying) return;
    const next = Lite.data.getNextLevel(Lite.myGame.gameLevel);
    if (!next) return Lite.ui.showToast('暂无更多关卡！');
    BundleMgr.loadRemoteLevelBundle(next, { overlay: false });
    if (!hasPower(this.btnNext)) return;
    const badge = this.btnNext.child('video')!;
    if (!badge.active) return this.moveOn(next);
    unlock(next, this.node, () => {
      badge.active = false;
      this.moveOn(next);
    });
  }

  private moveOn(next: number) {
    // The player may have moved on to another level since the tap.
    const isWanted = () => !Lite.myGame.isGameOver && next === Lite.data.getNextLevel(Lite.myGame.gameLevel);
    if (isWanted()) enter(next, this.btnNext, () => isWanted() && this.changeTo(next));
  }

  private changeTo(next: number) {
    const change = () => {
      this.clearLevel(true);
      Lite.myGame.beginTry(next);
      this.onShowLevelMap();
    };
    this.leave(2, change, next);
  }

  /** After a tap on the clock, the player can watch a video to get more time. */
  onAddCountdownTime() {
    if (!this.map?.isPlaying) return;
    GamePlatform.offerVideo(() => bus.sendEventImmediately(FrameworkEvent.ADD_COUNTDOWN_TIME, EXTRA_SECONDS));
  }

  // ---- requests of the level

  onShowCountdown(seconds: number) {
    if (!levelRow(Lite.myGame.gameLevel).isShowCountdownTime) return;
    const { btnAddCountdownTime } = this;
    btnAddCountdownTime.active = true;
    // Thanks to a happy cat, the level may have begun with stars instead of a countdown. If the cat is no longer happy
    // when time is added, the countdown replaces the stars.
    this.starsLeft.active = false;
    this.labCountdown.text = Common.secondToDate3(seconds);
    if (seconds > 10) return;
    Lite.audio.playAudio('钟表');
    // Stop only the pulse, not the press animation of the button.
    this.haltPulse?.();
    this.haltPulse = run(btnAddCountdownTime, to(0.1, { scale: 1.2 }), to(0.1, { scale: 1 }));
  }

  /** Hides the buttons and sweeps the cat's tail across the screen. */
  onShowTail(noShow = false) {
    if (noShow) return;
    this.showButtons(false);
    this.onOnlyShowTail();
  }

  onOnlyShowTail(noShow = false) {
    if (noShow) return;
    stop(this.tailNode);
    this.tailNode.active = true;
    run(this.tailNode, set({ angle: 260 }), to(0.6, { angle: 510 }), hide);
  }

  /** The cat looks in from above and meows. */
  onShowMiaoAnim() {
    const { miaoAnim } = this;
    stop(miaoAnim);
    miaoAnim.set({ active: true, x: this.map?.catHangsAt, y: 375 });
    miaoAnim.play('newAnimation', 1);
    run(
      miaoAnim,
      to(0.2, { y: 170 }),
      call(() => Lite.audio.playAudio('喵')),
      wait(2),
      hide,
    );
  }

  onShowCatEmo(happy = false) {
    if (!happy) Lite.audio.playAudio('喵');
    const { emoNode } = this;
    emoNode.child('imgErro')!.active = emoNode.child('生气')!.active = !happy;
    emoNode.child('高兴')!.active = happy;
    stop(emoNode);
    emoNode.set({ active: true, angle: 0, scale: 0 });
    emoNode.getComponent(Edges)!.align();
    if (!happy) run(emoNode, follows(world.fingers.latest));
    run(emoNode, to(0.2, { scale: 1 }, backOut), SHAKE, wait(0.5), hide);
  }
}
