// The cat behind the wall. At first, only its tail is visible. After two taps, the cat comes out and waits a while for
// food.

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

/** x of the cat behind the wall. */
const HOME = -744;
/** x at which the cat waits for food. */
const TABLE = -420;
const SIZE = 0.54;
const WALK_SECONDS = 2;
const BEG_SECONDS = 5;

const SWING = inTurn(to(0.2, { angle: 30 }), to(0.2, { angle: -30 }), to(0.2, { angle: 0 }));

export class AlleyCat extends Component {
  /** The touch area of the tail. */
  button!: Node;
  /** The tail, a child of `button`. */
  tail!: Node;
  private taps = 0;
  /** Whether the cat is out in the street. */
  isOut = false;
  private hasEaten = false;
  /** Whether the cat eats, or is on its way to the fish. */
  private isEating = false;

  private get cat() {
    return this.node as Figure;
  }

  /** Whether the cat sits in the street and waits for food. */
  get isBegging() {
    return this.isOut && this.cat.x === TABLE;
  }

  override onLoad() {
    this.button.on(TOUCH_END, this.onBtnTail, this);
    this.node.set({ x: HOME, scale: SIZE });
    this.schedule(() => this.beckon(), 4);
  }

  /** The tail swings to attract attention. */
  beckon() {
    if (!this.isOut && !this.hasEaten && !isMoving(this.tail)) run(this.tail, SWING);
  }

  /** Taps count only while the tail is visible. */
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

  /** The cat goes home. If it is still hungry, its tail appears again. After a win, it stays. */
  private leave() {
    const { cat, button } = this;
    this.isEating = false;
    if (Lite.myGame.map?.isWon) return cat.play('daiji', 0);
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

  /** Called when the fish was dropped on the tail: the cat comes out and eats it. */
  fetch(fish: Node) {
    const { cat, button } = this;
    this.isOut = this.hasEaten = this.isEating = true;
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

  /** After a win, the cat comes out to look at the clean street, unless it still eats there. */
  thank() {
    const { cat } = this;
    if (this.isEating) return;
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

  /** The cat stops wherever it is and eats. */
  eat(fish: Node) {
    const { cat } = this;
    this.hasEaten = this.isEating = true;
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
