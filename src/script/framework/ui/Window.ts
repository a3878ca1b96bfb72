// A small window over a screen. It pops in, and its close button usually reacts as soon as it is touched. A level stands
// still while a window is open over it.

import { type Node, pop, run, stop, TOUCH_START, type TouchType } from '../../../engine';
import { bus } from '../../../host';
import { EntityLogic } from '../entity/EntityLogic';
import { Lite } from '../Lite';
import { FrameworkEvent } from '../utils/FrameworkEvent';

export class Window<Data = unknown> extends EntityLogic<Data> {
  view!: Node;
  btnClose!: Node;
  /** The touch event to which the close button reacts. */
  protected readonly closesOn: TouchType = TOUCH_START;

  override willShow(data: Data) {
    super.willShow(data);
    this.btnClose.on(this.closesOn, this.askToClose, this);
    bus.sendEventImmediately(FrameworkEvent.GAME_TO_PAUSE, null);
  }

  override willHide(_data: unknown) {
    this.btnClose.off(this.closesOn, this.askToClose, this);
  }

  override onHide(_data: unknown) {
    bus.sendEventImmediately(FrameworkEvent.GAME_TO_START, null);
  }

  override onShow(_data: Data) {
    stop(this.view);
    run(this.view, pop());
  }

  /** Called when the close button is pressed. */
  protected askToClose() {
    this.onClose();
  }

  onClose() {
    this.close();
  }

  close() {
    Lite.entity.hideEntity(this);
  }
}
