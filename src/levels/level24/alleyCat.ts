// Only its tail can be seen behind the wall. Touched twice, it comes out, and waits a while for something good.

import {
  by,
  Component,
  call,
  type Figure,
  hide,
  inTurn,
  isMoving,
  type Node,
  run,
  set,
  sineInOut,
  stop,
  TOUCH_END,
  to,
  wait,
} from '../../engine';
import { Lite } from '../../script/framework/Lite';

/** Behind the wall, and where it waits. */
const HOME = -744;
const TABLE = -420;
const SIZE = 0.54;
const WALK_SECONDS = 2;
const BEG_SECONDS = 5;

const SWING = inTurn(to(0.2, { angle: 30 }), to(0.2, { angle: -30 }), to(0.2, { angle: 0 }));

export class AlleyCat extends Component {
  /** What is touched, and the tail in it, which swings. */
  button!: Node;
  tail!: Node;
  private taps = 0;
  /** Out in the street it can be fed. */
  isOut = false;
  private hasEaten = false;

  private get cat() {
    return this.node as Figure;
  }

  override onLoad() {
    this.button.on(TOUCH_END, this.onBtnTail, this);
    this.node.set({ x: HOME, scale: SIZE });
    this.schedule(() => this.beckon(), 4);
  }

  /** Somebody is here! */
  beckon() {
    if (!this.isOut && !this.hasEaten && !isMoving(this.tail)) run(this.tail, SWING);
  }

  /** While it is out there is no tail to touch. */
  private onBtnTail() {
    if (!Lite.myGame.map?.isPlaying || this.isOut) return;
    this.taps = (this.taps + 1) % 2;
    if (this.taps) this.beckon();
    else this.come();
  }

  private come() {
    const { cat, button } = this;
    this.isOut = true;
    run(button, by(0.5, { x: -200 }), hide);
    run(
      cat,
      wait(0.3),
      call(() => cat.play('zou', 0)),
      set({ scaleX: -SIZE }),
      to(WALK_SECONDS, { x: TABLE }),
      call(() => {
        Lite.audio.playAudio('喵');
        cat.play('daiji', 0);
      }),
      wait(BEG_SECONDS),
      call(() => this.leave()),
    );
  }

  /** It turns round and goes home; the tail shows that it is still hungry. */
  private leave() {
    const { cat, button } = this;
    run(
      cat,
      to(0.2, { scaleX: SIZE }),
      call(() => cat.play('zou', 0)),
      to(WALK_SECONDS, { x: HOME }),
      call(() => {
        this.isOut = false;
        cat.play('daiji', 0);
        if (!this.hasEaten) run(button, set({ active: true }), by(0.5, { x: 200 }, sineInOut));
      }),
    );
  }

  /** With a fish on its tail it needs no other invitation: out it comes, and takes it. */
  fetch(fish: Node) {
    const { cat, button } = this;
    this.isOut = this.hasEaten = true;
    run(button, by(0.25, { x: -200 }), hide);
    run(fish, to(0.3, { x: TABLE + 90, y: cat.y + 30, angle: 0 }));
    run(
      cat,
      call(() => cat.play('zou', 0)),
      set({ scaleX: -SIZE }),
      to(WALK_SECONDS / 2, { x: TABLE }),
      call(() => this.eat(fish)),
    );
  }

  /** It has eaten well, and comes out to look at the clean street. */
  thank() {
    const { cat } = this;
    stop(cat);
    run(
      cat,
      set({ scaleX: -SIZE }),
      call(() => cat.play('zou', 0)),
      to(WALK_SECONDS / 2, { x: TABLE }),
      call(() => {
        Lite.audio.playAudio('喵');
        cat.play('daiji', 0);
      }),
    );
  }

  /** Wherever it is, it stops and eats. */
  eat(fish: Node) {
    const { cat } = this;
    this.hasEaten = true;
    stop(cat);
    cat.play('chi', 0);
    Lite.audio.playAudio('吃鱼');
    const { x, y } = cat.inSpaceOf(fish.parent!);
    const mouth = { x: x + (cat.scaleX < 0 ? 84 : -84), y: y + 34 };
    run(fish, to(0.2, { ...mouth, scale: 0.9 }), to(1, { scale: 0.2 }), hide);
    run(
      cat,
      wait(1.2),
      call(() => this.leave()),
    );
  }
}
