// The pieces of the old curtain. The player pulls or taps them, and they fly into the laundry basket.

import type { Touch } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';
import { DOWN } from './parts';
import type { levelMap83 } from './rules';

/** Pieces that come down together with a curtain, because nothing else would hold them. */
const BOUND: Record<string, string> = { 左帘: '左带', 右帘: '右带', 纱帘: '娃娃' };

export class Drape extends levelItem<levelMap83> {
  override inHand = {};
  override tapped = () => this.tugged();

  protected override canMove() {
    return this.map.isAt(DOWN);
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    Lite.audio.playAudio('扯帘');
  }

  protected override dropped() {
    this.tugged();
  }

  private tugged() {
    const bound = this.node.parent!.child(BOUND[this.node.name] ?? '')?.getComponent(Drape);
    if (bound && !bound.isPutOver) bound.comeDown();
    this.comeDown();
  }

  private comeDown() {
    this.isAway = this.isPutOver = true;
    this.map.throwInBasket(this.node);
    this.report(true);
  }
}
