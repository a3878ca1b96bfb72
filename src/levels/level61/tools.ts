// Tools that the old rocker can feel in his ear.

import { distance, inTurn, type Node, run, sineOut, type Touch, to } from '../../engine';
import { FeltTool } from '../../gameform/script/bench/Feeling';
import type { Job } from '../../gameform/script/bench/steps';
import { VANISH } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import type { levelMap61 } from './rules';

/**
 * The worm stirs if a tool comes closer than this to the middle of its bed. This is a warning, and only for tools that
 * must not rest on the bed.
 */
const NEAR = 108;

export class Tickler extends FeltTool<levelMap61> {
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (!this.isHeld) return;
    const tip = this.tip.toWorld();
    if (this.dangers.some((bed) => distance(bed.toLocal(tip), { x: 0, y: 0 }) < NEAR)) this.map.stir();
  }

  /** Everything that was cleaned before the mistake stays clean and counts. */
  protected override fail() {
    const { jobs } = this;
    if (this.isHurting) this.map.wake();
    super.fail();
    this.conclude(jobs);
  }
}

/** A thread that goes through every hole that it meets. */
export class Thread extends Tickler {
  protected override meets(hole: Node, job: Job) {
    super.meets(hole, job);
    this.map.thread(hole);
  }
}

/** Tweezers that can also pull out hairs before it is their turn. */
export class Tweezers extends Tickler {
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.jobs.length || !this.isHeld) return;
    const hair = this.map.named('耳毛').find((one) => !one.state.isOver && this.isOn(one));
    if (!hair) return;
    hair.state.isOver = true;
    this.takesAway(hair);
  }

  protected override takesAway(hair: Node) {
    Lite.audio.playAudio('镊子夹');
    this.map.feeling.wince();
    run(hair, inTurn(to(0.12, { scaleY: 1.7, scaleX: 0.7 }, sineOut), to(0.08, { y: hair.y + 60 })), VANISH);
  }
}
