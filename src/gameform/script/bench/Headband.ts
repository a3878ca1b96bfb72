// The band that keeps the hair out of a face. At the end, the player pulls it off or taps it.

import { distance } from '../../../engine';
import { levelItem } from '../item/levelItem';
import type { Level } from '../level/Level';

/** The band comes off if the player lets it go at least this far from its place. */
const OFF = 60;

export class Headband extends levelItem<Level, { uuid: string }> {
  override inHand = { scale: 1 };
  override tapped = () => this.comeOff();
  private isOff = false;

  protected override canMove() {
    return !this.isOff;
  }

  protected override dropped() {
    const { node, initPos } = this;
    if (distance(initPos, node) < OFF) this.goBack();
    else this.comeOff();
  }

  private comeOff() {
    this.isOff = true;
    this.report(true);
  }
}
