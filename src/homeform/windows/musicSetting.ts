// The volumes of music and sounds.

import {
  backOut,
  type Label,
  type Node,
  run,
  Slider,
  set,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  to,
} from '../../engine';
import { Lite } from '../../script/framework/Lite';
import { Window } from '../../script/framework/ui/Window';
import { NetMgr } from '../../script/platform/shortVideo/NetMgr';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    musicSetting: musicSetting;
  }
}

/** Width of a bar's filled part at full volume. */
const FULL = 288;
/** Opacity of the bars while the game is muted. */
const SILENT = 90;

export class musicSetting extends Window<null> {
  musicSlide!: Node;
  soundSlide!: Node;
  labID!: Label;

  override onLoad() {
    this.musicSlide.on('slide', this.musicSliderCall, this);
    this.soundSlide.on('slide', this.soundSliderCall, this);
    for (const slide of [this.musicSlide, this.soundSlide]) {
      slide.on(TOUCH_END, this.unmute, this);
      // The bar receives TOUCH_CANCEL if the finger is lifted outside of it.
      slide.on(TOUCH_CANCEL, this.unmute, this);
    }
  }

  override onShow() {
    stop(this.view);
    run(this.view, set({ y: 500 }), to(1, { y: 0 }, backOut));
    this.musicSlide.getComponent(Slider)!.progress = Lite.audio.volumeMusic;
    this.soundSlide.getComponent(Slider)!.progress = Lite.audio.volumeSound;
    this.showVolumes();
    const id = Number.parseInt(String(NetMgr.Instance.loginData?.userUid ?? ''), 10);
    this.labID.active = !Number.isNaN(id);
    this.labID.text = `ID:${id}`;
  }

  private showVolumes() {
    for (const slide of [this.musicSlide, this.soundSlide]) {
      slide.child('mask')!.width = FULL * slide.getComponent(Slider)!.progress;
      for (const part of ['mask', 'icon']) slide.child(part)!.opacity = Lite.audio.isMute ? SILENT : 255;
    }
  }

  /** Called when a slider is released. Unmutes the game, unless the slider is at zero. */
  private unmute({ current, isInterrupted }: Touch) {
    const { audio } = Lite;
    if (!audio.isMute || isInterrupted || !current.getComponent(Slider)!.progress) return;
    audio.isMute = false;
    audio.playAudioMusic('bgm');
    if (current === this.soundSlide) audio.playClickEffect();
    this.showVolumes();
  }

  musicSliderCall() {
    Lite.audio.volumeMusic = this.musicSlide.getComponent(Slider)!.progress;
    this.showVolumes();
  }

  /** Plays a click at every 10 % of the full volume, so that the player hears the new volume. */
  soundSliderCall() {
    const before = Lite.audio.volumeSound;
    const volume = this.soundSlide.getComponent(Slider)!.progress;
    Lite.audio.volumeSound = volume;
    this.showVolumes();
    if (Math.round(volume * 10) !== Math.round(before * 10)) Lite.audio.playClickEffect();
  }
}
