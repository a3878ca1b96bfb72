// Work that is counted by the way of the hand, so that it takes as long on every phone.

import { distance, type Node, type Point } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Job } from '../../gameform/script/bench/steps';
import { Lite } from '../../script/framework/Lite';
import type { levelMap90 } from './rules';

/** So far it has to be moved through the bowl. */
const STIRRED = 2300;

/** Whisk and scraper. */
export class Stirrer extends levelScratchToolItem<levelMap90> {
  private way = 0;
  private last: Point | null = null;

  protected override does(): boolean {
    const [bowl] = this.map.named('碗');
    const at = bowl!.toLocal(this.tip.toWorld());
    const isIn = Math.hypot(at.x, at.y) < bowl!.width / 2;
    if (isIn && this.last) {
      const step = distance(at, this.last);
      this.way += step;
      this.map.stir(this.node.name, Math.min(1, this.way / STIRRED), step);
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
    return this.way >= STIRRED;
  }
}

const PASSES = 4;
/** A pass leads from here on the left to as far on the right of the dough. */
const SIDE = 120;

export class RollingPin extends levelScratchToolItem<levelMap90> {
  private passes = 0;
  private isOpen = false;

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
    this.map.roll(Math.min(1, (this.passes + share) / PASSES));
    if (this.isDone()) this.lift();
    return true;
  }

  protected override isDone() {
    return this.passes >= PASSES;
  }
}

/** Once dipped it is wet to the end. */
export class OilBrush extends levelScratchToolItem<levelMap90> {
  protected override meets(thing: Node, job: Job) {
    if (!job.count) {
      Lite.audio.playAudio('挤大黑头');
      this.node.child('油')!.active = true;
    }
    super.meets(thing, job);
  }
}
