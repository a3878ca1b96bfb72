// A spoon and tweezers that get out what sits fast: it takes some pulling, then it hangs on the tool and is carried off.

import { clock, distance, type Node, type Point, polar, run, type Touch, to } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Job } from '../../gameform/script/bench/steps';
import { Lite } from '../../script/framework/Lite';
import type { levelMap85 } from './rules';

const PULLS = 4;
/** Seconds from one pull to the next. */
const PAUSE = 0.2;
/** So far it is carried before it falls by itself. */
const FAR = 100;

export class Lifter extends levelScratchToolItem<levelMap85> {
  private load: { thing: Node; job: Job; from: Point } | null = null;
  private readonly pulls = new Map<Node, number>();
  private last = Number.NEGATIVE_INFINITY;

  protected override meets(thing: Node, job: Job) {
    if (this.load || clock.play - this.last < PAUSE) return;
    this.last = clock.play;
    const count = (this.pulls.get(thing) ?? 0) + 1;
    this.pulls.set(thing, count);
    const isSpoon = this.node.name === '勺子';
    run(thing, to(0.12, { y: thing.y + 9, x: thing.x + (isSpoon ? 5 : 0), angle: thing.angle + (isSpoon ? 10 : -4) }));
    Lite.audio.playAudio('拽');
    if (count < PULLS) return;
    Lite.audio.playAudio('戴美瞳');
    this.load = { thing, job, from: thing.toWorld() };
    this.map.comesOut(thing);
    thing.moveInto(this.tip);
    // Upright on the spoon, and by its bow from the tweezers.
    const { angle } = this.node;
    const hangs = isSpoon ? { x: 0, y: 0 } : polar(64, -90 - angle);
    run(thing, to(0.15, { ...hangs, angle: -angle, scale: 1 }));
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.load && distance(this.tip.toWorld(), this.load.from) > FAR * Lite.myGame.view_scale) this.letFall()();
  }

  /** The tool is home before its work is judged. */
  override onTouchEnd(touch: Touch) {
    const judge = this.letFall();
    super.onTouchEnd(touch);
    judge();
  }

  /** Whatever breaks off the drag. */
  override leaveHand() {
    const judge = this.letFall();
    super.leaveHand();
    judge();
  }

  /** What hangs on it stays where it is; that is counted by what is answered. */
  private letFall(): () => void {
    const { load } = this;
    this.load = null;
    load?.thing.moveInto(this.map.view);
    return () => load && super.meets(load.thing, load.job);
  }

  protected override takesAway(thing: Node) {
    this.map.falls(thing);
  }
}
