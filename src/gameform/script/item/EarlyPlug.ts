// A plug that can be plugged in too early: it then comes out again, and that counts as a mistake.

import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import type { Level } from '../level/Level';
import { meFirst } from './missing';
import { plugItemNode } from './plugItemNode';

export interface Powered extends Level {
  /** Whether the machine may have power now. */
  readonly isPowerDue: boolean;
}

export class EarlyPlug<Map extends Powered = Powered> extends plugItemNode<Map> {
  override get isDue() {
    return this.map.isPowerDue;
  }

  protected override plugged() {
    if (this.isDue) super.plugged();
    else this.refuse();
  }

  protected refuse() {
    bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, null);
    this.isPutOver = false;
    this.init();
    // Show what has to be done first.
    const [due] = this.map.dueThings;
    if (due) meFirst(this, due);
  }
}
