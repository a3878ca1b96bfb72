// The sword on its pegs. The player throws it into the air to turn it over. While it is being sharpened, the player can
// only pull it back and forth along a diagonal.

import { backOut, call, clamp, run, sineIn, sineOut, type Touch, to, together } from '../../engine';
import { LevelThrownItem } from '../../gameform/script/bench/LevelThrownItem';

export const SHARPENED = '磨剑';

/** Height of the throw. */
const HEIGHT = 190;
/** How far the sword slides while it is being sharpened: down to the left, and up to the right. */
const [LEFT, RIGHT] = [-70, 60];

export class Sword extends LevelThrownItem {
  private get slides() {
    return this.map.isAt(SHARPENED);
  }

  protected override canMove() {
    return this.slides || super.canMove();
  }

  /** A tap throws the sword up, but not while it is being sharpened. */
  override tapped = () => {
    if (!this.slides) this.fly();
  };

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (!this.isHeld || !this.slides) return;
    const { x, y } = this.initPos;
    const way = clamp(this.node.x - x, LEFT, RIGHT);
    this.node.position = { x: x + way, y: y + way };
  }

  override onTouchEnd(touch: Touch) {
    const { position } = this.node;
    super.onTouchEnd(touch);
    if (this.slides) this.node.position = position;
  }

  /** Only the upward part of a pull counts, because the sword lies on its pegs. */
  protected override get way() {
    return this.slides ? 0 : this.node.y - this.initPos.y;
  }

  protected override fly() {
    run(
      this.node,
      together(to(0.35, { ...this.initPos, y: this.initPos.y + HEIGHT }, sineOut), to(0.35, { scaleY: 0 }, sineIn)),
      call(() => this.report(true)),
      to(0.35, { scaleY: 1 }, sineOut),
      to(0.5, this.initPos, backOut),
    );
  }
}
