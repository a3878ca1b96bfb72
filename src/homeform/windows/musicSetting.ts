// The volumes of music and sounds.

import { backOut, type Label, type Node, run, Slider, set, stop, to } from '../../engine';
import { Lite } from '../../script/framework/Lite';
import { Window } from '../../script/framework/ui/Window';
import { NetMgr } from '../../script/platform/NetMgr';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    musicSetting: musicSetting;
  }
}

/** Width of a bar's filled part at full volume. */
const FULL = 288;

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
    for (const slide of [this.musicSlide, this.soundSlide]) this.fill(slide);
    const id = Number.parseInt(String(NetMgr.Instance.loginData?.userUid ?? ''), 10);
    this.labID.active = !Number.isNaN(id);
    this.labID.text = `ID:${id}`;
  }

  private fill(slide: Node): number {
    const { progress } = slide.getComponent(Slider)!;
    slide.child('mask')!.width = FULL * progress;
    return progress;
  }

  musicSliderCall() {
    Lite.audio.volumeMusic = this.fill(this.musicSlide);
  }

  /** Heard at each tenth: so loud is it now. */
  soundSliderCall() {
    const before = Lite.audio.volumeSound;
    const volume = this.fill(this.soundSlide);
    Lite.audio.volumeSound = volume;
    if (Math.round(volume * 10) !== Math.round(before * 10)) Lite.audio.playClickEffect();
  }
}
