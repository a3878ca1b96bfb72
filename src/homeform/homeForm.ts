// The home screen: energy, the play button, the categories, and the buttons that open everything else.

import {
  backOut,
  by,
  type Digits,
  forever,
  inTurn,
  type Node,
  type Picture,
  run,
  type Sprite,
  set,
  stop,
  TOUCH_END,
  TOUCH_START,
  to,
  wait,
} from '../engine';
import { bus, host } from '../host';
import { Bundles } from '../script/framework/config/Bundles';
import { Lite } from '../script/framework/Lite';
import { UIForm } from '../script/framework/ui/UIForm';
import { Common } from '../script/framework/utils/Common';
import { FrameworkEvent } from '../script/framework/utils/FrameworkEvent';
import { NetMgr } from '../script/platform/shortVideo/NetMgr';
import { openWindow } from './openWindow';
import { bringList, bringWindows } from './pictures';
import { readRemoteSwitches } from './remoteSwitches';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    homeForm: homeForm;
  }
}

const LAMP_BOB = inTurn(
  set({ y: 360 }),
  to(0.1, { y: 340 }),
  to(0.1, { y: 360 }),
  to(0.1, { y: 340 }),
  to(0.1, { y: 360 }),
);

/** The energy count is written smaller if it has more characters than this. */
const LETTERS = 5;

/** Volume that the music button sets if the player has turned the music down to zero. */
const SOFT = 0.5;

const spin = (seconds: number) => forever(by(seconds, { angle: 360 }));

export class homeForm extends UIForm<null> {
  view!: Node;
  labPower!: Digits;
  /** Replaces the energy count while energy is unlimited. */
  endlessPower!: Node;
  /** Shows the time until the player gets the next energy. */
  powerCountdownNode!: Node;
  /** Replaces the countdown while energy is unlimited. */
  endlessNode!: Node;
  btnAddPower!: Node;
  btnAddPowerOne!: Node;
  lampNode!: Node;
  btnPlayGame!: Node;
  /** The category buttons, named by the numbers of the categories. */
  btnLevel!: Node;
  btnMusic!: Sprite;
  btnSetting!: Node;
  btnFocus!: Node;
  btnCollection!: Node;
  btnSubscribe!: Node;
  btnAddDesk!: Node;
  btnOpenAllLevel!: Node;
  /** Whether a category is being opened. */
  private mIsOpenLevel = false;

  override onLoad() {
    host.prepareVideo();
    if (!Lite.audio.isMute) Lite.audio.playAudioMusic('bgm');
    this.showMusicPicture();
    readRemoteSwitches(this);
  }

  override willShow(data: null) {
    super.willShow(data);
    bus.addListener(FrameworkEvent.POWER_CHANGE, this, this.showPower);
    bus.addListener(FrameworkEvent.POWER_COUNTDOWN, this, this.showPowerCountdown);
    bus.addListener(FrameworkEvent.NEW_LEVEL_CHANGE, this, this.showNewLevels);
    this.bind(TOUCH_START, this.btnPlayGame, () => Lite.myGame.curtain(1, () => openWindow('modelWindow', null)));
    for (const button of this.btnLevel.children) {
      this.bind(TOUCH_START, button, () => this.openCategory(Number(button.name)));
    }
    this.bind(TOUCH_END, this.btnAddPower, () => {
      this.swingLamp();
      this.offerPower();
    });
    this.bind(TOUCH_START, this.btnAddPowerOne, this.offerPower);
    this.bind(TOUCH_START, this.btnMusic, this.toggleMusic);
    this.bind(TOUCH_START, this.btnSetting, () => openWindow('musicSetting', null));
    this.bind(TOUCH_START, this.btnFocus, () => Lite.myGame.followTTCount());
    this.bind(TOUCH_END, this.btnCollection, () => Lite.myGame.onCollection());
    this.bind(TOUCH_END, this.btnSubscribe, () => NetMgr.Instance.onGameSubscribe());
    this.bind(TOUCH_START, this.btnAddDesk, () => openWindow('addDeskWindow', null));
    this.bind(TOUCH_START, this.btnOpenAllLevel, this.offerLevels);
  }

  /** Adds a listener that is removed when the screen is hidden. */
  private bind(type: typeof TOUCH_START | typeof TOUCH_END, button: Node, action: () => void) {
    button.on(type, action, this);
    this.unbind.push(() => button.off(type, action, this));
  }

  private readonly unbind: (() => void)[] = [];

