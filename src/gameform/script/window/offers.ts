// Windows that offer a reward for watching a video: more time, lives or another chance.

import { type Label, type Node, type Picture, photograph, type Sprite, throwAway, worldBox } from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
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

/** Appears when the countdown has run out. The player watches a video to get 60 more seconds, or loses the level. */
export class addTimeWindow extends VideoWindow<null> {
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
  /** The item that the player should have used instead. */
  right?: Node;
}

/** After the video of `respawnWindow`, the player has at least this much time. */
const LEAST_SECONDS = 20;

/** Length of the longer side of `photo`. */
const PHOTO = 150;

/**
 * Appears when the player has made one mistake too many. The player watches a video to continue, or loses the level.
 */
export class respawnWindow extends VideoWindow<RespawnData> {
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
    // If a disc ("due") highlights the item, the photo is as large as the disc. This cuts off long tips and water jets.
    const box = worldBox(right.child('due') ?? right);
    this.photo.wear(photograph([right], box, 2)).scale = PHOTO / Math.max(box.right - box.left, box.top - box.bottom);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    if (this.photo.picture) throwAway(this.photo.picture);
  }

  /** If little time is left, adds some. Otherwise, the offer of more time would soon ask for a second video. */
  protected override reward() {
    this.close();
    const { map } = Lite.myGame;
    const missing = map?.openCountdown ? LEAST_SECONDS - map.countdownNum : 0;
    bus.sendEventImmediately(FrameworkEvent.ADD_COUNTDOWN_TIME, Math.max(0, missing));
  }

  override onClose() {
    this.close();
    this.LogicData.closeCb?.();
  }
}

export interface VideoOfferData {
  /** Called when the player declines. */
  cbClose: () => void;
  /** Called when the player has watched the video. */
  cbLook: () => void;
  /** The label of the video button: true for "看视频继续", otherwise "看视频领取". */
  isV?: boolean;
  /** The picture of a life, if the level does not use hearts. */
  life?: Picture;
}

/** The maximum width of the picture in `addLife`. */
const LIFE = 170;

/** Offers lives or time for levels that count these themselves. The level passes the callbacks. */
export class addLife extends VideoWindow<VideoOfferData> {
  title!: Node;
  labNum!: Label;
  thing!: Sprite;
  /** The default picture. */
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
