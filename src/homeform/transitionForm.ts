// The curtain between two screens. It covers the screen, calls a function that changes what is behind it, and opens
// again.

import { call, type Ease, guard, type Node, run, set, sineIn, sineOut, stop, to, wait, world } from '../engine';
import { Lite } from '../script/framework/Lite';
import type { TransitionFormData } from '../script/framework/records';
import { UIForm } from '../script/framework/ui/UIForm';

declare module '../script/framework/ui/UIForm' {
  interface Forms {
    transitionForm: transitionForm;
  }
}

/** Above all other screens and toasts, but below the loading overlay. */
const DEPTH = 9998;

/** The movement of a strip: it falls, swings a little and comes to rest. */
const cloth: Ease = (t) => 1 - Math.cos(t * Math.PI * 1.5) * (1 - t) ** 1.5;

export class transitionForm extends UIForm<TransitionFormData> {
  /** The panel that slides down. */
  animNode1!: Node;
  /** The lower edge of the panel, which sways. */
  hem!: Node;
  /** Its children are the strips that unroll one after the other. */
  animNode2!: Node;
  /** Called once when the screen is covered. */
  private cb?: () => void;

  /** Calls the callback even if the curtain is removed before it covers the screen. */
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
    // In very wide windows, stretch the strips.
    this.animNode2.scaleX = Math.max(1, world.view.width / this.animNode1.width);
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
    // An error in the callback must not leave the curtain closed.
    if (cb) guard(() => 'curtain', cb);
  }

  private away() {
    Lite.ui.hideForm(this);
  }
}
