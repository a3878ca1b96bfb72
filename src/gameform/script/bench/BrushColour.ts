// The colour on a brush: it takes that of the chip it is dipped into, and its child "logo" wears it.

import { clock, type Node, type Picture, type Sprite } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';

const PICK_PAUSE_SECONDS = 0.1;

export class BrushColour {
  /** Empty as long as the brush is dry. */
  name = '';
  private lastPick = 0;

  constructor(
    private readonly brush: Node,
    /** How the brush looks with each colour that it can take. */
    private readonly pictures: Record<string, Picture>,
    private readonly sound = '刮黑头',
  ) {}

  /** The colours that it can take. */
  get choice() {
    return Object.keys(this.pictures);
  }

  /** Each chip is named by its colour. Answers whether that is another one than before. */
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
