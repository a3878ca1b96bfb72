// The plug of a machine: power is for what is finished. Anything still to be done when it goes in is a short circuit.

import { by, inTurn, isMoving, type Node, repeat, run, type Touch } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { hop, showSparks } from '../motions';
import { plugItemNode } from './plugItemNode';

/** What the socket does when a plug comes near that it does not want. */
const CRACKLE = repeat(4, inTurn(by(0.03, { x: 3 }), by(0.03, { x: -3 })));
const NEAR = 260;

export class PowerPlug extends plugItemNode {
  /** How many things may still be missing, besides the plug itself. */
  forgives = 0;

  private get isDue() {
    const { itemNumCur, itemNumTotal } = this.map;
    return itemNumCur >= itemNumTotal - 1 - this.forgives;
  }

  /** Warns near the socket while something is missing: the socket crackles, and what is missing hops. */
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const socket = this.data.targetNodeArr[0]!;
    const away = Math.hypot(this.node.x - socket.x, this.node.y - socket.y);
    if (this.isDue || away > NEAR || isMoving(socket)) return;
    this.crackle(socket);
  }

  private crackle(socket: Node) {
    run(socket, CRACKLE);
    showSparks(socket);
    for (const thing of this.map.dueThings) hop(thing);
  }

  protected override plugged() {
    if (this.isDue) return super.plugged();
    this.mIsCut = true;
    bus.sendEventImmediately(FrameworkEvent.SHORT_CUT, null);
  }
}
