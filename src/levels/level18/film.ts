// The protective film for the tablet. It sticks wherever the player drops it on the glass, and there is no second one.
// Only while the dust is being removed, it goes back to the tray.

import { backOut, run, stop, type Touch, to } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';
import { GLASS, ROLLED } from './places';
import type { levelMap18 } from './rules';

/** How far beside its place the film may be dropped, in both directions. */
const BESIDE = 50;

export class Film extends levelItem<levelMap18> {
  override inHand = { angle: 0 };
  private isLaid = false;

  protected override canMove() {
    return !this.isLaid;
  }

  /** The film grows to the size of the glass as soon as it is dragged. Under a resting finger, it would hide the tray. */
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
    // The player may think that all dust is gone.
    if (this.map.spares(this.node)) {
      this.goBack();
      return this.map.showDue('move');
    }
    this.isLaid = true;
    Lite.audio.playAudio('物品吸附音效');
    this.map.laid(this);
  }

  protected override goBack() {
    stop(this.node);
    super.goBack();
    this.node.scale = ROLLED;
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

  /** Whether the film is close enough to its place. */
  get fits() {
    const { x, y } = this.node.inSpaceOf(this.map.roleNode);
    return Math.max(Math.abs(x), Math.abs(y)) <= BESIDE;
  }

  /** Aligns the film with the tablet, and counts it as placed. */
  settleOn(tablet: { x: number; y: number }) {
    run(this.node, to(0.15, { x: tablet.x, y: tablet.y }));
    this.report(true);
  }
}
