// The player washes a carpet five times, dries it, and hangs it up. Then the carpet remembers that it can fly.

import {
  backOut,
  by,
  fadeIn,
  forever,
  inTurn,
  type Node,
  run,
  type Sprite,
  sineInOut,
  stop,
  to,
  together,
} from '../../engine';
import { levelStepMap } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { carpetWashed, holdsFast, oneByOne, WASHING_TOOLS } from '../../gameform/script/bench/washing';
import { drags } from '../../gameform/script/guide/pointing';
import { setRules } from '../../gameform/script/item/levelItem';
import { anchorInside, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';

const HANGING = '晾';
const HUNG = { scale: 0.7, angle: -90 };

export class levelMap25 extends levelStepMap {
  /** The place on the rail where the carpet is hung up. */
  posNode!: Node;
  cat!: Node;
  shade!: Node;

  override readonly steps: Step[] = oneByOne([
    ...carpetWashed('沙', '清洁剂', '打磨机', '刮水器'),
    ...carpetWashed('泥', '杀菌药水', '清洁刷', '水枪'),
    ...carpetWashed('果酱', '洒水壶', '打磨机', '刮水器'),
    ...carpetWashed('茶渍', '滚轮打沫机', '清洁刷', '水枪'),
    ...carpetWashed('灰', '清洁剂', '打磨机', '水枪'),
    { tool: '吸水机', wipes: ['水渍'] },
    { name: HANGING, things: 1, before: () => this.letHang() },
  ]);

  override readonly tools = WASHING_TOOLS;
  override readonly brush = 300;
  override readonly routine = 1.3;
  override readonly ending: Ending = { ...PLAIN_ENDING, effect: { name: 'ef_ganjing' } };

  protected override setUpItems() {
    super.setUpItems();
    // The carpet is still dry.
    this.named('水渍')[0]!.active = false;
    holdsFast(this, HANGING);
  }

  private letHang() {
    const carpet = this.roleNode;
    (this.named('毯子')[0] as Sprite).look = 'shine';
    const item = this.adopt(carpet, levelPutItem, [this.posNode]);
    const sizes = { inHand: HUNG, loose: { scale: 1, angle: 0 }, putScale: HUNG.scale };
    setRules(item, { ...sizes, hits: anchorInside(), putDepth: 'as the place', missGoes: 'home' });
    const { x } = this.posNode;
    this.beckon(carpet, drags({ x: x - carpet.x, y: 0 }, 0.8));
  }

  /** After a win, the carpet and the cat rise into the air. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { roleNode: carpet, cat, shade } = this;
    stop(carpet);
    run(
      carpet,
      together(to(0.8, { x: 0, y: 10, angle: 0, scale: 0.95 }, backOut)),
      forever(inTurn(by(0.9, { y: 16 }, sineInOut), by(0.9, { y: -16 }, sineInOut))),
    );
    run(shade, fadeIn(0.8));
    run(
      cat,
      to(0.8, { x: 0, y: -40 }, backOut),
      forever(inTurn(by(0.9, { y: 16 }, sineInOut), by(0.9, { y: -16 }, sineInOut))),
    );
  }
}
