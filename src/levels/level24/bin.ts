// A bin with a lid and a face. It opens when an item is held over it.

import {
  backOut,
  by,
  Component,
  call,
  curveTo,
  hide,
  inTurn,
  isMoving,
  leap,
  type Node,
  random,
  run,
  sineIn,
  sineOut,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_START,
  to,
  together,
} from '../../engine';
import { SORTS, type Sort } from './sorts';

/** Angle of the open lid. */
const OPEN = 34;

const GULP = inTurn(
  to(0.1, { scaleX: 1.1, scaleY: 0.9 }, sineOut),
  to(0.12, { scaleX: 0.96, scaleY: 1.05 }),
  to(0.12, { scaleX: 1, scaleY: 1 }),
);
const HOP = leap(34, 0.3);

const SHAKE = inTurn(by(0.06, { x: 9 }), by(0.1, { x: -18 }), by(0.1, { x: 18 }), by(0.06, { x: -9 }));

export class Bin extends Component {
  lid!: Node;
  eyes!: Node;
  smile!: Node;
  scowl!: Node;
  private isOpen = false;

  /** A touched bin opens. Since the bin receives the touch, the finger does not pick up an item nearby. */
  override onLoad() {
    this.node.on(TOUCH_START, () => this.open(true), this);
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) this.node.on(type, () => this.open(false), this);
  }

  override onEnable() {
    this.scheduleOnce(this.blink, 1 + 3 * random());
  }

  private readonly blink = () => {
    run(this.eyes, to(0.06, { scaleY: 0.1 }), to(0.1, { scaleY: 1 }));
    this.scheduleOnce(this.blink, 1.5 + 3 * random());
  };

  takes(name: string) {
    return (SORTS[this.node.name as Sort] as readonly string[]).includes(name);
  }

  /** Whether the middle of the item is over the bin. */
  isUnder(thing: Node) {
    const { x, y } = this.node.toLocal(thing.toWorld());
    const { left, right, bottom, top } = this.node.box();
    return x >= left && x <= right && y >= bottom && y <= top;
  }

  open(isOpen: boolean) {
    if (isOpen === this.isOpen) return;
    this.isOpen = isOpen;
    run(this.lid, to(0.18, { angle: isOpen ? OPEN : 0 }, backOut));
  }

  /** The item flies in from above, and the lid shuts. */
  swallow(thing: Node) {
    const { x, y } = this.node.inSpaceOf(thing.parent!);
    const mouth = { x, y: y + this.node.height / 2 - 30 };
    const over = { x, y: mouth.y + 90 };
    this.open(true);
    run(
      thing,
      together(curveTo(0.26, over, over, mouth, sineIn), to(0.26, { scale: 0.3 }, sineIn)),
      call(() => {
        this.open(false);
        run(this.node, GULP);
      }),
      hide,
    );
  }

  /** The bin refuses a wrong item: the item appears on the lid again, so that the player sees it. */
  spitOut(thing: Node) {
    const { x, y } = this.node.inSpaceOf(thing.parent!);
    const top = y + this.node.height / 2;
    this.smile.active = false;
    this.scowl.active = true;
    this.scheduleOnce(() => {
      thing.set({ x, y: top - 30, scale: 0.3, active: true });
      run(thing, together(to(0.3, { y: top + 40 }, sineOut), to(0.3, { scale: 1 }, backOut)));
      this.shake();
    }, 0.6);
  }

  shake() {
    if (!isMoving(this.node)) run(this.node, SHAKE);
  }

  cheer(late: number) {
    this.scheduleOnce(() => run(this.node, HOP, HOP), late);
  }
}
