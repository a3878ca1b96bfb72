// Two small pieces: the offer of a shortcut on the desktop, and a speech bubble.

import { call, type Label, type Node, pop, run, TOUCH_START, to, wait } from '../../engine';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { Window } from '../../script/framework/ui/Window';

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
  /** Seconds after which the bubble goes away by itself. */
  delayTime?: number;
}

export class tips extends EntityLogic<TipsData> {
  lab!: Label;

  override onShow({ str, x = this.node.x, y, delayTime }: TipsData) {
    const { node } = this;
    this.lab.text = str;
    node.set({ x, y, opacity: 255 });
    run(node, pop());
    if (delayTime === undefined) return;
    const leave = call(() => Lite.entity.hideEntity(this));
    run(node, wait(delayTime), to(0.3, { opacity: 0 }), leave);
  }
}
