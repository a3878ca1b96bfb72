// Shown when a level has ended: the recorded video can be shared, then the result follows.

import { type Node, TOUCH_END } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { GameResultData } from '../../../script/framework/records';
import { Window } from '../../../script/framework/ui/Window';

declare module '../../../script/framework/entity/EntityLogic' {
  interface Entities {
    shareWindow: shareWindow;
  }
}

export class shareWindow extends Window<GameResultData> {
  btnShare!: Node;

  override willShow(data: GameResultData) {
    super.willShow(data);
    this.btnShare.on(TOUCH_END, this.onShare, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    this.btnShare.off(TOUCH_END, this.onShare, this);
  }

  /** Where nothing can be shared the result follows by itself. */
  override onShow(data: GameResultData) {
    super.onShow(data);
    const { canShare } = Lite.myGame;
    for (const part of this.node.children) part.active = canShare;
    if (!canShare) this.scheduleOnce(() => this.onClose());
  }

  private onShare() {
    Lite.myGame.share((ok) => {
      if (ok && this.node.activeInHierarchy) this.onClose();
    });
  }

  override onClose() {
    this.close();
    Lite.myGame.showResult(this.LogicData);
  }
}
