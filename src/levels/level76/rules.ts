// The player makes up a tired face in front of a mirror. Meanwhile, the bulbs of the mirror light up one by one.
// In the end, the headband comes off.

import { type Figure, pop, run, sineInOut, to } from '../../engine';
import { LevelMakeUpMap } from '../../gameform/script/bench/LevelMakeUpMap';
import { pic } from './pictures';

export class levelMap76 extends LevelMakeUpMap {
  cat!: Figure;

  protected override look(name: Parameters<typeof pic>[0]) {
    return pic(name);
  }

  /** Lets the hair down. The cat gets the headband. */
  protected override letHairDown() {
    const { band } = this;
    for (const name of ['头发', '长发', '化妆头发']) for (const hair of this.named(name)) hair.active = name !== '头发';
    run(this.named('化妆头发')[0]!, pop());
    band.moveInto(this.cat.part('head')!);
    run(band, to(0.6, { x: 0, y: 150, scale: 0.56, angle: 0 }, sineInOut));
    this.cat.play('wave', 0);
    this.scheduleOnce(() => this.winks(2), 0.5);
  }
}
