// The cat in its bath. It ignores the world, looks up when something goes wrong, and eats its cucumber slices at the
// end.

import {
  backOut,
  Component,
  call,
  type Figure,
  inTurn,
  run,
  type Sprite,
  sineInOut,
  stop,
  to,
  wait,
} from '../../engine';
import { Lite } from '../../script/framework/Lite';

const HEAD_NODS = inTurn(to(0.2, { angle: 7 }, sineInOut), to(0.2, { angle: -7 }, sineInOut));

export class Bather extends Component {
  slices: Sprite[] = [];

  private get cat() {
    return this.node as Figure;
  }

  /** The cat lifts one slice of cucumber from its eye for a moment. */
  peek() {
    const [slice] = this.slices;
    if (!slice?.active) return;
    stop(slice);
    const { x } = slice;
    run(slice, to(0.12, { x, y: 132, angle: 24 }, backOut), wait(1.1), to(0.25, { y: 82, angle: 0 }, sineInOut));
  }

  /** Comes up out of the water to look at the paw after a loss. */
  sitUp() {
    for (const slice of this.slices) {
      stop(slice);
      run(slice, to(0.2, { y: 132, angle: slice.x < 0 ? 24 : -24 }, backOut));
    }
    const { cat } = this;
    cat.relax();
    cat.part('mouth')!.picture = cat.data!.looks!['mouth/sad']!;
    const { y } = this.node;
    run(this.node, to(0.35, { y: y + 70 }, backOut), wait(1.5), to(0.3, { y }, sineInOut));
  }

  feast() {
    const bites = this.slices.map((slice, i) => [
      to(0.3, { x: 0, y: 40, scale: 0.7 }, sineInOut),
      call(() => {
        slice.active = false;
        Lite.audio.playAudio('嚼');
        if (i) this.adore();
      }),
    ]);
    for (const [i, slice] of this.slices.entries()) {
      stop(slice);
      run(slice, wait(i * 0.55), ...bites[i]!);
    }
  }

  /** Admires its lovely pads. */
  private adore() {
    const { cat } = this;
    cat.relax();
    const { looks = {} } = cat.data!;
    cat.part('eyes')!.picture = looks['eyes/love']!;
    cat.part('mouth')!.picture = looks['mouth/open']!;
    run(cat.part('head')!, ...Array.from({ length: 5 }, () => HEAD_NODS), to(0.1, { angle: 0 }));
  }
}
