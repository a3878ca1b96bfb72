// The result screen: won or lost, the stars, and the buttons that continue.

import {
  call,
  clamp,
  DESIGN,
  type Digits,
  type Figure,
  inTurn,
  type Label,
  type Node,
  run,
  type Sprite,
  set,
  show,
  stop,
  TOUCH_END,
  TOUCH_START,
  to,
  wait,
  world,
} from '../engine';
import { bus } from '../host';
import { UIForms } from '../script/config/UIForms';
import { BundleMgr } from '../script/framework/BundleMgr';
import { Lite } from '../script/framework/Lite';
import { starsFor } from '../script/framework/modules/GameDataCenter';
import type { GameResultData } from '../script/framework/records';
import { enter, hasPower, unlock } from '../script/framework/ui/enter';
import { UIForm } from '../script/framework/ui/UIForm';
import { Common } from '../script/framework/utils/Common';
import { FrameworkEvent } from '../script/framework/utils/FrameworkEvent';
import { LeveL_Group_Type, levelRow } from '../sheets/vo/LevelCfg';
import { pic } from './pictures';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    endForm: endForm;
  }
}

const WON = 0xfce0a6;
const LOST = 0x6c8393;
const COUNTER_SPEEDUP = 20;
/** Maximum length of this screen's countdown if the level showed none. The pauses at the stars are not included. */
const UNSEEN_SECONDS = 1.4;
/** When the last star has lit up, the countdown reaches zero within this time. */
const REST_SECONDS = 0.6;

/** The text after the countdown, by the number of stars. */
const VERDICTS = ['', '再快一点，星星更多哦！', '再快一点，就有三颗星！', '又快又好，三颗星！'];

const POP_UP = inTurn(show, set({ scale: 0 }), to(0.2, { scale: 1 }));

export class endForm extends UIForm<GameResultData | null> {
  view!: Node;
  bg!: Sprite;
  win!: Node;
  winBanner!: Sprite;
  failNode!: Node;
  btnHome!: Node;
  btnNext!: Node;
  btnReplay!: Node;
  btnShare!: Node;
  winMiao!: Figure;
  failMiao!: Figure;
  starLevelNode!: Node;
  timeNode!: Node;
  /** The time left in the level. It counts down to zero while the stars light up. */
  labTimeStar!: Digits;
  /** Replaces `timeNode` after the countdown. */
  labVerdict!: Label;
  lifeNode!: Node;
  starNode!: Node;
  private mTimeStarNum = 0;
  private mIsStartTimeStar = false;
  /** Speed of the countdown: this many seconds of the level's time per second. */
  private pace = COUNTER_SPEEDUP;
  private mShowStarNum = 0;
  private mCurTotalShowStarNum = 0;

  private get level() {
    return Lite.myGame.gameLevel;
  }

  override onLoad() {
    const { scale } = this.view;
    const align = () => {
      this.view.scale = scale * Math.min(1, world.view.width / DESIGN.width);
    };
    this.node.atEnd(world.onResize(align));
    align();
  }

  override willShow(data: GameResultData | null) {
    super.willShow(data);
    this.btnHome.on(TOUCH_START, this.onHome, this);
    this.btnNext.on(TOUCH_START, this.onNext, this);
    this.btnReplay.on(TOUCH_START, this.onReplay, this);
    this.btnShare.on(TOUCH_END, this.onShare, this);
    this.node.on(TOUCH_START, this.lightAll, this);
    this.winMiao.on(TOUCH_START, this.playWinCat, this);
    this.failMiao.on(TOUCH_START, this.playLossCat, this);
  }

  override willHide(_data: unknown) {
    const { btnHome, btnNext, btnReplay, btnShare, winMiao, failMiao } = this;
    for (const node of [this.node, btnHome, btnNext, btnReplay, btnShare, winMiao, failMiao]) {
      node.off(TOUCH_START, undefined, this);
      node.off(TOUCH_END, undefined, this);
    }
    this.stopStars();
  }

  override onShow(data: GameResultData | null) {
    if (!data) return this.close();
    const { isWin } = data;
    Lite.audio.playAudioMusic('bgm');
    this.win.active = this.btnNext.active = this.starLevelNode.active = this.winMiao.active = isWin;
    this.failNode.active = this.btnReplay.active = this.failMiao.active = !isWin;
    this.btnHome.active = true;
    this.btnShare.active = false;
    this.bg.color = isWin ? WON : LOST;
    this.btnHome.x = isWin ? -350 : -200;
    this.btnReplay.x = isWin ? 350 : 200;
    if (isWin) this.showWin();
    else this.playLossCat();
  }

  private close() {
    Lite.ui.hideForm(this);
  }

  private playWinCat() {
    this.moveWinCat('newAnimation');
    Lite.audio.playAudio('胜利喵');
  }

  private moveWinCat(motion: 'newAnimation' | 'jump') {
    this.winMiao.relax();
    this.winMiao.play(motion, 1, () => this.winMiao.play('idle', 0));
  }

  private playLossCat() {
    this.failMiao.play('newAnimation', 1);
  }

  // ---- a win

