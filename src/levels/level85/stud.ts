// The star that closes the navel. After a short pull, it flies off.

import { distance, hide, run } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import type { levelMap } from '../../gameform/script/level/levelMap';
import { flight, quiver } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';

const ENOUGH = 20;

export class Stud extends levelItem<levelMap, { uuid: string }> {
  /** In the hand, the star looks about as large as on the belly. */
  override inHand = { scale: 0.74 };
  override loose = { scale: 1.35 };
  override keepsGrip = true;
  override tapped = () => quiver(this.node);
  private isOff = false;

  protected override canMove() {
    return !this.isOff;
  }

  protected override dropped() {
    const { node, initPos } = this;
    if (distance(node, initPos) < ENOUGH) return;
    this.isOff = true;
    Lite.audio.playAudio('扎针');
    // Detach the star from Father Winter: he comes closer now, and the star must not move with him.
    node.moveInto(this.map.view);
    run(node, flight(node), hide);
    this.report(true);
  }
}
