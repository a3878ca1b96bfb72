// A ladle. It sways a little while it is full. Food that is shaken off falls down to the cat.

import {
  by,
  Component,
  call,
  curveTo,
  draw,
  findPicture,
  forever,
  hide,
  inTurn,
  Node,
  type Point,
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

/** Half the width of the food in the ladle. */
const HEAP = 38;

const sway = () => (random() * 2 - 1) * HEAP;
const wobble = (angle: number) => to(0.35, { angle }, sineInOut);
const WOBBLES = forever(inTurn(wobble(4), wobble(-4)));

export class Ladle extends Component {
  sheet!: SheetData;
  /** The food in the ladle. */
  cai!: Node;
  douBtn!: Node;
  /** The number of pieces in a portion. */
  holds = 30;
  /** The maximum number of pieces that each shake loses. The minimum is two. */
  loses = 5;
  /** How far the ladle swings when it is shaken. */
  swing = 30;

  /** The name of the pan from which the food comes. */
  dish = '';

  get left() {
    return this.cai.children.length;
  }

  /** Fills the ladle with new pieces of a dish. */
  fill(dish: string) {
    this.empty();
    this.dish = dish;
    const pieces = Array.from({ length: this.holds }, () => {
      const picture = findPicture(this.sheet, `${dish}${draw(2) ? '1' : ''}`);
      return new Sprite('dacai', picture, { x: sway(), y: sway() * 0.5, angle: random() * 60 - 30 });
    });
    // Pieces in front cover those behind them.
    this.cai.add(...pieces.sort((one, other) => other.y - one.y));
    const { node } = this;
    node.set({ ...LADLE, active: true, opacity: 255, scale: 0.6, angle: 0 });
    run(node, to(0.2, { scale: 1 }, sineOut), WOBBLES);
  }

  /** Moves the ladle so that its food is under the finger. */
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

  /** Moves all remaining food into a hollow of the tray. */
  pourInto(hollow: Node) {
    const portion = new Node('cai', { scale: 0.86, opacity: 0 });
    for (const piece of [...this.cai.children]) piece.parent = portion;
    hollow.add(portion);
    run(portion, to(0.25, { opacity: 255 }));
    this.vanish();
  }

  /** Puts all food back into its pan. */
  putBack({ x, y }: Node) {
    this.vanish({ x: x - this.cai.x, y: y + 40 });
  }

  private vanish(spot: Partial<Point> = {}) {
    const { node } = this;
    this.douBtn.active = false;
    stop(node);
    run(node, to(0.2, { ...spot, opacity: 0, angle: -40 }), hide);
  }

  /** Lets some pieces fall down to the cat, then calls `done`. */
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
