// A star that keeps the navel shut. Pulled a little, it flies off.

import { distance, hide, run } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import type { levelMap } from '../../gameform/script/level/levelMap';
import { flight, quiver } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';

const ENOUGH = 20;

export class Stud extends levelItem<levelMap, { uuid: string }> {
  /** In the hand it is no larger than on him. */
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
    // The view comes closer, and the star does not wait for it.
    node.moveInto(this.map.view);
    run(node, flight(node), hide);
    this.report(true);
  }
}
