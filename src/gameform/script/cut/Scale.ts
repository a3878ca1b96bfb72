// A scale. Its plate gives way under new weight, and the needle swings until it rests at the total.

import { Component, isMoving, type Label, type Node, type Point, within } from '../../../engine';
import type { TexturePlus } from './TexturePlus';

const LOOK_PAUSE_SECONDS = 0.1;
/** The force that pulls the needle to its value. */
const SPRING = 420;
/** The damping of the needle's swing. */
const BRAKE = 24;
const FULL_LOAD_DEGREES = 250;
/** How far the plate sinks under a sudden full load, before `update` limits the distance. */
const GIVE = 60;

export class Scale extends Component {
  /** The weighing area: everything inside it counts. */
  rectCheng!: Node;
  plate!: Node;
  needle!: Node;
  /** The label with the reading. */
  num!: Label;
  /** The weight or price at which the needle reaches the end of the dial. */
  most = 100_000;
  /** Called when something was added or removed. */
  onWeigh?: (isMore: boolean) => void;
  pieces: () => readonly TexturePlus[] = () => [];

  /** The weight of a character that sits on the scale. */
  guest = 0;

  /** The weight of everything on the scale, including a character on it. */
  total = 0;
  /** The value at which the swinging needle points now. */
  private shown = 0;
  private speed = 0;
  private sunk = 0;
  private plateY = 0;

  override onLoad() {
    this.plateY = this.plate.y;
  }

  override onEnable() {
    this.schedule(() => this.weigh(), LOOK_PAUSE_SECONDS);
  }

  override onDisable() {
    this.unscheduleAll();
  }

  /** If set, this is shown instead of the weight. */
  rounded: number | null = null;

  /**
   * The reading in whole units. The total is rounded to two decimals first, because the sum of all parts may be
   * slightly less than the whole.
   */
  get reading() {
    return this.rounded ?? Math.floor(Math.round(this.total * 100) / 100);
  }

  get lying() {
    return this.pieces().filter(({ inPlaste }) => inPlaste);
  }

  /** Whether this point of the world is on the plate, or on the display behind it. */
  isUnder(spot: Point) {
    return this.rectCheng.contains(spot) || this.num.parent!.contains(spot);
  }

  /** Whether the player is moving a piece that counts on this scale. */
  get isTouched() {
    return this.lying.some(({ isCarried }) => isCarried);
  }

  weigh() {
    const { rectCheng } = this;
    let total = this.guest;
    for (const piece of this.pieces()) {
      // A piece in the player's hand counts as before until it is released.
      // A moving piece counts as before until it rests, because it may be on its way back to the scale.
      if (!piece.isHeld && !isMoving(piece.node))
        piece.inPlaste = within(piece.node.inSpaceOf(rectCheng.parent!), rectCheng, rectCheng);
      if (piece.inPlaste) total += piece.biliArea;
    }
    const change = total - this.total;
    // Ignore rounding errors: a piece that is cut in two on the scale still weighs the same.
    if (Math.abs(change) < this.most * 1e-9) return;
    this.total = total;
    this.onWeigh?.(change > 0);
  }

  override update(dt: number) {
    const { most, plate, needle, num } = this;
    const away = this.total - this.shown;
    if (Math.abs(away) < most * 2e-3 && Math.abs(this.speed) < most * 0.04) {
      this.shown = this.total;
      this.speed = 0;
    }
    // Calculate in short steps, so that a slow frame does not make the needle jump.
    for (let left = dt; left > 0; left -= 0.01) {
      const step = Math.min(0.01, left);
      this.speed += (SPRING * (this.total - this.shown) - BRAKE * this.speed) * step;
      this.shown += this.speed * step;
    }
    needle.angle = (-FULL_LOAD_DEGREES * this.shown) / most;
    num.text = `${this.shown === this.total ? this.reading : Math.max(0, Math.floor(this.shown))}`;
    const sunk = Math.max(-8, Math.min(12, ((this.total - this.shown) / most) * GIVE));
    plate.y = this.plateY - sunk;
    for (const { node, isHeld } of this.lying) if (!isHeld) node.y -= sunk - this.sunk;
    this.sunk = sunk;
  }
}
