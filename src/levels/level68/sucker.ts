// The nozzle that cleans the carpet. It can go on working in the same drag after it has removed the last seed shell.

import type { Node } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Job } from '../../gameform/script/bench/steps';
import { Lite } from '../../script/framework/Lite';
import type { levelMap68 } from './rules';

export class Sucker extends levelScratchToolItem<levelMap68> {
  protected override meets(thing: Node, job: Job) {
    thing.state.isOver = true;
    Lite.audio.playAudio('瓜子');
    this.takesAway(thing);
    if (this.map.named(job.work.removes).every(({ state }) => state.isOver)) this.map.finish(job);
  }
}
