// The plug of a machine. It must go in last: if anything else is still to be done, there is a short circuit.

import { by, inTurn, isMoving, type Node, repeat, run, type Touch } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { hop, showSparks } from '../motions';
import { plugItemNode } from './plugItemNode';

/** The socket trembles when the plug comes near too early. */
const CRACKLE = repeat(4, inTurn(by(0.03, { x: 3 }), by(0.03, { x: -3 })));
const NEAR = 260;

export class PowerPlug extends plugItemNode {
  /** Number of items that may still be missing, not counting the plug. */
  forgives = 0;
  /** Whether the plug has been in the socket without a short circuit. It can then be plugged in again at any time. */
  private isSafe = false;

  /** Whether nothing else is still to be done. Rubbish that is flying out of sight does not count yet, but is done. */
  override get isDue() {
    const { itemNumCur, itemNumTotal, dropItemNode } = this.map;
    const flying = dropItemNode.children.filter(({ active, state: { tss } }) => active && tss?.isPutOver);
    return this.isSafe || itemNumCur + flying.length >= itemNumTotal - 1 - this.forgives;
  }

  /** Warns if the plug comes near the socket too early: the socket crackles, and the items that are due hop. */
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
    this.isSafe = this.isDue;
    if (this.isSafe) return super.plugged();
    this.mIsCut = true;
    bus.sendEventImmediately(FrameworkEvent.SHORT_CUT, null);
  }
}
