// The windows that sell time, lives and another chance for a video.

import type { Label, Node } from '../../../engine';
import { bus } from '../../../host';
import { VideoWindow } from '../../../script/framework/ui/VideoWindow';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';

/** The countdown has run out: 60 seconds more, or the level is lost. */
export class addTimeWindow extends VideoWindow {
  protected override reward() {
    this.close();
    bus.sendEventImmediately(FrameworkEvent.ADD_COUNTDOWN_TIME, 60);
  }

  override onClose() {
    this.close();
    bus.sendEventImmediately(FrameworkEvent.GAME_ADD_TIME_OVER, null);
  }
}

/** One error too many: play on, or the level is lost. */
export class respawnWindow extends VideoWindow<{ closeCb?: () => void }> {
  protected override reward() {
    this.close();
    bus.sendEventImmediately(FrameworkEvent.ADD_COUNTDOWN_TIME, 0);
  }

  override onClose() {
    this.close();
    this.LogicData.closeCb?.();
  }
}

export interface VideoOfferData {
  /** The player does without. */
  cbClose: () => void;
  cbLook: () => void;
  /** Which picture stands on the video button. */
  isV?: boolean;
}

/** Lives or time for a level that counts its own: the level passes what is to happen. */
export class addLife extends VideoWindow<VideoOfferData> {
  title!: Node;
  labNum!: Label;

  override willShow(data: VideoOfferData) {
    super.willShow(data);
    this.view.child('lookvid')!.active = !data.isV;
    this.view.child('imagevid')!.active = data.isV === true;
  }

  protected override reward() {
    this.LogicData.cbLook();
    this.close();
  }

  override onClose() {
    this.LogicData.cbClose();
    this.close();
  }
}
