// The spoon and the tweezers, which get things out of the navel. A thing comes out after several pulls. Then the tool
// carries it for a short distance.

import { clock, distance, type Node, type Point, polar, run, type Touch, to } from '../../engine';
import { Load } from '../../gameform/script/bench/Load';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { Lite } from '../../script/framework/Lite';
import type { levelMap85 } from './rules';

const PULLS = 4;
const PULL_PAUSE_SECONDS = 0.2;
/** After this distance, the thing falls off by itself. */
const CARRIED_UNITS = 100;

export class Lifter extends levelScratchToolItem<levelMap85> {
  protected override readonly carried = new Load((thing) => this.letFall(thing));
  /** The position of the thing when the tool pulled it out, in world space. */
  private from: Point = { x: 0, y: 0 };
  private readonly pulls = new Map<Node, number>();
  private last = Number.NEGATIVE_INFINITY;

  protected override meets(thing: Node) {
    if (clock.play - this.last < PULL_PAUSE_SECONDS) return;
    this.last = clock.play;
    const count = (this.pulls.get(thing) ?? 0) + 1;
    this.pulls.set(thing, count);
    const isSpoon = this.node.name === '勺子';
    run(thing, to(0.12, { y: thing.y + 9, x: thing.x + (isSpoon ? 5 : 0), angle: thing.angle + (isSpoon ? 10 : -4) }));
    Lite.audio.playAudio('拽');
    if (count < PULLS) return;
    Lite.audio.playAudio('戴美瞳');
    this.from = thing.toWorld();
    this.map.comesOut(thing);
    this.carried.take(thing, this.tip);
    // A thing lies on the spoon, but the present hangs from the tweezers by its bow.
    const { angle } = this.node;
    const hangs = isSpoon ? { x: 0, y: 0 } : polar(64, -90 - angle);
    run(thing, to(0.15, { ...hangs, angle: -angle, scale: 1 }));
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (!this.carried.piece || distance(this.tip.toWorld(), this.from) <= CARRIED_UNITS * Lite.myGame.view_scale)
      return;
    this.carried.putDown();
    this.conclude(this.jobs);
    this.isSpent = !this.jobs.length;
  }

  private letFall(thing: Node) {
    thing.moveInto(this.map.view);
    thing.state.isOver = true;
    this.map.falls(thing);
  }
}