  private showWin() {
    const { groupType } = levelRow(this.level);
    this.winBanner.wear(pic(groupType === LeveL_Group_Type.收纳 ? '收纳成功' : '过关啦'));
    this.playWinCat();
    const left = Lite.myGame.starCountdownTime;
    const next = Lite.data.getNextLevel(this.level);
    this.showVideoBadge(next !== undefined && !Lite.data.getLevelIsLock(next));
    // Load the next level while the player looks at the result, so that it can start at once.
    if (next) BundleMgr.loadRemoteLevelBundle(next, { overlay: false });
    this.mCurTotalShowStarNum = starsFor(left, levelRow(this.level).countdownTime);
    this.showStars();
  }

  private showVideoBadge(visible: boolean) {
    this.btnNext.child('imgVideo')!.active = visible;
    this.btnNext.child('imgNext')!.x = visible ? 40 : 0;
  }

  /** Stops all animations of the stars, so that none continues in the next result. */
  private stopStars() {
    this.unscheduleAll();
    this.mIsStartTimeStar = false;
    for (const star of [...this.litStars, ...this.lifeNode.children]) {
      stop(star);
      star.active = false;
    }
  }

  private get litStars() {
    return this.starNode.children.map((slot) => slot.child('star')!);
  }

  private showStars() {
    this.stopStars();
    this.mShowStarNum = 0;
    const { starType, isShowCountdownTime } = levelRow(this.level);
    const byTime = starType === 1;
    // If the level had no visible countdown, the stars light up without one.
    const isSeen = Boolean(isShowCountdownTime) && !Lite.data.getIsCatMoodMax();
    this.timeNode.set({ active: byTime, opacity: isSeen ? 255 : 0 });
    this.lifeNode.active = !byTime;
    this.labVerdict.active = false;
    if (byTime) {
      const left = Math.max(0, Lite.myGame.starCountdownTime);
      this.mTimeStarNum = left;
      this.labTimeStar.text = Common.secondToDate3(left);
      this.pace = isSeen ? COUNTER_SPEEDUP : Math.max(COUNTER_SPEEDUP, left / UNSEEN_SECONDS);
      this.mIsStartTimeStar = true;
    } else {
      this.mCurTotalShowStarNum = clamp(Lite.data.getLevelStar(this.level) ?? 0, 1, 3);
      this.schedule(this.lightLifeStar, 0.5, this.mCurTotalShowStarNum);
    }
  }

  private readonly lightLifeStar = () => {
    const star = this.light();
    const life = this.lifeNode.child(`star${this.mShowStarNum}`)!;
    for (const node of [star, life]) run(node, POP_UP);
  };

  /** Called at a tap: lights all remaining stars at once. */
  private lightAll() {
    const isCounting = !this.lifeNode.active;
    while (this.starLevelNode.active && this.mShowStarNum < this.mCurTotalShowStarNum) {
      if (isCounting) run(this.light(), POP_UP);
      else this.lightLifeStar();
    }
    this.unschedule(this.lightLifeStar);
    if (isCounting) this.mTimeStarNum = 0;
  }

  /** Returns the next star and plays its sound. At the last star, the cat jumps. */
  private light(): Node {
    this.mShowStarNum++;
    Lite.audio.playAudio('星星');
    if (this.mShowStarNum === this.mCurTotalShowStarNum) this.moveWinCat('jump');
    return this.litStars[this.mShowStarNum - 1]!;
  }

  /** Counts the remaining time down to zero. Each star that lights up on the way pauses the countdown for a moment. */
  override update(dt: number) {
    if (!this.mIsStartTimeStar) return;
    const all = Lite.myGame.starCountdownTime;
    this.mTimeStarNum = Math.max(0, this.mTimeStarNum - this.pace * dt);
    const left = this.mTimeStarNum;
    this.labTimeStar.text = Common.secondToDate3(left);
    const due = left === 0 ? 3 : left <= all / 2 ? 2 : 1;
    if (this.mShowStarNum >= Math.min(due, this.mCurTotalShowStarNum)) {
      if (left === 0) this.tellVerdict();
      return;
    }
    this.mIsStartTimeStar = false;
    run(
      this.light(),
      POP_UP,
      wait(0.5),
      call(() => {
        this.mIsStartTimeStar = true;
        // Finish quickly after the last star, so that the player does not expect another one.
        if (this.mShowStarNum === this.mCurTotalShowStarNum) this.pace = Math.max(this.pace, left / REST_SECONDS);
      }),
    );
  }

  private tellVerdict() {
    this.mIsStartTimeStar = false;
    this.timeNode.active = false;
    this.labVerdict.text = VERDICTS[this.mShowStarNum]!;
    run(this.labVerdict, POP_UP);
  }

  // ---- continue

  onNext() {
    const { btnNext } = this;
    if (!hasPower(btnNext)) return;
    const next = Lite.data.getNextLevel(this.level);
    if (!next) {
      this.onHome();
      Lite.ui.showToast('已全部通关！！');
    } else if (Lite.data.getLevelIsLock(next)) enter(next, btnNext);
    else if (!btnNext.child('imgVideo')!.active) this.showVideoBadge(true);
    else {
      unlock(next, this.node, () => {
        this.showVideoBadge(false);
        enter(next, btnNext);
      });
    }
  }

  onReplay() {
    enter(this.level, this.btnReplay, () => {
      this.close();
      bus.sendEventImmediately(FrameworkEvent.GAME_STATE_REPLAY, this.level);
    });
  }

  onHome() {
    Lite.ui.hideUIForm(UIForms.GameForm);
    Lite.myGame.goHome();
    this.close();
  }

  private onShare() {
    Lite.myGame.share();
  }
}
