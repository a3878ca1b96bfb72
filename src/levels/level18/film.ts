// The protective film for the tablet. It sticks wherever the player drops it on the glass, and there is no second one.

import { backOut, run, stop, type Touch, to } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';
import { GLASS, SCREEN } from './places';
import type { levelMap18 } from './rules';

const CORNER_SLACK = 30;
const MARGIN = {
  x: (GLASS.width - SCREEN.width) / 2 + CORNER_SLACK,
  y: (GLASS.height - SCREEN.height) / 2 + CORNER_SLACK,
};

export class Film extends levelItem<levelMap18> {
  override inHand = { scale: 1, angle: 0 };
  private isLaid = false;
  /** The scale on the tray, where the film is small. */
  private rolled = 1;

  protected override canMove() {
    return !this.isLaid;
  }

  /** In the hand, the film grows to the size of the glass. */
  override onTouchStart(touch: Touch) {
    this.rolled = this.node.scaleX;
    super.onTouchStart(touch);
    this.node.scale = this.rolled;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const label = this.node.child('签')!;
    if (label.active) run(this.node, to(0.18, { scale: 1 }, backOut));
    label.active = false;
    this.map.aims(this);
  }

  protected override drop() {
    super.drop();
    this.map.frown(false);
  }

  /** Beside the tablet, the film does not stick: it goes back. */
  protected override dropped() {
    if (!this.isOver) return this.goBack();
    this.isLaid = true;
    Lite.audio.playAudio('物品吸附音效');
    this.map.laid(this);
  }

  protected override goBack() {
    stop(this.node);
    super.goBack();
    this.node.scale = this.rolled;
    this.node.child('签')!.active = true;
  }

  override get destination() {
    return this.map.roleNode.inSpaceOf(this.node.parent!);
  }

  /** Whether the middle of the film is over the glass. */
  get isOver() {
    const { x, y } = this.node.inSpaceOf(this.map.roleNode);
    return Math.abs(x) < GLASS.width / 2 && Math.abs(y) < GLASS.height / 2;
  }

  /** Whether the film covers the whole screen, or nearly so. */
  get fits() {
    const { x, y } = this.node.inSpaceOf(this.map.roleNode);
    return Math.abs(x) < MARGIN.x && Math.abs(y) < MARGIN.y;
  }

  /** Aligns the film with the tablet, and counts it as placed. */
  settleOn(tablet: { x: number; y: number }) {
    run(this.node, to(0.15, { x: tablet.x, y: tablet.y }));
    this.report(true);
  }
}
