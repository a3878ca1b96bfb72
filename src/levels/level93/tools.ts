// The tools to which the camel reacts.

import {
  by,
  call,
  cubicIn,
  hide,
  inTurn,
  type Node,
  run,
  type Sprite,
  sineOut,
  to,
  together,
  wait,
} from '../../engine';
import { FeltTool } from '../../gameform/script/bench/Feeling';
import { pic } from './pictures';
import type { levelMap93 } from './rules';

export class Gentle extends FeltTool<levelMap93> {}

/** The tweezers. A flake of skin comes off, curls up, and sails down. */
export class Peeler extends Gentle {
  protected override takesAway(flake: Node) {
    const wears = (name: '皮2' | '皮3') => call(() => void (flake as Sprite).wear(pic(name)));
    this.map.feeling.wince(0.3);
    run(
      flake,
      to(0.12, { scale: 1.2 }, sineOut),
      wears('皮2'),
      wait(0.14),
      wears('皮3'),
      together(by(1.3, { y: -300, angle: 120 }, cubicIn), inTurn(wait(0.6), to(0.7, { opacity: 0 }))),
      hide,
    );
  }
}
