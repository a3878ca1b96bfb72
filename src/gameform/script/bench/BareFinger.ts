// Tasks without a tool: the player rubs a layer or taps a thing with the bare finger.

import { type Node, TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch } from '../../../engine';
import { LoopSound } from '../../../script/framework/utils/LoopSound';
import { ticketOf } from './layers';
import type { levelStepMap } from './levelStepMap';
import type { Job } from './steps';

export class BareFinger {
  private readonly sound = new LoopSound();

  constructor(private readonly map: levelStepMap) {}

  /** Finishes the job when the player taps the thing. */
  taps(thing: Node, job: Job) {
    const tap = () => {
      thing.off(TOUCH_END, tap);
      this.map.finish(job);
    };
    thing.on(TOUCH_END, tap);
  }

  /** Lets the finger wipe or paint the layer until the layer is finished. */
  rubs(layer: Node, job: Job) {
    const { map } = this;
    const ticket = ticketOf(layer);
    ticket.listen(true);
    const owner = {};
    const rest = () => {
      this.sound.stop();
      if (!this.map.isPlaying || !map.judge(layer, job)) return;
      for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) layer.off(type, undefined, owner);
      ticket.listen(false);
      if (map.isDone(job)) map.finish(job);
    };
    const begin = () => {
      this.sound.start('涂抹保湿霜');
    };
    layer.on(TOUCH_START, begin, owner);
    layer.on(TOUCH_MOVE, (touch: Touch) => map.sweep(job.work.sweeps, (thing) => thing.contains(touch)), owner);
    layer.on(TOUCH_END, rest, owner);
    layer.on(TOUCH_CANCEL, rest, owner);
  }
}
