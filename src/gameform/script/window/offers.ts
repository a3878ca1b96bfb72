// The windows that sell time, lives and another chance for a video.

import { type Label, type Node, type Picture, photograph, type Sprite, throwAway, worldBox } from '../../../engine';
import { bus } from '../../../host';
import { VideoWindow } from '../../../script/framework/ui/VideoWindow';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';

declare module '../../../script/framework/entity/EntityLogic' {
  interface Entities {
    addTimeWindow: addTimeWindow;
    respawnWindow: respawnWindow;
    addLife: addLife;
    addTime: addLife;
  }
}

/** Nobody can have meant its buttons so soon. */
const UNSEEN_SECONDS = 0.5;

/** It comes by itself, in the middle of play: touches that were still meant for the level find no button. */
abstract class Offer<Data> extends VideoWindow<Data> {
  override onShow(data: Data) {
    super.onShow(data);
    this.listens(false);
    this.scheduleOnce(() => this.listens(true), UNSEEN_SECONDS);
  }

  private listens(isListening: boolean) {
    for (const button of [this.btnVideo, this.btnClose]) button.hitTest = isListening ? undefined : () => false;
  }
}

/** The countdown has run out: 60 seconds more, or the level is lost. */
export class addTimeWindow extends Offer<null> {
  protected override reward() {
    this.close();
    bus.sendEventImmediately(FrameworkEvent.ADD_COUNTDOWN_TIME, 60);
  }

  override onClose() {
    this.close();
    bus.sendEventImmediately(FrameworkEvent.GAME_ADD_TIME_OVER, null);
  }
}

interface RespawnData {
  closeCb?: () => void;
  /** What would have been right. */
  right?: Node;
}

/** How large that is shown. */
const PHOTO = 150;

/** One error too many: play on, or the level is lost. */
export class respawnWindow extends Offer<RespawnData> {
  heart!: Node;
  photo!: Sprite;
  words!: Label;

  override willShow(data: RespawnData) {
    super.willShow(data);
    const { right } = data;
    this.heart.active = !right;
    this.photo.active = Boolean(right);
    this.words.text = `又弄错啦！${right ? '现在轮到它' : '再给你一次机会'}喵~`;
    if (!right) return;
    // The tip and the jet of a tool reach farther than the disc on which it lies.
    const box = worldBox(right.child('due') ?? right);
    this.photo.wear(photograph([right], box, 2)).scale = PHOTO / Math.max(box.right - box.left, box.top - box.bottom);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    if (this.photo.picture) throwAway(this.photo.picture);
  }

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
  /** Called when the player declines. */
  cbClose: () => void;
  cbLook: () => void;
  /** Which picture stands on the video button. */
  isV?: boolean;
  /** What the level's lives look like, where they aren't hearts. */
  life?: Picture;
}

/** The widest that one is shown. */
const LIFE = 170;

/** Lives or time for a level that counts its own: the level passes what is to happen. */
export class addLife extends Offer<VideoOfferData> {
  title!: Node;
  labNum!: Label;
  thing!: Sprite;
  /** The picture that it shows by default. */
  private usual!: Picture;

  override onLoad() {
    this.usual = this.thing.picture!;
  }

  override willShow(data: VideoOfferData) {
    super.willShow(data);
    const picture = data.life ?? this.usual;
    this.thing.wear(picture).scale = Math.min(1, LIFE / picture.width);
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
