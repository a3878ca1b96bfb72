// The feedback of a button: it clicks and shrinks when pressed, and springs back.

import {
  type Action,
  Component,
  call,
  clock,
  forever,
  inTurn,
  log,
  type Node,
  run,
  set,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
  within,
} from '../../../engine';
import { host } from '../../../host';
import { Lite } from '../Lite';

const PRESSED = 0.7;
/** Duration of shrinking, and of springing back. */
const SPRING_SECONDS = 0.1;

const SWING = forever(
  inTurn(
    to(0.3, { angle: 10 }),
    to(0.6, { angle: -10 }),
    to(0.3, { angle: 0 }),
    to(0.3, { scale: 0.8 }),
    to(0.3, { scale: 1 }),
  ),
);

export class ButtonEx extends Component {
  enableEffect = true;
  /** Whether a click sounds when the button is pressed. */
  enableMusic = true;
  /** Whether the button pulses between `scaleMin` and `scaleMax` while not pressed, `zoomTime` seconds each way. */
  autoScale = false;
  autoSwing = false;
  zoomTime = 1;
  scaleMax = 1;
  scaleMin = 0.8;
  /** Whether each press is reported to the analytics as `logPointName`. */
  enableLogPoint = false;
  logPointName = '';
  private mDownEffect = false;
  /** Stops the button's own animation. Others may run on the same node. */
  private halt?: () => void;

  override onLoad() {
    const { node } = this;
    // A pressed button is smaller, but still takes touches on its whole face.
    node.hitTest ??= ({ x, y }) => {
      const shrunk = Math.min(1, node.scale);
      return within({ x: x * shrunk, y: y * shrunk }, { x: 0, y: 0 }, node);
    };
  }

  override onEnable() {
    this.node.scale = 1;
    this.runAnim();
    // This listener must run before all others, because another one may start a video or close this screen.
    this.node.onFirst(TOUCH_START, this.onMouseDown, this);
    this.node.on(TOUCH_END, this.mouseUpEffect, this);
    this.node.on(TOUCH_CANCEL, this.mouseUpEffect, this);
  }

  override onDisable() {
    this.halt?.();
    this.node.scale = 1;
    this.mDownEffect = false;
    for (const type of [TOUCH_START, TOUCH_END, TOUCH_CANCEL]) this.node.off(type, undefined, this);
  }

  private onMouseDown({ target }: Touch) {
    if (this.mDownEffect) return;
    if (this.enableMusic) Lite.audio?.playClickEffect();
    if (this.enableLogPoint) host.report(this.logPointName);
    // Parts of the button that react by themselves must not slip away under the finger.
    if (target !== this.node) return;
    this.mDownEffect = true;
    if (this.enableEffect) this.move(set({ scale: 1 }), to(SPRING_SECONDS, { scale: PRESSED }));
  }

  private mouseUpEffect() {
    if (!this.mDownEffect) return;
    this.move(
      set({ scale: PRESSED }),
      to(SPRING_SECONDS, { scale: 1 }),
      call(() => {
        this.mDownEffect = false;
        this.runAnim();
      }),
    );
  }

  private move(...actions: Action[]) {
    this.halt?.();
    this.halt = run(this.node, ...actions);
  }

  private runAnim() {
    const { zoomTime, scaleMin, scaleMax } = this;
    if (this.autoScale) {
      this.move(forever(inTurn(to(zoomTime, { scale: scaleMin }), to(zoomTime, { scale: scaleMax }))));
    } else if (this.autoSwing) this.move(SWING);
  }
}

/** Owner of all listeners of `applyClickAnim`, so that binding a node again replaces the previous ones. */
const CLICK = {};

/** Turns any node into a button. With `once`, a second tap only counts after the button has sprung back. */
export function applyClickAnim(
  node: Node | null | undefined,
  onClick: (touch: Touch) => void,
  stopPropagation = false,
  once = true,
) {
  if (!node) return log.error('缺少对象，无法绑定事件');
  node.need(ButtonEx);
  let free = 0;
  const click = (touch: Touch) => {
    if (once && clock.play < free) return;
    free = clock.play + SPRING_SECONDS;
    onClick(touch);
  };
  for (const type of [TOUCH_START, TOUCH_END, TOUCH_CANCEL] as const) {
    node.off(type, undefined, CLICK);
    if (stopPropagation) node.on(type, (touch) => touch.stop(), CLICK);
  }
  node.on(TOUCH_END, click, CLICK);
}
