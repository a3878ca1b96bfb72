// The plug of the fridge. At first it is half hidden behind the fridge. When everything else is done, a tap pulls it
// out, and the player can drag it to its socket.

import { call, run, sineOut, stop, TOUCH_START, to } from '../../engine';
import { firstOf } from '../../gameform/script/item/missing';
import { plugItemNode } from '../../gameform/script/item/plugItemNode';
import { highlight } from '../../gameform/script/level/highlight';
import { seenOf } from '../../gameform/script/level/sight';
import { Lite } from '../../script/framework/Lite';
import type { levelMap33 } from './rules';

const SLIDE = 75;
/** Extra touch radius of the plug while it is half hidden. */
const REACH = 30;

export class FridgePlug extends plugItemNode<levelMap33> {
  private isPulled = false;
  private isFree = false;
  override missing = () => this.map.undone;

  override onLoad() {
    super.onLoad();
    const reach = this.node.reach!;
    this.node.reach = () => reach() || (this.isFree ? 0 : REACH);
    this.node.on(TOUCH_START, this.pull, this);
  }

  override init() {
    super.init();
    this.showCable('线3');
  }

  protected override canMove() {
    return this.isFree && super.canMove();
  }

  /** Slides the plug out from behind the fridge. If it is too early, highlights what has to be done first. */
  private pull() {
    const { node, initPos } = this;
    if (this.isFree || this.isPulled || !this.map.isPlaying) return;
    const first = firstOf(this);
    if (first) return highlight(seenOf(first), () => firstOf(this) === first);
    this.isPulled = true;
    Lite.audio.playAudio('拖动音效');
    // The plug may be hopping to show that it is next.
    stop(node);
    run(
      node,
      to(0.3, { x: initPos.x - SLIDE, y: initPos.y }, sineOut),
      call(() => {
        this.isFree = true;
      }),
    );
  }
}
