// What a tool has got hold of: one piece at a time, so it meets no other meanwhile. It comes off as soon as the tool leaves
// the hand, whoever takes it.

import { type Node, type Point, polar, pop, run, stop, to } from '../../../engine';

/** In a dish each piece lies a little farther round than the one before. */
const ROUND = 137;
const ASIDE_SHARE = 0.16;

interface Home extends Point {
  parent: Node;
  angle: number;
  scaleX: number;
  scaleY: number;
  zIndex: number;
}

export class Load {
  piece: Node | null = null;
  /** Where each piece was, before anybody has taken it. */
  private readonly homes = new Map<Node, Home>();

  /** What becomes of a piece that comes off: it goes back, or something else. It is still where the tool has carried it. */
  constructor(private readonly comesOff?: (piece: Node) => void) {}

  /** From now on the piece hangs in this part of the tool. */
  take(piece: Node, holder: Node) {
    const { parent, x, y, angle, scaleX, scaleY, zIndex } = piece;
    if (!this.homes.has(piece)) this.homes.set(piece, { parent: parent!, x, y, angle, scaleX, scaleY, zIndex });
    this.piece = piece;
    stop(piece);
    piece.moveInto(holder);
  }

  putDown() {
    const { piece } = this;
    if (!piece) return;
    this.piece = null;
    stop(piece);
    if (this.comesOff) this.comesOff(piece);
    else this.layBack(piece);
  }

  /** It lies in the dish from now on, beside those that do, or as a hidden one of its name is drawn there. */
  layInto(dish: Node) {
    const { piece } = this;
    if (!piece) return;
    this.piece = null;
    stop(piece);
    const drawn = dish.children.find(({ name, active }) => name === piece.name && !active);
    if (drawn) {
      piece.active = false;
      return void run(drawn.set({ active: true }), pop(0.2, 0.1, drawn.scale));
    }
    piece.moveInto(dish);
    const { angle, scaleX, scaleY } = this.homes.get(piece)!;
    piece.zIndex = 0;
    run(piece, to(0.15, { ...polar(dish.width * ASIDE_SHARE, ROUND * dish.children.length), angle, scaleX, scaleY }));
  }

  private layBack(piece: Node) {
    const { parent, zIndex, ...place } = this.homes.get(piece)!;
    piece.moveInto(parent);
    piece.zIndex = zIndex;
    run(piece, to(0.2, place));
  }
}
