// The offer of a desktop shortcut, and the speech bubble.

import { call, type Label, type Node, pop, run, stop, TOUCH_START, to, wait } from '../../engine';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { Window } from '../../script/framework/ui/Window';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    addDeskWindow: addDeskWindow;
    tips: Tips;
  }
}

export class addDeskWindow extends Window<null> {
  btnAdd!: Node;

  override willShow(data: null) {
    super.willShow(data);
    this.btnAdd.on(TOUCH_START, this.onAdd, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    this.btnAdd.off(TOUCH_START, this.onAdd, this);
  }

  private onAdd() {
    Lite.myGame.addToZM();
    this.close();
  }
}

export interface TipsData {
  str: string;
  y: number;
  x?: number;
  /** Seconds until the bubble disappears. By default, it stays. */
  delayTime?: number;
  /** Whether the speaker is on the right. */
  fromRight?: boolean;
}

/** Maximum number of characters in a line. */
const LINE = 9;

export class Tips extends EntityLogic<TipsData> {
  lab!: Label;
  img!: Node;

  override onShow({ str, x = 0, y, delayTime, fromRight = false }: TipsData) {
    const { node, lab, img } = this;
    const lines = Math.ceil(str.length / LINE);
    lab.text = str;
    lab.width = (Math.ceil(str.length / lines) + 0.5) * lab.fontSize;
    img.size = { width: lab.width + 64, height: lines * lab.fontSize * lab.lineHeight + 62 };
    img.scaleX = fromRight ? -1 : 1;
    lab.y = img.height / 2 + 10;
    node.set({ x, y, opacity: 255 });
    stop(node);
    run(node, pop());
    if (delayTime === undefined) return;
    const leave = call(() => Lite.entity.hideEntity(this));
    run(node, wait(delayTime), to(0.3, { opacity: 0 }), leave);
  }
}