  override onShow() {
    // Load the windows after the screen itself is shown.
    this.scheduleOnce(bringWindows, 0.3);
    this.showPower();
    this.showNewLevels();
    run(this.lampNode, set({ y: 600 }), to(1, { y: 360 }, backOut));
    this.schedule(this.swingLamp, 10);
    this.btnLevel.children.forEach((button, i) => {
      run(button, set({ y: -160 }), wait(0.08 * i), to(0.45, { y: 0 }, backOut));
    });
    Lite.audio.playAudioMusic('bgm');
    // Videos open all levels for one day. This call resets the count of videos when that day is over.
    Lite.data.getOpenAllLevelVideoTime();
    this.powerCountdownNode.active = false;
  }

  override willHide(_data: unknown) {
    bus.removeAll(this);
    for (const release of this.unbind.splice(0)) release();
    this.unschedule(this.swingLamp);
    Lite.entity.hideAllEntity('levelWindow');
  }

  private openCategory(type: number) {
    if (this.mIsOpenLevel) return;
    this.mIsOpenLevel = true;
    Lite.data.setHasNewLevel(type, false);
    bringList(type);
    Lite.myGame.curtain(1, () => {
      this.mIsOpenLevel = false;
      openWindow('levelWindow', { type });
    });
  }

  /** Shows a badge on categories with levels that the player has not seen yet. */
  private showNewLevels() {
    for (const button of this.btnLevel.children) {
      button.child('new')!.active = Boolean(Lite.data.getHasNewLevelByType(Number(button.name)));
    }
  }

  /** Offers energy in return for videos, unless it is unlimited today. */
  private readonly offerPower = () => {
    const isEndless = Lite.data.getInfinitePowerVideoTime() && Lite.data.getPower() > Lite.data.maxPower;
    if (isEndless) Lite.ui.showToast('今天的体力用不完，放心玩！');
    else openWindow('powerWindow', { type: 2 });
  };

  /** Offers to open all levels in return for videos, unless they are open today. */
  private readonly offerLevels = () => {
    if (Lite.data.getOpenAllLevelVideoTime()) Lite.ui.showToast('今日已解锁无限关卡！');
    else openWindow('openLockAllLevelWindow', null);
  };

  private readonly swingLamp = () => {
    stop(this.lampNode);
    run(this.lampNode, LAMP_BOB);
  };

  private showPower() {
    const isEndless = Lite.data.getInfinitePowerVideoTime();
    const most = isEndless ? 999 : Lite.data.maxPower;
    const { labPower } = this;
    this.endlessNode.active = this.endlessPower.active = isEndless;
    labPower.opacity = isEndless ? 0 : 255;
    labPower.text = `${Lite.data.getPower()}-${most}`;
    labPower.scale = labPower.text.length > LETTERS ? 0.56 : 0.78;
  }

  private showPowerCountdown(seconds: number) {
    // Energy is unlimited only until midnight.
    if (this.endlessNode.active) this.showPower();
    const { powerCountdownNode } = this;
    powerCountdownNode.active = Lite.data.getPower() < Lite.data.maxPower;
    (powerCountdownNode.child('labPowerCountdown') as Digits).text = Common.secondToDate3(seconds);
  }

  /** Whether music is audible: not muted, and not turned down to zero. */
  private get isHeard() {
    return !Lite.audio.isMute && Lite.audio.volumeMusic > 0;
  }

  private showMusicPicture() {
    const path = `texture/ui/${this.isHeard ? '开' : '关'}`;
    Lite.resource.loadBundleRes(Bundles.homeform, path, 'picture', (_error, picture?: Picture) => {
      if (picture) this.btnMusic.picture = picture;
    });
  }

  private toggleMusic() {
    const { audio } = Lite;
    audio.isMute = this.isHeard;
    this.turnSeconds = 4;
    if (audio.isMute) return audio.stopMusic();
    audio.volumeMusic ||= SOFT;
    audio.playAudioMusic('bgm');
  }

  private isSpinning = false;
  /** Seconds per turn of the record on the music button. The record turns more slowly after the first tap. */
  private turnSeconds = 2;

  /** Turns the record on the music button while music is audible. */
  override update() {
    const { isHeard } = this;
    if (isHeard === this.isSpinning) return;
    this.isSpinning = isHeard;
    this.showMusicPicture();
    stop(this.btnMusic);
    this.btnMusic.angle = 0;
    if (isHeard) run(this.btnMusic, spin(this.turnSeconds));
  }
}
