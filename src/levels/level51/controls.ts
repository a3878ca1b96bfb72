// The controls of the car: a steering wheel that follows the finger, and pedals that work while they are held. They
// emit events on their own nodes.

import {
  angleBetween,
  backOut,
  Component,
  call,
  clock,
  OneFinger,
  run,
  set,
  sineInOut,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
} from '../../engine';
import { Lite } from '../../script/framework/Lite';
import { FRAMES_A_SECOND } from './car';

export const EVENCAR = {
  /** Emitted with the degrees by which the wheel was turned. */
  steeringWheel: 'steeringWheel',
  steeringWheelEnd: 'steeringWheelEnd',
  /** Emitted when the player turns the wheel past the end of its range. Payload: its speed in degrees per frame. */
  steerWheelTurned: 'steerWheelTurned',
  showPhone: 'showPhone',
  carAccelreate: 'carAccelreate',
  carAccelEnd: 'carAccelEnd',
  carbraking: 'carbraking',
  carBreakingEnd: 'carBreakingEnd',
} as const;

const LOCK_DEGREES = 720;
/** Larger steps are ignored: the finger has crossed the middle of the wheel. */
const JUMP_DEGREES = 50;
/** A finger that moves less than this honks. It does not turn the wheel. */
const TREMBLE_UNITS = 20;
const HORNS_UNTIL_ANSWER = 3;

export class steeringWheel extends Component {
  /** Degrees by which the wheel was turned since it was touched. */
  turnAllAngle = 0;
  private steeringWheelAngle = 0;
  private _startAngle = 0;
  private _endAngle = 0;
  private _offsetAngleEnd = 0;
  private isTurning = false;
  private _clickNum = 0;
  private _animPlayed = false;
  private _clickOnce = false;
  /** Angle of the wheel when it was touched. */
  private from = 0;
  private movedAt = 0;
  private stopReturn = () => {};

  override onLoad() {
    new OneFinger(this).listen(this.node);
  }

  private fingerAngle(touch: Touch) {
    return angleBetween(this.node.toWorld(), touch);
  }

  begin(touch: Touch) {
    this.stopReturn();
    this.from = this.node.angle;
    this._startAngle = this.fingerAngle(touch);
    this.steeringWheelAngle = this.turnAllAngle = 0;
    this.movedAt = clock.play;
    this.isTurning = false;
  }

  follow(touch: Touch) {
    const turned = this.fingerAngle(touch) - this._startAngle;
    if (!this.isTurning && touch.way < TREMBLE_UNITS) return;
    this.isTurning = true;
    if (Math.abs(this.turnAllAngle) > LOCK_DEGREES) this.node.emit(EVENCAR.steerWheelTurned, this._offsetAngleEnd);
    else this.node.angle = this.from + turned;
    this.turnOn((this._endAngle = turned < 0 ? turned + 360 : turned));
  }

  private turnOn(angle: number) {
    // The shorter way round: the finger may have crossed the point where it touched the wheel.
    const step = ((angle - this.steeringWheelAngle + 540) % 360) - 180;
    this.steeringWheelAngle = angle;
    // A display with a lower frame rate reports larger steps.
    const frames = Math.max(1 / 4, (clock.play - this.movedAt) * FRAMES_A_SECOND);
    this.movedAt = clock.play;
    if (Math.abs(step) > JUMP_DEGREES) return;
    this._offsetAngleEnd = step / frames;
    if (Math.abs(this.turnAllAngle) <= LOCK_DEGREES) this.node.emit(EVENCAR.steeringWheel, step);
    this.turnAllAngle += step;
  }

  release(touch: Touch) {
    this.turnAllAngle = 0;
    this.stopReturn = run(this.node, to(0.5, { angle: 0 }, sineInOut));
    this.node.emit(EVENCAR.steeringWheelEnd, this._endAngle);
    if (!this.isTurning && !touch.isInterrupted) this.horn();
  }

  private horn() {
    if (this._clickOnce || this._animPlayed) return;
    this._clickNum++;
    this._animPlayed = true;
    Lite.audio.playAudio('汽车喇叭声');
    run(
      this.node,
      to(0.3, { scale: 1.3 }, backOut),
      to(0.2, { scale: 1 }),
      call(() => {
        this._animPlayed = false;
        if (this._clickNum < HORNS_UNTIL_ANSWER) return;
        this._clickOnce = true;
        this.node.emit(EVENCAR.showPhone);
      }),
    );
  }
}

export class Pedal extends Component {
  /** The event that is emitted repeatedly while the pedal is held. */
  tick: string = EVENCAR.carAccelreate;
  /** The event that is emitted once when the pedal is released. */
  end: string = EVENCAR.carAccelEnd;
  everySeconds = 0.2;
  isEnd = true;

  override onLoad() {
    this.node.on(TOUCH_START, this.press, this);
    this.node.on(TOUCH_END, this.letGo, this);
    this.node.on(TOUCH_CANCEL, this.letGo, this);
    this.schedule(() => {
      if (!this.isEnd) this.node.emit(this.tick);
    }, this.everySeconds);
  }

  private press(touch: Touch) {
    touch.stop();
    this.isEnd = false;
    run(this.node, to(0.06, { scaleX: 0.96, scaleY: 0.88 }));
  }

  private letGo() {
    if (this.isEnd) return;
    this.isEnd = true;
    run(this.node, set({ scaleX: 0.96, scaleY: 0.88 }), to(0.16, { scale: 1 }, backOut));
    this.node.emit(this.end);
  }
}
