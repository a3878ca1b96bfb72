// The pieces of the old curtain. The player pulls or taps them, and they fly into the laundry basket.

import type { Touch } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';
import { DOWN } from './parts';
import type { levelMap83 } from './rules';

/** The bow that is tied around each curtain. */
const BOWS: Record<string, string> = { 左帘: '左带', 右帘: '右带' };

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
    // A curtain takes its bow along. Nothing else would hold the bow.
    const bow = this.node.parent!.child(BOWS[this.node.name] ?? '')?.getComponent(Drape);
    if (bow && !bow.isPutOver) bow.comeDown();
    this.comeDown();
  }

  private comeDown() {
    this.isAway = this.isPutOver = true;
    this.map.throwInBasket(this.node);
    this.report(true);
  }
}
