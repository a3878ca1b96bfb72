// The player puts everything into a toolbox, then drives four screws into a cat flap. The cat is waiting behind it.

import {
  backOut,
  by,
  call,
  curveTo,
  type Figure,
  forever,
  inTurn,
  type Node,
  overlap,
  repeat,
  run,
  sineIn,
  sineInOut,
  stop,
  to,
  together,
  wait,
} from '../../engine';
import type { Rules } from '../../gameform/script/item/levelItem';
import type { Hit } from '../../gameform/script/item/levelPutItem';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { BENCH, DOOR } from './places';
import { Driver, Rack, Screw, Tool } from './tools';

/** Whether a small item hits its place. It may also be dropped a little beside the place, and far above or below. */
const near: Hit = (item, place) => {
  const { width, height } = place;
  return overlap(item, item, place.inSpaceOf(item.parent!), { width: 2 * width, height: Math.min(10 * height, 300) });
};

/** The cat pushes against the door. */
const PUSH = inTurn(
  by(0.09, { angle: 5 }),
  repeat(2, inTurn(by(0.1, { angle: -8 }), by(0.1, { angle: 8 }))),
  by(0.12, { angle: -5 }),
);
const GLOW = forever(
  inTurn(to(0.5, { scale: 1.15, opacity: 255 }, sineInOut), to(0.5, { scale: 0.85, opacity: 90 }, sineInOut)),
);

export class levelMap42 extends levelMap {
  /** The cat flap. Its children are the holes, and later also the screws. */
  door!: Node;
  holes!: Node[];
  cat!: Figure;
  tape!: Node;
  /** The parent of the area on which items may lie. Items dropped on the wall or into a wrong slot go back. */
  benches!: Node;
  /** Whether everything has been put away. From then on, the screws go into the door. */
  isScrewing = false;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    winSounds: ['收纳成功', '变干净'],
    effect: { name: 'ef_ganjing' },
    isFixed: ({ name }) => name === '螺丝',
  };

  private readonly row = (named: string, type: new () => Tool, rules: Rules<Tool> = {}) =>
    row(named, type, () => ({
      inHand: { scale: 1.2, angle: 0 },
      isPutOverCanMove: true,
      missGoes: 'back',
      canPutNode: this.benches,
      ...rules,
    }));

  override readonly items = [
    // A screwdriver leans over at the first touch, so that the player sees where its tip is.
    this.row('螺丝刀', Driver, { staysPut: false }).into('螺丝刀'),
    this.row('螺丝', Screw),
    this.row('套筒盒', Rack, { putDepth: -100 }),
    this.row('套筒', Tool, { hits: near }),
    this.row('刀头', Tool, { hits: near }),
    this.row('', Tool),
  ];

  get screws(): Screw[] {
    return this.things.flatMap((thing) => thing.getComponent(Screw) ?? []);
  }

  protected override setUpItems() {
    super.setUpItems();
    this.isScrewing = false;
    for (const hole of this.holes) hole.active = false;
    this.schedule(this.push, 3.4);
  }

  private readonly push = () => {
    if (this.isScrewing || !this.isPlaying) return;
    Lite.audio.playAudio('顶门');
    run(this.door, PUSH);
    run(this.cat, by(0.12, { y: 8 }), by(0.2, { y: -8 }));
  };

  /** Does not win the level yet: the player now has to put the screws into the door. */
  protected override allDone() {
    if (this.isScrewing) return;
    this.isScrewing = true;
    Lite.audio.playAudio('扶正');
    stop(this.door);
    run(this.door, to(0.35, { angle: 0 }, backOut));
    for (const hole of this.holes) {
      hole.active = true;
      run(hole, GLOW);
    }
  }

  /** Once everything has been put away, the screws that are not in a hole yet are due, and then the screwdrivers. */
  override get dueThings() {
    if (!this.isScrewing) return super.dueThings;
    const loose = this.screws.filter(({ hole }) => !hole);
    return loose.length ? loose.map(({ node }) => node) : [this.thing('螺丝刀1')!, this.thing('螺丝刀2')!];
  }

  /** Returns the free hole on which a screw was dropped. */
  holeUnder(node: Node) {
    const isFree = (hole: Node) => hole.active || !this.isScrewing;
    return this.holes.find(
      (hole) => isFree(hole) && overlap(node, { width: 30, height: 30 }, hole.inSpaceOf(node.parent!), hole),
    );
  }

  /** After the last screw, the win is certain. It is shown when the player puts down the screwdriver. */
  screwIsIn() {
    if (this.screws.every(({ isIn }) => isIn)) this.secureWin();
  }

  laidDown() {
    if (this.isWon) this.onGameOver(true);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { cat, tape } = this;
    run(tape, wait(0.2), together(by(0.7, { y: -420 }, sineIn), by(0.7, { angle: 80 })));
    run(
      cat,
      wait(0.3),
      call(() => {
        cat.zIndex = 10;
        Lite.audio.playAudio('进门');
      }),
      together(
        curveTo(0.6, cat.position, { x: -40, y: 150 }, { x: -DOOR.x + 312, y: BENCH.far - 120 - DOOR.y }),
        to(0.6, { scale: 0.72 }),
      ),
      call(() => cat.play('wave', 0)),
    );
  }
}
