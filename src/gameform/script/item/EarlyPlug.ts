// A plug that can be plugged in too early: then it comes out again, and a mistake is counted.

import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import type { Level } from '../level/Level';
import { meFirst } from './missing';
import { plugItemNode } from './plugItemNode';

export interface Powered extends Level {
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
    this.isPutOver = false;
    this.init();
    // Shows what had to be done first.
    const [due] = this.map.dueThings;
    if (due) meFirst(this, due);
  }
}
