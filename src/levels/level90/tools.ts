// The tools for the cakes. The whisk, the spatula and the rolling pin measure how far the player moves them, so that
// the work takes equally long on every phone.

import {
  type Action,
  by,
  call,
  distance,
  inTurn,
  meet,
  type Node,
  type Point,
  repeat,
  run,
  set,
  sineInOut,
  type Touch,
  to,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Job } from '../../gameform/script/bench/steps';
import { STROKES } from '../../gameform/script/guide/pointing';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import type { levelMap90 } from './rules';

const STIRRED_UNITS = 1000;

/** The whisk and the spatula. */
export class Stirrer extends levelScratchToolItem<levelMap90> {
  private way = 0;
  private last: Point | null = null;

  override get gesture() {
    return STROKES;
  }

  protected override does(): boolean {
    const [bowl] = this.map.named('碗');
    const at = bowl!.toLocal(this.tip.toWorld());
    const isIn = Math.hypot(at.x, at.y) < bowl!.width / 2;
    if (isIn && this.last) {
      const step = distance(at, this.last);
      this.way += step;
      this.map.stir(this.node.name, Math.min(1, this.way / STIRRED_UNITS), step);
    }
    this.last = isIn ? at : null;
    if (this.isDone()) this.lift();
    return isIn;
  }

  protected override drop() {
    this.last = null;
    super.drop();
  }

  protected override isDone() {
    return this.way >= STIRRED_UNITS;
  }
}

const PASSES = 4;
/** A pass of the rolling pin leads from this distance left of the middle to the same distance right of it. */
const SIDE = 70;

const ROLLS = inTurn(
  by(0.3, { x: -1.4 * SIDE }, sineInOut),
  repeat(2, inTurn(by(0.4, { x: 2.8 * SIDE }, sineInOut), by(0.4, { x: -2.8 * SIDE }, sineInOut))),
);

export class RollingPin extends levelScratchToolItem<levelMap90> {
  private passes = 0;

  override get gesture() {
    return ROLLS;
  }

  private isOpen = false;
  private rolled = 0;
  /** How far the dough was rolled when the player picked up the pin. */
  private rolledBefore = 0;

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.rolledBefore = this.rolled;
  }

  protected override does(): boolean {
    const [range] = this.map.named('擀面杖范围');
    if (!this.isOn(range!)) return false;
    const { x } = range!.toLocal(this.tip.toWorld());
    if (x < -SIDE) this.isOpen = true;
    else if (x > SIDE && this.isOpen) {
      this.isOpen = false;
      this.passes++;
    }
    const share = this.isOpen ? Math.max(0, (x + SIDE) / (2 * SIDE)) : 0;
    // The dough does not shrink while the rolling pin moves back.
    this.rolled = Math.max(this.rolled, Math.min(1, (this.passes + share) / PASSES));
    this.map.roll(this.rolled);
    if (this.isDone()) this.lift();
    return true;
  }

  /** A pin that has not rolled the dough out any further counts as used in vain: the game shows how to roll. */
  override onTouchEnd(touch: Touch) {
    this.hasWorked = this.rolled > this.rolledBefore;
    super.onTouchEnd(touch);
  }

  protected override isDone() {
    return this.passes >= PASSES;
  }
}

/**
 * Presses the piece on which the player drops the mould. From the second time on, also presses the nearest other piece.
 */
export class Mould extends levelScratchToolItem<levelMap90> {
  /** Whether the player has pressed a piece before. */
  private isKnown = false;

  override onTouchEnd(touch: Touch) {
    const [job] = this.jobs;
    // A tap can catch the mould on its way home. It then presses the piece below, too.
    const cake = job && !touch.isInterrupted ? this.cakeBelow(job) : undefined;
    if (!cake) return super.onTouchEnd(touch);
    const left = this.nearest(job!, cake);
    // The first element of `left` is the piece below the mould.
    const cakes = left.slice(0, this.isKnown ? 2 : 1);
    this.isKnown = true;
    const actions = cakes.map((each, i) => this.presses(each, i ? 0.2 : 0.08));
    // After the last piece, the mould disappears. Let it go home first.
    if (cakes.length === left.length) actions.push(to(0.2, this.initPos, sineInOut));
    this.act(inTurn(...actions), () => this.conclude([job!]));
  }

  private cakeBelow(job: Job): Node | undefined {
    return this.nearest(job, this.tip).find((cake) => this.isOn(cake));
  }

  /** Returns the pieces that are not pressed yet, nearest first. */
  private nearest({ work }: Job, to: Node): Node[] {
    const away = (cake: Node) => distance(cake.toWorld(), to.toWorld());
    const cakes = this.map.named(work.places).filter(({ active }) => !active);
    return cakes.sort((one, other) => away(one) - away(other));
  }

  /** Moves the mould to a piece within the given time, and presses the piece. */
  private presses(cake: Node, seconds: number): Action {
    const press = call(() => {
      this.map.stamp(cake);
      run(this.node, set({ scale: 0.9 }), to(0.15, { scale: 1 }));
    });
    return inTurn(to(seconds, this.withTipAt(cake), sineInOut), press);
  }
}

/**
 * The brush for the oil. It has to be dipped once. The bowl of oil hops when the player picks up the dry brush or moves
 * it over the cakes.
 */
export class OilBrush extends levelScratchToolItem<levelMap90> {
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.askForOil();
  }

  protected override does(job: Job): boolean {
    // The player can dip any part of the brush, not only its tip.
    const [pot] = this.map.named(job.work.passes);
    if (pot && !job.count && meet(this.node, pot)) this.meets(pot, job);
    if (job.work.waits?.() && this.map.named('油光').some((cakes) => this.isOn(cakes))) this.askForOil();
    return super.does(job);
  }

  private askForOil() {
    if (!this.node.child('油')!.active) for (const pot of this.map.named('油碗')) hop(pot);
  }

  protected override meets(thing: Node, job: Job) {
    if (!job.count) {
      Lite.audio.playAudio('挤大黑头');
      this.node.child('油')!.active = true;
    }
    super.meets(thing, job);
  }
}
