// The pump. When it is dropped at a wheel, it fills the tyre by itself and then goes home. Each tyre is filled once.

import {
  backOut,
  call,
  distance,
  inTurn,
  meet,
  repeat,
  run,
  type Sprite,
  sineInOut,
  sineOut,
  to,
  wait,
} from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { HANDLE, PUMP } from './places';
import type { levelMap67 } from './rules';

const STROKE = inTurn(to(0.3, { y: HANDLE.y - 40 }, sineInOut), to(0.3, { y: HANDLE.y }, sineInOut));
/** The time until a tyre is full: the pump comes to the wheel, makes three strokes, and rests for a moment. */
export const PUMPING_SECONDS = 0.15 + 3 * 0.6 + 0.2;

export class Pump extends levelItem<levelMap67> {
  override inHand = { scale: 1, angle: 0 };
  private isBusy = false;
  private readonly sound = new LoopSound();

  protected override canMove() {
    return !this.isBusy && !this.map.isWon;
  }

  /** The position of a flat tyre. Null if both tyres are full. */
  override get destination() {
    const flat = this.map.wheels.find(({ state }) => !state.isOver);
    return flat?.inSpaceOf(this.node.parent!) ?? null;
  }

  override onDisable() {
    super.onDisable();
    this.sound.stop();
  }

  protected override dropped() {
    const at = (wheel: Sprite) => distance(this.node.toWorld(), wheel.toWorld());
    const near = this.map.wheels.filter((wheel) => !wheel.state.isOver && meet(this.node, wheel));
    const [wheel] = near.sort((a, b) => at(a) - at(b));
    if (wheel) this.fill(wheel);
    else this.goHome();
  }

  private fill(wheel: Sprite) {
    const { node } = this;
    const side = Math.sign(wheel.x);
    wheel.state.isOver = this.isBusy = true;
    Lite.audio.playAudio('物品吸附音效');
    const done = () => {
      this.sound.stop();
      this.isBusy = false;
      this.map.inflate(wheel);
    };
    run(
      node.set({ scaleX: side }),
      to(0.15, { x: wheel.inSpaceOf(node.parent!).x + side * PUMP.reach, y: PUMP.y }, sineOut),
      call(() => {
        this.sound.start('打气');
        run(node.child('把手')!, repeat(3, STROKE), wait(0.2), call(done));
      }),
      wait(2.1),
      call(() => node.set({ scaleX: 1 })),
      to(0.25, this.initPos, backOut),
    );
    // The pump works by itself, so the tyre counts already. With the second one, the win is certain.
    this.report(true);
  }

  /**
   * Called when the level is lost, for example. Also silences the pump, because it may be filling a tyre without
   * being held.
   */
  override leaveHand() {
    super.leaveHand();
    this.sound.stop();
  }
}
