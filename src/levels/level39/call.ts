// The finished phone rings. Two keys unlock it, and a third one opens the message. A wrong key ends the call and loses
// the level.

import {
  backOut,
  Component,
  call,
  forever,
  inTurn,
  type Node,
  run,
  Sprite,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  to,
  together,
} from '../../engine';
import { pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { pic } from './pictures';

/** For each step, the key that leads on, and a key that does nothing. All other keys are wrong. */
const STEPS = [
  { next: 'btn1', idle: ['btn5'] },
  { next: 'btn5', idle: ['btn1'] },
  { next: 'btn2', idle: ['btn5'] },
];

/** A touch that moves less than this is a tap. */
const TAP_UNITS = 40;

const PULSE = forever(inTurn(to(0.5, { scale: 0.8 }), to(0.5, { scale: 1 })));

export class PhoneCall extends Component {
  lockNode!: Node;
  /** Says that there is a new message. Shown as soon as the player has unlocked the phone. */
  receiveNode!: Node;
  infoNode!: Sprite;
  btnNode!: Node;
  /** Set by the level: whether the protective film on the phone covers the middle of this key. */
  isCovered: (key: Node) => boolean = () => true;
  /** Set by the level: whether the film is still on the phone. Until it is off, wrong keys do nothing. */
  hasFilm: () => boolean = () => true;
  /** Set by the level: called when the message has been opened. */
  onAnswered: () => void = () => {};
  private mStep = 0;
  /** The last step for which a hand has shown the key. */
  private shownStep = -1;
  private readonly ringing = new LoopSound();

  override onLoad() {
    // React only when the finger is lifted close to where it came down. A swipe may be meant for the film, which has just
    // gone.
    for (const key of this.btnNode.children) {
      const lift = (touch: Touch) => {
        if (touch.way < TAP_UNITS && !touch.isInterrupted) this.press(key);
      };
      for (const type of [TOUCH_END, TOUCH_CANCEL] as const) key.on(type, lift, this);
    }
  }

  ring() {
    this.mStep = 0;
    this.lockNode.active = true;
    this.receiveNode.active = this.infoNode.active = false;
    this.ringing.start('来电');
  }

  override onDisable() {
    this.ringing.stop();
  }

  /** The key to press next. Null while the film covers it, and after the last step. */
  get next(): Node | null {
    const step = STEPS[this.mStep];
    const key = step ? this.btnNode.child(step.next)! : null;
    return key && !this.isCovered(key) ? key : null;
  }

  /** Shows the next key at once when the film is off: from then on, a wrong key loses the level. */
  override update() {
    const { map } = Lite.myGame;
    if (this.shownStep === this.mStep || !map?.isPlaying || this.hasFilm()) return;
    const { next } = this;
    if (!next) return;
    this.shownStep = this.mStep;
    pointAt(next, TAPS, map.view);
  }

  /** Called when the player has tapped a key. Keys under the film get no touches, because the film lies above them. */
  private press(key: Node) {
    if (!Lite.myGame.map?.isPlaying) return;
    const step = STEPS[this.mStep];
    const isWrong = step && ![step.next, ...step.idle].includes(key.name);
    if (isWrong && this.hasFilm()) return;
    Lite.audio.playAudio('按键');
    this.flash(key);
    if (!step || step.idle.includes(key.name)) return;
    if (key.name === step.next) return this.goOn();
    this.ringing.stop();
    bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, null);
  }

  private goOn() {
    const { lockNode, receiveNode, infoNode } = this;
    this.mStep++;
    if (this.mStep === 2) {
      lockNode.active = false;
      receiveNode.active = true;
      const letter = receiveNode.child('imgInfo')!;
      stop(letter);
      run(letter, PULSE);
    } else if (this.mStep === 3) {
      this.ringing.stop();
      receiveNode.active = false;
      infoNode.set({ active: true, scale: 0.6 });
      run(infoNode, to(0.25, { scale: 1 }, backOut));
      this.onAnswered();
    }
  }

  private flash(key: Node) {
    const ring = new Sprite('光', pic('按键光'), { ...key.position, scale: 0 });
    this.btnNode.parent!.add(ring);
    run(
      ring,
      together(to(0.5, { scale: 2 }), to(0.5, { opacity: 0 })),
      call(() => ring.destroy()),
    );
  }
}
