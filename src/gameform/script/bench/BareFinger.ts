// Tasks without a tool: the player rubs a layer or taps a thing with the bare finger.

import { type Node, TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch } from '../../../engine';
import { LoopSound } from '../../../script/framework/utils/LoopSound';
import { REACH } from '../item/levelItem';
import { ticketOf } from './layers';
import type { levelStepMap } from './levelStepMap';
import type { Job } from './steps';

/** A stroke of the bare finger may begin this far beside the layer, in units. */
const BESIDE = 100;

export class BareFinger {
  private readonly sound = new LoopSound();

  constructor(private readonly map: levelStepMap) {}

  /** Finishes the job when the player taps, pushes or turns the thing: the finger may be lifted beside it. */
  taps(thing: Node, job: Job) {
    const ends = [TOUCH_END, TOUCH_CANCEL] as const;
    const { reach } = thing;
    thing.reach ??= () => REACH;
    const tap = (touch: Touch) => {
      if (touch.isInterrupted) return;
      thing.reach = reach;
      for (const type of ends) thing.off(type, tap);
      this.map.finish(job);
    };
    for (const type of ends) thing.on(type, tap);
  }

  /** Lets the finger wipe or paint the layer until the layer is finished. */
  rubs(layer: Node, job: Job) {
    const { map } = this;
    const ticket = ticketOf(layer);
    ticket.listen(true);
    layer.reach = () => BESIDE;
    const owner = {};
    const rest = () => {
      this.sound.stop();
      if (!this.map.isPlaying || !map.judge(layer, job)) return;
      for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) layer.off(type, undefined, owner);
      ticket.listen(false);
      layer.reach = undefined;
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
