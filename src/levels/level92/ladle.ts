// A ladle. It is filled anew each time and never hangs quite still; what is shaken off falls down, and somebody is glad.

import {
  by,
  Component,
  call,
  curveTo,
  draw,
  findPicture,
  forever,
  inTurn,
  Node,
  random,
  repeat,
  run,
  type SheetData,
  Sprite,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  type Touch,
  to,
} from '../../engine';
import { LADLE } from './places';

/** Half the width of a portion. */
const HEAP = 38;

const sway = () => (random() * 2 - 1) * HEAP;
const wobble = (angle: number) => to(0.35, { angle }, sineInOut);
const WOBBLES = forever(inTurn(wobble(4), wobble(-4)));

export class Ladle extends Component {
  sheet!: SheetData;
  /** What is in it. */
  cai!: Node;
  douBtn!: Node;
  /** Pieces in a portion. */
  holds = 30;
  /** So many fall at once, at the most; never fewer than two. */
  loses = 5;
  /** How far it is shaken. */
  swing = 30;

  /** From which pan. */
  dish = '';

  get left() {
    return this.cai.children.length;
  }

  /** Only what is needed is made. */
  fill(dish: string) {
    this.empty();
    this.dish = dish;
    const pieces = Array.from({ length: this.holds }, () => {
      const picture = findPicture(this.sheet, `${dish}${draw(2) ? '1' : ''}`);
      return new Sprite('dacai', picture, { x: sway(), y: sway() * 0.5, angle: random() * 60 - 30 });
    });
    // What lies nearer covers what lies behind.
    this.cai.add(...pieces.sort((one, other) => other.y - one.y));
    const { node } = this;
    node.set({ ...LADLE, active: true, opacity: 255, scale: 0.6, angle: 0 });
    run(node, to(0.2, { scale: 1 }, sineOut), WOBBLES);
  }

  /** What is in it is under the finger. */
  carry(touch: Touch) {
    const { x, y } = touch.in(this.node.parent!);
    this.node.position = { x: x - this.cai.x, y: y - this.cai.y };
  }

  goHome() {
    run(this.node, to(0.25, LADLE, sineOut));
  }

  empty() {
    for (const piece of [...this.cai.children]) piece.destroy();
  }

  /** All that is left goes into the hollow. */
  pourInto(hollow: Node) {
    const portion = new Node('cai', { scale: 0.86, opacity: 0 });
    for (const piece of [...this.cai.children]) piece.parent = portion;
    hollow.add(portion);
    run(portion, to(0.25, { opacity: 255 }));
    const { node } = this;
    stop(node);
    run(
      node,
      to(0.2, { opacity: 0, angle: -40 }),
      call(() => {
        node.active = false;
      }),
    );
  }

  /** Some of it falls, to where somebody waits. Then it is told how it went. */
  shake(view: Node, done: () => void) {
    const count = 2 + draw(this.loses - 1);
    for (const [i, piece] of this.cai.children.slice(-count).entries()) {
      piece.moveInto(view);
      const { x, y } = piece;
      const r = 14 * (i + 1) * (draw(2) ? 1 : -1);
      run(
        piece,
        curveTo(0.5, { x, y }, { x: x + r / 2, y: y + 90 }, { x: x + r, y }),
        to(0.25, { y: y - 190 }, sineIn),
        call(() => piece.destroy()),
      );
    }
    const { node, swing } = this;
    const side = (x: number) => by(0.1, { x });
    stop(node);
    run(
      node,
      repeat(2, inTurn(side(swing), side(-2 * swing), side(2 * swing), side(-2 * swing), side(swing))),
      call(done),
      WOBBLES,
    );
  }
}
