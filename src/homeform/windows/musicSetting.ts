// The volumes of music and sounds.

import { backOut, type Label, type Node, run, Slider, set, stop, to } from '../../engine';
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
/** How pale a bar is while the record has switched all sound off. */
const SILENT = 90;

export class musicSetting extends Window<null> {
  musicSlide!: Node;
  soundSlide!: Node;
  labID!: Label;

  override onLoad() {
    this.musicSlide.on('slide', this.musicSliderCall, this);
    this.soundSlide.on('slide', this.soundSliderCall, this);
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

  /** Whoever moves a slider wants to hear something. */
  private slideOf(slide: Node): number {
    const { audio } = Lite;
    const { progress } = slide.getComponent(Slider)!;
    if (audio.isMute && progress > 0) {
      audio.isMute = false;
      audio.playAudioMusic('bgm');
    }
    this.showVolumes();
    return progress;
  }

  musicSliderCall() {
    Lite.audio.volumeMusic = this.slideOf(this.musicSlide);
  }

  /** Heard at each tenth: so loud is it now. */
  soundSliderCall() {
    const before = Lite.audio.volumeSound;
    const volume = this.slideOf(this.soundSlide);
    Lite.audio.volumeSound = volume;
    if (Math.round(volume * 10) !== Math.round(before * 10)) Lite.audio.playClickEffect();
  }
}
