// Shows a reward with rays, confetti and a jingle. It disappears after a tap or a few seconds.

import {
  backOut,
  type Label,
  type Node,
  type Picture,
  run,
  type Sprite,
  set,
  stop,
  TOUCH_START,
  to,
  wait,
} from '../../engine';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { flourish } from '../../script/framework/ui/flourish';
import { shield } from '../../script/framework/ui/shield';
import type { Window } from '../../script/framework/ui/Window';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    prizeWindow: PrizeWindow;
  }
}

export interface PrizeData {
  picture: Picture;
  name: string;
}

/** Maximum size and scale of the picture. */
const ROOM = { width: 480, height: 250, scale: 1.9 };
/** Time after which the reward disappears. */
const STAY_SECONDS = 4;
/** The confetti starts above the upper edge of the screen. */
const RAINS_FROM = 420;

export class PrizeWindow extends EntityLogic<PrizeData> {
  shade!: Node;
  view!: Node;
  imgPrize!: Sprite;
  labPrize!: Label;

  override onShow({ picture, name }: PrizeData) {
    const { node, shade, view, imgPrize, labPrize } = this;
    const scale = Math.min(ROOM.scale, ROOM.width / picture.width, ROOM.height / picture.height);
    imgPrize.wear(picture).scale = scale;
    labPrize.text = name;
    stop(view);
    run(view, set({ scale: 0, angle: -20 }), to(0.45, { scale: 1, angle: 0 }, backOut));
    stop(imgPrize);
    run(imgPrize, wait(0.45), to(0.12, { scale: scale * 1.12 }), to(0.2, { scale }));
    flourish(node, RAINS_FROM);
    shade.on(TOUCH_START, this.close, this);
    shield(node);
    this.scheduleOnce(this.close, STAY_SECONDS);
  }

  override willHide() {
    this.shade.off(TOUCH_START, this.close, this);
    this.unscheduleAll();
    Lite.entity.hideAllIn(this.node);
  }

  /** Players tap on for a moment. These taps must not start anything that lies below the reward. */
  private readonly close = () => {
    shield(this.node.parent!);
    Lite.entity.hideEntity(this);
  };
}

/** Closes the window in which the player earned the reward, and shows the reward. */
export function giveWay(window: Window, prize: PrizeData) {
  const { parent } = window.node;
  window.close();
  Lite.entity.showEntity('prizeWindow', parent!, prize);
}
