// Appears after a level has ended. The player can share the recorded video, then the result follows.

import { type Node, TOUCH_END } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { GameResultData } from '../../../script/framework/records';
import { shield } from '../../../script/framework/ui/shield';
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

  /** Skips this window if sharing is not possible. */
  override onShow(data: GameResultData) {
    super.onShow(data);
    const { canShare } = Lite.myGame;
    for (const part of this.node.children) part.active = canShare;
    if (canShare) shield(this.node);
    else this.scheduleOnce(() => this.onClose());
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
