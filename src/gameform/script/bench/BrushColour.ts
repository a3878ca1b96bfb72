// The colour on a brush. The brush takes the colour of the chip it is dipped into, and its child "logo" shows that
// colour.

import { clock, type Node, type Picture, type Sprite } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';

const PICK_PAUSE_SECONDS = 0.1;

export class BrushColour {
  /** Name of the colour. Empty while the brush is dry. */
  name = '';
  private lastPick = 0;

  constructor(
    private readonly brush: Node,
    /** The look of the brush's head with each possible colour. */
    private readonly pictures: Record<string, Picture>,
    private readonly sound = '刮黑头',
  ) {}

  /** The colours that the brush can take. */
  get choice() {
    return Object.keys(this.pictures);
  }

  /** Takes the colour of a chip. The chip has the name of its colour. Returns whether the colour has changed. */
  dip({ name }: Node): boolean {
    if (name === this.name || clock.play - this.lastPick < PICK_PAUSE_SECONDS) return false;
    this.lastPick = clock.play;
    this.name = name;
    Lite.audio.playAudio(this.sound);
    const head = this.brush.child('logo') as Sprite | null;
    head?.wear(this.pictures[name]!).set({ active: true });
    return true;
  }
}
