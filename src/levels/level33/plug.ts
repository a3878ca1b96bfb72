// The plug of the fridge. It peeps out from behind; a tap pulls it out once everything else is done, and then it can be
// taken to its socket.

import { call, run, sineOut, stop, TOUCH_START, to } from '../../engine';
import { hop } from '../../gameform/script/item/missing';
import { plugItemNode } from '../../gameform/script/item/plugItemNode';
import { Lite } from '../../script/framework/Lite';
import type { levelMap33 } from './rules';

const SLIDE = 75;

export class FridgePlug extends plugItemNode<levelMap33> {
  private isPulled = false;
  private isFree = false;
  override missing = () => this.map.undone;

  override onLoad() {
    super.onLoad();
    this.node.on(TOUCH_START, this.pull, this);
  }

  override init() {
    super.init();
    this.showCable('线3');
  }

  protected override canMove() {
    return this.isFree && super.canMove();
  }

  private pull() {
    const { node, initPos } = this;
    if (this.isFree || this.isPulled || Lite.myGame.isGameOver) return;
    const first = this.missing();
    if (first) return hop(first);
    this.isPulled = true;
    Lite.audio.playAudio('拖动音效');
    // It may have been hopping: me first!
    stop(node);
    run(
      node,
      to(0.3, { x: initPos.x + SLIDE, y: initPos.y }, sineOut),
      call(() => {
        this.isFree = true;
      }),
    );
  }
}
