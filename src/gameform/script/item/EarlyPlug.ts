// A plug that is there before its time. In the socket too early it comes out again, and that was a mistake.

import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import type { levelMap } from '../level/levelMap';
import { meFirst } from './missing';
import { plugItemNode } from './plugItemNode';

export interface Powered extends levelMap {
  /** The machine may have power now. */
  readonly isPowerDue: boolean;
}

export class EarlyPlug<Map extends Powered = Powered> extends plugItemNode<Map> {
  protected override plugged() {
    if (this.map.isPowerDue) super.plugged();
    else this.refuse();
  }

  protected refuse() {
    bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, null);
    this.mUnlockNode!.state.lock = false;
    this.mUnlockNode = null;
    this.isPutOver = false;
    this.init();
    // Where it should have begun.
    const [due] = this.map.dueThings;
    if (due) meFirst(this, due);
  }
}
