// The curtain: it covers the screen, lets the caller change what lies behind, and clears away.

import { call, type Ease, guard, type Node, run, set, sineIn, sineOut, stop, to, wait } from '../engine';
import { Lite } from '../script/framework/Lite';
import type { TransitionFormData } from '../script/framework/records';
import { UIForm } from '../script/framework/ui/UIForm';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    transitionForm: transitionForm;
  }
}

/** Above every other screen and the toasts. */
const DEPTH = 9998;

/** Falls, swings out a little and hangs still. */
const cloth: Ease = (t) => 1 - Math.cos(t * Math.PI * 1.5) * (1 - t) ** 1.5;

export class transitionForm extends UIForm<TransitionFormData> {
  /** The panel that slides down. */
  animNode1!: Node;
  /** It sways below the panel. */
  hem!: Node;
  /** The strips that fall, its children. */
  animNode2!: Node;
  /** What to run when the screen is covered. Each pushed curtain is a form of its own and runs its own, once. */
  private cb?: () => void;

  /** Taken away before it has covered the screen, it still does what it was pushed for. */
  override willHide() {
    for (const node of [this.animNode1, this.hem, ...this.animNode2.children]) stop(node);
    this.covered();
  }

  override onShow({ type, cb }: TransitionFormData) {
    this.cb = cb;
    this.node.zIndex = DEPTH;
    this.animNode1.active = type === 1;
    this.animNode2.active = type !== 1;
    if (type === 1) this.slide();
    else this.grow();
  }

  private slide() {
    run(
      this.hem,
      set({ x: -70, scaleY: 1.3 }),
      to(0.5, { x: 60, scaleY: 0.8 }, sineOut),
      to(0.5, { x: -40, scaleY: 1.2 }),
    );
    run(
      this.animNode1,
      set({ x: 0, y: 375 }),
      to(0.5, { y: -375 }, sineOut),
      call(() => this.covered()),
      to(0.5, { y: -1125 }, sineIn),
      call(() => this.away()),
    );
  }

  private grow() {
    const strips = this.animNode2.children;
    strips.forEach((strip, i) => {
      const last = call(() => {
        this.covered();
        this.away();
      });
      strip.scaleY = 0;
      run(strip, wait(0.3 * i), to(0.6, { scaleY: 1 }, cloth), ...(i === strips.length - 1 ? [last] : []));
    });
  }

  private covered() {
    const { cb } = this;
    this.cb = undefined;
    // A fault behind the curtain must not leave it hanging there.
    if (cb) guard(() => 'curtain', cb);
  }

  private away() {
    Lite.ui.hideForm(this);
  }
}
