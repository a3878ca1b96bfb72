// Windows that offer energy and levels in return for videos.

import { backOut, inTurn, type Label, type Node, run, set, stop, TOUCH_END, to, wait } from '../../engine';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { VIDEOS, type VideoDay } from '../../script/framework/modules/VideoDay';
import type { PowerWindowData } from '../../script/framework/records';
import { VideoWindow } from '../../script/framework/ui/VideoWindow';
import { LevelCfg } from '../../sheets/vo/LevelCfg';
import { levelPicture, windowPic } from '../pictures';
import { giveWay, type PrizeData } from './prize';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    powerWindow: powerWindow;
    openLockAllLevelWindow: openLockAllLevelWindow;
    videoLockLevelWindow: videoLockLevelWindow;
  }
}

/** Usual colour of `labLeft`. */
const USUAL = 0x7a4526;
/** Colour of `labLeft` while the player has watched some of the videos. */
const BEGUN = 0xff6b5c;

/**
 * Offers a reward for the rest of the day in return for three videos. Shows how many videos have been watched.
 *
 * The game may have been closed after the third video, before it stored the reward. The player then gets the reward
 * after one more video.
 */
abstract class DayOffer<Data> extends VideoWindow<Data> {
  protected abstract readonly day: VideoDay;
  protected abstract readonly labCount: Label;
  /** Describes the reward. */
  protected abstract readonly prize: string;
  /** Shows how many more videos the player has to watch for the reward. */
  labLeft!: Label;

  protected showCount() {
    // Call `isToday` before reading the count, because it resets the count when the reward has expired.
    const most = this.day.isToday() ? VIDEOS : VIDEOS - 1;
    const seen = Math.min(this.day.count, most);
    this.labCount.text = `（${seen}/${VIDEOS}）`;
    const isBegun = seen > 0 && seen < VIDEOS;
    const left = isBegun ? `已经看了 ${seen} 段，再看 ${VIDEOS - seen} 段` : `在这里看满 ${VIDEOS} 段视频`;
    this.labLeft.text = `${left}，${this.prize}`;
    this.labLeft.color = isBegun ? BEGUN : USUAL;
  }

  /** Whether the player has earned the reward with the last video. */
  private isEarned = false;

  /** Counts a video. Returns true if the player has earned the reward with it. */
  protected countVideo(alreadyEarned: string, earned: string): boolean {
    const isKnown = this.day.isToday();
    this.isEarned = !isKnown && this.day.watch();
    if (isKnown) Lite.ui.showToast(alreadyEarned);
    else if (this.isEarned) Lite.ui.showToast(earned);
    return this.isEarned;
  }

  /** Shows the reward, or that the video was counted. */
  protected showGain(prize: PrizeData) {
    if (this.isEarned) giveWay(this, prize);
    else if (!this.day.isToday()) this.cheer();
  }

  /** Plays a sound, and lets the labels pop up. */
  private cheer() {
    Lite.audio.playAudio('变干净');
    for (const label of [this.labCount, this.labLeft]) run(label, set({ scale: 0.4 }), to(0.35, { scale: 1 }, backOut));
  }

  override willShow(data: Data) {
    super.willShow(data);
    bus.addListener(this.day.countChanged, this, this.showCount);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    bus.removeAll(this);
  }
}

/** Type 1: one energy for a video. Type 2: unlimited energy for the rest of the day after three videos. */
export class powerWindow extends DayOffer<PowerWindowData> {
  protected override readonly day = Lite.data.endlessPower;
  protected override readonly prize = '今天体力用不完！';
  title!: Node;
  /** The button that replaces the offer of unlimited energy (type 2) with the offer of one energy (type 1). */
  btnOne!: Node;
  /** Says that the player has run out of energy. */
  labWhy!: Node;
  labNum!: Label;

