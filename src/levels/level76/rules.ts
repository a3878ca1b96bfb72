// She is made up, bulb by bulb, and then the headband comes off.

import { type Figure, forever, inTurn, type Node, pop, run, sineInOut, to, wait } from '../../engine';
import { levelMakeUpMap } from '../../gameform/script/bench/levelMakeUpMap';
import { pic } from './pictures';

export class levelMap76 extends levelMakeUpMap {
  cat!: Figure;
  /** The bulbs round the mirror: the closer to the end, the more of them burn. */
  lights!: Node;

  protected override look(name: Parameters<typeof pic>[0]) {
    return pic(name);
  }

  override finish(...job: Parameters<levelMakeUpMap['finish']>) {
    super.finish(...job);
    const bulbs = this.lights.children;
    for (const bulb of bulbs.slice(0, Math.ceil((bulbs.length * this.itemNumCur) / this.itemNumTotal)))
      if (!bulb.active) run(bulb.set({ active: true }), pop());
  }

  /** Like a fairground. */
  protected override celebrate() {
    super.celebrate();
    for (const [i, bulb] of this.lights.children.entries()) {
      const dim = inTurn(to(0.15, { opacity: 60 }), wait(0.15), to(0.15, { opacity: 255 }), wait(0.15));
      run(bulb, wait((i % 3) * 0.2), forever(dim));
    }
  }

  /** Her hair falls, and somebody else has use for the band. */
  protected override letHairDown() {
    const { band } = this;
    for (const name of ['头发', '长发', '化妆头发']) for (const hair of this.named(name)) hair.active = name !== '头发';
    run(this.named('化妆头发')[0]!, pop());
    band.moveInto(this.cat.part('head')!);
    run(band, to(0.6, { x: 0, y: 150, scale: 0.56, angle: 0 }, sineInOut));
    this.cat.play('wave', 0);
    this.scheduleOnce(() => this.flutter(2), 0.5);
  }
}
