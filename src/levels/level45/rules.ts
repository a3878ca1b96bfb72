// The player sorts food from a grill onto plates, then turns the knob to light the grill. Each complete plate gets a
// flag.

import {
  backIn,
  backOut,
  call,
  curveTo,
  type Figure,
  forever,
  inTurn,
  type Node,
  repeat,
  run,
  type Sprite,
  sineInOut,
  stop,
  TOUCH_START,
  tintTo,
  to,
  together,
  wait,
} from '../../engine';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { boxOf, insideItsBox } from '../../gameform/script/item/numbered';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { GRATE } from './places';

const KNOB_SECONDS = 0.5;
/** Foods that jump onto the grate at the end. */
const GRILLED = ['肉串', '蔬菜串', '虾串'];
const BROWN = 0xe0a880;

export class levelMap45 extends levelMap {
  /** The parent of the plates. Each plate has a flag as its child. */
  detectNode!: Node;
  bakewareBtn!: Node;
  eyes!: Sprite;
  heatNode!: Node;
  /** The cat on the other side of the table. */
  guest!: Figure;
  /** Whether all plates have been complete once. From then on, the knob can be turned. */
  private isReady = false;

  override readonly ending: Ending = { ...PLAIN_ENDING, hops: false };

  override readonly items = [
    row('', levelPutItem, {
      hits: insideItsBox(() => this.detectNode),
      putDepth: 'as the place',
      isPutOverCanMove: true,
    }),
  ];

  private plateOf(food: Node) {
    return boxOf(food, this.detectNode)!;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.isReady = false;
    this.heatNode.active = false;
    this.bakewareBtn.angle = 0;
    this.look('睡');
    for (const plate of this.detectNode.children) plate.children[0]!.scale = 0;
    this.bakewareBtn.on(TOUCH_START, this.openBakeware, this);
  }

  private look(face: '睡' | '醒' | '乐') {
    this.eyes.picture = pic(face);
  }

  protected override counted(thing: Node | null) {
    if (thing) this.flag(this.plateOf(thing));
  }

  /** Shows the flag of a plate if it is complete, and hides it otherwise. */
  private flag(plate: Node) {
    const lacks = this.things.some((food) => this.plateOf(food) === plate && !food.state.tss?.isPutOver);
    const flag = plate.children[0]!;
    if (!lacks) Lite.audio.playAudio('插旗');
    stop(flag);
    run(flag, lacks ? to(0.15, { scale: 0 }, backIn) : to(0.3, { scale: 1 }, backOut));
  }

  /** The knob can be turned from now on, even if food is lifted again. */
  protected override allDone() {
    if (this.isReady) return;
    this.isReady = true;
    this.look('醒');
    const { bakewareBtn: knob } = this;
    const pulse = inTurn(to(0.3, { scale: 1.16 }, sineInOut), to(0.3, { scale: 1 }, sineInOut));
    run(knob, forever(inTurn(wait(0.5), repeat(2, pulse))));
  }

  /** When the knob can be turned, nothing else is due. */
  override get dueThings() {
    return this.isReady ? [this.bakewareBtn] : super.dueThings;
  }

  override get lastThing() {
    return this.isReady ? this.bakewareBtn : super.lastThing;
  }

  private openBakeware() {
    if (!this.isPlaying) return;
    if (!this.isReady) {
      const first = this.things.find(({ state }) => !state.tss?.isPutOver);
      if (first) hop(first);
      return;
    }
    const { bakewareBtn: knob } = this;
    Lite.audio.playAudio('btnClick');
    stop(knob);
    run(knob, to(KNOB_SECONDS, { angle: -90, scale: 1 }));
    this.winIn(KNOB_SECONDS);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    Lite.audio.playAudio('烧烤');
    this.look('乐');
    this.heatNode.set({ active: true, opacity: 0 });
    run(this.heatNode, to(0.6, { opacity: 255 }));
    this.guest.play('wave', 0);
    const grilled = this.things.filter(({ name }) => GRILLED.some((food) => name.startsWith(food)));
    for (const [i, food] of grilled.entries()) this.grill(food, i, grilled.length);
  }

  /** Lets food number `at` (from 0) jump onto the grate and turn brown. */
  private grill(food: Node, at: number, count: number) {
    const end = { x: GRATE.x + 20 * (at % 2) - 10, y: GRATE.y + GRATE.height * (0.5 - (at + 0.7) / (count + 0.4)) };
    const { x, y } = food;
    const leap = curveTo(0.45, { x, y: y + 160 }, { x: end.x, y: end.y + 200 }, end);
    run(
      food,
      wait(0.3 + at * 0.16),
      call(() => {
        food.zIndex = 50 + at;
      }),
      together(leap, to(0.45, { angle: 0 })),
      call(() => Lite.audio.playAudio('滋滋')),
      tintTo(0.9, BROWN),
    );
  }
}
