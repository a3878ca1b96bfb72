// A thing of the tea bar. The player puts it in its place first, and then uses it from there.

import { type Action, call, hide, type Node, type Point, run, sineOut, stop, type Touch, to } from '../../engine';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { Lite } from '../../script/framework/Lite';
import type { levelMap38 } from './rules';

/** zIndex above everything else. */
const HELD_DEPTH = 32767;

export class BarItem extends levelPutItem<levelMap38> {
  override inHand = { scale: 1 };
  override tilts = false;
  /** Things are also used after they were put away. */
  override staysPut = false;
  /** What the player has taken from the item's place to use it: the item itself, or a portion such as ice. */
  private carried: Node | null = null;
  /** Whether the thing is working by itself, or is being filled. */
  isBusy = false;
  /**
   * Whether the thing has already done its work in this drag. Then moving the thing does nothing more. Letting it go
   * can still start the next step.
   */
  private isSpent = false;

  protected override canMove() {
    if (this.isBusy) return false;
    return this.isPutOver ? this.map.isUsed(this.node) : super.canMove();
  }

  override onTouchStart(touch: Touch) {
    this.isSpent = false;
    if (!this.isPutOver) return super.onTouchStart(touch);
    stop(this.node);
    Lite.audio.playAudio('拖动音效');
    this.take(this.node.child('份') ?? this.node);
    this.carried!.position = touch.in(this.map.view);
    // If this is not what the recipe needs next, show the right thing before the drink is spoilt.
    if (!this.map.isLastPouring) this.map.correct(this.node);
  }

  private take(carried: Node) {
    this.carried = carried;
    carried.set({ active: true, zIndex: HELD_DEPTH, angle: this.map.angleOf(this.node) });
    carried.moveInto(this.map.view);
  }

  override onTouchMove(touch: Touch) {
    if (!this.carried) return super.onTouchMove(touch);
    const from = this.carried.position;
    this.carried.position = touch.in(this.carried.parent!);
    if (!this.isSpent) this.map.carry(this, this.carried, from);
  }

  override onTouchEnd(touch: Touch) {
    // The player may also use a thing that was never put in its place.
    if (!this.carried && !touch.isInterrupted && this.map.isDueHere(this.node)) {
      this.take(this.node);
      return this.map.use(this, this.node);
    }
    if (!this.carried) {
      const isOffered = this.map.goalOf(this.node) !== undefined;
      super.onTouchEnd(touch);
      if (isOffered && !this.isPutOver) this.map.showDue('hop');
      return;
    }
    this.map.rattle.stop();
    if (!touch.isInterrupted) this.map.letGoOf(this, this.carried);
    if (!this.isBusy) this.comeHome();
  }

  /** Takes the thing from the finger and lets it do its work by itself. */
  act(action: Action, done: () => void) {
    this.letGo();
    this.isBusy = true;
    run(
      this.carried!,
      action,
      call(() => {
        this.isBusy = false;
        this.comeHome();
        done();
      }),
    );
  }

  spend() {
    this.isSpent = true;
  }

  protected override drop() {
    if (this.carried) this.comeHome();
    else super.drop();
  }

  /**
   * Brings back what the player has taken. A portion is hidden. The thing itself moves to its place, or to its first
   * position if it has no place yet.
   */
  private comeHome() {
    const { carried, node } = this;
    this.carried = null;
    if (!carried) return;
    if (carried !== node) {
      carried.set({ active: false, zIndex: 0, x: 0, y: 0, angle: 0, scale: 1, opacity: 255 });
      carried.parent = node;
      return;
    }
    super.drop();
    const { x, y, angle } = node;
    if (this.mUnlockNode) this.lieOn(this.mUnlockNode);
    else this.goHome();
    const home = { ...node.position, angle: node.angle };
    node.set({ x, y, angle });
    run(node, to(0.25, home, sineOut));
  }

  /** Shows the effects of placing only when the player puts the thing away, not when it returns after its use. */
  protected override settle(from: Point) {
    if (!this.wasUsed) super.settle(from);
    this.wasUsed = this.isPutOver;
  }

  private wasUsed = false;

  /** The lid comes off, so that the thing is ready for use. */
  protected override placed() {
    super.placed();
    const lid = this.node.child('盖');
    if (lid) run(lid, to(0.3, { y: lid.y + 60, opacity: 0 }, sineOut), hide);
  }
}
