// A scale: it sinks under what is laid on it, swings, and comes to rest at the sum of what lies there.

import { Component, type Label, type Node, within } from '../../../engine';
import type { TexturePlus } from './TexturePlus';

const LOOK_PAUSE_SECONDS = 0.1;
/** How hard it is drawn to its value, and how soon it is still. */
const SPRING = 420;
const BRAKE = 24;
const FULL_LOAD_DEGREES = 250;
/** How far the plate sinks when the needle goes once around. */
const GIVE = 60;

export class Scale extends Component {
  /** What lies in its box is weighed. */
  rectCheng!: Node;
  plate!: Node;
  needle!: Node;
  /** Shows the reading. */
  num!: Label;
  /** What brings the needle to its end. */
  most = 100_000;
  /** Told when something has come or gone. */
  onWeigh?: (isMore: boolean) => void;
  pieces: () => readonly TexturePlus[] = () => [];

  /** The weight of somebody who has sat down on the scale. */
  guest = 0;

  /** The weight of all that lies on it. */
  total = 0;
  /** What the needle shows while it swings. */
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

  /** The reading, where it isn't what the scale weighs. */
  rounded: number | null = null;

  /**
   * The reading in whole units. A tiny amount is added, for a sum of parts may be short of the whole by a rounding
   * error.
   */
  get reading() {
    return this.rounded ?? Math.floor(Math.round(this.total * 100) / 100);
  }

  get lying() {
    return this.pieces().filter(({ inPlaste }) => inPlaste);
  }

  /** Something that counts here is in a hand. */
  get isTouched() {
    return this.lying.some(({ isHeld }) => isHeld);
  }

  weigh() {
    const { rectCheng } = this;
    let total = this.guest;
    for (const piece of this.pieces()) {
      // Whatever is lifted counts as it did until it is dropped.
      if (!piece.isHeld) piece.inPlaste = within(piece.node.inSpaceOf(rectCheng.parent!), rectCheng, rectCheng);
      if (piece.inPlaste) total += piece.biliArea;
    }
    const change = total - this.total;
    // No change: a thing that is cut in two on the scale weighs the same.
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
    // In short steps, so that a slow frame does not throw it off.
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