  override willShow(data: PowerWindowData) {
    super.willShow(data);
    this.btnOne.on(TOUCH_END, this.onClose, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    this.btnOne.off(TOUCH_END, this.onClose, this);
  }

  override onShow(data: PowerWindowData) {
    super.onShow(data);
    this.layOut();
  }

  private layOut() {
    if (Lite.data.getInfinitePowerVideoTime()) this.LogicData.type = 1;
    const { type } = this.LogicData;
    for (const other of [1, 2]) {
      const shown = other === type;
      this.title.child(`power${other}`)!.active = shown;
      this.view.child(`power${other}`)!.active = shown;
      this.view.child(`des${other}`)!.active = shown;
    }
    this.btnOne.active = type === 2;
    this.btnVideo.y = type === 2 ? -78 : -116;
    this.labWhy.active = Lite.data.getPower() <= 0;
    this.labNum.text = type === 1 ? 'X1' : 'X999';
    // The picture of type 2 already shows that energy is unlimited.
    this.labNum.opacity = type === 1 ? 255 : 0;
    this.labCount.active = type === 2;
    this.showCount();
  }

  protected override get labCount() {
    return this.btnVideo.child('labVideoNum') as Label;
  }

  protected override earning() {
    const { type } = this.LogicData;
    return () => {
      if (type === 1) {
        Lite.data.addPower(1, true);
        Lite.ui.showToast('恭喜获得体力+1！！');
      } else if (this.countVideo('今日已获取无限体力！', '恭喜获得无限体力！！')) Lite.data.addPower(999, true);
    };
  }

  protected override reward() {
    if (this.LogicData.type === 1) this.onClose();
    else this.showGain({ picture: windowPic('offer/endless'), name: '今天的体力用不完' });
  }

  /** Closing the offer of unlimited energy (type 2) first shows the offer of one energy (type 1). */
  override onClose() {
    if (this.LogicData.type !== 2 || Lite.data.getInfinitePowerVideoTime()) return this.close();
    this.LogicData.type = 1;
    this.view.scale = 0;
    stop(this.view);
    const reopen = inTurn(to(0.1, { scale: 0.5 }), to(0.1, { scale: 1.1 }), to(0.1, { scale: 1 }));
    run(this.view, wait(0.2), set({ scale: 0 }), reopen);
    this.layOut();
  }
}

/** Three videos open all levels for the rest of the day. */
export class openLockAllLevelWindow extends DayOffer<null> {
  protected override readonly day = Lite.data.openLevels;
  protected override readonly prize = '今天每一关都能玩！';
  labVideoNum!: Label;

  override onShow(data: null) {
    super.onShow(data);
    this.showCount();
  }

  protected override get labCount() {
    return this.labVideoNum;
  }

  protected override earning() {
    return () => void this.countVideo('今日已解锁无限关卡！', '恭喜解锁无限关卡！！');
  }

  protected override reward() {
    this.showGain({ picture: windowPic('offer/all'), name: '今天每一关都能玩' });
  }
}

/** A video unlocks one level permanently. If winning the previous level also unlocks it, the window says so. */
export class videoLockLevelWindow extends VideoWindow<{ ID: number }> {
  labWin!: Label;
  /** The level that the last video has unlocked. */
  private unlocked = 0;

  override onShow(data: { ID: number }) {
    super.onShow(data);
    const before = Lite.data.getLevelBefore(data.ID);
    this.labWin.active = before !== undefined && Lite.data.isOpenedByWin(data.ID);
    if (before) this.labWin.text = `通过上一关“${LevelCfg.get(before)!.name.trim()}”，它也会打开`;
  }

  protected override earning() {
    const { ID } = this.LogicData;
    return () => {
      this.unlocked = ID;
      Lite.data.lockUserLevel(ID, true);
    };
  }

  protected override reward() {
    giveWay(this, { picture: levelPicture(this.unlocked)!, name: LevelCfg.get(this.unlocked)!.name.trim() });
  }
}
