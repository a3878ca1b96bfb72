// Our cat, disguised as a soldier of the clay army. In two thousand years, it has never been noticed.

import {
  backOut,
  Component,
  call,
  type Figure,
  forever,
  inTurn,
  type Motion,
  type Node,
  run,
  sineIn,
  sineOut,
  to,
  together,
  wait,
} from '../../engine';
import { Lite } from '../../script/framework/Lite';

const CLAY = 0xd2bcb6;
const TINTED = [
  'body',
  'tail',
  'tail2',
  'tail3',
  'tail4',
  'head',
  'earLeft',
  'earRight',
  'mouth',
  'armLeft',
  'armRight',
];

/** Where the cat lands after its jump. */
const STAGE = { x: 20, y: -300, scale: 1.1 };
/** The raised paw, relative to the cat. */
const PAW = { x: 132, y: 150 };

/** The cat holds up a paw. */
export const salute: Motion = {
  seconds: 2.4,
  parts: {
    head: {
      angle: [
        [0, -4],
        [1.2, 4],
        [2.4, -4],
      ],
    },
    armRight: { angle: [[0, 142]], x: [[0, 34]], y: [[0, 12]], scaleY: [[0, 1.4]], look: [[0, 'armRight/up']] },
    eyes: { look: [[0, 'eyes/happy']] },
    mouth: { look: [[0, 'mouth/open']] },
  },
};

export class Guard extends Component {
  private get cat() {
    return this.node as Figure;
  }

  private look(eyes: string) {
    const { cat } = this;
    cat.part('eyes')!.picture = cat.data!.looks![eyes]!;
  }

  private tint(color: number) {
    for (const name of TINTED) this.cat.part(name)!.color = color;
  }

  /** Colours the cat like clay. It opens its eyes now and then. */
  override onLoad() {
    this.tint(CLAY);
    this.look('eyes/shut');
    const peek = (eyes: string) => call(() => this.look(eyes));
    run(this.node, forever(inTurn(wait(3.4), peek('eyes/cheeky'), wait(0.9), peek('eyes/shut'))));
  }

  /**
   * Lets the cat shake off the clay dust, jump to the middle, and take the sword, which then points up. `length` is the
   * length of the sword.
   */
  rise(sword: Node, length: number) {
    const { cat } = this;
    const size = 0.62;
    const dust = Lite.entity.showEntity('saohui', cat, { x: 0, y: 150 });
    run(
      this.node,
      wait(0.7),
      call(() => dust && Lite.entity.hideEntity(dust)),
    );
    this.tint(0xffffff);
    this.look('eyes/open');
    const leap = inTurn(to(0.3, { y: 20 }, sineOut), to(0.3, { y: STAGE.y }, sineIn));
    run(
      cat,
      wait(0.4),
      together(to(0.6, { x: STAGE.x, scale: STAGE.scale }), leap),
      call(() => cat.play('salute', 0)),
    );
    const paw = { x: STAGE.x + PAW.x * STAGE.scale, y: STAGE.y + PAW.y * STAGE.scale };
    run(
      sword,
      wait(0.5),
      call(() => Lite.audio.playAudio('亮剑')),
      to(0.6, { x: paw.x, y: paw.y + (length / 2) * size, angle: -90, scale: size }, backOut),
    );
  }
}
