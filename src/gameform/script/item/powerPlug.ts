// The plug of a machine: power is for what is finished. Anything still to be done when it goes in is a short circuit.

import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { plugItemNode } from './plugItemNode';

export class powerPlug extends plugItemNode {
  /** So much may still be missing, besides the plug itself. */
  forgives = 0;

  protected override plugged() {
    const { itemNumCur, itemNumTotal } = this.map;
    if (itemNumCur >= itemNumTotal - 1 - this.forgives) return super.plugged();
    this.mIsCut = true;
    bus.sendEventImmediately(FrameworkEvent.SHORT_CUT, null);
  }
}
