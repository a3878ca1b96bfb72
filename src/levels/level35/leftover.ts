// A piece of litter in the pool. The player pulls it out of the mud and drops it into the bin.

import { call, cubicIn, curveTo, distance, hide, run, type Touch, to, together } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';
import { MOUTH } from './places';
import type { levelMap35 } from './rules';

export class Leftover extends levelItem<levelMap35, { uuid: string }> {
  override inHand = { scale: 1.2, angle: 0 };

  protected override canMove() {
    return !this.isPutOver;
  }

  private get mouth() {
    const { can } = this.map;
    return can.inSpaceOf(this.node.parent!, MOUTH);
  }

  override get destination() {
    return this.mouth;
  }

  private get isAtCan() {
    return distance(this.node, this.mouth) < MOUTH.reach || this.map.can.contains(this.node.toWorld());
  }

  private sinks(isSunk: boolean) {
    this.node.child('泥坑')!.active = isSunk;
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.sinks(false);
    Lite.audio.playAudio('拔出');
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    this.map.openCan(this.isAtCan);
  }

  protected override goBack() {
    super.goBack();
    this.sinks(true);
  }

  protected override dropped() {
    if (!this.isAtCan) return this.goBack();
    const { node } = this;
    this.isPutOver = this.isAway = true;
    const { x, y } = this.mouth;
    const above = { x, y: y + 90 };
    run(
      node,
      together(curveTo(0.35, above, above, { x, y: y - 40 }, cubicIn), to(0.35, { scale: 0.4, angle: 160 })),
      call(() => {
        this.map.openCan(false);
        this.report(true);
      }),
      hide,
    );
    Lite.audio.playAudio('物品吸附音效');
  }

  override leaveHand() {
    super.leaveHand();
    this.sinks(true);
  }
}
