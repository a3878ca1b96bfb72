// The rubbish on the sofa and in front of it. A tap or a pull makes a pillow fly off to the side, and any other item
// vanish.

import { by, call, distance, hide, inTurn, run, sineIn, sineOut, type Touch, to, together } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { flight } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import type { levelMap82 } from './rules';

/** How far the player has to pull. For small items, half their width is enough. */
const PULL_UNITS = 20;

/** The item hops, turns and vanishes. */
const GOES = inTurn(
  together(by(0.2, { y: 50 }, sineOut), to(0.2, { scale: 1.3 }, sineOut)),
  together(by(0.4, { angle: 200 }), to(0.4, { scale: 0.1, opacity: 0 }, sineIn)),
  hide,
);

export class Clutter extends levelItem<levelMap82, { uuid: string }> {
  override inHand = { scale: 1.1, angle: 0 };
  override tapped = () => this.leave();

  protected override canMove() {
    return this.map.isCluttered && !this.isPutOver;
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    if (this.node.name.includes('蘑菇')) Lite.audio.playAudio('戴美瞳');
  }

  protected override dropped() {
    const { node, initPos } = this;
    if (distance(node, initPos) >= Math.min(PULL_UNITS, node.width / 2)) this.leave();
  }

  private leave() {
    const { node } = this;
    this.isPutOver = this.isAway = true;
    node.zIndex = 50;
    if (node.name.includes('枕头')) run(node, flight(node), hide);
    else run(node, GOES);
    run(
      node,
      call(() => this.map.uncover(node.name)),
    );
    this.report(true);
  }
}
